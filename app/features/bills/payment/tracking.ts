/*
 * Reports the course of a bill payment to three receivers: EventTracker gets screens, taps and
 * entered data, billingEventHelper gets the outcome, and the survey service is given what it needs
 * to question the customer. The methods of billTracking follow a payment from the opened form
 * through its preparation to success or refusal and keep nothing between calls. The security
 * method is read from the store at the moment of reporting.
 */
import { billingEventHelper } from '#/analytics/businessEvents';
import { EventTracker } from '#/analytics/EventTracker';
import type { Failure } from '#/core/api/types';
import { Config } from '#/core/config';
import { quietly } from '#/core/quietly';
import { getState } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import { uniqueId } from '#/platform/device';
import { survey } from '#/platform/survey';
import { PAYMENT_METHOD, SERVICES_TYPE } from '../codes';
import type { PaymentOrder } from '../records';

const CONFIRM = 'BillPaymentConfirmScreen';
/**
 * A function and not a value, so that each event carries the bank's time at which it is sent.
 */
const now = () => Utils.toStringServerTime(bankNow());

type Form = 'BillPaymentInfoScreen' | 'MobilePaymentInfoScreen';
type Entered = { title: string; provider: string; amount: number; customerCode?: string; accountNo?: string };

export const billTracking = {
  opened(form: Form, title: string) {
    const record = { data: { screen_id: `id_${form}` }, dataCustom: { service_type: title } };
    // The mobile form sends one event and is done. The general form goes on to send two of the
    // same name, the second without the service type.
    if (form !== 'BillPaymentInfoScreen') return EventTracker.log('billing_bill_service_selection', record);
    EventTracker.log('billing_bill_info_tap', record);
    // Reports count visits of the form apart from the kinds of bills.
    EventTracker.log('billing_bill_info_tap', { data: record.data });
  },

  automatic: (title: string) => EventTracker.log('billing_autobillin_tap', { dataCustom: { service_type: title } }),

  // Sends two events: the tap on the button with its status, then what was entered. Only the first
  // depends on the failure; the second goes out in both cases.
  prepared(form: Form, { title, provider, amount, customerCode = '', accountNo = '' }: Entered, failure?: Failure) {
    // The two forms describe what pays in different ways: the mobile one gives a payment method
    // and the text 'null' for automatic payment, the other one an account number.
    const source =
      form === 'MobilePaymentInfoScreen'
        ? { payment_type: PAYMENT_METHOD.PAYMENT_METHOD_ACCT, is_auto_bill_payment: 'null' }
        : { payment_type: 'normal_account', account_no: accountNo };
    const screen_id = `id_${form}`;
    EventTracker.log('billing_bill_info_continue_tap', {
      data: {
        status: failure ? 'FAIL' : 'SUCCESS',
        object_name: t('action.action_continue'),
        object_id: `id_${CONFIRM}`,
        screen_id,
        errContent: failure,
      },
    });
    EventTracker.log('billing_apprb_bill_input_info', {
      data: { screen_id },
      dataCustom: {
        customer_code: customerCode,
        ...source,
        service_type: title,
        service_provider: provider,
        bill_txn_amount: String(amount),
        bill_txn_time: now(),
      },
    });
  },

  paid(title: string, categoryCode: string, { request, prepared, isAutoBilling }: PaymentOrder) {
    const data = { screen_name: 'BillPaymentSuccessScreen', previous_screen_name: CONFIRM };
    // The first event counts the view of the success screen, the second describes the transaction.
    EventTracker.log('billing_apprb_screenview_success', { data, dataCustom: { service_type: title } });
    // The amount is the full one of the bill, previewData.amount, even if a voucher has lowered
    // what is paid. Automatic payment is told as 'Y' or 'N' for electricity alone; with any other
    // category the text 'null' is sent, even if isAutoBilling is true.
    EventTracker.log('billing_apprb_billing_txn_success', {
      data,
      dataCustom: {
        service_provider: prepared.previewData.provider,
        payment_type: request.paymentMethod,
        service_type: title,
        bill_txn_amount: String(prepared.previewData.amount),
        is_auto_bill_payment: categoryCode === SERVICES_TYPE.ELECTRIC ? (isAutoBilling ? 'Y' : 'N') : 'null',
        bill_txn_time: now(),
        method_verify: Utils.getMethodVerify(getState().user.securityTypeMB),
      },
    });
  },

  refused: (title: string) =>
    EventTracker.log('billing_apprb_enter_screenview', {
      data: { screen_name: 'BillPaymentFailScreen', previous_screen_name: CONFIRM },
      dataCustom: { services_type: title },
    }),
};

/**
 * Taken from the helper's own parameter, so that a change of its fields shows up here in type
 * checking. The error and the message are left out because reportBill works them out itself.
 */
type Bill = Pick<
  Parameters<typeof billingEventHelper.customEvent>[0],
  'service' | 'provider' | 'amount' | 'isAutomatic' | 'method'
>;

/** What the bank says of a payment that is still open. */
export const OPEN = 'đang được xử lý';

/** Tells the business how the payment of a bill has ended, or that it is still open. */
export function reportBill(bill: Bill, failure?: Failure, message = failure?.message) {
  const method = Utils.getMethodVerify(getState().user.securityTypeMB);
  // As bill is spread after method, a method given by the caller replaces the one from the
  // security type. A failure without text is sent as 'undefine', so that it still counts as an
  // error; without a failure there is no error, though the caller can pass a message such as OPEN.
  billingEventHelper.customEvent({ method, ...bill, error: failure && (failure.message || 'undefine'), message });
}

/**
 * Shared by both steps of the survey: prepare sends it as the screen name, and offer uses it with
 * 'id_' in front.
 */
const VIEW = 'SuccessScreen';

/** Asks customers what they think of having paid a bill here. */
export const billSurvey = {
  prepare(service_type = '') {
    const { BRAND_ID: brand, PROJECT_ID_BILLING_SUCCESS: project, INTERCEPT_ID_BILLING_SUCCESS: intercept } = Config;
    // Without a project or an intercept in the configuration no survey is prepared.
    if (!project || !intercept) return;
    // Who the customer is stays between them and the bank.
    const facts = {
      screen_name: VIEW,
      domain_name: 'Billing',
      device_id: uniqueId(),
      service_type,
      bill_txn_time: now(),
    };
    quietly(() => survey.prepare({ brand, project, intercept }, facts));
  },
  offer: () => quietly(() => survey.offer(`id_${VIEW}`)),
};
