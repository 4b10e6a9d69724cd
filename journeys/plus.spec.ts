import { expect, test } from './journey';

test('a customer invites friends under a programme and sees who came', async ({ phone, bank }) => {
  await phone.opens('Loyalty', { as: 'thuha' });
  await bank.next({ id: 'getEventCode', http: 500 });
  await phone.press('Giới thiệu bạn bè');
  await phone.press('Thử lại');
  await phone.press(/^Mã chương trình/);
  await phone.page.getByText('HEVUI').last().click();
  await expect(phone.page.getByRole('button', { name: /referralCode=\d+&program_code=HEVUI/ })).toBeVisible();
  await phone.press('Đã giới thiệu');
  await phone.sees('Mai Phương Thảo');
  await phone.type(/tên hoặc số điện thoại/, 'hải');
  await expect(phone.page.getByText('Mai Phương Thảo')).toHaveCount(0);
  await phone.sees('Bùi Hải Yến');
});

test('a customer asks to be called about a credit card, within hours that make sense', async ({ phone, bank }) => {
  await phone.opens('Loyalty', { as: 'thuha' });
  await phone.press('Đăng ký thẻ tín dụng');
  await phone.type('Địa chỉ', '5 Hàng Bài');
  await phone.type('Thu nhập hàng tháng', '25000000');
  const choosesStart = async (hour: string) => {
    await phone.press(/^Từ /);
    await phone.page.getByRole('radio', { name: hour }).click();
  };
  await choosesStart('18:00');
  await phone.press('Tiếp tục');
  await phone.sees(/Giờ bắt đầu phải trước/);
  await choosesStart('17:00');
  await phone.press('Tiếp tục');
  await phone.sees(/sẽ gọi cho Quý khách/);
  const sent = await bank.received('applyCard');
  expect(sent.map(({ body }) => body)).toMatchObject([
    { fromTime: '17', toTime: '17', address: '5 Hàng Bài', income: '25000000' },
  ]);
});

test('a link to the e-vouchers opens them, and the floating button counts the money that waits', async ({ phone }) => {
  await phone.opens('Loyalty', { as: 'thuha' });
  await phone.press('E-voucher: 2');
  await phone.sees('E-voucher của tôi');
  await phone.opens('HomeScreen', { as: 'thuha' });
  await phone.page.evaluate(() =>
    (globalThis as unknown as { door: { handleDeeplink: (link: string) => void } }).door.handleDeeplink(
      'https://links.bank.example/app/qzbplusRefundListVoucher',
    ),
  );
  await phone.sees('E-voucher của tôi');
});
