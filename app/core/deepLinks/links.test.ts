import { isOwnPage } from '../webPage';
import { meaningOf } from './handler';
import {
  beginWalk,
  isComingDeeplink,
  onScreenChange,
  reInitPrefixDeeplink,
  resetPrefixDeeplink,
  tabAfterSignIn,
  waitForSignIn,
} from './pending';
import { asAttributionLink, DEEPLINK_DATA, isAppLink, NOTIFICATION_MAPPING_DEEPLINK_DATA } from './tables';

// What a link does depends on the one before it.
beforeEach(() => {
  beginWalk('luckynumber', false);
  resetPrefixDeeplink();
});

const sites = { web: 'https://www.bank.example', offers: 'https://offers.bank.example/' };
const own = 'https://links.bank.example/app';

test.each([
  [`${own}/topupmobile`, { key: 'topupmobile' }],
  [`${own}/topupmobile?pid=mail`, { key: 'topupmobile' }],
  [`${own}?pid=mail&deep_link_value=billmenu&is_retargeting=true`, { key: 'billmenu' }],
  ['qzbwexla://applink&shortlink=cardmenu', { key: 'cardmenu' }],
  [`${own}/rewards?referralCode=X%2DY`, { referral: 'X-Y' }],
  [`${own}/rewards?referralCode=Bi%20khoa!%20Goi%200901234567`, { referral: undefined }],
  [`${own}?camp_mgn_url_main=/gifts?year=2026`, { page: `${sites.web}/gifts?year=2026` }],
  [`${own}?camp_mgn_url_uu_dai=card`, { page: `${sites.offers}card` }],
  [`${own}?camp_mgn_url_main=.evil.example/gifts`, { page: undefined }],
  [`${own}?camp_mgn_url_main=@evil.example/gifts`, { page: undefined }],
  ['qzbwexla://applink?source=Zalo&qrContent=00%3A', { payment: { source: 'Zalo', qrContent: '00%3A' } }],
  ['qzbwexla://applink?source=MarketPlace&a=1#x', { order: { source: 'MarketPlace', a: '1' } }],
  ['https://links.bank.example/', undefined],
  ['qzbwexla://applink', undefined],
])('%s asks for %j', (link, meaning) => expect(meaningOf(link, sites)).toEqual(meaning));

test.each([
  ['https://www.bank.example/gifts', true],
  ['https://gifts.bank.example', true],
  ['https://bank.example.evil.example', false],
  ['https://www.bank.example@evil.example', false],
  ['https://www.bank.example\\@evil.example', false],
  ['https://www.bank.example#@evil.example/ă', false],
  ['https://www.bank.example/#/offers', true],
  ['https://evilbank.example', false],
])('%s is told who comes: %s', (page, isOwn) => expect(isOwnPage(page, [sites.web, ''])).toBe(isOwn));

test.each([
  ['qzbwexla://applink?pid=mail&deep_link_value=rewards', true],
  ['qzbwexla://applink?source=Zalo', false],
])('%s goes the way of an attribution link: %s', (link, isOne) => {
  expect(isAppLink(asAttributionLink(link))).toBe(isOne);
});

test('the tables hold every key in its place', () => {
  expect(Object.keys(DEEPLINK_DATA)).toHaveLength(94);
  expect(DEEPLINK_DATA.billtuition).toMatchObject({ deeplinkFlow: 'Billing', INDEX: 24, SCREEN_NAME: 'MainScreen' });
  expect(DEEPLINK_DATA.fdmenu).toMatchObject({ INDEX: -1 });
  expect(NOTIFICATION_MAPPING_DEEPLINK_DATA.stylishaccountmenu).toBe(DEEPLINK_DATA.stylistaccountmenu!.URL);
  expect(Object.keys(NOTIFICATION_MAPPING_DEEPLINK_DATA)).toHaveLength(16);
});

test.each([
  ['topupmobile', true, { screen: 'MainScreen', params: { initScreen: 'ProductScreen' } }],
  ['paymentqr', true, { screen: 'MainScreen', params: {} }],
  ['voucher_AB12', true, { screen: 'MainScreen', params: { initScreen: 'Loyalty' } }],
  ['onboardingTnc', true, { screen: 'NewEkyc', params: {} }],
  ['onboardingTnc', false, { screen: 'MainScreen', params: { initScreen: 'HomeScreen' } }],
])('the walk to %s, locked: %s, begins on %j', (key, locked, begin) => expect(beginWalk(key, locked)).toEqual(begin));

test.each(['nowhere', 'voucher_A-1', 'constructor'])('the unknown key %s leaves nothing for the next screen', (key) => {
  beginWalk('luckynumber', false);
  expect(beginWalk(key, false)).toBeUndefined();
  expect(isComingDeeplink(false)).toBe(false);
});

const stack = (...names: string[]) => onScreenChange(names.map((name) => ({ name, key: name })));

test('a link survives the first sign-in and ends when the customer goes back', () => {
  stack('Welcome');
  beginWalk('topupmobile', true);
  waitForSignIn();
  stack('Welcome', 'LoginScreen');
  stack('Welcome', 'LoginScreen', 'LoginOTPScreen');
  stack('Welcome', 'LoginScreen');
  stack('Welcome', 'LoginScreen', 'LoginOTPScreen', 'SetupPinNew');
  expect(tabAfterSignIn()).toEqual({ initScreen: 'ProductScreen' });
  stack('MainScreen');
  expect(tabAfterSignIn()).toEqual({});
  expect(isComingDeeplink()).toBe(true);
  expect(isComingDeeplink()).toBe(false);

  reInitPrefixDeeplink();
  stack('MainScreen', 'RechargeScreen');
  stack('MainScreen');
  expect(isComingDeeplink(false)).toBe(false);

  beginWalk('cardmenu', true);
  waitForSignIn();
  stack('Welcome', 'LoginScreen');
  stack('Welcome');
  expect(isComingDeeplink(false)).toBe(false);
});
