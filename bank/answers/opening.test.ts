/*
 * Walks through the opening of an account by calling the services' handlers directly, with calls
 * put together by hand. A newcomer has a bank and can begin several openings on it, each with its
 * own id, token and phone verification. The steps have to come in order: phone, card, customer
 * data, face, additional data, registration and at last the password. The first test tries steps
 * too early or with wrong input between the right ones; the second wears out a code.
 */
import { Bank } from '../bank';
import type { Call } from '../call';
import { authOpenAnswers } from './auth';
import { identityOpenServices } from './identity';
import { openingOpenServices } from './opening';
import { OPENING_TERMS } from './openingTerms';
import { verificationOpenServices } from './verification';

const ROOT = 'onboarding-service/client-api/v1/ekyc';
const PUBLIC = 'auth-transaction/client-api/v1/public/auth-verification/{id}';
const deviceId = 'a new phone';
const phoneNumber = '0987000111';
const tncCodes = OPENING_TERMS.map(({ code }) => code);

const DATA = {
  incomeCode: 'SALARY',
  incomeValue: 'R2',
  occupationCode: 'HEALTH',
  occupationPosition: 'STAFF',
  hubCode: '10101',
  email: 'chau@example.com',
};

function newcomer(bank = new Bank()) {
  // Only the members that these handlers use are filled in, hence the cast. Any header yields the
  // token, and a field that is absent reads as empty text.
  const call = (body: Record<string, string | string[]>, path = {}, token = '') =>
    ({ bank, path, header: () => token, body, text: (field: string) => String(body[field] ?? '') }) as unknown as Call;
  // The holder selects which card is touched; left empty, it is the newcomer's. The answer is
  // passed on as the body of read-card.
  const touch = (holder = '') =>
    identityOpenServices['POST identity/chip']!(call({ holder, deviceId })) as { encryptedData: string };
  const begin = () => {
    const started = openingOpenServices[`POST ${ROOT}`]!(call({ deviceId, phoneNumber, tncCodes })) as Record<
      'id' | 'accessToken' | 'authVerificationId',
      string
    >;
    const { id, accessToken } = started;
    // The opening's own token goes along unless a test passes another one to see it refused.
    const ask = (what: string, body: Record<string, string> = {}, token = accessToken) =>
      openingOpenServices[`POST ${ROOT}/{id}/${what}`]!(call(body, { id }, token));
    // The answer names only the verification, so the step's id, which the public routes need in
    // their path, is fetched from the bank.
    const { steps } = bank.verifications.find(started.authVerificationId);
    const path = { id: started.authVerificationId, step: steps[0]!.id };
    return {
      ask,
      send: () => verificationOpenServices[`POST ${PUBLIC}/send/{step}`]!(call({}, path)),
      // The code is read from the newest text message at the moment of the call, so send has to
      // come first, and after a second send the new code is used.
      confirm: (input = bank.sms.at(-1)!.text.match(/\d{8}/)![0]) =>
        verificationOpenServices[`POST ${PUBLIC}/confirm/{step}`]!(call({ input }, path)),
    };
  };
  return { bank, call, touch, begin };
}

test('an opening goes step by step, for who holds its token, and ends with an account and its owner’s sign-in', () => {
  const { bank, call, touch, begin } = newcomer();
  const { ask, send, confirm } = begin();

  // Starting an opening is not enough: the phone step cannot be completed until the code has been
  // confirmed.
  expect(() => ask('complete-verify-phone')).toThrow('no longer valid');
  expect(() => ask('read-card', touch())).toThrow('step by step');
  send();
  confirm();
  ask('complete-verify-phone');
  expect(() => ask('complete-customer-data')).toThrow('step by step');
  expect(() => ask('read-card', touch(), 'a guess')).toThrow('timed out');
  // A refused card does not end the opening; the newcomer's own card is still accepted two lines
  // on.
  expect(() => ask('read-card', touch('thuha'))).toThrow('have an account');
  expect(() => ask('read-card', touch('expired'))).toThrow('has expired');
  expect(ask('read-card', touch())).toMatchObject({ fullName: 'BÙI MINH CHÂU', gender: 'FEMALE' });
  expect(() => ask('init-face-auth')).toThrow('step by step');
  ask('complete-customer-data');
  const { authVerificationId } = ask('init-face-auth') as { authVerificationId: string };
  expect(() => ask('complete-face-auth')).toThrow('no longer valid');
  expect(() => ask('additional-data', DATA)).toThrow('step by step');

  // Asking again replaces the face check with a new one, and it is this newer one that
  // complete-face-auth goes by.
  const again = (ask('init-face-auth') as { authVerificationId: string }).authVerificationId;
  expect(again).not.toBe(authVerificationId);
  // No face is shown in this test, so the step is marked as passed directly in the bank.
  bank.verifications.find(again).steps[0]!.passed = true;
  ask('complete-face-auth');
  // An unknown hub is refused, and the opening stays at this step, so the full data can follow.
  expect(() => ask('additional-data', { ...DATA, hubCode: 'none' })).toThrow('fill in everything');
  ask('additional-data', DATA);
  expect(() => ask('complete-setting', { password: 'Chau@1999' })).toThrow('step by step');
  ask('complete-register');
  // Registration alone makes no customer; the phone number can be found only after the password
  // has been set.
  expect(bank.customerNamed(phoneNumber)).toBeUndefined();

  const { userInfo } = ask('complete-setting', { password: 'Chau@1999' }) as { userInfo: { cif: string } };
  expect(bank.ledger.ownedBy(userInfo.cif)).toEqual([]);
  // The answer was lost: the same password leads to the same account, another one nowhere.
  expect(ask('complete-setting', { password: 'Chau@1999' })).toMatchObject({ userInfo: { cif: userInfo.cif } });
  expect(() => ask('complete-setting', { password: 'Other@1999' })).toThrow('already chosen a password');
  // The phone number serves as the user name, and the device is a different one from that of the
  // opening.
  const signIn = { userName: phoneNumber, password: 'Chau@1999', uiid: 'another phone' };
  expect(authOpenAnswers.sendSmsActive!(call(signIn))).toMatchObject({ deviceID: 'another phone' });

  // The same phone number starts once more on the same bank. Its code is still sent and confirmed,
  // and the refusal comes only when the phone step is completed.
  const second = begin();
  second.send();
  second.confirm();
  expect(() => second.ask('complete-verify-phone')).toThrow('have an account');
});

test('a newcomer who mistypes a code too often has another one sent', () => {
  const { send, confirm, ask } = newcomer().begin();
  send();
  // Three wrong entries use the code up, so even the right one is then refused as expired. A new
  // message brings a fresh code for the same opening.
  for (const _ of [1, 2, 3]) expect(() => confirm('a guess')).toThrow('incorrect');
  expect(() => confirm()).toThrow('expired');
  send();
  confirm();
  ask('complete-verify-phone');
});
