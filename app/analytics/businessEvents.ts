import dayjs from 'dayjs';
import { Platform } from 'react-native';
import { Config } from '#/core/config';
import { RSA } from '#/core/crypto';
import { quietly } from '#/core/quietly';
import { storeService } from '#/core/storage/storeService';
import { getState } from '#/core/store';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import { withoutSecrets } from '#/core/withoutSecrets';
import { attribution } from '#/platform/attribution';
import { ipAddress } from '#/platform/network';
import { screenAnalytics } from '#/platform/screenAnalytics';
import type { Fields } from './records';

type Value = string | number | null | undefined;
type Sealed = { [field: string]: Value };

/**
 * Only an app that speaks to the bank of its customers reports business. Nobody waits for a report, it is never
 * repeated, and no failure of it reaches the caller.
 */
const onlyLive =
  <Report = void>(send: (report: Report) => Promise<unknown>, path = 'ZIVAVODiraza/') =>
  (report: Report) => {
    const live = process.env.EXPO_PUBLIC_LIVE_BANK_URL;
    if (live && Config.API_URL === live + path) quietly(() => send(report));
  };

const user = () => getState().user;
const customer = () => user().cifNo || user().cif || '';
const now = () => dayjs(bankNow()).format('YYYY-MM-DD HH:mm:ss');

/** Fields that only the bank can read. Without its key nothing is reported that needs one. */
async function seal(fields: Sealed) {
  const { publicKey } = getState().application;
  const sealed: Fields = {};
  for (const [name, value] of Object.entries(fields)) {
    if (value && !publicKey) throw new Error('No key to seal with');
    sealed[name] = value ? Utils.convertDataToMobio(await RSA.encrypt(String(value), publicKey)) : '';
  }
  return sealed;
}

/** Fields that are `undefined` are left out. */
async function tell(name: string, secret: Sealed, open: Fields) {
  const campaign = (await storeService.getCampaignAppflyer()) ?? '';
  const origin = {
    event_id: Utils.randomEventId(),
    mB_adnetwork_campaign: campaign,
    mB_GAID: campaign,
    mB_IDFA: '',
    mB_ID: Utils.getUserDeviceID(),
  };
  await attribution.logEvent(name, withoutSecrets({ ...origin, ...(await seal(secret)), ...open }));
}

/** Of the signed-in customer; a report that needs one is not made without. */
async function tellOfCustomer(name: string, secret: Sealed, open: Fields) {
  if (customer()) await tell(name, { mB_userId: customer(), ...secret }, open);
}
const person = () => ({ mB_name: user().fullName, mB_mailid: user().email, mB_phonenumber: user().mobile });

const outcome = (error?: string) => (error ? 'fail' : 'success');
const asName = (title: string) => Utils.clean_vietnamese(title).replace(/\s/g, '');

/** The bank says in words that a payment is still on its way. */
export const isPending = (message?: string | null) =>
  ['đang được xử lý', 'đang xử lý', 'processing'].some((words) => message?.includes(words));

const BIOMETRIC = ['biometric', 'login_biometric', 'Biometric_login'];
const PASSWORD = ['password_input', 'login_pass_input', 'login_by_password'];
/** Method, screen and description of the ways to sign in, which the bank's own request also names. */
const SIGN_INS: Record<string, string[] | undefined> = {
  setupPin: ['otp_input', 'login_otp_input', 'setting_pin_code_for_firsttime'],
  loginByPin: ['pin_input', 'login_pin_code', 'Login_by_pin_code'],
  authByPassword: PASSWORD,
  login: PASSWORD,
};

type SignInReport = { type: string; error?: string };

export const loginAppsflyerEvent = {
  customEvent: onlyLive(async ({ type, error = '' }: SignInReport) => {
    const [method] = SIGN_INS[type] ?? BIOMETRIC;
    const time = now();
    await tellOfCustomer(
      `login_event_${method}_${outcome(error)}`,
      { ...person(), mB_cus_id: customer() },
      {
        mB_method_login: method,
        mB_status_login: outcome(error),
        mB_creattime_login: time,
        mB_lasttime_login_success: error ? '' : time,
        mB_error_message: error,
      },
    );
  }),
};

/** Another address than the live bank's: these reports name people in the clear, and none has ever been sent. */
const RETIRED = 'QzbRetail/';

