import { expect, type Phone, test } from './journey';
import { asksAnew } from './newCode';

const choose = ({ page }: Phone, role: 'tab' | 'radio', name: string) => page.getByRole(role, { name }).click();
const bell = ({ page }: Phone) => page.getByRole('button', { name: /^Thông báo(,|$)/ });
/** A message that was shown outside of the app. */
const taps = ({ page }: Phone) =>
  page.evaluate(() =>
    (globalThis as unknown as { door: { noticeTapped: (notice: object) => void } }).door.noticeTapped({ data: {} }),
  );
const notices = ({ page }: Phone) => page.getByText('Số dư', { exact: true }).filter({ visible: true });

test('a notice is read once: it stands out no more and the badge falls by one @texts @empties', async ({
  phone,
  bank,
}) => {
  await phone.opens('MainScreen', { as: 'thuha' });
  await expect(bell(phone)).toHaveText(/4/);
  await bell(phone).click();
  await choose(phone, 'tab', 'Thông báo khác');
  for (let visit = 0; visit < 2; visit++) {
    await phone.press(/Hoá đơn tiền điện/);
    await phone.sees('Chi tiết thông báo');
    await expect.poll(() => bank.received('readNotification')).toHaveLength(1);
    await phone.press('Quay lại');
  }
  await phone.press('Quay lại');
  await expect(bell(phone)).toHaveText(/3/);
});

test('the text of a notice never turns into another page, and its links open outside the app', async ({
  phone,
  bank,
}) => {
  const htmlContent = `<meta http-equiv="refresh" content="0;url=/codes">
<script nonce="own">location.href = '/codes'</script><p>Đọc <a href="https://bank.example/tin">thêm</a></p><!--`;
  await phone.page.context().route('https://bank.example/**', (route) => route.fulfill({ body: 'Tin' }));
  await phone.opens('NotificationScreen', { as: 'thuha' });
  await choose(phone, 'tab', 'Thông báo khác');
  await bank.next({ id: 'getNotificationDetail', answer: { data: { htmlContent } } });
  await phone.press(/Hoá đơn tiền điện/);
  const outside = phone.page.waitForEvent('popup');
  await phone.page.frameLocator('iframe').getByRole('link', { name: 'thêm' }).click();
  expect((await outside).url()).toBe('https://bank.example/tin');
  await expect(phone.page.frameLocator('iframe').getByText('Đọc thêm')).toBeVisible();
});

test('deleting under a filter leaves all other notices alone, and a failed delete nothing gone', async ({
  phone,
  bank,
}) => {
  await phone.opens('NotificationScreen', { as: 'thuha' });
  await expect(notices(phone)).not.toHaveCount(0);
  await phone.press('Tất cả');
  await choose(phone, 'radio', 'Tài khoản được chia sẻ với tôi');
  const deleteAll = async () => {
    await phone.sees('Được chia sẻ');
    await phone.press('Tuỳ chọn');
    await phone.press('Xoá tất cả');
    await phone.press('Đồng ý');
  };
  await bank.next({ id: 'notificationDeleteByCondition', answer: { status: 500, message: 'Chưa xoá được' } });
  await deleteAll();
  await phone.sees('Chưa xoá được');
  await deleteAll();
  await phone.sees('Chưa có thông báo từ tài khoản được chia sẻ với Quý khách');
  // The other notices are narrowed down by the same choice.
  await choose(phone, 'tab', 'Thông báo khác');
  await phone.press('Tuỳ chọn');
  await phone.press('Xoá tất cả');
  await phone.press('Đồng ý');
  await expect.poll(async () => (await bank.received('messageDeleteByCondition')).at(-1)?.body.deleteType).toBe('1');
  await choose(phone, 'tab', 'Biến động số dư');

  await phone.press('Tài khoản được chia sẻ với tôi');
  await choose(phone, 'radio', 'Tất cả');
  await phone.sees('1001-8866-01');
  await expect(phone.page.getByText('1002886602')).toHaveCount(0);
});

