import type { Route } from '@playwright/test';
import type { Bank } from './bank';
import { expect, type Phone, test } from './journey';
import { reported } from './reported';

const NUMBER = '0967654321';
const AMOUNT = 100_000;

type Door = { screens: () => string[]; handleDeeplink: (link: string) => void };
const screens = ({ page }: Phone) =>
  expect.poll(() => page.evaluate(() => (globalThis as unknown as { door: Door }).door.screens()));
const balance = async (bank: Bank) => (await bank.accounts('thuha'))[0]!.balance;

/** Fills the form in as far as the confirmation. */
async function prepares(phone: Phone) {
  await phone.type('Số điện thoại', NUMBER);
  await phone.press(/^Nhà mạng Viettel/);
  await phone.press('Đóng');
  await phone.press(/^Số tiền/);
  await phone.page.getByRole('radio', { name: '100,000 VND' }).click();
  await phone.press('Tiếp tục');
  await confirms(phone);
}

/** Until the code is on its way. */
async function confirms(phone: Phone) {
  const sent = phone.page.waitForResponse(/\/send\//);
  await phone.press('Xác nhận');
  await sent;
}

test('a phone is topped up once, after a code by SMS, and can be topped up again from the list', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank);
  const writes = (address: RegExp, dataOf: (data: object) => object) =>
    phone.page.route(address, async (route) => {
      const response = await route.fetch();
      const answer = await response.json();
      await route.fulfill({ response, json: { ...answer, data: dataOf(answer.data) } });
    });
  // Some services do not repeat what they have prepared, and wrap their receipt once more.
  await writes(/billPaymentPrepare/, (data) => ({ ...data, previewData: undefined }));
  await writes(/billPaymentComplete/, (data) => ({ data }));
  await phone.opens('ListRechargeScreen', { as: 'thuha' });
  await bank.next({ id: 'getBillPaymentServices', http: 500 });
  await phone.press('Nạp tiền điện thoại');
  await phone.press('Thử lại');
  await prepares(phone);
  await phone.typeCode(customer);
  await phone.sees('Nạp tiền thành công');
  await phone.sees('Mã giao dịch');
  expect(await balance(bank)).toBe(before - AMOUNT);
  await screens(phone).toEqual(['MainScreen', 'ListRechargeScreen', 'RechargeSuccessScreen']);

  await phone.opens('RechargeScreenV2', { as: 'thuha' });
  await phone.press(new RegExp(`^Viettel.*${NUMBER}`));
  await phone.sees('Một trăm nghìn đồng');
  await expect(phone.field('Số điện thoại')).not.toBeEditable();
});

test('a phone is topped up from the menu, by the carrier that its number says @done @nulls', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank);
  await phone.opens('RechargeScreenV2', { as: 'thuha' });
  await phone.press('Chọn dịch vụ');
  await phone.press('Nạp tiền điện thoại');
  await phone.type('Số điện thoại', '0241234567');
  await phone.sees(/^Chưa rõ nhà mạng/);
  await phone.type('Số điện thoại', '+84 967-654-321');
  await phone.sees('Viettel');
  await phone.press(/^Số tiền/);
  await phone.page.getByRole('radio', { name: '100,000 VND' }).click();
  await phone.press('Tiếp tục');
  await phone.sees('Mệnh giá');
  await phone.press('Tiếp tục');
  await phone.sees(/^Nhập mã .* để thanh toán/);
  await phone.typeCode(customer);
  await phone.sees('Giao dịch thành công');
  await phone.sees(NUMBER);
  await expect
    .poll(() => reported(phone, 'apprb_topup_txn_success'))
    .toMatchObject([{ screen_name: 'SuccessScreen', topup_phone_no: NUMBER }]);
  expect(await balance(bank)).toBe(before - AMOUNT);
  expect((await bank.received('sendOTPRecharge'))[0]?.body).toMatchObject({ contractNo: NUMBER, billCode: 'Viettel' });
  await phone.press('Gửi email');
  await phone.type('Email', 'ha@example.com');
  await phone.press('Đồng ý');
  await phone.sees('Gửi email thành công');
});

