/*
 * Follows a transfer abroad through its two halves, the file of papers that the bank has to accept
 * and the order that moves the money, mostly along the ways they go wrong. Failures come from two
 * sides: `bank.next` changes what the bank answers, while page routes delay or cut the connection
 * itself. Either must be in place before the step that triggers the request. Outcomes are read
 * from the screen and also from the bank's own records, so that a message can be held against the
 * balance and the requests received.
 */
import { readFileSync } from 'node:fs';
import type { Bank } from './bank';
import { expect, type Phone, test } from './journey';

const DAY = 86_400_000;
const VIETNAM = 7 * 3_600_000;
const FILE = 'CT_TD_RB_OL_HMHS';
const PICTURE = {
  name: 'Học bạ.png',
  mimeType: 'image/webp',
  buffer: readFileSync('app/assets/images/logo@3x.webp'),
};
const orders = 'ttrApplicationCreateV2';

/** Ten in the morning of a working day, for the phone and the bank: orders abroad are taken then. */
async function atWork({ page }: Phone, bank: Bank) {
  // Shifting by seven hours makes UTC arithmetic yield the Vietnamese date; ten o'clock there is
  // 03:00 UTC. On a Friday at 20:00 UTC it is already Saturday in Vietnam, so this gives Saturday
  // 03:00 UTC, and the loop below moves it on to Monday.
  let at = Math.floor((Date.now() + VIETNAM) / DAY) * DAY + 10 * 3_600_000 - VIETNAM;
  // Sunday is 0 and Saturday 6, and both leave 0 when divided by 6. A time already past is skipped
  // too, so the bank is never moved backwards.
  while (at < Date.now() || new Date(at + VIETNAM).getUTCDay() % 6 === 0) at += DAY;
  // Bank and page get the same moment by different means, the bank by a distance and the page by a
  // fixed time. Setting just one would let them disagree about the day.
  await bank.forward(at - Date.now());
  await page.clock.setSystemTime(at);
}

async function adds({ page }: Phone, paper: RegExp, file: object = PICTURE) {
  await page.getByRole('button', { name: paper }).last().click();
  // The wait begins before the click that opens the chooser and is awaited after it, since an
  // event that fires before anybody listens is lost.
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Chọn từ thư viện ảnh').last().click();
  await (await chooser).setFiles(file as typeof PICTURE);
}

/** Presses until the next thing is there: a button that was just pressed rests for a second. */
const leads = (phone: Phone, button: string, to: string | RegExp) =>
  expect(async () => {
    await phone.press(button);
    await expect(phone.page.getByText(to).filter({ visible: true }).last()).toBeVisible({ timeout: 5_000 });
  }).toPass();

async function sends(phone: Phone, button: string) {
  await leads(phone, button, /muốn gửi hồ sơ đến ngân hàng/);
  // Without `exact`, the name would also match the longer labels that begin with the same word,
  // such as the button that led here.
  await phone.page.getByRole('button', { name: 'Gửi', exact: true }).click();
}

/**
 * Leaves the BSB number and the papers out, and callers add them where they matter. The SWIFT code
 * goes in as small letters, and the country must appear before the rest is typed.
 */
async function fillsIn(phone: Phone) {
  await phone.type('Số tiền', '4000');
  await phone.press(/^Loại tiền/);
  await phone.page.getByRole('radio', { name: /^AUD/ }).click();
  await phone.page.getByPlaceholder('Nhập mã SWIFT', { exact: true }).fill('koalau2s');
  await phone.sees('AU - AUSTRALIA');
  await phone.type('Số tài khoản hoặc IBAN', '112233');
  await phone.type('Tên người thụ hưởng', 'Harbour College');
  await phone.type('Địa chỉ người thụ hưởng', 'Sydney');
  await phone.type('Nội dung chuyển tiền', 'Đặt cọc học phí');
}

/**
 * Reads the first account at the bank itself, not what the screen shows. The default is the
 * customer used by the tests that send orders.
 */
const balance = async (bank: Bank, userName = 'thanhmai') => (await bank.accounts(userName))[0]!.balance;

