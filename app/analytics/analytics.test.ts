import { aesDecrypt, EncryptService } from '#/core/crypto';
import { routeNameRef } from '#/core/navigation';
import { tracking } from '#/core/tracking';
import { FireBaseEvent } from '#/core/utils';
import { type Call, recorded } from '#/platform/recorder';
import type { AppsflyerEvent } from './AppsflyerEventName';
import { AppsflyerTracker, type AttributionData } from './AppsflyerTracker';
import { EventTracker, type TrackingRecord } from './EventTracker';
import type { TrackingEvent } from './eventTables';
import { TrackingDispatcher } from './TrackingDispatcher';
import { trackingDataCache } from './trackingDataCache';
import { TransferEventHelper } from './transferEvents';
import { LOG_TYPE } from './vocabularies';

jest.mock('#/core/store', () => ({
  getState: () => ({ user: { cif: '1001', fullName: 'TRAN THU HA', mobile: '0901000001', certCode: '0911' } }),
}));
jest.mock('#/platform/device', () => ({ uniqueId: () => 'phone', appVersion: '1' }));
jest.mock('#/core/navigation', () => ({
  whenReady: (start: () => void) => start(),
  routeNameRef: {},
  getScreenName: () => 'HereScreen',
  getPreviousScreenName: (fallback: string) => fallback || null,
}));

const KEY = 'key';

const passes = (time: number) => jest.advanceTimersByTimeAsync(time);
let before: readonly Call[] = [];
const sent = (service: string) =>
  recorded()
    .slice(before.length)
    .filter((call) => call.service === service);

const begins = () => {
  jest.useFakeTimers();
  jest.spyOn(EncryptService, 'aesGenKey').mockImplementation(() => KEY);
};
// The key is sealed once for all events, by a library that no faked time makes load faster.
beforeAll(async () => {
  begins();
  AppsflyerTracker.logBizEvent('CASH_TXN_SUCCESS');
  while (!sent('attribution').length) await passes(1000);
});
beforeEach(async () => {
  begins();
  await passes(5000);
  before = [...recorded()];
});

describe('journey events', () => {
  const log = async (event: TrackingEvent, values?: TrackingRecord) => {
    EventTracker.log(event, values);
    await passes(1000);
    const [name, details] = sent('eventAnalytics').find(({ call }) => call === 'logEvent')?.args ?? [];
    const { type, attributes } = details as { type: string; attributes: object };
    return { name, type, ...attributes };
  };
  const answers = (after: number) => {
    globalThis.fetch = jest.fn(async (_, { signal, body }) => {
      await new Promise((resolve, reject) => {
        setTimeout(resolve, after);
        signal.addEventListener('abort', reject);
      });
      return { json: async () => ({ response: { piiDataProtected: `*${JSON.parse(body).type}` } }) };
    }) as unknown as typeof fetch;
  };

  test.each<[TrackingEvent, TrackingRecord | undefined, object]>([
    [
      'onboarding_tnc_tap_button_continue',
      { data: { screen_name: 'NewEkycTNC' } },
      {
        name: 'apprb_ekyc_tap',
        type: 'navigation',
        status: 'SUCCESS',
        object_type: 'BUTTON',
        object_name: 'Mở tài khoản mới',
        object_id: 'id_NewEkycPhoneInput',
      },
    ],
    [
      'billing_bill_info_continue_tap',
      { data: { status: 'FAIL', errContent: { status: '400', message: 'No', config: { data: 'password' } } } },
      { name: 'apprb_error', type: 'other', error_code: '400', error_message_ui: 'No', screen_id: '' },
    ],
    [
      'billing_bill_service_selection',
      { dataCustom: { service_type: 'water' } },
      { name: 'apprb_enter_screenview', type: 'other', service_type: 'water', start_timestamp: '' },
    ],
    ['login_apprb_login_screen', undefined, { screen_name: 'HereScreen', user_id: '1001', device_id: 'phone' }],
  ])('%s with %j', async (event, values, expected) => {
    expect(await log(event, values)).toMatchObject(expected);
    expect(sent('marketing').map(({ call }) => call)).toEqual(
      event === 'billing_bill_service_selection' ? ['logEvent'] : [],
    );
  });

  test('the bank masks what is personal; what it does not mask in time is not sent', async () => {
    const dataCustom = { account_no: '1001886601', received_card_number: '', txn_amount: '5' };
    answers(100);
    const inTime = await log('cash_input_screen_continue_tap', { dataCustom });
    expect(inTime).toMatchObject({ account_no: '*ACCOUNT', received_card_number: '', txn_amount: '5' });
    before = [...recorded()];
    answers(500);
    expect(await log('cash_input_screen_continue_tap', { dataCustom })).toMatchObject({ account_no: '' });
  });

  test('home leaves the screen before it as the one that was left last', async () => {
    await log('cash_screen_selection', { data: { screen_name: 'TransferScreen' } });
    await log('login_apprb_enter_screenview', { data: { screen_name: 'HomeScreen' } });
    before = [...recorded()];
    const next = await log('qrcode_screen_selection', { data: { screen_name: 'ScanQrScreen' } });
    expect(next).toMatchObject({ previous_screen_name: 'TransferScreen' });
  });

  test('a sign-in also tells the services who the customer is', async () => {
    await log('login_apprb_login_success', { dataCustom: { login_method: 'pin' } });
    expect(sent('eventAnalytics').find(({ call }) => call === 'login')?.args).toEqual([
      { other: '0911_IDC', customerId: '1001', mobile: '+84901000001', secondPhone: '+84901000001' },
    ]);
    expect(sent('screenAnalytics').find(({ call }) => call === 'setUserId')?.args).toEqual(['1001']);
  });
});

