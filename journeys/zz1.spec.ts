import { expect, type Phone, test } from './journey';

const SHOT = '/tmp/e60';
test('home states', async ({ phone, bank }) => {
  const { page } = phone;
  await page.setViewportSize({ width: 320, height: 568 });
  await page.goto('/?open=MainScreen&as=thuha&lang=en');
  await page.waitForTimeout(2500);
  await page.screenshot({ path: `${SHOT}/h-en-320.png` });
  await page.setViewportSize({ width: 430, height: 932 });
  await page.evaluate(() => localStorage.setItem('phone.wallet', 'iPhone'));
  await page.goto('/?open=MainScreen&as=thuha&lang=en');
  await page.waitForTimeout(2500);
  await page.screenshot({ path: `${SHOT}/h-en-430-wallet.png` });
  await page.setViewportSize({ width: 320, height: 568 });
  await page.goto('/?open=MainScreen&as=thuha&lang=en');
  await page.waitForTimeout(2500);
  await page.screenshot({ path: `${SHOT}/h-en-320-wallet.png` });
});
test('home without campaigns', async ({ phone, bank }) => {
  const { page } = phone;
  await page.setViewportSize({ width: 390, height: 844 });
  for (const id of ['getConfigFloatButton', 'configFloatButton']) await bank.next({ id, answer: { data: [] }, times: 9 }).catch(() => {});
  await page.route(/[Ff]loat|campaign/i, (r) => { console.log('req', r.request().url()); return r.continue(); });
  await phone.opens('MainScreen', { as: 'thuha' });
  await page.waitForTimeout(2500);
  await page.screenshot({ path: `${SHOT}/h-none.png` });
});
test('guide', async ({ phone, bank }) => {
  const { page } = phone;
  await page.setViewportSize({ width: 390, height: 844 });
  const p = await bank.person('thuha');
  await phone.asksForCode(p);
  await phone.typeCode(p);
  await phone.press('Thiết lập sau');
  for (let i = 0; i < 4; i++) {
    await page.waitForTimeout(600);
    console.log(JSON.stringify(await page.evaluate(() => [...document.querySelectorAll('[aria-live]')].map((e) => e.textContent).filter(Boolean))));
    await page.screenshot({ path: `${SHOT}/g-${i}.png` });
    await phone.press(/Tiếp tục|Khám phá ngay/).catch((e) => console.log(String(e).slice(0, 200)));
  }
  await page.waitForTimeout(1000);
  await page.screenshot({ path: `${SHOT}/g-home.png` });
  // sign out
  await phone.goesTo('Cài đặt');
  await phone.press('Đăng xuất');
  await phone.press('Đồng ý');
  await page.waitForTimeout(1500);
  await page.screenshot({ path: `${SHOT}/o-home.png` });
});
