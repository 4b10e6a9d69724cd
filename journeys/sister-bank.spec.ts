import { expect, type Phone, test } from './journey';

async function asksForLoan(phone: Phone) {
  await phone.opens('ProductScreen', { as: 'thuha' });
  await phone.press(/^Voxa/);
  await phone.press('Tiếp tục');
  const goOn = phone.page.getByRole('button', { name: 'Tiếp tục' }).last();
  await phone.press(/Xem đến cuối/);
  await phone.page.getByRole('checkbox').click();
  await goOn.click();
  await phone.sees('Tài khoản nhận giải ngân');
  await phone.press('Xác nhận');
}

for (const [button, seen] of [
  ['Đóng', 'Số dư tài khoản'],
  ['Gửi tiết kiệm', 'Hình thức trả lãi'],
] as const)
  test(`the way to a loan of the sister bank ends on its page, whose button "${button}" leads back into the app`, async ({
    phone,
    bank,
  }) => {
    const identity = { onboardingCollectionStatus: 'COLLECTED', certExpirationDays: '0' };
    await bank.next({ id: 'newCustomerInformation', answer: { status: 200, data: identity }, times: 2 });
    await asksForLoan(phone);
    const page = phone.page.frameLocator('iframe').last();
    await page.getByText('1001-8866-01').waitFor();
    expect(await bank.received('tncConfirm')).toHaveLength(1);
    await page.getByRole('button', { name: button }).click();
    await phone.sees(seen);
  });

test('an account that the sister bank refuses and a page that does not come are no dead ends', async ({
  phone,
  bank,
}) => {
  await phone.page.clock.install();
  await bank.next({ id: 'sister-bank/loan', never: true });
  await bank.next({
    id: 'generateUrlVoxa',
    answer: { status: 400, message: 'Tài khoản này chưa nhận được giải ngân' },
  });
  await asksForLoan(phone);
  await phone.sees('Tài khoản này chưa nhận được giải ngân');
  await phone.press('Đóng');
  await phone.press('Xác nhận');
  await expect.poll(() => bank.received('sister-bank/loan')).toHaveLength(1);
  await phone.page.clock.runFor(31_000);
  await phone.sees('Chưa mở được trang của Voxa');
  await phone.press('Đóng');
  await phone.sees('Số dư tài khoản');
});
