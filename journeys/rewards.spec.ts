/*
 * Drives the rewards pages in a browser while a `bank` object supplies customers, records the
 * calls it received and can be told how to answer the next one. The tests share one customer,
 * whose 36,290 Kerno are the starting figure for the sums: a voucher takes off 500, miles take off
 * 15 each. A prepared answer or a page route has to be in place before the press that sends the
 * request. After a purchase the tests read the balance or the history again, so that a success
 * message alone does not pass for a correct booking. Links enter through `door`, an object on the
 * page's global scope.
 */
import { expect, type Phone, test } from './journey';

/**
 * Opens the voucher directly, without the catalogue. The test of refusals takes the screen from
 * here and puts another `vId` beside it.
 */
const AB12 = { open: 'VoucherDetailScreen', params: { vId: 'AB12' } };
/**
 * Used as plain text and also inside `new RegExp(...)`, where it finds longer labels that contain
 * it. It therefore has to stay free of characters that mean something in a pattern.
 */
const VOUCHER = 'Voucher 50,000 VND tại Cà phê Phố Cổ';

type Door = { door: { handleDeeplink: (link: string) => void; screens: () => string[] } };
/**
 * The link is handed over as an argument because the inner function runs in the page and cannot
 * reach the variables of the test. The call may return before the new screen is drawn, so callers
 * wait for a text next.
 */
const follows = ({ page }: Phone, key: string) =>
  page.evaluate(
    (link) => (globalThis as unknown as Door).door.handleDeeplink(link),
    `https://links.bank.example/app/${key}`,
  );
/**
 * Reads the list one time without retrying, so it belongs after a `sees` that proves the last
 * screen has arrived.
 */
const screens = ({ page }: Phone) => page.evaluate(() => (globalThis as unknown as Door).door.screens());

test('a voucher costs its Kerno once, and its code stays on the screen at the till @texts @refusals', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  await phone.opens('HomeScreen', { as: 'thuha' });
  await phone.press('QZB Rewards');
  await phone.sees('36,290');
  await phone.press('Danh mục voucher');
  // Typed without its marks, 'ca phe' still has to find 'Cà phê'.
  await phone.type('Tìm voucher', 'ca phe');
  await phone.page.keyboard.press('Enter');
  await phone.press(new RegExp(VOUCHER));
  await phone.press('Đổi ngay');
  await phone.press('Xác nhận');
  // A wrong code comes first. It has to end in a refusal that can be tried again, and it must not
  // count as a purchase, which the last line of this test checks.
  await phone.typeCode(customer, '00000000');
  await phone.sees('Mã xác thực không đúng');
  await phone.press('Thử lại');
  await phone.typeCode(customer);
  await phone.sees('Đổi voucher thành công');

  await phone.press('Dùng ngay');
  await phone.sees('Sử dụng voucher?');
  await phone.press('Xác nhận');
  // Anchored at both ends, so the code has to stand alone in its text: AB12 and then exactly eight
  // digits.
  await phone.sees(/^AB12\d{8}$/);
  await phone.goesTo('Hướng dẫn sử dụng');
  await phone.press('Địa điểm áp dụng');
  await phone.sees('12 cửa hàng:');
  await phone.press('Quay lại');
  await phone.sees(/^AB12\d{8}$/);
  // A count of zero is also true of a page that is still empty. The code seen just before proves
  // that the voucher's screen is back.
  await expect(phone.page.getByRole('button', { name: 'Dùng ngay' })).toHaveCount(0);

  await phone.press('Quay lại');
  // The used voucher has left the list that shows first and must turn up under 'Đã dùng' instead.
  await phone.sees('Không có voucher nào');
  await phone.goesTo('Đã dùng');
  await phone.sees(VOUCHER);
  await phone.press('Quay lại');
  // 36,290 less the 500 of one voucher.
  await phone.sees('35,790');
  await phone.press(/Kerno khả dụng/);
  await phone.sees('- 500');
  expect(await bank.received('buyVoucher')).toHaveLength(1);
});

