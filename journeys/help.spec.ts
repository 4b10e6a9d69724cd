/*
 * Opens the support pages and guides, signed in and not, and follows a link from a page into the
 * app. Old web views are imitated by removing features before the page's own scripts run.
 */
import { test } from './journey';

test('help is there for everybody, and its pages lead to the screens that they tell of', async ({ phone }) => {
  // Phones' web views have only lately learned to go through a stream like this; guides are read out on all of them.
  await phone.page.addInitScript('delete ReadableStream.prototype[Symbol.asyncIterator]');
  // Nobody is signed in here, so the guide has to be readable without an account.
  await phone.opens('SupportCenterScreen', { as: 'nobody' });
  await phone.press('Hướng dẫn sử dụng');
  await phone.press('4. HDSD Thanh toán hóa đơn');
  await phone.page
    .frameLocator('iframe')
    .getByRole('img', { name: /mã khách hàng/ })
    .waitFor();

  await phone.opens('SupportCenterScreen', { as: 'thuha' });
  await phone.press('Hỗ trợ sản phẩm, dịch vụ');
  // The page lives in a frame, but its button has to open a screen of the app around it.
  const page = phone.page.frameLocator('iframe');
  await page.getByText('Hạn mức chuyển tiền').click();
  await page.getByRole('button', { name: 'Thay đổi hạn mức' }).click();
  await phone.sees('Chuyển nhanh 24/7');
});

test('a phone whose web view is too old for a guide says what to renew', async ({ phone }) => {
  // Removes the function only inside frames, so the app itself keeps working and can tell the
  // customer what to renew.
  await phone.page.addInitScript('if (self !== top) delete window.structuredClone');
  await phone.opens('TutorialScreen', { as: 'nobody' });
  await phone.press('4. HDSD Thanh toán hóa đơn');
  await phone.sees(/cập nhật Android System WebView/);
});
