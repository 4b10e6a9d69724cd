/*
 * Checks what happens when a notice is tapped while the bank is still working on something. A
 * table describes each road by its start, the steps up to the request, the press that sends it and
 * the screen it should reach; a loop turns each entry into a test that delays the answer, opens
 * the notice, and compares the screens before and after the answer. Going back must then show the
 * result of the road. The last test does the same by hand for a payment proved with a PIN, where
 * the proof must reach the bank once.
 */
import type { Bank } from './bank';
import { expect, type Phone, test } from './journey';

/**
 * Only the part of the page's global door that is needed here; the cast below is unchecked, so a
 * renamed method fails when the test runs and not when it compiles.
 */
type Door = { noticeTapped: (notice: object) => void };
/**
 * Calls the app from inside the page, as a tap on a notice would. Empty data is enough to open the
 * notice screen.
 */
const opensNotice = ({ page }: Phone) =>
  page.evaluate(() => (globalThis as unknown as { door: Door }).door.noticeTapped({ data: {} }));

type Road = {
  as?: string;
  opens: [route: string, params?: object];
  /** Everything up to the press that asks the bank. */
  begins?: (phone: Phone, bank: Bank) => Promise<unknown>;
  asks: (phone: Phone, bank: Bank) => Promise<unknown>;
  /** The request that is answered late, and its address. */
  id: string;
  /**
   * Part of the response's address, needed only where the id does not occur in it: buyVoucher is
   * answered at voucher/buy.
   */
  at?: string;
  /** What the customer finds when they come back. */
  finds: string | RegExp;
};

const receiver = async (phone: Phone) => {
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.type(/^Nhập số tài khoản/, '1002886601');
};
const transfer = async (phone: Phone) => {
  await receiver(phone);
  await phone.press('Tiếp tục');
  await phone.sees('Trần Minh Quân');
  await phone.type('Nhập số tiền', '500000');
};
/**
 * Stops with the reason chosen, before the press that asks the bank. The switch is found by its
 * role because the button pressed next bears the same words.
 */
const locksCard = async (phone: Phone) => {
  await phone.press(/^World Elite/);
  await phone.page.getByRole('switch', { name: 'Khoá thẻ' }).click();
  await phone.page.getByRole('radio', { name: 'Tạm thời không sử dụng' }).click();
};
const savings = async (phone: Phone) => {
  await phone.press('Mở tiết kiệm trực tuyến');
  await phone.press('Tiền gửi lãi suất cao nhất trực tuyến');
  await phone.press(/^Kỳ hạn gửi/);
  await phone.press('12 tháng');
  await phone.type('Số tiền', '20000000');
};
const goesOn = (phone: Phone) => phone.press('Tiếp tục');
const typesCode = async (phone: Phone, bank: Bank) => phone.typeCode(await bank.person('thuha'));

/**
 * The keys become part of the test titles, so they have to read well after "a late answer about"
 * and differ from one another.
 */
const ROADS: Record<string, Road> = {
  'a sign-in': {
    opens: ['AuthScreen'],
    begins: async (phone, bank) => phone.type('Mật khẩu', (await bank.person('thuha')).password),
    asks: (phone) => phone.press(/^Đăng nhập$/),
    id: 'login',
    finds: 'Số dư tài khoản',
  },
  'a receiver': {
    opens: ['InternalTransfer'],
    begins: receiver,
    asks: goesOn,
    id: 'accountGetBenefitName',
    finds: 'Trần Minh Quân',
  },
  'a transfer': {
    opens: ['InternalTransfer'],
    begins: transfer,
    asks: goesOn,
    id: 'transferPrepare',
    finds: 'Xác nhận thông tin',
  },
  'a code for a transfer': {
    opens: ['InternalTransfer'],
    async begins(phone) {
      await transfer(phone);
      // The form and the confirmation both go on with the same button. Without the wait that
      // follows, the next press could hit the form again and the code would not be asked for.
      await goesOn(phone);
      await phone.sees('Xác nhận thông tin');
    },
    asks: goesOn,
    id: 'sendOTPOnly',
    finds: 'để chuyển 500,000 VND đến Trần Minh Quân',
  },
  'a voucher': {
    opens: ['VoucherDetailScreen', { vId: 'AB12' }],
    async begins(phone) {
      await phone.press('Đổi ngay');
      await phone.press('Xác nhận');
    },
    asks: typesCode,
    id: 'buyVoucher',
    at: 'voucher/buy',
    finds: 'Đổi voucher thành công',
  },
  'the lock of a card': {
    opens: ['CreditScreen'],
    begins: locksCard,
    asks: (phone) => phone.press('Khoá thẻ'),
    id: 'verifyCard',
    finds: /^Mã gồm|Nhập mã xác thực/,
  },
  'a saving': {
    opens: ['SaveScreen'],
    begins: savings,
    asks: goesOn,
    id: 'savingCreateSavingOnline',
    finds: 'Xác nhận thông tin',
  },
  'a forgotten PIN': {
    as: 'minhquan',
    opens: ['SoftTokenOTP', { otherUuid: 'another-phone' }],
    begins: async (phone, bank) => phone.setsUpSoftToken(await bank.person('minhquan')),
    asks: (phone) => phone.press('Quên mã PIN?'),
    id: 'resetPinSoftToken',
    finds: 'Nhập mã xác thực',
  },
};

