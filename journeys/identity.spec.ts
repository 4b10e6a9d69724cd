/*
 * Renews an identity card by its chip and takes a first sign-in through its papers, face and PIN.
 * What the phone would find at its reader is written into local storage, and what the bank holds
 * about the customer is changed before the sign-in. The tests then go through refusals and lost
 * answers, and count what reached the bank so that no step is sent once too often. The first also
 * checks that the card's data stay out of storage, the console and the recorded calls.
 */
import type { Page } from '@playwright/test';
import { expect, type Phone, test } from './journey';

const EXPIRED = { certExpires: '2025-01-05', issueDate: '2015-01-05' };

/** What lies at the phone, and whether its NFC is on. */
const hold = (page: Page, things: { chip?: string; nfc?: string }) =>
  page.evaluate((all) => {
    for (const [name, value] of Object.entries(all)) localStorage.setItem(`phone.${name}`, value);
  }, things);

/** Two presses within a second count as one. */
const readCard = async (phone: Phone) => {
  await phone.sees('Chụp mặt trước của thẻ để mở khoá chip');
  await phone.press('Bắt đầu');
};

const choosePin = async (phone: Phone) => {
  await phone.sees('Chọn mã PIN');
  await phone.typePin('2580');
  await phone.sees('Nhập lại mã PIN');
  await phone.typePin('2580');
};

test('an expired identity card is renewed at the bank by its chip, and only by the customer’s own', async ({
  phone,
  bank,
}) => {
  const { page } = phone;
  const said: string[] = [];
  // Listening begins before the app opens, so the first messages are caught too.
  page.on('console', (message) => said.push(message.text()));
  await bank.change('thuha', EXPIRED);
  await phone.opens('HomeScreen', { as: 'thuha' });
  await phone.press('Cập nhật ngay');
  await phone.sees('Vì sao cần cập nhật?');

  await hold(page, { nfc: 'off', chip: 'minhquan' });
  await phone.press('Bắt đầu');
  await phone.press('Mở cài đặt NFC');
  // The customer goes to the settings and comes back, and the reading goes on from there.
  await phone.leavesFor(1);
  await readCard(phone);
  // The chip held here is another customer's, so the bank must refuse it although it was read
  // without trouble.
  await phone.sees('Thẻ căn cước này không khớp với thông tin của Quý khách tại ngân hàng.');
  await phone.press('Về trang chủ');

  await phone.goesTo('Cài đặt');
  await phone.press('Thông tin khách hàng');
  await phone.sees('05/01/2025');
  await phone.press('Cập nhật');
  await phone.press('Bắt đầu');
  await hold(page, { chip: '5014' });
  await readCard(phone);
  // The number of the fault has to stand in the message, where the customer can pass it on.
  await phone.sees(/^Chưa đọc được chip.*5014/);
  await hold(page, { chip: '' });
  await readCard(phone);

  await phone.sees('NGUYỄN THU HÀ');
  // Only requests with an id in the body count. The first of these is skipped and the second kept.
  const [, card] = await bank.received('biometricsCollection').then((all) => all.filter(({ body }) => body.id));
  // Each value needs at least one character. This also fails if there was no second request, so
  // the search for the encrypted data below has something real to look for.
  expect(card?.body).toMatchObject({ encryptedData: expect.stringMatching(/./), deviceId: expect.stringMatching(/./) });
  // The answer is lost on the way; asked again, the bank says the same.
  await bank.next({ id: 'biometricsCollectionConfirm', after: true, http: 502 });
  await phone.press('Tiếp tục');
  await phone.press('Tiếp tục');
  await phone.sees('Cập nhật thành công');
  await phone.press('Về trang chủ');
  await phone.sees('Số dư tài khoản');
  await phone.goesTo('Cài đặt');
  await phone.sees('Đã xác thực sinh trắc học');

  const left = await page.evaluate(() => {
    const { door } = globalThis as unknown as { door: { recorded: () => { call: string }[] } };
    // Stored entries and recorded calls become one text to search. The login call is left out of
    // it.
    return JSON.stringify([Object.entries(localStorage), door.recorded().filter(({ call }) => call !== 'login')]);
  });
  for (const secret of ['091191000001', String(card?.body.encryptedData)])
    expect(left + said.join()).not.toContain(secret);
});

test('a first sign-in that wants new papers and a face goes on where it was left', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  await bank.change('thuha', { ...EXPIRED, firstLoginSteps: ['IDENTITY', 'FACE_AUTHEN'] });
  await phone.asksForCode(customer);
  await phone.typeCode(customer);
  await phone.sees('Vì sao cần cập nhật?');
  // Leaving here and signing in again must lead back to the same step, not past it to the home.
  await phone.press('Thoát');
  await phone.fillsIn(customer);
  await phone.typeCode(customer);
  await phone.press('Bắt đầu');
  await readCard(phone);
  await phone.sees('NGUYỄN THU HÀ');
  // This refusal sends the customer back to the start of the reading, so the card has to be read a
  // second time.
  await bank.next({ id: 'biometricsCollectionConfirm', answer: { status: 400, code: 'OB-025' } });
  await phone.press('Tiếp tục');
  await phone.press('Thực hiện lại');
  await phone.sees('Vì sao cần cập nhật?');
  await phone.press('Tiếp tục');
  await readCard(phone);
  await phone.sees('NGUYỄN THU HÀ');
  // The face check does not start. The bank has the card by then, and is not told of it again.
  await bank.next({ id: 'initFaceAuth', answer: { status: 200, data: { authVerificationId: '' } } });
  await phone.press('Tiếp tục');
  await phone.press('Tiếp tục');
  await phone.press('Bắt đầu chụp');
  // One confirmation was refused and one accepted. A third would mean that the failed start of the
  // face check had sent the card again.
  expect(await bank.received('biometricsCollectionConfirm')).toHaveLength(2);
  await choosePin(phone);
  await phone.sees('Kích hoạt thành công');
  await phone.press('Tiếp tục');
  await phone.sees('Số dư tài khoản');
  // After a restart the finished steps must not be asked for again.
  await phone.page.goto('/');
  await phone.sees('Số dư tài khoản');
});

test('a first sign-in asks only for the face where the bank has the papers already', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  // The same steps as above but without the expired dates, so the identity step is passed over and
  // the face comes first.
  await bank.change('thuha', { firstLoginSteps: ['IDENTITY', 'FACE_AUTHEN'] });
  await phone.asksForCode(customer);
  await phone.typeCode(customer);
  await phone.press('Bắt đầu chụp');
  await choosePin(phone);
  await phone.skipsGuide();
  await phone.sees('Số dư tài khoản');
});
