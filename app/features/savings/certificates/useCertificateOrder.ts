import type { Whole } from '#/core/answers';
import { navigate, popDownTo, push, type RouteName } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import type { Place } from '#/flows/verification/places';
import { useEnding } from '#/flows/verification/useEnding';
import { type BackTo, getMessageByCode, showErrorMessagesByRes, useAnswers } from './answers';
import { certificatesOfDepositOperations as operations } from './operations';
import type { Prepared } from './records';
import type { FailedOrder, OrderResult } from './routes';
import { money } from './words';

type Completed = Whole<{ confirmTime?: string }>;
type Settings = {
  /** A purchase is completed by a service of its own. */
  completeBy?: 'complete' | 'completeTrans';
  backTo?: BackTo;
};

type Ends = {
  /** The list that the customer goes on with. */
  over?: RouteName;
  result: (confirmTime?: string) => OrderResult;
  failed: FailedOrder;
  /** What it moves, to be read while nobody knows how it ended. */
  amount?: number;
  /** Reads anew what must not stand there to be ordered again. */
  changed?: () => void;
  track?: (done: boolean, confirmTime?: string) => void;
};

/** Of a change to the customer's own certificate. */
export const ownEnds = (): Ends => ({
  result: () => ({ type: 'COD_OTHER', backToFirst: true }),
  failed: {
    type: 'COD_OTHER',
    message: t('certificatesOfDeposit.resultRequest.tryAgainLater'),
    button_title: t('certificatesOfDeposit.resultRequest.viewList'),
    backToFirst: true,
  },
});

/** Of what waits for somebody who deals in certificates. */
export const managedEnds = (): Ends => ({
  over: 'CDManagementScreen',
  result: () => ({ type: 'COD_OTHER' }),
  failed: { type: 'COD_OTHER', button_title: t('certificatesOfDeposit.resultRequest.management') },
});

/** Neither a certificate nor an order for one stands in the transaction history. */
function placeOf(over: RouteName, id?: string): Place {
  const name = 'certificatesOfDeposit.title';
  if (id)
    return {
      name,
      see: 'certificatesOfDeposit.resultRequest.detail_COD',
      open: () => push('CDDealScreen', { id }),
    };
  return over === 'SaveScreen'
    ? { name, see: 'certificatesOfDeposit.resultRequest.viewList', open: () => navigate(over) }
    : {
        name: 'certificatesOfDeposit.deal.title',
        see: 'certificatesOfDeposit.resultRequest.management',
        open: () => navigate(over),
      };
}

/** Has a prepared order accepted, proved by the customer and carried out: the one way for everything done with certificates. */
export function useCertificateOrder({ completeBy = 'completeTrans', backTo }: Settings = {}) {
  const [answerTo, asking] = useAnswers();
  const { complete, busy, sending } = useEnding();

  const carryOut = async ({ orderId, tncTermMappingId }: Prepared, ends: Ends, deals: readonly object[] = []) => {
    const { over = 'SaveScreen', result, failed, amount, changed, track } = ends;
    if (!orderId) return showErrorMessagesByRes(undefined, backTo);
    // A purchase that has not begun is still there to be confirmed.
    const stays = completeBy === 'complete';
    if (!(await answerTo(operations.tncConfirm(tncTermMappingId), stays ? undefined : backTo))) return;
    const made = await answerTo(operations.makeTrans(orderId, deals), backTo);
    if (!made) return;
    const { authVerificationId = '' } = made;
    const { seacctId } = failed;
    return complete<Completed>(
      {
        authVerificationId,
        provedFirst: true,
        request: () => operations[completeBy]({ orderId, authVerificationId }),
      },
      {
        leave: () => popDownTo(over),
        // Here no other status means success, whatever the bank says with it.
        proof: ({ status }) => Number(status) === 200,
        changed,
        result: (answer) => {
          const confirmTime = answer?.data?.confirmTime ?? Utils.formatDateToCustomString(bankNow());
          push('ResultRequest', result(confirmTime));
          track?.(true, confirmTime);
        },
        refused: (failure) => {
          const reason = failed.message ?? getMessageByCode(failure);
          push('FailedCODScreen', { ...failed, message: stays ? `${reason}\n\n${t('vefiry.not_paid')}` : reason });
          track?.(false);
        },
        left: () => navigate('HomeScreen'),
        // Most orders still wait for the other side.
        away: { done: t('certificatesOfDeposit.resultRequest.title') },
        open: {
          facts: amount ? [{ label: t('certificatesOfDeposit.deal.amount'), value: money(amount) }] : [],
          at: placeOf(over, seacctId),
        },
      },
    );
  };
  /** For a screen without a button of its own: covers it only while the customer proves nothing. */
  const waiting = asking || sending;
  return { carryOut, waiting, busy: asking || busy };
}
