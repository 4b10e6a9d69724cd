import type { Bank } from './bank';
import { expect, type Phone, test } from './journey';

type Recorded = { service: string; call: string; args: unknown[] };

/** The browser plays this phone, and what its wallet is to say or fail with. */
const holds = ({ page }: Phone, wallet: 'iPhone' | 'Android', played: Record<string, object | string> = {}) =>
  page.addInitScript(
    (chosen) => {
      for (const [name, value] of Object.entries(chosen))
        if (!localStorage.getItem(name))
          localStorage.setItem(name, typeof value === 'string' ? value : JSON.stringify(value));
    },
    { 'phone.wallet': wallet, ...played },
  );
const screens = ({ page }: Phone) =>
  page.evaluate(() => (globalThis as unknown as { door: { screens: () => string[] } }).door.screens());
const toldKit = ({ page }: Phone, call: string) =>
  page.evaluate((name) => {
    const { door } = globalThis as unknown as { door: { recorded: () => Recorded[] } };
    return door.recorded().filter((one) => one.service === 'walletKit' && one.call === name);
  }, call);

/** Right after a refusal the same button takes no press for a moment. */
const pressesAgain = (phone: Phone, button: string, shown: string) =>
  expect(async () => {
    await phone.press(button);
    await expect(phone.page.getByText(shown).last()).toBeVisible({ timeout: 5000 });
  }).toPass();

const hasCards = (bank: Bank, status: 'ACTIVE' | 'LOCKED' | 'INACTIVE') =>
  bank.change('thuha', {
    cards: ['1', '2'].map((tail) => ({
      cardId: `D${tail}`,
      cardNo: `436438000000123${tail}`,
      cardName: `Visa Debit ${tail}`,
      cardType: 'D',
      productCode: 'VDEBIT1',
      scheme: 'VISA',
      contractNumber: `DC${tail}`,
      rbsNumber: '1001886601',
      status,
      type: 'physical',
      cardExpiredDate: '12/29',
      cardDateOpen: '2024-12-02',
    })),
  });

test('a card goes from the card services into Apple Wallet, and again after it has left it', async ({
  phone,
  bank,
}) => {
  await holds(phone, 'iPhone');
  await phone.opens('CreditScreen', { as: 'thuha' });
  await phone.press('Thêm thẻ vào Apple Pay');
  await phone.press('Tiếp tục');
  await phone.press(/^World Elite/);
  await bank.next({ id: 'wallet-kit/add', late: 1000 });
  const added = phone.page.waitForResponse(/wallet-kit\/add/);
  await phone.press('Thêm vào Apple Wallet');
  // Whoever reads a message meanwhile is not called away from it.
  await phone.opensNext('NotificationScreen');
  await added;
  expect((await screens(phone)).at(-1)).toBe('NotificationScreen');
  await phone.press('Quay lại');
  await phone.sees('Đã thêm thẻ');
  await phone.press('Tiếp tục');
  await phone.sees('Thẻ trong Apple Wallet');
  await phone.press('Cách gỡ thẻ khỏi Ví');
  await phone.press('Đóng');
  await phone.press('Quay lại');
  await phone.sees('Số dư tài khoản');

  await phone.opens('CreditScreen', { as: 'thuha' });
  await phone.press(/^World Elite/);
  await phone.press('Thẻ đã có trong Apple Wallet');
  await phone.sees('Thẻ đã sẵn sàng để thanh toán bằng điện thoại');

  const [asked] = await toldKit(phone, 'status');
  await phone.page.evaluate((cardId) => localStorage.setItem('phone.cards', `{"${cardId}":""}`), asked!.args[0]);
  await phone.press('Thêm thẻ khác');
  await phone.press(/^World Elite/);
  await phone.sees('Thanh toán bằng thẻ này trên iPhone');
});

test('a lost list of cards is no missing card: the next press opens it', async ({ phone, bank }) => {
  await holds(phone, 'iPhone');
  await phone.page.route(/getListApplePayCard/, (route) => route.abort('connectionreset'));
  await phone.opens('IntroduceApplePay', { as: 'thuha' });
  await phone.press('Tiếp tục');
  await phone.sees(/Chưa nhận được phản hồi/);
  expect(await bank.received('dspDeal')).toHaveLength(0);
  await phone.page.unroute(/getListApplePayCard/);
  await pressesAgain(phone, 'Tiếp tục', 'Thẻ của Quý khách');
});