export const loginFirebaseEvent = {
  customEvent: onlyLive(async ({ type, error = '' }: SignInReport) => {
    const { userName, fullName, brandCode } = user();
    const [method, screen, description] = SIGN_INS[type] ?? BIOMETRIC;
    const status = error ? 'failed' : 'success';
    const time = now();
    const prefix = [userName, method, status, time].join('||');
    const channel = `${prefix}||${process.env.EXPO_PUBLIC_CHANNEL_ID ?? ''}`;
    const values = {
      cif_number: customer(),
      channel_journey: 'login',
      journey_story: 'login',
      story_screen_function: screen,
      channel_userId: userName,
      description,
      full_name: fullName,
      branch: brandCode,
      login_method: method,
      login_status: status,
      login_datetime: time,
      ...(error && { reason_login_fail: error }),
    };
    screenAnalytics.logEvent('login_event', {
      reason_login_fail: '',
      ...Object.fromEntries(Object.entries(values).map(([name, value]) => [name, `${prefix}||${value ?? ''}`])),
      channel__id: channel.length > 100 ? prefix : channel,
    });
  }, RETIRED),
};

/** Called when a card is paid off; of its number only the end is told. */
export const creditCardPaymentEvent = {
  customEvent: onlyLive(async (cardNumber: string) => {
    if (cardNumber && customer())
      screenAnalytics.logEvent('credit_card', {
        cif_number: Utils.encryptCifNo(customer()),
        cardNo: cardNumber.slice(-4),
      });
  }, RETIRED),
};

export type TransferReport = {
  /** "N" inside the bank; anything else goes to another one. */
  type?: string;
  /** "A" to an account, "C" to a card. */
  subTypeTransfer?: string | null;
  account: Value;
  bankName?: string | null;
  beneficiaryName?: string | null;
  amount: Value;
  schedule: string;
  method?: string;
  createdAt?: string;
  error?: string;
  /** "pending" for a payment on its way; of a failure its status. */
  outcome?: string;
};

const SUB_TYPES: Record<string, string | undefined> = { A: '_quick', C: '_card' };
const kindOf = ({ type }: TransferReport) => (type === 'N' ? 'internal_tranfer' : 'interbank_247');
const bankOf = ({ type, bankName }: TransferReport) => (type === 'N' ? 'QZB' : bankName);
function transferName({ subTypeTransfer, method = '', error, outcome: end, ...report }: TransferReport) {
  const ending = error ? `fail${end ? `_${end}` : ''}` : end || 'success';
  return `${kindOf(report)}${SUB_TYPES[subTypeTransfer ?? ''] ?? ''}_${method}_${ending}`;
}

export const cashHandlingEventHelper = {
  customEvent: onlyLive(async (report: TransferReport) => {
    if (!report.account) return;
    await tellOfCustomer(
      `mB_cash_handling_event_${transferName(report)}`,
      {
        mB_bnf_account: report.account,
        mB_bnf_bank: bankOf(report),
        mB_amount_tranfer: report.amount,
        mB_cus_id: customer(),
      },
      {
        mB_type_tranfer: kindOf(report),
        mB_schedule_tranfer: report.schedule,
        mB_method_verify: report.method ?? '',
        mB_creattime_tranfer: report.createdAt || now(),
        mB_error_message: report.error ?? '',
        mB_error_message_code: report.outcome ?? '',
      },
    );
  }),
};

/** For transfers that began with a scanned code. */
export const qrPayEventHelper = {
  customEvent: onlyLive(async (report: TransferReport) =>
    tellOfCustomer(
      `mB_QR_pay_event_${transferName(report)}`,
      {
        mB_bnf_account: report.account,
        mB_bnf_name: report.beneficiaryName,
        mB_bnf_bank: bankOf(report),
        mB_amount_qr_pay: report.amount,
      },
      {
        mB_GAID: undefined,
        mB_IDFA: undefined,
        mB_IP: await ipAddress(),
        mB_type_pay_QR: kindOf(report),
        mB_schedule_qr_pay: report.schedule,
        mB_salecode_qr_pay: '',
        mB_method_verify: report.method ?? '',
        mB_creattime_qr_pay: report.createdAt || now(),
        mB_error_message: report.error ?? '',
      },
    ),
  ),
};

