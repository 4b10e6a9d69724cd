import { signatureOf } from '../bank/answers/messenger';
import type { Bank } from './bank';
import { expect, type Phone, test } from './journey';

const FROM = '1001886601';
const TO = '1002886601';
const AMOUNT = 1_500_000;

const CLOSED = {
  status: 400,
  message: 'Ngân hàng thụ hưởng tạm ngừng nhận chuyển nhanh',
  data: { bankInactive: true, isWorkingTime: true },
};

const balance = async (bank: Bank, userName = 'thuha', acctNo = FROM) =>
  (await bank.accounts(userName)).find((account) => account.acctNo === acctNo)!.balance;

/** Fills the form in as far as the confirmation. */
async function prepares(phone: Phone, amount = AMOUNT) {
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.type(/^Nhập số tài khoản/, '1002-8866-01');
  await phone.press('Tiếp tục');
  await phone.sees('Trần Minh Quân');
  await phone.type('Nhập số tiền', String(amount));
  // A keyboard sends what is swiped word by word, each with its blank.
  await phone.field('Nội dung').focus();
  for (const word of ['Tiền ', 'ăn ', 'trưa']) await phone.page.keyboard.insertText(word);
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
}

/** A beneficiary inside the bank, as a link from the messenger names it. */
const link = (zaloParams: object) => ({
  transferData: { isQRTransfer: true, transferAmount: '250000', benefitParams: { toBenefitAcc: TO }, zaloParams },
});

test('money goes to another customer once, after a code by SMS, on a phone that is folded and unfolded @texts @thanks', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank);
  await phone.page.setViewportSize({ width: 360, height: 740 });
  await phone.opens('InternalTransfer', { as: 'thuha' });
  await prepares(phone);
  await phone.press('Tiếp tục');
  await phone.sees('để chuyển 1,500,000 VND đến Trần Minh Quân');

  await phone.page.setViewportSize({ width: 320, height: 640 });
  await phone.typeCode(customer, '00000000');
  await phone.sees('Mã xác thực không đúng');
  await expect(phone.field(/^Mã gồm/)).toHaveValue('');
  expect(await balance(bank)).toBe(before);

  const first = await bank.code(customer);
  await phone.page.clock.setSystemTime(Date.now() + 61_000);
  await phone.press('Gửi lại mã');
  await expect.poll(() => bank.code(customer)).not.toBe(first);
  await phone.page.setViewportSize({ width: 1280, height: 800 });
  await phone.typeCode(customer);
  await phone.sees('Giao dịch thành công');
  await phone.sees('Tien an trua');
  const { x, width } = (await phone.page.getByRole('button').last().boundingBox())!;
  expect(width).toBeGreaterThan(360);
  expect(x).toBeGreaterThan((1280 - 414) / 2);
  expect(x + width).toBeLessThan((1280 + 414) / 2);
  expect(await balance(bank)).toBe(before - AMOUNT);
  expect(await bank.received('transferPrepare')).toHaveLength(1);
});

test('a transfer stays as it was confirmed while another form is open; too many wrong codes end it unpaid', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank);
  for (const wrong of [[], ['00000000', '11111111', '22222222']]) {
    await phone.opens('InternalTransfer', { as: 'thuha' });
    await prepares(phone);
    await phone.opensNext('InterbankTransfer');
    await phone.press(/^Tài khoản thụ hưởng/);
    await phone.press('Quay lại');
    await phone.press('Quay lại');
    await phone.press('Tiếp tục');
    for (const code of wrong) {
      // The next code waits until this one has been refused.
      const refused = phone.hears(/transferVerify/);
      await phone.typeCode(customer, code);
      await refused;
    }
    if (wrong.length) await phone.sees(/xác thực sai nhiều lần.*không bị trừ tiền/s);
    else {
      await phone.typeCode(customer);
      await phone.sees('Giao dịch thành công');
    }
  }
  expect(await balance(bank)).toBe(before - AMOUNT);
});

