/*
 * Buys an account number of the customer's choice and checks that it is charged once or not at
 * all. `picks` goes as far as the choice of a product package; the tests then vary what follows,
 * from too little money to a number taken by someone else or a lost answer. `balance` tells the
 * outcome from the bank's side, for the paying account unless another is named.
 */
import type { Bank } from './bank';
import { expect, type Phone, test } from './journey';
import { asksAnew } from './newCode';

const MAIN = '1001886601';
const FAMILY = '1001886602';
const NUMBER = '1006868888';
const TOTAL = 1_760_000;

/**
 * Gives undefined for an account that does not exist. A balance of 0 for the new number therefore
 * proves that it was opened, not just that it is empty.
 */
const balance = async (bank: Bank, acctNo = MAIN) =>
  (await bank.accounts('thuha')).find((account) => account.acctNo === acctNo)?.balance;

/** Picks a number that ends with 888, as far as what it costs. */
async function picks(phone: Phone, number = NUMBER) {
  await phone.opens('AccountPerfectNumber', { as: 'thuha' });
  await phone.type(/^Quý khách vui lòng/, '888');
  await phone.press('Tiếp tục');
  await phone.page.getByRole('radio', { name: number }).click();
  await phone.press('Tiếp tục');
  await phone.press(/^Gói sản phẩm/);
  await phone.page.getByRole('radio', { name: /Gói Tài lộc/ }).click();
}

test('a chosen number is paid for and stands among the accounts @bare', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const before = (await balance(bank))!;
  // The money for it arrives while the form is open.
  await phone.page.route(/accountList/, async (route) => {
    const response = await route.fetch();
    // With one group in the pattern, `$10` means group 1 followed by a 0. So
    // `"availableBalance":"250000"` becomes `"availableBalance":"0"`, and the form sees an empty
    // account while the bank's own figures stay as they are.
    const body = (await response.text()).replace(/("availableBalance":"?)\d+/g, '$10');
    await route.fulfill({ response, body });
  });
  await picks(phone);
  await phone.sees('1,760,000 VND');
  await phone.press('Tiếp tục');
  await phone.sees(/có số dư khả dụng/);
  // Waits for handlers still at work, so that no zeroed answer turns up after the money is meant
  // to have arrived.
  await phone.page.unrouteAll({ behavior: 'wait' });
  await phone.press('Tiếp tục');

  await phone.typeCode(customer, '00000000');
  await phone.sees('Mã xác thực không đúng');
  await expect(phone.field(/^Mã gồm/)).toHaveValue('');
  expect(await balance(bank)).toBe(before);

  await asksAnew(phone, bank, customer);
  await phone.typeCode(customer);
  await phone.sees('Chúc mừng quý khách!');
  await phone.type(/^Vui lòng nhập mã giới thiệu/, 'NV.01');
  await phone.press('KẾT THÚC');
  await phone.sees('Mã CBNV không đúng');
  // The malformed staff code is turned down on the phone; the bank was not asked about it.
  expect(await bank.received('getCustomerInforSaleCode')).toHaveLength(0);
  await phone.type(/^Vui lòng nhập mã giới thiệu/, 'NV00682');
  await phone.press('KẾT THÚC');

  await phone.goesTo('Tài khoản');
  await phone.sees('1006-8688-88');
  expect(await balance(bank)).toBe(before - TOTAL);
  expect(await balance(bank, NUMBER)).toBe(0);

  await phone.press(/^Mở tài khoản số đẹp/);
  await phone.sees(/đã mở đủ số lượng tài khoản/);

  await phone.opens('ChangeAccount', { as: 'thuha' });
  const chosen = phone.hears(/accountList/);
  await phone.page.getByRole('radio', { name: /1006-8688-88/ }).click();
  await chosen;
  await phone.opens('InternalTransfer', { as: 'thuha' });
  await phone.sees(/^1006-8688-88/);
});

test('who is late for a number reads so, and takes another one', async ({ phone, bank }) => {
  // The call itself succeeds with 200 and the refusal sits inside `data`, so the phone has to look
  // at both levels.
  const refused = (message: string) => ({ status: 200, data: { status: 400, message } });
  await bank.next({ id: 'accountBTPrepare', answer: refused('Số này vừa có chủ') });
  await picks(phone);
  await phone.press('Tiếp tục');
  await phone.sees('Số này vừa có chủ');

  await bank.next({ id: 'checkAccountBTListInfo', answer: refused('Số này không còn') });
  await phone.press('Tiếp tục');
  await phone.sees('Số này không còn');
  await phone.page.getByRole('radio', { name: '1008686888' }).click();
  await phone.press('Tiếp tục');
  await phone.sees('Tổng phí');
});

test('an account with too little money pays for nothing', async ({ phone, bank }) => {
  // The family account's 12,350,000 would cover the 1,760,000 of the usual choice, so this test
  // needs a dearer number.
  await picks(phone, '1008686888');
  await phone.press(/^Thông tin thanh toán/);
  await phone.page.getByRole('radio', { name: /Chi tiêu gia đình/ }).click();
  await phone.press('Tiếp tục');
  await phone.sees('Vui lòng chọn tài khoản thanh toán khác có số dư khả dụng');
  expect(await bank.received('accountBTPrepare')).toHaveLength(0);
  expect(await balance(bank, FAMILY)).toBe(12_350_000);
});

test('a purchase without an answer is charged once and not offered again', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const before = (await balance(bank))!;
  await picks(phone);
  await phone.press('Tiếp tục');
  await phone.page.route(/accountBTComplete/, async (route) => {
    await route.fetch();
    await route.abort('connectionreset');
  });
  await phone.sees('Xác thực giao dịch');
  await phone.typeCode(customer);
  await phone.sees(/đang được xử lý/);
  await phone.press('Xem tài khoản');
  await phone.sees('1006-8688-88');
  expect(await balance(bank)).toBe(before - TOTAL);
  // The lost answer must not make the phone send the purchase again.
  expect(await bank.received('accountBTComplete')).toHaveLength(1);
});
