import { createDecipheriv, createHash, privateDecrypt } from 'node:crypto';
import { loadEnvFile } from 'node:process';
import type { Page } from '@playwright/test';
import type { Call } from '../app/platform/recorder';
import { expect, type Phone, test } from './journey';

loadEnvFile('.env.local');
const privateKey = process.env.BANK_ANALYTICS_PRIVATE_KEY!.replaceAll('\\n', '\n');

const plain = (text: string) => Buffer.from(text.replaceAll('...', '+').replaceAll('---', '/'), 'base64');
const md5 = (...parts: Buffer[]) => createHash('md5').update(Buffer.concat(parts)).digest();

/** Opens an attribution event as the bank does. */
function opened({ data, key }: { data: string; key: string }): string {
  const secret = privateDecrypt({ key: privateKey, oaepHash: 'sha1' }, plain(key));
  const cipher = plain(data);
  const salt = cipher.subarray(8, 16);
  const parts = [md5(secret, salt)];
  for (const _ of [1, 2]) parts.push(md5(parts.at(-1)!, secret, salt));
  const [first, second, vector] = parts as [Buffer, Buffer, Buffer];
  const aes = createDecipheriv('aes-256-cbc', Buffer.concat([first, second]), vector);
  return Buffer.concat([aes.update(cipher.subarray(16)), aes.final()]).toString();
}

/** Everything that left this page for an outside service, as whoever receives it can read it. */
async function told(page: Page): Promise<string[]> {
  const calls = await page.evaluate(() => (globalThis as unknown as { door: { recorded(): Call[] } }).door.recorded());
  return calls.map(({ service, call, args }) => {
    const sealed = service === 'attribution' && call === 'logEvent';
    const [name, values] = args as [string, { data: string; key: string }];
    return sealed ? `${service} ${name} ${opened(values)}` : `${service} ${call} ${JSON.stringify(args)}`;
  });
}

/** Everything that this phone keeps in its safe: tokens, keys and PINs. */
const kept = (page: Page) =>
  page.evaluate(() => {
    const secrets: string[] = [];
    const gather = (text: string) =>
      JSON.parse(text, (_, value) => {
        if (typeof value === 'string' && value.length > 7) secrets.push(value);
        return value;
      });
    for (const [name, text] of Object.entries(localStorage)) if (name.startsWith('secure:')) gather(text);
    return secrets;
  });

async function pays(phone: Phone, account: string) {
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.type(/^Nhập số tài khoản/, account);
  await phone.press('Tiếp tục');
  await phone.type('Nhập số tiền', '1500000');
  await phone.type('Nội dung', 'An trua');
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
  await phone.press('Tiếp tục');
}

test('from the first sign-in to a payment the services learn each step in order, and no secret', async ({
  phone,
  bank,
}) => {
  const { page } = phone;
  const customer = await bank.person('thuha');
  const secrets = [customer.password, 'Sai@12345', '00000000'];
  await phone.starts();
  await phone.type('Tên đăng nhập', customer.userName);
  await phone.type('Mật khẩu', 'Sai@12345');
  await phone.press('Đăng nhập');
  await expect.poll(async () => (await told(page)).join()).toContain('zudoru-login-fail');
  await phone.fillsIn(customer);
  secrets.push(await bank.code(customer));
  await phone.typeCode(customer);
  await phone.press('Thiết lập sau');
  await phone.skipsGuide();

  await phone.opensNext('InternalTransfer');
  await pays(phone, '1002886601');
  await phone.sees('Xác thực giao dịch');
  await phone.typeCode(customer, '00000000');
  await phone.sees('Mã xác thực không đúng');
  secrets.push(await bank.code(customer));
  await phone.typeCode(customer);
  await phone.sees('Giao dịch thành công');
  await expect.poll(async () => (await told(page)).join()).toContain('zudoru-cash-txn_success');

  const all = await told(page);
  const steps = [
    'zudoru-screenview-welcome',
    'zudoru-login-fail',
    'zudoru-login-first_active_otp_success',
    'zudoru-login-pin_setup-tap-button-setup_later',
    'zudoru-cash-input_internal_transfer',
    'zudoru-cash-verify_sms_otp_txn_fail',
    'zudoru-cash-txn_success',
  ];
  const places = steps.map((step) => all.findIndex((line) => line.includes(step)));
  expect(places).toEqual(places.toSorted((one, other) => one - other));
  expect(places).not.toContain(-1);
  // Told once the bank has said who the customer is, whatever is pressed meanwhile.
  expect(all.join()).toContain('apprb_1stlogin_success');

  secrets.push(...(await kept(page)));
  expect(secrets.length).toBeGreaterThan(5);
  for (const secret of secrets) expect(all.filter((line) => line.includes(secret))).toEqual([]);
  const open = all.filter((line) => !line.startsWith('attribution')).join();
  expect(open).toContain('******6601');
  for (const account of ['1001886601', '1002886601']) expect(open).not.toContain(account);
});

test('a soft token pays without a word of its keys, codes and PIN, while the services hang', async ({
  phone,
  bank,
}) => {
  const { page } = phone;
  const customer = await bank.person('minhquan');
  await page.route('**/mask-data', () => {});
  await phone.opens('InternalTransfer', { as: 'minhquan' });
  await phone.setsUpSoftToken(customer);
  await pays(phone, '1001886601');
  await phone.typePin(customer.pin);
  await phone.press('Xác nhận');
  await phone.sees('Giao dịch thành công');
  await expect.poll(async () => (await told(page)).join()).toContain('apprb_cash_txn_success');

  const all = await told(page);
  const secrets = [customer.password, `"${customer.pin}"`, ...(await kept(page))];
  expect(secrets.length).toBeGreaterThan(4);
  for (const secret of secrets) expect(all.filter((line) => line.includes(secret))).toEqual([]);
});
