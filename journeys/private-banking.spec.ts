import type { Bank } from './bank';
import { expect, type Phone, test } from './journey';

const SAVING = '1001888801';
const ANSWERS = [
  ['Trường tiểu học đầu tiên tên là gì?', 'KimDong'],
  ['Món ăn yêu thích nhất khi còn nhỏ?', 'PhoGaHN'],
  ['Người bạn thân nhất thời thơ ấu tên là gì?', 'HoaMai!'],
] as const;

const button = (phone: Phone, name: string) => phone.page.getByRole('button', { name, exact: true }).last();

/** From the services to the membership, with questions chosen and answered. */
async function joins(phone: Phone) {
  await phone.opens('ProductScreen', { as: 'thuha' });
  await phone.press(/^Halden/);
  await expect(button(phone, 'Đăng ký ngay')).toBeDisabled();
  await phone.page.getByRole('checkbox').click();
  await phone.press('Đăng ký ngay');
}

async function answers(phone: Phone) {
  for (const [place, [question, answer]] of ANSWERS.entries()) {
    await phone.press(`Câu hỏi ${place + 1}: `);
    await phone.press(question);
    await phone.type(`Câu trả lời: ${question}`, answer);
    await phone.field(`Câu trả lời: ${question}`).blur();
  }
}

async function protects(phone: Phone) {
  await phone.press('Bảo vệ nâng cao');
  await phone.page.getByRole('checkbox', { name: SAVING }).click();
  await phone.sees('1/10');
  await phone.press('Xác nhận');
  await phone.sees(/Quý khách muốn/);
  await phone.press('Xác nhận');
  await phone.sees('Bật bảo vệ thành công');
  await phone.press('Đóng');
}

const settles = async (phone: Phone) => {
  await phone.opens('SavingAcountScreen', { as: 'thuha', params: { element: 0, receiptNoInString: '1001-8888-01' } });
  await phone.press('Tất toán');
  await phone.page.getByRole('checkbox').click();
  await phone.press('Tiếp tục');
};
const balance = async (bank: Bank) => (await bank.accounts('thuha')).find(({ acctNo }) => acctNo === SAVING)?.balance;

test('a customer joins private banking, and a saving under its protection is settled only after the right answers', async ({
  phone,
  bank,
}) => {
  // The offer and the form ask for the rules; both are refused.
  await bank.next({ id: 'getConfigHalden', answer: { status: 400 }, times: 2 });
  await joins(phone);
  await phone.sees('Chưa tải được câu hỏi bảo mật');
  await phone.press('Thử lại');
  await answers(phone);
  // What is sent is what stands in the field at the last moment.
  const last = phone.field(`Câu trả lời: ${ANSWERS[2][0]}`);
  await last.fill('abc');
  await phone.press('Tiếp tục');
  await phone.sees(/Câu trả lời gồm 5 đến 25 ký tự/);
  expect(await bank.received('completeRegisterHalden')).toHaveLength(0);
  await last.fill('HoaMai1');
  await last.blur();
  await last.fill('HoaMai2');
  await phone.press('Tiếp tục');
  await phone.sees('Đăng ký thành công');
  await phone.press('Đóng');
  await phone.sees('Đang hoạt động');

  await protects(phone);
  await phone.sees('Đang hoạt động');
  await phone.opens('AccountScreen', { as: 'thuha' });
  await phone.sees('Ngân hàng ưu tiên');

  await settles(phone);
  await phone.sees(/đang được bảo vệ nâng cao.*EB-016/);
  await phone.press('Đóng');
  await phone.sees('1/10');
  await phone.press('Xác nhận');
  await phone.press('Xác nhận');
  await phone.sees('Vui lòng trả lời câu hỏi bảo mật để tắt bảo vệ');
  const type = async (wrong = '') => {
    for (const [question, answer] of [ANSWERS[0], ANSWERS[1], [ANSWERS[2][0], 'HoaMai2'] as const]) {
      const field = phone.page.getByLabel(`Câu trả lời: ${question}`);
      if (!(await field.count())) continue;
      await field.fill(answer + wrong);
      await field.blur();
    }
  };
  await type('?');
  await phone.press('Xác nhận');
  await phone.sees(/Quý khách còn 2 lần thử/);
  await phone.press('Thử lại');
  expect(await bank.received('completeTurnOffHalden')).toHaveLength(0);
  await type();
  // A second press within a second counts as a slip of the finger.
  await phone.press('Xác nhận');
  await phone.sees('Tắt bảo vệ thành công');
  await phone.press('Về trang tiết kiệm');
  await phone.sees('Mở tiết kiệm trực tuyến');

  await settles(phone);
  await phone.typeCode(await bank.person('thuha'));
  await expect.poll(() => balance(bank)).toBeUndefined();
});

test('who is not invited reads why, and a registration without an answer is not offered again', async ({
  phone,
  bank,
}) => {
  await phone.opens('ProductScreen', { as: 'ngocanh' });
  await phone.press(/^Halden/);
  await phone.sees(/dành cho khách hàng ưu tiên/);

  await joins(phone);
  await answers(phone);
  await bank.next({ id: 'completeRegisterHalden', after: true, answer: { status: 504 } });
  await phone.press('Tiếp tục');
  await phone.sees(/Chưa nhận được phản hồi từ ngân hàng/);
  await phone.press('Đóng');
  await phone.sees('Đang hoạt động');
  expect(await bank.received('completeRegisterHalden')).toHaveLength(1);
});
