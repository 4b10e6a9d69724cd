import type { Failure } from '#/core/api/types';
import { askBank } from '#/core/ask';
import { callHotline } from '#/core/hotline';
import { pop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountOperations } from '#/features/accounts/state/account';
import { CardProof } from '../components/CardProof';
import type { CardsRoutes } from '../routes';

type Props = ScreenProps<CardsRoutes['VerifyLimit']>;

/** The same change once more; it takes a proof of its own. */
async function tryAgain(params: Props['route']['params']) {
  Utils.showLoading();
  const answer = await askBank(accountOperations.verifyViewCard(), { repeatable: true });
  Utils.hideLoading();
  if (answer.ok && answer.data) push('VerifyLimit', { ...params, verifyCard: answer.data });
}

/** Where the customer proves that a card may be used otherwise from now on. */
export default function VerifyLimit({ route: { params } }: Props) {
  const { cardInfo, verifyCard, change, isJustToggle } = params;
  // The overview underneath asks the bank anew.
  const leaveForm = () => isJustToggle || pop();
  const tellRefusal = (failure?: Failure) =>
    Utils.showActionAlert({
      message: failure?.message || t('cards.not_changed'),
      actionTex1: t('application.try_again'),
      action1: () => void tryAgain(params),
      subActionTex1: t('card_debit.call_support'),
      subAction1: () => callHotline(),
    });
  return (
    <CardProof
      listStays
      verifyCard={verifyCard}
      request={(proof) =>
        accountOperations.updateSettingLimitInCardV2({ ...proof, ...change, cardId: cardInfo.cardId })
      }
      refused={tellRefusal}
      unknown={leaveForm}
      onDone={() => {
        leaveForm();
        Utils.toast(t('account.card_payment.popup_success_body_V2'));
      }}
    />
  );
}
