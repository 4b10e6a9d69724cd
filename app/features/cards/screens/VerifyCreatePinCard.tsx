import { popDownTo } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { Translator, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { settingOperations } from '#/features/settings/state';
import { CardProof } from '../components/CardProof';
import type { CardsRoutes } from '../routes';

/** Where the customer proves that a card gets a new PIN. */
export default function VerifyCreatePinCard({ route }: ScreenProps<CardsRoutes['VerifyCreatePinCard']>) {
  const { creditItem, verifyCard, newPin } = route.params;
  const language = Utils.convertLanguage(Translator.currentLocale());
  const done = t('account.create_card_pin.popup_success_content');
  return (
    <CardProof
      verifyCard={verifyCard}
      request={(proof) =>
        settingOperations.setupPinCodeForCard({ ...proof, newPin, language, cardId: creditItem.cardId })
      }
      done={done}
      message={t('cards.pin_unknown')}
      onDone={() => {
        popDownTo('CreditAcountScreen');
        Utils.showAlertClose(done);
      }}
    />
  );
}
