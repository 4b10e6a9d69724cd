import { readFileSync } from 'node:fs';
import { expect, type Phone, test } from './journey';

const PICTURE = {
  name: 'paper.webp',
  mimeType: 'image/webp',
  buffer: readFileSync('app/assets/images/logo@3x.webp'),
};

/** Up to the request to the bank, written but not sent. */
async function asksForChange(phone: Phone) {
  await phone.opens('TTRManageTransferScreen', { as: 'thanhmai' });
  await phone.press(/1,800 AUD/);
  await phone.press('Yêu cầu tra soát');
  await phone.page.getByRole('radio', { name: 'Thay đổi thông tin lệnh' }).click();
  await phone.sees('220,000 VND');
  await phone.press('Tiếp tục');
  await phone.type('Nội dung tra soát', 'Đổi tên người hưởng');
}

const sends = async (phone: Phone, button: string, question: RegExp) => {
  await expect(async () => {
    await phone.press(button);
    await expect(phone.page.getByText(question).last()).toBeVisible({ timeout: 5_000 });
  }).toPass();
  await phone.page.getByRole('button', { name: 'Gửi', exact: true }).click();
};

test('a customer asks for a change of an order, pays its fee once and finds the request again', async ({
  phone,
  bank,
}) => {
  await asksForChange(phone);

  await bank.next({ id: 'ttrApplicationCreate', answer: { data: { code: -1, message: 'Chưa nhận yêu cầu lúc này' } } });
  await sends(phone, 'Gửi yêu cầu', /Phí tra soát sẽ được trừ/);
  await phone.sees('Chưa nhận yêu cầu lúc này');
  await phone.press('Đóng');

  await phone.press(/^Tải lên/);
  const chooser = phone.page.waitForEvent('filechooser');
  await phone.page.getByText('Chọn từ thư viện ảnh').last().click();
  await (await chooser).setFiles(PICTURE);
  await expect(phone.page.getByRole('button', { name: /^Giấy tờ khác, tệp 1$/ })).toBeVisible();
  const before = (await bank.accounts('thanhmai'))[0]!.balance;
  const waiting = (await bank.desk()).length;
  await sends(phone, 'Gửi yêu cầu', /Phí tra soát sẽ được trừ/);
  await phone.sees('Đã gửi yêu cầu tra soát');
  await phone.press('Quản lý tra soát');
  await phone.press(/1,800 AUD/);
  await phone.sees('ĐỔI TÊN NGƯỜI HƯỞNG');
  await phone.sees('220,000 VND');
  await expect(phone.page.getByRole('button', { name: /^Giấy tờ khác, tệp 1$/ })).toBeVisible();
  expect((await bank.accounts('thanhmai'))[0]!.balance).toBe(before - 220_000);
  expect(await bank.desk()).toHaveLength(waiting + 1);
});

test('a fee is paid once, through a slow start, a lost answer and a step back', async ({ phone, bank }) => {
  await asksForChange(phone);
  const before = (await bank.accounts('thanhmai'))[0]!.balance;
  await bank.next({ id: 'ttrApplicationCreate', late: 3000 });
  await sends(phone, 'Gửi yêu cầu', /Phí tra soát sẽ được trừ/);
  await expect(phone.page.getByRole('button', { name: 'Gửi yêu cầu' })).toBeDisabled();
  let lose = () => {};
  const taken = new Promise<void>((done) => {
    void phone.page.route(
      /application\/TS/,
      async (route) => {
        await route.fetch();
        done();
        await new Promise<void>((lost) => {
          lose = lost;
        });
        await route.abort('connectionreset');
      },
      { times: 1 },
    );
  });
  await taken;
  // Nobody leaves while it is out.
  await phone.press('Quay lại');
  await expect(phone.field('Nội dung tra soát')).toBeVisible();
  lose();
  await phone.sees(/chưa xác nhận đã nhận/);
  await phone.press('Đóng');
  await phone.press('Quay lại');
  await phone.press('Tiếp tục');
  await expect(phone.field('Nội dung tra soát')).toHaveValue('Đổi tên người hưởng');
  await sends(phone, 'Gửi yêu cầu', /Phí tra soát sẽ được trừ/);
  await phone.sees('Yêu cầu đang được xử lý');
  expect((await bank.accounts('thanhmai'))[0]!.balance).toBe(before - 220_000);
});

test('the bank asks back, and the answer of a locked customer is not lost', async ({ phone, bank }) => {
  const customer = await bank.person('thanhmai');
  const opens = async () => {
    const data = JSON.stringify({ screenCode: 'CTQT_MBA_INVEST_APPLICATION_RETURNED' });
    await phone.page.evaluate((text) => {
      const { door } = globalThis as unknown as { door: { noticeTapped: (notice: object) => void } };
      door.noticeTapped({ data: { msgCode: 'BPM_CTQT_RB', data: text } });
    }, data);
    await phone.type('Mật khẩu', customer.password);
    await phone.press(/^Đăng nhập$/);
    await phone.press(/Cần phản hồi/);
    await phone.press('Phản hồi');
  };
  await phone.opens('MainScreen', { as: 'thanhmai' });
  await phone.leavesFor(3);
  await opens();
  await phone.type('Phản hồi của Quý khách', 'Số điện thoại: 0912 345 678');
  await phone.leavesFor(3);
  await opens();
  await expect(phone.field('Phản hồi của Quý khách')).toHaveValue('Số điện thoại: 0912 345 678');

  const refusal = { json: { status: 400, message: 'Vui lòng gửi lại sau' } };
  await phone.page.route(/\/feedback/, (route) => route.fulfill(refusal), { times: 1 });
  await sends(phone, 'Phản hồi', /Gửi phản hồi đến ngân hàng/);
  await phone.sees('Vui lòng gửi lại sau');
  await expect(phone.field('Phản hồi của Quý khách')).toHaveValue('Số điện thoại: 0912 345 678');
  await sends(phone, 'Phản hồi', /Gửi phản hồi đến ngân hàng/);
  await phone.sees('Đã gửi phản hồi');
  await phone.press('Quản lý tra soát');
  await expect(phone.page.getByText('Cần phản hồi')).toHaveCount(0);
});
