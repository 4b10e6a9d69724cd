/*
 * Tests what reaches the phone's wallet kit as customers sign in and out: the cards offered, the
 * session kept and the lines logged. The bank's answers come from a table that a test can swap
 * midway, and spies on walletKit collect the calls in three arrays. Much is checked by sequence,
 * so a test signs in or out, changes the answers, signs in again and then compares everything
 * collected so far.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { Image, NativeModules } from 'react-native';
import { storeService } from '#/core/storage/storeService';
import type { UserState } from '#/core/user/state';
import { walletKit } from '#/platform/walletKit';
import { applePayFlagCached, checkSupportedDevice, logFromD1, resetApplePayService } from './applePay';
import { D1SaveUserToKeyChain, handleApplePayAfterLogin, handleApplePayOnReactiveApp } from './extension';

/**
 * The two ids differ on purpose: the wallet is expected to be offered 'raw1', while the session
 * carries '1'.
 */
const card = (cardId: string, statusID: string) => ({
  cardId,
  cardIdRaw: `raw${cardId}`,
  statusID,
  productName: 'Visa',
});
/**
 * Jest lifts jest.mock above the other code and lets its factory use outer variables only if their
 * names begin with "mock". It is read at the time of a request, so a new table counts from the
 * next one on.
 */
let mockAnswers: Record<string, unknown>;
jest.mock('#/core/api/edge', () => ({
  asyncFetchEdge: async (path: string) => {
    // Answers are found by the last part of the path. One that is undefined makes the request
    // fail, and one that is a promise holds the request open until the test resolves it.
    const answer = mockAnswers[path.split('/').at(-1)!];
    if (answer === undefined) throw new Error('timeout');
    return { data: await answer };
  },
}));
/**
 * Card '1' is active and card '2' is locked, so an offer made from these answers holds raw1 alone.
 */
const ON = {
  applePayFlag: { enable: true },
  registerConsumerWithCardId: { consumerId: 'C1' },
  getListApplePayCard: { eligibleCards: [card('1', '14'), card('2', '176')] },
};

