/*
 * Feeds the app broken answers, records, links and messages and checks that it stays usable.
 * `door` calls entry points that the page offers on `globalThis`, the way a link or notice would
 * arrive from outside.
 */
import { expect, type Phone, test } from './journey';

type Door = {
  handleDeeplink: (link: string) => void;
  noticeTapped: (notice: object) => void;
  push: (name: string) => void;
};

/**
 * `evaluate` hands over a single argument, so name and value travel as one pair.
 */
const door = ({ page }: Phone, call: keyof Door, given: unknown) =>
  page.evaluate(
    ([name, value]) => (globalThis as unknown as { door: Record<string, (value: unknown) => void> }).door[name]!(value),
    [call, given] as const,
  );

test('an answer in a shape that nobody expects stops one screen, and only until it is tried again', async ({
  phone,
  bank,
}) => {
  await phone.opens('ChangePinScreen', { as: 'thuha' });
  // Queued before the screen opens and used up by its first request, so the retry gets real
  // accounts.
  await bank.next({ id: 'accountList', answer: { status: 200, data: [null] } });
  await door(phone, 'push', 'InternalTransfer');
  await phone.press('Thử lại');
  await phone.sees('1001-8866-01 - Tài khoản thanh toán');
});

test('neither a damaged record on the phone nor a link or message that makes no sense stops the app', async ({
  phone,
  bank,
}) => {
  await phone.signIn(await bank.person('thuha'));
  await phone.page.evaluate(() => {
    const kept = JSON.parse(localStorage.getItem('persist:root')!);
    localStorage.setItem('persist:root', JSON.stringify({ ...kept, notification: '{"data":', softtoken: 'null' }));
    localStorage.setItem('ZUVEVIDE_CACHED_V1', '[[');
    localStorage.setItem('CONFIG_HOME_CACHE', 'x');
    localStorage.setItem('secure:username', '{');
  });
  // A fresh load makes the app start from the damaged records.
  await phone.page.goto('/');
  await phone.sees('Nguyễn Thu Hà');
  for (const link of [
    '%',
    'https://%zz',
    'qzbwexla://applink?referralCode=%E0%A4%A',
    'https://links.bank.example/app/nowhere',
  ])
    await door(phone, 'handleDeeplink', link);
  await door(phone, 'noticeTapped', { data: { injectedData: '{no record' } });
  await phone.goesTo('Tài khoản');
  await expect(phone.field('Mật khẩu')).toBeVisible();
});
