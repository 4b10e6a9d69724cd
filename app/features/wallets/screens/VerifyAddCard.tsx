import { replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Confirmation } from '../components/Confirmation';
import type { WalletsRoutes } from '../routes';
import { applePayActions } from '../state';

/** Where the customer proves that a card is to go into the wallet, when the bank wants that first. */
export default function VerifyAddCard({ route }: ScreenProps<WalletsRoutes['VerifyAddCard']>) {
  const { creditItem, verifyCard } = route.params;
  return (
    <Confirmation
      verifyCard={verifyCard}
      request={applePayActions.uselessVerify}
      subTitle={`${t('apple_pay_intro.add_to_wallet')}: ${creditItem.productName}`}
      words={{ refused: t('wallets.not_confirmed') }}
      open={{ at: 'nothing' }}
      done={() => replace('ApplePayCardDetails', { card: creditItem, isAllowedToAdd: true })}
    />
  );
}