// The defaults are filled from left to right, so id must stand before at, which borrows it. For a
// receiver both are accountGetBenefitName, while a voucher keeps its own address.
for (const [what, { as = 'thuha', opens, begins, asks, id, at = id, finds }] of Object.entries(ROADS))
  test(`a late answer about ${what} leaves a notice alone, and the road goes on behind it`, async ({ phone, bank }) => {
    const [route, params] = opens;
    await phone.opens(route, { as, params });
    await begins?.(phone, bank);
    await bank.next({ id, late: 2500 });
    // Set up before the press and not awaited yet: awaiting here would block the press, and
    // starting later could miss the answer.
    const answered = phone.page.waitForResponse((response) => response.url().includes(at));
    await asks(phone, bank);
    // The request has to be at the bank before the notice opens, otherwise the test would not show
    // a late answer at all.
    await expect.poll(() => bank.received(id)).not.toHaveLength(0);
    await opensNotice(phone);
    await phone.sees('Biến động số dư');
    // Taken with the notice open and the answer still on its way, so any screen added or removed
    // by the answer shows as a difference.
    const before = await phone.screens();
    await answered;
    // The slices hear of it a moment later, and a message would follow.
    await phone.page.waitForTimeout(1000);
    expect(await phone.screens()).toEqual(before);
    await phone.press('Quay lại');
    await phone.sees(finds);
  });

test('a notice tapped while a payment is proved stays open, and behind it the order stands as it was', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('minhquan');
  await phone.opens('InternalTransfer', { as: 'minhquan' });
  await phone.setsUpSoftToken(customer);
  await phone.press(/^Tài khoản thụ hưởng/);
  // Here minhquan pays, so the money goes to the other customer's account and not to the one that
  // receiver types.
  await phone.type(/^Nhập số tài khoản/, '1001886601');
  await phone.press('Tiếp tục');
  await phone.type('Nhập số tiền', '500000');
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
  await phone.press('Tiếp tục');
  await phone.sees('Nhập mã PIN Soft Token');
  await opensNotice(phone);
  await phone.sees('Biến động số dư');
  await phone.press('Quay lại');
  await phone.sees('Xác nhận thông tin');
  await phone.sees(/không bị trừ tiền/);
  // Leaving at the PIN has sent no proof, which is why the order may be taken up again below.
  expect(await bank.received('transferVerify')).toHaveLength(0);
  await phone.press('Tiếp tục');
  await phone.typePin(customer.pin);
  // The proof reaches the bank while the customer reads one more notice: nobody asks for it again.
  await phone.page.route(/\/confirm\//, async (route) => {
    // Holds the proof for a second and a half, long enough to open the second notice before it
    // reaches the bank.
    await phone.page.waitForTimeout(1500);
    await route.continue();
  });
  const proved = phone.hears(/\/confirm\//);
  await phone.press('Xác nhận');
  await opensNotice(phone);
  await phone.sees('Biến động số dư');
  await proved;
  await phone.press('Quay lại');
  await phone.press('Tiếp tục');
  await phone.sees('Giao dịch thành công');
  // One proof for the whole test: going on after the second notice takes up the result of the
  // first and does not send the payment again.
  expect(await bank.received('transferVerify')).toHaveLength(1);
});
