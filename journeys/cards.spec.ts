import type { Bank } from './bank';
import { expect, type Phone, test } from './journey';
import { asksAnew } from './newCode';

const toggle = (phone: Phone) => phone.page.getByRole('switch', { name: 'Khoá thẻ' });
const accept = (phone: Phone) => phone.press('Đồng ý');

async function opensCard(phone: Phone, name = 'World Elite') {
  await phone.opens('CreditScreen', { as: 'thuha' });
  await phone.press(new RegExp(`^${name}`));
  await phone.sees('Chi tiết thẻ');
}

test('a card is locked for a reason, after a right code, and unlocked again @texts @refusals', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  await opensCard(phone);
  await toggle(phone).click();
  await phone.page.getByRole('radio', { name: 'Tạm thời không sử dụng' }).click();
  await phone.press('Khoá thẻ');
  await phone.typeCode(customer, '00000000');
  await phone.sees('Mã xác thực không đúng');
  await phone.typeCode(customer);
  await phone.sees('Thẻ đã được khoá');
  await expect(toggle(phone)).toBeChecked();
  await phone.sees('Thẻ đang khoá');

  await toggle(phone).click();
  await accept(phone);
  await asksAnew(phone, bank, customer);
  await phone.typeCode(customer);
  await phone.sees('Thẻ đã được mở khoá');
  await expect(toggle(phone)).not.toBeChecked();
});

test('a lock that gets no answer is neither done nor refused', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  await opensCard(phone);
  await toggle(phone).click();
  await phone.page.getByRole('radio', { name: 'Thẻ bị mất hoặc thất lạc' }).click();
  await phone.press('Khoá thẻ');
  await phone.page.route(/cardChangeStatus/, async (route) => {
    await route.fetch();
    await route.abort('connectionreset');
  });
  await phone.page.route(/listCardNew/, (route) => route.abort('connectionreset'));
  await phone.typeCode(customer);
  await phone.sees(/Thẻ có thể chưa được khoá/);
  await phone.sees('Gọi tổng đài');
  await phone.press('Đóng');
  // Nobody can say how the card stands, and the app does not claim to.
  await phone.sees('Chưa cập nhật được danh sách thẻ');
  await expect(phone.page.getByText('Đang hoạt động')).toHaveCount(0);
  await expect(toggle(phone)).toHaveCount(0);
  await phone.page.unroute(/listCardNew/);
  await phone.press('Thử lại');
  // It was locked, and one that is lost stays so.
  await phone.sees('Đã bị khoá');
  await toggle(phone).click();
  await phone.sees(/không thể khoá hoặc mở khoá trên ứng dụng/);
});

test('whoever has reported a card lost learns after a lock of the app that it still works, and can call', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  await opensCard(phone);
  await toggle(phone).click();
  await phone.page.getByRole('radio', { name: 'Thẻ bị mất hoặc thất lạc' }).click();
  await phone.press('Khoá thẻ');
  const answer = { status: 400, message: 'Hệ thống thẻ tạm ngưng' };
  await bank.next({ id: 'cardChangeStatus', late: 2000, answer });
  await phone.typeCode(customer);
  await expect.poll(() => bank.received('cardChangeStatus')).toHaveLength(1);
  await phone.leavesFor(3);
  await phone.sees(/Hệ thống thẻ tạm ngưng\s+Thẻ chưa được khoá/);
  await phone.press('Gọi tổng đài');
});

test("a card's number and CVV are shown after a proof, and go with the sheet", async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  await opensCard(phone);
  await phone.press('Xem số thẻ');
  await phone.press('Xác nhận');
  await phone.typeCode(customer);
  const number = phone.page.getByText(/^\d{4} \d{4} \d{4} \d{4}$/);
  await expect(number).toBeVisible();
  await phone.sees('Mã CVV');
  const digits = (await number.textContent())!.replaceAll(' ', '');
  await phone.press('Đóng');
  await expect(number).toHaveCount(0);
  const kept = await phone.page.evaluate(() => {
    const { door } = globalThis as unknown as { door: { recorded: () => unknown } };
    return JSON.stringify([Object.entries(localStorage), door.recorded()]);
  });
  expect(kept).not.toContain(digits);

  await phone.press('Xem số thẻ');
  await phone.press('Xác nhận');
  await phone.typeCode(customer);
  await expect(number).toBeVisible();
  await phone.leavesFor(3);
  await phone.sees('Số dư tài khoản');
  await expect(number).toHaveCount(0);
});

