import type { Bank } from './bank';
import { expect, type Phone, test } from './journey';

const balance = async (bank: Bank, userName: string) => (await bank.accounts(userName))[0]!.balance;
const pick = async ({ page, press }: Phone, field: RegExp, choice: string) => {
  await press(field);
  await page.getByRole('radio', { name: choice }).click();
};

test('a phone card is bought once, after a wrong code and the right one, and shows what to type', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank, 'thuha');
  await phone.opens('BuyCardRechargeScreen', { as: 'thuha' });
  await phone.press('Tiếp tục');
  await phone.sees('Vui lòng chọn nhà mạng');
  await pick(phone, /^Nhà mạng/, 'Mobifone');
  await pick(phone, /^Số tiền/, '200,000 VND');
  await phone.page.getByRole('checkbox', { name: 'Số điện thoại' }).click();
  await phone.press('Tiếp tục');
  await phone.sees('thuha@example.com');
  await phone.press('Tiếp tục');
  await phone.typeCode(customer, '00000000');
  await phone.sees(/Mã xác thực không đúng/);
  await phone.typeCode(customer);
  await phone.sees('Giao dịch thành công');
  expect(await balance(bank, 'thuha')).toBe(before - 200_000);

  const [, code = '', serial = ''] = /ma (\d+), seri (\d+)/.exec(await bank.message(customer)) ?? [];
  await phone.sees(code);
  await phone.sees(serial);
  await phone.press('Giao dịch khác');
  await phone.sees('Giao dịch nạp tiền gần đây');
});

test('a fee is paid with the soft token and can be paid again from the list', async ({ phone, bank }) => {
  const customer = await bank.person('minhquan');
  const before = await balance(bank, 'minhquan');
  await phone.opens('RechargeScreen', { as: 'minhquan' });
  await phone.setsUpSoftToken(customer);
  await phone.press('Chọn dịch vụ');
  await phone.press('Nộp phí, học phí');
  await pick(phone, /^Nhà cung cấp/, 'Trường Tiểu học Hoa Sen');
  await phone.type('Mã khách hàng', 'HS2026');
  await pick(phone, /^Số tiền/, '500,000 VND');
  await phone.press('Tiếp tục');
  await phone.sees('HS2026');
  await phone.press('Tiếp tục');
  await phone.typePin(customer.pin);
  await bank.next({ id: 'completeRecharge', after: true, answer: { status: 504 } });
  await phone.press('Xác nhận');
  await phone.sees(/đang được xử lý/);
  expect(await balance(bank, 'minhquan')).toBe(before - 500_000);

  await phone.opens('RechargeScreen', { as: 'minhquan' });
  await phone.press(/^Trường Tiểu học Hoa Sen.*HS2026/);
  await phone.sees('500,000 VND');
});

test('a prepaid card is loaded again from the list', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank, 'thuha');
  await phone.opens('RechargeScreen', { as: 'thuha' });
  await phone.press(/^Thẻ trả trước.*6789/);
  await expect(phone.field('Số tiền')).toHaveValue('50,000');
  await phone.type('Số tiền', '1250000');
  await phone.press('Tiếp tục');
  await phone.sees('1,250,000 VND');
  await phone.press('Tiếp tục');
  await phone.typeCode(customer);
  await phone.sees('Giao dịch thành công');
  expect(await balance(bank, 'thuha')).toBe(before - 1_250_000);
});
