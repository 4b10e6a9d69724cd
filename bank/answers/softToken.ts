/*
 * Gives a customer a soft token on one phone, moves it to another, and changes or resets its PIN.
 * sendOtpSoftToken prepares the proof that activeSoftToken settles, and a reset runs in two calls
 * in the same way. The token hangs on the customer, with its PIN in sealed form for checking and
 * in a second form, encrypted for the phone, for handing out.
 */
import { constants, publicEncrypt, randomBytes, randomInt } from 'node:crypto';
import { validation } from '../../app/core/utils/validation';
import type { Bank } from '../bank';
import { answers, refuse, type SignedInCall, type Words } from '../call';
import type { Customer, SoftToken } from '../people';
import { newKeyPair } from '../settings';
import { MOST_FAILURES } from './auth';

/**
 * The upper bound is exclusive, so this gives 1000 to 9998: four digits without a leading zero.
 */
const newPin = () => String(randomInt(1_000, 9_999));

/**
 * Only the holder of the matching private key can read the result. The padding is random, so the
 * same PIN gives a different text each time.
 */
const close = (text: string, publicKey: string) =>
  publicEncrypt({ key: publicKey, padding: constants.RSA_PKCS1_PADDING }, Buffer.from(text)).toString('base64');

export const NO_SOFT_TOKEN: Words = ['Quý khách chưa kích hoạt Soft Token', 'You have not activated Soft Token yet'];

const ELSEWHERE: Words = [
  'Soft Token của Quý khách đang ở trên điện thoại khác. Vui lòng kích hoạt trên điện thoại này.',
  'Your Soft Token is on another phone. Please activate it on this one.',
];
/** One phone at a time holds the soft token; its codes and PIN are good for nothing on any other. */
export function checkHolder(softToken: SoftToken | undefined, phone: string) {
  if (!softToken) throw refuse(400, NO_SOFT_TOKEN, 'AT-100');
  // A token without a recorded phone passes here from any phone.
  if (softToken.phone && softToken.phone !== phone) throw refuse(400, ELSEWHERE, 'AT-104');
}

export const WRONG_PIN: Words = ['Mã PIN Soft Token không đúng', 'The Soft Token PIN is incorrect'];
const LOCKED_PIN: Words = [
  'Soft Token đã bị khoá do nhập sai mã PIN nhiều lần. Quý khách vui lòng đặt lại mã PIN.',
  'Soft Token is locked after too many wrong PINs. Please reset the PIN.',
];

/** Wrong PINs add up wherever they are tried, until the right one or a new one comes. */
export function isSoftTokenPin(bank: Bank, softToken: SoftToken, pin: string) {
  // Comes before the comparison, so once the limit is reached even the right PIN is refused until
  // a new one is set.
  if (softToken.failures >= MOST_FAILURES) throw refuse(400, LOCKED_PIN, 'AT-109');
  const isRight = bank.seal(pin) === softToken.pin;
  softToken.failures = isRight ? 0 : softToken.failures + 1;
  return isRight;
}

function checkSoftTokenPin({ bank, customer: { softToken } }: SignedInCall, pin: string) {
  if (!softToken) throw refuse(400, NO_SOFT_TOKEN, 'AT-100');
  if (!isSoftTokenPin(bank, softToken, pin)) throw refuse(400, WRONG_PIN, 'AT-101');
}

function changeSoftTokenPin(bank: Bank, { softToken }: Customer, pin: string) {
  if (!softToken) throw refuse(400, NO_SOFT_TOKEN, 'AT-100');
  softToken.pin = bank.seal(pin);
  softToken.failures = 0;
  // The phone's key pair stays the same, so the phone can open the new PIN with the private key it
  // has. Without a public key the former pinCode stays and is returned.
  if (softToken.publicKey) softToken.pinCode = close(pin, softToken.publicKey);
  return { pinCode: softToken.pinCode };
}

