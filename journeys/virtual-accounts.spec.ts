import { expect, test } from './journey';

test('a number is taken off its account, receives nothing, and is put on it again', async ({ phone, bank }) => {
  const customer = await bank.person('minhquan');
  await bank.change('minhquan', { securityTypeMB: 'SM' });
  // The list of accounts that can have such numbers is lost: the button asks for it once more.
  let isLost = false;
  await phone.page.route(/accountList/, (route) => {
    if (isLost || !route.request().postData()?.includes('currencyCode')) return route.continue();
    isLost = true;
    return route.abort('connectionreset');
  });
  await phone.opens('AccountScreen', { as: 'minhquan' });
  await phone.press('Quản lý tài khoản ảo');
  await phone.press('Chi tiết quantran88');
  await phone.press('Huỷ liên kết');
  await phone.sees(/không thể chuyển tiền đến/);
  await phone.press('Huỷ liên kết');
  await phone.typeCode(customer, '00000000');
  await phone.sees('Mã xác thực không đúng');
  await phone.typeCode(customer);
  await phone.sees(/^Huỷ liên kết .* thành công$/);

  await phone.opens('InternalTransfer', { as: 'thuha' });
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.type(/^Nhập số tài khoản/, 'quantran88');
  await phone.press('Tiếp tục');
  await phone.sees('Tài khoản thụ hưởng không tồn tại');

  await phone.opens('AccountScreen', { as: 'minhquan' });
  await phone.press('Quản lý tài khoản ảo');
  await phone.press('Chi tiết quantran88');
  await phone.press('Liên kết lại');
  await phone.sees('Chọn tài khoản liên kết');
  await phone.press('Liên kết lại');
  await phone.page.route(/completeUpdateNumberIdentify/, async (route) => {
    await route.fetch();
    await route.abort('connectionreset');
  });
  await phone.typeCode(customer);
  await phone.sees(/Thay đổi có thể đã có hiệu lực/);
  await phone.press('Quản lý tài khoản');
  await expect(phone.page.getByText('Đang liên kết')).toHaveCount(2);
});
