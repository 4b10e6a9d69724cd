/*
 * Orders a credit card from the menu to the signed contract, then checks the card list and what
 * the bank received. `ordersCard` stops at the unsigned contract and `signs` goes on to the face
 * capture, which leaves room between them to queue a refusal or cut the connection. `holds` reads
 * the outcome from the card list. The last test comes from the other side and starts with a
 * customer who lacks what an order needs.
 */
import type { Bank } from './bank';
import { expect, type Phone, test } from './journey';

const WHO = 'minhquan';
const GO = 'Xác nhận';

/** Blue plastic, sent to the customer's home. */
async function wantsPlastic(phone: Phone) {
  await phone.page.getByRole('radio', { name: 'Thẻ vật lý' }).click();
  await phone.press('Màu thẻ');
  await phone.page.getByRole('radio', { name: 'Xanh dương' }).click();
  await phone.press('Áp dụng');
  await phone.press('Nơi nhận thẻ');
  await phone.page.getByRole('tab', { name: 'Tại địa chỉ của tôi' }).click();
  // Each province has its own districts, also after another one.
  await phone.picks({ 'Tỉnh/Thành phố': 'Hà Nội', 'Quận/Huyện': 'Cầu Giấy' });
  await phone.picks({ 'Tỉnh/Thành phố': 'Đà Nẵng', 'Quận/Huyện': 'Sơn Trà', 'Phường/Xã': 'Phường 2' });
  await phone.type('Số nhà, tên đường', '12 Hoàng Sa');
  await phone.press('Tiếp tục');
}

/** From the menu to the contract of the first card, with everything that it takes. */
async function ordersCard(phone: Phone, bank: Bank, fillsInMore?: typeof wantsPlastic) {
  await phone.opens('CreditScreen', { as: WHO });
  // Comes before the order because a customer without a soft token is led to a list of what is
  // missing, as the last test shows.
  await phone.setsUpSoftToken(await bank.person(WHO));
  await phone.press('Mở thẻ, phát hành lại thẻ');
  await phone.press('Mở thẻ tín dụng');
  await phone.press('Tôi đã hiểu');
  await phone.sees('299,000 VND');
  await phone.press('Mở thẻ này');
  await phone.sees('TRẦN MINH QUÂN');
  await phone.press(GO);
  await phone.type('Hạn mức mong muốn', '45000000');
  await phone.type('Câu hỏi bảo mật', 'HOA SEN');
  // Left out, the order stays a virtual card with the address `HO`; `wantsPlastic` turns it into a
  // physical one with a home address.
  await fillsInMore?.(phone);
  await phone.press('Tiếp tục');
  await phone.type('Họ và tên', 'Trần Đức Thắng');
  // Typed with country code and spaces on purpose: the order must carry it as `0912345678`.
  await phone.type('Số điện thoại', '+84 91 234 5678');
  await phone.picks({ 'Mối quan hệ': 'Đồng nghiệp' });
  // A plain name also matches inside longer labels, so `exact` keeps other options that contain
  // this word out.
  await phone.page.getByRole('radio', { name: 'Không', exact: true }).click();
  await phone.press('Tiếp tục');
  await phone.sees('45,000,000 VND');
  await phone.press(GO);
  await phone.sees('Đọc và ký hợp đồng');
}

const box = ({ page }: Phone) => page.getByRole('checkbox').last();

/**
 * Ends where the capture begins and checks no result, since its callers expect success, a refusal
 * or silence. Whatever the bank is to answer has to be arranged before this call.
 */
async function signs(phone: Phone) {
  await box(phone).click();
  await phone.press(GO);
  await phone.press('Bắt đầu chụp');
}

async function holds(phone: Phone, count: number) {
  await phone.sees('Dịch vụ thẻ');
  // Another card that the customer has is awaited first. Without it, a count of 0 would pass on a
  // list that had not loaded yet.
  await phone.sees('Visa Travel');
  await expect(phone.page.getByRole('button', { name: /^Visa Tavro/ })).toHaveCount(count);
}

test('a credit card that was granted in advance is signed with the face and works at once', async ({ phone, bank }) => {
  await ordersCard(phone, bank);
  // The agreement has a state of its own.
  const agreed = { status: 200, data: { data: 'credit card', status: 'AGREED' } };
  await bank.next({ id: 'confirmTermTNC', after: true, answer: agreed });
  await signs(phone);
  await phone.sees('Phát hành thẻ thành công');
  const [order] = await bank.received('prepareIssuanceCard');
  expect(order!.body).toMatchObject({ cardForm: 'virtual', address: 'HO', currentLimit: 45_000_000 });
  expect(order!.body.contactInfo).toMatchObject({ phoneNumber: '0912345678', relationship: 'COLLEAGUE' });
  await phone.press('Cài đặt hạn mức thẻ');
  await phone.sees('Giao dịch và hạn mức');
  // Nothing leads back to a contract that has been signed.
  await phone.press('Quay lại');
  await expect(phone.page.getByText('Đọc và ký hợp đồng')).toHaveCount(0);
  await phone.opens('CreditScreen', { as: WHO });
  await holds(phone, 1);
});

