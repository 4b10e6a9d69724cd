import axe from 'axe-core';
import { expect, type Phone, test } from './journey';

const RULES = {
  runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
  rules: {
    // The bank's colours are what they are.
    'color-contrast': { enabled: false },
    'label-content-name-mismatch': { enabled: true },
  },
};

/** Holds what lies on the screen against the rules that screen readers go by. */
async function reads({ page }: Phone, sight: string) {
  await page.evaluate(axe.source);
  const faults = await page.evaluate(async (rules) => {
    const { violations } = await (globalThis as unknown as { axe: typeof axe }).axe.run(rules);
    return violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
  }, RULES);
  expect.soft(faults, sight).toEqual([]);
}

test('whoever hears the app instead of seeing it can pay, save and settle things', async ({ phone, bank }) => {
  await phone.opens('InternalTransfer', { as: 'thuha' });
  await phone.press(/^Tài khoản nguồn 1001/);
  await phone.sees('Chọn tài khoản');
  await reads(phone, 'the accounts to pay from');
  await phone.press('Đóng');
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.type(/^Nhập số tài khoản/, '1002886601');
  await phone.press('Tiếp tục');
  await phone.sees('Trần Minh Quân');
  await phone.type('Nhập số tiền', '1500000');
  await phone.type('Nội dung', 'An trua');
  await reads(phone, 'the transfer form');
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
  await reads(phone, 'the confirmation');
  await phone.press('Tiếp tục');
  await phone.typeCode(await bank.person('thuha'));
  await phone.sees('Giao dịch thành công');
  await reads(phone, 'the receipt');

  for (const [route, text] of [
    ['HomeScreen', 'Dịch vụ đối tác'],
    ['BillPaymentV2Screen', 'Điện'],
    ['CreditScreen', 'Thẻ'],
    ['SaveScreen', 'Tiết kiệm'],
    ['SettingScreen', 'Cài đặt'],
  ] as const) {
    await phone.opens(route, { as: 'thuha' });
    await phone.sees(text);
    await reads(phone, route);
  }
});
