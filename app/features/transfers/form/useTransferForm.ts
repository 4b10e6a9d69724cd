import { useRef } from 'react';
import { digitsOf } from '#/components/fields/amount';
import { useAsk } from '#/core/ask';
import { dispatch, getState, useSelector } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import { sendable } from '#/core/utils/plainText';
import { useEntered, useEnteredFor } from '#/flows/keptForms';
import type { EVoucher, TransferConfirmNewParams, TransferData, TransferMethod } from '../params';
import type { TransferConfirm, TransferPrepareRequest, TransferSchedule, TransferType } from '../records';
import { transferSelectors } from '../state/selectors';
import { type TransferOrder, transferOperations } from '../state/transfer';
import { formTracking } from '../tracking';
import { isSigned } from './useMessengerLink';
import { useOrder } from './useOrder';
import { useTransferAccount } from './useTransferAccount';

type Rules = {
  type: TransferType;
  methodTranfer: TransferMethod;
  /** Which e-vouchers count. */
  service: NonNullable<TransferPrepareRequest['service']>;
  /** The account to start from. */
  acctNo?: string;
  transferData?: TransferData;
  /** It takes the place of a transfer that was refused: what changes in its order. */
  takesOver?: (order: TransferOrder) => Partial<TransferOrder>;
};

const FREQUENCIES: Record<string, string> = { D: 'daily', W: 'weekly', M: 'monthly' };

/** When the bank carries out what is not made at once; the next working day may have been accepted in place of today. */
function planOf({ isNow, isAutoSchedule, isScheduleDate, frqType, validatedDate, ...until }: TransferSchedule) {
  const day = Utils.toStringServerDate(validatedDate);
  if (isNow) return isAutoSchedule ? t('transfer.planned_day', { day }) : '';
  if (isScheduleDate) return t('transfer.planned_once', { day });
  const often = t('transfer.planned_often', { loop: transferSelectors.getLoopText(frqType), day });
  const end = {
    E: t('transfer.planned_until', { day: Utils.toStringServerDate(until.expiredDate) }),
    C: t('transfer.planned_times', { count: until.frqLimit }),
    L: '',
  }[until.endType];
  return [often, end].filter(Boolean).join(', ');
}

/**
 * What every transfer form does: the account that pays, the amount, the message, now or on a day, and the request that
 * prepares the transfer. The beneficiary and the schedule come from the slice, where their own screens put them.
 */
