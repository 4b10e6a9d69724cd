/*
 * Follows the home screen through sign-in, restart, locking, offers and a change of customer. The
 * tests act through the phone, queue answers at the bank, and look behind the screen through the
 * page's door, which gives the open screens, the recorded calls and a way to send actions.
 * Reloading the page stands for a restart and leaves the session locked, while a long absence
 * locks it without a reload. The last test measures the page itself to see whether anything covers
 * its words.
 */
import type { Person } from './bank';
import { expect, type Phone, test } from './journey';

const PIN = '2580';
const typePin = async (phone: Phone) => {
  // The anchors let a digit match only the key that shows just that digit, not an amount or a
  // number that contains it.
  for (const digit of PIN) await phone.press(new RegExp(`^${digit}$`));
};

/** Signs in for the first time on this phone and chooses a PIN. */
async function settles(phone: Phone, person: Person) {
  await phone.asksForCode(person);
  await phone.typeCode(person);
  await phone.sees('Chọn mã PIN');
  await typePin(phone);
  await phone.sees('Nhập lại mã PIN');
  await typePin(phone);
  await phone.skipsGuide();
  await phone.sees('Số dư tài khoản');
}

type Door = { screens: () => string[]; dispatch: (action: object) => void; recorded: () => { call: string }[] };
/**
 * The function is turned into text and run inside the page. It can therefore use its argument and
 * the page's globals, but no variable of this file: one that reads customer, say, would fail
 * there.
 */
const door = <Answer>({ page }: Phone, use: (door: Door) => Answer) =>
  page.evaluate(`(${use})(globalThis.door)`) as Promise<Answer>;
/**
 * Gives an expectation that asks again until the screens match. It has to be awaited together with
 * its matcher, or nothing is checked.
 */
const screens = (phone: Phone) => expect.poll(() => door(phone, ({ screens }) => screens()));
/**
 * A plain copy taken at one moment, so it can be compared with a later one. A key that is not
 * stored reads as undefined.
 */
const kept = ({ page }: Phone) => page.evaluate(() => ({ ...localStorage }) as Record<string, string | undefined>);

test('after a restart the balance shows once the PIN is typed, and stays as it was left', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  await settles(phone, customer);
  await phone.page.goto('/');
  await phone.sees('******');
  // The restart may already have asked for accounts, so the number so far is kept. The check below
  // then holds the press on the balance to no further request before the PIN.
  const before = await bank.received('accountList');
  await phone.press('Hiện số dư');
  await phone.sees('Nhập mã PIN');
  expect(await bank.received('accountList')).toHaveLength(before.length);
  await typePin(phone);
  await phone.sees('186,500,000');
  // Hidden by hand this time, not by a restart, and a visit to another tab must leave it hidden.
  await phone.press('Ẩn số dư');
  await phone.goesTo('Dịch vụ');
  await phone.sees('Chuyển tiền quốc tế');
  await phone.goesTo('Trang chủ');
  await phone.sees('******');
});

test('money that came in while the customer was elsewhere shows as soon as they are back', async ({ phone, bank }) => {
  await phone.opens('MainScreen', { as: 'thuha' });
  await phone.press('Hiện số dư');
  // Looks in the live region, so the balance is also in the place that a screen reader announces.
  await expect(phone.page.locator('[aria-live]', { hasText: '186,500,000' })).toBeVisible();
  const richer = { acctType: 'CA', currencyCode: 'VND', isMaster: 'Y', availableBalance: 201_750_000 };
  // Served once. The next request gets the usual 186,500,000 again, which the end of the test
  // relies on.
  await bank.next({ id: 'accountList', answer: { data: [richer] } });
  // Short enough to keep the session: the test of being too long away needs 2.1 to lock.
  await phone.leavesFor(1);
  await phone.sees('201,750,000');

  // Whoever asks again after the bank has ended the session signs in first.
  const { password } = await bank.person('thuha');
  for (const tab of ['Tài khoản', 'Trang chủ']) {
    // A fresh refusal for each tab, queued before the visit that will meet it. The sign-in that
    // follows makes the next request succeed.
    await bank.next({ id: 'accountList', http: 401 });
    await phone.goesTo(tab);
    await phone.press('Thử lại');
    await phone.type('Mật khẩu', password);
    await phone.press(/^Đăng nhập$/);
    await phone.sees(/186,500,000/);
  }
});

