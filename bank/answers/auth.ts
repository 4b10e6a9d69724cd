import { createHash, randomInt, randomUUID } from 'node:crypto';
import type { Bank } from '../bank';
import { answers, books, type Call, openAnswers, refuse, type Words } from '../call';
import { dayOf } from '../clock';
import type { Customer, Phone } from '../people';
import { isSigned } from '../verification';

/** Modules that the bank can switch off for a customer. */
const MODULES = [210201, 210202, 210210, 210406, 210501, 210502, 210513, 210601];
export const MOST_FAILURES = 5;

/** The customer as the app may know them. */
export const record = (customer: Customer, phone: string) => ({
  cif: customer.cif,
  cifNo: customer.cif,
  userName: customer.userName,
  fullName: customer.fullName,
  mobile: customer.mobile,
  email: customer.email,
  certCode: customer.certCode,
  birthday: customer.birthday,
  profilePicture: customer.profilePicture,
  gender: customer.gender,
  address: customer.address,
  securityTypeMB: customer.securityTypeMB,
  loginCount: customer.loginCount,
  activeCode: customer.phones.get(phone)?.activeCode,
  isOpenSMS: 'Y',
  isStaff: Boolean(customer.staffCode),
  /** Told when a phone becomes the customer's own, and not again. */
  menu: undefined,
});

export const LOCKED: Words = [
  'Tài khoản đăng nhập đang tạm khoá do nhập sai mật khẩu nhiều lần. Quý khách vui lòng chọn "Quên mật khẩu?" để mở lại.',
  'Your access is locked after several wrong passwords. Please choose "Forgot password?" to unlock it.',
];
export const WRONG_SIGN_IN: Words = [
  'Tên đăng nhập hoặc mật khẩu không đúng',
  'The user name or password is not correct',
];

const LOCKED_SHORTCUT: Words = [
  'Mã PIN và sinh trắc học tạm khoá. Quý khách vui lòng đăng nhập bằng mật khẩu.',
  'Your PIN and biometrics are locked for now. Please sign in with your password.',
];

const DROPPED_KEY: Words = [
  'Đăng nhập sinh trắc học đã tắt do mật khẩu thay đổi. Quý khách vui lòng bật lại bằng mật khẩu mới.',
  'Your password has changed, which turned biometric sign-in off. Please turn it on again with the new password.',
];

/** Too many wrong passwords lock the access, wherever they were tried. */
export function countPassword(bank: Bank, customer: Customer, password: string, words = WRONG_SIGN_IN) {
  if (customer.passwordFailures >= MOST_FAILURES) throw refuse(400, LOCKED, 'AU-002');
  if (customer.password !== bank.seal(password)) {
    customer.passwordFailures += 1;
    throw refuse(400, words, 'AU-001');
  }
  customer.passwordFailures = 0;
}

/** With the old password end all sessions, and what a fingerprint or face opened in its place. */
export function dropPassword(bank: Bank, customer: Customer) {
  for (const phone of customer.phones.values()) phone.bio = undefined;
  bank.signOut(customer.cif);
}

function checkPassword({ bank, text }: Call, name: string, words = WRONG_SIGN_IN): Customer {
  const customer = bank.customerNamed(text(name));
  if (!customer || !text('password')) throw refuse(400, WRONG_SIGN_IN, 'AU-001');
  countPassword(bank, customer, text('password'), words);
  return customer;
}

/** The customer who was once activated on this very phone. */
function knownPhone({ bank, text }: Call): { customer: Customer; phone: Phone } {
  const id = text('uiid');
  const customer = [...bank.customers.values()].find(
    ({ phones }) => text('activeCode') && phones.get(id)?.activeCode === text('activeCode'),
  );
  const phone = customer?.phones.get(id);
  const name = text('userNameOrMobile');
  if (!customer || !phone || (name && bank.customerNamed(name) !== customer))
    throw refuse(
      400,
      [
        'Thiết bị chưa được kích hoạt. Vui lòng đăng nhập lại từ đầu.',
        'This phone is not activated. Please sign in from the start.',
      ],
      'AU-003',
    );
  return { customer, phone };
}