test('a contract that cannot be read cannot be signed', async ({ phone, bank }) => {
  // Blocked before the order starts, so the contract fails on its first load. Once the block is
  // lifted, a retry on the same screen is enough to make signing possible.
  await phone.page.route(/card-contracts/, (route) => route.abort());
  await ordersCard(phone, bank);
  await phone.sees(/Chưa mở được tài liệu/);
  await expect(box(phone)).toBeDisabled();
  await phone.page.unroute(/card-contracts/);
  await phone.press('Thử lại');
  await expect(box(phone)).toBeEnabled();
});

test('whoever leaves the face check has signed nothing, and a refusal is told in the bank’s words', async ({
  phone,
  bank,
}) => {
  await ordersCard(phone, bank);
  await box(phone).click();
  await phone.press(GO);
  await phone.sees('Bắt đầu chụp');
  await phone.press('Quay lại');
  await phone.sees('Hợp đồng thẻ chưa được ký');
  await expect(phone.page.getByRole('tab').first()).toBeVisible();
  // Leaving the capture must not have sent the request that completes the card.
  expect(await bank.received('completeCardIssuance')).toHaveLength(0);

  await ordersCard(phone, bank);
  // Queued after the contract is on the screen and before `signs`, whose capture leads to this
  // request.
  await bank.next({ id: 'completeCardIssuance', answer: { status: 400, message: 'Hồ sơ cần được kiểm tra thêm' } });
  await signs(phone);
  await phone.sees('Hồ sơ cần được kiểm tra thêm');
  await phone.press('Đóng');
  await expect(phone.page.getByRole('tab').first()).toBeVisible();
  await phone.opens('CreditScreen', { as: WHO });
  await holds(phone, 0);
});

test('a card whose answer is lost is there once, and is not ordered again', async ({ phone, bank }) => {
  await ordersCard(phone, bank, wantsPlastic);
  const [order] = await bank.received('prepareIssuanceCard');
  // The address goes out twice: `address` without accents, `receiveAddress` as the customer wrote
  // it. `12 Hoàng Sa, Phường 2` thus becomes `12 Hoang Sa, Phuong 2`, and both name Đà Nẵng, the
  // province chosen last.
  expect(order!.body).toMatchObject({
    cardForm: 'physical',
    cardColor: 'Xanh dương',
    address: '12 Hoang Sa, Phuong 2, Son Tra, Da Nang',
    receiveAddress: '12 Hoàng Sa, Phường 2, Sơn Trà, Đà Nẵng',
    receiveAtBranch: false,
  });
  await phone.page.route(/completeCardIssuance/, async (route) => {
    // The bank completes the card before the connection is cut, which is why one card is in the
    // list although the phone got no answer.
    await route.fetch();
    await route.abort('connectionreset');
  });
  await signs(phone);
  await phone.sees(/đang được xử lý/);
  await phone.press('Xem thẻ của tôi');
  await holds(phone, 1);
  expect(await bank.received('completeCardIssuance')).toHaveLength(1);
});

test('the way to a credit card leads over what is missing, and back', async ({ phone, bank }) => {
  // Changed before the phone opens, so that the app starts out with a customer whose face and
  // details are missing.
  await bank.change(WHO, { faceRegistered: false, onboardingCollectionStatus: 'NOT_COLLECTED' });
  await phone.opens('OpenOnlineCardScreen', { as: WHO });
  await phone.press('Mở thẻ tín dụng');
  await phone.press('Cập nhật sinh trắc học');
  await phone.press('Bắt đầu');
  await phone.sees('Chụp mặt trước của thẻ để mở khoá chip');
  await phone.press('Bắt đầu');
  await phone.sees('TRẦN MINH QUÂN');
  await phone.press('Tiếp tục');
  await phone.sees('Cập nhật thành công');

  await phone.opens('OpenOnlineCardScreen', { as: WHO });
  await phone.press('Mở thẻ tín dụng');
  await phone.sees('Đã có');
  await phone.press('Kích hoạt Soft Token');
  // Counts visible text alone, as a screen lying underneath can still be in the page with its old
  // list.
  await expect(phone.page.getByText('Còn thiếu').filter({ visible: true })).toHaveCount(0);
  await phone.setsUpSoftToken(await bank.person(WHO));
  await phone.press('Quay lại');
  await phone.press('Tiếp tục');
  await phone.sees('Tôi đã hiểu');
});
