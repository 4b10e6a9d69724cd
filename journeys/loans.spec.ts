/*
 * Follows a staff loan from the notice of its approval, through the contract, to the money on the
 * account. The contract has to be confirmed first: afterwards no contract waits for confirmation,
 * and it can be chosen for a payout. Both steps end with a newly requested code, and the balance
 * at the start and end proves the payout.
 */
import { expect, test } from './journey';
import { asksAnew } from './newCode';

test('an approved staff loan is confirmed from its notice, and then paid out', async ({ phone, bank }) => {
  const customer = await bank.person('hoainam');
  const main = async () => (await bank.accounts('hoainam'))[0]!.balance;
  const before = await main();

  await phone.opens('NotificationScreen', { as: 'hoainam', params: { tab: 1 } });
  await phone.press(/Hạn mức đã được phê duyệt/);
  // A locator is looked up anew at each use, so this one serves both forms. Of several such
  // buttons in the page it takes the last.
  const goOn = phone.page.getByRole('button', { name: 'Tiếp tục' }).last();
  await expect(phone.page.frameLocator('iframe').getByText('300,000,000 VND')).toBeVisible();
  await phone.page.getByText('Tôi đã đọc, hiểu rõ và đồng ý với').click({ position: { x: 5, y: 5 } });
  // A click on the words alone must not count as consent; the box itself has to be ticked.
  await expect(goOn).toBeDisabled();
  await phone.page.getByRole('checkbox').click();
  await goOn.click();
  await asksAnew(phone, bank, customer);
  await phone.typeCode(customer);
  await phone.sees('Xác nhận hợp đồng thành công');
  await phone.press('Kết thúc');

  await phone.opens('LoanStaffScreen', { as: 'hoainam' });
  await phone.press('Xác nhận hợp đồng');
  await phone.sees('Không có hợp đồng nào chờ xác nhận');
  await phone.press('Quay lại');
  await phone.press('Đề nghị giải ngân');
  await phone.sees('150,000,000 VND');
  await phone.press(/^Hợp đồng tín dụng/);
  await phone.page.getByRole('radio', { name: 'HDTD-0682' }).click();
  await phone.sees('300,000,000 VND');
  await phone.sees('8.9%');
  await phone.page.getByRole('checkbox').click();
  // One above the 300,000,000 that remain, to test the edge; the exact remainder is accepted next.
  await phone.type('Số tiền đề nghị giải ngân', '300000001');
  await goOn.click();
  await phone.sees('Số tiền vượt quá hạn mức còn lại');
  await phone.type('Số tiền đề nghị giải ngân', '300000000');
  await phone.page.waitForTimeout(1000);
  await goOn.click();
  await asksAnew(phone, bank, customer);
  await phone.typeCode(customer);
  await phone.sees('Giải ngân thành công');
  await phone.sees('12 tháng');
  expect(await main()).toBe(before + 300_000_000);
});
