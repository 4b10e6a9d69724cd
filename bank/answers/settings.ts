/*
 * Answers the settings screens: password, master account, way of confirming, PIN and fingerprint
 * keys. A password or confirmation change is prepared by makerTransaction, gets its code through
 * sendOTP and brings that code back to prove. The finger key for transactions has its own pair of
 * calls, with the change itself stored in the verification.
 */
import { randomUUID } from 'node:crypto';
import { answers, notYours, refuse, type SignedInCall, type Words } from '../call';
import { newKeyPair } from '../settings';
import { stepsFor } from '../verification';
import { checkPin, countPassword, dropPassword, pinDigest, WRONG_SIGN_IN } from './auth';
import { checkHolder } from './softToken';

/** Digits beside letters and something else, or beside letters of both cases. */
const STRONG = [/^(?=.*\d)(?=.*[a-z])(?=.*[^\da-z]).{6,32}$/i, /^(?=.*\d)(?=.*[a-z])(?=.*[A-Z]).{6,32}$/];
/**
 * One pattern is enough: Abc123 passes by its two cases, while abc123 has neither a capital nor
 * another sign and fails both.
 */
const isGoodPassword = (text: string) => STRONG.some((pattern) => pattern.test(text));

/** The proof that a settings change travels with; it was asked for before. */
export const prove = ({ bank, customer, text }: SignedInCall, code: string) =>
  bank.verifications.settle('setting', bank.verifications.find(text('sessionId'), customer), code);

const WRONG_CURRENT_PIN: Words = ['Mã PIN hiện tại không đúng', 'The current PIN is incorrect'];
const HAS_PIN: Words = [
  'Quý khách đã có mã PIN. Vui lòng nhập mã PIN đó để đổi sang mã mới.',
  'You already have a PIN. Please enter it to choose a new one.',
];

export const settingsAnswers = answers({
  makerTransaction: ({ bank, customer }) => ({
    message: bank.verifications.prepare(customer, 'setting', stepsFor(customer)).token,
  }),
  sendOTP: ({ bank, customer, text }) =>
    bank.verifications.challenge(bank.verifications.find(text('transaction'), customer)),
  changePassword: (call) => {
    const { bank, customer, session, text, flag } = call;
    const phone = customer.phones.get(session.phone);
    // The client's flag alone does not skip the code; this phone's record must want a password
    // too. The old password is still checked in that case.
    const isForced = flag('isFirst') && phone?.wantsPassword;
    if (!isGoodPassword(text('newPassword')) || text('newPassword') === text('oldPassword'))
      throw refuse(400, ['Mật khẩu mới chưa đủ mạnh', 'The new password is not strong enough'], 'ST-002');
    // Nobody learns anything of the password without the customer's code.
    if (!isForced) prove(call, text('otp'));
    // This must come before the new password is sealed, as it checks the old one against what is
    // stored.
    countPassword(bank, customer, text('oldPassword'), [
      'Mật khẩu hiện tại không đúng',
      'The current password is incorrect',
    ]);
    customer.password = bank.seal(text('newPassword'));
    customer.isPwdExpired = false;
    // Only an empty or zero count becomes 1; a higher one stays.
    customer.loginCount ||= 1;
    if (phone) phone.wantsPassword = false;
    dropPassword(bank, customer);
    return { tokenNo: bank.signIn(customer, session.phone) };
  },
  setMasterAccount: ({ bank, customer, text }) => {
    const chosen = bank.payingAccountOf(customer, text('accNo'));
    if (chosen.kind !== 'CA' || chosen.currency !== 'VND') throw notYours();
    // The mark is cleared on all of the customer's accounts first, so that one at most carries it
    // afterwards.
    for (const { facts } of bank.ledger.ownedBy(customer.cif)) delete facts.isMaster;
    chosen.facts.isMaster = 'Y';
    return {};
  },
  completeSecurityType: (call) => {
    const { customer, session, text } = call;
    const type = text('securityType');
    if (type !== 'SM' && type !== 'SO')
      throw refuse(400, ['Phương thức không hợp lệ', 'This method is not valid'], 'ST-003');
    // A soft token without a phone is passed as none at all. The check precedes prove, so a phone
    // that does not qualify is refused before its code is settled.
    if (type === 'SO') checkHolder(customer.softToken?.phone ? customer.softToken : undefined, session.phone);
    prove(call, text('otp'));
    customer.securityTypeMB = type;
    return {};
  },

  setPinCode: ({ customer, session, text }) => {
    const phone = customer.phones.get(session.phone);
    const pin = text('pinCode');
    if (!phone || !/^\d{4}$/.test(pin)) throw refuse(400, ['Mã PIN không đúng', 'The PIN is incorrect'], 'AU-004');
    // The digest depends on the phone's activeCode as well as the PIN, so the same four digits
    // under another code need not match.
    const digest = pinDigest(pin, phone.activeCode);
    const current = text('oldPinCode');
    // A phone that has missed the bank's answer sets the same PIN once more.
    if (phone.pin) checkPin(phone, current || digest, current ? WRONG_CURRENT_PIN : HAS_PIN);
    phone.pin = digest;
    return {};
  },
  getPrivateKeyFingerprint: ({ bank, customer, session, text }) => {
    const phone = customer.phones.get(session.phone);
    if (!phone) throw refuse(400, WRONG_SIGN_IN, 'AU-001');
    if (text('password')) countPassword(bank, customer, text('password'));
    const { publicKey, privateKey } = newKeyPair();
    // A new pair replaces the earlier one along with its userKey and its set of used values. The
    // bank keeps the public half only; the private half leaves in this answer.
    phone.bio = { userKey: randomUUID(), publicKey, used: new Set() };
    return { privateKey, userKey: phone.bio.userKey };
  },
  requestFingerTransaction: ({ bank, customer, session }) => {
    // This runs as part of the verification, not of the request, so fingerKey and securityTypeMB
    // stay as they were until the code is confirmed.
    const setUp = () => {
      const { publicKey, privateKey } = newKeyPair();
      customer.fingerKey = { phone: session.phone, publicKey };
      customer.securityTypeMB = 'FP';
      return { privateKey };
    };
    return {
      tranId: bank.verifications.challenge(bank.verifications.prepare(customer, 'finger key', ['SMS'], setUp))
        .tokenTransaction,
    };
  },
  registerFingerTransaction: ({ bank, customer, text }) =>
    bank.verifications.settle('finger key', bank.verifications.find(text('tranId'), customer), text('otpInput')),
});
