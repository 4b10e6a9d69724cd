import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { accountOperations } from '#/features/accounts/state/account';
import { EVENT_CODE } from '../codes/limits';
import { CardProof } from '../components/CardProof';
import type { CardsRoutes } from '../routes';

/** Where the customer proves that one use of a card is switched on or off. */
export default function VerifySettingCardLimmit({ route }: ScreenProps<CardsRoutes['VerifySettingCardLimmit']>) {
  const { creditItem, verifyCard, settingCard } = route.params;
  return (
    <CardProof
      verifyCard={verifyCard}
      request={(proof) =>
        accountOperations.updateSettingLimitInCard({
          ...proof,
          contractNumber: creditItem.contractNumber,
          eventCode: EVENT_CODE[settingCard.key][settingCard.value],
        })
      }
      done={t('account.card_payment.popup_success_body_V2')}
    />
  );
}
