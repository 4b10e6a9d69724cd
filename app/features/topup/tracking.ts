import type { AppsflyerEvent } from '#/analytics/AppsflyerEventName';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { topupEventHelper } from '#/analytics/businessEvents';
import { EventTracker, type TrackingRecord } from '#/analytics/EventTracker';
import { reasonOf } from '#/analytics/records';
import type { Failure } from '#/core/api/types';
import { Config } from '#/core/config';
import { quietly } from '#/core/quietly';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import { OPEN } from '#/features/bills/payment/tracking';
import type { PaymentOrder } from '#/features/bills/records';
import { SecurityType } from '#/flows/verification/codes';
import { uniqueId } from '#/platform/device';
import { survey } from '#/platform/survey';
import type { TopUpFacts } from './order/records';

const now = () => Utils.toStringServerTime(bankNow());
const topUp = (provider: string, amount: number, type = 'mobile', reference = '') => ({
  topup_service_type: type,
  ...(type === 'mobile' && reference ? { topup_phone_no: reference } : { customer_reference: reference || 'null' }),
  service_provider: provider,
  topup_txn_amount: String(amount),
});

/** Of a card only the end of its number leaves the phone. */
export const referenceOf = ({ serviceTypeCode, contractNo = '' }: TopUpFacts) =>
  serviceTypeCode === 'vietduc' ? contractNo.slice(-4) : contractNo;

type Form = {
  /** Names of the form and of the confirmation that it leads to. */
  form: string;
  confirmation: string;
  /** What reports call this kind of top-up. */
  reported?: string;
};

type Entered = { accountNo?: string; phone: string; provider: string; amount: number };

const phoneEntered = ({ accountNo, phone, provider, amount }: Entered) =>
  AppsflyerTracker.logBizEvent(
    'TOPUP_INPUT_MOBILE',
    {
      customer_info: { account_no: accountNo },
      txt_info: {
        topup_service_type: 'mobile',
        topup_phone_no: phone,
        service_provider: provider,
        topup_txn_amount: String(amount),
        is_schedule_for_promotion: false,
        max_times_monthly: '',
        topup_txn_time: Utils.currentDateToStringServerDate(),
      },
      create_time: Date.now(),
    },
    false,
  );

export const formTracking = ({ form: screen_id, confirmation, reported }: Form) => ({
  opened: (title: string) =>
    EventTracker.log('topup_input_apprb_enter_screenview', {
      data: { screen_id },
      dataCustom: { service_type: title },
    }),

  entered(event: AppsflyerEvent, facts: TopUpFacts) {
    const { amount, selectedService: service_provider, contractNo: phone = '', email, mobile } = facts;
    if (facts.serviceTypeCode === 'mobile')
      return phoneEntered({ accountNo: facts.rolloutAccountNo, phone, provider: service_provider, amount });
    const sold = { topup_service_type: reported, service_provider, topup_txn_amount: String(amount) };
    AppsflyerTracker.logBizEvent(event, {
      customer_info: { account_no: facts.rolloutAccountNo },
      ...(facts.serviceTypeCode === 'mobile_card'
        ? { txt_info: { ...sold, topup_received_email: email ?? '', topup_received_mobile_no: mobile ?? '' } }
        : { txn_info: { ...sold, customer_code: referenceOf(facts), topup_txn_time: facts.tranDate } }),
    });
  },

  prepared(provider: string, amount: number, failure: Failure | null, reference?: string, at = bankNow()) {
    EventTracker.log('topup_input_apprb_gesture', {
      data: {
        status: failure ? 'FAIL' : 'SUCCESS',
        object_name: t('action.action_continue'),
        object_id: confirmation,
        screen_id,
        errContent: failure,
      },
    });
    EventTracker.log('topup_apprb_topup_input_info_custom', {
      data: { screen_id, errContent: failure },
      dataCustom: {
        ...topUp(provider, amount, reported, reference),
        topup_txn_time: Utils.toStringServerTime(at),
        create_time: now(),
      },
    });
  },
});

