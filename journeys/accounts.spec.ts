/*
 * Follows a customer through the accounts tab and what it leads to: one account's page, its
 * transactions, its name and its virtual accounts. Answers that should fail or differ are laid
 * ready with `bank.next` before the step that asks for them, and later requests get the bank's
 * ordinary answers again. Several tests also look at what the app sent, or make sure with `absent`
 * that nothing stale or private is on the page.
 */
import { expect, type Phone, test } from './journey';

const MAIN = '1001886601';
const FAMILY = '1001886602';
/**
 * The screens for transactions and virtual accounts show this message itself; renaming shows a
 * general one of its own.
 */
const REFUSED = { status: 400, message: 'Hệ thống đang bận' };

/**
 * Presses one key for each digit. The pattern is anchored so that a 2 does not also match longer
 * texts with a 2 in them, such as a balance.
 */
const typePin = async (phone: Phone, pin: string) => {
  for (const digit of pin) await phone.press(new RegExp(`^${digit}$`));
};
const back = (phone: Phone) => phone.press('Quay lại');
/**
 * Holds at once if the text has not been drawn yet, so first wait for something that shows the
 * screen is there. Hidden elements count as well.
 */
const absent = (phone: Phone, text: string | RegExp) => expect(phone.page.getByText(text)).toHaveCount(0);

test('everything that a customer holds stands on one tab, and leads to its account and its transactions @moments', async ({
  phone,
}) => {
  await phone.opens('AccountScreen', { as: 'thuha' });
  // Payment accounts in dong, dollars apart; the card's available balance; loan; deposits; bond; certificate.
  for (const amount of ['198,850,000 VND', '1,250.75 USD', '46,760,000 VND', '512,000,000 VND', '350,000,000 VND'])
    await phone.sees(amount);
  await phone.sees('Trái phiếu');
  await phone.sees('Chứng chỉ tiền gửi');

  await phone.press(/Chi tiêu gia đình/);
  await phone.sees('1001-8866-02');
  await phone.press('Lịch sử');
  await phone.press(/Chuyen khoan tiet kiem gia dinh/);
  await phone.sees('Chi tiết giao dịch');
  await phone.sees('CONG TY CP HOA SEN');
});

test('a locked session shows and asks for nothing of the accounts until the PIN is right', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  await phone.asksForCode(customer);
  await phone.typeCode(customer);
  // The PIN is chosen and then repeated, with the same digits both times.
  for (const wish of ['Chọn mã PIN', 'Nhập lại mã PIN']) {
    await phone.sees(wish);
    await typePin(phone, '2580');
  }
  await phone.sees('Thiết lập mã PIN thành công');
  // Gathers all requests for deposits, cards, certificates and bonds that the bank has received so
  // far.
  const asked = async () =>
    (await Promise.all(['fdAccountList', 'listCardNew', 'getListCD', 'getBondBalance'].map(bank.received))).flat();
  // Compared as a difference, because the sign-in above may already have asked for some of these.
  const before = (await asked()).length;

  await phone.opens('AccountScreen', { as: 'nobody' });
  await phone.sees('Nhập mã PIN đăng nhập');
  await typePin(phone, '1479');
  await phone.sees('Mã PIN không đúng');
  // A wrong PIN must not send a single one of these requests.
  expect(await asked()).toHaveLength(before);
  await absent(phone, 'Tài khoản thanh toán');

  await typePin(phone, '2580');
  await phone.sees('198,850,000 VND');
});

test('an account whose answers are refused shows its own balance and nothing of the one before', async ({
  phone,
  bank,
}) => {
  // A balance that is easy to recognise, so that it would stand out if it were still shown on the
  // next account.
  await bank.next({ id: 'caSaDetail', answer: { status: 200, data: { accNo: MAIN, duNoGoc: 777_777 } } });
  await phone.opens('AccountScreen', { as: 'thuha' });
  await phone.press(/1001-8866-01/);
  await phone.sees('777,777 VND');
  // The first account's transactions have to be there once, or their absence on the second would
  // prove nothing.
  await phone.sees(/^Tháng /);
  await back(phone);

  // Both refusals must be waiting before the second account is opened, as its balance and its
  // history are asked for separately.
  await bank.next({ id: 'caSaDetail', answer: REFUSED });
  await bank.next({ id: 'historyByAccount', answer: REFUSED });
  await phone.press(/1001-8866-02/);
  await phone.sees('Số dư khả dụng');
  await phone.press('Lịch sử');
  await phone.sees('Hệ thống đang bận');
  await absent(phone, '777,777 VND');
  await absent(phone, /^Tháng /);
  await absent(phone, /^Thanh toan/);

  // Only one refusal was laid ready, so the retry brings this account's own transactions.
  await phone.press('Thử lại');
  await phone.sees('Chuyen khoan tiet kiem gia dinh');

  // A balance that could not be asked for anew says so on the account's own page too.
  await bank.next({ id: 'accountList', http: 504, times: 2 });
  await back(phone);
  const old = 'Chưa cập nhật được thông tin tài khoản';
  await phone.sees(old);
  await phone.press(/1001-8866-02/);
  await phone.sees('Chi tiết tài khoản');
  await phone.press('Thử lại');
  // Counts only what is visible, since the list showed the same words and may still be in the page
  // behind this one.
  await expect(phone.page.getByText(old).filter({ visible: true })).toHaveCount(0);
});

