import type { Failure } from '#/core/api/types';
import { popToPop, push } from '#/core/navigation';
import { dispatch, getState } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import { type Ends, useEnding } from '#/flows/verification/useEnding';
import type { Completion } from '#/flows/verification/usePayment';
import type { TransferSuccessParams, VerifyTransferNewParams } from '../params';
import type { TransferConfirm, TransferResult } from '../records';
import { orderOf, transferOperations } from '../state/transfer';
import { trackEnd } from '../tracking';
import { orderFacts } from './orderFacts';
import { sendCard } from './sendCard';

/** The form for another transfer of the same kind. */
export const formOf = (type?: string) => (type === 'N' ? 'InternalTransfer' : 'InterbankTransfer');

/** In the form "YYYY-MM-DD HH:mm:ss". */
export const timeOfTransfer = () => Utils.formatDateToCustomString(bankNow()).replace('T', ' ');

type Facts = Omit<Partial<VerifyTransferNewParams>, 'prepared'>;

/**
 * Everything that the result tells of one transfer. Later sources win; of the answers to requests for a code only this
 * transfer's own takes part.
 */
function resultParams(
  prepared: TransferConfirm | null,
  { challenge, isAutoSchedule, isNow, ...facts }: Facts,
  answer?: TransferResult,
): TransferSuccessParams {
  return {
    ...prepared,
    ...answer,
    ...challenge,
    ...facts,
    redoTransaction: facts.luckyData ? 'CreateLuckyMoney' : formOf(prepared?.type),
    isAutoSchedule,
    isNow: isNow && !isAutoSchedule,
    processDay: isAutoSchedule ? (prepared?.lblScheduleFromTime ?? '') : '',
  };
}

type Refusal = { bankInactive?: boolean; isWorkingTime?: boolean; nextWorkingDay?: string };

/** The other bank takes no fast transfers now; a normal one may do. */
export function offerNormalTransfer(
  prepared: TransferConfirm | null,
  { message, data }: Failure,
  amount: number | string = prepared?.lblAmount ?? '',
) {
  const { bankInactive, isWorkingTime, nextWorkingDay } = (data ?? {}) as Refusal;
  if (!bankInactive) return false;
  dispatch(transferOperations.resetTranferConfirm());
  // The question may follow the customer to the home, and the form that knows the receiver closes on the way.
  const order = orderOf(getState().transfer);
  Utils.showActionAlert({
    message,
    disableTouchOutSide: true,
    actionTex1: t('transfer.normal_transfer'),
    action1: () => {
      dispatch(transferOperations.setScheduleTransfer(order));
      Utils.changeGoToTranfer({
        prefillData: {
          remark: prepared?.lblRemark,
          transferAmount: String(amount),
          lblFromAcc: prepared?.lblFromAcc,
        },
        isRedirectToNormalTranfer: true,
        isWorkingTime,
        nextWorkingDay,
      });
    },
    actionTex2: t('application.alert_notification_cancel'),
    action2: () => {
      dispatch(transferOperations.reset());
      popToPop();
      push('InterbankTransfer');
    },
  });
  return true;
}

/** How a single transfer ends, whichever proof the customer gave. */
export function useTransAccounting(prepared: TransferConfirm | null) {
  const { complete, busy } = useEnding();
  return {
    busy,
    complete: (
      completion: Completion<TransferResult>,
      facts: Facts,
      others?: Pick<Ends<TransferResult>, 'codeWanted' | 'left' | 'notProved'>,
    ) =>
      complete(completion, {
        ...others,
        proof: ({ data }) => data,
        result: (answer) => {
          push('TransferSuccess', resultParams(prepared, facts, answer));
          if (facts.luckyData) sendCard({ ...prepared, ...facts });
        },
        open: {
          at: facts.isNow === false || facts.isAutoSchedule ? 'schedules' : 'accounts',
          facts: orderFacts(prepared),
        },
        failed: () => ({
          redoTransaction: facts.luckyData ? 'CreateLuckyMoney' : formOf(prepared?.type),
          methodTranfer: facts.methodTranfer,
          typeQr: facts.typeQr,
          isQRTransfer: facts.isQRTransfer,
        }),
        takesRefusal: (failure) => offerNormalTransfer(prepared, failure),
        track: (how, failure) => trackEnd(how, prepared, facts, failure),
      }),
  };
}