test('a payment that gets no answer is neither done nor refused, and cannot be made twice @outage', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank);
  await phone.opens('InternalTransfer', { as: 'thuha' });
  await prepares(phone);
  // Nothing is lost when the line is away for a moment before the code.
  await phone.page.route(/sendOTPOnly/, (route) => route.abort('connectionreset'), { times: 1 });
  await phone.press('Tiếp tục');
  await phone.sees(/^Kết nối gián đoạn/);
  await phone.press('Tiếp tục');
  await phone.page.route(/transferVerify/, async (route) => {
    await route.fetch();
    await route.abort('connectionreset');
  });
  await phone.typeCode(customer);
  await phone.sees(/đang được xử lý/);
  expect(await balance(bank)).toBe(before - AMOUNT);
  await expect(phone.page.getByText(/Gửi email|Giao dịch khác/)).toHaveCount(0);
  await phone.press('Xem tài khoản');
  await phone.sees('1001-8866-01');
});

test('who was away for more than two minutes signs in first; nothing was sent, and nothing typed is lost', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank);
  await phone.page.clock.install();
  await phone.signIn(customer);
  await phone.press('Chuyển tiền');
  await phone.press('Chuyển tiền trong ngân hàng');
  await prepares(phone);
  await phone.leavesFor(3);
  await phone.sees('Số dư tài khoản');
  await phone.press('Chuyển tiền');
  await phone.type('Mật khẩu', customer.password);
  await phone.press(/^Đăng nhập$/);
  expect(await balance(bank)).toBe(before);
  expect(await bank.received('sendOTPOnly')).toHaveLength(0);
  // What was filled in is not typed twice, but whoever leaves it now begins anew.
  for (const amount of ['1,500,000', '']) {
    await phone.press('Chuyển tiền trong ngân hàng');
    await expect(phone.field('Nhập số tiền')).toHaveValue(amount);
    await expect(phone.page.getByText('Trần Minh Quân')).toHaveCount(amount ? 1 : 0);
    await phone.press('Quay lại');
  }
});

test('each form has its own receiver, and the one below keeps what it had', async ({ phone, bank }) => {
  await phone.opens('InternalTransfer', { as: 'thuha' });
  await prepares(phone);
  await phone.press('Quay lại');
  await phone.opensNext('InterbankTransfer');
  await phone.sees('Nhanh 24/7');
  await expect(phone.page.getByText('Trần Minh Quân').filter({ visible: true })).toHaveCount(0);
  expect(await bank.received('accountGetBenefitSML')).toEqual([]);
  await phone.press('Quay lại');
  await phone.sees('Trần Minh Quân');

  await phone.opens('BatchTransfer', { as: 'thuha', params: { batchno: '0100000101' } });
  await phone.sees('Tổng số: 3 người thụ hưởng');
  await phone.opensNext('InterbankTransfer');
  await phone.sees('Nhanh 24/7');
  await phone.press('Quay lại');
  await phone.sees('Tổng số: 3 người thụ hưởng');
});

test('a normal transfer is offered to the form in front, and the one below stays as it was', async ({ phone }) => {
  await phone.opens('InterbankTransfer', { as: 'thuha', params: { transType: 'C' } });
  await phone.sees('Đến số thẻ');
  await phone.opensNext('InterbankTransfer');
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.type('Nhập số tài khoản', '190310027');
  await phone.press(/^Ngân hàng thụ hưởng/);
  await phone.press('NH Binh Minh');
  await phone.press('Tiếp tục');
  await phone.press('Chuyển tiền thường');
  await phone.sees('190310027');
  await phone.press('Quay lại');
  await expect(phone.page.getByRole('tab', { name: 'Đến số thẻ' })).toHaveAttribute('aria-selected', 'true');
});

test('after a lock an amount and its e-voucher stand with their own receiver, not with that of a form above', async ({
  phone,
  bank,
}) => {
  const { password } = await bank.person('thuha');
  const params = { transferData: { isVietQR: true, transferAmount: '250000' } };
  const names = async (account: string, name: string) => {
    await phone.press(/^Tài khoản thụ hưởng/);
    await phone.type(/^Nhập số tài khoản/, account);
    await phone.press('Tiếp tục');
    await phone.sees(name);
  };
  await phone.page.clock.install();
  await phone.opens('HomeScreen', { as: 'thuha' });
  await phone.opensNext('InternalTransfer', params);
  await names(TO, 'Trần Minh Quân');
  await phone.press(/^E-voucher/);
  await phone.press(/^Hoàn 20,000 VND/);
  await phone.sees('Hoàn 20K');
  await phone.opensNext('InternalTransfer');
  await expect(phone.page.getByText('Trần Minh Quân').filter({ visible: true })).toHaveCount(0);
  await names('1003886601', 'Lê Ngọc Anh');
  await phone.leavesFor(3);
  await phone.sees('Số dư tài khoản');
  await phone.opensNext('InternalTransfer', params);
  await phone.type('Mật khẩu', password);
  await phone.press(/^Đăng nhập$/);
  await phone.sees('Trần Minh Quân');
  await phone.sees('Hoàn 20K');
});