test('the page of a card’s number does not come back after a lock, even where the screens below it do', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  await phone.opens('MainScreen', { as: 'thuha' });
  // Whatever a link has opened stays on the phone when it locks.
  await phone.page.evaluate(() =>
    (globalThis as unknown as { door: { handleDeeplink: (link: string) => void } }).door.handleDeeplink(
      'https://links.bank.example/app/cardmenu',
    ),
  );
  await phone.press(/^World Elite/);
  await phone.press(/Cài đặt/);
  await phone.press('Xem thông tin thẻ');
  await phone.press('Xác nhận');
  await phone.typeCode(customer);
  await phone.sees('Mã CVV');
  await phone.leavesFor(3);
  await phone.type('Mật khẩu', customer.password);
  await phone.press(/^Đăng nhập$/);
  await phone.sees('Trích nợ tự động');
  await expect(phone.page.getByText('Mã CVV')).toHaveCount(0);
});

test('what a proof was asked for comes also when the phone locks meanwhile and the screens stay', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  const unlocks = async () => {
    await phone.leavesFor(3);
    await phone.type('Mật khẩu', customer.password);
    await phone.press(/^Đăng nhập$/);
  };
  await phone.opens('MainScreen', { as: 'thuha' });
  await phone.page.evaluate(() =>
    (globalThis as unknown as { door: { handleDeeplink: (link: string) => void } }).door.handleDeeplink(
      'https://links.bank.example/app/cardmenu',
    ),
  );
  await phone.press(/^World Elite/);
  await phone.press('Xem số thẻ');
  await phone.press('Xác nhận');
  await asksAnew(phone, bank, customer);
  await unlocks();
  await phone.typeCode(customer);
  await phone.sees('Mã CVV');
  await phone.press('Đóng');

  await phone.press('Cài đặt');
  await phone.press('Giao dịch và hạn mức');
  await phone.page.getByRole('switch', { name: 'Thanh toán trực tuyến' }).click();
  await phone.field(/^Mã gồm/).waitFor();
  await unlocks();
  await bank.next({ id: 'completeProcessCardEventV2', answer: { status: 400, message: 'Thẻ đang được cập nhật' } });
  await phone.typeCode(customer);
  await phone.press('Thử lại');
  await phone.typeCode(customer);
  await phone.sees('Đã cập nhật cài đặt của thẻ');
});

const unused = (bank: Bank) =>
  bank.change('thuha', {
    cards: [
      {
        cardId: 'DNEW',
        cardNo: '4364380000001234',
        cardName: 'Visa Debit',
        cardType: 'D',
        productCode: 'VDEBIT1',
        scheme: 'VISA',
        contractNumber: 'DCNEW',
        rbsNumber: '1001886601',
        status: 'INACTIVE',
        type: 'physical',
        cardExpiredDate: '12/29',
        cardDateOpen: '2024-12-02',
      },
    ],
  });

test('a new card is activated, and linked to another account', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  await unused(bank);
  await opensCard(phone, 'Visa Debit');
  await phone.press('Kích hoạt thẻ');
  await accept(phone);
  await asksAnew(phone, bank, customer);
  await phone.typeCode(customer);
  await phone.sees('Thẻ đã được kích hoạt');
  await phone.sees('Đang hoạt động');

  await phone.opens('CreditScreen', { as: 'thuha' });
  await phone.press(/^1001-8866-01/);
  await phone.page.getByRole('radio', { name: /Chi tiêu gia đình/ }).click();
  await phone.typeCode(customer);
  await phone.sees('Liên kết tài khoản thành công');
  await phone.sees('1001-8866-02 - Chi tiêu gia đình');
});