export function useTransferForm({ type, methodTranfer, service, acctNo, transferData = {}, takesOver }: Rules) {
  const transfer = useOrder(takesOver);
  const fullName = useSelector(({ user }) => user.fullName ?? '');
  const { benefitSelected: benefit, isNow, isAutoSchedule } = transfer;
  const paying = useTransferAccount(acctNo ?? transferData.lblFromAcc);
  const { account } = paying;

  const [amount, setAmount] = useEntered('amount', digitsOf(transferData.transferAmount));
  const [content, setContent] = useEntered('content', (!isSigned(transferData) && transferData.remark) || '');
  const [ask, asking] = useAsk();

  // A voucher was worked out for one kind of transfer and one amount, now, from one account to one beneficiary.
  const terms = [type, isNow, amount, account?.acctNo, benefit?.beneficiaryAccountNo];
  const [voucher, chooseVoucher] = useEnteredFor<EVoucher | null>('voucher', terms, null);

  /** Whoever accepted the next working day did so for the transfer as it stood. */
  const forgetDay = () => {
    const noDay = { isAutoSchedule: false, validatedDate: null, expiredDate: null };
    if (isAutoSchedule) dispatch(transferOperations.setScheduleTransfer(noDay));
  };

  const dateText = (date: TransferPrepareRequest['validatedDate'] | typeof transfer.validatedDate) =>
    Utils.toStringDate(date);
  /** Midnight may come while the form is open. */
  const today = () => dateText(transfer.transDate ?? bankNow());

  const purpose = sendable(content) || sendable(`${fullName} ${t('transfer.tranfer')}`);

  /** What is on the screen now, as the bank takes it. */
  const body = (): TransferPrepareRequest => ({
    type,
    fromAcc: account?.acctNo ?? '',
    amount,
    purpose,
    toBenefitAcc: benefit?.beneficiaryAccountNo,
    toBenefitName: benefit?.beneficiaryName ?? '',
    isNow,
    transDate: today(),
    validatedDate: dateText(transfer.validatedDate) || today(),
    expiredDate: dateText(transfer.expiredDate) || today(),
    frqType: transfer.frqType || '',
    endType: transfer.endType || '',
    frqLimit: transfer.frqLimit || '',
    debitDate: transfer.debitDate || '',
    isQRTransfer: transferData.isQRTransfer,
    ...(voucher && { voucherCode: voucher.code, discountAmount: voucher.discountAmount, service }),
    // The next working day was accepted in place of today.
    ...(isNow && isAutoSchedule && { isNow: false, frqType: 'D', endType: 'E', frqLimit: 1 }),
  });

  const scheduleFrequency =
    transfer.endType === 'E' ? 'one_time' : isNow ? '' : (FREQUENCIES[transfer.frqType] ?? 'one_time');

  /** What the confirmation shows and hands on, beside the prepared transfer. */
  const confirmParams = (): TransferConfirmNewParams => {
    const { isQRTransfer, merchantCode = '', merchantName = '', qrType = '', zaloParams } = transferData;
    return {
      fromAcc: account?.acctNo,
      fromAccName: account?.alias,
      identifyNumber: account?.indentifyNumber,
      amountInWord: transferSelectors.amountToWord(amount),
      isQRTransfer,
      isNow,
      toBenefitAcc: benefit?.beneficiaryAccountNo,
      eVoucher: voucher,
      isSchedule: String(!isNow),
      scheduleFrequency,
      methodTranfer,
      merchantCode: isQRTransfer ? merchantCode : '',
      merchantName: isQRTransfer ? merchantName : '',
      typeQr: isQRTransfer ? qrType : '',
      zaloParams,
    };
  };

  const track = formTracking({
    method: methodTranfer,
    isQR: transferData.isQRTransfer,
    qrType: transferData.qrType,
    account: account?.acctNo ?? '',
    balance: account?.availableBalance ?? 0,
    receiver: benefit?.beneficiaryAccountNo ?? '',
    receiverName: benefit?.beneficiaryName ?? '',
    bankName: transfer.toBenefitBank?.bankName ?? '',
    amount,
    content: purpose,
    isNow,
    frequency: scheduleFrequency,
    voucher,
  });
  const pressedAt = useRef(0);

  return {
    ...paying,
    transferData,
    benefit,
    amount,
    setAmount: (text: string) => setAmount(digitsOf(text)),
    content,
    setContent,
    purpose,
    voucher,
    setVoucher: (chosen?: EVoucher | null) => chosen && chooseVoucher(chosen),
    isNow,
    plan: planOf(transfer),
    forgetDay,
    chooseNow: () => {
      forgetDay();
      dispatch(transferOperations.setScheduleTransfer({ isNow: true }));
    },
    scheduleFrequency,
    methodTranfer,
    isComplete: Boolean(account && benefit && Number(amount) > 0),
    busy: asking,
    body,
    confirmParams,
    seeNotes: track.notes,
    /** Says why the form does not go on yet. */
    refuse: (text: TextKey) => {
      Utils.toast(t(text));
      track.stopped(t(text));
    },
    /** The prepared transfer, or nothing when the bank refused; the customer has then read why. */
    prepare: async (changes: Partial<TransferPrepareRequest> = {}): Promise<TransferConfirm | undefined> => {
      pressedAt.current = Date.now();
      track.remember();
      // The day may have been put into the slice a moment ago, after this form was last drawn.
      const { isAutoSchedule: onDay } = getState().transfer;
      const answer = await ask(transferOperations.transferPrepare({ ...body(), ...changes }), { repeatable: true });
      if (answer.ok) return { ...answer.data, type, isAutoSchedule: onDay };
      track.refused(answer.failure, pressedAt.current);
    },
    /** For the gate in front of the confirmation. */
    goesOn: () => track.goesOn(pressedAt.current),
  };
}

export type TransferFormState = ReturnType<typeof useTransferForm>;
