import type { Failure } from '#/core/api/types';
import { callHotline } from '#/core/hotline';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountOperations } from '#/features/accounts/state/account';
import { CardProof } from '../components/CardProof';
import type { CardsRoutes } from '../routes';

/** Where the customer proves that a card may be used otherwise from now on. */
export default function VerifyLimit({ route }: ScreenProps<CardsRoutes['VerifyLimit']>) {
  const { cardInfo, verifyCard, change, isJustToggle, again } = route.params;
  const done = t('account.card_payment.popup_success_body_V2');
  // The overview underneath asks the bank anew.
  const leaveForm = () => isJustToggle || pop();
  const tellRefusal = (failure?: Failure) =>
    Utils.showActionAlert({
      message: failure?.message || t('cards.not_changed'),
      actionTex1: t('application.try_again'),
      action1: again,
      subActionTex1: t('card_debit.call_support'),
      subAction1: () => callHotline(),
    });
  return (
    <CardProof
      verifyCard={verifyCard}
      request={(proof) =>
        accountOperations.updateSettingLimitInCardV2({ ...proof, ...change, cardId: cardInfo.cardId })
      }
      done={done}
      refused={tellRefusal}
      unknown={leaveForm}
      onDone={() => {
        leaveForm();
        Utils.toast(done);
      }}
    />
  );
}
