import { NOTIFICATION_MAPPING_DEEPLINK_DATA } from '#/core/deepLinks/tables';
import { type Situation, stepsOf } from './routing';

const open: Situation = { startedApp: false, isKnown: true };
const closed: Situation = { startedApp: true, isKnown: true };
const data = (injected: object | string, more = {}) => ({
  data: { injectedData: typeof injected === 'string' ? injected : JSON.stringify(injected), ...more },
});
const request = { deepLink: 'app://x/CSDRequestDetail?code=W1' };
const page = 'https://bank.example/gift';
const toRequest = { navigate: 'MessageScreen', params: { workOrderCode: 'W1' }, forSupport: true };

test.each([
  ['a plain message', {}, open, [{ inbox: {} }]],
  ['a game', { data: { msgCode: 'MEGAGAME' } }, open, [{ inbox: { tab: 1 }, after: 2200 }]],
  ['a code when the app was closed', { data: { msgCode: 'MEGAGAME' } }, closed, []],
  ['text that is no record', data('{', { msgCode: 'MEGAGAME' }), open, []],
  [
    'an action beside a code',
    data({ key: 'deep_link', value: 'rewards' }, { msgCode: 'BPM_CTQT_RB' }),
    open,
    [{ link: NOTIFICATION_MAPPING_DEEPLINK_DATA.rewards }],
  ],
  [
    'a link for nobody known',
    data({ key: 'deep_link', value: 'rewards' }),
    { ...open, isKnown: false },
    [{ navigate: 'Welcome' }],
  ],
  [
    'account opening for nobody known',
    data({ key: 'deep_link', value: 'onboardingTnc' }),
    { ...closed, isKnown: false },
    [{ link: NOTIFICATION_MAPPING_DEEPLINK_DATA.onboardingTnc }],
  ],
  [
    'a page',
    data({ key: 'web_view_in_app', redirected_link: page }),
    open,
    [{ navigate: 'ekycWebview', params: { urlRequest: page, title: '' } }],
  ],
  [
    "a stranger's page",
    data({ key: 'web_view_in_app', redirected_link: 'https://evil.example' }),
    open,
    [{ browser: 'https://evil.example' }],
  ],
  [
    "a stranger's campaign",
    { data: { in_app_url: 'https://bank.example.evil.example' } },
    closed,
    [{ browser: 'https://bank.example.evil.example' }],
  ],
  [
    'a link into the app where a page is named',
    data({ key: 'web_view_in_app', redirected_link: NOTIFICATION_MAPPING_DEEPLINK_DATA.rewards }),
    open,
    [{ link: NOTIFICATION_MAPPING_DEEPLINK_DATA.rewards }],
  ],
  ['a page without encryption', data({ key: 'web_view_out_app', redirected_link: 'http://bank.example' }), open, []],
  ['a support request', data(request), open, [toRequest]],
  ['a support request that starts the app', data(request), closed, [toRequest]],
  [
    'a support request beside the list',
    data(request),
    { ...open, focused: 'MessageScreen' },
    [{ navigate: 'MessageDetail', params: { notification: { workOrderCode: 'W1' } } }],
  ],
  ['a support request without a code', data({ deeplink: 'CSDRequestDetail' }), open, [{ navigate: 'MessageScreen' }]],
  [
    'a campaign',
    { data: { source: 'Insider', in_app_url: page, msgCode: 'MEGAGAME' } },
    open,
    [{ pageForVisitor: page }],
  ],
])('%s leads where it should', (_, notice, situation, steps) => expect(stepsOf(notice, situation)).toEqual(steps));