test('what was exchanged outlives a locked phone, and its code can be kept as a picture', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  // The pattern for the button is anchored so that a longer label beginning with the same words is
  // not pressed.
  const isLockedAndOpenedAgain = async (minutes: number) => {
    await phone.leavesFor(minutes);
    await phone.type('Mật khẩu', customer.password);
    await phone.press(/^Đăng nhập$/);
  };
  // Installed before the app opens, so that the app's timers and dates run on the controlled clock
  // from the start.
  await phone.page.clock.install();
  await phone.opens('HomeScreen', { as: 'thuha' });
  await follows(phone, 'voucher_AB12');
  await phone.press('Đổi ngay');
  await phone.press('Xác nhận');
  await phone.typeCode(customer);
  // Waits for the number of the transaction, so the phone is not left while the purchase is still
  // under way.
  await phone.sees(/^KN\d+$/);
  await isLockedAndOpenedAgain(3);
  await phone.sees('Đổi voucher thành công');
  await phone.press('Dùng ngay');
  await phone.sees('Sử dụng voucher?');
  await phone.press('Xác nhận');
  await phone.sees(/^AB12\d{8}$/);
  // The wait begins before the press and is awaited after it. Begun later, it could miss a
  // download that starts at once.
  const picture = phone.page.waitForEvent('download');
  await phone.press('Lưu hình');
  await picture;
  await isLockedAndOpenedAgain(6);
  await phone.sees(/^AB12\d{8}$/);
  // The result of the purchase is no longer in the list: the used voucher lies over the customer's
  // own vouchers, and those over the rewards.
  expect(await screens(phone)).toEqual([
    'MainScreen',
    'QZBRewardsScreen',
    'MyPreferentialScreen',
    'VoucherDetailScreen',
  ]);
});

test('whoever uses a voucher that came without its code is told where that is', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  await phone.opens(AB12.open, { as: 'thuha', params: AB12.params });
  await phone.press('Đổi ngay');
  await phone.press('Xác nhận');
  // An answer that reports success but carries no voucher code. It is queued before the one-time
  // code is typed, because that is what sends the purchase.
  const bought = { voucherId: 'AB12', transactionId: 'KN1', transactionAmount: 500, status: 1 };
  await bank.next({ id: 'buyVoucher', answer: { status: 200, data: bought } });
  await phone.typeCode(customer);
  await phone.press('Dùng ngay');
  await phone.sees('Sử dụng voucher?');
  // This answer brings no code either, so the app has nothing to show and must name the place
  // where the code can be found.
  await bank.next({ id: 'useVoucer', answer: { status: 200, data: { status: 1, usageStatusConfirmed: 1 } } });
  await phone.press('Xác nhận');
  await phone.sees(/Mã nằm tại Voucher của tôi, mục Đã dùng/);
});

test('a voucher whose purchase gets no answer is looked for in the history, not bought again', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  await phone.opens(AB12.open, { as: 'thuha', params: AB12.params });
  await phone.press('Đổi ngay');
  await phone.press('Xác nhận');
  // `route.fetch()` lets the request reach the bank, and the abort then withholds the answer. The
  // purchase is made, but the app cannot know it.
  await phone.page.route(/voucher\/buy/, async (route) => {
    await route.fetch();
    await route.abort('connectionreset');
  });
  await phone.typeCode(customer);
  await phone.sees('Giao dịch đang được xử lý');
  // Neither an offer to try again nor a word of failure may appear, since either could lead to a
  // second purchase.
  await expect(phone.page.getByText(/thử lại|không thành công/i)).toHaveCount(0);
  // The voucher's own screen is gone from the list, so going back does not return to its purchase
  // button.
  expect(await phone.screens()).toEqual(['MainScreen', 'VoucherSuccessFailScreen']);
  await phone.press('Lịch sử Kerno');
  // One purchase leaves 36,290 - 500 = 35,790. A second one would have left 35,290.
  await phone.sees('35,790');
  await phone.sees(`Đổi Kerno lấy ${VOUCHER}`);
});