test('a file is filled in, keeps everything through a refusal and a lock, and reaches the bank @flat', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  await phone.opens('TTRCreateFileScreen', { as: 'thuha' });
  await phone.press('Chuyển tiền học phí');
  await phone.press('Đặt cọc học phí');
  await phone.sees('Giấy báo nhập học*');
  await phone.press('Tạo hồ sơ');
  await fillsIn(phone);

  // The first paper makes the app create the file, and here the bank turns that down. Adding the
  // same paper again must then work, with no need to fill in the form anew.
  await bank.next({ id: 'ttrApplicationCreate', answer: { data: { code: -1, message: 'Chưa nhận hồ sơ lúc này' } } });
  await adds(phone, /Tải lên: Giấy báo/);
  await phone.sees('Chưa nhận hồ sơ lúc này');
  await phone.press('Đóng');
  const upload = phone.page.waitForResponse(/uploadTTRDocument/);
  await adds(phone, /Tải lên: Giấy báo/);
  // One picture has two names: the store answers with a plain ASCII one, while the checklist keeps
  // the accents. Both end in jpg although the picture was handed over as png.
  expect(await (await upload).text()).toContain('"Hoc_ba.jpg"');
  await expect(phone.page.getByRole('button', { name: /^Giấy báo nhập học, tệp 1/ })).toBeVisible();
  expect((await bank.received('attachFileChecklist'))[0]?.body.name).toBe('Học bạ.jpg');

  // The phone locks while one more is on its way to the bank.
  const { length } = await bank.received('attachFileChecklist');
  await bank.next({ id: 'attachFileChecklist', late: 2000 });
  await adds(phone, /Tải lên: Giấy tờ chứng minh/);
  // Locks the phone only once the request has reached the bank. With the answer two seconds late,
  // the lock falls between the two.
  await expect.poll(async () => (await bank.received('attachFileChecklist')).length).toBe(length + 1);
  await phone.leavesFor(3);
  await phone.goesTo('Dịch vụ');
  await phone.type('Mật khẩu', customer.password);
  await phone.press(/^Đăng nhập$/);
  await phone.press('Chuyển tiền quốc tế');
  await phone.press('Đã hiểu');
  await phone.press('Hồ sơ chuyển tiền');
  await phone.press('Tạo hồ sơ');
  await phone.press('Chuyển tiền học phí');
  await phone.press('Đặt cọc học phí');
  // The form is reached afresh through the menus after the login, so the text and both papers must
  // have been kept, including the one whose answer came during the lock.
  await expect(phone.field('Tên người thụ hưởng')).toHaveValue('Harbour College');
  await expect(phone.page.getByRole('button', { name: /^Giấy báo nhập học, tệp 1/ })).toBeVisible();
  await expect(phone.page.getByRole('button', { name: /^Giấy tờ chứng minh quan hệ, tệp 1/ })).toBeVisible();

  // A code that no bank has is taken away, so that it can't be sent.
  const swift = phone.page.getByPlaceholder('Nhập mã SWIFT', { exact: true });
  await swift.fill('KOALAU9X');
  // Moving the focus away is what starts the search for the code, as `fill` alone leaves the
  // cursor in the field.
  await phone.field('Tên người thụ hưởng').focus();
  await phone.sees('Không tìm thấy mã SWIFT');
  await phone.press('Nhập lại');
  await expect(swift).toHaveValue('');
  // Another bank has another branch code, and none is taken over from the one before.
  await swift.fill('KOALAU3MXXX');
  await phone.field('Tên người thụ hưởng').focus();
  await phone.sees('WOMBAT SAVINGS MELBOURNE');
  await phone.press('Gửi hồ sơ');
  await phone.sees('Vui lòng nhập số BSB hoặc Transit Code của ngân hàng thụ hưởng');
  await phone.type(/^Số BSB/, '062000');
  await sends(phone, 'Gửi hồ sơ');
  // The bank refuses this number because it belongs to another bank. The second attempt changes
  // nothing else, so the remaining fields and papers must have outlived the refusal.
  await phone.sees(/062000 không thuộc ngân hàng này/);
  await phone.press('Đóng');
  await phone.type(/^Số BSB/, '013001');
  await sends(phone, 'Gửi hồ sơ');
  await phone.sees('Đã nhận hồ sơ');
  await phone.press('Quản lý hồ sơ');
  await phone.press(/4,000/);
  await expect(phone.field(/^Số BSB/)).toHaveValue('013001');
  // Two attempts to send must leave one file on the bank's desk, not one for each press.
  expect((await bank.desk()).filter(({ cif }) => cif === '01000001')).toHaveLength(1);
  // Whoever has sent a file knows what transfers abroad are.
  await phone.press('Trang chủ');
  await phone.goesTo('Dịch vụ');
  await phone.press('Chuyển tiền quốc tế');
  await phone.sees('Quản lý tra soát');
});