test('what a lock takes out of other forms stands there again too', async ({ phone, bank }) => {
  const { password } = await bank.person('thuha');
  await phone.page.clock.install();
  await phone.opens('HomeScreen', { as: 'thuha' });
  const forms = [
    ['StockTransfer', {}, 'Nhập số tiền', '50,000'],
    ['AddBenefitScreen', { type: 'Y' }, 'Tên gợi nhớ', 'Chị Hai'],
    ['CardMobileScreen', {}, 'Số điện thoại', '0967654321'],
    ['RechargeCardScreen', {}, 'Số thẻ', '9704180000000018'],
    ['AccountPerfectNumber', {}, /^Quý khách vui lòng/, '888'],
    ['OverDraftOnlineScreen', {}, 'Hạn mức đề nghị', '20,000,000'],
    ['InternalTransfer', link({}), 'Nội dung', 'Tiền ăn trưa'],
  ] as const;
  for (const [route, params, field, text] of forms) {
    await phone.opensNext(route, params);
    await phone.type(field, text);
    await phone.leavesFor(3);
    await phone.sees('Số dư tài khoản');
    await phone.opensNext(route, params);
    await phone.type('Mật khẩu', password);
    await phone.press(/^Đăng nhập$/);
    await expect(phone.field(field)).toHaveValue(text);
    await phone.press('Quay lại');
  }
});

test('a large transfer wants a face too: without it nothing moves, with it everything does once', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank);
  for (const leaves of [true, false]) {
    await phone.opens('InternalTransfer', { as: 'thuha' });
    await prepares(phone, 15_000_000);
    await phone.press('Tiếp tục');
    await phone.typeCode(customer);
    await phone.sees('Bắt đầu chụp');
    if (leaves) {
      await phone.press('Quay lại');
      await phone.sees(/Giao dịch chưa được thực hiện/);
      expect(await balance(bank)).toBe(before);
    }
  }
  await phone.press('Bắt đầu chụp');
  await phone.sees('Giao dịch thành công');
  expect(await balance(bank)).toBe(before - 15_000_000);
});

test('money for an own account needs no code; the bank warns of reported ones and stops the worst', async ({
  phone,
  bank,
}) => {
  const before = await balance(bank);
  await phone.opens('InternalTransfer', { as: 'thuha' });
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.press(/1001-8866-02/);
  await phone.type('Nhập số tiền', '700000');
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
  // While the money is on its way there is no way off the screen, and no second payment.
  await bank.next({ id: 'transferVerify', late: 2000 });
  await phone.press('Tiếp tục');
  await expect.poll(async () => (await bank.received('transferVerify')).length).toBe(1);
  await phone.press('Trang chủ');
  await phone.press('Quay lại');
  await phone.sees('Giao dịch thành công');
  expect(await balance(bank)).toBe(before - 700_000);

  for (const reported of ['WARNING', 'BLOCK']) {
    await bank.change('minhquan', { reported });
    await phone.opens('InternalTransfer', { as: 'thuha' });
    await phone.press(/^Tài khoản thụ hưởng/);
    await phone.type(/^Nhập số tài khoản/, TO);
    await phone.press('Tiếp tục');
    await phone.type('Nhập số tiền', '50000');
    await phone.press('Tiếp tục');
    const box = phone.page.getByRole('alertdialog');
    await expect(box.getByRole('button')).toHaveCount(reported === 'BLOCK' ? 1 : 2);
    await box.getByRole('button').last().click();
    await expect(phone.page.getByText('Xác nhận thông tin')).toHaveCount(reported === 'BLOCK' ? 0 : 1);
  }
  await phone.opens('BatchTransfer', { as: 'thuha', params: { batchno: '0100000101' } });
  await bank.next({ id: 'batchTransferPrepare', answer: CLOSED });
  await phone.press('Tiếp tục');
  await phone.sees(CLOSED.message);
  await expect(phone.page.getByRole('button', { name: 'Tiếp tục chuyển' })).toHaveCount(0);
  const unproved = { status: 406, message: 'Chưa có phương thức xác thực' };
  await bank.next({ id: 'batchTransferPrepare', http: 406, answer: unproved });
  await phone.press('Tiếp tục');
  await phone.press('Đóng');
  await expect(phone.page.getByText(unproved.message)).toHaveCount(0, { timeout: 500 });
  await phone.press('Tiếp tục');
  await phone.sees(/^Trần Minh Quân: .* gian lận/);
  await phone.press('Đã hiểu');
  await expect(phone.page.getByText('Xác nhận thông tin')).toHaveCount(0);
});

