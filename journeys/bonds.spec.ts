import type { Bank } from './bank';
import { expect, type Phone, test } from './journey';
import { asksAnew } from './newCode';

const balance = async (bank: Bank, userName = 'thuha') => (await bank.accounts(userName))[0]!.balance;
const back = (phone: Phone) => phone.press('Quay lại');

/** From the list of orders to the word that holds one. */
async function chooses(phone: Phone, order: string, total: string) {
  await phone.press(new RegExp(order));
  await phone.press('Thanh toán');
  await phone.sees('Xác nhận thông tin');
  await phone.sees(total);
}

test('a bond order is paid once, with the proof of its own hold', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank);
  await phone.opens('InvestBond', { as: 'thuha' });
  await phone.press('Thanh toán chuyển nhượng trái phiếu');
  await phone.press(/GD26120003/);
  await phone.sees('Lệnh đang được hạch toán. Vui lòng quay lại sau');

  await chooses(phone, 'GD26120001', '50,055,000 VND');
  await phone.press('Tiếp tục');
  await phone.field(/^Mã gồm/).waitFor();
  for (let step = 0; step < 3; step++) await back(phone);
  await chooses(phone, 'GD26120002', '30,030,000 VND');
  await expect(phone.page.getByLabel(/^Mã gồm/)).toHaveCount(0);
  await phone.press('Tiếp tục');
  await phone.typeCode(customer, '00000000');
  await phone.sees('Mã xác thực không đúng');
  await expect(phone.page.getByRole('progressbar')).toHaveCount(0);
  await expect(phone.field(/^Mã gồm/)).toHaveValue('');
  await asksAnew(phone, bank, customer);
  await phone.typeCode(customer);
  await phone.sees('Giao dịch thành công');
  expect(await balance(bank)).toBe(before - 30_030_000);
  await phone.press('Kết thúc');

  await phone.opens('ListBondPayment', { as: 'thuha' });
  await phone.sees('GD26120001');
  await expect(phone.page.getByText('GD26120002')).toHaveCount(0);
});

test('a customer buys bonds with the soft token, is paid for them, and gets the money back at the end', async ({
  phone,
  bank,
}) => {
  const buyer = await bank.person('minhquan');
  const [before, sold] = await Promise.all([balance(bank, 'minhquan'), balance(bank)]);
  await phone.opens('ListBondPayment', { as: 'minhquan' });
  await phone.setsUpSoftToken(buyer);
  await chooses(phone, 'GD26120005', '20,020,000 VND');
  await bank.next({ id: 'holdOrder', answer: { status: 400, message: 'Số dư khả dụng không đủ', code: 'LG-003' } });
  await phone.press('Tiếp tục');
  await phone.sees('Số dư khả dụng không đủ');
  // A second press within a second counts as a slip of the finger.
  await phone.press('Tiếp tục');
  await phone.typePin(buyer.pin);
  await phone.sees('Giao dịch thành công');
  await phone.sees('20,020,000 VND');
  expect(await balance(bank, 'minhquan')).toBe(before - 20_020_000);
  // The price less the fee, and the interest until today.
  expect((await balance(bank)) - sold).toBeGreaterThan(20_000_000 - 22_000);

  await phone.opens('BondBalance', { as: 'minhquan' });
  await phone.press(/20,000,000 VND/);
  await phone.goesTo('Lịch sử dòng tiền');
  await phone.sees('Trả gốc trái phiếu');

  await bank.forward(370 * 86_400_000);
  await phone.opens('BondBalance', { as: 'minhquan' });
  await phone.sees('80,000,000 VND');
  await expect(phone.page.getByText('20,000,000 VND')).toHaveCount(0);
  expect(await balance(bank, 'minhquan')).toBeGreaterThan(before + 20_000_000);
});

test('a bond payment without an answer is neither called done nor sent again', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank);
  await phone.opens('ListBondPayment', { as: 'thuha' });
  await chooses(phone, 'GD26120001', '50,055,000 VND');
  await phone.press('Tiếp tục');
  await phone.page.route(/confirmBondPayment/, async (route) => {
    await route.fetch();
    await route.abort('connectionreset');
  });
  await phone.typeCode(customer);
  await phone.sees(/đang được xử lý/);
  await expect(phone.page.getByText('50,055,000 VND')).toHaveCount(0);
  expect(await bank.received('confirmBondPayment')).toHaveLength(1);
  expect(await balance(bank)).toBe(before - 50_055_000);
});

test('a bond shows its own figures, and nothing of the one before when the bank refuses @flat', async ({
  phone,
  bank,
}) => {
  await phone.opens('AccountScreen', { as: 'thuha' });
  await phone.press(/TP010000010003/);
  // Half a year has 181 to 184 days.
  const all = /62,[23]\d{2},\d{3}\sVND/;
  await phone.sees(all);
  await phone.goesTo('Lịch sử dòng tiền');
  await phone.press(/Trả gốc trái phiếu/);
  await phone.sees('Số tiền sau thuế');
  await back(phone);
  await back(phone);

  await bank.next({ id: 'inqCashFollow', answer: { status: 400, message: 'Hệ thống đang bận' } });
  await phone.press(/TP010000010001/);
  await phone.sees('Hệ thống đang bận');
  await phone.sees('100,000,000 VND');
  await expect(phone.page.getByText(all)).toHaveCount(0);

  await phone.opens('InforBondBalance', { as: 'thuha', params: { index: 0, ownCode: 'SOLD' } });
  await phone.sees(/không còn nắm giữ/);
});

test('investment bonds are read to the last page, and a refused payment leads back to its holding', async ({
  phone,
  bank,
}) => {
  await phone.opens('InvestmentBondListScreen', { as: 'duclong' });
  await phone.page.getByRole('link', { name: 'tại đây' }).click();
  await expect(phone.page.frameLocator('iframe').getByText(/Trái phiếu không phải là tiền gửi/)).toBeVisible();
  await phone.press('Đóng');
  const last = phone.page.getByText('TP010000040052');
  await expect(async () => {
    await phone.page
      .getByText(/^TP01000004/)
      .last()
      .scrollIntoViewIfNeeded();
    await expect(last).toBeVisible({ timeout: 200 });
  }).toPass();
  await last.click();
  await phone.goesTo('Lịch sử dòng tiền');
  for (const [answer, told] of [
    [{ status: 500 }, /Hệ thống đang bận.*500/],
    [{ status: 200, data: [] }, /Hệ thống đang bận/],
  ] as const) {
    await bank.next({ id: 'getCashHistoryDetail', answer });
    await phone.press(/Trả gốc trái phiếu/);
    await phone.sees(told);
    await phone.press('Đóng');
  }
  await phone.press(/^Trả lãi/);
  await phone.sees('Chi tiết trả lãi');
  await phone.sees('5%');
  await back(phone);
  await back(phone);
  await phone.sees('TP010000040052');
});