test('whoever reads on to the end while a notice is being deleted finds the older ones there', async ({
  phone,
  bank,
}) => {
  await phone.opens('NotificationScreen', { as: 'duclong' });
  await phone.sees('1004-8866-01');
  await phone.press('Tuỳ chọn');
  await phone.press('Chọn thông báo để xoá');
  await phone.page.getByRole('checkbox').first().click();
  await bank.next({ id: 'notificationDeleteByCondition', late: 2500 });
  await phone.press(/^Xoá thông báo/);
  await phone.press('Đồng ý');
  await expect.poll(() => bank.received('notificationDeleteByCondition')).toHaveLength(1);
  await phone.page.mouse.move(200, 600);
  const pages = async () => {
    await phone.page.mouse.wheel(0, 3000);
    return (await bank.received('notifyFireBaseByCondition')).map(({ body }) => body.page);
  };
  await expect.poll(pages).toContain('2');
});

test('staff register and move no more than their balance to their own account', async ({ phone, bank }) => {
  const person = await bank.person('hoainam');
  const before = (await bank.accounts('hoainam'))[0]!.balance;
  await phone.opens('EmployeeScreen', { as: 'hoainam' });
  const register = async (code?: string) => {
    await phone.type('Mã nhân viên', 'NV00682');
    await phone.type('Số giấy tờ tuỳ thân', '085185000006');
    await phone.press('Tiếp tục');
    await phone.sees(person.mobile);
    await phone.press('Tiếp tục');
    if (!code) await asksAnew(phone, bank, person);
    await phone.typeCode(person, code);
  };
  await register('00000000');
  await expect(phone.field(/^Mã gồm/)).toHaveCount(0);
  await register();
  await expect(phone.page.getByText('500,000 VND', { exact: true })).toBeVisible({ timeout: 15_000 });

  await phone.type('Số tiền', '500001');
  await phone.press('Tiếp tục');
  await phone.sees('Số tiền không hợp lệ hoặc lớn hơn số dư khả dụng');
  expect(await bank.received('employeeTransfer')).toHaveLength(0);
  await phone.type('Số tiền', '500000');
  await phone.press('Tiếp tục');
  await phone.sees('Chuyển tiền thành công');
  await phone.sees('1006-8866-01');
  expect((await bank.accounts('hoainam'))[0]!.balance).toBe(before + 500_000);
});

test('a tapped message shows what came since the last sign-in, and signs in first where the customer wants that', async ({
  phone,
  bank,
}) => {
  const WEEK = 7 * 24 * 60;
  const person = await bank.person('thuha');
  await phone.opens('MainScreen', { as: 'thuha' });
  await bank.forward(WEEK * 60_000);
  await phone.leavesFor(WEEK);
  await taps(phone);
  await phone.sees('1001-8866-01');
  const today = new Date(Date.now() + (WEEK + 7 * 60) * 60_000).toISOString().slice(0, 10);
  expect((await bank.received('notifyFireBaseByCondition')).at(-1)?.body.toDate).toBe(today);

  await phone.press('Quay lại');
  await phone.page.evaluate(() => localStorage.setItem('ON_OFF_NOTIFY', '1'));
  await taps(phone);
  await phone.type('Mật khẩu', person.password);
  await phone.press(/^Đăng nhập$/);
  await phone.sees('1001-8866-01');
});

test('a tapped message leads a newcomer to the sign-in, and takes no account away that is being opened', async ({
  phone,
}) => {
  await phone.page.goto('/');
  await phone.sees('Mở tài khoản mới');
  await taps(phone);
  await phone.field('Tên đăng nhập').waitFor();
  await phone.press('Mở tài khoản mới');
  await phone.press('Đến cuối trang');
  await taps(phone);
  for (const box of await phone.page.getByRole('checkbox').all()) await box.click();
  await phone.press('Tiếp tục');
  await phone.field('Số điện thoại').waitFor();
});