const MAIN = '1001886601';
const balance = async (bank: Bank, acctNo = MAIN) =>
  (await bank.accounts('thuha')).find((account) => account.acctNo === acctNo)!.balance;

test('a card of one’s own is repaid with the amount on the screen, once', async ({ phone, bank }) => {
  const before = await balance(bank);
  await opensCard(phone);
  await phone.press('Trả nợ thẻ');
  await phone.sees('162,000 VND');
  await phone.page.getByRole('radio', { name: /Số tiền khác/ }).click();
  await phone.type('Số tiền khác', '1240000');
  await phone.press('Tiếp tục');
  const question = phone.page.getByText('1,240,000 VND cho thẻ 524394');
  await expect(question).toBeVisible();
  // Nobody pays from a notice that was opened meanwhile.
  await phone.opensNext('NotificationScreen');
  await expect(question).toBeHidden();
  await phone.press('Quay lại');
  await accept(phone);
  await phone.sees('Thanh toán thẻ thành công');
  expect(await balance(bank)).toBe(before - 1_240_000);
  expect(await bank.received('payAPI')).toHaveLength(1);
  await phone.press('Giao dịch khác');
  await phone.press(/^World Elite/);
  await phone.sees('2,000,000 VND');
});

test('whoever repays before their cards have come still finds their own', async ({ phone, bank }) => {
  const repays = () => phone.press(/^Thanh toán thẻ tín dụng/);
  await bank.next({ id: 'listCardNew', late: 1500 });
  await phone.opens('CreditScreen', { as: 'thuha' });
  await repays();
  await phone.sees('162,000 VND');

  // Whose cards could not be loaded may have one all the same; another one can be paid meanwhile.
  await bank.next({ id: 'listCardNew', http: 502, times: 2 });
  await phone.opens('CreditScreen', { as: 'thuha' });
  await repays();
  await phone.press('Nhập số thẻ');
  await expect(phone.field('Số thẻ')).toBeVisible();
  await phone.press('Quay lại');
  await repays();
  await phone.sees('162,000 VND');
});

test('the card of somebody else is named and proved; without an answer nobody is told to pay again', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank);
  await phone.opens('CardService', { as: 'thuha' });
  await phone.type('Số thẻ', '4364380200065678');
  await phone.sees('Trần Minh Quân');
  await phone.type('Số tiền', '500000');
  // The name belongs to the number it was looked up for.
  await phone.type('Số thẻ', '43643802000656');
  await expect(phone.page.getByRole('button', { name: 'Tiếp tục' })).toBeDisabled();
  await phone.type('Số thẻ', '4364380200065678');
  await phone.press('Tiếp tục');
  await phone.typeCode(customer, '00000000');
  await phone.sees('Mã xác thực không đúng');
  expect(await balance(bank)).toBe(before);
  await asksAnew(phone, bank, customer);
  await phone.page.route(/payAPI/i, async (route) => {
    await route.fetch();
    await route.abort('connectionreset');
  });
  await phone.typeCode(customer);
  await phone.sees(/đang được xử lý/);
  expect(await balance(bank)).toBe(before - 500_000);
});

