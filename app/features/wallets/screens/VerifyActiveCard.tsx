import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { Translator, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountOperations } from '#/features/accounts/state/account';
import { reloadCards } from '#/features/cards/card';
import { handleApplePayAfterChangeCardStatus } from '../ApplePayCardDetailsServices';
import { woken } from '../cardList';
import { Confirmation } from '../components/Confirmation';
import type { WalletsRoutes } from '../routes';

const AWAKE = 'Card OK';

/** Where the customer proves that a locked or new card is to work, so that it can go into the wallet. */
export default function VerifyActiveCard({ route }: ScreenProps<WalletsRoutes['VerifyActiveCard']>) {
  const { creditItem, verifyCard, ...then } = route.params;
  const changed = () => {
    void reloadCards();
    if (then.isGooglePay) dispatch(accountOperations.getListCardGgPay());
    else handleApplePayAfterChangeCardStatus(creditItem.cardId);
  };
  const goOn = () => {
    if (!then.isGooglePay) return then.onChangeCardStatusSuccess();
    const card = woken(creditItem);
    if (then.isDetail) push('IntroGooglePay', { creditItem: card, cardDetail: true });
    else push('DetailAddCard', { creditItem: card });
  };
  return (
    <Confirmation
      verifyCard={verifyCard}
      request={(proof) =>
        accountOperations.activeCardApplePayFlow({
          ...proof,
          status: AWAKE,
          reason: AWAKE,
          cardId: creditItem.cardId,
          language: Utils.convertLanguage(Translator.currentLocale()),
        })
      }
      refused={t('wallets.not_woken')}
      changed={changed}
      done={goOn}
    />
  );
}