/** Wrong PINs and signatures lock the phone's short ways in; the password opens them again. */
function checkShortcut(phone: Phone, isRight: () => boolean, words: Words, code: string) {
  if (phone.failures >= MOST_FAILURES) throw refuse(400, LOCKED_SHORTCUT, 'AU-002');
  phone.failures = isRight() ? 0 : phone.failures + 1;
  if (phone.failures) throw refuse(400, words, code);
}
export const checkPin = (phone: Phone, digest: string, words: Words = ['Mã PIN không đúng', 'The PIN is incorrect']) =>
  checkShortcut(phone, () => phone.pin === digest, words, 'AU-004');

/** Opens the session again, unless the customer has to agree to the use of personal data first. */
function enter({ bank, text, flag }: Call, customer: Customer) {
  const phone = text('uiid');
  if (flag('isCheckDecree') && !customer.consent && text('isConfirmDecree') !== '1')
    return { inforError: 'decreeConfirm' };
  if (text('isConfirmDecree') === '1') customer.consent = true;
  return { ...record(customer, phone), tokenNo: bank.signIn(customer, phone), timeCreateToken: bank.clock.now() };
}

/** What a phone learns when it has become a customer's own. */
export function activate(bank: Bank, customer: Customer, phone: string) {
  const activeCode = randomUUID();
  const wantsFace = customer.firstLoginSteps.length > 0;
  const wantsIdentity = customer.firstLoginSteps.includes('IDENTITY');
  // Who has to bring the papers up to date is not kept from the bank by an old password as well.
  const wantsPassword = !wantsIdentity && (customer.loginCount === 0 || customer.isPwdExpired);
  customer.phones.set(phone, { activeCode, wantsFace, wantsIdentity, wantsPassword, failures: 0 });
  // The key that signs after a fingerprint was on another phone, or went with the last sign-out.
  if (customer.securityTypeMB === 'FP') customer.securityTypeMB = 'SM';
  return {
    userInfo: {
      ...record(customer, phone),
      menu: [{ listSubMenu: MODULES.map((moduleId) => ({ moduleId })) }],
      tokenNo: bank.signIn(customer, phone),
      timeCreateToken: bank.clock.now(),
    },
    activeCode,
    isPwdExpired: customer.isPwdExpired,
    isOpenSMS: 'Y',
    isFirstLoginEnabled: wantsFace ? 'ENABLED' : 'DISABLED',
    firstLoginSteps: customer.firstLoginSteps,
    // Opened an account without choosing a password.
    isEkycNotSettingAuthen: customer.password === bank.seal(''),
  };
}

const newPassword = () => `Qz${randomInt(100_000, 999_999)}@`;
/** The phone and the bank know a sign-in PIN by this digest. */
export const pinDigest = (pin: string, activeCode: string) =>
  createHash('md5')
    .update(pin + activeCode)
    .digest('hex');

/** How often a phone asked for a new password, and how often somebody failed to do so in a customer's name. */
const forgotten = books(() => new Map<string, number>());
const TOO_OFTEN: Words = [
  'Quý khách đã yêu cầu quá nhiều lần. Vui lòng gọi tổng đài để được hỗ trợ.',
  'Too many requests were made. Please call the hotline for help.',
];

