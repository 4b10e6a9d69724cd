import type { AppsflyerEvent } from '#/analytics/AppsflyerEventName';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { amountText } from '#/components/fields/AmountLabel';
import type { Failure } from '#/core/api/types';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { accountOperations } from '#/features/accounts/state/account';
import { SecurityType } from '#/flows/verification/codes';
import type { Ends } from '#/flows/verification/useEnding';
import { reloadCards } from './card';

/** One repayment, as it was confirmed. */
export type Repayment = {
  accountNo: string;
  /** The card that is paid, as it may be shown. */
  customerInfo: string;
  contractName?: string;
  amount: number;
  toTime: string;
  isMyCreditPayment: boolean;
};
export type RepaymentResult = Repayment & { content?: string };

const redoTransaction = 'CreditScreen';

const cardOf = ({ isMyCreditPayment, customerInfo }: Repayment) => ({
  [isMyCreditPayment ? 'my_credit_card_number' : 'other_credit_card_number']: customerInfo,
});
const factsOf = (repayment: Repayment) => ({
  customer_info: { ...cardOf(repayment), account_no: repayment.accountNo },
  txn_info: { credit_txn_amount: String(repayment.amount) },
});

const SIDES = {
  YourCard: {
    screen_name: 'payment_my_creditcard',
    view: 'CREDIT_PAYMENT_SCREENVIEW_PAYMENT_MY_CREDITCARD',
    next: 'CREDIT_PAYMENT_PAYMENT_MY_CREDITCARD_TAP_BUTTON_CONTINUE',
    registered: 'CREDIT_PAYMENT_REGISTER_PAYMENT_MY_CREDITCARD',
  },
  PeopleCard: {
    screen_name: 'payment_other_creditcard',
    view: 'CREDIT_PAYMENT_SCREENVIEW_PAYMENT_OTHER_CREDITCARD',
    next: 'CREDIT_PAYMENT_PAYMENT_OTHER_CREDITCARD_TAP_BUTTON_CONTINUE',
    registered: 'CREDIT_PAYMENT_REGISTER_PAYMENT_OTHER_CREDITCARD',
  },
} as const;
export type Side = keyof typeof SIDES;

export const tellForm = (side: Side) =>
  AppsflyerTracker.logScreenViewEvent(SIDES[side].view, { screen_name: SIDES[side].screen_name });

export function tellAsked(side: Side, repayment: Repayment, failure?: Failure) {
  AppsflyerTracker.logGestureEvent(SIDES[side].next, AppsflyerTracker.createErrorInfo(failure));
  if (!failure) AppsflyerTracker.logBizEvent(SIDES[side].registered, factsOf(repayment));
}

const PROOFS: Record<
  string,
  | (Record<'view' | 'passed' | 'failed', AppsflyerEvent> & {
      screen_name: 'sms_otp_txn_verify' | 'soft_token_txn_verify' | 'biometric_txn_verify';
    })
  | undefined
> = {
  [SecurityType.SMS]: {
    screen_name: 'sms_otp_txn_verify',
    view: 'CREDIT_PAYMENT_SCREENVIEW_SMS_OTP_TXN_VERIFY',
    passed: 'CREDIT_PAYMENT_VERIFY_SMS_OTP_TXN_SUCCESS',
    failed: 'CREDIT_PAYMENT_VERIFY_SMS_OTP_TXN_FAIL',
  },
  [SecurityType.SOFT_OTP]: {
    screen_name: 'soft_token_txn_verify',
    view: 'CREDIT_PAYMENT_SCREENVIEW_SOFT_TOKEN_TXN_VERIFY',
    passed: 'CREDIT_PAYMENT_VERIFY_SOFT_TOKEN_SUCCESS',
    failed: 'CREDIT_PAYMENT_VERIFY_SOFT_TOKEN_FAIL',
  },
  [SecurityType.BIOMETRIC]: {
    screen_name: 'biometric_txn_verify',
    view: 'CREDIT_PAYMENT_SCREENVIEW_BIOMETRIC_TXN_VERIFY',
    passed: 'CREDIT_PAYMENT_VERIFY_BIOMETRIC_TXN_SUCCESS',
    failed: 'CREDIT_PAYMENT_VERIFY_BIOMETRIC_TXN_FAIL',
  },
};

const NOT_SET_UP = 'Chưa kích hoạt Soft Token';

/** What the second factor of a repayment tells analytics. */
export const proofTracking = (repayment: Repayment) => ({
  callbackScreenView(type: string) {
    const proof = PROOFS[type];
    if (proof) AppsflyerTracker.logScreenViewEvent(proof.view, { screen_name: proof.screen_name });
  },
  callbackVerified(type: string, passed: boolean) {
    const proof = PROOFS[type];
    if (proof) AppsflyerTracker.logBizEvent(passed ? proof.passed : proof.failed, { screen_name: proof.screen_name });
  },
  callbackNotSetupSoftToken: () =>
    AppsflyerTracker.logBizEvent('CREDIT_PAYMENT_TXN_FAIL', {
      screen_name: 'soft_token_txn_verify',
      ...factsOf(repayment),
      error_info: { error_data: NOT_SET_UP, error_message: NOT_SET_UP },
    }),
});

const tellEnd = (repayment: Repayment, done: boolean, failure?: Failure) => {
  const screen_name = done ? 'txn_success' : 'txn_fail';
  const error = AppsflyerTracker.createErrorInfo(failure);
  AppsflyerTracker.logScreenViewEvent(
    done ? 'CREDIT_PAYMENT_SCREENVIEW_TXN_SUCCESS' : 'CREDIT_PAYMENT_SCREENVIEW_TXN_FAIL',
    { screen_name, ...error },
  );
  AppsflyerTracker.logBizEvent(done ? 'CREDIT_PAYMENT_TXN_SUCCESS' : 'CREDIT_PAYMENT_TXN_FAIL', {
    screen_name,
    ...factsOf(repayment),
    ...error,
  });
};

/** Sends the repayment that the bank has prepared. */
export const pay = (body: { tokenTransaction?: string; sessionId?: string; otpInput?: string; toTime: string }) =>
  accountOperations.sendCardPayAPI(body);

type Paid = { message?: string } | null;

/** Where a repayment leads once the bank has spoken, or has not. */
export const endsOf = (repayment: Repayment, securityType?: string): Ends<Paid> => ({
  proof: null,
  result: (answer) => push('CardPaymentSuccess', { ...repayment, content: answer?.message }),
  changed: () => void reloadCards(),
  open: {
    at: 'accounts',
    facts: [
      { label: t('transfer.amount'), value: amountText(repayment.amount) },
      { label: t('product.card_number'), value: repayment.customerInfo },
    ],
  },
  failed: () => ({ redoTransaction }),
  track(how, failure) {
    if (how === 'unknown') return;
    const sms = PROOFS[SecurityType.SMS]!;
    if (how === 'refusedCode')
      return AppsflyerTracker.logBizEvent(sms.failed, {
        screen_name: sms.screen_name,
        ...AppsflyerTracker.createErrorInfo(failure),
      });
    if (how === 'done' && securityType === SecurityType.SMS)
      AppsflyerTracker.logBizEvent(sms.passed, { screen_name: sms.screen_name });
    tellEnd(repayment, how === 'done', failure);
  },
});