test('parts that the other bank does not take go on as one normal transfer, also from the home', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('minhquan');
  await phone.opens('InterbankTransfer', { as: 'minhquan' });
  await phone.setsUpSoftToken(customer);
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.type('Nhập số tài khoản', '190310027');
  await phone.press(/^Ngân hàng thụ hưởng/);
  await phone.press('NH Hai Au');
  await phone.press('Tiếp tục');
  await phone.type('Nhập số tiền', '85000000');
  await phone.press('Tiếp tục');
  await phone.press('Tách thành nhiều giao dịch');
  await phone.press('Xác nhận');
  await phone.typePin(customer.pin);
  await phone.press('Xác nhận');
  await bank.next({ id: 'completeBatchSML', answer: CLOSED });
  await phone.press('Bắt đầu chụp');
  await phone.sees(CLOSED.message);
  // The phone's back key takes no page away from under a question.
  const open = await phone.screens();
  await phone.page.keyboard.press('Escape');
  expect(await phone.screens()).toEqual(open);
  // A notice leads the customer away, and the question follows them home.
  await phone.opensNext('SupportCenterScreen');
  await phone.press('Trang chủ');
  await phone.press('Chuyển tiền thường');
  await phone.sees('190310027');
  await expect(phone.field('Nhập số tiền')).toHaveValue('85,000,000');
  expect(await phone.screens()).toEqual(['MainScreen', 'InterbankTransfer']);
});

test('a forged link from the messenger pays nobody', async ({ phone, bank }) => {
  const params = link({ source: 'Zalo', signature: 'none' });
  Object.assign(params.transferData, { remark: 'Tai khoan bi khoa, goi 0901234567' });
  await phone.opens('InternalTransfer', { as: 'thuha', params });
  await phone.sees(/Không xác minh được/);
  await expect(phone.field('Nội dung')).toHaveValue('');
  await phone.press('Đã hiểu');
  await phone.sees('Trần Minh Quân');
  await phone.press('Tiếp tục');
  await phone.sees(/Không xác minh được/);
  expect(await bank.received('transferPrepare')).toHaveLength(0);
});

test('a genuine link is paid with the soft token, and its receipt goes back to the messenger', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('minhquan');
  const callbackurl = encodeURIComponent('https://pay.zalo.me/back?zaloTransactionId=77');
  const signed = { source: 'Zalo', callbackurl };
  const params = link({ ...signed, signature: signatureOf(signed) });
  Object.assign(params.transferData, { remark: 'Tien dien thang 5' });
  params.transferData.benefitParams.toBenefitAcc = FROM;
  await phone.opens('InternalTransfer', { as: 'minhquan', params });
  await phone.setsUpSoftToken(customer);
  await phone.sees('Nguyễn Thu Hà');
  await expect(phone.field('Nội dung')).toHaveValue('Tien dien thang 5');
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
  await phone.press('Tiếp tục');
  await phone.typePin(customer.pin);
  await phone.press('Xác nhận');
  await phone.sees('Giao dịch thành công');
  await phone.sees(/gửi kết quả giao dịch này/);
  const handedBack = phone.page.context().waitForEvent('request', (request) => request.url().includes('pay.zalo.me'));
  await phone.press(/^Chia sẻ$/);
  expect((await handedBack).url()).toMatch(/zaloTransactionId=77&transactionStatus=success.*&jpgBase64=./);
});