export const errorInfo = (failure?: Failure) => ({
  error_message: failure?.message ?? '',
  error_data: failure && reasonOf(failure),
});

/** What the business calls the ways to prove a top-up. */
const METHODS: Record<string, string> = { SO: 'SoftToken', SM: 'SMS', FP: 'biometric' };

/** A proof was sent: the code was wrong, or it was right, whatever the bank then said of the payment. */
export function proofTracking(
  { title, serviceTypeCode, selectedService, amount }: TopUpFacts,
  securityType = '',
  how: 'done' | 'unknown' | 'refusedCode' | 'refused',
  failure?: Failure,
) {
  const error_info = errorInfo(failure);
  if (securityType === SecurityType.SMS && how === 'refusedCode')
    AppsflyerTracker.logBizEvent('TOPUP_VERIFY_SMS_OTP_TXN_FAIL', { error_info });
  else if (securityType === SecurityType.SMS && how !== 'unknown')
    AppsflyerTracker.logBizEvent('TOPUP_VERIFY_SMS_OTP_TXN_SUCCESS');
  // The business counts tolls apart.
  if (!failure || how === 'unknown' || serviceTypeCode === 'vetc') return;
  topupEventHelper.customEvent({
    service: title,
    provider: selectedService,
    amount,
    method: METHODS[securityType],
    error: failure.message,
  });
}

type Bought = TrackingRecord<'topup_apprb_topup_txn_success_custom'>;

/** A result is on the screen. */
function trackResult(data: Bought['data'], service_type: string | undefined, dataCustom: Bought['dataCustom']) {
  EventTracker.log('topup_apprb_enter_screenview', { data, dataCustom: { service_type } });
  EventTracker.log('topup_apprb_topup_txn_success_custom', { data, dataCustom });
}

/** A top-up went well. The survey service learns enough to choose whom it asks. */
export function trackSuccess(facts: TopUpFacts) {
  const { serviceTypeCode, email = '', mobile = '', selectedService, amount, tranDate } = facts;
  const isCard = serviceTypeCode === 'mobile_card';
  const sentTo = isCard && {
    topup_received_email: email,
    topup_received_mobile_no: mobile,
  };
  AppsflyerTracker.logBizEvent('TOPUP_TXN_SUCCESS', {
    customer_info: { account_no: facts.rolloutAccountNo },
    txn_info: {
      service_provider: selectedService,
      customer_code: referenceOf(facts),
      topup_txn_amount: isCard ? `${amount} VND` : String(amount),
      topup_service_type: serviceTypeCode,
      topup_txn_time: tranDate,
      ...sentTo,
    },
    screen_name: 'txn_success',
  });
  trackResult({ screen_id: 'id_BuyingCardSuccess', previous_screen_name: 'VerifyRechargeSoftOTP' }, facts.title, {
    ...topUp(selectedService, amount, serviceTypeCode, referenceOf(facts)),
    ...sentTo,
    topup_txn_time: Utils.toStringServerTime(tranDate),
  });
  prepareSurvey('SuccessScreen', serviceTypeCode, Utils.toStringServerTime(tranDate));
}

/** A phone was topped up at a bank that serves this by the older requests. */
export function trackPhone({ title, serviceTypeCode, selectedService, contractNo = '', amount, ...paid }: TopUpFacts) {
  const screen_name = 'txn_success';
  const phone = { topup_service_type: serviceTypeCode, topup_phone_no: contractNo, is_schedule_for_promotion: '' };
  const bought = { ...phone, service_provider: selectedService, topup_txn_amount: String(amount) };
  AppsflyerTracker.logScreenViewEvent('TOPUP_SCREENVIEW_TNX_TOPUP_SUCCESS', { screen_name });
  AppsflyerTracker.logBizEvent('TOPUP_TXN_SUCCESS', {
    customer_info: { account_no: paid.rolloutAccountNo },
    txn_info: { ...bought, customer_code: contractNo, topup_txn_time: paid.tranDate },
    screen_name,
  });
  const result = { screen_name: 'SuccessScreen', previous_screen_name: 'VerifyRechargeSoftOTP' };
  EventTracker.log('topup_apprb_enter_screenview', { data: { ...result, screen_id: 'id_CardMobile' } });
  EventTracker.log('topup_apprb_topup_txn_success_custom', {
    data: { ...result, screen_id: 'id_SuccessScreen' },
    dataCustom: { ...bought, topup_txn_time: Utils.toStringServerTime(paid.tranDate) },
  });
  prepareSurvey('SuccessScreen', title, paid.tranDate);
}

