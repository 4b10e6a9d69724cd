/*
 * Sends links, payment codes and notices into the running app and checks which screens they lead
 * to. They enter through an object the app puts on globalThis, and the resulting stack of screens
 * is read back through the same object. The tests vary the moment of arrival: before the first
 * sign-in, at home, over a half-written form, during a request and around a lock. Payment codes
 * are built here field by field, so that bank, account and amount can be chosen for each test.
 */
import { expect, type Phone, test } from './journey';

/**
 * The part of the app's global object that these tests use; it is reached inside the page, hence
 * the casts.
 */
type Door = {
  handleDeeplink: (link: string) => void;
  noticeTapped: (notice: object) => void;
  screens: () => string[] | undefined;
};

/**
 * The link is handed over as an argument because the function runs in the browser and can't see
 * variables of the test.
 */
const opens = ({ page }: Phone, link: string) =>
  page.evaluate((address) => (globalThis as unknown as { door: Door }).door.handleDeeplink(address), link);
/**
 * Returns a polling expectation, so callers must await the matcher they put after it. The door is
 * optional because right after a reload the app may not have set it up yet; the poll then sees
 * undefined and tries again.
 */
const screens = ({ page }: Phone) =>
  expect.poll(() => page.evaluate(() => (globalThis as unknown as { door?: Door }).door?.screens()));

/**
 * One field of a payment code: its id, the length of the value in two digits, then the value. The
 * id 54 with 50000 gives 540550000. A value must stay below 100 characters, or the length would
 * take three digits.
 */
const field = (id: string, value: string) => id + String(value.length).padStart(2, '0') + value;
/**
 * Fields nest, and each outer length counts the ids and lengths inside it. For the code below,
 * bank and account take 10 and 14 characters, so their parent has length 24; with the 14
 * characters of the first field, 38 begins as 3842.
 */
const codeOf = (bankBin: string, account: string, amount: string) =>
  field('38', field('00', 'A000000727') + field('01', field('00', bankBin) + field('01', account))) +
  field('54', amount);
const code = codeOf('970999', '1002886601', '50000');

test('a link waits until the customer has signed in on this phone, and a notice keeps away', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  await phone.page.goto('/');
  await phone.sees('Mở tài khoản mới');
  await opens(phone, 'https://links.bank.example/app/accountScreen');
  await phone.fillsIn(customer);
  // The stack in the middle of the sign-in, to be compared after a notice and another link have
  // come.
  const begun = await phone.screens();
  await phone.page.evaluate(() => (globalThis as unknown as { door: Door }).door.noticeTapped({ data: {} }));
  await opens(phone, 'https://links.bank.example/app/paymentelectricity');
  // Nothing is supposed to happen, so there is nothing to poll for. Without the pause the
  // comparison could pass before a wrong change of screen shows.
  await phone.page.waitForTimeout(1000);
  expect(await phone.screens()).toEqual(begun);
  await phone.typeCode(customer);
  await phone.press('Thiết lập sau');
  // Of the two links that came before the sign-in, the later one is followed.
  await screens(phone).toEqual(['MainScreen', 'BillPaymentV2Screen']);
  // Once followed, a link is used up: a reload must end at home and not open the bills again.
  await phone.page.reload();
  await screens(phone).toEqual(['MainScreen']);
});

test('a link to bills goes on from the home that is already showing', async ({ phone }) => {
  await phone.opens('MainScreen', { as: 'thuha' });
  await opens(phone, 'https://links.bank.example/app/paymentelectricity');
  await screens(phone).toEqual(['MainScreen', 'BillPaymentV2Screen']);
});

