/*
 * Opens an account from the phone number up to the first balance, once through rejected pictures
 * and a taken login name, once through answers that get lost. The helpers each cover a stretch of
 * the form and must run in its order: number, code, pictures, package, login, agreement. What the
 * camera yields is steered through `localStorage`, and the bank's failures are queued with
 * `bank.next` before the step that meets them. Both tests finish by looking at the account that
 * the bank really holds.
 */
import { expect, type Phone, test } from './journey';

const CHAU = { userName: 'minhchau', mobile: '0987000111', password: 'Chau@1999', pin: '', fullName: 'Bùi Minh Châu' };

/** What the capture sees next. */
const shows = ({ page }: Phone, trouble: string) =>
  page.evaluate((code) => localStorage.setItem('phone.capture', code), trouble);

/**
 * Stops at the screen for the code without typing one, so that callers can first queue a failure
 * or try a wrong code.
 */
async function provesNumber(phone: Phone) {
  await phone.opens('Register', { as: 'nobody' });
  await phone.type('Số điện thoại', CHAU.mobile);
  await phone.press('Xác nhận');
  await phone.sees(/^02:/);
}

/** From the data of the card, which an earlier attempt may have left at the bank. */
async function showsPackage(phone: Phone) {
  await phone.sees('BÙI MINH CHÂU');
  await phone.press('Tiếp tục');
  await phone.type('Email', 'chau@example.com');
  await phone.page.getByRole('radio', { name: 'Từ 10 đến 30 triệu đồng/tháng' }).click();
  await phone.press('Tiếp tục');
  await phone.sees('Gói Khởi đầu');
  await phone.press(/^Phòng giao dịch/);
  // From the wide area to the single branch, in this order. A string name matches part of a
  // radio's label, while the pattern for the branch is tied to its beginning.
  for (const [field, choice] of [
    [/^Tỉnh/, 'Hà Nội'],
    [/^Quận/, 'Hà Đông'],
    [/^Chi nhánh/, /^PGD Hà Đông/],
  ] as const) {
    await phone.press(field);
    await phone.page.getByRole('radio', { name: choice }).click();
  }
  await phone.press('Tiếp tục');
  await phone.sees('PGD Hà Đông (Quang Trung)');
}

/**
 * Leaves the name field by typing the password, which already makes the app ask whether the name
 * is free. The button at the end sends the whole form.
 */
async function choosesLogin(phone: Phone, userName = CHAU.userName) {
  await phone.type('Tên đăng nhập', userName);
  await phone.type(/^Mật khẩu/, CHAU.password);
  await phone.type('Xác nhận mật khẩu', CHAU.password);
  await phone.press('Tiếp tục');
}

async function agrees(phone: Phone) {
  await phone.page.getByRole('checkbox', { name: /^Tôi đã đọc/ }).click();
  await phone.press('Hoàn tất');
}

