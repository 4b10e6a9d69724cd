import type { Bank } from './bank';
import { expect, type Phone, test } from './journey';
import { asksAnew } from './newCode';

const MAIN = '1001886601';
const balance = async (bank: Bank, userName = 'thuha') => (await bank.accounts(userName))[0]!.balance;
const button = ({ page }: Phone, name: string) => page.getByRole('button', { name }).last();
const accepts = (phone: Phone) => phone.page.getByRole('checkbox').last().click();

/** From the menu to the list of cards for the main account. */
async function choosesAccount(phone: Phone) {
  await phone.opens('CreditScreen', { as: 'thuha' });
  await phone.press('Mở thẻ, phát hành lại thẻ');
  await phone.press('Mở thẻ ghi nợ');
  await phone.page.getByRole('radio', { name: /^1001-8866-01/ }).click();
  await phone.sees('Visa Debit');
}

/** The Mastercard costs 50,000 VND. */
async function ordersMastercard(phone: Phone) {
  await choosesAccount(phone);
  await phone.page.getByLabel('Mastercard Debit').scrollIntoViewIfNeeded();
  await phone.sees('50,000 VND');
  await phone.press('Mở thẻ này');
  await expect(phone.field('Tên in trên thẻ')).toHaveValue('NGUYEN THU HA');
  await phone.type('Câu hỏi bảo mật', 'hoa sen ');
  await phone.sees(/không có ở đầu hay cuối/);
  await phone.type('Câu hỏi bảo mật', 'hoa sen');
  await phone.page.getByRole('switch', { name: 'Tự động kích hoạt' }).click();
  await accepts(phone);
  await phone.press('Tiếp tục');
  await phone.sees('HOA SEN');
  await phone.sees('Phí phát hành: 50,000 VND');
  await phone.press('Xác nhận');
}

const cardsOf = async (phone: Phone, name: string) => {
  await phone.sees('Dịch vụ thẻ');
  return phone.page.getByRole('button', { name: new RegExp(`^${name}`) });
};

test('an international debit card is ordered as it is shown, and works at once', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank);
  await ordersMastercard(phone);
  await phone.typeCode(customer, '00000000');
  await phone.sees('Chưa mở được thẻ');
  await phone.sees(/Mã xác thực không đúng/);
  await phone.press('Thử lại');
  await phone.press('Xác nhận');
  await phone.typeCode(customer);
  await phone.sees('Phát hành thẻ thành công');
  expect(await balance(bank)).toBe(before - 50_000);
  const [order] = await bank.received('prepareCardDebit');
  expect(order!.body).toMatchObject({ cardCode: 'MDEBIT1', paymentAccount: MAIN, fullName: 'NGUYEN THU HA' });

  await phone.press('Xem thẻ của tôi');
  await phone.sees('Mastercard Debit');
  await phone.sees('Đang hoạt động');
  // What proves on the telephone who the customer is stays between the two of them.
  const told = await phone.page.evaluate(() => {
    const { door } = globalThis as unknown as { door: { recorded: () => unknown } };
    return JSON.stringify([Object.entries(localStorage), door.recorded()]);
  });
  expect(told).not.toContain('HOA SEN');
});

test('an order whose answer is lost leads to the cards, and never to another order', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank);
  await ordersMastercard(phone);
  await phone.page.route(/completeCardDebit/, async (route) => {
    await route.fetch();
    await route.abort('connectionreset');
  });
  await phone.typeCode(customer);
  await phone.sees(/đang được xử lý/);
  await expect(button(phone, 'Thử lại')).toHaveCount(0);
  await phone.press('Xem thẻ của tôi');
  await expect(await cardsOf(phone, 'Mastercard Debit')).toHaveCount(1);
  expect(await bank.received('completeCardDebit')).toHaveLength(1);
  expect(await balance(bank)).toBe(before - 50_000);
});

test('only the bank’s own word stops a customer from another debit card', async ({ phone, bank }) => {
  for (const http of [404, 500]) {
    await bank.next({ id: 'validateOpenDebitCard', http, answer: { status: http } });
    await choosesAccount(phone);
  }
  await phone.opens('OpenOnlineCardScreen', { as: 'thuha' });
  await bank.next({ id: 'validateOpenDebitCard', answer: { status: 400, code: 'DC-001' } });
  await phone.press('Mở thẻ ghi nợ');
  await phone.sees('Đã đủ số thẻ');
  await phone.press('Đóng');
  await bank.next({ id: 'validateOpenDebitCard', answer: { status: 400, message: 'Giấy tờ đã hết hạn' } });
  await phone.press('Mở thẻ ghi nợ');
  await phone.sees('Giấy tờ đã hết hạn');
  await expect(phone.page.getByText('Đã đủ số thẻ')).toHaveCount(0);
});

