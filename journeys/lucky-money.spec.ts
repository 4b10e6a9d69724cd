/*
 * Covers gifts of money from choosing a card to the receiver's answer, along with the history, the
 * prize codes, the receiving QR code and its photo. Shared helpers fill in and confirm the form,
 * and balances read from the bank show whether money has moved. Where an answer must fail, come
 * late or have set contents, it is queued at the bank before the step that asks for it. The QR
 * code is read from a real screenshot, so that the picture itself is tested and not the data
 * behind it.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';
import type { Bank } from './bank';
import { expect, type Phone, test } from './journey';

const FROM = '1001886601';
const TO = '1002886601';

/**
 * The account is looked up by number because a customer may have several. An unknown number makes
 * the test fail right here.
 */
const balance = async (bank: Bank, userName = 'thuha', acctNo = FROM) =>
  (await bank.accounts(userName)).find((account) => account.acctNo === acctNo)!.balance;

/** Puts a gift together as far as the bank's word on it. */
async function prepares(phone: Phone, amount: number) {
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.type(/^Nhập số tài khoản/, TO);
  await phone.press('Tiếp tục');
  await phone.sees('Trần Minh Quân');
  await phone.type('Nhập số tiền lì xì', String(amount));
  await phone.press('Xem thiệp');
}
/**
 * Two presses, the second on the confirmation; the proof by code or PIN is left to the caller.
 */
async function confirms(phone: Phone) {
  await phone.press('Gửi lì xì');
  await phone.press('Xác nhận gửi lì xì');
}

test('a gift arrives once with its card and wish, earns a code, and can be answered', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank);
  await phone.opens('MainScreen', { as: 'thuha' });
  await phone.press('Lì xì năm mới');
  await phone.press(/^Gửi lì xì/);
  await phone.page.getByRole('radio', { name: 'Thiệp 2' }).click();
  await phone.press('Gợi ý');
  await phone.press(/an khang thịnh vượng/);
  await prepares(phone, 50_000);
  await phone.sees(/an khang thịnh vượng/);
  await confirms(phone);
  // A wrong code first: the field must be emptied, so that the right one can be typed without
  // deleting anything.
  await phone.typeCode(customer, '00000000');
  await phone.sees('Mã xác thực không đúng');
  await expect(phone.field(/^Mã gồm/)).toHaveValue('');
  await phone.typeCode(customer);
  await phone.sees('Gửi lì xì thành công đến');
  // The refused code must not have cost anything, so one gift of 50,000 is missing and not two.
  expect(await balance(bank)).toBe(before - 50_000);
  await phone.press(/Mã dự thưởng/);
  await phone.sees(/\(1\)/);
  await phone.sees(/^LX\d+/);
  await phone.press('Quay lại');
  await phone.press('Lịch sử lì xì');
  await phone.page.getByRole('tab', { name: 'Đã gửi' }).click();
  await phone.sees('Trần Minh Quân');

  await phone.opens('NotificationScreen', { as: 'minhquan' });
  await phone.page.getByRole('tab', { name: 'Thông báo khác' }).click();
  await phone.press(/vừa lì xì cho Quý khách/);
  await phone.sees(/an khang thịnh vượng/);
  expect(await bank.received('readNotification')).toHaveLength(1);
  // Answering a gift turns it round: the giver's account and name now stand as the receiver's.
  await phone.press('Lì xì lại');
  await phone.sees('1001-8866-01');
  await phone.sees('Nguyễn Thu Hà');
});

test('a gift without an answer is neither sent nor refused, and nobody is asked to repeat it', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('minhquan');
  const before = await balance(bank, 'minhquan', TO);
  await phone.opens('SendLuckyMoney2024', { as: 'minhquan', params: { bAccNo: FROM, bAccName: 'Nguyễn Thu Hà' } });
  await phone.setsUpSoftToken(customer);
  await phone.type('Nhập số tiền lì xì', '60000');
  await phone.press('Xem thiệp');
  await confirms(phone);
  // The bank carries out the order and then answers with an error, as the balance below shows. The
  // app can't know the outcome and must claim neither success nor failure.
  await bank.next({ id: 'transferCompleteLuckyMoney', after: true, http: 500 });
  await phone.typePin(customer.pin);
  await phone.sees(/đang được xử lý/);
  await expect(phone.page.getByText('không thành công')).toHaveCount(0);
  expect(await balance(bank, 'minhquan', TO)).toBe(before - 60_000);
  // The app must not send the order again by itself after the error, or the gift could be paid
  // twice.
  expect(await bank.received('transferCompleteLuckyMoney')).toHaveLength(1);
});

test('a gift that the bank refuses leaves the form as it was', async ({ phone, bank }) => {
  const before = await balance(bank);
  await phone.opens('SendLuckyMoney2024', { as: 'thuha', params: { bAccNo: TO, bAccName: 'Trần Minh Quân' } });
  // One below the minimum of 10,000, which the form itself points out. The 20,000,000 after it
  // gets as far as asking for the card before it is turned down.
  await phone.type('Nhập số tiền lì xì', '9999');
  await phone.sees('Số tiền lì xì tối thiểu là 10,000 VND');
  await phone.type('Nhập số tiền lì xì', '20000000');
  await phone.press('Xem thiệp');
  await phone.sees(/Mỗi lần lì xì từ/);
  await expect(phone.field('Nhập số tiền lì xì')).toHaveValue('20,000,000');
  expect(await balance(bank)).toBe(before);
});