test('a session that the bank has ended asks for one sign-in and leaves what is typed there', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  await phone.opens('ChangePassScreen', { as: 'thuha' });
  // Two refusals for the questions sent together and one for the question sent while the sign-in
  // is open.
  await bank.next({ id: 'countNotification', http: 401, times: 3 });
  const ask = ({ dispatch }: Door) => dispatch({ type: 'test/ASK', meta: { uri: 'common/countNotification' } });
  // Both leave at once, so two refusals arrive close together. The screens must still hold a
  // single AuthScreen.
  await Promise.all([door(phone, ask), door(phone, ask)]);
  await screens(phone).toEqual(['MainScreen', 'AuthScreen']);
  // Typed before the third refusal and not typed again. The sign-in further down can succeed only
  // if the field kept its content.
  await phone.type('Mật khẩu', customer.password);
  const late = phone.hears(/countNotification/);
  await door(phone, ask);
  await late;
  await screens(phone).toEqual(['MainScreen', 'AuthScreen']);
  await phone.press(/^Đăng nhập$/);
  await screens(phone).toEqual(['MainScreen']);
  await phone.sees('Số dư tài khoản');
});

test('too long away leads to the locked home, which still shows its services', async ({ phone }) => {
  await phone.opens('SettingScreen', { as: 'thuha' });
  await phone.press('Đổi mật khẩu');
  await phone.sees('Mật khẩu hiện tại');
  // A phone whose storage is full locks all the same.
  await phone.page.evaluate(() => {
    // Changed on the prototype, so that both local and session storage refuse to write.
    Storage.prototype.setItem = () => {
      throw new Error('full');
    };
  });
  await phone.leavesFor(2.1);
  await phone.sees('******');
  await phone.goesTo('Tài khoản');
  await phone.sees('Quên mật khẩu');
  await phone.goesTo('Trang chủ');
  await phone.sees('Dịch vụ đối tác');
});

test('who leaves this phone leaves nothing behind, and who changes their mind loses nothing', async ({
  phone,
  bank,
}) => {
  await phone.opens('SettingScreen', { as: 'thuha' });
  await phone.page.getByRole('switch', { name: 'Xem thông báo không cần đăng nhập' }).click();
  await phone.press('Đồng ý');
  // The setting is stored a moment after the press, so it is asked for until it is there.
  await expect.poll(async () => (await kept(phone)).ON_OFF_NOTIFY).toBe('1');

  await phone.press('Kích hoạt lại');
  await phone.press('Huỷ');
  await phone.press('Kích hoạt lại');
  // Taken after one refusal and with the question open again. It shows that cancelling kept
  // everything, and that the name really was stored; without that, its absence later would prove
  // nothing.
  const before = await kept(phone);
  expect(before.ON_OFF_NOTIFY).toBe('1');
  expect(before['persist:root']).toContain('Nguyễn Thu Hà');
  await phone.press('Đồng ý');
  await screens(phone).toEqual(['LoginScreen']);
  // More than one registration means that the device has been registered anew after the customer
  // left, so the storage is read only after that.
  await expect.poll(async () => (await bank.received('registerDeviceToken')).length).toBeGreaterThan(1);
  const after = await kept(phone);
  expect(after.ON_OFF_NOTIFY).toBeUndefined();
  // Searches all keys and values as one text, so the name is found wherever it might remain.
  expect(JSON.stringify(after)).not.toContain('Nguyễn Thu Hà');
  const told = await door(phone, ({ recorded }) => recorded().map(({ call }) => call));
  // Both calls must be among those recorded; their order and any other calls do not matter.
  expect(told).toEqual(expect.arrayContaining(['dismissNotices', 'logout']));
});

test('a locked app changes hands only after a yes', async ({ phone, bank }) => {
  await phone.signIn(await bank.person('thuha'));
  await phone.page.goto('/');
  await phone.press('Hiện số dư');
  await phone.press('Đăng nhập tài khoản khác');
  // The first press is refused and the name must still be there. Only the second, with a yes,
  // gives the sign-in to another customer.
  await phone.press('Huỷ');
  await phone.sees('Nguyễn Thu Hà');
  await phone.press('Đăng nhập tài khoản khác');
  await phone.press('Đồng ý');
  await phone.fillsIn(await bank.person('minhquan'));
});

