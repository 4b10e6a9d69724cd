/*
 * Walks through buying three kinds of account number in the app: a nickname, the customer's phone
 * number and a feng-shui number. Each test notes the balance that the bank holds, meets at least
 * one obstacle on the way, pays, and then compares the bank's balance with the fee. Where an
 * account has to look empty, only the answer to the app is rewritten, so the bank's own figures
 * remain the measure. The first two tests then let another customer send money to the new number
 * through `isPaid`.
 */
import type { Bank } from './bank';
import { expect, type Phone, test } from './journey';
import { asksAnew } from './newCode';

const ACCOUNT = '1001886601';
const TERMS = /^Tôi đã đọc và đồng ý/;

/**
 * Asks the bank anew at each call, so it gives the real balance even while the app is shown a
 * different one.
 */
const balance = async (bank: Bank) => (await bank.accounts('thuha')).find(({ acctNo }) => acctNo === ACCOUNT)!.balance;

const agrees = (phone: Phone) => phone.page.getByRole('checkbox', { name: TERMS }).click();

/** Another customer sends money to a number, as far as the bank's word that it has gone. */
async function isPaid(phone: Phone, bank: Bank, number: string) {
  // This opens the app as the payer, so a test that goes on with the owner's screens has to open
  // them again afterwards.
  const payer = await bank.person('minhquan');
  await bank.change('minhquan', { securityTypeMB: 'SM' });
  await phone.opens('InternalTransfer', { as: 'minhquan' });
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.type(/^Nhập số tài khoản/, number);
  await phone.press('Tiếp tục');
  // The owner's name shows that the new number already leads to her before any money is sent.
  await phone.sees('Nguyễn Thu Hà');
  // The tests add these 250,000 to the balance that they expect.
  await phone.type('Nhập số tiền', '250000');
  await phone.type('Nội dung', 'Tiền cà phê');
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
  await phone.press('Tiếp tục');
  await phone.typeCode(payer);
  await phone.sees('Giao dịch thành công');
}

test('a nickname is paid for once and receives money', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank);
  // Every occurrence of the balance in the answer becomes 0, so the app believes that the account
  // cannot pay the fee.
  await phone.page.route(/accountList/, async (route) => {
    const answer = await route.fetch();
    await route.fulfill({ response: answer, body: (await answer.text()).replaceAll(String(before), '0') });
  });
  await phone.opens('StyleAccountsScreen', { as: 'thuha' });
  await phone.press('Nickname');
  await phone.type('Nickname mong muốn', 'quantran88');
  await agrees(phone);
  await phone.sees(/đã có người sử dụng/);
  // Only the first check of the new name loses its connection; the retry below gets through.
  await phone.page.route(/validateVaTVesk/, (route) => route.abort('connectionreset'), { times: 1 });
  await phone.type('Nickname mong muốn', 'thuha_91');
  await phone.field('Nickname mong muốn').blur();
  await phone.press('Thử lại');
  await phone.sees('Phí đăng ký: 110,000 VND');
  await phone.press('Tiếp tục');
  await phone.sees(/^Số dư khả dụng không đủ/);
  await expect(phone.page.getByRole('button', { name: 'Đóng' })).toHaveCount(1);
  await phone.press('Đóng');
  // Money has come meanwhile.
  await phone.page.unroute(/accountList/);
  // The same button that led to the refusal now goes on, because the account list arrives
  // unchanged again.
  await phone.press('Tiếp tục');
  await phone.sees(`${before.toLocaleString('en')} VND`);
  await phone.press('Xác nhận');

  // A wrong code must cost nothing, hence the balance is compared before the right one is typed.
  await phone.typeCode(customer, '00000000');
  await phone.sees('Mã xác thực không đúng');
  expect(await balance(bank)).toBe(before);
  await asksAnew(phone, bank, customer);
  await phone.typeCode(customer);
  await phone.sees('Đăng ký nickname thành công');
  expect(await balance(bank)).toBe(before - 110_000);
  await phone.press('Khám phá ngay');
  await phone.sees('Quản lý tài khoản ảo');

  await isPaid(phone, bank, 'thuha_91');
  // The fee has left once and the payment has come in: 250,000 - 110,000 leaves the account
  // 140,000 above where it began.
  expect(await balance(bank)).toBe(before - 110_000 + 250_000);
});

