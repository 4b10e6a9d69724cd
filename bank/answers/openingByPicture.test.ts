/*
 * Runs the picture-based opening against a Bank in memory by calling the answers and services
 * directly with a makeshift Call. newcomer goes through the phone step and returns a token, and
 * capture then takes the four pictures that the later answers need. The tests follow a full
 * opening, the price of a chosen number, a face that does not match, and repeated or failed codes.
 */
import { createHash } from 'node:crypto';
import { Bank } from '../bank';
import type { Call } from '../call';
import { settings } from '../settings';
import { openingByPictureOpenAnswers as answers, openingByPictureOpenServices as services } from './openingByPicture';

type Answer = Record<string, string>;
const digest = (text: string) => createHash('sha256').update(text).digest('hex');
/**
 * Has to build the sum as checkSum does: values in the order of their sorted keys, then the salt.
 * For password p, token t and userName u the hashed text is ptu followed by the salt.
 */
const withChecksum = (body: Record<string, string | undefined>) => {
  const joined = Object.keys(body)
    .sort()
    .map((key) => body[key]);
  return { ...body, cs: digest(joined.join('') + settings.checksumSalt) };
};
const deviceId = 'a new phone';
const LOGIN = { userName: 'minhchau', password: 'Chau@1999' };

/**
 * Each newcomer gets a fresh Bank by default, so the tests share no customers or attempts.
 */
function newcomer(bank = new Bank(), mobile = '0987000111') {
  const call = (body: object) =>
    ({
      bank,
      body,
      // A field that was not sent reads as an empty string.
      text: (field: string) => String((body as Answer)[field] ?? ''),
      say: ([vietnamese]: string[]) => vietnamese,
    }) as unknown as Call;
  const ask = (id: keyof typeof answers, body: object = {}) => answers[id]!(call(body)) as Answer;
  const picture = (what: string, body: object = {}) =>
    services[`POST identity/capture/${what}`]!(call({ deviceId, ...body })) as { requestId: string; image: Answer };

  const clientTime = 1;
  // Must join the parts in the same order as sendOTPVerify, or the number is refused.
  const requestId = digest(`${mobile}${deviceId}${settings.codeRequestWord}${clientTime}`);
  const begin = () => {
    const { sessionId } = ask('sendOTPVerify', { mobile, deviceId, clientTime, requestId });
    // The code is the eight digits in the newest SMS, so begin can be called again for another
    // one.
    const otpInput = bank.sms.at(-1)!.text.match(/\d{8}/)![0];
    // Whatever number the phone names now, the code has proved the one that it went to.
    return { sessionId, otpInput, mobile: '0900000000' };
  };
  const proof = begin();
  const { token } = ask('verifyOTP', proof);
  return { bank, ask, picture, token, proof, begin };
}

/**
 * A second call gets the same accessKey and so fills the same capture; the newer front replaces
 * the card of the older one.
 */
function capture({ ask, picture, token }: ReturnType<typeof newcomer>, holder = '') {
  const { accessKey } = ask('getTSToken', { token });
  const front = picture('front', { accessKey, holder });
  const [back, selfie] = [picture('back', { accessKey }), picture('selfie', { accessKey })];
  const ids = { selfieId: selfie.image.image_id, cardId: front.image.image_id };
  const match = picture('match', { accessKey, ...ids });
  // The order is part of the contract: keepCard looks for front, back, selfie and match at these
  // places.
  return [front, back, selfie, match].map((one) => one.requestId);
}

test('an account opens for the proved number and the pictured card alone, and once', () => {
  const who = newcomer();
  const { bank, ask, token } = who;
  const card = { token, idNumber: '001199004512' };
  const old = capture(who, 'expired').join('|');
  // The four pictures are complete, so the card is examined, and its expiry stops it before the
  // attempt keeps anything.
  expect(() => ask('verifyCustomerInfo', { ...card, requestIdDetail: old })).toThrow('has expired');
  const requestIds = capture(who);
  const login = () => withChecksum({ token, ...LOGIN });

  // Three ids lack the match, so no card is kept.
  expect(() => ask('verifyCustomerInfo', { ...card, requestIdDetail: requestIds.slice(0, 3).join('|') })).toThrow();
  expect(() => ask('verifyCustomerInfo', { ...card, idNumber: '1', requestIdDetail: requestIds.join('|') })).toThrow();
  // The checksum is right, but there is no email yet.
  expect(() => ask('sendRegister', login())).toThrow('step by step');
  ask('verifyCustomerInfo', { ...card, requestIdDetail: requestIds.join('|') });
  ask('saveAdditionInfo', { token, email: 'chau@example.com', currentAddress: 'Hà Nội' });
  expect(() => ask('checkUserName', { token, username: 'thuha' })).toThrow('user name');
  // The sum was made for the original user name, so changing it afterwards breaks the sum.
  expect(() => ask('sendRegister', { ...login(), userName: 'other' })).toThrow('not valid');

  const { acctNo } = ask('sendRegister', login());
  // The second request returns the first account and does not find the name taken.
  expect(ask('sendRegister', login())).toMatchObject({ acctNo });
  expect(bank.customerNamed(LOGIN.userName)).toMatchObject({ mobile: '0987000111' });
  expect(() => ask('activeEKYC', { token, password: 'a guess', deviceId })).toThrow('step by step');
  expect(ask('activeEKYC', { token, ...LOGIN, deviceId })).toMatchObject({ userInfo: { userName: LOGIN.userName } });
});