export const softTokenAnswers = answers({
  getSofTokenInfo: ({ customer, session }) => {
    const { softToken, cif } = customer;
    // The PIN goes only to the phone that holds the token. A token held elsewhere, or by no known
    // phone, is reported as MOVED.
    const isHere = softToken?.phone === session.phone;
    return {
      data: {
        status: isHere ? 'ACTV' : softToken ? 'MOVED' : 'NONE',
        userId: cif,
        pinCode: isHere ? softToken?.pinCode : undefined,
      },
      // A first soft token comes with a PIN of the bank's choice, which the customer changes at once.
      peekData: { action: softToken ? 'move' : 'none' },
    };
  },
  sendOtpSoftToken: ({ bank, customer }) => {
    const { softToken } = customer;
    // A first token is proved by SMS. A move asks for no step here, because activeSoftToken wants
    // the present PIN instead.
    const verification = bank.verifications.prepare(customer, 'soft token', softToken ? [] : ['SMS']);
    if (!softToken) bank.verifications.challenge(verification);
    return { tranId: verification.token, otherUuid: softToken && (softToken.phone ?? 'unknown') };
  },
  activeSoftToken: (call) => {
    const { bank, customer, session, text } = call;
    const verification = bank.verifications.find(text('tranId'), customer);
    let pin = text('pinSoftToken');
    // Checked before the verification is settled, so a wrong PIN stops the move while the
    // verification is still untouched.
    if (customer.softToken) checkSoftTokenPin(call, pin);
    bank.verifications.settle('soft token', verification, text('otpInput'));
    // A move keeps the PIN that was just checked; only a first token gets a new one, sent by SMS.
    if (!customer.softToken) {
      pin = newPin();
      bank.sendSms(customer, [`Ma PIN Soft Token cua Quy khach la ${pin}`, `Your Soft Token PIN is ${pin}`]);
    }
    const { publicKey, privateKey } = newKeyPair();
    const secret = randomBytes(20).toString('hex');
    // The whole token is replaced. The new secret and key pair belong to this phone alone, which
    // ends the use of the former phone's token.
    customer.softToken = {
      secret,
      pin: bank.seal(pin),
      failures: 0,
      phone: session.phone,
      publicKey,
      pinCode: close(pin, publicKey),
    };
    customer.securityTypeMB = 'SO';
    return { secretKey: close(secret, publicKey), privateKey, pin: customer.softToken.pinCode };
  },
  changePinSoftToken: (call) => {
    checkHolder(call.customer.softToken, call.session.phone);
    // The old PIN is judged before the new one, so a wrong old PIN counts as a failure even if the
    // new one is not valid either.
    checkSoftTokenPin(call, call.text('oldPIN'));
    if (!/^\d{4}$/.test(call.text('newPIN')))
      throw refuse(400, ['Mã PIN mới không hợp lệ', 'The new PIN is not valid'], 'AT-102');
    if (!validation.validatePin(call.text('newPIN')))
      throw refuse(
        400,
        [
          'Mã PIN mới không được gồm 4 số giống nhau hoặc liên tiếp',
          'The new PIN may not repeat one digit or have four in a row',
        ],
        'AT-103',
      );
    return changeSoftTokenPin(call.bank, call.customer, call.text('newPIN'));
  },
  resetPinSoftToken: ({ bank, customer }) => {
    if (!customer.softToken) throw refuse(400, NO_SOFT_TOKEN, 'AT-100');
    // Runs only after the SMS code is settled; until then the old PIN and its failures stand. As
    // no old PIN is asked for, this is also the way out of a locked token.
    const renew = () => {
      const pin = newPin();
      bank.sendSms(customer, [`Ma PIN Soft Token moi cua Quy khach la ${pin}`, `Your new Soft Token PIN is ${pin}`]);
      return changeSoftTokenPin(bank, customer, pin);
    };
    const { tokenTransaction, sessionId } = bank.verifications.challenge(
      bank.verifications.prepare(customer, 'soft-token PIN', ['SMS'], renew),
    );
    return { tokenTransaction, sessionId };
  },
  resetPinSoftTokenComplete: ({ bank, customer, text }) =>
    bank.verifications.settle(
      'soft-token PIN',
      bank.verifications.find(text('tokenTransaction'), customer),
      text('otpInput'),
    ),
});