type ServiceReport = {
  /** The service's title, such as "Tiền điện". */
  service: string;
  provider?: string | null;
  amount: Value;
  method?: string;
  error?: string;
  /** What the bank answered. */
  message?: string | null;
};

const serviceName = ({ service, method, error }: ServiceReport, pending?: boolean) =>
  [asName(service), method, pending ? 'pending' : outcome(error)].filter(Boolean).join('_');

export const billingEventHelper = {
  customEvent: onlyLive((report: ServiceReport & { isAutomatic?: boolean }) =>
    tellOfCustomer(
      `mB_billing_event_${serviceName(report, isPending(report.message))}`,
      { ...person(), mB_amount_billing: report.amount },
      {
        mB_auto_billing: report.isAutomatic ? 'yes' : 'no',
        mB_service_type_billing: report.service,
        mB_creattime_billing: now(),
        mB_method_verify: report.method ?? '',
        mB_error_message: report.error ?? '',
        mB_provider: Utils.convertDataToMobio(report.provider),
      },
    ),
  ),
};

export const topupEventHelper = {
  customEvent: onlyLive((report: ServiceReport) =>
    tellOfCustomer(
      `mB_topup_event_${serviceName(report, report.message?.includes('đang được xử lý'))}`,
      { ...person(), mB_amount_topup: report.amount },
      {
        mB_service_topup: report.service,
        mB_provider: report.provider ?? '',
        mB_method_verify: report.method ?? '',
        mB_error_message: report.error ?? '',
        mB_auto_topup: '',
        mB_creattime_topup: now(),
      },
    ),
  ),
};

type NewcomerReport = { mobile?: string; email?: string; error?: string };

/** Phones count installations under the campaign in a field of their own. */
async function installation() {
  const campaign = (await storeService.getCampaignAppflyer()) ?? '';
  const isIos = Platform.OS === 'ios';
  return { mB_GAID: isIos ? '' : campaign, mB_IDFA: isIos ? campaign : '' };
}

export const onboardingEventHelper = {
  customEvent: onlyLive(async ({ mobile, email, error }: NewcomerReport) =>
    tell(
      `mB_onboarding_event_create_account_${outcome(error)}`,
      { mB_phonenumber: mobile, mB_mailid: email },
      {
        ...(await installation()),
        event_id: undefined,
        mB_error_message: error ?? '',
        mB_creatime_onboarding: now(),
      },
    ),
  ),
  installEvent: onlyLive(async () => {
    const again = (await storeService.getIsFirstLauch()) === 'redownload_app';
    const name = `mB_install_event_${again ? 'redownload_app' : 'download'}`;
    await tell(name, {}, { ...(await installation()), event_id: undefined });
  }),
  registerPhoneNumber: onlyLive(async ({ mobile, error }: NewcomerReport) =>
    tell(
      `mb_onboarding_event_phonenumber_register_${error ? 'fail' : 'succeess'}`,
      { mB_phonenumber: mobile },
      { ...(await installation()), mB_creatime_onboarding: now(), mB_error_message: error ?? '' },
    ),
  ),
};

type SavingReport = {
  /** The product's title. */
  title: string;
  amount: Value;
  dueDate: string;
  rate: Value;
  method?: string;
  error?: string;
};

const tellOfSaving = (name: string, report: SavingReport, secret: Sealed, open: Fields) =>
  tellOfCustomer(
    `mB_saving_event_${name}_${outcome(report.error)}`,
    {
      ...person(),
      ...secret,
      mB_amount_deposit: report.amount,
      mB_period_deposit: report.dueDate,
      mB_rate_deposit: report.rate,
      mB_cus_Id: customer(),
    },
    {
      ...open,
      mB_deposit_type: report.title,
      mB_method_verify: report.method ?? '',
      mB_creattime_deposit: now(),
      mB_error_message: report.error ?? '',
    },
  );

export const savingEventHelpers = {
  opened: onlyLive((report: SavingReport) =>
    tellOfSaving(`open_${asName(report.title)}`, report, { mB_number_FD: '' }, { mB_root_renewed: 'Y' }),
  ),
  settled: onlyLive((report: SavingReport) =>
    tellOfSaving(`verify_settlement_transaction_by_${report.method ?? ''}`, report, {}, {}),
  ),
};