test('a newcomer gets a first card for the account that was just opened', async ({ phone, bank }) => {
  const customer = await bank.person('khanhlinh');
  const params = { account: { acctNo: '1005886601' }, fromOpenAccount: true };
  await phone.opens('CardListDebit', { as: 'khanhlinh', params });
  await phone.press('Mở thẻ này');
  await phone.sees('1005-8866-01 - Tài khoản thanh toán');
  await expect(phone.field('Mã nhân viên giới thiệu')).toHaveValue('NV00682');
  await phone.type('Câu hỏi bảo mật', 'HOA SEN');
  await accepts(phone);
  await phone.press('Tiếp tục');
  await phone.press('Xác nhận');
  await phone.sees(/Nhập mã xác thực/);
  await asksAnew(phone, bank, customer);
  await phone.typeCode(customer);
  await phone.sees(/kích hoạt thẻ trước khi sử dụng/);
  await phone.press('Kích hoạt thẻ');
  await phone.sees('Visa Debit');
  await phone.sees('Chưa kích hoạt');
});

test('a card for use at home asks for no second answer to a question that has one', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const params = { account: { acctNo: MAIN } };
  for (const isFirst of [true, false]) {
    await phone.opens('DetailCardDebit', { as: 'thuha', params });
    await phone.press('Mở thẻ này');
    await expect(phone.field('Tên in trên thẻ')).toHaveValue('NGUYEN THU HA');
    if (isFirst) {
      await phone.type('Câu hỏi bảo mật', 'HOA SEN');
      const read = phone.page.waitForResponse(/dieu-khoan-the-ghi-no/);
      await phone.page.getByRole('link', { name: 'điều khoản và điều kiện' }).click();
      expect((await read).headers()['content-type']).toBe('application/pdf');
      await phone.press('Quay lại');
    }
    await accepts(phone);
    await phone.press('Tiếp tục');
    await phone.press('Xác nhận');
    await phone.typeCode(customer);
    await phone.sees('Thẻ đã sẵn sàng để thanh toán trực tuyến.');
  }
  const [, second] = await bank.received('prepareCardDebit');
  expect(second!.body).toMatchObject({ cardCode: 'CARD_DUVA_VCCS', secretAnswer: '' });
});

async function picksBranch(phone: Phone, branch = 'Phòng giao dịch Sơn Trà 2') {
  await phone.press('Nơi nhận thẻ');
  await phone.picks({ 'Tỉnh/Thành phố': 'Đà Nẵng', 'Quận/Huyện': 'Sơn Trà', 'Chi nhánh': branch });
  await phone.press('Tiếp tục');
  await phone.sees(branch);
}

test('a card goes where its own form says, also when another one was looked at meanwhile', async ({ phone }) => {
  await phone.opens('ListCardCredit', { as: 'hoainam' });
  await phone.press('Mở thẻ này');
  await picksBranch(phone);
  await phone.opensNext('ListCardCredit');
  await expect.poll(phone.screens).toHaveLength(4);
  await phone.press('Mở thẻ này');
  await phone.sees('Chọn nơi nhận thẻ');
  await picksBranch(phone, 'Phòng giao dịch Sơn Trà 1');
  await phone.press('Quay lại');
  await phone.press('Quay lại');
  await phone.sees('Phòng giao dịch Sơn Trà 2');
});

