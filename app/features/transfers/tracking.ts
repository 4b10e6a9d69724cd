/*
 * Turns the stages of a transfer, from the filled-in form through the proof to the result, into
 * analytics events. The form's part works out its event names and record once and hands back
 * callbacks; the later parts are plain functions that take the prepared transfer, the facts of its
 * verification and any failure. Whether a payment code started the transfer decides between two
 * sets of event names and two helpers. The form's record also goes into a shared cache. A survey
 * is prepared when a good result opens and offered when the customer leaves it, so that order
 * matters.
 */
import type { AppsflyerEvent } from '#/analytics/AppsflyerEventName';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { cashHandlingEventHelper, isPending, qrPayEventHelper, type TransferReport } from '#/analytics/businessEvents';
import { EventTracker } from '#/analytics/EventTracker';
import { trackingDataCache } from '#/analytics/trackingDataCache';
import { TransferEventHelper } from '#/analytics/transferEvents';
import type { Failure } from '#/core/api/types';
import { Config } from '#/core/config';
import { quietly } from '#/core/quietly';
import { t } from '#/core/translator';
import { SecurityType } from '#/flows/verification/codes';
import { uniqueId } from '#/platform/device';
import { survey } from '#/platform/survey';
import type { EVoucher, TransferMethod, TransferSuccessParams, VerifyTransferNewParams } from './params';
import type { Challenge, TransferConfirm } from './records';

/**
 * `goOn` and `notes` are logged as gestures, `input` as a business event that carries the form's
 * record.
 */
type FormEvents = Record<'goOn' | 'notes' | 'input', AppsflyerEvent>;

/** What the forms are called, by the way the money goes. */
const FORMS: Record<TransferMethod, FormEvents> = {
  internal: {
    goOn: 'CASH_INTERNAL_TRANSFER_INPUT_TAP_BUTTON_CONTINUE',
    notes: 'CASH_INTERNAL_TRANSFER_INPUT_TAP_SEE_NOTES',
    input: 'CASH_INPUT_INTERNAL_TRANSFER',
  },
  '247': {
    goOn: 'CASH_QUICK_INTERBANK_TRANSFER_INPUT_TAP_BUTTON_CONTINUE',
    notes: 'CASH_QUICK_INTERBANK_TRANSFER_INPUT_TAP_BUTTON_SEE_NOTES',
    input: 'CASH_TRANSFER_QUICK_INTERBANK_INPUT',
  },
  card_transfer: {
    goOn: 'CASH_CARD_INTERBANK_TRANSFER_INPUT_TAP_BUTTON_CONTINUE',
    notes: 'CASH_CARD_INTERBANK_TRANSFER_INPUT_TAP_BUTTON_SEE_NOTES',
    input: 'CASH_INPUT_CARD_INTERBANK_TRANSFER',
  },
  normal_transfer: {
    goOn: 'CASH_NORMAL_INTERBANK_TRANSFER_INPUT_TAP_BUTTON_CONTINUE',
    notes: 'CASH_NORMAL_INTERBANK_TRANSFER_INPUT_TAP_BUTTON_SEE_NOTES',
    input: 'CASH_INPUT_NORMAL_INTERBANK_TRANSFER',
  },
};
/** Forms that a scanned code has filled in. */
const SCANNED: Partial<Record<TransferMethod, FormEvents>> = {
  internal: {
    goOn: 'QR_PAYMENT_QR_INTERNAL_TRANSFER_INPUT_TAP_BUTTON_CONTINUE',
    notes: 'QR_PAYMENT_QR_INTERNAL_TRANSFER_INPUT_TAP_BUTTON_SEE_NOTES',
    input: 'QR_PAYMENT_INPUT_INTERNAL_TRANSFER',
  },
  '247': {
    goOn: 'QR_PAYMENT_QR_QUICK_INTERBANK_TRANSFER_INPUT_TAP_BUTTON_CONTINUE',
    notes: 'QR_PAYMENT_QR_QUICK_INTERBANK_TRANSFER_INPUT_TAP_BUTTON_SEE_NOTES',
    input: 'QR_PAYMENT_INPUT_QUICK_INTERBANK_TRANSFER',
  },
};

/**
 * `receiver` holds a card number when `method` is `card_transfer` and an account number otherwise;
 * the events below file it under different keys accordingly.
 */
