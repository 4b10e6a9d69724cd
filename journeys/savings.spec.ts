/*
 * Follows savings from opening to settlement and compares what the screen says with the balances
 * the bank holds. `opensSaving` and `asksToSettle` stop just before the decisive step, so each
 * test chooses how to confirm and what goes wrong there. Several tests cut a connection or replace
 * an answer, to tell "refused" from "not known". The saving opened in a test gets the number
 * 1001-8888-03, which later steps use to find it again.
 */
import type { Bank } from './bank';
import { choosesDay } from './days';
import { expect, type Phone, test } from './journey';
import { asksAnew } from './newCode';

const MAIN = '1001886601';
const OLD = '1001888801';

/**
 * Gives `undefined` once the account no longer exists, and the tests use that to see that a saving
 * has been closed.
 */
const balance = async (bank: Bank, acctNo = MAIN) =>
  (await bank.accounts('thuha')).find((account) => account.acctNo === acctNo)?.balance;

/** From the savings to the bank's word on a new one. */
async function opensSaving(phone: Phone, amount: string, kind = 'Tiền gửi lãi suất cao nhất trực tuyến') {
  // Expects the savings page to be open and ends on the confirmation. The caller still has to
  // press 'Tiếp tục' for the money to move.
  await phone.press('Mở tiết kiệm trực tuyến');
  await phone.press(kind);
  await phone.press(/^Kỳ hạn gửi/);
  await phone.press('12 tháng');
  await phone.type('Số tiền', amount);
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
}

/**
 * Ends where the customer has to prove who they are, so it serves the one-time code as well as the
 * soft token's PIN.
 */
async function asksToSettle(phone: Phone) {
  await phone.press('Tất toán');
  await phone.page.getByRole('checkbox').click();
  await phone.press('Tiếp tục');
}

test('a saving is opened with the amount on the screen, at the rate that was shown @texts @nulls @thanks', async ({
  phone,
  bank,
}) => {
  const before = (await balance(bank))!;
  await phone.opens('SaveScreen', { as: 'thuha' });
  await opensSaving(phone, '20000000');
  // 20,000,000 at 5.8% earn 1,160,000 in 365 days. With 366 days counted over a year of 365 it is
  // about 1,163,178, so the pattern below accepts both beginnings.
  await phone.sees('5.8%/năm');
  // A year with the 29th of February earns a day more.
  await phone.sees(/1,16[03],\d{3}\sVND/);
  await phone.press('Tiếp tục');
  await phone.sees('Mở tiết kiệm thành công');
  await phone.sees('1001-8888-03');
  // Exactly the amount on the screen has left the main account.
  expect(await balance(bank)).toBe(before - 20_000_000);
  await phone.press('Gửi email');
  await phone.press('Đồng ý');
  await phone.sees('Gửi email thành công');
});

test('a saving is settled once its code is right, and a press then opens exactly the pressed one', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  await phone.opens('SaveScreen', { as: 'thuha' });
  await opensSaving(phone, '3000000');
  await phone.press('Tiếp tục');
  await phone.sees('Mở tiết kiệm thành công');
  // Read after the new saving was opened, so its 3,000,000 are already gone and the comparison
  // below sees the settlement alone.
  const before = (await balance(bank))!;

  await phone.opens('SaveScreen', { as: 'thuha' });
  await phone.press(/1001-8888-01/);
  await asksToSettle(phone);
  await phone.typeCode(customer, '00000000');
  await phone.sees('Mã xác thực không đúng');
  // The wrong code is cleared away, and the next line shows that the saving still holds its full
  // amount.
  await expect(phone.field(/^Mã gồm/)).toHaveValue('');
  expect(await balance(bank, OLD)).toBe(100_000_000);
  await asksAnew(phone, bank, customer);
  await phone.typeCode(customer);
  await phone.sees('Giao dịch thành công');
  expect(await balance(bank, OLD)).toBeUndefined();
  // The principal has to come back in full. Interest may come on top, so this is a lower bound and
  // not an exact sum.
  expect(await balance(bank)).toBeGreaterThanOrEqual(before + 100_000_000);

  // The tab still shows what it loaded before, or nothing yet.
  await phone.press('Trang chủ');
  await phone.goesTo('Tài khoản');
  // One saving has just left the list and another has joined it. The amount of 3,000,000 below
  // proves that the pressed saving was opened, not one that took its place.
  await phone.press(/1001-8888-03/);
  await phone.sees('Số tiền gửi ban đầu');
  await phone.sees('3,000,000 VND');
});

