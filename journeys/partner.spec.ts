import type { Bank } from './bank';
import { expect, type Phone, test } from './journey';

const balance = async (bank: Bank) => (await bank.accounts('thuha'))[0]!.balance;

/** Buys a game card on a partner's page, up to the code that the bank sends. */
async function orders(phone: Phone, withVoucher = false) {
  await phone.page.frameLocator('iframe').getByRole('button', { name: 'Đặt mua' }).click();
  await phone.sees('Binh Minh Games');
  await expect(phone.field('Nội dung thanh toán')).toHaveValue(/^Thanh toan don hang DH/);
  if (withVoucher) {
    await phone.press(/^E-voucher/);
    await phone.press(/^Giảm tiền/);
    await phone.sees('Giảm 10K');
  }
  await phone.press('Tiếp tục');
  const sent = phone.page.waitForResponse(/\/send\//);
  await phone.press('Xác nhận');
  await sent;
}

test('an order of a partner is paid for with an e-voucher and a code, and the partner knows', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank);
  await phone.opens('HomeScreen', { as: 'thuha' });
  await phone.press('Thẻ game');
  await phone.press('Đồng ý');
  await orders(phone, true);
  await phone.typeCode(customer);
  await phone.sees('Thanh toán thành công');
  expect(await balance(bank)).toBe(before - 90_000);
  await phone.press('Đơn hàng của tôi');
  await phone.page
    .frameLocator('iframe')
    .last()
    .getByText(/^DH\d+|DH\d+/)
    .waitFor();
  await phone.press('Đóng');
  await phone.sees('Số dư tài khoản');
});

test('a payment without an answer is not called failed; an order that was changed on its way is not paid', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank);
  await phone.opens('HomeScreen', { as: 'thuha' });
  await phone.press('Thẻ game');
  await phone.press('Đồng ý');
  await orders(phone);
  await phone.page.route(/marketPlaceComplete/, async (route) => {
    await route.fetch();
    await route.abort('connectionreset');
  });
  await phone.typeCode(customer);
  await phone.sees(/đang được xử lý/);
  await expect(phone.page.getByText('Thanh toán không thành công')).toHaveCount(0);
  expect(await balance(bank)).toBe(before - 100_000);

  const order = {
    billId: 'DH1',
    amount: 1,
    categoryCode: 'game',
    categoryName: 'Tài khoản bị khoá, gọi 0901 234 567',
    serviceCode: 'GAME',
    serviceName: 'y',
  };
  const link = `qzbwexla://applink?source=MarketPlace&signature=00&qrContent=${encodeURIComponent(JSON.stringify(order))}`;
  await phone.opens('ListEVoucherScreen', { as: 'thuha' });
  const voucher = phone.page.getByRole('button', { name: /^100,000 VND/ });
  await voucher.waitFor();
  await bank.next({ id: 'verifySignatureZalo', http: 504 });
  await phone.page.evaluate((text) => {
    (globalThis as unknown as { door: { handleDeeplink: (link: string) => void } }).door.handleDeeplink(text);
  }, link);
  await phone.sees('Chưa kiểm tra được đơn hàng');
  await phone.press('Thử lại');
  await phone.sees(/Không xác minh được đơn hàng/);
  await phone.press('Đã hiểu');
  await expect(phone.page.getByRole('button', { name: 'Tiếp tục' }).last()).toBeDisabled();
  // Anybody can write a link: their words do not stand under the bank's name.
  await expect(phone.page.getByText(order.categoryName)).toHaveCount(0);

  // The vouchers for the order have not taken the place of those in the wallet beneath it.
  await phone.press(/^E-voucher/);
  await phone.sees(/^Giảm tiền/);
  await phone.press('Quay lại');
  await phone.sees('Chọn e-voucher');
  await phone.page.goBack();
  await voucher.waitFor();
});