export type Entered = {
  method: TransferMethod;
  isQR?: boolean;
  qrType?: string;
  account: string;
  balance: number | string;
  receiver: string;
  receiverName: string;
  bankName: string;
  amount: string;
  content: string;
  isNow: boolean;
  frequency: string;
  voucher: EVoucher | null;
};

/** What a transfer form tells of itself. */
export function formTracking(entered: Entered) {
  const { method, isQR, voucher } = entered;
  // A scanned form without names of its own falls back to the ordinary ones: a scanned
  // `card_transfer` logs `CASH_CARD_...` here, while the events below that test `isQR` still use
  // their payment code names.
  const events = (isQR && SCANNED[method]) || FORMS[method];
  const isInternal = method === 'internal';
  const isCard = method === 'card_transfer';
  const kind = isInternal ? 'internal' : 'interbank';
  const schedule = { is_schedule: !entered.isNow, schedule_frequency: entered.frequency };
  const common = {
    txn_amount: entered.amount,
    type_tranfer: kind,
    method_tranfer: method,
    content_tranfer: entered.content,
  };
  // Spreading `false` or `undefined` adds no key, so `promo_code` exists only for a scanned form,
  // and the schedule only for `internal` and `normal_transfer`. For `247` and `card_transfer` the
  // schedule keys are absent, not blank.
  const record = {
    customer_info: {
      transfer_bank_account_number: entered.account,
      received_bank_name: isInternal ? 'qzb' : entered.bankName,
      [isCard ? 'received_card_number' : 'received_bank_account']: entered.receiver,
      received_name: entered.receiverName,
    },
    txn_info: {
      ...common,
      before_txn_balance: entered.balance,
      ...(isQR && { promo_code: voucher?.code ?? '' }),
      ...((isInternal || method === 'normal_transfer') && schedule),
    },
  };

  const pressed = (status: 'SUCCESS' | 'FAIL', errContent: unknown = null) =>
    EventTracker.log(isQR ? 'qrcode_qrpay_screen_selection' : 'cash_screen_continue_tap', {
      data: { status, object_name: t('action.action_continue'), object_id: 'id_TransferConfirmNew', errContent },
    });
  // Unlike the record, this event is flat and sends the balance and the schedule flag as text.
  // Methods without a schedule keep the `schedule_frequency` key with a blank value. For a card
  // the account stays blank, and the card number is added only when the form was not scanned.
  const input = (errContent: unknown = null) =>
    EventTracker.log(isQR ? 'qrcode_qrpay_screen_continue_tap' : 'cash_input_screen_continue_tap', {
      data: { errContent },
      dataCustom: {
        ...common,
        transfer_bank_account_number: entered.account,
        received_bank_name: isInternal ? 'QZB' : entered.bankName.toUpperCase(),
        received_bank_account: isCard ? '' : entered.receiver,
        before_txn_balance: String(entered.balance),
        ...(isQR
          ? {
              merchant_code: '',
              merchant_name: '',
              promo_code: voucher,
              type_qr: entered.qrType || t('transfer.title'),
            }
          : {
              received_name: entered.receiverName,
              ...(isCard && { received_card_number: entered.receiver }),
              is_schedule: String(!entered.isNow),
              schedule_frequency: isInternal || method === 'normal_transfer' ? entered.frequency : '',
            }),
      },
    });

  // The callbacks keep the values that `formTracking` was called with. After the customer changes
  // an entry it has to be called again, or the old record is sent.
  return {
    notes: () => AppsflyerTracker.logGestureEvent(events.notes),
    /** The form itself had something to say against it. */
    stopped: (text: string) =>
      AppsflyerTracker.logGestureEvent(events.goOn, {
        error_info: { error_data: text, error_message: text },
        start_timestamp: Date.now(),
      }),
    /** Later events of this transfer repeat what was entered. */
    remember: () => {
      // Replaces the whole record, so nothing of an earlier transfer stays behind in the cache.
      trackingDataCache.DATA_CACHED.informationTransfer = record;
    },
    // The caller supplies the start time, whereas `stopped` takes the present moment. Four events
    // go out: the gesture, the business event with the record, the press and the input.
    goesOn(start_timestamp: number) {
      AppsflyerTracker.logGestureEvent(events.goOn, { start_timestamp });
      AppsflyerTracker.logBizEvent(events.input, record);
      pressed('SUCCESS');
      input();
    },
    // Mirrors `goesOn` with the reason added, but the business event is the exception here: only
    // status '406' sends one, and under a failure name. A failure with '400' therefore logs the
    // gesture, the press and the input, and nothing more. The status is text, so a comparison with
    // a number would not match.
    refused(failure: Failure, start_timestamp: number) {
      const reason = AppsflyerTracker.createErrorInfo(failure);
      AppsflyerTracker.logGestureEvent(events.goOn, { ...reason, start_timestamp });
      pressed('FAIL', failure);
      input(failure);
      if (failure.status === '406')
        AppsflyerTracker.logBizEvent(isQR ? 'QR_PAYMENT_TNX_FAIL' : 'CASH_TXN_FAILURE', { ...record, ...reason });
    },
  };
}

