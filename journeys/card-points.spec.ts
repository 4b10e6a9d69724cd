import { expect, type Phone, test } from './journey';

async function opensPoints(phone: Phone) {
  await phone.opens('CreditScreen', { as: 'minhquan' });
  await phone.press(/^Visa Travel/);
  await phone.press('Hoàn tiền');
  await phone.sees(/^1,2\d\d,\d{3} điểm$/);
}
const choose = async (phone: Phone) => {
  await phone.page.getByRole('radio', { name: /^Hoàn tiền 200,000/ }).click();
  await phone.page.getByRole('checkbox').last().click();
};

test("a card's points become money, once, and both lists tell of them", async ({ phone, bank }) => {
  await opensPoints(phone);
  await phone.goesTo('Lịch sử');
  await phone.press(/Hoạt động/);
  await phone.page.getByRole('radio', { name: 'Điểm đã đổi hoặc hết hạn' }).click();
  await phone.press('Xem');
  await phone.sees('Chưa có điểm nào trong thời gian này');

  await phone.goesTo('Đổi điểm');
  await choose(phone);
  await phone.press('Đổi điểm');
  await phone.sees(/được hoàn 200,000\sVND/);
  await phone.press('Đóng');
  await phone.sees(/^1,0\d\d,\d{3} điểm$/);
  expect(await bank.received('requestLoyalty')).toHaveLength(1);

  await phone.goesTo('Lịch sử');
  await phone.press('Xem');
  await phone.sees('- 200,000');
});

test('an exchange without an answer is neither done nor refused, and is not made twice', async ({ phone }) => {
  await opensPoints(phone);
  await choose(phone);
  await phone.page.route(/requestLoyalty/, async (route) => {
    await route.fetch();
    await route.abort('connectionreset');
  });
  await phone.press('Đổi điểm');
  await phone.sees(/Chưa rõ điểm đã được đổi hay chưa/);
  await phone.press('Đóng');
  await phone.sees(/^1,0\d\d,\d{3} điểm$/);
});