test('a card that was opened without a network goes into Apple Wallet once there is one', async ({ phone }) => {
  await holds(phone, 'iPhone');
  const wallet = /getListApplePayCard|applePayFlag/;
  await phone.page.route(wallet, (route) => route.abort('connectionreset'));
  await phone.opens('CreditScreen', { as: 'thuha' });
  await phone.press(/^World Elite/);
  await phone.sees('Chi tiết thẻ');
  await expect(phone.page.getByRole('button', { name: 'Thêm vào Apple Wallet' })).toHaveCount(0);
  await phone.page.unroute(wallet);
  await phone.press('Quay lại');
  await phone.press('Quay lại');
  await phone.press('Apple Pay');
  await phone.press('Tiếp tục');
  await phone.press(/^World Elite/);
  await phone.sees('Thanh toán bằng thẻ này trên iPhone');
  await phone.press('Thêm vào Apple Wallet');
  await phone.sees('Đã thêm thẻ');
});

test('a locked card is unlocked on its way into Apple Wallet', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  await hasCards(bank, 'LOCKED');
  await holds(phone, 'iPhone');
  await phone.opens('ValidCardListForApplePay', { as: 'thuha' });
  await phone.press(/^Visa Debit 2/);
  await phone.press('Mở khoá thẻ');
  await phone.typeCode(customer, '00000000');
  await phone.sees('Mã xác thực không đúng');
  await phone.typeCode(customer);
  await phone.sees('Thanh toán bằng thẻ này trên iPhone');
  expect(await screens(phone)).toEqual(['MainScreen', 'ValidCardListForApplePay', 'ApplePayCardDetails']);
  await phone.press('Quay lại');
  const woken = phone.page.getByRole('button', { name: /^Visa Debit 2/ }).last();
  await expect(woken).not.toContainText('Đang khoá');
  await expect(phone.page.getByRole('button', { name: /^Visa Debit 1/ }).last()).toContainText('Đang khoá');
});

test('a card that nobody knows to be awake is asked about again', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  await hasCards(bank, 'INACTIVE');
  await holds(phone, 'Android');
  await phone.opens('ListCardAddWallet', { as: 'thuha' });
  await phone.press(/^Visa Debit 1/);
  await phone.press('Kích hoạt thẻ');
  await bank.next({ id: 'activeCard', http: 504, after: true });
  await phone.typeCode(customer);
  await phone.sees(/Danh sách thẻ cho biết/);
  await phone.press('Xem thẻ của tôi');
  await phone.press('Quay lại');
  // The bank had done it: this card is awake, and the other one still needs a code of its own.
  await expect(phone.page.getByRole('button', { name: /^Visa Debit 1/ }).last()).not.toContainText('Chưa kích hoạt');
  await phone.press(/^Visa Debit 2/);
  await phone.press('Kích hoạt thẻ');
  await phone.typeCode(customer);
  await phone.sees('Thanh toán bằng thẻ này trên điện thoại');
});

test("a card goes into Google Pay although the kit's sign-in has lapsed", async ({ phone, bank }) => {
  await holds(phone, 'Android');
  // Another of the customer's cards is there already.
  await bank.next({ id: 'getListCardGgPay', answer: { status: 200, processingStage: 'DIGITIZED' } });
  await phone.opens('IntroGooglePay', { as: 'thuha' });
  await phone.press('Tiếp tục');
  await phone.press(/^World Elite/);
  await phone.sees('Thanh toán bằng thẻ này trên điện thoại');
  const before = (await bank.received('registerConsumerWithCardId')).length;
  await phone.page.evaluate(() => localStorage.setItem('phone.walletFaults', '{"add":"ERROR_NOT_LOGGED_IN"}'));
  await phone.press('Thêm vào Google Pay');
  await phone.sees('Thẻ trong Google Pay');
  expect((await bank.received('registerConsumerWithCardId')).length - before).toBe(1);
  expect(await toldKit(phone, 'add')).toHaveLength(2);
  expect(await screens(phone)).toEqual(['MainScreen', 'AddCardGooglePaySuccess']);
});