test('a refused voucher leaves the Kerno where they are, and too few of them buy nothing', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  await phone.opens(AB12.open, { as: 'thuha', params: { vId: 'BIEN2' } });
  await phone.press('Đổi ngay');
  await phone.sees('Quý khách không đủ Kerno để đổi voucher này');
  // The confirmation does open for a voucher that is too dear, but it cannot be confirmed.
  await expect(phone.page.getByRole('button', { name: 'Xác nhận' })).toBeDisabled();

  await phone.opens(AB12.open, { as: 'thuha', params: AB12.params });
  // Refuses the step before the code. The customer puts it off and begins again, and the second
  // attempt gets through because the prepared answer has been used up.
  await bank.next({ id: 'getAuthVerificationId', answer: { status: 400, code: 'AT-116', message: 'Thiếu khuôn mặt' } });
  await phone.press('Đổi ngay');
  await phone.press('Xác nhận');
  await phone.press('Giao dịch sau');
  await phone.press('Đổi ngay');
  await phone.press('Xác nhận');
  // Now the code is right and the purchase itself is refused. The bank's own reason has to appear
  // exactly once.
  await bank.next({ id: 'buyVoucher', answer: { status: 400, code: 'LR-204', message: 'Voucher vừa hết lượt' } });
  await phone.typeCode(customer);
  await phone.sees('Đổi voucher không thành công');
  await expect(phone.page.getByText('Voucher vừa hết lượt')).toHaveCount(1);
  await phone.press('Đổi voucher khác');
  await phone.sees('Cửa hàng voucher');
  await phone.press('Quay lại');
  await phone.sees('36,290');
});

// A mile costs 15 Kerno: 1,000 miles take 15,000 and leave 21,290, then 100 miles take 1,500 and
// leave 19,790.
test('miles cost what the customer agreed to, for the member who was found', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const order = async (number: string) => {
    await phone.type('Nhập số thẻ hội viên', number);
    await phone.press('Đổi dặm ngay');
  };
  const confirm = async () => {
    await phone.press('Tiếp tục');
    await phone.sees('Xác nhận thông tin');
    await phone.press('Xác nhận');
    await phone.typeCode(customer);
  };
  await phone.opens('QZBRewardsScreen', { as: 'thuha' });
  await phone.press('Đổi Kerno lấy dặm bay Lotusmiles');
  await order('123');
  await phone.sees('Không tìm thấy hội viên Lotusmiles này');
  await phone.press('Số thẻ hội viên ở đâu?');
  // The help is a document drawn on a canvas inside a frame, so there is no text to look for.
  await expect(phone.page.frameLocator('iframe').locator('canvas').first()).toBeVisible();
  await phone.press('Quay lại');
  const answersOnce = (data: object) => bank.next({ id: 'lotusMemberNo', answer: { status: 200, data } });
  // A successful answer with nothing in it has to read as "not found", not as a member without a
  // name.
  await answersOnce({});
  await order('9001000002');
  await phone.sees('Không tìm thấy hội viên có số thẻ này');
  // The member sits two levels down: the outer `data` is itself an answer with a status and `data`
  // of its own.
  await answersOnce({ status: 200, data: { fullname: 'Trần Minh Quân', memberNumber: '9001000002' } });
  await order('9001000002');
  await phone.sees('Trần Minh Quân');
  await phone.type('Nhập số dặm', '0');
  await expect(phone.page.getByRole('button', { name: 'Tiếp tục' })).toBeDisabled();
  await phone.type('Nhập số dặm', '1000');
  await phone.sees('15,000');
  // Makes the next reading of the balance fail. That must not turn an exchange that went through
  // into a failed one.
  await bank.next({ id: 'getMyPoint', http: 500 });
  await confirm();
  await phone.sees('Đổi dặm thành công');
  await phone.press('Hoàn tất');
  await phone.sees('21,290');

  // The airline has not answered the bank yet.
  await phone.press('Đổi Kerno lấy dặm bay Lotusmiles');
  await order('9001000002');
  await phone.type('Nhập số dặm', '100');
  // The app is told 400, yet the history below shows the 100 miles and the lower balance: with
  // `after` the order is carried out before the error is given.
  await bank.next({
    id: 'lotusExchange',
    after: true,
    http: 400,
    answer: { status: 400, code: 'LR-068', message: 'Đang chờ hãng bay xác nhận' },
  });
  await confirm();
  await phone.sees('Đang chờ hãng bay xác nhận');
  await phone.press('Lịch sử Kerno');
  await phone.sees('19,790');
  await phone.sees('Đổi 100 dặm Lotusmiles');
});