test('an account opens once, by pictures of card and face, under the name that was agreed to last', async ({
  phone,
  bank,
}) => {
  await provesNumber(phone);
  await phone.typeCode(CHAU, '00000000');
  await phone.sees('Mã xác thực không đúng. Vui lòng nhập lại');
  await phone.typeCode(CHAU);
  await shows(phone, 'front:image_too_blur');
  await phone.press('Bắt đầu');
  await phone.sees(/^Ảnh bị mờ/);
  // Set before the retry is pressed: that press takes the card again and runs straight on to the
  // face, which is to fail this time.
  await shows(phone, 'selfie:is_live_false');
  await phone.press('Thực hiện lại');
  await phone.sees(/^Vui lòng chụp trực tiếp khuôn mặt/);
  await phone.press('Đóng');
  await phone.press('Bắt đầu');
  await showsPackage(phone);
  await phone.press('Tiếp tục');

  await phone.type('Tên đăng nhập', 'minhquan');
  await phone.type(/^Mật khẩu/, CHAU.password);
  // The message is awaited with the form still unsent, so it comes from leaving the name field.
  await phone.sees('Tên đăng nhập đã có người sử dụng');
  await choosesLogin(phone, 'thuha1');
  await phone.sees('Hoàn tất');
  // Going back after one name was accepted and choosing another puts the final name to the test:
  // the account is looked up under the second one below.
  await phone.press('Quay lại');
  await choosesLogin(phone);
  await agrees(phone);
  await phone.sees('Mở tài khoản thành công');
  const logged = (await bank.received('saveLog')).map(({ body }) => body.errorCode);
  // The code follows the bar and is empty for a picture that passed. The front is taken twice,
  // blurred and then good; the back passes at once. After the failed face, starting again adds
  // just the face and the match, so the card's pictures were kept.
  expect(logged).toEqual(['FRON|image_too_blur', 'FRON|', 'BACK|', 'SELF|is_live_false', 'SELF|', 'MATC|']);
  // Analytics learns how long each step takes, and of the person nothing that can be read.
  const told = await phone.page.evaluate(() => {
    const { door } = globalThis as unknown as { door: { recorded: () => unknown } };
    return JSON.stringify(door.recorded());
  });
  // The failed step must be in the record under its own name, and the steps must stand in the
  // order in which they happened, while the mobile number must not appear at all.
  expect(told).toContain('selfieCapturing_ERROR');
  expect(told).toMatch(/getCardTypes_COMPLETE.*onCapturingFrontCard_START/);
  expect(told).not.toContain(CHAU.mobile);
  expect(await bank.received('sendRegister')).toHaveLength(1);
  const [account] = await bank.accounts(CHAU.userName);
  // The screen groups the number by fours: 100200300400 would be awaited as 1002-0030-0400.
  await phone.sees(account!.acctNo.replace(/^(\d{4})(\d{4})/, '$1-$2-'));
  await phone.press('Trải nghiệm ngay');
  await phone.press('Bỏ qua hướng dẫn');
  await phone.sees('Số dư tài khoản');
  // Loading the app anew must lead back to the balance without a login, and the password must not
  // be what makes that possible: nothing in `localStorage` may contain it.
  await phone.page.goto('/');
  await phone.sees('Số dư tài khoản');
  expect(await phone.page.evaluate(() => JSON.stringify(Object.entries(localStorage)))).not.toContain(CHAU.password);
});

test('a first account can have a number of the newcomer’s choice; nobody is told that it failed when nobody knows', async ({
  phone,
  bank,
}) => {
  await provesNumber(phone);
  // The first code meets a broken connection, and typing the same code again must still lead on to
  // the pictures.
  await bank.next({ id: 'verifyOTP', after: true, http: 502 });
  await phone.typeCode(CHAU);
  await phone.sees(/^Kết nối gián đoạn/);
  await phone.typeCode(CHAU);
  await phone.press('Bắt đầu');
  await phone.sees('BÙI MINH CHÂU');
  // This failure strikes after the pictures are done. The customer is back at the start, and the
  // next round goes from the code straight to the card's data.
  await bank.next({ id: 'verifyCustomerInfo', http: 502 });
  await phone.press('Tiếp tục');
  await phone.press('Đóng');
  await phone.sees('Mở tài khoản mới');
  // Taken up again, the opening needs no new pictures.
  await provesNumber(phone);
  await phone.typeCode(CHAU);
  await showsPackage(phone);
  await phone.page.getByRole('checkbox', { name: 'Tài khoản số đẹp' }).click();
  await phone.press('Tiếp tục');
  await phone.type(/^Quý khách vui lòng lựa chọn/, '1999');
  await phone.press('Tiếp tục');
  await phone.page.getByRole('radio').first().click();
  await phone.press('Tiếp tục');
  await phone.press('TIẾP TỤC');
  const busy = { status: 400, message: 'Hệ thống đang bận' };
  // Asked about when the name is left, and again for the whole form.
  await bank.next({ id: 'checkUserName', answer: busy, times: 2 });
  await choosesLogin(phone);
  await phone.sees(busy.message);
  await phone.press('Đóng');
  await choosesLogin(phone);
  // The account is opened although the answer is a 502, as the lookup at the end shows. The app
  // therefore has to say that the outcome is unknown, instead of reporting a failure.
  await bank.next({ id: 'sendRegisterDataCifAccBT', after: true, http: 502 });
  await agrees(phone);
  await phone.sees(/^Chưa biết tài khoản đã được mở hay chưa/);
  await phone.press('Đóng');
  await phone.press('Đăng nhập');
  const [account] = await bank.accounts(CHAU.userName);
  // The four digits asked for above have to end the number, which shows that the choice survived
  // the busy answers and the second filling of the login form.
  expect(account!.acctNo).toMatch(/1999$/);
});
