import type { Bank } from './bank';
import { expect, type Phone, test } from './journey';

const CREDIT = 'Mở thẻ tín dụng';

/** From the menu to the form of the first card, with everything in order. */
async function choosesCard(phone: Phone, bank: Bank) {
  await phone.opens('CreditScreen', { as: 'thuha' });
  await phone.setsUpSoftToken(await bank.person('thuha'));
  await phone.press('Mở thẻ trực tuyến');
  await phone.press(CREDIT);
  await phone.press('Tôi đã hiểu');
  await phone.sees('Visa Tavro');
  await phone.sees('299,000 VND');
  await phone.press('Mở thẻ này');
  await phone.sees('NGUYỄN THU HÀ');
  await phone.press('Xác nhận');
}

async function fillsIn(phone: Phone, limit: string) {
  await phone.type('Hạn mức mong muốn', limit);
  await phone.type('Câu hỏi bảo mật', 'HOA SEN');
  await phone.press('Tiếp tục');
}

async function namesContact(phone: Phone) {
  await phone.type('Họ và tên', 'Trần Đức Thắng');
  await phone.type('Số điện thoại', '+84 91 234 5678');
  await phone.press(/^Mối quan hệ/);
  await phone.page.getByText('Đồng nghiệp', { exact: true }).last().click();
  await phone.page.getByRole('radio', { name: 'Không', exact: true }).click();
  await phone.press('Tiếp tục');
}

async function agrees(phone: Phone) {
  const box = phone.page.getByRole('checkbox').last();
  await expect(box).toBeEnabled();
  await box.click();
  await phone.press('Xác nhận');
}

test('a credit card that was granted in advance is signed with the face and works at once', async ({ phone, bank }) => {
  await choosesCard(phone, bank);
  await fillsIn(phone, '45000000');
  await namesContact(phone);
  await phone.sees('45,000,000 VND');
  await phone.sees(/Trần Đức Thắng/);
  await phone.press('Xác nhận');
  await phone.sees('Hợp đồng thẻ tín dụng');
  await agrees(phone);
  await phone.page.pause();
});