test('what is taken out of a saving is what stands there, also when its choice is pressed once more', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  await phone.opens('SaveScreen', { as: 'thuha' });
  // Another kind than the default, because this one allows a part to be taken out.
  await opensSaving(phone, '20000000', 'Tiền gửi rút gốc từng phần trực tuyến');
  await phone.press('Tiếp tục');
  await phone.sees('Mở tiết kiệm thành công');

  // Aborted without being fetched, so the bank is not asked at all.
  await phone.page.route(/certificates.holdings/, (route) => route.abort('connectionreset'));
  await phone.opens('SaveScreen', { as: 'thuha' });
  // Certificates that could not be asked for are not none.
  await phone.sees('Chưa cập nhật được chứng chỉ tiền gửi');
  // Lifted before the retry, which would otherwise be cut off as well.
  await phone.page.unroute(/certificates.holdings/);
  await phone.press('Thử lại');
  await phone.sees('CCTG00010001');

  await phone.press(/1001-8888-03/);
  await phone.press('Tất toán');
  const part = phone.page.getByRole('radio', { name: 'Rút gốc 1 phần' });
  await part.click();
  await phone.type('Số tiền rút', '5000000');
  // Pressing the choice that is already made must not empty the amount typed under it.
  await part.click();
  await asksToSettle(phone);
  await phone.typeCode(customer);
  await phone.sees('Giao dịch thành công');
  // 20,000,000 less the 5,000,000 taken out. The saving stays open with the rest.
  expect(await balance(bank, '1001888803')).toBe(15_000_000);
});

test('a settlement by soft token that gets no answer is neither done nor refused', async ({ phone, bank }) => {
  const customer = await bank.person('minhquan');
  // By its place alone, before there is a list.
  await phone.opens('SavingAcountScreen', { as: 'minhquan', params: { element: 0 } });
  await phone.sees('1002-8888-01');
  await phone.setsUpSoftToken(customer);
  await asksToSettle(phone);
  // The settlement reaches the bank and its answer is dropped, so the app has to say that it is
  // still being processed.
  await phone.page.route(/completeSettlementOnline/, async (route) => {
    await route.fetch();
    await route.abort('connectionreset');
  });
  await phone.typePin(customer.pin);
  await phone.sees(/đang được xử lý/);
  await expect(phone.page.getByText('Giao dịch thành công')).toHaveCount(0);
  // The saving is gone at the bank, so calling the settlement refused would have been wrong too.
  expect((await bank.accounts('minhquan')).some(({ acctNo }) => acctNo === '1002888801')).toBe(false);
});

