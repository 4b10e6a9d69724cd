/*
 * Walks the app through questioning a payment: choosing it from the history, giving a reason,
 * sending it, and reading the bank's answer. The helpers at the top build on each other, from the
 * open history to the form with a reason chosen, and the tests continue from there. Answers that
 * the bank should give out of turn are queued before the press that asks for them, since a later
 * one would miss its request. What must not show is looked for only after something of the new
 * screen has been seen.
 */
import { expect, type Phone, test } from './journey';

const MAIN = '1001886601';
/**
 * One day in milliseconds, the unit in which the bank's clock is moved.
 */
const DAY = 86_400_000;

const back = (phone: Phone) => phone.press('Quay lại');
/**
 * The count is tried again until it is zero, so it also passes on a screen that has not drawn yet.
 * Wait for something that belongs to the new screen before calling it.
 */
const absent = (phone: Phone, text: string | RegExp) => expect(phone.page.getByText(text)).toHaveCount(0);

async function opensHistory(phone: Phone) {
  await phone.opens('PaymentAccountScreen', { as: 'thuha', params: { accNo: MAIN } });
  await phone.press('Lịch sử');
}
const questions = (phone: Phone) => phone.press('Tra soát');

/** Up to the form, with a reason chosen. */
async function questionsTransfer(phone: Phone, reason: string) {
  await opensHistory(phone);
  await phone.press(/Mung sinh nhat chau/);
  await phone.sees('NGUYEN NGOC KHOA');
  await questions(phone);
  await phone.press(/^Lý do tra soát/);
  await phone.page.getByRole('radio', { name: reason }).click();
}

test('a questioned payment gets a number, stands in the list and is answered', async ({ phone, bank }) => {
  await questionsTransfer(phone, 'Chuyển nhầm người nhận');
  await phone.type('Nội dung chi tiết', 'Tôi nhập nhầm số <b>tài khoản</b>');
  await phone.press('Gửi tra soát');

  await phone.sees('Gửi tra soát thành công');
  await phone.sees('350,000 VND');
  // The anchors pick the bare number, YC and digits only, and not a sentence that mentions it. The
  // same number then finds the request in the list and opens the bank's reply, so nothing depends
  // on a fixed value.
  const code = await phone.page.getByText(/^YC\d+$/).innerText();
  await phone.press('Yêu cầu của tôi');
  await phone.press(new RegExp(code));
  await phone.sees('Đang xử lý');
  // The tags have to be readable as typed. Were they taken as markup, the text in the frame would
  // lack its <b> and this lookup would find nothing.
  await expect(phone.page.frameLocator('iframe').getByText('Tôi nhập nhầm số <b>tài khoản</b>')).toBeVisible();

  // One second more than a full day, so that a reply due after exactly one day is surely there.
  await bank.forward(DAY + 1000);
  // The notification carries nothing but the request's number, so the screen has to find the rest
  // by it.
  await phone.opens('MessageDetail', { as: 'thuha', params: { notification: { workOrderCode: code } } });
  await phone.press('QZB trả lời');
  await phone.sees(/đã kiểm tra và xử lý/);
});

test('a question that the bank does not confirm is looked for before it is sent again', async ({ phone, bank }) => {
  // Whoever has asked before would be told; a bank that does not count the questions takes them all the same.
  await bank.next({ id: 'checkRequest', answer: { status: 200, data: { total: 2 } } });
  await questionsTransfer(phone, 'Người nhận chưa nhận được tiền');
  // The bank takes the question but its answer holds no number. That it was taken shows at the
  // end, where the question stands in the list although the form could only say that it is being
  // worked on.
  await bank.next({ id: 'createRequest', after: true, answer: { status: 200, data: {} } });
  await phone.press('Gửi tra soát');
  await phone.sees('Yêu cầu đang được xử lý');
  await phone.press('Yêu cầu của tôi');
  await phone.sees('Giao dịch tài khoản - Người nhận chưa nhận được tiền');
});

