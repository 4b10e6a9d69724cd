/*
 * Drives two journeys in which a transfer runs into a limit and leads from there to raising it. In
 * the first, the limit set in the opening half is what the transfer in the second half hits, so
 * the steps build on one another and cannot be reordered. The second goes through a video call in
 * an iframe, first broken off and then completed. Both act through the phone fixture, while the
 * bank fixture queues answers and tells which requests have come in.
 */
import { expect, test } from './journey';

const FAST_DEAL = 'Chuyển nhanh 24/7: Hạn mức mỗi giao dịch';

test('a lowered limit stops a transfer, and raising it again leads back to the form @texts', async ({
  phone,
  bank,
}) => {
  const { password } = await bank.person('minhquan');
  // Playwright's clock goes in before the app is opened, so that the page's timers run on it from
  // the start.
  await phone.page.clock.install();
  await phone.opens('ChangeLimit', { as: 'minhquan' });
  await phone.type(FAST_DEAL, '400000000');
  await phone.press('Hoàn thành');
  // 400,000,000 is above the ceiling of 100,000,000 that the message names. The app has to stop
  // this by itself, which is why the bank must have received no setLimitTransaction.
  await phone.sees(/^Chuyển nhanh 24\/7 : Hạn mức mỗi giao dịch tối đa là 100,000,000 VND/);
  expect(await bank.received('setLimitTransaction')).toHaveLength(0);
  await phone.press('Khôi phục');
  await expect(phone.field(FAST_DEAL)).toHaveValue('100,000,000');
  await phone.type(FAST_DEAL, '60000000');
  await phone.press('Hoàn thành');
  await phone.sees('Thay đổi hạn mức thành công');
  await phone.sees('60,000,000 VND');
  // Text in the page that isn't visible doesn't count here, hence the filter.
  await expect(phone.page.getByText(/Hạn mức trong ngày/).filter({ visible: true })).toHaveCount(0);

  await phone.opens('InterbankTransfer', { as: 'minhquan' });
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.type('Nhập số tài khoản', '190310027');
  await phone.press(/^Ngân hàng thụ hưởng/);
  await phone.press('NH Hai Au');
  await phone.press('Tiếp tục');
  // 85,000,000 lies between the limit just set, 60,000,000, and the ceiling of 100,000,000: it is
  // stopped now and fits once the limit has been raised.
  await phone.type('Nhập số tiền', '85000000');
  await phone.press('Tiếp tục');
  await phone.press('Thay đổi hạn mức');
  await phone.type(FAST_DEAL, '100000000');
  // The refusal has to be queued before the press that calls for it. It answers one request, so
  // the second attempt after it succeeds.
  await bank.next({ id: 'setLimitTransaction', answer: { status: 400, message: 'Hạn mức đang được duyệt' } });
  await phone.press('Hoàn thành');
  await phone.sees('Hạn mức đang được duyệt');
  await phone.press('Thử lại');
  await phone.type(FAST_DEAL, '100000000');
  await phone.press('Hoàn thành');
  await phone.sees('Thay đổi hạn mức thành công');
  await phone.press('Quay lại');
  await phone.sees('190310027');
  // The way through the limit and back must keep both the receiver and the amount.
  await expect(phone.field('Nhập số tiền')).toHaveValue('85,000,000');

  // The transfer has not gone out with the new limit: after a lock it stands there again.
  await phone.leavesFor(3);
  await phone.sees('Số dư tài khoản');
  await phone.press('Chuyển tiền');
  await phone.type('Mật khẩu', password);
  await phone.press(/^Đăng nhập$/);
  await phone.press('Chuyển tiền liên ngân hàng');
  await expect(phone.field('Nhập số tiền')).toHaveValue('85,000,000');
  await phone.press('Tiếp tục');
  await phone.press('Tách thành nhiều giao dịch');
  await phone.sees('Thông tin các giao dịch');
});

test('who opened the account from afar gets higher limits after a video call', async ({ phone, bank }) => {
  await phone.opens('InternalTransfer', { as: 'khanhlinh' });
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.type(/^Nhập số tài khoản/, '1002886601');
  await phone.press('Tiếp tục');
  await phone.type('Nhập số tiền', '110000000');
  await phone.press('Tiếp tục');
  await phone.press('Nâng hạn mức');
  await phone.sees('Gói Khởi đầu');
  await phone.page.getByRole('radio', { name: /Gói Nâng cao/ }).click();
  await phone.press('Tiếp tục');

  await phone.sees('Trước khi gọi');
  await phone.press('Tiếp tục');
  // Waits for the button in the call without clicking it, so that going back leaves the call
  // unverified. The app then asks the bank for the outcome and must show the step before the call
  // again.
  await phone.page.frameLocator('iframe').getByRole('button', { name: 'Gói Nâng cao' }).waitFor();
  await phone.press('Quay lại');
  await expect.poll(async () => (await bank.received('checkEkycVideoCall')).length).toBeGreaterThan(0);
  await phone.sees('Trước khi gọi');

  await phone.press('Tiếp tục');
  await phone.page.frameLocator('iframe').getByRole('button', { name: 'Gói Nâng cao' }).click();
  await phone.page.frameLocator('iframe').getByText('Đã xác minh xong').waitFor();
  // This time the call has ended with a verification, so the same way back leads to the higher
  // limit.
  await phone.press('Quay lại');
  await phone.sees('Nâng hạn mức thành công');
  await phone.sees('1,000,000,000 VND');
});
