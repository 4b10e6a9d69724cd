/*
 * Takes certificates through confirmation, purchase, early sale, renewal and bulk dealing, and
 * holds the bank's balances against what the screens say. A request costs or pays nothing until
 * the customer's code is accepted, and some requests then wait until `bank.forward` has moved time
 * on. Each test that follows money has its own `balance`, because the customers and accounts
 * differ. Several certificates and accounts are named by fixed numbers, so the tests lean on the
 * data that the bank starts with.
 */
import { expect, test } from './journey';

test('a change of a certificate holds once the customer has read its terms and proved who confirms it', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  await phone.opens('AccountScreen', { as: 'thuha' });
  await phone.press(/CCTG00010003/);
  await phone.press('Xác nhận ngay');
  await phone.page.getByText('Điều khoản và điều kiện').last().click();
  // The terms are shown in a frame, and a locator on the page itself does not look inside frames.
  await expect(phone.page.frameLocator('iframe').getByText(/Quý khách mua, nắm giữ/)).toBeVisible();
  await phone.press('Đóng');
  await phone.page.getByRole('checkbox').click();
  await phone.press('Xác nhận');
  await phone.typeCode(customer);
  await phone.sees('Xác nhận của Quý khách đã được ghi nhận');
  await phone.press('Xem danh sách');
  await phone.press(/CCTG00010003/);
  await phone.sees('Bên mua xác nhận');
  // With the button gone, the same change cannot be confirmed a second time from here.
  await expect(phone.page.getByRole('button', { name: 'Xác nhận ngay' })).toHaveCount(0);
});

test('the contract of a certificate can be read by whoever owns it', async ({ phone }) => {
  await phone.opens('CDDealScreen', { as: 'thuha', params: { id: 'CD010000010001' } });
  await phone.press('Thông tin chứng chỉ');
  await phone.press('Hợp đồng mua');
  // The contract is drawn on a canvas, which has no text to look for, so a visible canvas is the
  // sign that it opened.
  await expect(phone.page.frameLocator('iframe').locator('canvas').first()).toBeVisible();
});

test('a certificate is bought for what the bank said it costs, once, and can be followed', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const balance = async () => (await bank.accounts('thuha')).find(({ acctNo }) => acctNo === '1001886601')!.balance;
  const before = await balance();
  await phone.opens('SaveScreen', { as: 'thuha' });
  await phone.page.getByRole('button', { name: 'Chứng chỉ tiền gửi' }).first().click();
  await phone.press('Mua chứng chỉ tiền gửi');
  await phone.press('Mua ngay');
  // One dong below the minimum, to test the edge itself.
  await phone.type('Tối thiểu 11,000,000 VND', '10999999');
  await phone.sees('Số tiền mua tối thiểu là 11,000,000 VND');
  await phone.type('Tối thiểu 11,000,000 VND', '900000000');
  await phone.sees('Số tiền vượt quá số dư khả dụng');
  // Not a sum that can be bought in full: of 25,050,000 typed, 25,000,000 is shown for
  // confirmation and charged, and the other 50,000 stays in the account.
  await phone.type('Tối thiểu 11,000,000 VND', '25050000');
  await phone.press('Kỳ hạn: Chọn kỳ hạn');
  await phone.page.getByRole('radio', { name: '12 tháng 6.3%/năm' }).click();
  await phone.type('Mã nhân viên giới thiệu', 'NV00682');
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
  await phone.sees('Họ tên: Đặng Hoài Nam');
  // The form looks for the accounts anew whenever it is seen again, and nobody waits for that.
  await bank.next({ id: 'certificateAccountList', late: 2500, http: 500 });
  // Going back and straight on again leaves the late failure behind, and the amount has to survive
  // the round trip.
  await phone.press('Quay lại');
  await phone.press('Tiếp tục');
  await phone.sees('25,000,000 VND');
  await phone.page.getByRole('checkbox').click();
  await phone.press('Xác nhận');
  await phone.typeCode(customer, '00000000');
  await phone.sees('Mã xác thực không đúng');
  await phone.press('Thử lại');
  // Checked between the wrong code and the right one, so that a charge made by the wrong code
  // could not hide in the final sum.
  expect(await balance()).toBe(before);
  await phone.typeCode(customer);
  await phone.sees('Yêu cầu thành công');
  expect(await balance()).toBe(before - 25_000_000);

  await phone.press('Xem danh sách');
  await phone.press(/CCTG00010009/);
  await phone.sees('Chờ bên bán xác nhận');
  // Two hours, in milliseconds, take the purchase from waiting for the seller to being owned. The
  // list is then opened afresh to read the new state.
  await bank.forward(2 * 3_600_000);
  await phone.opens('SaveScreen', { as: 'thuha' });
  await phone.press(/CCTG00010009/);
  await phone.sees('Đang sở hữu');
});

