import type { ApiAction, Failure } from '#/core/api/types';
import { popToPop, push } from '#/core/navigation';
import { getState } from '#/core/store';
import { t } from '#/core/translator';
import { usePayment } from '#/features/auth/verification/usePayment';
import { transferOperations } from '#/features/transfers/state/transfer';
import { reportFailure } from '#/features/transfers/tracking';
import type { Challenge } from '#/features/transfers/types';
import type { GiftOrder } from './card';

/** What the bank says of a gift that has been sent. */
type Sent = { egcCode?: string } | null;

const METHODS: Record<string, string> = { SO: 'SoftToken', FP: 'Biometric' };
/** A gift that the bank trusts has no method to tell of. */
const methodOf = ({ isTrust, securityType = '' }: Challenge) => (isTrust ? '' : (METHODS[securityType] ?? 'SMS OTP'));

export function failGift(order: GiftOrder, failure?: Failure, method = '') {
  if (failure && getState()?.user.cifNo)
    reportFailure({ ...order.prepared, type: 'N' }, { isNow: true }, failure, method);
  popToPop();
  push('SendLuckyMoney2024Fail');
}

/** How a gift ends, whether or not the bank wanted a proof for it. */
export function useGiftEnding(order: GiftOrder) {
  const { pay, busy } = usePayment();

  const send = async (challenge: Challenge, createTimeTransfer: string, otpInput = '') => {
    const { tokenTransaction, sessionId = '0' } = challenge;
    const body = { tokenTransaction, sessionId, otpInput };
    const ended = await pay<Sent>({
      request: () => transferOperations.transferLuckyMoney2024(body) as ApiAction<Sent>,
    });
    if (!ended || ended.end === 'refusedCode') return;

    const { prepared, content, cardSelected } = order;
    // Without a clear yes or no the money may have moved: nobody is asked to send it again.
    const isBroken = ended.end === 'refused' && Number(ended.failure?.status) >= 500;
    const isSilent = ended.end === 'done' && !ended.answer;
    if (ended.end === 'done' && !isSilent) {
      popToPop();
      push('SendLuckyMoney2024Success', { ...prepared, ...ended.answer, ...challenge, content, cardSelected });
    } else if (ended.end === 'unknown' || ended.end === 'accepted' || isBroken || isSilent) {
      popToPop();
      push('TransferSuccess', {
        ...prepared,
        ...challenge,
        type: 'N',
        redoTransaction: 'SendLuckyMoney2024',
        hideTitle: true,
        paramsMessage: t('application.mess_timeout'),
        showButton: false,
        createTimeTransfer,
      });
    } else failGift(order, 'failure' in ended ? ended.failure : undefined, methodOf(challenge));
  };
  return { send, busy };
}
