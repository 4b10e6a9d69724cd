/*
 * Plays the bank's games and checks that turns, prizes and stored marks agree with the bank. The
 * two tests of the pig game start through the same helper and compare the turns on the screen with
 * those sent in each smash. The mega game runs in a frame whose buttons lead back out to screens
 * of the app.
 */
import type { Bank } from './bank';
import { expect, type Phone, test } from './journey';

const opensGame = async (phone: Phone) => {
  await phone.opens('IntroduceGameScreen', { as: 'thuha' });
  await phone.press('Tham gia ngay');
};
/**
 * One number for each request, in order of arrival: [6] is one blow that spent six turns, while
 * [1, 1] would be two blows.
 */
const smashes = async (bank: Bank) => (await bank.received('poundingPig')).map(({ body }) => body.turn);

test('one blow of the hammer is counted once, shows each prize, and leaves the turns that the bank says', async ({
  phone,
  bank,
}) => {
  await opensGame(phone);
  await phone.sees(/Số lượt còn lại: 8/);
  const hammer = phone.page.getByRole('button', { name: 'Búa' });
  await hammer.click();
  await phone.page.waitForTimeout(1000);
  // The click is forced because Playwright would otherwise wait for a hammer that is busy or
  // covered. A blow counted twice would show in the last line of the test.
  await hammer.click({ force: true });
  await phone.sees('20,000');
  await phone.sees('100,000');
  await phone.press('Tiếp tục');
  await phone.press('Tiếp tục');
  // Eight turns less the six of the hammer leave 2, and the two prizes of 20,000 and 100,000 add
  // up to the 120,000 below.
  await phone.sees(/Số lượt còn lại: 2/);
  await phone.sees(/120,000/);
  expect(await smashes(bank)).toEqual([6]);
});

test('a smash without an answer is no loss: the game stays and the turns are as the bank has them', async ({
  phone,
  bank,
}) => {
  await opensGame(phone);
  await phone.sees(/Số lượt còn lại: 8/);
  // The bank counts the smash and only the answer is lost, so the screen must go from 8 to 7 and
  // not stay at 8.
  await bank.next({ id: 'poundingPig', after: true, http: 502 });
  await phone.press('Heo 1');
  await phone.sees(/Chưa nhận được kết quả/);
  await phone.press(/^đóng$/i);
  await phone.sees(/Số lượt còn lại: 7/);
  await expect(phone.page.getByText('Về Trang chủ')).toHaveCount(0);
  expect(await smashes(bank)).toEqual([1]);
});

test('the mega game finds its player, leads to bills and to the code for being paid, and begins without its introduction next time', async ({
  phone,
  bank,
}) => {
  // Twenty-five hours, one more than a full day.
  await bank.forward(25 * 3_600_000);
  await phone.opens('MainScreen', { as: 'thuha' });
  await phone.sees(/nhận mã dự thưởng cho mỗi lần lì xì/);
  await phone.press('Đóng');
  await phone.press('Mega game');
  // A frame locator is looked up anew at each use, so it still works after the game has been left
  // and opened again.
  const page = phone.page.frameLocator('iframe').last();
  await page.getByText('Thanh toán hoá đơn').click();
  await phone.sees('Chuyển tiền quốc tế');
  await phone.goesTo('Trang chủ');
  await phone.press('Chơi ngay');
  await page.getByText('Xin chào Nguyễn Thu Hà').waitFor();
  await page.getByText('Mã nhận tiền của tôi').click();
  await phone.sees('Tài khoản nhận');
  await expect(phone.page.locator('iframe')).toHaveCount(0);
  // Once the game's frame is gone its token must be gone too, while the mark that skips the
  // introduction stays for the next visit.
  expect(await phone.page.evaluate(() => sessionStorage.getItem('tokenNo'))).toBeNull();
  expect(await phone.page.evaluate(() => localStorage.getItem('PLAY_MEGA_GAME'))).toBe('1');
});

test('the words that a customer has collected can be read', async ({ phone }) => {
  await phone.opens('CollectedWordsScreen', { as: 'thuha' });
  await phone.sees('KHANG');
});