test('an order that gets no answer is neither done nor refused, and does not stand there to be given again', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  await phone.opens('CDIntroScreen', { as: 'thuha' });
  await phone.press('Mua ngay');
  await phone.type('Tối thiểu 11,000,000 VND', '11000000');
  await phone.press('Kỳ hạn: Chọn kỳ hạn');
  await phone.page.getByRole('radio', { name: /^3 tháng/ }).click();
  await phone.press('Tiếp tục');
  await phone.page.getByRole('checkbox').click();
  await phone.press('Xác nhận');
  // Set up before the code is typed, since that is what sends the order. The bank still carries it
  // out; just the answer is lost.
  await phone.page.route(/orders\/complete/, async (route) => {
    await route.fetch();
    await route.abort('connectionreset');
  });
  await phone.typeCode(customer);
  await phone.sees(/đang được xử lý/);
  // The wait for the pending message comes first. Otherwise a count of zero could pass while the
  // screen was still loading.
  await expect(phone.page.getByText('Yêu cầu thành công')).toHaveCount(0);
  await phone.press('Xem danh sách');
  await phone.press(/11,000,000 VND/);
  await phone.sees('Chờ bên bán xác nhận');
});

test('a certificate is sold back early for what was offered, and another one goes on', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const balance = async () => (await bank.accounts('thuha')).find(({ acctNo }) => acctNo === '1001886601')!.balance;
  const before = await balance();
  // Early sale and renewal end in the same steps. It starts on the page with the terms to tick and
  // leaves the phone on the certificate's details, where both callers read the new state.
  const confirms = async () => {
    await phone.page.getByRole('checkbox').click();
    await phone.press('Xác nhận');
    await phone.typeCode(customer);
    await phone.sees('Yêu cầu thành công');
    await phone.press('Xem chi tiết chứng chỉ');
  };
  await phone.opens('CDDealScreen', { as: 'thuha', params: { id: 'CD010000010001' } });
  await phone.press('Bán lại trước hạn');
  await phone.press('Đã hiểu');
  await phone.press('Tiếp tục');
  await phone.sees(/Bằng việc bán lại trước hạn/);
  await phone.press('Tiếp tục');
  await phone.sees('Ngày nhận tiền dự kiến');
  await confirms();
  await phone.sees('Yêu cầu bán lại trước hạn');
  await expect(phone.page.getByRole('button', { name: 'Bán lại trước hạn' })).toHaveCount(0);

  await phone.opens('CDDealScreen', { as: 'thuha', params: { id: 'CD010000010002' } });
  await phone.press('Gia hạn');
  await phone.press('Tiếp tục');
  await phone.press(/Chọn kỳ hạn/);
  await phone.page.getByRole('radio', { name: /^12 tháng/ }).click();
  await phone.press('Tiếp tục');
  await phone.sees('Số tiền gia hạn');
  await confirms();
  await phone.sees('Yêu cầu gia hạn');

  // Both requests are in, yet no money has moved: the payment for the early sale comes with the
  // days that pass next.
  expect(await balance()).toBe(before);
  await bank.forward(3 * 86_400_000);
  await phone.opens('SaveScreen', { as: 'thuha' });
  // The renewed certificate is awaited first, which proves that the list has loaded before the
  // sold one is found missing.
  await phone.sees('CCTG00010002');
  await expect(phone.page.getByText('CCTG00010001')).toHaveCount(0);
  // A lower bound, so the exact proceeds of the sale may differ without breaking the test.
  expect(await balance()).toBeGreaterThan(before + 50_000_000);
});

test('who deals in certificates confirms a hundred at once, and none of them twice', async ({ phone, bank }) => {
  const customer = await bank.person('duclong');
  const balance = async () => (await bank.accounts('duclong'))[0]!.balance;
  const before = await balance();
  await phone.opens('CDManagementScreen', { as: 'duclong' });
  await phone.sees('Đã chọn: 0/130');
  // One order takes at most a hundred: of 130 waiting, 100 are chosen and 30 must be left
  // afterwards.
  await phone.press('Chọn tất cả (100)');
  await phone.press('Tiếp tục');
  await phone.sees('100 giao dịch');
  await phone.page.getByRole('checkbox', { name: /Tôi đồng ý bán/ }).click();
  await phone.press('Xác nhận');
  await phone.typeCode(customer);
  await phone.sees('Yêu cầu thành công');
  const sold = await balance();
  // A hundred sales bring more than 1,100,000,000, which is over 11,000,000 apiece on average.
  expect(sold).toBeGreaterThan(before + 1_100_000_000);
  await phone.press('Quản lý giao dịch');
  await phone.sees('Đã chọn: 0/30');

  await phone.goesTo('Mua trước hạn');
  await phone.page.getByRole('checkbox', { name: 'GDEARLY1' }).click();
  await phone.press('Tiếp tục');
  await phone.page.getByRole('checkbox', { name: /Tôi đồng ý mua/ }).click();
  await phone.press('Xác nhận');
  await phone.press('Đã hiểu');
  await phone.typeCode(customer);
  await phone.sees('Yêu cầu thành công');
  // Measured from `sold`, not `before`, so the price of this one purchase stands apart from the
  // proceeds of the hundred sales.
  expect(await balance()).toBe(sold - 11_150_000);
});