const phone = jest.spyOn(walletKit, 'phone');
const offered: { cardList: { cardId: string }[] }[] = [];
const sessions: Record<string, unknown>[] = [];
const lines: string[] = [];
const shown = () => offered.map(({ cardList }) => cardList.map(({ cardId }) => cardId));
/**
 * Gives work that the handlers start without awaiting 20 ms to finish before anything is compared.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));

beforeEach(async () => {
  mockAnswers = ON;
  phone.mockReturnValue({ system: 'ios', version: '17.0', model: 'iPhone15,2' });
  jest.spyOn(walletKit, 'isThere').mockReturnValue(true);
  jest.spyOn(walletKit, 'offer').mockImplementation(async (list) => void offered.push(list));
  jest.spyOn(walletKit, 'keepSession').mockImplementation((session) => void sessions.push(session));
  jest.spyOn(walletKit, 'log').mockImplementation((line) => void lines.push(line));
  jest.spyOn(Image, 'prefetch').mockResolvedValue(true);
  // Secrets share one conspicuous word, so a single pattern finds any of them in a log line or a
  // session.
  jest.spyOn(storeService, 'getAuthBioKey').mockResolvedValue({ privateKey: 'SECRET', userKey: 'SECRET' });
  jest.spyOn(storeService, 'getTokenNo').mockResolvedValue('SECRET');
  // The stored record and the service's own state would carry over from the test before, and a
  // sign-in could then count as the second of the day.
  await AsyncStorage.setItem('APPLE_PAY_PUSH_COUNT', 'no record');
  resetApplePayService();
  // Emptied in place, because the spies and `shown` keep referring to these same arrays.
  for (const list of [offered, sessions, lines]) list.length = 0;
});

// The rows stand close to the limits: 12.5.2 passes where 12.5.1 and 12.5 don't, and iPad4,7
// passes where iPad4,6 doesn't. '14' shows that a version without a minor part is understood.
test.each([
  ['ios', '12.5.2', 'iPhone7,1', true],
  ['ios', '12.5.1', 'iPhone7,1', false],
  ['ios', '12.5', 'iPhone7,1', false],
  ['ios', '13.0', 'iPhone6,2', false],
  ['ios', '14', 'iPad4,7', true],
  ['ios', '14', 'iPad4,6', false],
  ['android', '15', 'iPhone15,2', false],
])('%s %s on %s has a wallet for cards: %s', (system, version, model, has) => {
  phone.mockReturnValue({ system, version, model });
  expect(checkSupportedDevice()).toBe(has);
  // The same phone without the kit has to fail, whatever its version and model.
  jest.spyOn(walletKit, 'isThere').mockReturnValue(false);
  expect(checkSupportedDevice()).toBe(false);
});

const userInfo = { userName: 'thuha', activeCode: 'SECRET' } as UserState;

test("the phone's wallet learns a customer's active cards once a day, and forgets customer and cards at the full sign-out", async () => {
  // Two sign-ins in a row are expected to lead to one offer and one session.
  await handleApplePayAfterLogin({ userInfo });
  await handleApplePayAfterLogin({ userInfo });
  await settled();
  expect(shown()).toEqual([['raw1']]);
  const session = { privateKey: 'SECRET', tokenNo: 'SECRET', userNameOrMobile: 'thuha', cardId: '1' };
  expect(sessions).toEqual([expect.objectContaining(session)]);
  expect(lines.join()).not.toMatch(/SECRET|thuha/);

  // The full sign-out has to send an empty list, not merely stop sending.
  handleApplePayOnReactiveApp();
  await settled();
  expect(shown()).toEqual([['raw1'], []]);
  // The same fields in the same order mean that the blank session overwrites everything the former
  // one had set.
  expect(Object.keys(sessions[1]!)).toEqual(Object.keys(sessions[0]!));
  expect(Object.values(sessions[1]!).join()).not.toMatch(/SECRET|thuha/);
});

test.each(['applePayFlag', 'getListApplePayCard', 'registerConsumerWithCardId'])(
  'without an answer to %s the wallet keeps its cards, and gets the new ones at the next sign-in',
  async (lost) => {
    // The first sign-in loses one answer and must offer nothing, not an empty list, which would
    // clear the wallet. The second shows that the failed try hasn't used up the day.
    mockAnswers = { ...ON, [lost]: undefined };
    await handleApplePayAfterLogin({ userInfo });
    expect(offered).toEqual([]);
    mockAnswers = ON;
    await handleApplePayAfterLogin({ userInfo });
    expect(shown()).toEqual([['raw1']]);
  },
);

test('without an answer the wallet keeps the session that it has', async () => {
  mockAnswers = {};
  // With an empty table every request fails; the call must still resolve, and must leave the kept
  // session alone.
  await D1SaveUserToKeyChain(userInfo);
  expect(sessions).toEqual([]);
});

test('cards that the bank had switched off come back the same day', async () => {
  await handleApplePayAfterLogin({ userInfo });
  mockAnswers = { ...ON, applePayFlag: { enable: false } };
  // The flag's answer is cached, so without the reset the second sign-in wouldn't notice that it
  // is now off. No reset stands before the third, which is still expected to offer the card again.
  applePayFlagCached.reset();
  await handleApplePayAfterLogin({ userInfo });
  mockAnswers = ON;
  await handleApplePayAfterLogin({ userInfo });
  expect(shown()).toEqual([['raw1'], [], ['raw1']]);
});

test('what arrives after the full sign-out reaches nobody', async () => {
  let arrive = (_: unknown) => {};
  mockAnswers = {
    ...ON,
    getListApplePayCard: new Promise((resolve) => {
      arrive = resolve;
    }),
  };
  // Left unawaited, as it hangs on the card list until `arrive` is called. Meanwhile the sign-out
  // and another customer's sign-in go through.
  const former = handleApplePayAfterLogin({ userInfo });
  await settled();
  handleApplePayOnReactiveApp();
  mockAnswers = { ...ON, getListApplePayCard: { eligibleCards: [card('9', '14')] } };
  await handleApplePayAfterLogin({ userInfo: { userName: 'ngocanh' } as UserState });
  // The former customer's list arrives last. Only the sign-out's empty list and the new customer's
  // raw9 may have been offered, and the latest session must be the new customer's.
  arrive(ON.getListApplePayCard);
  await former;
  await settled();
  expect(shown()).toEqual([[], ['raw9']]);
  expect(sessions.at(-1)).toMatchObject({ userNameOrMobile: 'ngocanh', cardId: '9' });
});

test("an error's request never reaches the kit's log", async () => {
  // Of this error the status and the message may be logged, but not the request's config with its
  // headers.
  const error = Object.assign(new Error('closed'), { status: 500, config: { headers: 'SECRET' } });
  logFromD1('[ERROR]', error);
  // An iPhone's module hands over plain objects.
  const fault = { code: 'E7', message: 'refused', userInfo: { accessToken: 'SECRET' } };
  // Stands in for the native module and reports the fault through its callback, so that
  // walletKit.add rejects with it. The code and the message are to be logged, and userInfo left
  // out.
  NativeModules.D1Plugin = { addCardToWallet: (_: string, done: (fault: object) => void) => done(fault) };
  await walletKit.add('raw1').catch((refusal) => logFromD1('[ERROR]', refusal));
  expect(lines).toEqual(['[ERROR]. {"status":500,"message":"closed"}', '[ERROR]. {"code":"E7","message":"refused"}']);
});
