import type { Bank } from './bank';
import { expect, type Phone, test } from './journey';

const balance = async (bank: Bank, who: string) => (await bank.accounts(who))[0]!.balance;
const ticks = ({ page }: Phone, name: string) => page.getByRole('radio', { name, exact: true }).click();

async function finds(phone: Phone, policy: string) {
  await phone.type('Số hợp đồng', policy);
  await phone.field('Số hợp đồng').press('Enter');
}

test('a premium that is due is paid from the home with what was advanced, and is then settled', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank, 'thuha');
  await phone.opens('InsuranceScreen', { as: 'thuha' });
  await phone.press('Prudential');
  await phone.press('Đóng phí bảo hiểm');
  await finds(phone, '12340000');
  await phone.sees('Số hợp đồng không đúng');
  await finds(phone, '12345676');
  await phone.sees('Bên mua bảo hiểm: BUI QUANG KHOA');
  await ticks(phone, 'Phí bảo hiểm định kỳ');
  await ticks(phone, 'Hoàn trả phí được ứng tự động');
  await phone.type('Hoàn trả phí được ứng tự động', '1200001');
  await phone.sees('Số tiền tối đa là 1,200,000 VND');
  await phone.type('Hoàn trả phí được ứng tự động', '200000');
  await phone.sees('4,029,000 VND');
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
  await phone.press('Tiếp tục');
  await phone.typeCode(customer, '00000000');
  await phone.sees(/Mã xác thực không đúng/);
  await expect(phone.field(/^Mã gồm/)).toHaveValue('');
  await phone.typeCode(customer);
  await phone.sees('Đóng phí bảo hiểm thành công');
  await phone.sees('BUI QUANG KHOA');
  expect(await balance(bank, 'thuha')).toBe(before - 4_029_000);

  await phone.opens('PrudentialInfo', { as: 'thuha' });
  await finds(phone, '12345676');
  await expect(phone.page.getByRole('radio', { name: 'Phí bảo hiểm định kỳ' })).toBeDisabled();
  await expect(phone.field('Hoàn trả phí được ứng tự động')).toHaveValue('1,000,000');
});

test('a lapsed policy is taken up again with the soft token, and a lost answer is no refusal', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('minhquan');
  const before = await balance(bank, 'minhquan');
  await phone.opens('PrudentialInfo', { as: 'minhquan' });
  await phone.setsUpSoftToken(customer);
  await finds(phone, '12345678');
  await ticks(phone, 'Phí khác');
  await phone.press(/^Phí khác: /);
  await phone.press(/^Phí khác Chọn loại phí/);
  await phone.page.getByRole('radio', { name: 'Khôi phục hiệu lực hợp đồng' }).click();
  await phone.press('Tiếp tục');
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
  await phone.press('Tiếp tục');
  await phone.typePin(customer.pin);
  await bank.next({ id: 'payBillPruComplete', after: true, http: 500 });
  await phone.press(/^Xác nhận/);
  await phone.sees(/đang được xử lý|chưa/);
  expect(await balance(bank, 'minhquan')).toBeLessThan(before);
});
