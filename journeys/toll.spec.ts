import type { Bank } from './bank';
import { expect, test } from './journey';

const AMOUNT = 300_000;
const balance = async (bank: Bank) => (await bank.accounts('thuha'))[0]!.balance;

test('a toll account is topped up now and every month, until the customer ends it @flat', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank);
  const choose = (name: string) => phone.page.getByRole('radio', { name, exact: true }).click();
  await phone.opens('ListRechargeScreenV2', { as: 'thuha' });
  await phone.press('Nạp tiền tài khoản thu phí');
  await choose('Biển số và loại biển');
  await choose('Biển xanh');
  await phone.type('Biển số xe', '30A10000');
  await phone.press('Tiếp tục');
  await phone.sees('Không tìm thấy tài khoản thu phí. Vui lòng kiểm tra lại');
  await phone.type('Biển số xe', '30A12345');
  await phone.press('Tiếp tục');

  await phone.type('Số tiền', String(AMOUNT));
  await phone.page.getByRole('switch').click();
  await phone.press(/^Ngày nạp tiền/);
  await choose('Ngày 25 hàng tháng');
  await phone.page.getByRole('checkbox').click();
  await phone.press('Tiếp tục');
  await phone.sees(/^Ngày bắt đầu: 25/);
  await phone.press('Tiếp tục');
  // The toll operator is slow to say that the money came.
  await bank.next({ id: 'vetcComplete', after: true, answer: { status: 504 } });
  await phone.typeCode(customer);
  await phone.sees('Giao dịch đang được xử lý');
  await phone.sees(/Đăng ký tự động có thể đã có hiệu lực/);
  expect(await balance(bank)).toBe(before - AMOUNT);

  await bank.forward(70 * 24 * 3_600_000);
  await phone.opens('RechargeScreen', { as: 'thuha' });
  await phone.press('Quản lý nạp tiền tự động');
  await phone.press(/VETC.*V\d{10}/);
  await phone.sees('300,000 VND');
  expect((before - (await balance(bank))) / AMOUNT).toBeGreaterThanOrEqual(2);
  await phone.press('Xoá');
  await phone.page.getByRole('alertdialog').getByRole('button', { name: 'Xoá' }).click();
  await phone.sees('Thành công');
  await phone.opens('RechargeScreen', { as: 'thuha' });
  await phone.press('Quản lý nạp tiền tự động');
  await phone.sees('Quý khách chưa có đăng ký tự động nào');
});