test('money that arrives while the form is open can be spent, and a digit too many tops up no other phone', async ({
  phone,
  bank,
}) => {
  const empty = async (route: Route) => {
    const response = await route.fetch();
    const answer = await response.json();
    for (const account of answer.data) account.availableBalance = 0;
    await route.fulfill({ response, json: answer });
  };
  await phone.page.route(/accountList/, empty);
  await phone.opens('CardMobileScreen', { as: 'thuha' });
  await phone.type('Số điện thoại', '0967 654 3212');
  await phone.press(/^Số tiền/);
  await phone.page.getByRole('radio', { name: '100,000 VND' }).click();
  await phone.press('Tiếp tục');
  await phone.sees('Số điện thoại thừa chữ số');
  await phone.type('Số điện thoại', '0967 654 321');
  await phone.press('Tiếp tục');
  await phone.sees('Số tiền vượt quá số dư khả dụng');
  await phone.page.unroute(/accountList/, empty);
  await phone.press('Tiếp tục');
  await phone.sees('Mệnh giá');
  expect((await bank.received('sendOTPRecharge'))[0]?.body).toMatchObject({ contractNo: NUMBER });
});

test('three wrong codes pay nothing and leave a confirmation that still works', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank);
  await phone.opens('CardMobileScreenV2', { as: 'thuha' });
  await prepares(phone);
  for (const left of ['2', '1']) {
    await phone.typeCode(customer, '00000000');
    await phone.sees(new RegExp(`còn ${left}`));
    await phone.press('Thử lại');
  }
  await phone.typeCode(customer, '00000000');
  await phone.press('Đóng');
  await screens(phone).toEqual(['MainScreen', 'CardMobileScreenV2', 'BuyCardRechargeConfirmV2']);
  expect(await bank.received('billPaymentComplete')).toHaveLength(0);
  expect(await balance(bank)).toBe(before);

  // Prepared anew it may cost something else, which nobody pays unseen.
  await phone.page.route(/billPaymentPrepare/, async (route) => {
    const answer = await route.fetch();
    await route.fulfill({ body: (await answer.text()).replace(/(?<="paymentAmount":"?)100000/, '99000') });
  });
  await phone.press('Xác nhận');
  await phone.sees(/Số tiền đã thay đổi/);
  await phone.sees('99,000 VND');

  await confirms(phone);
  await phone.typeCode(customer);
  await phone.sees('Nạp tiền thành công');
  expect(await balance(bank)).toBe(before - AMOUNT);
});

test('a top-up that gets no answer, or one that says nothing, is neither done nor refused', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const lost = async (route: Route) => {
    await route.fetch();
    await route.abort('connectionreset');
  };
  for (const loses of [
    () => phone.page.route(/billPaymentComplete/, lost, { times: 1 }),
    () => bank.next({ id: 'billPaymentComplete', after: true, answer: { status: 200 } }),
  ]) {
    const before = await balance(bank);
    await phone.opens('CardMobileScreenV2', { as: 'thuha' });
    await prepares(phone);
    await loses();
    await phone.typeCode(customer);
    await phone.sees(/đang được xử lý/);
    expect(await balance(bank)).toBe(before - AMOUNT);
    await screens(phone).toEqual(['MainScreen', 'UnderWay']);
    await expect.poll(() => reported(phone, 'apprb_topup_txn_success')).toMatchObject([{ screen_name: 'UnderWay' }]);
  }
});

test('a link to phone top-ups waits on a locked phone for the sign-in, then opens the form', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  await phone.signIn(customer);
  await phone.page.goto('/');
  await phone.sees('Số dư tài khoản');
  await phone.page.evaluate(() =>
    (globalThis as unknown as { door: Door }).door.handleDeeplink('https://links.bank.example/app/topupmobile'),
  );
  await phone.type('Mật khẩu', customer.password);
  await phone.press(/^Đăng nhập$/);
  await screens(phone).toEqual(['MainScreen', 'RechargeScreen', 'ListRechargeScreenV2', 'CardMobileScreen']);
  await phone.type('Số điện thoại', NUMBER);
  await phone.sees('Viettel');
});
