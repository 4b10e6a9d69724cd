import type { Bank } from './bank';
import { expect, test } from './journey';

const balance = async (bank: Bank) => (await bank.accounts('thuha'))[0]!.balance;

test('an e-voucher makes a top-up cheaper, once', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank);
  const choosesAmount = async (amount: string) => {
    await phone.opens('CardMobileScreenV2', { as: 'thuha' });
    await phone.type('Số điện thoại', '0967654321');
    await phone.sees('Viettel');
    await phone.press(/^Số tiền/);
    await phone.page.getByRole('radio', { name: amount }).click();
    await phone.press(/^E-voucher/);
  };
  await choosesAmount('20,000 VND');
  await phone.press(/^Giảm theo %/);
  await phone.sees(/chưa đạt mức tối thiểu/);

  await choosesAmount('100,000 VND');
  await phone.press(/^Giảm theo %/);
  await phone.sees('Giảm 5%');
  const changesTo = async (amount: string) => {
    await phone.press(/^Số tiền/);
    await phone.page.getByRole('radio', { name: amount }).click();
    await expect(phone.page.getByRole('radio')).toHaveCount(0);
  };
  await changesTo('20,000 VND');
  await phone.sees('E-voucher áp dụng từ 50,000 VND');
  await changesTo('200,000 VND');
  await phone.sees('Giảm 5%');
  await expect(phone.page.getByLabel('Trước giảm giá 200,000 VND')).toBeVisible();
  await phone.sees('190,000 VND');
  await phone.press('Tiếp tục');
  const sent = phone.page.waitForResponse(/\/send\//);
  await phone.press('Xác nhận');
  await sent;
  await phone.typeCode(customer);
  await phone.sees('Nạp tiền thành công');
  expect(await balance(bank)).toBe(before - 190_000);

  await choosesAmount('100,000 VND');
  await phone.sees('Chưa có e-voucher');
});

test('a VietQR transfer arrives whole, and the e-voucher pays something back', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank);
  await phone.opens('InternalTransfer', {
    as: 'thuha',
    params: { transferData: { isVietQR: true, transferAmount: '250000' } },
  });
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.type(/^Nhập số tài khoản/, '1002886601');
  await phone.press('Tiếp tục');
  const chooses = async () => {
    await phone.press(/^E-voucher/);
    await phone.press(/^Hoàn 20,000 VND/);
    await phone.sees('Hoàn 20K');
  };
  await chooses();
  await phone.type('Nhập số tiền', '300000');
  await expect(phone.page.getByText('Hoàn 20K')).toHaveCount(0);
  await chooses();
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
  await phone.press('Tiếp tục');
  await phone.typeCode(customer);
  await phone.sees(/Tiền hoàn từ e-voucher/);
  expect(await balance(bank)).toBe(before - 300_000 + 20_000);
  expect((await bank.accounts('minhquan'))[0]!.balance).toBe(before + 300_000);
});

test('money of an e-voucher is collected once, by day', async ({ phone, bank }) => {
  const goesTo = async (hour: number) => {
    const time = new Date((await phone.page.evaluate(() => Date.now())) + 86_400_000);
    time.setUTCHours(hour - 7, 0, 0, 0);
    await phone.page.clock.setSystemTime(time);
    return time.getTime();
  };
  const before = await balance(bank);
  await bank.forward((await goesTo(22)) - Date.now());
  await phone.opens('ListEVoucherScreen', { as: 'thuha' });
  await phone.press(/^100,000 VND/);
  await phone.sees('Mã Voucher');
  await phone.press('Đổi thành tiền');
  await phone.sees(/không hoạt động từ 21h30/);

  await bank.forward(12 * 3_600_000);
  await goesTo(10);
  await phone.opens('ListEVoucherScreen', { as: 'thuha' });
  await phone.press(/^100,000 VND/);
  await phone.sees('Mã Voucher');
  await phone.press('Đổi thành tiền');
  await phone.press('Đồng ý');
  await phone.sees('Đã chuyển tiền vào tài khoản của Quý khách');
  expect(await balance(bank)).toBe(before + 100_000);
  await expect(phone.page.getByRole('button', { name: /^100,000 VND/ })).toHaveCount(0);
  await phone.goesTo('Đã sử dụng');
  await phone.sees('100,000 VND');
});