test('a customer whom the services do not know is tried twice, and the failure told once', async () => {
  const { eventAnalytics } = jest.requireActual('#/platform/eventAnalytics');
  const login = jest.spyOn(eventAnalytics, 'login').mockRejectedValue(new Error('down'));
  const { InsiderService } = jest.requireActual('./services');
  void InsiderService.idCallLogin({ cif: '1' });
  await passes(5000);
  expect(login).toHaveBeenCalledTimes(2);
  expect(sent('eventAnalytics')).toMatchObject([
    { args: ['apprb_error', { attributes: { domain_name: 'idcall', error_message_ui: 'down' } }] },
  ]);
  login.mockRestore();
});

describe('attribution events', () => {
  const events = (): { [field: string]: unknown }[] =>
    sent('attribution').map(({ args: [name, values] }) => {
      const { data } = values as { data: string };
      const cipher = data.replaceAll('...', '+').replaceAll('---', '/');
      return { name, ...(JSON.parse(aesDecrypt(cipher, KEY)) as { [field: string]: unknown }) };
    });
  const log = async (event: AppsflyerEvent, data?: AttributionData) => {
    AppsflyerTracker.logGestureEvent(event, data);
    await passes(2000);
    return events().at(-1);
  };

  test.each<[AppsflyerEvent, object]>([
    [
      'NOTI_HOME_TAP_ICON_NOTIFICATION',
      {
        name: 'zudoru-noti-home-tap-icon-notification',
        domain_name: 'noti',
        object_type: 'icon',
        object_name: 'notification',
        customer_info: { user_id: '1001', account_no: '7' },
      },
    ],
    ['TOKEN_LOGIN_EXPIRED_BY_USER', { domain_name: '', object_type: '', object_name: '' }],
    ['MEGAGAME_HOME_TAP_BUTTON_POPUP', { domain_name: 'game1' }],
    [
      'onboarding_register_phone_number',
      { domain_name: 'onboarding', customer_info: { user_id: '', account_no: '7' } },
    ],
    ['ONBOARDING_CREATE_ACCOUNT_SUCCESS', { customer_info: { user_id: '1001', account_no: '7' } }],
  ])('%s says %j', async (event, expected) => {
    expect(await log(event, { customer_info: { account_no: '7' } })).toMatchObject(expected);
  });

  test('an echo is dropped, a repetition is not', async () => {
    AppsflyerTracker.logBizEvent('CASH_TXN_SUCCESS');
    AppsflyerTracker.logBizEvent('CASH_TXN_SUCCESS');
    await passes(600);
    AppsflyerTracker.logBizEvent('CASH_TXN_SUCCESS');
    await passes(600);
    expect(events()).toHaveLength(2);
  });

  test('views follow the customer; a screen without one makes the tracker forget where it was', async () => {
    routeNameRef.current = 'LoginOTPScreen';
    AppsflyerTracker.logScreenViewEvent('LOGIN_SCREENVIEW_OTP_ACTIVATE_INPUT');
    await passes(600);
    AppsflyerTracker.setUsingBiometricAuthen();
    AppsflyerTracker.logScreenEventWhenAppStateChangeToActive();
    await passes(600);
    AppsflyerTracker.logScreenEventWhenAppStateChangeToActive();
    await passes(600);
    routeNameRef.current = 'CardList';
    AppsflyerTracker.logScreenViewEvent(undefined);
    AppsflyerTracker.logBizEvent('CASH_INPUT_CARD_FAIL');
    await passes(600);
    expect(events()).toMatchObject([
      { screen_name: 'otp_activate_input' },
      { screen_name: 'otp_activate_input', previous_screen_name: 'background' },
      { screen_name: '' },
    ]);
  });

  test('what was timed says so once', async () => {
    const eventName = 'onboarding_regis_guide_tap_button_continue';
    for (const call of ['logBizEventError', 'logBizEventSuccess'] as const) {
      TrackingDispatcher.startTimeByEventName(eventName);
      await passes(2000);
      TrackingDispatcher[call]({ type: LOG_TYPE.APPSFLYER, eventName, data: { object_name: 'Tiếp tục' } });
      await passes(600);
    }
    const [failed, passed] = events();
    expect(failed).toMatchObject({ time_duration: 2000, object_name: 'Tiep tuc' });
    expect(passed).not.toHaveProperty('time_duration');
    expect(Number(passed?.response_timestamp) - Number(passed?.start_timestamp)).toBe(2000);
  });

  test('a transfer ends with its view and its result, and repeats what the form has told', async () => {
    const informationTransfer = { customer_info: { received_name: 'B' }, txn_info: { txn_amount: 5 } };
    trackingDataCache.DATA_CACHED.informationTransfer = informationTransfer;
    TransferEventHelper.logResultTransfer({ flow: 'QR', success: false, isScheduled: true });
    await passes(600);
    expect(events()).toMatchObject([
      { name: 'zudoru-qr_payment-screenview-txn_fail', screen_name: 'txn_fail' },
      { name: 'zudoru-qr_payment-tnx_fail', screen_name: 'txn_fail', ...informationTransfer },
    ]);
  });
});

