import { QRPay } from '../app/features/qr/qrPay';
import type { Bank } from './bank';
import { expect, type Phone, test } from './journey';

const MAIN = '1001886601';
const balance = async (bank: Bank, acctNo = MAIN, userName = 'thuha') =>
  (await bank.accounts(userName)).find((account) => account.acctNo === acctNo)?.balance;

/** A number as the lists hand it on. */
const number = (accountNo: string, standardAmount = 1_600_000) => ({
  accountNo,
  type: 'VIP',
  fee: { standardAmount, standardTotalAmount: (standardAmount / 10) * 11 },
});
const NUMBER = number('238256868');
const refusal = (code: string, message: string) => ({ status: 400, code, message });

const opensPayment = (phone: Phone, params: object = {}) =>
  phone.opens('QuillaPaymentScreen', {
    as: 'thuha',
    params: { accInfo: NUMBER, productType: 'TK_TU_CHON', ...params },
  });

/** From the payment to the code that the bank sends. */
async function pays(phone: Phone, bank: Bank, button = 'Thanh toán') {
  const customer = await bank.person('thuha');
  const before = await bank.message(customer);
  await phone.press(button);
  await phone.press('Xác nhận');
  await expect.poll(() => bank.message(customer)).not.toBe(before);
}

test('a number with the wished digits is bought at its price, once, and has its picture', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const before = (await balance(bank))!;
  await phone.opens('ProductScreen', { as: 'thuha' });
  await phone.press('Mở tài khoản số đẹp');
  await phone.press('Mở ngay: Tài khoản tự chọn');
  await phone.press('Đến cuối trang');
  await phone.page.getByRole('checkbox', { name: /^Tôi đã đọc/ }).click();
  await phone.page.getByRole('checkbox', { name: /^Tôi đồng ý/ }).click();
  await phone.press('Tiếp tục');
  await phone.type('Nhập 4 - 9 chữ số', '68-68');
  await bank.next({ id: 'quillaGetListAcc', answer: refusal('AC-001', 'Kho số mở cửa từ 8 đến 22 giờ') });
  await phone.press('Tìm');
  await phone.sees('Kho số mở cửa từ 8 đến 22 giờ');
  await phone.press('Thử lại');
  const offer = phone.page.getByRole('radio', { name: '238256868' });
  await offer.waitFor();
  // Another length is asked for with what stands in the field by then, and not at all while it is empty.
  for (const [typed, from, to] of [
    ['', '9 chữ số', '8 chữ số'],
    ['7979', '8 chữ số', '7 chữ số'],
    ['6868', '7 chữ số', '9 chữ số'],
  ] as const) {
    await phone.type('Nhập 4 - 9 chữ số', typed);
    await phone.press(from);
    await phone.page.getByRole('radio', { name: to }).click();
    await phone.press(/^Chọn$/);
    // The list begins anew with its answer, and so do the buttons above it.
    if (typed) await phone.page.getByRole('radio', { name: typed }).first().waitFor();
  }
  await offer.click();
  const asked = (await bank.received('quillaGetListAcc')).filter(({ body }) => Number(body.pageIndex) === 0);
  expect(asked.slice(2).map(({ body }) => `${body.keyword}, ${body.length}`)).toEqual(['7979, 7', '6868, 9']);
  await phone.press('Tiếp tục');
  await phone.sees('1,760,000 VND');
  await pays(phone, bank);
  await phone.typeCode(customer, '00000000');
  await phone.sees('Mã xác thực không đúng');
  await phone.press('Thử lại');
  expect(await balance(bank)).toBe(before);

  await phone.typeCode(customer);
  await phone.sees('Mở tài khoản thành công');
  expect(await balance(bank)).toBe(before - 1_760_000);
  expect(await balance(bank, '238256868')).toBe(0);
  await phone.press('Ảnh số tài khoản');
  await phone.sees('238 256 868');
  await phone.opens('QuillaManagementScreen', { as: 'thuha' });
  await phone.goesTo('Đã mở');
  await phone.sees('238256868');
});

test('a purchase without an answer is charged once, and nothing leads back to its confirmation', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  const before = (await balance(bank))!;
  await opensPayment(phone);
  await pays(phone, bank);
  await phone.page.route(/quillaComplete/, async (route) => {
    await route.fetch();
    await route.abort('connectionreset');
  });
  await phone.typeCode(customer);
  await phone.sees('Yêu cầu đang được xử lý');
  expect(await phone.screens()).toEqual(['MainScreen', 'QuillaPaymentResult']);
  expect(await bank.received('quillaComplete')).toHaveLength(1);
  expect(await balance(bank)).toBe(before - 1_760_000);
  // The number stands there already, and nobody is invited to choose another one.
  await phone.press('Quản lý số đẹp');
  await phone.press('Ảnh số tài khoản');
});