test('money is added to an instalment saving, at once or every month', async ({ phone, bank }) => {
  // Asks the bank anew at each call. The saving has to exist, or reading its balance throws.
  const held = async () => (await bank.accounts('minhquan')).find(({ acctNo }) => acctNo === '1002888801')!.balance;
  const params = { element: 0, receiptNoInString: '1002-8888-01' };
  await phone.opens('SavingAcountScreen', { as: 'minhquan', params });
  await phone.press('Gửi góp');
  // One below the minimum of 50,000, which is then accepted itself.
  await phone.type('Số tiền', '49999');
  await phone.press('Tiếp tục');
  await phone.sees('Số tiền gửi góp tối thiểu là 50,000 VND');
  await phone.type('Số tiền', '50000');
  await phone.press('Tiếp tục');
  await phone.sees('Ngày gửi tiền');
  await phone.press('Tiếp tục');
  await phone.sees('Giao dịch khác');
  // The 50,000 have been added to 100,000,000 at once. The same sum is expected again after the
  // monthly order, which has not paid anything yet.
  expect(await held()).toBe(100_050_000);

  await phone.opens('SavingAcountScreen', { as: 'minhquan', params });
  await phone.press('Gửi góp');
  await phone.type('Số tiền', '200000');
  await phone.page.getByRole('radio', { name: 'Đặt lịch' }).click();
  // One payment may be all: it ends on the day on which it begins.
  const days = phone.page.getByText(/^\d\d\/\d\d\/\d{4}$/);
  await choosesDay(phone, 1);
  // The last two dates on the page are the beginning and the end. Choosing the first has to carry
  // the second along.
  await expect(days.last()).toHaveText(await days.nth(-2).innerText());
  await phone.press(/^Lặp lại/);
  await phone.page.getByRole('radio', { name: 'Hàng tháng' }).click();
  await phone.press('Đồng ý');
  await choosesDay(phone, 100);
  // Kept so that the end can be compared after the choices have been opened and confirmed again
  // unchanged.
  const lastDay = await days.last().innerText();
  await phone.press('Tiếp tục');
  // Whoever only looks at it once more changes nothing.
  await phone.page.getByRole('radio', { name: 'Đặt lịch' }).click();
  await phone.press(/^Lặp lại/);
  await phone.press('Đồng ý');
  await phone.sees(lastDay);
  await phone.press('Tiếp tục');
  await phone.sees('Thời gian');
  await phone.press('Tiếp tục');
  await phone.sees('Ngày gửi tiền');
  // The order is taken and the app is told 500 all the same, so the result is unknown to it and
  // must be shown that way.
  await bank.next({ id: 'savingCompleteCAtoFDSchedule', after: true, http: 500 });
  await phone.press('Tiếp tục');
  await phone.sees(/đang được xử lý/);
  expect(await held()).toBe(100_050_000);
  // The last of these calls belongs to the monthly order. It has to carry the month and the step
  // of 1, both as text.
  expect((await bank.received('savingCreateCAtoFD')).at(-1)!.body).toMatchObject({ freqCode: 'M', freq: '1' });

  // The first payment is still to come: only the list of orders shows that this one has been taken.
  await phone.press('Xem lịch chuyển tiền');
  await phone.goesTo('Tiết kiệm');
  // Found by its amount. That it can be deleted here shows that the order exists despite the
  // failed answer.
  await phone.press(/200,000/);
  await phone.press('Xoá');
  await phone.press('Đồng ý');
  await phone.sees('Chưa có giao dịch đặt lịch nào');
});

test('a link to one kind of saving leads to its form, which a lock does not empty', async ({ phone, bank }) => {
  const { password } = await bank.person('thuha');
  await phone.opens('MainScreen', { as: 'thuha' });
  // Sent to an app that is already open and signed in. The link alone has to choose the kind of
  // saving, as the test does not press it.
  await phone.page.evaluate(() =>
    (globalThis as unknown as { door: { handleDeeplink: (link: string) => void } }).door.handleDeeplink(
      'https://links.bank.example/app/fdruttungphan',
    ),
  );
  await phone.sees('Loại tiền gửi');
  await phone.sees('Tiền gửi rút gốc từng phần trực tuyến');
  await phone.press(/^Kỳ hạn gửi/);
  await phone.press('12 tháng');
  await phone.type('Số tiền', '20000000');
  await phone.leavesFor(3);
  await phone.type('Mật khẩu', password);
  await phone.press(/^Đăng nhập$/);
  // The field groups the digits itself: 20000000 was typed and 20,000,000 is kept. Amount and term
  // both have to survive the lock.
  await expect(phone.field('Số tiền')).toHaveValue('20,000,000');
  await phone.sees('12 tháng');
});
