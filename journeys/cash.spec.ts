/*
 * Drives the cash-code screens and checks on the bank's side what became of the money. `orders`
 * leaves the phone where the customer's code is due, and the tests go on from there with a right
 * code, a wrong one or a lost answer. `withdraws` goes past the phone and asks the bank for the
 * cash over HTTP. Balances are compared with `before`, read ahead of the first order: making a
 * code takes the amount at once, and a cancelled or expired code gives it back.
 */
import type { Bank } from './bank';
import { expect, type Phone, test } from './journey';
import { asksAnew } from './newCode';

/**
 * The second test looks for this sum as `500,000 VND`, so the two change together.
 */
const AMOUNT = 500_000;
const DAY = 24 * 3_600_000;

const balance = async (bank: Bank) => (await bank.accounts('thuha'))[0]!.balance;

/** Up to the code that the bank sends. */
async function orders(phone: Phone) {
  await phone.press('Tạo mã mới');
  await phone.sees('Tài khoản thanh toán');
  await phone.type('Số tiền rút', String(AMOUNT));
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
  await phone.press('Xác nhận');
}

/**
 * Reads the body whatever the HTTP status, so a refusal can be checked like a payment. The screen
 * shows a code as `1234 5678`, and dropping the one space gives `12345678`. Without `data` the
 * amount becomes NaN.
 */
const withdraws = (bank: Bank, code: string) =>
  fetch(`${bank.address}/edge/atm/cash-code`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ phone: '0912345601', amount: AMOUNT, code: code.replace(' ', '') }),
  })
    .then((answer) => answer.json())
    .then(({ status, data }) => ({ status: Number(status), amount: Number(data?.amount) }));

test('a cash code holds its money, is seen by its customer alone, and is paid out once', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank);
  await phone.opens('ListCashScreen', { as: 'thuha' });
  await phone.press(/^Rút tiền bằng mã Tại/);
  await phone.sees('Quý khách chưa có mã rút tiền nào');
  const refusal = 'Chưa gửi được mã';
  // Queued before `orders`, whose last press asks for the code and so meets this refusal.
  await bank.next({ id: 'cbcGenerateToken', late: 400, answer: { status: 400, message: refusal } });
  await orders(phone);
  await phone.sees(refusal);
  await phone.press('Xác nhận');
  await phone.field(/^Mã gồm/).waitFor();
  // It does not stand over the page of the code that did come.
  await expect(phone.page.getByText(refusal)).toHaveCount(0, { timeout: 500 });
  await asksAnew(phone, bank, customer);
  await phone.typeCode(customer);
  await phone.sees('Tạo mã rút tiền thành công');
  // Read now because later screens mask it. The space stays in, since the unmasked line is
  // compared with it further down.
  const code = (await phone.page.getByText(/^\d{4} \d{4}$/).textContent())!;
  expect(await balance(bank)).toBe(before - AMOUNT);

  await phone.press('Hoàn thành');
  await phone.sees('Mã rút tiền: **** ****');
  await phone.press('Hiển thị mã');
  await phone.press('Hiển thị');
  await phone.typeCode(customer, '00000000');
  await phone.sees('Mã xác thực không đúng');
  await asksAnew(phone, bank, customer);
  await phone.typeCode(customer);
  await phone.sees(`Mã rút tiền: ${code}`);
  await phone.press('Ẩn mã');
  await phone.sees('Mã rút tiền: **** ****');

  expect(await withdraws(bank, code)).toMatchObject({ amount: AMOUNT });
  expect(await withdraws(bank, code)).toMatchObject({ status: 400 });
  // Paying out moves nothing more: the sum left the account when the code was made, and the
  // refused second try took nothing either.
  expect(await balance(bank)).toBe(before - AMOUNT);
});

test('money of a cancelled code and of one that ran out comes back', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank);
  await phone.opens('ManagerListCashByCode', { as: 'thuha' });
  await orders(phone);
  await phone.typeCode(customer);
  await phone.press('Hoàn thành');
  await phone.press(/500,000 VND/);
  await phone.press('Huỷ mã rút tiền');
  // Neither the code's end nor the list gets an answer: the list is asked for again.
  for (const id of ['deleteCashCode', 'getListCashByCode']) await bank.next({ id, http: 500 });
  // Listening starts before the press, or a quick answer could slip by unheard.
  const listed = phone.hears(/getListCashByCode/);
  await phone.press('Đồng ý');
  await listed;
  await phone.press('Quay lại');
  await phone.press('Thử lại');
  await phone.press(/500,000 VND/);
  await phone.press('Huỷ mã rút tiền');
  // The bank cancels the code and stumbles over its answer.
  await bank.next({ id: 'deleteCashCode', after: true, http: 500 });
  await phone.press('Đồng ý');
  await phone.sees('Đã huỷ mã');
  await expect(phone.page.getByText(/^Kết nối gián đoạn/)).toHaveCount(0, { timeout: 500 });
  expect(await balance(bank)).toBe(before);
  await phone.sees('Số dư tài khoản');

  await phone.opens('ManagerListCashByCode', { as: 'thuha' });
  await orders(phone);
  // The bank makes the code and its answer is lost.
  await phone.page.route(/createCashByCode/, async (route) => {
    // The request reaches the bank first and the phone's connection is cut afterwards. Aborting
    // alone would leave no code made and no money held.
    await route.fetch();
    await route.abort('connectionreset');
  });
  await phone.typeCode(customer);
  await phone.sees(/đang được xử lý/);
  await expect(phone.page.getByText(/thành công/)).toHaveCount(0);
  expect(await balance(bank)).toBe(before - AMOUNT);
  await phone.press('Quản lý mã rút tiền');
  await phone.sees('Mã rút tiền: **** ****');
  await bank.forward(DAY);
  expect(await withdraws(bank, '0')).toMatchObject({ status: 400 });
  // Nobody cancelled this code, so the money is back without any step by the customer.
  expect(await balance(bank)).toBe(before);
});
