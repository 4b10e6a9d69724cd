/*
 * Covers transfers that are not finished at a single press: monthly orders, and payments to
 * securities accounts. The tests fill in the form, then read the recorded requests to see that the
 * bank was sent what the customer had last chosen. Balances are compared as well, since an order
 * for later must leave the money alone while a completed payment takes it once. The dates are
 * picked relative to today, so the expected day is read from the screen and not written down.
 */
import type { Bank } from './bank';
import { choosesDay } from './days';
import { expect, type Phone, test } from './journey';

/**
 * Looks at the customer's first account, so the tests rely on the bank listing the paying account
 * first.
 */
const balance = async (bank: Bank, userName = 'thuha') => (await bank.accounts(userName))[0]!.balance;
/**
 * Takes the last radio button of that name, as the same words may also stand elsewhere on the
 * page.
 */
const choose = (phone: Phone, name: string | RegExp) => phone.page.getByRole('radio', { name }).last().click();

test('a monthly transfer is set up, found among the scheduled ones, and called off', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank);
  await phone.opens('TransferScreen', { as: 'thuha' });
  await phone.press('Chuyển tiền trong ngân hàng');
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.type(/^Nhập số tài khoản/, '1002886601');
  await phone.press('Tiếp tục');
  await phone.sees('Trần Minh Quân');
  await phone.type('Nhập số tiền', '2500000');

  await choose(phone, 'Đặt lịch');
  await choose(phone, 'Chuyển định kỳ');
  await phone.press(/^Lặp lại/);
  await choose(phone, 'Hàng tháng');
  await phone.press('Đồng ý');
  await phone.sees('Hàng tháng');
  await choosesDay(phone, 40);
  await phone.press(/^Kết thúc/);
  await choosesDay(phone, 200);
  await phone.press('Đồng ý');
  await phone.press('Tiếp tục');
  // The sentence is kept whole, so that both dates can be compared after the end has been opened
  // and confirmed without a change.
  const plan = await phone.page.getByText(/^Hàng tháng, từ ngày .* đến ngày/).innerText();
  // The first two digits in the sentence are the day of the first payment. From 05 the request
  // below must carry '5', which is why it goes through `Number`.
  const [day] = /\d\d/.exec(plan)!;
  // Whoever only looks at it once more changes nothing.
  await choose(phone, 'Đặt lịch');
  await phone.press(/^Kết thúc/);
  await phone.press('Đồng ý');
  await phone.press('Tiếp tục');
  await phone.sees(plan);

  // Takes the end date back after it has been set. The request then has `endType` 'L' and an empty
  // `frqLimit`, with no trace of the old date.
  await choose(phone, 'Đặt lịch');
  await phone.press(/^Kết thúc/);
  await choose(phone, 'Không kết thúc');
  await phone.press('Đồng ý');
  await phone.press('Tiếp tục');
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
  await phone.press('Tiếp tục');
  await phone.sees('Xác thực giao dịch');
  await phone.typeCode(customer);
  await phone.sees('Đặt lịch giao dịch thành công');

  // This is the first such request received, and it already has no end. The earlier looks at the
  // plan therefore prepared nothing at the bank.
  const [prepared] = await bank.received('transferPrepare');
  expect(prepared?.body).toMatchObject({
    isNow: 'false',
    frqType: 'M',
    endType: 'L',
    frqLimit: '',
    debitDate: String(Number(day)),
  });
  // Setting up the order moves no money.
  expect(await balance(bank)).toBe(before);

  await phone.press('Trang chủ');
  await phone.press('Chuyển tiền');
  await phone.press('Quản lý lịch chuyển tiền');
  await phone.press(/2,500,000/);
  await phone.sees('Hàng tháng');
  // An older list does not pass for the one that could not be loaded.
  await bank.next({ id: 'historyLoadHistory', http: 500 });
  await phone.press('Quay lại');
  await phone.press('Thử lại');
  await phone.press(/2,500,000/);
  await phone.press('Xoá');
  await phone.press('Đồng ý');
  await phone.sees('Chưa có giao dịch đặt lịch nào');
  expect(await bank.received('historyDeleteHistory')).toHaveLength(1);
});

test('a large transfer to a securities account is done only after the soft token and the face @done', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('minhquan');
  const before = await balance(bank, 'minhquan');
  await phone.opens('StockTransfer', { as: 'minhquan' });
  // The soft token is set up before the form is filled in, as the PIN typed later depends on it.
  await phone.setsUpSoftToken(customer);
  await phone.type('Tài khoản chứng khoán', '123C456');
  await phone.field('Tài khoản chứng khoán').press('Enter');
  await choose(phone, /Ký quỹ/);
  await phone.type('Nhập số tiền', '15000000');
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
  // The chosen kind of account adds two digits to what was typed: 123C456 becomes 123C45606.
  await phone.sees(/^123C45606 - /);
  await phone.press('Tiếp tục');
  await phone.typePin(customer.pin);
  await phone.press('Xác nhận');
  await phone.press('Bắt đầu chụp');
  await phone.sees('Giao dịch thành công');
  await phone.sees(/^\d\d:\d\d \d\d\/\d\d\/\d{4}$/);
  expect(await balance(bank, 'minhquan')).toBe(before - 15_000_000);
  // The same call is sent twice, first to verify and then to complete. The balance fell by
  // 15,000,000 once, so the first does not pay.
  const sent = await bank.received('transferCompleleStock');
  expect(sent.map(({ body }) => body.type)).toEqual(['VERIFY', 'COMPLETE']);
});

test('the holder that one securities company names never passes for the holder at another', async ({ phone, bank }) => {
  // Recognises the holder by form alone: a text of exactly three words in capitals. No name has to
  // be written down here.
  const holder = phone.page.getByText(/^[A-Z]{2,} [A-Z]{2,} [A-Z]{2,}$/).last();
  await phone.opens('StockTransfer', { as: 'thuha' });
  await phone.type('Nhập số tiền', '500000');
  await choose(phone, 'CK Song Lam');
  await phone.type('Tài khoản chứng khoán', '123');
  await phone.field('Tài khoản chứng khoán').press('Enter');
  const atFirst = await holder.innerText();

  await choose(phone, 'CK Hai Au');
  // Retries until the name has changed. Reading it straight after the choice could still catch the
  // holder at the first company.
  await expect(holder).not.toHaveText(atFirst);
  const atLast = await holder.innerText();
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
  const [prepared] = await bank.received('transferSendOTPStock');
  // Account 123 was typed once and exists at both companies. The name sent has to be the one shown
  // for the second, together with that company's code.
  expect(prepared?.body).toMatchObject({ stockCode: 'HAS', stockAcc: '123', stockAccName: atLast });
});
