import { expect, test } from './journey';

test('a branch is found on the map by its name; who keeps their own place to themselves sees the map alone', async ({
  phone,
  bank,
}) => {
  const { page } = phone;
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation({ latitude: 21.0245, longitude: 105.8412 });
  await bank.next({ id: 'getMarker', http: 500 });
  await bank.next({ id: 'getMarker', late: 3000 });
  await phone.opens('ATMScreen', { as: 'thuha' });
  await phone.press('Thử lại');
  await page.getByRole('button', { name: /^ATM / }).first().click();
  await phone.sees('Mở bằng ứng dụng bản đồ');
  await phone.type('Tìm theo tên', ' hàng BÀI');
  await phone.press('Tìm kiếm');
  await phone.press(/^Chi nhánh Hàng Bài/);
  await phone.sees('13 Hàng Bài, Hà Nội');
  // What was on its way is not asked for twice, or its places would stand there twice.
  expect(await bank.received('getMarker')).toHaveLength(3);

  await page.context().clearPermissions();
  await phone.opens('ATMScreen', { as: 'thuha' });
  await expect(page.getByRole('button', { name: /^(ATM|Chi nhánh) / })).not.toHaveCount(0);
  await expect(phone.field('Tìm theo tên')).toHaveCount(0);
});
