import { expect, Phone, test } from './journey';

const CHAU = {
  userName: '0987000111',
  mobile: '0987000111',
  password: 'Chau@1999',
  pin: '',
  fullName: 'Bùi Minh Châu',
};

test('a newcomer opens an account and signs in with it', async ({ phone, bank, browser }) => {
  const { page } = phone;
  const said: string[] = [];
  page.on('console', (message) => said.push(message.text()));
  const tick = (name: string) => page.getByRole('checkbox', { name }).click();
  const pick = async (field: RegExp, choice: string) => {
    await phone.press(field);
    await page.getByRole('radio', { name: choice }).click();
  };

  await page.goto('/');
  await phone.press('Mở tài khoản mới');
  await phone.press('Đến cuối trang');
  await tick('Tôi đã đọc, hiểu rõ và đồng ý với các điều khoản trên');
  await tick('Tôi đồng ý với các điều khoản liên quan khi mở tài khoản');
  await phone.press('Tiếp tục');

  await phone.type('Số điện thoại', CHAU.mobile);
  await phone.press('Tiếp tục');
  await phone.sees('098****111');
  await phone.press('Nhập lại số điện thoại');
  await expect(phone.field('Số điện thoại')).toHaveValue(CHAU.mobile);
  await phone.press('Tiếp tục');
  // The clock runs once the code has been sent.
  await phone.sees(/^02:/);
  await phone.typeCode(CHAU, '00000000');
  await phone.sees('Mã xác thực không đúng. Vui lòng nhập lại (1/3)');
  await phone.typeCode(CHAU);

  await phone.sees('Các bước thực hiện');
  await phone.press('Tiếp tục');
  await phone.sees('BÙI MINH CHÂU');
  await phone.press('Xác nhận');
  await phone.press('Bắt đầu chụp');

  await page.getByRole('radio', { name: 'Lương' }).click();
  await pick(/^Mức thu nhập/, 'Từ 10 đến 30 triệu đồng/tháng');
  await pick(/^Nghề nghiệp/, 'Y tế');
  await pick(/^Chức vụ/, 'Nhân viên');
  await phone.type(/^Email/, 'chau@example.com');
  await phone.press(/^Phòng giao dịch/);
  await phone.type('Tìm kiếm', '(quang');
  await phone.press(/^PGD Hà Đông/);
  await phone.press('Tiếp tục');

  await phone.type(/^Mật khẩu mới/, CHAU.password);
  await phone.type('Xác nhận mật khẩu mới', CHAU.password);
  await page.getByRole('radio', { name: 'Thiết lập sau' }).click();
  await phone.press('Tiếp tục');
  await phone.sees('Mở tài khoản thành công');
  await phone.press('Tiếp tục');
  await phone.skipsGuide();
  await phone.sees('Số dư tài khoản');
  expect(await bank.accounts(CHAU.userName)).toMatchObject([{ kind: 'CA', balance: 0 }]);

  const kept = await page.evaluate(() => JSON.stringify(Object.entries(localStorage)));
  for (const secret of [CHAU.password, '001199004512']) expect(kept + said.join()).not.toContain(secret);

  const another = new Phone(await (await browser.newContext()).newPage(), bank);
  await another.signIn(CHAU);
  await another.sees('Số dư tài khoản');
});
