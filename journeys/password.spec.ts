import { expect, test } from './journey';

test('the password is changed with a code by SMS, and the session goes on @bare', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  await phone.opens('ChangePassScreen', { as: 'thuha' });
  await phone.type('Mật khẩu hiện tại', customer.password);
  await phone.type(/^Mật khẩu mới/, 'Moi@2027');
  await phone.type('Nhập lại mật khẩu mới', 'Moi@2026');
  await phone.sees('Mật khẩu không khớp');
  await phone.type('Nhập lại mật khẩu mới', 'Moi@2027');
  await phone.press('Cập nhật');
  await phone.field(/^Mã gồm/).waitFor();
  await phone.typeCode(customer, '00000000');
  await expect(phone.field(/^Mã gồm/)).toHaveValue('');
  await phone.sees('Mã xác thực không đúng');
  expect(await bank.received('changePassword')).toHaveLength(1);
  await phone.typeCode(customer);
  await phone.sees('Đổi mật khẩu thành công');
});

test('a change of the password that the phone has sent twice is not called refused', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  await phone.opens('ChangePassScreen', { as: 'thuha' });
  await phone.type('Mật khẩu hiện tại', customer.password);
  await phone.type(/^Mật khẩu mới/, 'Moi@2027');
  await phone.type('Nhập lại mật khẩu mới', 'Moi@2027');
  await phone.press('Cập nhật');
  await bank.next({ id: 'changePassword', after: true, http: 401 });
  await phone.typeCode(customer);
  await phone.sees(/đăng nhập lại bằng mật khẩu mới/);
  await phone.press('Đóng');
  await phone.type('Mật khẩu', 'Moi@2027');
  await phone.press(/^Đăng nhập$/);
  await phone.sees('Số dư tài khoản');
});