test('whoever is away while the bank takes a file is told so when they come back', async ({ phone, bank }) => {
  await phone.opens('TTRCreateFileScreen', { as: 'thuha' });
  await phone.press('Chuyển tiền học phí');
  await phone.press('Đặt cọc học phí');
  await phone.press('Tạo hồ sơ');
  await fillsIn(phone);
  await phone.type(/^Số BSB/, '062000');
  for (const paper of ['Giấy báo nhập học', 'Giấy tờ chứng minh quan hệ']) {
    await adds(phone, new RegExp(`Tải lên: ${paper}`));
    await expect(phone.page.getByRole('button', { name: new RegExp(`^${paper}, tệp 1`) })).toBeVisible();
  }
  await leads(phone, 'Gửi hồ sơ', /muốn gửi hồ sơ đến ngân hàng/);
  // The address contains the code that the bank gave this file, so it can be built only after a
  // paper has been attached. The same text serves to delay the answer, to listen for it and to
  // count the requests.
  const file = `cross-exchange/v1/application/${(await bank.received('attachFileChecklist'))[0]?.body.requestCode}`;
  await bank.next({ id: file, late: 2000 });
  const answered = phone.hears(new RegExp(file));
  await phone.page.getByRole('button', { name: 'Gửi', exact: true }).click();
  await expect.poll(async () => (await bank.received(file)).length).toBe(1);
  // The phone leaves after the request has arrived, and the promise for the answer is handed over
  // so that the answer falls within the absence.
  await phone.leavesFor(3, () => answered);
  await phone.sees('Đã nhận hồ sơ');
});

test('a notice about a returned file leads a locked customer to what has to be corrected', async ({ phone, bank }) => {
  const customer = await bank.person('thanhmai');
  await phone.opens('MainScreen', { as: 'thanhmai' });
  const file = (await bank.desk()).find(({ type }) => type === FILE)!;
  await bank.answers(file.code, { wrong: ['NLOL04'], papers: ['STUDENT'] });
  await phone.leavesFor(3);
  // The inner data travels as JSON text within the notice, not as an object, so it is turned into
  // a string here and passed through unchanged.
  const data = JSON.stringify({ screenCode: 'CTQT_MBA_LIMIT_APPLICATION_RETURNED' });
  await phone.page.evaluate((text) => {
    const { door } = globalThis as unknown as { door: { noticeTapped: (notice: object) => void } };
    // Calls the app's own handler in place of a tap. The phone is locked by now, so the notice has
    // to wait behind the login and still lead to the returned files afterwards.
    door.noticeTapped({ data: { msgCode: 'BPM_CTQT_RB', data: text } });
  }, data);
  await phone.type('Mật khẩu', customer.password);
  await phone.press(/^Đăng nhập$/);
  await phone.page
    .getByRole('button', { name: /LIBERTY|NGUYEN GIA BAO/ })
    .first()
    .click();
  await phone.sees('Giấy xác nhận đang học');
  await phone.press('Tiếp tục');
  // The bank objected to one field and asked for one paper. A field it did not object to must not
  // be offered for change.
  await expect(phone.field('Nội dung chuyển tiền')).toHaveCount(0);
  await phone.type('Tên người thụ hưởng', 'Nguyễn Gia Bảo');
  await adds(phone, /Tải lên/);
  await sends(phone, 'Gửi ngân hàng');
  await phone.press('Quản lý hồ sơ');
  await phone.sees('NGUYEN GIA BAO');
  // The corrected file must still be on the desk under the code it had before it was returned.
  expect((await bank.desk()).map(({ code }) => code)).toContain(file.code);
});

/** Up to the confirmation of the order for the school's fee. */
async function orders2500(phone: Phone) {
  await phone.press(/2,500/);
  await phone.press('Tạo lệnh chuyển tiền');
  await phone.page.getByRole('checkbox').last().click();
}
/**
 * Needs a Soft Token that is already set up. It ends with the start of the face capture and awaits
 * no result, as callers expect different ones.
 */