describe('a service that fails changes nothing', () => {
  const services = {
    attribution: jest.requireActual('#/platform/attribution').attribution,
    eventAnalytics: jest.requireActual('#/platform/eventAnalytics').eventAnalytics,
    marketing: jest.requireActual('#/platform/marketing').marketing,
    screenAnalytics: jest.requireActual('#/platform/screenAnalytics').screenAnalytics,
  };
  afterEach(() => jest.restoreAllMocks());

  test.each<[string, () => unknown]>([
    [
      'throws',
      () => {
        throw new Error('down');
      },
    ],
    ['never answers', () => new Promise(() => {})],
  ])('because it %s', async (_, answer) => {
    for (const service of Object.values(services))
      for (const call of Object.keys(service)) jest.spyOn(service, call).mockImplementation(answer);
    globalThis.fetch = jest.fn(answer) as unknown as typeof fetch;
    await import('./listeners');

    const facts = { redoTransaction: 'RechargeScreen', serviceTypeCode: 'mobile' };
    for (const tell of Object.values(tracking) as ((about: unknown) => unknown)[]) expect(tell(facts)).toBeUndefined();
    EventTracker.log('login_apprb_login_success', { data: { errContent: () => {} } });
    EventTracker.log('cash_apprb_screenview_txn_success', { dataCustom: { received_bank_account: '1' } });
    AppsflyerTracker.logBizEvent('CASH_TXN_FAILURE');
    FireBaseEvent.startEvent('checkMatch');
    FireBaseEvent.logScreenView('HomeScreen');
    await passes(10_000);
    AppsflyerTracker.logBizEvent('CASH_TXN_FAILURE');
    await passes(1000);

    const { logEvent } = services.attribution;
    expect(logEvent.mock.calls.filter(([name]: [string]) => name === 'zudoru-cash-txn_failure')).toHaveLength(2);
  });
});