test('a page of codes that did not come is asked for again; none is missing and none is there twice', async ({
  phone,
  bank,
}) => {
  // Builds one page of codes numbered throughout: page 1 with ten entries holds LX-10- to LX-19-,
  // page 2 with five holds LX-20- to LX-24-. The closing dash keeps the search for one number from
  // matching the beginning of a longer one.
  const page = (number: number, count: number) => ({
    id: 'listCodeLuckyMoney',
    answer: {
      status: 200,
      data: {
        data: {
          content: Array.from({ length: count }, (_, at) => ({
            egcCode: `LX-${10 * number + at}-`,
            createdAt: '2026-01-02T03:04:05Z',
          })),
          totalElements: 25,
          totalPages: 3,
        },
      },
    },
  });
  // Answers are used in the order they are queued. The error therefore meets the first request for
  // page 1, and the repeat gets the real page.
  await bank.next(page(0, 10));
  await bank.next({ id: 'listCodeLuckyMoney', http: 500 });
  await bank.next(page(1, 10));
  await bank.next(page(2, 5));
  await phone.opens('EventLuckyMoney2024', { as: 'thuha' });
  await phone.sees(/\(25\)/);
  const scroll = async (last: string) => {
    await phone.page.getByText(last).scrollIntoViewIfNeeded();
    // The wheel acts on what lies under the mouse, so the mouse has to be over the list first.
    await phone.page.mouse.move(200, 700);
    await phone.page.mouse.wheel(0, 2000);
  };
  await scroll('LX-9-');
  await phone.press('Thử lại');
  await scroll('LX-19-');
  await scroll('LX-24-');
  await expect(phone.page.getByText(/^LX-\d+-$/)).toHaveCount(25);
  const pages = (await bank.received('listCodeLuckyMoney')).map(({ body }) => Number(body.page));
  // Page 1 is asked for twice, because of the error, and the others once. A skipped page or a
  // needless request would change this list.
  expect(pages).toEqual([0, 1, 1, 2]);
});

test('a transfer with a picture is a gift in the history, and leads to the next one', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  await phone.opens('LuckyMoneyMenu', { as: 'thuha' });
  await phone.press('Tạo lì xì');
  await phone.press('Thiệp 3');
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.type(/^Nhập số tài khoản/, TO);
  await phone.press('Tiếp tục');
  await phone.sees('Trần Minh Quân');
  await phone.type('Nhập số tiền', '200000');
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
  await phone.press('Tiếp tục');
  await phone.typeCode(customer);
  await phone.sees('Tài khoản nhận lì xì');
  await expect.poll(() => bank.received('updateLuckyMoney')).toHaveLength(1);
  await phone.press('Giao dịch khác');
  await phone.sees('Chọn hình thiệp gửi kèm');
  await phone.opens('LuckyMoneyHistory', { as: 'thuha' });
  await phone.sees('200,000');
});

/** What a camera reads from the phone's screen. */
async function codeOn({ page }: Phone) {
  // The reader's WebAssembly file is found through Node's module lookup and handed over as bytes,
  // so it needn't be fetched.
  const wasm = createRequire(__filename).resolve('zxing-wasm/reader/zxing_reader.wasm');
  prepareZXingModule({ overrides: { wasmBinary: readFileSync(wasm).buffer as ArrayBuffer } });
  const [found] = await readBarcodes(new Uint8Array(await page.screenshot()), { formats: ['QRCode'] });
  // Undefined while no code can be read, for instance before it is drawn; callers therefore poll.
  return found?.text;
}

test('the code for being given money names the account that is shown, also when the list comes anew', async ({
  phone,
  bank,
}) => {
  await phone.opens('LuckyMoneyQR', { as: 'thuha' });
  await expect.poll(() => codeOn(phone)).toContain(FROM);
  // The list is held back after the reload, so the screen has to cope with its late arrival. The
  // code must still follow the account that is chosen.
  await bank.next({ id: 'accountList', late: 1500 });
  await phone.page.reload();
  await phone.press(/^Tài khoản nhận lì xì/);
  // The number may be shown with or without a dash.
  await phone.page.getByRole('radio', { name: /8866-?02/ }).click();
  await expect.poll(() => codeOn(phone)).toContain('1001886602');
});

test('a photo that the bank does not take gives way to the former one', async ({ phone, bank }) => {
  const photo = phone.page.locator('[style*="CmsImageServlet"]');
  const shows = async (file: string) => {
    // Waiting for the file dialog starts before the press that opens it and is awaited afterwards;
    // started later, it could miss the event.
    const chooser = phone.page.waitForEvent('filechooser');
    await phone.press('Đổi ảnh');
    await phone.press('Chọn ảnh từ thư viện');
    await (await chooser).setFiles(`bank/pictures/${file}@2x.webp`);
  };
  await phone.opens('LuckyMoneyQR', { as: 'thuha' });
  await shows('blossom');
  await expect(photo).toHaveCount(1);
  // The style holds the address of the picture, so comparing it later shows that the very same
  // photo is back.
  const kept = await photo.getAttribute('style');
  // The delay keeps the upload open long enough for the check that the former photo is gone
  // meanwhile. The refusal then has to bring it back.
  await bank.next({ id: 'uploadProfilePicture', late: 500, answer: { status: 400, message: 'Ảnh không hợp lệ' } });
  await shows('fortune');
  await expect(photo).toHaveCount(0);
  await phone.sees('Ảnh không hợp lệ');
  await expect(photo).toHaveAttribute('style', kept!);
});