async function confirms(phone: Phone, pin: string) {
  await phone.sees('Tổng thanh toán');
  await phone.page.getByRole('checkbox').last().click();
  await phone.press('Chuyển tiền');
  await phone.typePin(pin);
  await phone.press('Xác nhận');
  await phone.press('Bắt đầu chụp');
}

test('an order goes out once, at the rate that the customer has accepted, after code and face', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thanhmai');
  await atWork(phone, bank);
  await phone.opens('TTRValidDocumentScreen', { as: 'thanhmai' });
  await phone.setsUpSoftToken(customer);
  await orders2500(phone);
  await phone.sees('16,540 VND');
  await bank.sells('AUD', 16_550);
  // Declining must leave the new rate unaccepted, so the next press asks again. After accepting,
  // the amount is 2,500 × 16,550 = 41,375,000.
  for (const answer of ['Huỷ', 'Tiếp tục']) {
    await leads(phone, 'Tiếp tục', 'Tỷ giá đã thay đổi');
    await phone.press(answer);
    await expect(phone.page.getByText('Tỷ giá đã thay đổi')).toHaveCount(0);
  }
  await expect(phone.field('Số tiền quy đổi')).toHaveValue('41,375,000');
  await leads(phone, 'Tiếp tục', 'Tổng thanh toán');
  const before = await balance(bank);
  // Between the last proof and the order itself the line goes.
  await phone.line('gone');
  // Clears the routes set so far, so that the one below decides alone. It cuts off a single order
  // request, and `times: 1` lets the retry through.
  await phone.page.unrouteAll({ behavior: 'ignoreErrors' });
  await phone.page.route(/ttrApplicationCreateV2/, (route) => route.abort('internetdisconnected'), { times: 1 });
  await confirms(phone, customer.pin);
  await phone.sees(/^Không có kết nối mạng/);
  // The request was cut off before it left the page, so no money may have moved, and offering a
  // retry is right here. Compare the tests where the order arrives but its answer does not.
  expect(await balance(bank)).toBe(before);
  await phone.press('Thử lại');
  await phone.sees('Lệnh chuyển tiền đã được nhận');
  // The converted 41,375,000 and 862,025 on top, 42,237,025 together, have to go exactly once.
  expect(await balance(bank)).toBe(before - 41_375_000 - 862_025);
  const [sent, ...more] = await bank.received(orders);
  expect(more).toEqual([]);
  // The fee goes back to the bank as it came, with what was empty in it.
  expect(sent?.body).toMatchObject({ data: { fee: { voucherCode: '' } } });
});

/** Orders the school's fee. Whatever the line or the bank does to the order has to be settled before. */
async function ordersFee(phone: Phone, bank: Bank) {
  const customer = await bank.person('thanhmai');
  await atWork(phone, bank);
  await phone.opens('TTRValidDocumentScreen', { as: 'thanhmai' });
  await phone.setsUpSoftToken(customer);
  await orders2500(phone);
  await phone.press('Tiếp tục');
  await confirms(phone, customer.pin);
  // Waits for the order to arrive at the bank, not for its answer, which a caller may be holding
  // back at this point.
  await expect.poll(async () => (await bank.received(orders)).length).toBe(1);
  return customer;
}

/** The bank gets the order, and its answer stays on the line until it is let go, or lost. */
async function holdsAnswer({ page }: Phone, end: 'comes' | 'is lost') {
  // The promise runs its function at once, so `release` is already the real one when it is
  // returned. The empty function merely gives the variable a value until then.
  let release = () => {};
  const free = new Promise<void>((done) => {
    release = done;
  });
  await page.route(/ttrApplicationCreateV2/, async (route) => {
    // Passes the request on to the bank straight away, so the order takes effect there while the
    // page still waits. What happens below touches the answer alone.
    const response = await route.fetch();
    await free;
    await (end === 'comes' ? route.fulfill({ response }) : route.abort('connectionreset'));
  });
  return release;
}