test('links to account numbers of every style lead over the accounts to the right form', async ({ phone }) => {
  // The first entry is the link; the rest are the screens expected on top of the accounts. The
  // first link has none and stays there.
  for (const [link, ...further] of [
    ['stylistaccountmenu'],
    ['stylistaccountphone', 'FengShuiInput'],
    ['stylistaccountfengshui', 'FengShuiScreen'],
    ['stylishaccountnickname', 'FengShuiInput'],
  ]) {
    await phone.opens('MainScreen', { as: 'thuha' });
    await opens(phone, `https://links.bank.example/app/${link}`);
    await screens(phone).toEqual(['MainScreen', 'StyleAccountsScreen', ...further]);
  }
});

test('a payment code from the messenger waits for the sign-in, and opens its form once', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  await phone.signIn(customer);
  await screens(phone).toEqual(['MainScreen']);
  await phone.page.goto('/');
  await phone.sees('Số dư tài khoản');

  // An id without length or value is no readable code, so the app has to refuse it.
  await opens(phone, 'qzbwexla://applink?source=Zalo&qrContent=38');
  await phone.sees(/^Mã QR không hợp lệ/);
  await phone.press('Đã hiểu');
  await opens(phone, `qzbwexla://applink?source=Zalo&qrContent=${encodeURIComponent(code)}`);
  await screens(phone).toEqual(['MainScreen', 'InternalTransfer']);
  await phone.type('Mật khẩu', customer.password);
  await phone.press(/^Đăng nhập$/);
  await expect(phone.field('Mật khẩu')).toHaveCount(0);
  // The stack is the same as before the password: signing in must not open the form a second time.
  await screens(phone).toEqual(['MainScreen', 'InternalTransfer']);
  // A second link takes the first one's place, receiver and all.
  for (const _ of [1, 2]) {
    await phone.sees('Trần Minh Quân');
    // Listening starts before the link is opened, or a quick answer would be missed. The name is
    // already on the screen from the link before, so just the request proves that the receiver was
    // looked up anew.
    const found = phone.hears(/accountGetBenefitName/);
    await opens(phone, `qzbwexla://applink?source=Zalo&qrContent=${encodeURIComponent(code)}`);
    await found;
  }
  await phone.sees('Trần Minh Quân');
});

test('whoever pays somebody else than a payment code names still does after a lock', async ({ phone, bank }) => {
  const { password } = await bank.person('thuha');
  await phone.opens('MainScreen', { as: 'thuha' });
  // Two answers are needed because the signature is checked when the link arrives and again at the
  // sign-in after the lock.
  await bank.next({ id: 'verifySignatureZalo', times: 2, answer: { status: 200, data: { verified: true } } });
  const large = encodeURIComponent(codeOf('970871', '190310027', '55000000'));
  await opens(phone, `qzbwexla://applink?source=Zalo&qrContent=${large}`);
  await phone.sees('HOANG VAN MAI');
  await phone.press('Tiếp tục');
  await phone.press(/^Chuyển tiền thường/);
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.type('Nhập số tài khoản', '190310028');
  await phone.type('Tên người thụ hưởng', 'Nguyen Ngoc Khoa');
  await phone.press('Tiếp tục');
  await phone.press('CN Da Nang');
  await phone.press('Tiếp tục');
  await phone.leavesFor(3);
  await phone.type('Mật khẩu', password);
  const verified = phone.hears(/verifySignatureZalo/i);
  await phone.press(/^Đăng nhập$/);
  await verified;
  await phone.press('Tiếp tục');
  await expect.poll(async () => (await bank.received('transferPrepare')).length).toBe(1);
  // The order must carry the account typed by hand, ending in 28, and not the one ending in 27
  // from the code, even though that code was checked again after the lock.
  expect((await bank.received('transferPrepare'))[0]?.body).toMatchObject({ type: 'Y', toBenefitAcc: '190310028' });
});