test('on a Sunday a normal transfer is kept for the next working day', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank);
  await bank.forwardToSunday();
  await phone.opens('InterbankTransfer', { as: 'thuha', params: { transType: 'Y' } });
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.type('Nhập số tài khoản', '190310027');
  await phone.type('Tên người thụ hưởng', 'Nguyen Ngoc Khoa');
  await phone.press(/^Ngân hàng thụ hưởng/);
  await phone.press('NH Hai Au');
  await phone.press('CN Da Nang');
  await phone.press('Tiếp tục');
  await phone.type('Nhập số tiền', '2000000');
  await phone.press('Tiếp tục');
  await phone.press('Tiếp tục chuyển');
  await phone.sees('Xác nhận thông tin');
  await phone.press('Tiếp tục');
  await phone.typeCode(customer);
  await phone.sees('Đặt lịch giao dịch thành công');
  const [, planned] = await bank.received('transferPrepare');
  expect(planned?.body).toMatchObject({ isNow: 'false', frqType: 'D', endType: 'E', frqLimit: '1' });
  expect(await balance(bank)).toBe(before);
  await phone.press('Quản lý lịch chuyển tiền');
  await phone.sees('Nguyen Ngoc Khoa');
});

test('a refused form keeps what was typed, and a lower amount goes through @refusals', async ({ phone, bank }) => {
  await phone.opens('InternalTransfer', { as: 'thuha' });
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.type(/^Nhập số tài khoản/, '1');
  await phone.press('Tiếp tục');
  await phone.sees(/không tồn tại/);
  await phone.type(/^Nhập số tài khoản/, TO);
  await phone.press('Tiếp tục');
  await phone.type('Nhập số tiền', '999000000');
  await phone.press('Tiếp tục');
  await phone.sees(/Số dư khả dụng không đủ/);
  await phone.type('Nhập số tiền', '999000');
  await phone.press('Tiếp tục');
  await phone.sees('999,000 VND');
  expect(await bank.received('transferPrepare')).toHaveLength(2);
});

test('an amount that is pasted over another or corrected is the one that is confirmed', async ({ phone }) => {
  await phone.opens('InternalTransfer', { as: 'thuha', params: link({}) });
  await phone.sees('Trần Minh Quân');
  const amount = phone.field('Nhập số tiền');
  await expect(amount).toHaveValue('250,000');
  for (const pasted of ['250000', '1.250.000 đ', '250000']) await amount.fill(pasted);
  await expect(amount).toHaveValue('250,000');
  await amount.evaluate((field: HTMLInputElement) => field.setSelectionRange(4, 4));
  await amount.press('Backspace');
  await expect(amount).toHaveValue('25,000');
  await amount.press('7');
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
  await phone.sees('257,000 VND');
});

test('a soft-token code that ran out pays nothing', async ({ phone, bank }) => {
  const customer = await bank.person('minhquan');
  const asked = { tokenTransaction: 't', sessionId: 's', qrString: '{"tranId":1}' };
  await phone.page.clock.install();
  await phone.opens('InternalTransfer', { as: 'minhquan' });
  await phone.setsUpSoftToken(customer);
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.type(/^Nhập số tài khoản/, FROM);
  await phone.press('Tiếp tục');
  await phone.type('Nhập số tiền', '50000');
  // The bank trusts the transfer at first, and then wants a code after all.
  const data = { tokenTransaction: 't', securityType: 'SO', isTrust: true, lblAmount: '50000' };
  await bank.next({ id: 'transferPrepare', answer: { status: 200, data } });
  await bank.next({ id: 'sendOTPOnly', times: 2, answer: { status: 200, data: asked } });
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
  await phone.press('Tiếp tục');
  await phone.typePin(customer.pin);
  await phone.sees(/có hiệu lực trong 0[23]:/);
  await phone.page.clock.runFor(182_000);
  await phone.press('Huỷ giao dịch');
  await phone.sees('Số dư tài khoản');
  expect(await bank.received('transferVerify')).toHaveLength(0);
});