test('a payment that was questioned too often leads to the list, and nothing of it to another payment', async ({
  phone,
  bank,
}) => {
  await opensHistory(phone);
  // Queued once the history is open and just before the payment is pressed. It serves a single
  // request, so the retry below gets the real details.
  await bank.next({ id: 'getExchangeDetail', http: 504 });
  await phone.press(/Mung sinh nhat chau/);
  await phone.sees('Chưa tải được tài khoản đối ứng');
  await phone.press('Thử lại');
  await phone.sees('NGUYEN NGOC KHOA');
  await bank.next({ id: 'checkRequest', answer: { status: 400, message: 'Hệ thống đang bận' } });
  await questions(phone);
  await phone.sees('Hệ thống đang bận');
  // Three earlier questions use up what is allowed, while the test above goes through to the form
  // with a total of 2.
  await bank.next({ id: 'checkRequest', answer: { status: 200, data: { count: 3 } } });
  await phone.press('Thử lại');
  await phone.sees(/đã hết số lần/);
  await phone.press('Quay lại');
  // The reasons are not even asked for when no question is left, so the form was not begun behind
  // the message.
  expect(await bank.received('getListTrasacType')).toHaveLength(0);

  await back(phone);
  await phone.press(/Luong thang/);
  await phone.sees('184,500,000 VND');
  await absent(phone, /đã hết số lần/);
  // Only buttons in view count, so one on a screen that is merely hidden does not fail the test.
  await expect(phone.page.getByRole('button', { name: 'Tra soát' }).filter({ visible: true })).toHaveCount(0);
});

test('the late details of one payment never show on another', async ({ phone, bank }) => {
  await opensHistory(phone);
  await bank.next({ id: 'getExchangeDetail', late: 2500 });
  // Listening starts before the press, or the answer could pass unheard. It is awaited only after
  // the other payment is open, which places the late answer exactly where it could do harm.
  const late = phone.hears(/getExchangeDetail/);
  await phone.press(/Mung sinh nhat chau/);
  await phone.sees('350,000 VND');
  await back(phone);
  await phone.press(/Luong thang/);
  await late;
  await phone.sees('184,500,000 VND');
  await absent(phone, 'NGUYEN NGOC KHOA');
});

test('a notice about a request leads to that request', async ({ phone }) => {
  await phone.opens('NotificationScreen', { as: 'thuha', params: { tab: 1 } });
  await phone.press(/Yêu cầu hỗ trợ của Quý khách đã được xử lý/);
  await phone.press('Xem yêu cầu hỗ trợ');
  await phone.sees('Chi tiết yêu cầu');
  await phone.sees('Mã: YC240615');
  // The list is asked for again on the way back. Waiting for that answer makes sure that the
  // details do not reopen once it arrives.
  const listed = phone.hears(/queryRequest/);
  await back(phone);
  await phone.sees('Yêu cầu của tôi');
  await listed;
  await absent(phone, 'Chi tiết yêu cầu');
});

test('a payment is found from the support centre, by the card that made it @flat', async ({ phone }) => {
  await phone.opens('CreateRequestSummaryScreen', { as: 'thuha' });
  await phone.press(/^Tra soát giao dịch/);
  await phone.press(/Mung sinh nhat chau/);
  await phone.sees('NGUYEN NGOC KHOA');
  await back(phone);
  await phone.press(/^Nguồn giao dịch/);
  await phone.page.getByRole('radio', { name: 'Thẻ tín dụng' }).click();
  await absent(phone, /Mung sinh nhat chau/);
  await phone.press(/SIEU THI HOA MAI/);
  await questions(phone);
  // The second round shows that coming back from the form leaves the payment ready to be
  // questioned again.
  for (let visit = 0; visit < 2; visit++) {
    await phone.press('Tiếp tục');
    await phone.sees('Lý do tra soát');
    await back(phone);
  }
});

test('a message to the bank stands in the list at once, and can be read in full', async ({ phone, bank }) => {
  const text = 'Tôi muốn đổi địa chỉ nhận sao kê sang nhà mới ở số 12, ngõ 5, phố Hoa Mai, thành phố Hải Âu';
  await phone.opens('InvestigateInboxScreen', { as: 'thuha' });
  await phone.sees(/đổi địa chỉ nhận thẻ/);
  await phone.press('Gửi tin nhắn');
  await phone.type('Chủ đề', 'Sao kê');
  await phone.type('Mô tả', text);
  // The list that lies under the form is read to its end as soon as it shows again.
  await bank.next({ id: 'getMessage', late: 500 });
  await phone.press('Hoàn thành');
  await phone.press('Đồng ý');
  // These words are in the new message only: the older one speaks of nhận thẻ, and the subject has
  // no nhận.
  await phone.press(/nhận sao kê/);
  await phone.sees('Thời gian tiếp nhận');
  // The end anchor makes a shortened text fail. The text can go into a pattern unescaped because
  // it holds only letters, digits, spaces and commas.
  await phone.sees(new RegExp(`${text}$`));
});