test('the phone number becomes an account number, and only once', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank);
  // A fee of null stands for an answer without a price: the app has to offer a retry, and the
  // price of 55,000 comes with the next answer.
  await bank.next({ id: 'getDataVA', answer: { status: 200, data: { phone: customer.mobile, fee: null } } });
  await phone.opens('RegisterNewVirtualAccountScreen', { as: 'thuha' });
  await phone.sees(customer.mobile);
  await phone.press('Thử lại');
  await phone.sees('55,000 VND');
  // Pressed before the terms are accepted, to see that the app asks for consent instead of going
  // on.
  await phone.press('Tiếp tục');
  await phone.sees(/^Quý khách vui lòng đồng ý/);
  await agrees(phone);
  await phone.press('Tiếp tục');
  await phone.press('Xác nhận');
  await phone.typeCode(customer);
  await phone.sees('Đăng ký tài khoản thành công');
  expect(await balance(bank)).toBe(before - 55_000);

  await isPaid(phone, bank, customer.mobile);
  expect(await balance(bank)).toBe(before - 55_000 + 250_000);

  // Opened as the owner again, since `isPaid` left the app with the payer. The number is taken now
  // and must not be offered a second time.
  await phone.opens('StyleAccountsScreen', { as: 'thuha' });
  await phone.press('Tài khoản số điện thoại');
  await phone.sees(/đã gắn với tài khoản/);
});

test('a feng-shui number is found and paid for with the soft token', async ({ phone, bank }) => {
  const customer = await bank.person('minhquan');
  const held = async () => (await bank.accounts('minhquan')).find(({ acctNo }) => acctNo === '1002886601')!.balance;
  const before = await held();
  // Read by the handler at each answer. The handler itself has to stay, because it also blanks the
  // alias for the rest of the test.
  let hasCome = false;
  await phone.page.route(/accountList/, async (route) => {
    const answer = await route.fetch();
    const body = (await answer.text()).replace(/"alias":"[^"]*"/g, '"alias":""');
    await route.fulfill({ response: answer, body: hasCome ? body : body.replaceAll(String(before), '0') });
  });
  await phone.opens('FengShuiScreen', { as: 'minhquan' });
  // The soft token has to exist before the payment, which is confirmed with its PIN at the end.
  await phone.setsUpSoftToken(customer);
  await phone.press('Đăng ký ngay');
  await phone.press('Tiếp tục');
  await phone.sees('Giờ sinh');
  await agrees(phone);
  await phone.press('Tiếp tục');
  await phone.press('Tất cả');
  await phone.type('Nhập dãy số Quý khách mong muốn', '30988');
  await phone.press('Tìm kiếm');
  const offer = phone.page.getByRole('radio', { name: /30988/ }).last();
  const text = (await offer.textContent())!;
  // The number is cut off before the price is read, or digits standing next to each other would
  // run together: from `1234309885,000,000 VND` come the number 123430988 and the price 5000000.
  const number = text.slice(0, 9);
  const price = Number(/([\d,]+)\sVND/.exec(text.slice(9))![1]!.replaceAll(',', ''));
  await offer.click();
  await phone.press('Tiếp tục');
  await phone.sees('Thuế GTGT');
  // Set before the press, so that an account list fetched from here on shows the real balance.
  hasCome = true;
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
  // The account is called by its number, and holds the same as payer and as owner of the new number.
  for (const fact of ['1002-8866-01', `${before.toLocaleString('en')} VND`])
    await expect(phone.page.getByText(fact, { exact: true }).filter({ visible: true })).toHaveCount(2);
  await phone.press('Xác nhận');
  await phone.typePin(customer.pin);
  await phone.press('Xác nhận');
  await phone.sees('CHÚC MỪNG');
  await phone.sees(number);
  expect(await held()).toBe(before - price);
});