/** The phone has restarted, so the session is locked. */
async function startsLocked(phone: Phone, person: Person) {
  await phone.signIn(person);
  await phone.page.goto('/');
  await phone.sees('******');
}
const signsInAgain = async (phone: Phone, { password }: Person) => {
  await phone.type('Mật khẩu', password);
  await phone.press(/^Đăng nhập$/);
};

test('cash without a card asks for sign-in first, and then whether this customer may have it', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  await startsLocked(phone, customer);
  // Queued while the app is locked, yet used only after the sign-in, since that is when the
  // question about this customer is asked.
  await bank.next({ id: 'getAccountPackage', answer: { status: 200, data: { inquiry: true } } });
  await phone.press('Rút tiền không cần thẻ');
  await signsInAgain(phone, customer);
  await phone.sees('Giao dịch tài chính không được thực hiện');
  await screens(phone).toEqual(['MainScreen']);
});

test('a partner page goes on after the sign-in, and a partner that does not answer is named', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  await startsLocked(phone, customer);
  await bank.next({ id: 'marketPlacePartnerInfo', http: 500 });
  await phone.press('Vé máy bay');
  await phone.press('Đồng ý');
  await phone.sees('Quên mật khẩu');
  // The yes alone asks the partner nothing. The queued failure is still waiting and meets the
  // request that follows the sign-in.
  expect(await bank.received('marketPlacePartnerInfo')).toHaveLength(0);
  await signsInAgain(phone, customer);
  await phone.sees('Chưa mở được trang của đối tác');
  // Whoever listens instead of looking stands again where they were, though two boxes and a sign-in came between.
  await phone.press('Đã hiểu');
  await expect(phone.page.getByRole('button', { name: 'Vé máy bay' })).toBeFocused();
  // The choice made before the sign-in has survived it: the request still names the airline.
  expect((await bank.received('marketPlacePartnerInfo'))[0]?.body.widgetId).toBe('airline');
});

// Each id serves to delay the answer, to listen for it and to count its requests, so it has to
// occur in the address as well.
for (const [what, id, asks] of [
  ['cash without a card', 'getAccountPackage', (phone: Phone) => phone.press('Rút tiền không cần thẻ')],
  [
    'a partner',
    'marketPlacePartnerInfo',
    async (phone: Phone) => {
      await phone.press('Vé máy bay');
      await phone.press('Đồng ý');
    },
  ],
] as const)
  test(`an answer about ${what} that comes after a lock opens nothing over the home`, async ({ phone, bank }) => {
    await phone.opens('HomeScreen', { as: 'thuha' });
    await bank.next({ id, late: 2500 });
    const answered = phone.hears(new RegExp(id));
    await asks(phone);
    // The request must be out before the customer leaves. If the lock came first, there would be
    // no late answer to test.
    await expect.poll(() => bank.received(id)).toHaveLength(1);
    // Longer than the 2.1 that locks elsewhere, so the answer finds a locked app.
    await phone.leavesFor(3);
    await answered;
    // The slices hear of it a moment later.
    await phone.page.waitForTimeout(1000);
    await screens(phone).toEqual(['MainScreen']);
    await expect(phone.page.getByRole('button', { name: 'Đồng ý' })).toHaveCount(0);
  });

test('an offer comes once a day, whatever the customer does between', async ({ phone, bank }) => {
  const offer = { title: 'Ưu đãi mùa hè', shortContent: 'Hoàn tiền 10%' };
  // Five offers are ready though one is expected. A home that asked again would get another, and
  // both checks at the end would fail.
  await bank.next({ id: 'getPopupT24', answer: { status: 200, data: { data: offer } }, times: 5 });
  await phone.opens('MainScreen', { as: 'thuha' });
  await phone.sees('Ưu đãi mùa hè');
  await phone.press('Đóng');
  await phone.leavesFor(0.2);
  await phone.goesTo('Cài đặt');
  // The home asks something at each visit.
  const visited = phone.hears(/countNotification/);
  await phone.goesTo('Trang chủ');
  await visited;
  // Looked for only after the home has had an answer on this visit, so an offer would have had its
  // chance to appear.
  await expect(phone.page.getByText('Ưu đãi mùa hè')).toHaveCount(0);
  expect(await bank.received('getPopupT24')).toHaveLength(1);
});

