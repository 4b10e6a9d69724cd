import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import type { PaymentAccount } from '#/features/accounts/state/records';
import { virtualAccountOperations } from './state/virtualAccount';
import { useOffer } from './useTerms';

/** Why the bank does not give the number out. */
const REFUSALS: Record<number, TextKey> = {
  1: 'virtual_account.error_message_1',
  2: 'virtual_account.error_message_2',
  3: 'virtual_account.error_message_3',
};

/** The customer's phone number as an account number: what it costs, and whether an account can have it. */
export function usePhoneNumber() {
  const { offer, load, failed } = useOffer();
  const [ask, busy] = useAsk();

  const check = async ({ acctNo, alias, availableBalance }: PaymentAccount) => {
    const { phone = '', fee } = offer ?? {};
    const wish = virtualAccountOperations.checkIdentifyNumber({ numberIdentify: phone, accNo: acctNo });
    const answer = await ask(wish, { repeatable: true });
    if (!answer.ok) return;
    const refusal = REFUSALS[answer.data?.checkResults ?? 0];
    if (refusal) return Utils.toast(t(refusal));
    push('ConfirmBuyScreen', {
      identifyNumber: phone,
      fromAcc: acctNo,
      fromAccName: alias,
      fromAccAmount: availableBalance,
      fee,
    });
  };
  return { offer, failed, load, check, busy };
}