test('who lacks the money keeps the number for a while, and can give it up', async ({ phone, bank }) => {
  await opensPayment(phone, { accInfo: number('238256868', 1_000_000) });
  await phone.press('Thanh toán');
  await phone.sees(/đã thay đổi/);
  await phone.press('Chọn lại');

  await bank.next({ id: 'quillaPrepair', after: true, answer: refusal('AC-039', '') });
  await opensPayment(phone);
  await phone.press('Thanh toán');
  await phone.sees(/Số dư khả dụng không đủ/);
  await phone.press('Thanh toán sau');
  await phone.sees('238256868');
  await phone.sees(/^0[34]:\d\d$/);

  await bank.next({ id: 'unHoldAccount', answer: refusal('AC-099', 'Chưa huỷ được số này') });
  await phone.press('Huỷ giữ số');
  await phone.press('Huỷ giữ số');
  await phone.sees('Chưa huỷ được số này');
  await phone.sees('238256868');
  await phone.press('Huỷ giữ số');
  await phone.press('Huỷ giữ số');
  await phone.sees('Quý khách chưa có số tài khoản nào ở đây');
  await phone.press('Quay lại');
  await phone.sees('Tài khoản ngày sinh');
});

test('anybody pays for a number by its code, and it opens for its owner', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const friend = await bank.person('minhquan');
  const before = (await balance(bank))!;
  await opensPayment(phone);
  await phone.page.getByRole('radio', { name: 'Mã QR' }).click();
  await pays(phone, bank);
  const answer = phone.page.waitForResponse(/quillaGenerateQR/);
  await phone.typeCode(customer);
  const { info } = (await (await answer).json()).data;
  await phone.sees('Số tiền cần thanh toán');
  await phone.sees('1,760,000 VND');

  const { consumer, amount } = new QRPay(info);
  await bank.change('minhquan', { securityTypeMB: 'SM' });
  await phone.opens('InternalTransfer', { as: 'minhquan' });
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.type(/^Nhập số tài khoản/, consumer.bankNumber!);
  await phone.press('Tiếp tục');
  await phone.sees('QZB PHI TAI KHOAN SO DEP');
  await phone.type('Nhập số tiền', amount!);
  await phone.type('Nội dung', 'Tang so dep');
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
  await phone.press('Tiếp tục');
  await phone.typeCode(friend);
  await phone.sees('Giao dịch thành công');

  await phone.opens('QuillaManagementScreen', { as: 'thuha' });
  await phone.goesTo('Đã mở');
  await phone.sees('238256868');
  expect(await balance(bank)).toBe(before);
});

test('a code that could not be made says so, and the number can still be paid from an account', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  await opensPayment(phone);
  await phone.page.getByRole('radio', { name: 'Mã QR' }).click();
  await pays(phone, bank);
  await phone.page.route(/quillaGenerateQR/, (route) => route.abort('connectionreset'));
  await phone.typeCode(customer);
  await phone.sees(/Chưa tạo được mã QR/);
  await phone.press('Quản lý số đẹp');
  await phone.press('Thanh toán');
  await phone.page.getByRole('radio', { name: 'Tài khoản của tôi' }).click();
  await pays(phone, bank);
  await phone.typeCode(customer);
  await phone.sees('Mở tài khoản thành công');
  await expect(phone.page.getByText('Mở tài khoản thành công')).toHaveCount(1);
});

test('a birthday that no solar month has is read rightly, and the purchase says what it was read by', async ({
  phone,
  bank,
}) => {
  await bank.change('thuha', { birthday: '1990-03-26' });
  await phone.opens('QuillaConfirmInfoScreen', { as: 'thuha', params: { interpretationType: 2 } });
  await phone.sees('30/02/1990');
  await phone.press('Tiếp tục');
  await phone.sees('Canh Ngọ');
  expect((await bank.received('quillaInterpretation'))[0]!.body).toMatchObject({
    type: 'TK_TU_VI',
    lunarDate: '30/02/1990',
    solarDate: '26/03/1990',
  });
  await phone.page.getByRole('radio', { name: /VND/ }).first().click();
  await phone.press('Tiếp tục');
  await phone.press('Thanh toán');
  await phone.sees('Tài khoản thanh toán');
  await expect
    .poll(async () => (await bank.received('quillaPrepair'))[0]?.body)
    .toMatchObject({ productType: 'TK_TU_VI', interpretationType: 'Canh Ngọ' });
});

test('another number in the place of one that is gone is of the same kind', async ({ phone, bank }) => {
  await bank.next({ id: 'quillaPrepair', answer: refusal('AC-046', 'Số <b>238256868</b> không còn') });
  // Who had advised the customer has left the bank since.
  const accInfo = { ...NUMBER, officerId: 'NV99999' };
  await opensPayment(phone, { accInfo, productType: 'TK_TU_VI', interpretation: 'Tân Mùi', isRepayment: true });
  await phone.press('Thanh toán');
  await phone.press('Chọn số khác');
  await phone.sees('Số theo tử vi');
  await phone.type('Nhập 4 - 9 chữ số', '7979');
  await phone.press('Tìm');
  await phone.page.getByRole('radio', { name: '7979' }).first().click();
  await phone.press('Tiếp tục');
  await phone.press('Thanh toán');
  await expect
    .poll(async () => (await bank.received('quillaPrepair'))[1]?.body)
    .toMatchObject({ productType: 'TK_TU_VI', interpretationType: 'Tân Mùi' });
});