test('an order without an answer is neither repeated nor called failed, also after a lock', async ({ phone, bank }) => {
  // The route must be there before `ordersFee` sends anything, and the balance has to be read
  // before that too.
  const release = await holdsAnswer(phone, 'is lost');
  const before = await balance(bank);
  const customer = await ordersFee(phone, bank);
  await phone.leavesFor(3);
  await phone.press('Chuyển tiền');
  await phone.type('Mật khẩu', customer.password);
  await phone.press(/^Đăng nhập$/);
  await expect(phone.field('Mật khẩu')).toHaveCount(0);
  // Let go after the login, so that the app learns of the lost answer when it is open again. Until
  // then the order is still under way for it.
  release();
  await phone.sees(/^Ngân hàng đang xử lý lệnh.*không tạo lại lệnh này.*"Quản lý lệnh chuyển tiền"/);
  // At 16,540 the order takes 2,500 × 16,540 = 41,350,000 even before the fee, so a drop of over
  // 41,000,000 shows that it was carried out despite the lost answer.
  expect(await balance(bank)).toBeLessThan(before - 41_000_000);
  expect(await bank.received(orders)).toHaveLength(1);
  await phone.opens('TTRManageTransferScreen', { as: 'thanhmai' });
  await phone.sees('2,500 AUD');
});

for (const [end, answer, tells, words] of [
  ['taken', {}, /^Lệnh chuyển tiền đã được nhận/, 'Lệnh chuyển tiền đã được nhận'],
  [
    'refused',
    { answer: { status: 400, message: 'Tài khoản không đủ số dư' } },
    /không đủ số dư.*không bị trừ tiền/s,
    'Tài khoản không đủ số dư',
  ],
] as const)
  test(`whoever is away while their order abroad is ${end} reads just that, and reads it once`, async ({
    phone,
    bank,
  }) => {
    await bank.next({ id: orders, ...answer });
    const release = await holdsAnswer(phone, 'comes');
    await ordersFee(phone, bank);
    await phone.leavesFor(3, () => {
      // Letting go just resolves a promise, and the route goes on after this function has
      // returned. The listener in the next line is therefore in place before the answer can pass.
      release();
      return phone.hears(/ttrApplicationCreateV2/);
    });
    await phone.sees(tells);
    // The message must be stored before the page is loaded anew, or the start that follows would
    // have nothing to show.
    await expect.poll(phone.kept).toContain(words);
    // The phone ends the app before anybody has closed the message.
    await phone.page.goto('/');
    await phone.sees(tells);
    await phone.press('Đóng');
    // Closing the message has to clear the store, and that is awaited before the next load.
    // Otherwise a quick reload could still find the old words.
    await expect.poll(phone.kept).not.toContain(words);
    await phone.page.goto('/');
    await phone.sees('Dịch vụ đối tác');
    await expect(phone.page.getByText(tells)).toHaveCount(0);
  });

test('an order that cannot be paid or confirmed goes nowhere', async ({ phone, bank }) => {
  await atWork(phone, bank);
  await bank.change('thanhmai', { securityTypeMB: 'SM' });
  await phone.opens('TTRValidDocumentScreen', { as: 'thanhmai' });
  await orders2500(phone);
  await phone.sees('16,540 VND');
  // Now 2,500 AUD would cost 150,000,000, more than the account holds. The new rate has to be
  // accepted first, and the shortage is reported after that.
  await bank.sells('AUD', 60_000);
  await phone.press('Tiếp tục');
  await phone.sees('Tỷ giá đã thay đổi');
  await phone.press('Tiếp tục');
  await phone.sees(/Số dư không đủ/);
  await bank.sells('AUD', 16_540);
  // The fee of one option never stands under another.
  await bank.next({ id: 'ttrExchangeRate', http: 500 });
  await phone.page.getByRole('radio', { name: /SHA/ }).click();
  await phone.sees('Chưa lấy được phí và tỷ giá');
  await expect(phone.page.getByRole('button', { name: 'Tiếp tục' })).toBeDisabled();
  await phone.press('Thử lại');
  await expect(phone.field('Số tiền quy đổi')).toHaveValue('41,350,000');
  await leads(phone, 'Tiếp tục', 'Tổng thanh toán');
  await phone.page.getByRole('checkbox').last().click();
  await phone.press('Chuyển tiền');
  // No Soft Token was set up in this test, so the way ends at its activation and the bank must not
  // have received an order.
  await phone.sees('Kích hoạt Soft Token');
  expect(await bank.received(orders)).toHaveLength(0);
});