test('a link leads to its voucher once, and says why it does not', async ({ phone }) => {
  await phone.opens('HomeScreen', { as: 'thuha' });
  await follows(phone, 'voucher_AB12');
  await phone.sees('Đổi ngay');
  expect(await screens(phone)).toEqual(['MainScreen', 'QZBRewardsScreen', 'VoucherDetailScreen']);
  await follows(phone, 'voucher_TET1');
  await phone.sees('Voucher đã hết hạn');
  await phone.press('Đóng');
  await follows(phone, 'voucher_XXXX');
  await phone.sees('Voucher không tồn tại');
  await expect(phone.page.getByText('Hệ thống gián đoạn')).toHaveCount(1);
  await phone.press('Đóng');
  await follows(phone, 'myrewards');
  await phone.sees('Không có voucher nào');
  // The link to the customer's vouchers has removed the voucher's screen that the first link
  // opened, so links do not pile up.
  expect(await screens(phone)).toEqual(['MainScreen', 'QZBRewardsScreen', 'MyPreferentialScreen']);
});

test('the history shows what its filter says, also when the bank could not be asked', async ({ phone }) => {
  await phone.opens('PointManagementScreen', { as: 'thuha' });
  await phone.press('Lịch sử Kerno');
  await phone.sees('Giao dịch trong 90 ngày gần nhất');
  const chooseSpent = async () => {
    await phone.press('Nguồn Kerno');
    await phone.page.getByRole('radio', { name: 'Tiêu Kerno' }).click();
    await phone.press('Áp dụng');
  };
  // The `\b` keeps 1 from matching 10 or 11. A request without a body counts as one that does not
  // filter.
  const spentKerno = (request: { postData(): string | null }) => /"searchType":1\b/.test(request.postData() ?? '');
  // Fails the filtered request alone, with a 400 inside the body of an ordinary HTTP 200. Other
  // requests go on to the bank.
  await phone.page.route('**/rewards/history', (route) =>
    spentKerno(route.request()) ? route.fulfill({ json: { status: 400, message: 'Chưa lọc được' } }) : route.continue(),
  );
  await chooseSpent();
  await phone.sees('Chưa lọc được');
  await phone.press('Đóng');
  // The filter could not be applied, so the heading still has to describe the unfiltered list that
  // is on the screen.
  await phone.sees('Giao dịch trong 90 ngày gần nhất');
  await phone.page.unroute('**/rewards/history');
  // The same choice now reaches the bank, and an empty result is told apart from the failure
  // before it.
  await chooseSpent();
  await phone.sees('Không có giao dịch phù hợp');
});

test('who has no rank yet sees the programme, but spends nothing', async ({ phone, bank }) => {
  // Changed before the app opens, so the customer is already without a rank when the rewards are
  // first loaded.
  await bank.change('thuha', { isEkyc: true });
  await phone.opens('QZBRewardsScreen', { as: 'thuha' });
  await phone.sees('Đang chờ phân hạng');
  await phone.sees(/muộn nhất/);
  await phone.press('Đổi Kerno lấy dặm bay Lotusmiles');
  await phone.sees('Chưa thể đổi dặm bay');
  await phone.press('Đóng');
  await phone.press(new RegExp(VOUCHER));
  await expect(phone.page.getByRole('button', { name: 'Đổi ngay' })).toBeDisabled();
});
