/*
 * Takes one customer through a transfer inside the bank, then through five more screens, and puts
 * what the page offers to a screen reader to two tests. Axe inspects a screen whenever `reads` is
 * called. Meanwhile `listen`, installed in the page before the app starts, gathers the text that
 * turns up in live regions, and the test compares that list after each code typed.
 */
import axe from 'axe-core';
import { expect, type Phone, test } from './journey';

/**
 * `runOnly` picks rules by tag, and the entries under `rules` then switch single ones off or on,
 * whatever the tags picked.
 */
const RULES = {
  runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
  rules: {
    // The bank's colours are what they are.
    'color-contrast': { enabled: false },
    'label-content-name-mismatch': { enabled: true },
  },
};

/** Holds what lies on the screen against the rules that screen readers go by. */
async function reads({ page }: Phone, sight: string) {
  // The source is a string that defines a global `axe` in the page. It goes in again on each call,
  // as a page load in between would have dropped it.
  await page.evaluate(axe.source);
  const faults = await page.evaluate(async (rules) => {
    const { violations } = await (globalThis as unknown as { axe: typeof axe }).axe.run(rules);
    return violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
  }, RULES);
  // A soft expectation marks the test as failed but lets it run on, so one run reports the faults
  // of the later screens too.
  expect.soft(faults, sight).toEqual([]);
}

/** Keeps what a screen reader says by itself: all that comes up in a live region. */
function listen() {
  const LIVE = '[aria-live], [role=alert]';
  const heard: string[] = [];
  const hear = (node: Node) => {
    // A text node has no `closest`, so its parent stands in for it. One that has already left the
    // document has no parent and is skipped.
    const element = node instanceof Element ? node : node.parentElement;
    if (!element || element.closest('[aria-hidden=true], [inert]')) return;
    // A change inside a live region counts as its own text alone. Otherwise the added subtree is
    // searched, since a region may arrive together with its message.
    const news = element.closest(LIVE) ? [node] : [...element.querySelectorAll(LIVE)];
    heard.push(...news.flatMap(({ textContent }) => textContent || []));
  };
  new MutationObserver((changes) => {
    for (const { type, target, addedNodes } of changes)
      for (const node of type === 'characterData' ? [target] : addedNodes) hear(node);
  }).observe(document, { subtree: true, childList: true, characterData: true });
  Object.assign(globalThis, { heard });
}

test('whoever hears the app instead of seeing it can pay, save and settle things', async ({ phone, bank }) => {
  // Has to come before `opens`: an init script runs at the start of each document loaded after it,
  // so each load also begins with an empty list.
  await phone.page.addInitScript(listen);
  const heard = () => phone.page.evaluate(() => (globalThis as unknown as { heard: string[] }).heard);
  await phone.opens('InternalTransfer', { as: 'thuha' });
  await phone.press(/^Tài khoản nguồn 1001/);
  await phone.sees('Chọn tài khoản');
  await reads(phone, 'the accounts to pay from');
  await phone.press('Đóng');
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.type(/^Nhập số tài khoản/, '1002886601');
  await phone.press('Tiếp tục');
  await phone.sees('Trần Minh Quân');
  await phone.type('Nhập số tiền', '1500000');
  await phone.type('Nội dung', 'An trua');
  await reads(phone, 'the transfer form');
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
  await reads(phone, 'the confirmation');
  await phone.press('Tiếp tục');
  const customer = await bank.person('thuha');
  const wrong = 'Mã xác thực không đúng. Vui lòng nhập lại.';
  // What was said up to here is set aside. The same wrong code twice must then add the same
  // sentence twice, because a repeated error that stays silent would leave the listener waiting.
  const before = await heard();
  await phone.typeCode(customer, '00000000');
  await expect.poll(heard).toEqual([...before, wrong]);
  await phone.typeCode(customer, '11111111');
  await expect.poll(heard).toEqual([...before, wrong, wrong]);
  await phone.typeCode(customer);
  await expect.poll(heard).toEqual([...before, wrong, wrong, 'Giao dịch thành công']);
  await expect(phone.page.getByText(wrong)).toHaveCount(0);
  await reads(phone, 'the receipt');

  for (const [route, text] of [
    ['HomeScreen', 'Dịch vụ đối tác'],
    ['BillPaymentV2Screen', 'Điện'],
    ['CreditScreen', 'Thẻ'],
    ['SaveScreen', 'Tiết kiệm'],
    ['SettingScreen', 'Cài đặt'],
  ] as const) {
    await phone.opens(route, { as: 'thuha' });
    await phone.sees(text);
    await reads(phone, route);
  }
});