test('a late answer about one file never shows in another', async ({ phone, bank }) => {
  await phone.opens('TTRManageScreen', { as: 'thanhmai' });
  await phone.sees(/2,500/);
  await phone.page.route(
    /cross-exchange\/v1\/application\/HS/,
    async (route) => {
      // The answer is fetched at once and handed over a second and a half later, when the other
      // file is already open. The page may have dropped the request by then, so an error from
      // `fulfill` is ignored.
      const response = await route.fetch();
      await new Promise((done) => setTimeout(done, 1_500));
      await route.fulfill({ response }).catch(() => {});
    },
    { times: 1 },
  );
  const late = phone.hears(/application\/HS/);
  await phone.press(/2,500/);
  await phone.press('Quay lại');
  await phone.press(/1,800/);
  await expect(phone.field('Số tiền')).toHaveValue('1,800');
  await late;
  // The same check as before the late answer: it has to hold once more after that answer has
  // arrived, which is the moment when it could overwrite the amount.
  await expect(phone.field('Số tiền')).toHaveValue('1,800');
  expect(await bank.received('ttrExchangeRate')).toHaveLength(0);
});

test('an order that came back is sent again at the rate of today, in place of the old one', async ({ phone, bank }) => {
  const customer = await bank.person('thanhmai');
  await atWork(phone, bank);
  await phone.opens('TTRManageTransferScreen', { as: 'thanhmai' });
  await phone.setsUpSoftToken(customer);
  await phone.sees('Không thành công');
  await bank.sells('USD', 25_100);
  await phone.press(/300 USD/);
  await phone.press('Gửi lại lệnh');
  // The old rate and the new one stand side by side and must be accepted before the order can be
  // sent again.
  await phone.sees(/25,000.*→.*25,100/);
  await phone.press('Tiếp tục');
  await leads(phone, 'Gửi lại lệnh', 'Tổng thanh toán');
  const before = await balance(bank);
  await phone.page.getByRole('checkbox').last().click();
  await phone.press('Chuyển tiền');
  await phone.typePin(customer.pin);
  // All steps of the proof are done; whether the bank calls it completed says nothing more.
  const verifies = [{ type: 'SOFT_TOKEN', status: 'SUCCESS' }];
  // The proof is listed as successful while `completed` is false. The app has to go by the list of
  // steps and send the order.
  await bank.next({ id: 'ttrVerify', after: true, answer: { data: { completed: false, verifies } } });
  await phone.press('Xác nhận');
  await phone.press('Quản lý lệnh chuyển tiền');
  await phone.sees('Thành công');
  await expect(phone.page.getByText('Không thành công')).toHaveCount(0);
  // Today's rate counts: 300 × 25,100 = 7,530,000, where the old one would give 7,500,000. The
  // other 826,000 come on top.
  expect(await balance(bank)).toBe(before - 7_530_000 - 826_000);
});

test('an order whose removal was not confirmed is looked up in the list', async ({ phone }) => {
  await phone.opens('TTRManageTransferScreen', { as: 'thanhmai' });
  await phone.press(/300 USD/);
  await phone.sees('Tỷ giá niêm yết');
  // Set after the details have appeared, so their loading is not cut off. The removal reaches the
  // bank, but its answer is lost, so the app cannot know that it worked.
  await phone.page.route(/application\/LC/, async (route) => {
    await route.fetch();
    await route.abort('connectionreset');
  });
  await phone.press('Xoá lệnh');
  await phone.page.getByRole('button', { name: 'Xoá', exact: true }).click();
  await phone.sees('Ngân hàng chưa xác nhận thay đổi này');
  // Another order is awaited first, which proves that the list has loaded. On an empty screen the
  // missing order in the next line would prove nothing.
  await expect(phone.page.getByRole('button', { name: /1,800 AUD/ })).toBeVisible();
  await expect(phone.page.getByRole('button', { name: /300 USD/ })).toHaveCount(0);
});

test('whoever may not send money abroad reads why, and is not asked to try again', async ({ phone, bank }) => {
  await bank.change('thanhmai', { isEkyc: true });
  await phone.opens('TTRManageTransferScreen', { as: 'thanhmai' });
  await phone.sees(/Quý khách vui lòng đến chi nhánh/);
  // Trying again could not change the answer, as the reason lies with the customer's record, which
  // was altered before the screen was opened.
  await expect(phone.page.getByRole('button', { name: 'Thử lại' })).toHaveCount(0);
});