function prepareSurvey(screen_name: string, topup_service_type: string, topup_txn_time: string) {
  const { BRAND_ID: brand, PROJECT_ID_TOPUP_SUCCESS: project, INTERCEPT_ID_TOPUP_SUCCESS: intercept } = Config;
  if (!project || !intercept) return;
  // Who the customer is stays between them and the bank.
  const facts = { screen_name, domain_name: 'Topup', topup_service_type, topup_txn_time, device_id: uniqueId() };
  quietly(() => survey.prepare({ brand, project, intercept }, facts));
}

export const cardTracking = formTracking({
  form: 'id_RechargeCardScreen',
  confirmation: 'id_RechargeCardConfirmScreen',
  reported: 'vietduc',
});

export const tollTracking = {
  ...formTracking({ form: 'id_VETCVerifyScreen', confirmation: 'id_VETCConfirmScreen', reported: 'vetc' }),

  refused: (failure: Failure) =>
    AppsflyerTracker.logBizEvent('TOPUP_TXN_FAIL', {
      txn_info: { topup_service_type: 'vetc' },
      error_info: errorInfo(failure),
    }),

  ended({ rolloutAccountNo, contractNo, amount, tranDate }: TopUpFacts) {
    const screen_name = 'txn_success';
    AppsflyerTracker.logScreenViewEvent('TOPUP_SCREENVIEW_TNX_TOPUP_SUCCESS', { screen_name });
    AppsflyerTracker.logBizEvent('TOPUP_TNX_TOPUP_SUCCES', {
      customer_info: { account_no: rolloutAccountNo },
      txn_info: {
        service_provider: '',
        customer_code: contractNo,
        topup_txn_amount: String(amount),
        topup_service_type: 'vetc',
        topup_txn_time: tranDate,
      },
    });
    trackResult({ screen_id: 'id_VETCSuccessScreen' }, undefined, {
      customer_code: contractNo,
      topup_txn_amount: String(amount),
      topup_txn_time: Utils.toStringServerTime(tranDate),
    });
    prepareSurvey('VETCSuccess', 'vetc', tranDate);
  },
};

/** The customer leaves a result that went well. */
export const offerSurvey = (view: 'id_BuyingCardSuccess' | 'id_VETCSuccess') => quietly(() => survey.offer(view));

export const topUpTracking = {
  ...formTracking({ form: 'id_CardMobileV2', confirmation: 'id_BuyCardRechargeConfirmV2' }),

  entered: phoneEntered,

  /** A failure without an answer is none: the money may have moved, and the top-up is still open. */
  ended(title: string, provider: string, { request, prepared }: PaymentOrder, isOpen: boolean, failure?: Failure) {
    const next = failure ? 'Failed' : isOpen ? 'UnderWay' : 'RechargeSuccessScreen';
    const data = { screen_id: `id_${next}`, screen_name: next, previous_screen_name: 'BuyCardRechargeConfirmV2' };
    trackResult(data, title, { ...topUp(provider, request.amount), topup_txn_time: now() });
    if (!failure && prepared.securityType === SecurityType.SMS)
      AppsflyerTracker.logBizEvent('TOPUP_VERIFY_SMS_OTP_TXN_SUCCESS');
    topupEventHelper.customEvent({
      service: title,
      provider,
      amount: request.amount,
      error: failure?.message,
      message: isOpen ? OPEN : undefined,
    });
  },
};