test('a use of a card is limited and switched off, and both are what the bank says', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  await opensCard(phone);
  await phone.press('Cài đặt');
  await phone.press('Giao dịch và hạn mức');
  await phone.press('Cài đặt hạn mức: Rút tiền tại ATM');
  const amount = 'Hạn mức mỗi ngày: Rút tiền tại ATM trong nước';
  await phone.type(amount, '200000000');
  await phone.sees('Hạn mức vượt quá mức tối đa cho phép');
  await phone.type(amount, '3000000');
  await phone.press('Xác nhận');
  await phone.typeCode(customer);
  await phone.sees('Đã cập nhật cài đặt của thẻ');
  await phone.press('Cài đặt hạn mức: Rút tiền tại ATM');
  await expect(phone.field(amount)).toHaveValue('3,000,000');
  await phone.press('Quay lại');

  const online = phone.page.getByRole('switch', { name: 'Thanh toán trực tuyến' });
  await online.click();
  await bank.next({ id: 'completeProcessCardEventV2', answer: { status: 400, message: 'Thẻ đang được cập nhật' } });
  await phone.typeCode(customer);
  // The bank's reason stays, and the same change can be proved anew.
  await phone.sees('Thẻ đang được cập nhật');
  await phone.press('Thử lại');
  await phone.page.route(/initProcessCardEvent/, (route) => route.abort('connectionreset'));
  await phone.typeCode(customer);
  // What the bank said before the change says nothing of now.
  await phone.sees('Chưa tải được hạn mức của thẻ');
  await expect(online).toHaveCount(0);
  await phone.page.unroute(/initProcessCardEvent/);
  await phone.press('Thử lại');
  await expect(online).not.toBeChecked();
});

test('a card gets a new PIN that nobody on the way can read, and repays itself from now on', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  await opensCard(phone);
  await phone.press('Cài đặt');
  await phone.press('Tạo mã PIN thẻ');
  await phone.typePin('1111');
  await phone.sees(/quá dễ đoán/);
  await phone.press('Đóng');
  await phone.typePin('2580');
  await phone.sees('Nhập lại mã PIN mới');
  await phone.typePin('2581');
  await phone.sees(/không khớp/);
  await phone.press('Đóng');
  await phone.typePin('2580');
  await phone.typeCode(customer);
  await phone.sees('Mã PIN mới đã có hiệu lực. Quý khách dùng mã này khi rút tiền và thanh toán.');
  await phone.press('Đóng');
  expect(JSON.stringify((await bank.received('setupPinCard')).map(({ body }) => body.newPin))).not.toContain('2580');
  await phone.sees('Chi tiết thẻ');

  await phone.press('Cài đặt');
  await phone.press('Trích nợ tự động');
  await phone.page.getByRole('radio', { name: 'Toàn bộ dư nợ' }).click();
  // The list that tells of it may come after the customer.
  await bank.next({ id: 'listCardNew', late: 4000, times: 3 });
  await phone.press('Xác nhận');
  await phone.sees('Cập nhật thành công');
  await phone.press('Hoàn thành');
  await phone.press(/^World Elite/);
  await phone.press('Cài đặt');
  await phone.press('Trích nợ tự động');
  await expect(phone.page.getByRole('radio', { name: 'Toàn bộ dư nợ' })).toBeChecked();
  await expect(phone.page.getByRole('button', { name: 'Xác nhận' })).toBeDisabled();
});

test('points become money on the card once, also when the bank does not answer', async ({ phone, bank }) => {
  await opensCard(phone);
  await phone.press('Hoàn tiền');
  // What is bought in one year counts no more in the next.
  const points = await phone.page.getByText(/^5\.00\d\.\d{3} điểm$/).innerText();
  const left = Number(points.replace(/\D/g, '')) - 3_500_000;
  const written = (count: number) => count.toLocaleString('de-DE');
  await phone.page.getByRole('checkbox').click();
  await phone.type('Số điểm muốn đổi', '3500000');
  // Whoever looks something up meanwhile finds the form as it was.
  await phone.goesTo('Lịch sử tích điểm');
  await phone.sees(/^\+\s[\d,]+|^Không có dữ liệu/);
  await phone.page.getByRole('tab', { name: 'Hoàn tiền', exact: true }).click();
  await expect(phone.field('Số điểm muốn đổi')).toHaveValue('3,500,000');
  await phone.page.route(/refundPointCard/, async (route) => {
    await route.fetch();
    await route.abort('connectionreset');
  });
  await phone.press('Đổi điểm');
  await phone.press('Xác nhận');
  await phone.sees(/^Chưa rõ điểm đã được đổi/);
  await phone.press('Đóng');
  await phone.sees(`${written(left)} điểm`);
  await phone.sees(`cần thêm ${written(3_000_000 - left)} điểm`);
  expect(await bank.received('refundPointCard')).toHaveLength(1);
});