export const authOpenAnswers = openAnswers({
  sendSmsActive: (call) => {
    const { bank, text, english } = call;
    const customer = checkPassword(call, 'userName');
    if (!customer.consent && text('isConfirmDecree') !== '1') return { inforError: 'decreeConfirm' };
    customer.consent = true;
    customer.english = english;
    const phone = text('uiid') || randomUUID();
    const verification = bank.verifications.prepare(
      customer,
      'sign-in',
      ['SMS'],
      () => activate(bank, customer, phone),
      true,
    );
    bank.verifications.challenge(verification);
    return { tranId: verification.token, deviceID: phone, isPasswordStrong: customer.isPwdExpired ? 'W' : 'S' };
  },
  activeService: ({ bank, text }) =>
    bank.verifications.settle('sign-in', bank.verifications.find(text('tranId')), text('otpInput')),

  login: (call) => {
    const { customer, phone } = knownPhone(call);
    checkPassword(call, 'userNameOrMobile', ['Mật khẩu không đúng', 'The password is incorrect']);
    phone.failures = 0;
    return enter(call, customer);
  },
  loginByPin: (call) => {
    const { customer, phone } = knownPhone(call);
    checkPin(phone, pinDigest(call.text('pinCode'), phone.activeCode));
    return enter(call, customer);
  },
  loginByBio: (call) => {
    const { customer, phone } = knownPhone(call);
    const { text } = call;
    const { bio } = phone;
    // The phone still has a key that went with an old password. Nobody is trying to get in.
    if (bio?.userKey !== text('userKey')) throw refuse(400, DROPPED_KEY, 'AU-010');
    checkShortcut(
      phone,
      () => {
        // A signature opens the session once; the next one may be older, by a phone whose clock was put right.
        if (!isSigned(text('time'), text('dataEncoded'), bio.publicKey) || bio.used.has(text('time'))) return false;
        bio.used.add(text('time'));
        return true;
      },
      ['Đăng nhập sinh trắc học không thành công', 'Signing in by fingerprint or face failed'],
      'AU-005',
    );
    return enter(call, customer);
  },

  checkForgotPassOTP: ({ bank, text }) => {
    if ((forgotten(bank).get(text('uiid')) ?? 0) < MOST_FAILURES) return {};
    throw refuse(400, TOO_OFTEN, 'AU-006');
  },
  forgotPassOTP: ({ bank, text, english }) => {
    const customer = bank.customerNamed(text('userName'));
    const name = customer?.cif ?? text('userName');
    const count = forgotten(bank);
    // A phone can call itself anything, so what is guessed of one customer is counted together.
    const both = [text('uiid'), name];
    for (const one of both) count.set(one, (count.get(one) ?? 0) + 1);
    if (both.some((one) => count.get(one)! > MOST_FAILURES)) throw refuse(400, TOO_OFTEN, 'AU-006');
    const isThem =
      customer?.certCode === text('certificateNo') &&
      dayOf(customer.issueDate) === dayOf(text('issueDate')) &&
      bank.ledger.find(text('acctNo'))?.owner === customer.cif;
    if (!customer || !isThem)
      throw refuse(
        400,
        ['Thông tin không khớp với dữ liệu của ngân hàng', 'These details do not match our records'],
        'AU-007',
      );
    count.delete(name);
    customer.english = english;
    const renew = () => {
      const password = newPassword();
      customer.password = bank.seal(password);
      customer.passwordFailures = 0;
      customer.isPwdExpired = true;
      dropPassword(bank, customer);
      bank.sendSms(customer, [`Mat khau moi cua Quy khach la ${password}`, `Your new password is ${password}`]);
    };
    const { tokenTransaction, sessionId } = bank.verifications.challenge(
      bank.verifications.prepare(customer, 'password', ['SMS'], renew, true),
    );
    return { tokenTransaction, sessionId };
  },
  forgotCompleteOTP: ({ bank, text }) => {
    bank.verifications.settle('password', bank.verifications.find(text('tokenTransaction')), text('otpInput'));
    return {};
  },
});

export const authAnswers = answers({
  initFaceAuth: ({ bank, customer }) => ({
    authVerificationId: bank.verifications.prepare(customer, 'first sign-in', ['FACE_AUTHEN']).id,
  }),
  completeFirstLogin: ({ bank, customer, session, text }) => {
    const phone = customer.phones.get(session.phone);
    if (!phone?.wantsFace) return {};
    if (phone.wantsIdentity)
      throw refuse(400, ['Vui lòng cập nhật giấy tờ trước', 'Please update your ID first'], 'AU-009');
    bank.verifications.settle(
      'first sign-in',
      bank.verifications.find(text('verificationId'), customer),
      '',
      'COMPLETE',
    );
    phone.wantsFace = false;
    return {};
  },
});