test('staff order a credit card for a branch; after a refusal all that was filled in is still there', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('hoainam');
  await phone.opens('SettingScreen', { as: 'hoainam' });
  await phone.press('Mở thẻ tín dụng');
  await phone.sees('Visa Tavro');
  await phone.press('Mở thẻ này');
  await phone.type('Hạn mức mong muốn', '5000000');
  await phone.sees('Hạn mức tối thiểu là 10 triệu VND');
  await phone.type('Hạn mức mong muốn', '45000000');
  await phone.press('Màu thẻ');
  await phone.page.getByRole('radio', { name: 'Xanh dương' }).click();
  await phone.press('Áp dụng');
  await phone.sees('Xanh dương');
  await phone.type('Câu hỏi bảo mật', 'HOA SEN');
  await accepts(phone);
  await phone.press('Tiếp tục');
  await phone.sees('Vui lòng chọn');
  await picksBranch(phone);
  await phone.sees('Phòng giao dịch Sơn Trà 2');
  await phone.press('Tiếp tục');
  await phone.press('Xác nhận');
  await bank.next({ id: 'completeCardCredit', answer: { status: 400, message: 'Hồ sơ cần được kiểm tra thêm' } });
  await phone.typeCode(customer);
  await phone.sees('Hồ sơ cần được kiểm tra thêm');
  await phone.press('Thử lại');
  await phone.sees('45,000,000 VND');
  await phone.press('Xác nhận');
  await phone.typeCode(customer);
  await phone.sees('Phát hành thẻ thành công');
  const orders = await bank.received('prepareCardCredit');
  expect(orders).toHaveLength(2);
  expect(orders[1]!.body).toMatchObject({ address: '222', currentLimit: 45_000_000, cardForm: 'physical' });
  await phone.press('Kích hoạt thẻ');
  await expect(await cardsOf(phone, 'Visa Tavro')).toHaveCount(1);
});

test('an application for a credit card stands a wrong code, and is made once', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  await phone.opens('OpenCardProducts', { as: 'thuha' });
  await phone.sees('Visa Tavro');
  // Without an account nothing can be repaid by itself, and nobody is told that it will be.
  await bank.next({ id: 'creditCardInit', answer: { status: 200, data: { cardCode: 'VTAVRO1', accounts: [] } } });
  await phone.press('Mở thẻ này');
  const repaid = phone.page.getByRole('radio', { name: 'Toàn bộ dư nợ' });
  await repaid.click();
  await phone.sees(/chưa có tài khoản thanh toán/);
  await expect(repaid).not.toBeChecked();
  await phone.press('Quay lại');
  await phone.press('Mở thẻ này');
  await phone.type('Câu hỏi bảo mật', 'HOA SEN');
  await picksBranch(phone);
  await phone.press('Tiếp tục');
  await phone.sees('50,000,000 VND');
  await expect(button(phone, 'Xác nhận')).toBeDisabled();
  await accepts(phone);
  await phone.press('Xác nhận');
  await phone.typeCode(customer, '00000000');
  await phone.sees(/Mã xác thực không đúng/);
  await phone.typeCode(customer);
  await phone.sees('Đã gửi đăng ký mở thẻ');
  expect(await bank.received('creditCardPrepare')).toHaveLength(1);
  await phone.press('Kết thúc');
  await phone.opens('CreditScreen', { as: 'thuha' });
  await expect(await cardsOf(phone, 'Visa Tavro')).toHaveCount(1);
});

test('whoever cannot have a credit card reads why', async ({ phone, bank }) => {
  for (const [errorCode, reason] of [
    ['CARD-0108', 'Quý khách đã có thẻ tín dụng thuộc chương trình này.'],
    ['CARD-0110', /Hạn mức còn lại/],
  ] as const) {
    await bank.next({ id: 'getCreditCardOpening', http: 400, answer: { status: 400, errorCode } });
    await phone.opens('OpenOnlineCardScreen', { as: 'thuha' });
    await phone.press('Mở thẻ tín dụng');
    await phone.sees(reason);
  }
  await phone.opens('ListCardCredit', { as: 'thuha' });
  await phone.sees(/dành cho cán bộ nhân viên/);
  await phone.press('Đóng');
  await expect(phone.page.getByRole('tab').first()).toBeVisible();
});

test('a link to new cards waits for the right password, and leads over the card list', async ({ phone, bank }) => {
  const { password } = await bank.person('thuha');
  await phone.opens('MainScreen', { as: 'thuha' });
  await phone.sees('Số dư tài khoản');
  await phone.leavesFor(3);
  await phone.page.evaluate(() =>
    (globalThis as unknown as { door: { handleDeeplink: (link: string) => void } }).door.handleDeeplink(
      'https://links.bank.example/app/cardopen',
    ),
  );
  await phone.type('Mật khẩu', 'wrong');
  await phone.press(/^Đăng nhập$/);
  await phone.sees('Mật khẩu không đúng');
  await phone.type('Mật khẩu', password);
  await phone.press(/^Đăng nhập$/);
  await phone.press('Phát hành lại thẻ tín dụng');
  await phone.sees('Chọn thẻ cần phát hành lại');
  await phone.sees('World Elite');
  await phone.press('Quay lại');
  await phone.press('Quay lại');
  await phone.sees('Dịch vụ thẻ');
});