test('transactions are found by kind and amount, and the form remembers what was sought', async ({ phone, bank }) => {
  await phone.opens('PaymentAccountScreen', { as: 'thuha', params: { accNo: MAIN } });
  await phone.press('Lịch sử');
  // Found by its role, so that a button or heading with the same words is not pressed instead.
  const tab = (name: string) => phone.page.getByRole('tab', { name }).click();
  await tab('Tìm kiếm nâng cao');
  await phone.press('Tất cả');
  await phone.press('Giao dịch khác');
  // The lower bound keeps the 462,000 below and leaves out the 223,000.
  await phone.type('Số tiền: Từ', '450000');
  await phone.press('TÌM KIẾM');
  await phone.sees('-462,000 VND');
  await absent(phone, '-223,000 VND');
  await absent(phone, /^Gop tien/);
  // The last request is the one that counts, because opening the history has already sent others.
  // The upper limit was left blank, and the app sends a very large number for it.
  const sent = (await bank.received('historyByAccount')).at(-1)!.body;
  expect(sent).toMatchObject({ acctNo: MAIN, transType: 'S', fromAmount: '450000', toAmount: '99999999999999' });

  await tab('Tìm kiếm nâng cao');
  await phone.sees('Giao dịch khác');
  // The field shows the amount with its comma, while the request above carried plain digits.
  await expect(phone.field('Số tiền: Từ')).toHaveValue('450,000');
  await tab('Giao dịch gần đây');
  await phone.sees('-223,000 VND');
});

test('a phone whose clock is weeks behind still shows the latest transactions', async ({ phone }) => {
  // The clock is set back 20 days before the screen opens. Were the period to end at the phone's
  // own today, the latest transactions would fall outside it.
  await phone.page.clock.setSystemTime(Date.now() - 20 * 86_400_000);
  await phone.opens('PaymentAccountScreen', { as: 'thuha', params: { accNo: FAMILY } });
  await phone.press('Lịch sử');
  await phone.sees('Chuyen khoan tiet kiem gia dinh');
});

test('a new name stands in the list once the bank has taken it, and not before', async ({ phone, bank }) => {
  const rename = async (name: string) => {
    await phone.type('Tên mới của tài khoản', name);
    await phone.press('Lưu tên mới');
  };
  await phone.opens('AccountScreen', { as: 'thuha' });
  await phone.press(/1001-8866-02/);
  await phone.press('Đổi tên');
  // Refuses only the first attempt; the second, with the same name, reaches the bank.
  await bank.next({ id: 'changeAliasAccount', answer: REFUSED });
  await rename('Tien nha');
  await phone.sees('Có lỗi xảy ra, vui lòng thử lại sau.');
  await phone.press('Đóng');
  // After the refusal the old name must still stand.
  await phone.sees('Chi tiêu gia đình');
  await rename('Tien nha');
  await phone.sees('Đổi tên thành công!');
  await phone.press('Thoát');
  // This heading shows that the customer is back in the list before the new name is looked for
  // there.
  await phone.sees('Tài khoản ngoại tệ');
  await phone.sees('Tien nha');
  expect((await bank.received('changeAliasAccount')).at(-1)!.body).toMatchObject({ accNo: FAMILY, alias: 'Tien nha' });
});

test('ten thousand transactions scroll from end to end', async ({ phone }) => {
  await phone.opens('PaymentAccountScreen', { as: 'duclong', params: { accNo: '1004886601' } });
  await phone.press('Lịch sử');
  await phone.sees(/^Gop tien/);
  const rows = phone.page.getByText(/^Thanh toan|^Gop tien/);
  // Only a part of the rows may be in the page at a time; drawing all ten thousand would fail
  // here.
  expect(await rows.count()).toBeLessThan(100);
  // The wheel turns whatever lies under the pointer, so the pointer has to be over the list first.
  await phone.page.mouse.move(200, 700);
  await phone.page.mouse.wheel(0, 10_000_000);
  // Looked up again after the scroll, so this is the last row drawn by then and not the one from
  // the start.
  await expect(rows.last()).toBeInViewport();
});

test('without virtual accounts their list is empty, and a refusal leaves the customer among the accounts', async ({
  phone,
  bank,
}) => {
  await phone.opens('AccountScreen', { as: 'thuha' });
  await phone.sees('198,850,000 VND');
  await bank.next({ id: 'getVAByAcctNo', answer: REFUSED });
  await phone.press('Quản lý tài khoản ảo');
  await phone.sees('Hệ thống đang bận');
  // A success without any data must read as an empty list and not as an error.
  await bank.next({ id: 'getVAByAcctNo', answer: { status: 200 }, times: 2 });
  // That this button can be pressed again shows that the refusal left the customer on the accounts
  // screen.
  await phone.press('Quản lý tài khoản ảo');
  await phone.sees('Tài khoản này chưa có tài khoản ảo nào.');
});
