import type { AppsflyerEvent } from '#/analytics/AppsflyerEventName';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import type { ScreenName } from '#/analytics/screenViews';
import { Utils } from '#/core/utils';

type Fields = Record<string, unknown>;
type Checked = { passed: AppsflyerEvent; failed: AppsflyerEvent };
type View = { view: AppsflyerEvent; screen: ScreenName };

/** What a customer meets and does on the way to confirming, by flow and security type. */
const EVENTS: Record<string, { SO: View & Checked; FP: View & Checked; SM: View }> = {
  TTHD: {
    SO: {
      view: 'BILLING_SCREENVIEW_SOFT_TOKEN_TXN_VERIFY',
      screen: 'soft_token_txn_verify',
      passed: 'BILLING_VERIFY_SOFT_TOKEN_TXN_SUCCESS',
      failed: 'BILLING_VERIFY_SOFT_TOKEN_TXN_FAIL',
    },
    FP: {
      view: 'BILLING_SCREENVIEW_BIOMETRIC_TXN_VERIFY',
      screen: 'biometric_txn_verify',
      passed: 'BILLING_VERIFY_BIOMETRIC_TXN_SUCCESS',
      failed: 'BILLING_VERIFY_BIOMETRIC_TXN_FAIL',
    },
    SM: { view: 'BILLING_SCREENVIEW_SMS_OTP_TXN_VERIFY', screen: 'sms_otp_txn_verify' },
  },
  TOPUP: {
    SO: {
      view: 'TOPUP_SCCREENVIEW_SOFT_TOKEN_VERIFY',
      screen: 'soft_token_verify',
      passed: 'TOPUP_VERIFY_SOFT_TOKEN_SUCCESS',
      failed: 'TOPUP_VERIFY_SOFT_TOKEN_FAIL',
    },
    FP: {
      view: 'TOPUP_SCCREENVIEW_BIOMETRIC_VERIFY',
      screen: 'biometric_verify',
      passed: 'TOPUP_VERIFY_BIOMETRIC_SUCCESS',
      failed: 'TOPUP_VERIFY_BIOMETRIC_FAIL',
    },
    SM: { view: 'TOPUP_SCREENVIEW_SMS_OTP_TXN_VERIFY', screen: 'sms_otp_txn_verify' },
  },
};

export type Facts = {
  /** "TTHD" for bills, "TOPUP" for top-ups; of other flows analytics hears from their own screens. */
  serviceType?: string;
  routeParams?: Fields;
  data?: object | null;
};

const of = ({ serviceType = '' }: Facts, securityType = '') =>
  EVENTS[serviceType]?.[securityType as 'SO'] as (View & Partial<Checked>) | undefined;

export function tellView(facts: Facts, securityType?: string) {
  const event = of(facts, securityType);
  if (!event) return;
  const fromMobile = facts.serviceType === 'TOPUP' && securityType === 'SO' && facts.routeParams?.serviceTypeCode;
  AppsflyerTracker.logScreenViewEvent(event.view, {
    screen_name: event.screen,
    ...(fromMobile === 'mobile' && { previous_screen_name: 'mobile_confirm' }),
  });
}

export function tellChecked(facts: Facts, securityType: string | undefined, passed: boolean, reason = '') {
  const event = of(facts, securityType)?.[passed ? 'passed' : 'failed'];
  if (!event) return;
  const isExplained = facts.serviceType === 'TOPUP' && securityType === 'FP' && !passed;
  if (!isExplained) return AppsflyerTracker.logBizEvent(event);
  // The phone itself has taken the prompt away.
  if (reason === 'interrupted') return;
  AppsflyerTracker.logBizEvent(event, { error_info: { error_message: reason, error_data: { name: reason } } }, false);
}

const error_info = { error_data: {}, error_message: 'Chưa kích hoạt Soft Token' };

const ofBill = (data: Fields) => {
  const preview = (data.previewData ?? {}) as Fields;
  return {
    screen_name: 'soft_token_txn_verify' as const,
    customer_info: {
      customer_code: preview.customerCode ?? '',
      service_provider: preview.provider ?? '',
      account_no: preview.rolloutAcctNo ?? data.rolloutAccountNo ?? '',
      payment_type: data.paymentType ?? '',
    },
    txn_info: {
      service_type: data.serviceTypeCode ?? '',
      bill_txn_amount: preview.amount ?? '',
      is_auto_bill_payment: data.isAutoPayment ?? false,
      bill_txn_time: Date.now(),
      method_verify: Utils.getMethodVerify(data.securityType as string | undefined),
    },
  };
};

const ofTopup = (params: Fields) => {
  const { selectedService, serviceTypeCode } = params;
  const service = selectedService as { serviceName?: string } | string | undefined;
  return {
    customer_info: { account_no: params.rolloutAccountNo ?? params.pRolloutAccountNo ?? '' },
    txn_info: {
      service_provider: (typeof service === 'object' ? service?.serviceName : service) ?? '',
      customer_code: params.contractNo ?? params.accountNo ?? '',
      topup_txn_amount: String(params.amount ?? '').replace(/,/g, ''),
      topup_service_type: serviceTypeCode ?? '',
      topup_txn_time: String(params.transDate ?? params.tranDate ?? ''),
      ...(serviceTypeCode === 'mobile' && {
        topup_phone_no: params.contractNo ?? '',
        is_schedule_for_promotion: params.isSchedule ?? '',
      }),
      ...(serviceTypeCode === 'mobile_card' && {
        topup_received_email: params.email ?? '',
        topup_received_mobile_no: params.mobile ?? '',
      }),
    },
  };
};

/** The payment ends here: the phone has no soft token. */
export function tellNotSetUp({ serviceType, data, routeParams }: Facts) {
  if (serviceType === 'TTHD')
    AppsflyerTracker.logBizEvent('BILLING_PAYMENT_FAIL', { ...ofBill({ ...data }), error_info });
  if (serviceType === 'TOPUP' && routeParams)
    AppsflyerTracker.logBizEvent('TOPUP_TXN_FAIL', { ...ofTopup(routeParams), error_info });
}