test('a chosen number is opened only for whom it is held, and somebody else’s face opens nothing', () => {
  const who = newcomer();
  const { bank, ask, token } = who;
  ask('verifyCustomerInfo', { token, idNumber: '001199004512', requestIdDetail: capture(who).join('|') });
  ask('saveAdditionInfo', { token, email: 'chau@example.com', currentAddress: 'Hà Nội' });
  const found = ask('getAccountBTListInfoEKYC', { token, firstNumber: '101', lastNumber: '1999' }) as unknown as {
    listAcctChoose: { Item: { accountNumber: string }[] };
  };
  const accountChoose = found.listAcctChoose.Item[0]!.accountNumber;
  const held = ask('checkAccountBTListInfoEKYC', { token, accountChoose }) as unknown as { data: { tranSn: string } };
  const wish = { token, ...LOGIN, accountChoose };
  // Refused for the wrong serial number before the checksum is looked at.
  expect(() => ask('sendRegisterDataCifAccBT', withChecksum({ ...wish, tranSn: 'a guess' }))).toThrow('step by step');
  ask('sendRegisterDataCifAccBT', withChecksum({ ...wish, tranSn: held.data.tranSn }));
  expect(bank.ledger.find(accountChoose)).toMatchObject({ owner: bank.customerNamed(LOGIN.userName)!.cif });
  // Its price is taken once, when there is money for it.
  const price = 3_200_000;
  // The first deposit leaves 3,199,999, which is one short. The second makes 3,200,000 and the
  // price is taken, leaving 0. The last 10 stay, which shows that nothing is charged twice.
  for (const money of [price - 1, 1, 10]) {
    bank.ledger.book(
      [
        [bank.ledger.own('cash'), -money],
        [accountChoose, money],
      ],
      { remark: 'Salary' },
    );
  }
  expect(bank.ledger.find(accountChoose)).toMatchObject({ balance: 10 });

  const other = newcomer(new Bank());
  // The match then returns a request id that the capture does not know, so the card is not kept
  // and verifyCustomerInfo refuses.
  other.bank.verifications.faceMatches = false;
  const requestIdDetail = capture(other).join('|');
  expect(() =>
    other.ask('verifyCustomerInfo', { token: other.token, idNumber: '001199004512', requestIdDetail }),
  ).toThrow('not what the card says');
});

test('a lost answer costs a newcomer neither the code nor the pictures, and a dead code says so', () => {
  const who = newcomer();
  const { ask, token, proof, begin } = who;
  // The same session and code lead to the attempt that exists, and so to the same token.
  expect(ask('verifyOTP', proof)).toMatchObject({ token });
  expect(() => ask('verifyOTP', { ...proof, otpInput: 'a guess' })).toThrow('has been used');

  const requestIdDetail = capture(who).join('|');
  ask('ekycSaveLogRetryTS', { token, requestIdDetail });
  const next = begin();
  // Two wrong codes are merely incorrect; from the third on the phone has to ask for a new one.
  for (const words of ['incorrect', 'incorrect', 'ask for a new one', 'ask for a new one'])
    expect(() => ask('verifyOTP', { ...next, otpInput: 'a guess' })).toThrow(words);
  // Even the right code no longer helps once the tries are used up.
  expect(() => ask('verifyOTP', next)).toThrow(expect.objectContaining({ status: 500 }));
  // A new code for the same number finds the card kept by the earlier attempt.
  expect(ask('verifyOTP', begin())).toMatchObject({ flagRetry: 'Y', dataEkycRetry: { requestIdDetail } });
});
