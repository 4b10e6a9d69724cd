/*
 * Sells 100 dollars and checks that the rate applied is the one the customer agreed to. `sells100`
 * stops at the confirmation page, so a test can change the bank's rate or cut the connection
 * before anything is sold. `proves` then goes on to the PIN, and `balances` shows both sides of
 * the exchange.
 */
import type { Bank, Person } from './bank';
import { expect, type Phone, test } from './journey';

const completed = 'crossExchangeCompleted';

async function sells100(phone: Phone, bank: Bank) {
  const customer = await bank.person('thanhmai');
  await phone.opens('TransferScreen', { as: 'thanhmai' });
  await phone.setsUpSoftToken(customer);
  await phone.press('Bán ngoại tệ');
  await phone.type('Số tiền ngoại tệ', '100');
  // At the opening rate of 24,650, 100 dollars make 2,465,000 dong.
  await expect(phone.field('Số tiền quy đổi')).toHaveValue('2,465,000');
  await phone.page.getByRole('checkbox').last().click();
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận bán ngoại tệ');
  return customer;
}
async function proves(phone: Phone, { pin }: Person) {
  // A button that was just pressed rests for a second.
  await expect(async () => {
    // The press is repeated until the keypad appears, because one that falls in the button's rest
    // has no effect. The PIN is typed after the loop, so a repeat cannot enter it twice.
    await phone.press('Tiếp tục');
    await expect(phone.page.getByRole('button', { name: /^1$/ })).toBeVisible({ timeout: 5_000 });
  }).toPass();
  await phone.typePin(pin);
}
async function balances(bank: Bank) {
  const accounts = await bank.accounts('thanhmai');
  // The order is fixed as dong, then dollars, and the tests take the pair apart by position.
  return ['VND', 'USD'].map((currency) => accounts.find((one) => one.currency === currency)!.balance);
}

test('dollars are sold once, at the rate that the customer has accepted', async ({ phone, bank }) => {
  const customer = await sells100(phone, bank);
  const [dong = 0, dollars = 0] = await balances(bank);
  await bank.buys('USD', 24_700);
  await phone.press('Tiếp tục');
  await phone.sees(/24,650.*→.*24,700/);
  await phone.press('Tiếp tục');
  await phone.sees('2,470,000 VND');
  await proves(phone, customer);
  await phone.sees('Giao dịch thành công');
  // 100 × 24,700 makes 2,470,000, which is 5,000 more than the first offer: the newly accepted
  // rate counts.
  expect(await balances(bank)).toEqual([dong + 2_470_000, dollars - 100]);
  // Nothing of the sale lies behind its result.
  expect(await phone.screens()).toEqual(['MainScreen', 'SuccessFXTransferScreen']);
  expect(await bank.received(completed)).toHaveLength(1);
});

test('whoever does not want the new rate is back where the sale began, and nothing is sold', async ({
  phone,
  bank,
}) => {
  await sells100(phone, bank);
  const before = await balances(bank);
  // The rate moves after the form was filled in, so the next press brings up the question that is
  // declined here.
  await bank.buys('USD', 24_700);
  await phone.press('Tiếp tục');
  await phone.press('Huỷ');
  await phone.press('Bán ngoại tệ');
  await phone.sees('24,700 VND');
  // An amount that the account does not hold leaves the field as it was.
  await phone.type('Số tiền ngoại tệ', '100');
  await phone.type('Số tiền ngoại tệ', '100000');
  await phone.sees('Số tiền vượt quá số dư khả dụng');
  await phone.press('Đóng');
  await expect(phone.field('Số tiền ngoại tệ')).toHaveValue('100');
  expect(await balances(bank)).toEqual(before);
});

test('a sale without an answer is neither repeated nor called failed', async ({ phone, bank }) => {
  const customer = await sells100(phone, bank);
  await phone.page.route(/crossExchangeCompleted/, async (route) => {
    await route.fetch();
    await route.abort('connectionreset');
  });
  await proves(phone, customer);
  await phone.sees(/đang xử lý|đang được xử lý/);
  await expect(phone.page.getByText('Giao dịch không thành công')).toHaveCount(0);
  expect(await bank.received(completed)).toHaveLength(1);
});
