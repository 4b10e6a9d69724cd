import type { AppsflyerEvent } from '#/analytics/AppsflyerEventName';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { savingEventHelpers } from '#/analytics/businessEvents';
import type { ScreenName } from '#/analytics/screenViews';
import { TransferEventHelper } from '#/analytics/transferEvents';
import type { Failure } from '#/core/api/types';
import { SecurityType } from '#/flows/verification/codes';
import type { SavingsRoutes, VerifyFinalizationParams } from './routes';
import type { SavingAccount } from './state/records';

type How = 'done' | 'unknown' | 'refusedCode' | 'refused';

const reasonOf = (failure?: Failure) => (failure ? failure.message || 'undefine' : '');

/** How the opening of a saving ended. Of one without an answer nobody can say it yet. */
export function tellOpened(how: How, confirmed: SavingsRoutes['OpenSaveConfirm'], failure?: Failure) {
  if (how === 'unknown') return;
  const done = how === 'done';
  const error = AppsflyerTracker.createErrorInfo(failure);
  const screen_name = done ? 'passbook_open_success' : 'passbook_open_fail';
  AppsflyerTracker.logScreenViewEvent(
    done ? 'FD_SCREENVIEW_PASSBOOK_OPEN_SUCCESS' : 'FD_SCREENVIEW_PASSBOOK_OPEN_FAIL',
    { screen_name, ...error },
  );
  AppsflyerTracker.logBizEvent(done ? 'FD_OPEN_PASSBOOK_SUCCESS' : 'FD_OPEN_PASSBOOK_FAIL', {
    screen_name,
    customer_info: { account_no: confirmed.account.acctNo },
    txn_info: confirmed.eventCustomerInfo,
    register_time: Date.now(),
    ...error,
  });
  savingEventHelpers.opened({
    title: confirmed.title,
    amount: confirmed.payment,
    dueDate: confirmed.term.settlementDate,
    rate: confirmed.rate,
    error: reasonOf(failure),
  });
}

type Proof = {
  method: string;
  screen: ScreenName;
  view: AppsflyerEvent;
  passed: AppsflyerEvent;
  failed: AppsflyerEvent;
};

const PROOFS: Record<string, Proof | undefined> = {
  [SecurityType.SMS]: {
    method: 'OTP',
    screen: 'sms_otp_txn_verify',
    view: 'FD_SCREENVIEW_SMS_OTP_TXN_VERIFY',
    passed: 'FD_VERIFY_SMS_OTP_TXN_SUCCESS',
    failed: 'FD_VERIFY_SMS_OTP_TXN_FAIL',
  },
  [SecurityType.SOFT_OTP]: {
    method: 'SoftToken',
    screen: 'soft_token_txn_verify',
    view: 'FD_SCREENVIEW_SOFT_TOKEN_TXN_VERIFY',
    passed: 'FD_VERIFY_SOFT_TOKEN_TXN_SUCCESS',
    failed: 'FD_VERIFY_SOFT_TOKEN_TXN_FAIL',
  },
  [SecurityType.BIOMETRIC]: {
    method: 'biometric',
    screen: 'biometric_txn_verify',
    view: 'FD_SCREENVIEW_BIOMETRIC_TXN_VERIFY',
    passed: 'FD_VERIFY_BIOMETRIC_TXN_SUCCESS',
    failed: 'FD_VERIFY_BIOMETRIC_TXN_FAIL',
  },
};

const NOT_SET_UP = 'Chưa kích hoạt Soft Token';

const factsOf = ({ category, settlementDate, interestRate, term }: SavingAccount) => ({
  fd_type: TransferEventHelper.getFDTypeName(category),
  fd_code: category ?? '',
  fd_tenure: term ?? 0,
  fd_interest_rate: interestRate ?? 0,
  fd_due_date: settlementDate ?? '',
});

/** The customer has asked for a settlement, and the bank has answered. */
export const tellSettlementAsked = (
  saving: SavingAccount,
  asked: { account: string; amount: string; at: number },
  failure?: Failure,
) =>
  AppsflyerTracker.logBizEvent('FD_CONFIRM_SETTLEMENT', {
    screen_name: 'passbook_info',
    customer_info: { benificiary_account_no: asked.account },
    txn_info: { ...factsOf(saving), fd_amount: asked.amount },
    register_time: Date.now(),
    start_timestamp: asked.at,
    ...AppsflyerTracker.createErrorInfo(failure),
  });

/** What the confirmation of a settlement tells, step by step. */
export function settlementTracking({ saving, settlement, ...order }: VerifyFinalizationParams) {
  const { securityType = '' } = settlement;
  const payload = () => ({
    customer_info: { benificiary_account_no: order.benificiaryAccount },
    txn_info: {
      ...factsOf(saving),
      fd_account: saving.receiptNoInString ?? '',
      fd_amount: order.settelementAmount || '0',
      method_verify: securityType,
      register_time: Date.now(),
    },
  });
  const smsChecked = (event: 'passed' | 'failed', error = {}) => {
    const { screen, ...events } = PROOFS[SecurityType.SMS]!;
    AppsflyerTracker.logBizEvent(events[event], { screen_name: screen, ...error });
  };

  return {
    callbackScreenView(type: string) {
      const proof = PROOFS[type];
      if (proof)
        AppsflyerTracker.logScreenViewEvent(proof.view, {
          screen_name: proof.screen,
          previous_screen_name: 'passbook_info',
        });
    },
    callbackVerified(type: string, passed: boolean) {
      const proof = PROOFS[type];
      if (proof) AppsflyerTracker.logBizEvent(passed ? proof.passed : proof.failed, { screen_name: proof.screen });
    },
    callbackNotSetupSoftToken() {
      AppsflyerTracker.logBizEvent('FD_SETTLEMENT_FAIL', {
        screen_name: 'settlement_fail',
        ...payload(),
        error_info: { error_data: NOT_SET_UP, error_message: NOT_SET_UP },
      });
    },
    settled(how: How, failure?: Failure) {
      if (how === 'unknown') return;
      const error = AppsflyerTracker.createErrorInfo(failure);
      if (how === 'refusedCode') return smsChecked('failed', error);
      const done = how === 'done';
      if (done && securityType === SecurityType.SMS) smsChecked('passed');
      const screen_name = done ? 'settlement_success' : 'settlement_fail';
      AppsflyerTracker.logScreenViewEvent(done ? 'FD_SCREENVIEW_SETTLEMENT_SUCCESS' : 'FD_SCREENVIEW_SETTLEMENT_FAIL', {
        screen_name,
        ...error,
      });
      AppsflyerTracker.logBizEvent(done ? 'FD_SETTLEMENT_SUCCESS' : 'FD_SETTLEMENT_FAIL', {
        screen_name,
        ...payload(),
        ...error,
      });
      savingEventHelpers.settled({
        title: TransferEventHelper.getFDTypeName(saving.category),
        amount: saving.currentCashValue,
        dueDate: saving.settlementDate ?? '',
        rate: saving.interestRate,
        method: PROOFS[securityType]?.method,
        error: reasonOf(failure),
      });
    },
  };
}