test('what is half written outlives a link that leads elsewhere, and a lock', async ({ phone, bank }) => {
  const { password } = await bank.person('thuha');
  const isThere = () => expect(phone.field('Mô tả')).toHaveValue('Tôi muốn đổi địa chỉ');
  await phone.opens('SendComment', { as: 'thuha' });
  await phone.type('Mô tả', 'Tôi muốn đổi địa chỉ');
  // Either link takes the customer to another screen first; reopening the form must then bring the
  // text back.
  for (const [link, screen] of [
    ['https://links.bank.example/app/paymentelectricity', 'BillPaymentV2Screen'],
    [`qzbwexla://applink?source=Zalo&qrContent=${encodeURIComponent(code)}`, 'InternalTransfer'],
  ] as const) {
    await opens(phone, link);
    await screens(phone).toEqual(['MainScreen', screen]);
    await phone.opensNext('SendComment');
    await isThere();
  }

  await phone.leavesFor(3);
  await phone.type('Mật khẩu', password);
  await phone.press(/^Đăng nhập$/);
  await isThere();

  // Nobody is taken away from what is being sent; the link is followed once that has ended.
  await phone.opens('SendComment', { as: 'thuha' });
  await phone.type('Mô tả', 'Tôi muốn đổi địa chỉ');
  await phone.type('Chủ đề', 'Địa chỉ');
  // The answer is held back for two seconds, which leaves time for the link to arrive while the
  // message is being sent.
  await bank.next({ id: 'sendMessage', late: 2000 });
  await phone.press('Hoàn thành');
  await phone.press('Đồng ý');
  // The request has to be out before the link comes, otherwise the link would be followed at once.
  await expect.poll(() => bank.received('sendMessage')).toHaveLength(1);
  await opens(phone, 'https://links.bank.example/app/paymentelectricity');
  await phone.sees('Thành công');
  await screens(phone).toEqual(['MainScreen', 'BillPaymentV2Screen']);
});

test('a session locks after more than two minutes away', async ({ phone, bank }) => {
  const { password } = await bank.person('thuha');
  await phone.opens('ChangePinScreen', { as: 'thuha' });
  // The short absence keeps the open screen; the longer one below clears the stack down to home.
  await phone.leavesFor(1);
  await screens(phone).toEqual(['MainScreen', 'ChangePinScreen']);
  await phone.leavesFor(3.1);
  await screens(phone).toEqual(['MainScreen']);
  // Whoever puts the phone away while a sign-in is out finds it locked, too.
  await phone.opensNext('ChangePinScreen');
  await phone.type('Mật khẩu', password);
  // The late answer makes the sign-in finish after the phone has been put away. It must not unlock
  // the session.
  await bank.next({ id: 'login', late: 1500 });
  const answer = phone.hears(/login/);
  await phone.press(/^Đăng nhập$/);
  await phone.leavesFor(20);
  await answer;
  // Gives the app time to act on that answer; a wrongly opened session would otherwise go
  // unnoticed.
  await phone.page.waitForTimeout(500);
  await phone.opensNext('ChangePinScreen');
  await expect(phone.field('Mật khẩu')).toBeVisible();
});

test('the demand for the new app covers everything', async ({ phone, bank }) => {
  const data = {
    isForceUpdateMigration: true,
    forceMigrationMessage: 'Quý khách vui lòng <b>chuyển sang ứng dụng mới</b> trước ngày 31/12.',
    appLink: 'https://links.bank.example/new',
  };
  await bank.next({ id: 'getPublicKey', answer: { status: 400, message: 'Ứng dụng đã ngừng hoạt động', data } });
  const limit = { status: 400, message: 'Vượt hạn mức', data: { isAllowUpgradeLimit: true } };
  // This refusal comes three seconds later than the first, so its message arrives when the demand
  // for the new app is already showing.
  await bank.next({ id: 'registerDeviceToken', late: 3000, answer: limit });
  await phone.page.goto('/');
  await phone.sees('chuyển sang ứng dụng mới');
  await phone.sees(limit.message);
  // Whatever Escape closes, the demand has to remain, since its button is pressed next.
  await phone.page.keyboard.press('Escape');
  await phone.press('Tải ứng dụng QZB Digital Bank');
  await phone.sees('QZB Digital Bank chính thức ra mắt');
});