/**
 * A missing flag counts as cash, here and in `report`.
 */
const flowOf = (isQR?: boolean) => (isQR ? 'QR' : 'Cash');

/** What the input of the second factor tells, for `Verify` and `VerifyNew`. */
export const proofTracking = (isQR?: boolean) => ({
  callbackNotSetupSoftToken: () => TransferEventHelper.logEventSoftTokenNotSetup(flowOf(isQR)),
  callbackScreenView: (securityType: string) => TransferEventHelper.logVerifyScreenView(flowOf(isQR), securityType),
  callbackVerified: (securityType: string, passed: boolean) =>
    TransferEventHelper.logVerifyState(flowOf(isQR), securityType, passed),
});

/**
 * Codes outside this table are handled by each reader in its own way: `methodOf` falls back to
 * 'SMSOTP', while `reportResult` leaves the method blank. `methodOf` also writes 'SMSOTP' as 'SMS
 * OTP', so failures and successes spell it differently.
 */
const METHODS: Record<string, string> = { SO: 'SoftToken', FP: 'Biometric', SM: 'SMSOTP' };

const report = (isQR: boolean | undefined, facts: TransferReport) =>
  (isQR ? qrPayEventHelper : cashHandlingEventHelper).customEvent(facts);

/**
 * Limited to what the reports read, so that the result of a transfer fits as well as its
 * confirmation.
 */
type Prepared = Pick<
  TransferConfirm,
  'type' | 'lblAmount' | 'lblBenefitAcc' | 'lblBenefitBankName' | 'lblBenefitName' | 'securityType'
>;
const reportOf = (prepared: Prepared) => ({
  type: prepared.type,
  account: prepared.lblBenefitAcc,
  bankName: prepared.lblBenefitBankName,
  beneficiaryName: prepared.lblBenefitName,
  amount: prepared.lblAmount,
});

/**
 * All facts may be absent. An undefined `isNow` means that nobody said when, which is not the same
 * as planned; hence the comparisons with `false` below instead of a plain negation.
 */
type Facts = Partial<VerifyTransferNewParams>;

