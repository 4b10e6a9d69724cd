import type { Bank } from './bank';
import { expect, test } from './journey';
import { asksAnew } from './newCode';

const balance = async (bank: Bank) => (await bank.accounts('thuha'))[0]!.balance;
const MONTH = 31 * 24 * 3_600_000;

test('balance messages are registered, changed and cancelled, each with a code @flat', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const husband = await bank.person('minhquan');
  const before = await balance(bank);
  await phone.opens('SettingScreen', { as: 'thuha' });
  await phone.press('SMS biến động số dư');
  await phone.press('Đồng ý');
  await phone.type('Số điện thoại (2)', customer.mobile);
  await phone.press('Tiếp tục');
  await phone.sees('Các số điện thoại bị trùng nhau');
  await phone.press('Đóng');
  await phone.type('Số điện thoại (2)', husband.mobile);
  await phone.press('Tiếp tục');
  await phone.sees('44,000 VND');
  await phone.page.getByRole('checkbox', { name: /^Tôi đã đọc/ }).click();
  await phone.press('Tiếp tục');
  await phone.press('Xác nhận');
  await phone.typeCode(customer, '00000000');
  await phone.sees('Mã xác thực không đúng');
  expect(await balance(bank)).toBe(before);
  await asksAnew(phone, bank, customer);
  await phone.typeCode(customer);
  await phone.sees('Đăng ký thành công');
  expect(await balance(bank)).toBe(before - 44_000);

  await phone.press('Quản lý đăng ký');
  await phone.press('Chỉnh sửa');
  await phone.type('Số điện thoại (3)', '0987654321');
  await phone.press('Lưu');
  await phone.press('Lưu');
  await phone.sees('22,000 VND/tháng');
  await phone.press('Xác nhận');
  // The change is made, but the phone does not hear of it.
  await bank.next({ id: 'completeSms', after: true, answer: { status: 504 } });
  await phone.typeCode(customer);
  await phone.sees(/kiểm tra tại "SMS biến động số dư"/);
  expect(await bank.message(husband)).toContain('TK 1001886601 -22,000 VND');
  await phone.press('Quản lý đăng ký');
  await phone.sees('0987654321');
  await phone.sees('66,000 VND/tháng');

  await phone.press('Huỷ đăng ký');
  await phone.press('Huỷ');
  await phone.typeCode(customer);
  await phone.sees('Huỷ đăng ký thành công');
  await phone.press('Hoàn thành');
  await phone.sees('Cài đặt khác');
  await bank.forward(MONTH);
  expect(await balance(bank)).toBe(before - 66_000);
});