test('a card that was turned away from does not go into the wallet in place of the next', async ({ phone, bank }) => {
  await hasCards(bank, 'ACTIVE');
  await holds(phone, 'Android');
  await phone.opens('CreditScreen', { as: 'thuha' });
  await phone.press(/^Visa Debit 1/);
  const turned = Promise.withResolvers<void>();
  await phone.page.route(/wallet-kit\/status/, async (route) => {
    await turned.promise;
    await route.continue();
  });
  await phone.press('Thêm vào Google Pay');
  await phone.page.getByText('436438******1232').last().scrollIntoViewIfNeeded();
  await phone.sees('Visa Debit 2');
  const answered = phone.page.waitForResponse(/wallet-kit\/status/);
  turned.resolve();
  await answered;
  await phone.press('Thêm vào Google Pay');
  await phone.sees('Thanh toán bằng thẻ này trên điện thoại');
  await phone.sees('Visa Debit 2');
});

test('a phone that cannot pay says so, and leads home', async ({ phone }) => {
  await holds(phone, 'iPhone');
  await phone.opens('IntroGooglePay', { as: 'thuha' });
  await phone.press('Tiếp tục');
  await phone.sees(/không thanh toán được qua Google Pay/);
  await phone.press('Đóng');
  await phone.sees('Số dư tài khoản');
  expect(await screens(phone)).toEqual(['MainScreen']);
});

test('a card that is added late calls nobody back from another screen', async ({ phone, bank }) => {
  await holds(phone, 'iPhone');
  await phone.opens('ValidCardListForApplePay', { as: 'thuha' });
  await phone.press(/^World Elite/);
  await bank.next({ id: 'wallet-kit/add', late: 2000 });
  const added = phone.page.waitForResponse(/wallet-kit\/add/);
  await phone.press('Thêm vào Apple Wallet');
  await phone.press('Quay lại');
  await added;
  // The list is asked for anew and says that the card is there.
  await phone.press(/^World Elite/);
  await phone.sees(/đã có trong Ví/);
  expect(await screens(phone)).toEqual(['MainScreen', 'ValidCardListForApplePay']);
});

test('whoever has no card asks for a call, and reads that it comes only once the bank has said so', async ({
  phone,
  bank,
}) => {
  await bank.change('thuha', { cards: [] });
  await holds(phone, 'Android');
  await phone.opens('IntroGooglePay', { as: 'thuha' });
  await phone.press('Tiếp tục');
  await bank.next({ id: 'dspDeal', answer: { status: 400, message: 'Hệ thống tạm ngưng nhận yêu cầu' } });
  await phone.press('Nhờ ngân hàng gọi tư vấn');
  await phone.sees('Hệ thống tạm ngưng nhận yêu cầu');
  await pressesAgain(phone, 'Nhờ ngân hàng gọi tư vấn', 'Đã nhận yêu cầu');
  await phone.press('Hoàn thành');
  await phone.sees('Số dư tài khoản');
});

test("the next customer's wallet holds nothing of the one before", async ({ phone, bank }) => {
  const offered = async () =>
    (await toldKit(phone, 'offer')).map(({ args }) => (args[1] as { cardId: string }[]).map(({ cardId }) => cardId));
  await holds(phone, 'iPhone');
  await phone.signIn(await bank.person('thuha'));
  await expect.poll(offered).toHaveLength(1);
  const [former] = await offered();
  expect(former).toHaveLength(1);

  await phone.page.goto('/');
  await phone.press('Hiện số dư');
  await phone.press('Đăng nhập tài khoản khác');
  await phone.press('Đồng ý');
  const next = await bank.person('duclong');
  await phone.fillsIn(next);
  await phone.typeCode(next);
  await expect.poll(offered).toEqual([[], [expect.not.stringMatching(former![0]!)]]);
  expect((await toldKit(phone, 'keepSession'))[0]!.args[0]).not.toContain('privateKey');
});

test('a Visa card that waits for the bank in Google Pay is activated there', async ({ phone, bank }) => {
  await hasCards(bank, 'ACTIVE');
  await holds(phone, 'Android', { 'phone.cards': { D1: 'PENDING_IDV' } });
  await phone.opens('ListCardAddWallet', { as: 'thuha' });
  await phone.press(/^Visa Debit 1/);
  await phone.sees('Thẻ trong Google Pay');
});