/** How a transfer ended, for the services that count transfers. */
export function trackEnd(
  how: 'done' | 'unknown' | 'refusedCode' | 'refused',
  prepared: Prepared | null,
  facts: Facts,
  failure?: Failure,
) {
  const { isQRTransfer, isNow, challenge } = facts;
  // The type of the challenge wins; the one from the confirmation is used only when the challenge
  // names none.
  const securityType = challenge?.securityType ?? prepared?.securityType;
  // Whatever is neither soft OTP nor biometric counts as a message, including a type that is not
  // known at all.
  const byMessage = securityType !== SecurityType.SOFT_OTP && securityType !== SecurityType.BIOMETRIC;
  const reason = AppsflyerTracker.createErrorInfo(failure);
  // This event tells how the code fared, not the transfer. A transfer that ends as 'refused' or
  // 'unknown' still logs the success name, since only 'refusedCode' means that the code itself was
  // turned down.
  if (byMessage) {
    const isRefused = how === 'refusedCode';
    const event = isQRTransfer
      ? (['QR_PAYMENT_VERIFY_SMS_OTP_TXN_SUCCESS', 'QR_PAYMENT_VERIFY_SMS_OTP_TXN_FAIL'] as const)
      : (['CASH_VERIFY_SMS_OTP_TXN_SUCCESS', 'CASH_VERIFY_SMS_OTP_TXN_FAIL'] as const);
    AppsflyerTracker.logBizEvent(event[isRefused ? 1 : 0], isRefused ? reason : undefined);
  }
  // A refused code does not end the transfer, so no result may be logged for it. With soft OTP or
  // biometrics this leaves 'refusedCode' without any event from here.
  if (how === 'refusedCode') return;
  // Keeps the other error details and replaces only the message.
  const timedOut = { error_info: { ...reason.error_info, error_message: t('application.mess_timeout') } };
  // Only 'done' is a success. A planned transfer with an unknown end is logged as unsuccessful yet
  // scheduled; a refused one is not marked as scheduled, even if it was planned.
  TransferEventHelper.logResultTransfer({
    flow: flowOf(isQRTransfer),
    success: how === 'done',
    isScheduled: how !== 'refused' && isNow === false,
    extra: how === 'unknown' ? timedOut : reason,
  });
  // Without a prepared transfer there is no receiver or amount to report, so only the events above
  // are sent. As an example of the schedule that follows, type 'N' with `isNow` false gives a
  // blank after an 'SM' proof, but 'no' when no proof was asked for.
  if (how === 'refused' && prepared) reportFailure(prepared, facts, failure);
}

/** What the customer has proved it with; nothing where their confirmation was enough. */
const methodOf = ({ securityType }: Prepared, challenge?: Challenge) =>
  challenge && !challenge.isTrust
    ? (METHODS[challenge.securityType ?? securityType ?? ''] ?? 'SMSOTP').replace('SMSOTP', 'SMS OTP')
    : '';

/** Refused on its confirmation, a planned transfer counts as "no", and one from a payment code gives no reason. */
export const reportFailure = (
  prepared: Prepared,
  { isQRTransfer, isNow, subTypeTransfer, challenge }: Facts,
  failure?: Failure,
  method = methodOf(prepared, challenge),
) =>
  report(isQRTransfer, {
    ...reportOf(prepared),
    subTypeTransfer,
    schedule: method && isNow === false ? '' : prepared.type === 'N' && isNow !== false ? 'yes' : 'no',
    method,
    error: isQRTransfer && !method ? '' : failure?.message,
    outcome: failure?.status,
  });

/** The confirmed transfer got no code, so it ended before it began. */
export function trackNoCode(prepared: Prepared, facts: Facts, failure: Failure) {
  // If `facts` holds no challenge, the method is blank, so a transfer from a payment code is
  // reported without its error text. The event below carries the failure's details in either case.
  reportFailure(prepared, facts, failure);
  TransferEventHelper.logResultTransfer({
    flow: flowOf(facts.isQRTransfer),
    success: false,
    extra: AppsflyerTracker.createErrorInfo(failure),
    previousScreen: 'confirm_txn_info',
  });
}

/**
 * Each pair is project first, then intercept, and `trackResult` unpacks it in that order. The
 * `Record` type makes the compiler demand an entry for every transfer method.
 */
const SURVEYS: Record<TransferMethod | 'QR', readonly [project: string, intercept: string]> = {
  internal: [Config.PROJECT_ID_TRANSFER_IN_HOUSE, Config.INTERCEPT_ID_TRANSFER_IN_HOUSE],
  '247': [Config.PROJECT_ID_TRANSFER_FAST, Config.INTERCEPT_ID_TRANSFER_FAST],
  card_transfer: [Config.PROJECT_ID_TRANSFER_CARD, Config.INTERCEPT_ID_TRANSFER_CARD],
  normal_transfer: [Config.PROJECT_ID_TRANSFER, Config.INTERCEPT_ID_TRANSFER],
  QR: [Config.PROJECT_ID_QR_TRANSFER, Config.INTERCEPT_ID_QR_TRANSFER],
};
/**
 * Only type 'N' is internal; any other type, or none, gets the second name.
 */
const kindOf = (type?: string) => (type === 'N' ? 'internal_tranfer' : 'interbank_247');
/**
 * Looks for this exact lower-case phrase, Vietnamese for "successful". Another wording or a
 * missing message means no survey.
 */
const wentWell = ({ message }: TransferSuccessParams) => Boolean(message?.includes('thành công'));

