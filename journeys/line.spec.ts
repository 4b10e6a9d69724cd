/*
 * Checks what customers read when the network fails around the moment a code is typed, and what
 * the bank has booked by then. Helpers bring each kind of payment up to its code, the line is
 * changed, and the code is typed. The balance taken at the start is compared with the one at the
 * end, so a message and the money behind it are tested together. A line that is gone beforehand
 * allows a repeat, whereas an order with an unknown outcome must not invite one.
 */
import type { Bank, Person } from './bank';
import { expect, type Phone, test } from './journey';

/**
 * Takes the first account of the list. The tests compare differences, so its opening balance
 * doesn't matter.
 */
const balance = async (bank: Bank) => (await bank.accounts('thuha'))[0]!.balance;
const types = (phone: Phone, customer: Person) => phone.typeCode(customer);

async function sends(phone: Phone) {
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.type(/^Nhập số tài khoản/, '1002886601');
  await phone.press('Tiếp tục');
  await phone.type('Nhập số tiền', '500000');
  await phone.press('Tiếp tục');
  await phone.press('Tiếp tục');
}
async function repays(phone: Phone) {
  await phone.type('Số thẻ', '4364380200065678');
  await phone.sees('Trần Minh Quân');
  await phone.type('Số tiền', '500000');
  await phone.press('Tiếp tục');
}
async function topsUp(phone: Phone) {
  await phone.press('Nạp tiền điện thoại');
  await phone.type('Số điện thoại', '0967654321');
  await phone.press(/^Nhà mạng Viettel/);
  await phone.press('Đóng');
  await phone.press(/^Số tiền/);
  await phone.page.getByRole('radio', { name: '500,000 VND' }).click();
  await phone.press('Tiếp tục');
  await phone.press('Xác nhận');
}

/**
 * What differs between the payments; the test below runs once for each entry.
 */
type Road = {
  name: string;
  route: string;
  /** Up to the last proof, whose code has come. */
  orders: (phone: Phone) => Promise<void>;
  reads: RegExp;
  /** Back to where the code is typed. */
  goesOn: string;
  done: string;
};
/**
 * The s flag lets the dot match line breaks, since the two sentences may stand in separate
 * paragraphs.
 */
const UNPAID = /Không có kết nối mạng.*không bị trừ tiền/s;
const ROADS: Road[] = [
  {
    name: 'a transfer',
    route: 'InternalTransfer',
    orders: sends,
    reads: UNPAID,
    goesOn: 'Đóng',
    done: 'Giao dịch thành công',
  },
  {
    name: 'a card',
    route: 'CardService',
    orders: repays,
    reads: UNPAID,
    goesOn: 'Đóng',
    done: 'Thanh toán thẻ thành công',
  },
  {
    name: 'a top-up whose code another service takes',
    route: 'ListRechargeScreen',
    orders: topsUp,
    reads: /^Không có kết nối mạng/,
    goesOn: 'Thử lại',
    done: 'Nạp tiền thành công',
  },
];

for (const { name, route, orders, reads, goesOn, done } of ROADS)
  test(`whoever pays for ${name} without a network reads so, and the same code pays once it is back`, async ({
    phone,
    bank,
  }) => {
    const customer = await bank.person('thuha');
    const before = await balance(bank);
    await phone.opens(route, { as: 'thuha' });
    await orders(phone);
    await phone.field(/^Mã gồm/).waitFor();
    // The code is fetched while the line still works and kept, so that the last step can prove
    // that this very code is still good after the failed attempt.
    const code = await bank.code(customer);
    await phone.line('gone');
    await types(phone, customer);
    await phone.sees(reads);
    await phone.line('back');
    await phone.press(goesOn);
    await phone.typeCode(customer, code);
    await phone.sees(done);
    // Exactly one payment of 500,000 has gone out: the attempt without a network cost nothing, and
    // the repeat wasn't booked twice.
    expect(await balance(bank)).toBe(before - 500_000);
  });

// The second value is what has left the account in the end: nothing for "hotel", the full 500,000
// for "cut". The app can't tell the two apart, so both must show the same words, that the order is
// being processed and the history should be looked at.
for (const [how, paid] of [
  ['hotel', 0],
  ['cut', 500_000],
] as const)
  test(`nobody is told to pay again when the line does this to the order: ${how}`, async ({ phone, bank }) => {
    const customer = await bank.person('thuha');
    const before = await balance(bank);
    await phone.opens('InternalTransfer', { as: 'thuha' });
    await sends(phone);
    await phone.field(/^Mã gồm/).waitFor();
    await phone.line(how);
    await types(phone, customer);
    await phone.sees(/đang được xử lý.*kiểm tra lịch sử/s);
    expect(await balance(bank)).toBe(before - paid);
  });

test('the first sign-in without a network says so, and goes on with the same code', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  await phone.asksForCode(customer);
  await phone.line('gone');
  await types(phone, customer);
  await phone.sees(/^Không có kết nối mạng/);
  await phone.line('back');
  // No new code is asked for in between; the sign-in has to carry on from the code screen.
  await types(phone, customer);
  await phone.sees('Thiết lập sau');
});