test('a notice with nothing to read does not cover the home, one with nothing but a code does', async ({
  phone,
  bank,
}) => {
  const createTime = '2026-01-05T08:00:00';
  // An empty title and a time give nothing to read. This notice must give way to the next one,
  // whose only content is a voucher code.
  await bank.next({ id: 'getPopupT24', answer: { status: 200, data: { data: { createTime, title: '' } } } });
  await bank.next({
    id: 'getNotificationAdvance',
    answer: { status: 200, data: { createTime, voucherCode: 'TET50K' } },
  });
  await phone.opens('MainScreen', { as: 'thuha' });
  await phone.sees('TET50K');
});

test('a notice shows its words, be they a page without its marks or no more than a title', async ({ phone, bank }) => {
  // Tags go and entities are read: &agrave; becomes à, so the words are "Nghỉ lễ à 02/09".
  const answer = { status: 200, data: { data: { htmlContent: '<p>Nghỉ lễ &agrave; <b>02/09</b></p>' } } };
  await bank.next({ id: 'getPopupT24', answer });
  await phone.opens('MainScreen', { as: 'thuha' });
  await phone.sees('Nghỉ lễ à 02/09');
  await phone.press('Đóng');

  await bank.next({ id: 'getNotificationAdvance', answer: { status: 200, data: { title: 'Đổi giờ làm việc' } } });
  // Another customer signs in here, and this notice has a title but no content.
  await phone.opens('MainScreen', { as: 'minhquan' });
  await phone.sees('Đổi giờ làm việc');
});

/** The words in view whose middle a finger would not hit, for something else lies there. */
const coveredWords = ({ page }: Phone) =>
  page.evaluate(() => {
    // All of this runs inside the page, so it can use only what is declared here and the page's
    // own globals.
    const covered: string[] = [];
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const place = texts.currentNode.parentElement!;
      // A range measures the words themselves. Their element may be much wider, and its middle
      // could lie far from any letter.
      const range = document.createRange();
      range.selectNode(texts.currentNode);
      const { left, top, width, height } = range.getBoundingClientRect();
      const [x, y] = [left + width / 2, top + height / 2];
      // True if the box cuts off its overflow and the middle of the words lies above or below it.
      // With a box from 100 to 500, words at 620 are scrolled away and do not count as covered.
      // Only the height is looked at.
      const clipped = (box: Element) => {
        const { top: above, bottom: below } = box.getBoundingClientRect();
        return getComputedStyle(box).overflowY !== 'visible' && (y < above || y > below);
      };
      let box: Element | null = place;
      // Climbs until a box cuts the words off or no parent is left. A null at the end therefore
      // means that the words are in view as far as scrolling goes.
      while (box && !clipped(box)) box = box.parentElement;
      // Gives null for a point outside the window, and such words are passed over.
      const hit = document.elementFromPoint(x, y);
      // A hit on the words' own element, on something inside it or on something around it is fine.
      // Anything else lies on top. Text without width, such as blanks between elements, is left
      // out.
      if (!box && width && hit && !place.contains(hit) && !hit.contains(place)) covered.push(place.textContent);
    }
    return covered;
  });

test('nothing on the home lies on its words, however much the bank offers there', async ({ phone }) => {
  // Runs at each load before the app's own scripts, so the wallet is known when the home first
  // draws.
  await phone.page.addInitScript(() => localStorage.setItem('phone.wallet', 'iPhone'));
  for (const [width, height] of [
    [320, 568],
    [360, 740],
    [390, 844],
    [430, 932],
  ] as const) {
    await phone.page.setViewportSize({ width, height });
    await phone.opens('MainScreen', { as: 'thuha' });
    const offers = ['Lì xì năm mới', 'Mega game', 'Apple Pay'].map((name) => phone.page.getByRole('button', { name }));
    // All offers must be there before measuring, or one that arrives later could cover words
    // unseen.
    for (const offer of offers) await offer.waitFor();
    expect(await coveredWords(phone)).toEqual([]);
    // Measured a second time after scrolling, because other words may now lie beneath what stays
    // in place.
    await phone.page.getByText('Thẻ điện thoại').scrollIntoViewIfNeeded();
    expect(await coveredWords(phone)).toEqual([]);
  }
});