test('a birthday is a free number for its customer', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank);
  const params = { id: 'TK_MIEN_PHI', title: '', description: '', mysticItems: [], interpretationType: '' };
  await phone.opens('QuillaTNCScreen', { as: 'thuha', params });
  await phone.press('Đến cuối trang');
  for (const box of await phone.page.getByRole('checkbox').all()) await box.click();
  await phone.press('Tiếp tục');
  const offers = phone.page.getByRole('radio');
  const first = (await offers.first().textContent())!;
  await phone.type('Nhập 1 - 2 chữ số', '7');
  await phone.press('Tìm');
  await expect(offers.first()).not.toHaveText(first);
  await phone.type('Nhập 1 - 2 chữ số', '');
  await expect(offers.first()).toHaveText(first);
  await phone.type('Nhập 1 - 2 chữ số', '68');
  await phone.press('Tìm');
  await phone.page.getByRole('radio', { name: '6812041991' }).click();
  await phone.press('Tiếp tục');
  await phone.sees('0 VND');
  await expect(phone.page.getByText('Phương thức thanh toán')).toHaveCount(0);
  await pays(phone, bank, 'Tiếp tục');
  await phone.typeCode(customer);
  await phone.sees('Mở tài khoản thành công');
  expect(await balance(bank)).toBe(before);
  expect(await balance(bank, '6812041991')).toBe(0);
});

/** Chooses a first account, with no home underneath, whatever accounts there are. */
async function choosesFirstAccount(phone: Phone, bank: Bank) {
  await bank.next({ id: 'validateOpenAccount', answer: { status: 200, data: { isAllowed: true } } });
  await phone.opens('PreOpenAccountScreen', { as: 'khanhlinh' });
  await phone.press('Tiếp tục');
  await phone.sees('Số tài khoản theo sở thích');
}

test('a newcomer gets a code for the number, and comes back to the same one', async ({ phone, bank }) => {
  await choosesFirstAccount(phone, bank);
  await bank.next({ id: 'quillaCheckHoldBeautyAccount', http: 401 });
  await phone.press('Mở ngay: Tài khoản tự chọn');
  await phone.type('Mật khẩu', (await bank.person('khanhlinh')).password);
  await phone.press(/^Đăng nhập$/);
  await phone.press('Mở ngay: Tài khoản tự chọn');
  await phone.type('Nhập 4 - 9 chữ số', '6868');
  await phone.press('Tìm');
  await phone.page.getByRole('radio', { name: '238256868' }).click();
  await phone.press('Tiếp tục');
  await phone.sees(/4 giờ/);
  await phone.press('Xác nhận');
  await phone.sees('Số tiền cần thanh toán');

  await choosesFirstAccount(phone, bank);
  await phone.press('Mở ngay: Tài khoản tự chọn');
  await phone.press('Tiếp tục thanh toán');
  await phone.press('Xác nhận');
  await phone.sees('1,760,000 VND');
  await phone.press('Hoàn thành');

  const params = { accInfo: NUMBER, productType: 'TK_TU_CHON' };
  await phone.opens('NtbQuillaInfoPaymentScreen', { as: 'thuha', params });
  await phone.press('Xác nhận');
  await phone.sees(/không còn/);
  expect(await bank.received('quillaNtbGenerateQr')).toHaveLength(2);
});

test('a newcomer opens a birthday number; an opening that hangs can be tried three more times', async ({
  phone,
  bank,
}) => {
  const hangs = refusal('AC-018', 'Hệ thống đang bận');
  await bank.next({ id: 'openBirthdayAccount', after: true, answer: hangs, times: 2 });
  const params = { quillaInit: { dob: '19/07/2003' }, isEkyc: true };
  await phone.opens('QuillaAccByBirthDayScreen', { as: 'khanhlinh', params });
  await phone.page.getByRole('radio', { name: '6819072003' }).click();
  await phone.press('Chọn số này');
  await phone.press('Thử lại');
  await phone.press('Thử lại');
  await phone.sees('Mở tài khoản thành công');
  expect(await balance(bank, '6819072003', 'khanhlinh')).toBe(0);
  expect(await bank.received('openBirthdayAccount')).toHaveLength(3);
});

test('who may not join reads why, and is led on', async ({ phone, bank }) => {
  await bank.change('thuha', { certExpires: '2020-01-01' });
  await phone.opens('ProductScreen', { as: 'thuha' });
  await phone.press('Mở tài khoản số đẹp');
  await phone.sees(/đã hết hạn/);
  await phone.press('Để sau');
  await bank.next({ id: 'quillaValidate', answer: refusal('AC-027', '') });
  await phone.press('Mở tài khoản số đẹp');
  await phone.press('Quản lý số đẹp');
  await phone.sees('Chờ thanh toán');
});