type Result = Omit<TransferSuccessParams, 'data'>;

/**
 * Everything that is not pending is reported as a success, so a refused transfer must go through
 * `reportFailure` instead. The schedule has its own values here: blank when `isNow` is undefined,
 * 'true' for type 'N' sent now, and 'N' for the rest, such as type 'A' sent now.
 */
export const reportResult = (result: Result) =>
  report(result.isQRTransfer, {
    ...reportOf(result),
    subTypeTransfer: result.subTypeTransfer,
    schedule: result.isNow === undefined ? '' : result.type === 'N' && result.isNow ? 'true' : 'N',
    method: METHODS[result.securityType ?? ''] ?? '',
    createdAt: result.createTimeTransfer,
    outcome: isPending(result.message) ? 'pending' : 'success',
  });

/** The result of a transfer in several parts has opened. */
export function trackSplitResult(result: Result & { lblAmountBatch?: number | string }) {
  // The total of all parts stands in for the single amount, and the cash helper is used whatever
  // the result says. A total of 0 is kept as '0'; only a missing one becomes blank.
  reportResult({ ...result, isQRTransfer: false, lblAmount: String(result.lblAmountBatch ?? '') });
}

/** The result has opened. */
export function trackResult(result: TransferSuccessParams) {
  const { type, isQRTransfer, methodTranfer } = result;
  reportResult(result);

  const bank = type === 'N' ? 'QZB' : result.lblBenefitBankName;
  // Shared by both branches below. A missing amount is sent as blank text, a missing balance as
  // '0'.
  const facts = {
    transfer_bank_account_number: result.lblFromAcc,
    received_bank_name: bank,
    received_bank_account: result.lblBenefitAcc,
    received_name: result.lblBenefitName,
    txn_amount: String(result.lblAmount ?? ''),
    is_schedule: result.isSchedule,
    schedule_frequency: result.scheduleFrequency,
    type_tranfer: kindOf(type),
    method_tranfer: methodTranfer,
    content_tranfer: result.lblRemark,
    before_txn_balance: String(result.availableBalance ?? 0),
  };
  const data = { previous_screen_name: 'VerifyTransferSoftOTP' };
  if (isQRTransfer) {
    EventTracker.log('qrcode_qrpay_screenview_success', { data });
    EventTracker.log('qrcode_qrpay_screenview_txn_success', {
      data,
      dataCustom: {
        ...facts,
        merchant_code: result.merchantCode,
        merchant_name: result.merchantName,
        type_qr: result.typeQr || t('transfer.title'),
        promo_code: result.eVoucher,
      },
    });
  } else {
    // The keys after `...facts` override it, so the spread has to come first: an empty bank name
    // gives way to the one from the screen, and a card transfer sends no account.
    EventTracker.log('cash_apprb_screenview_success', { data });
    EventTracker.log('cash_apprb_screenview_txn_success', {
      data,
      dataCustom: {
        ...facts,
        received_bank_name: bank || result.bankNameFromScreen,
        received_bank_account: methodTranfer === 'card_transfer' ? null : result.lblBenefitAcc,
        received_card_number: result.receivedCardNumber,
      },
    });
  }

  // A payment code has its own survey, whatever the method. An unknown method yields an empty
  // list, so both ids are undefined and the next line returns.
  const [project, intercept] = (isQRTransfer ? SURVEYS.QR : methodTranfer && SURVEYS[methodTranfer]) || [];
  // The result events are already logged by now; only the survey is skipped. An unset id in the
  // configuration turns it off for that method alone.
  if (!project || !intercept || !wentWell(result)) return;
  // Who the customer is stays between them and the bank.
  const answerer = {
    screen_name: 'TransferSuccess',
    domain_name: 'Transfer',
    device_id: uniqueId(),
    type_tranfer: kindOf(type),
    method_tranfer: methodTranfer ?? '',
    start_timestamp: String(Date.now()),
  };
  quietly(() => survey.prepare({ brand: Config.BRAND_ID, project, intercept }, answerer));
}

/** The customer leaves a result that went well. */
export const offerSurvey = (result: TransferSuccessParams) => {
  // The same test as in `trackResult`, which has to run first because it prepares the survey
  // offered here.
  if (wentWell(result)) quietly(() => survey.offer('id_TransferSuccess'));
};
