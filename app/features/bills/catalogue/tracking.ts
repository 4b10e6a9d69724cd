import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { EventTracker } from '#/analytics/EventTracker';
import { PaymentScreenViewData } from '#/analytics/PaymentScreenViewData';
import type { ScreenName } from '#/analytics/screenViews';
import type { Failure } from '#/core/api/types';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import { SecurityType } from '#/flows/verification/codes';
import { billTracking, OPEN, reportBill } from '../payment/tracking';
import type { BillOrder, Ended } from './proof/roads';

const POSTPAID = {
  eventName: 'BILLING_SCREENVIEW_POSTPAID_MOBILE_VERIFY_INFO',
  screenName: 'postpaid_mobile_verify_info',
  bizEventName: 'BILLING_VERIFY_INFO_POSTPAID_MOBILE',
} as const;

/** Landlines and tickets are reported by their routes alone. */
const SCREENS: Partial<Record<string, { screen: { screen_id: string; screen_name?: string }; next: string }>> = {
  MobilePaymentInputScreen: { screen: { screen_id: 'id_MobilePayment' }, next: 'id_BillingVerifyScreen' },
  ElectricPayment: {
    screen: { screen_id: 'id_BillPaymentInfoScreen', screen_name: 'BillPaymentInfoScreen' },
    next: 'id_BillPaymentConfirmScreen',
  },
};

/** What reports call the money that pays, from the form to the end. */
export const paymentTypeOf = (route: string, isCard: boolean) =>
  isCard ? 'credit_account' : route === 'ElectricPayment' ? 'ACCT' : 'normal_account';

const viewsOf = (code = '') => (code === 'postpaid_mobile' ? POSTPAID : PaymentScreenViewData[code]);
const now = () => Utils.toStringServerTime(bankNow());

/** The form of a kind of bill is looked at. */
export const useFormView = (serviceTypeCode?: string, previous_screen_name?: ScreenName) =>
  useFocusEffect(
    useCallback(() => {
      const views = viewsOf(serviceTypeCode);
      if (views)
        AppsflyerTracker.logScreenViewEvent(views.eventName, {
          screen_name: views.screenName,
          ...(previous_screen_name && { previous_screen_name }),
        });
    }, [serviceTypeCode, previous_screen_name]),
  );

export function trackForm(route: string, service_type: string) {
  const { screen } = SCREENS[route] ?? {};
  if (screen) EventTracker.log('billing_bill_info_tap', { data: screen, dataCustom: { service_type } });
}

/** The customer wants a phone's bills paid every month. */
export function trackAccepted(route: string) {
  if (route === 'MobilePaymentInputScreen') billTracking.automatic('postpaid_mobile');
}

type Entered = {
  route: string;
  title: string;
  serviceTypeCode?: string;
  provider: string;
  contractNo: string;
  accountNo?: string;
  paymentType: string;
  amount: number;
  isAutomatic: boolean;
};

/** The customer has gone on with a form, and the bank has prepared the payment or has not. */
export function trackEntered({ route, title, serviceTypeCode = '', ...entered }: Entered, failure?: Failure) {
  const { provider, contractNo, accountNo = '', paymentType, amount, isAutomatic } = entered;
  const views = viewsOf(serviceTypeCode);
  const customer_info = {
    customer_code: contractNo,
    service_provider: provider,
    account_no: accountNo,
    payment_type: paymentType,
  };
  const bill_txn_amount = String(amount);
  const facts = {
    customer_info,
    txn_info: {
      service_type: serviceTypeCode,
      bill_txn_amount,
      is_auto_bill_payment: isAutomatic,
      bill_txn_time: Date.now(),
    },
  };
  if (views) AppsflyerTracker.logBizEvent(views.bizEventName, facts);
  if (failure)
    AppsflyerTracker.logBizEvent('BILLING_PAYMENT_FAIL', {
      screen_name: views?.screenName ?? 'landline_verify_info',
      ...facts,
      ...AppsflyerTracker.createErrorInfo(failure),
    });
  const { screen, next } = SCREENS[route] ?? {};
  if (!screen) return;
  EventTracker.log('billing_bill_info_continue_tap', {
    data: {
      ...screen,
      status: failure ? 'FAIL' : 'SUCCESS',
      object_name: t('action.action_continue'),
      object_id: next,
      errContent: failure,
    },
  });
  EventTracker.log('billing_apprb_bill_input_info', {
    data: screen,
    dataCustom: {
      ...customer_info,
      service_type: serviceTypeCode,
      bill_txn_amount,
      bill_txn_time: now(),
      is_auto_bill_payment: String(isAutomatic),
      ...(route === 'ElectricPayment' && {
        account_no: undefined,
        service_type: title,
        is_auto_bill_payment: 'null',
      }),
    },
  });
}

export function trackEnd(order: BillOrder, { how, failure, said, isCodePage }: Ended) {
  const { titleServices: service_type, prepared, amount, paymentType, accountNo, isAutoPayment } = order;
  const method = Utils.getMethodVerify(prepared);
  const reason = failure ? AppsflyerTracker.createErrorInfo(failure) : {};
  if (how !== 'unknown' && prepared.securityType === SecurityType.SMS)
    AppsflyerTracker.logBizEvent(
      how === 'done' ? 'BILLING_VERIFY_SMS_OTP_TXN_SUCCESS' : 'BILLING_VERIFY_SMS_OTP_TXN_FAIL',
      { screen_name: 'sms_otp_txn_verify', ...reason },
    );
  // The customer has another try.
  if (how === 'refusedCode') return;
  const isRefused = how === 'refused';
  const bill = { service: service_type, provider: prepared.previewData?.provider, amount, isAutomatic: isAutoPayment };
  reportBill({ ...bill, method }, isRefused ? failure : undefined, how === 'unknown' ? OPEN : said);
  if (how === 'unknown') return;
  if (isRefused)
    AppsflyerTracker.logScreenViewEvent('BILLING_SCREENVIEW_TXN_FAIL', { screen_name: 'txn_fail', ...reason });
  if (isRefused)
    return EventTracker.log('billing_apprb_enter_screenview', {
      data: {
        screen_name: 'FailedScreen',
        ...(isCodePage && { previous_screen_name: 'BillingTransferVerifySoftOtpScreen' }),
      },
      dataCustom: { service_type },
    });
  const data = { screen_name: 'SuccessScreen', previous_screen_name: 'BillingTransferVerifyScreen' };
  EventTracker.log('billing_apprb_screenview_success', { data, dataCustom: { service_type } });
  EventTracker.log('billing_apprb_billing_txn_success', {
    data: isCodePage ? { ...data, previous_screen_name: 'BillingTransferVerifySoftOtpScreen' } : data,
    dataCustom: {
      ...(!isCodePage && { account_no: accountNo }),
      service_type,
      bill_txn_amount: String(amount),
      bill_txn_time: now(),
      service_provider: prepared.previewData?.provider,
      payment_type: paymentType,
      is_auto_bill_payment: String(isAutoPayment),
      method_verify: method,
    },
  });
}
