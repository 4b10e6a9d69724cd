import type { Bank, Person } from './bank';
import { expect, type Phone, test } from './journey';
import { asksAnew } from './newCode';

const MAIN = '1001886601';
const SAVING = '1001888801';

const held = async (bank: Bank, userName: string, acctNo: string) =>
  (await bank.accounts(userName)).find((account) => account.acctNo === acctNo);

/** Through the form and the conditions, up to the proof. */
async function asksForOverdraft(phone: Phone) {
  await phone.press('Mở thấu chi');
  await phone.press('Tiếp tục');
  await phone.sees('Vui lòng chọn tài sản bảo đảm');
  await phone.press(/^Tài sản bảo đảm/);
  await phone.page.getByRole('radio').click();
  await phone.sees('80,000,000 VND');
  await phone.press('Tiếp tục');
  await agrees(phone);
}

async function agrees(phone: Phone) {
  const goOn = phone.page.getByRole('button', { name: 'Tiếp tục' }).last();
  await phone.sees('Điều kiện thấu chi');
  await expect(goOn).toBeDisabled();
  await phone.page.getByRole('checkbox').click();
  await goOn.click();
}

async function opensOverdraft(phone: Phone, customer: Person) {
  await phone.opens('ODServiceScreen', { as: customer.userName });
  await asksForOverdraft(phone);
  await phone.typeCode(customer);
  await phone.sees('Mở thấu chi thành công');
}

test('a saving secures an overdraft, which can be spent at once @done', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const before = (await held(bank, 'thuha', MAIN))!.available;
  await phone.opens('SaveScreen', { as: 'thuha' });
  await phone.press('Thấu chi đảm bảo bằng tiết kiệm');
  await asksForOverdraft(phone);
  await phone.typeCode(customer, '00000000');
  await phone.sees('Mã xác thực không đúng');
  expect((await held(bank, 'thuha', MAIN))!.available).toBe(before);

  await phone.press('Thử lại');
  await asksForOverdraft(phone);
  await asksAnew(phone, bank, customer);
  await phone.typeCode(customer);
  await phone.sees(/thành công$/);
  await phone.sees('1001-8866-01');
  await phone.sees('7.5%/năm');
  expect((await held(bank, 'thuha', MAIN))!.available).toBe(before + 80_000_000);
  expect((await bank.received('overdraftCompleteRegister')).at(-1)!.body.saleCode).toBe('|');

  await phone.press('Giao dịch khác');
  await phone.press('Mở thấu chi');
  await phone.sees(/chưa có sổ tiết kiệm trực tuyến/);
  await phone.press('Đóng');
  await phone.sees('Đóng thấu chi');
});

test('an overdraft is closed with its saving, which the customer has agreed to lose', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const before = (await held(bank, 'thuha', MAIN))!.balance;
  await opensOverdraft(phone, customer);
  await phone.press('Giao dịch khác');
  await phone.press('Đóng thấu chi');
  await phone.press(/Tài khoản thấu chi 1/);
  await phone.sees('Số tiền đang thấu chi');
  await phone.page.getByRole('radio', { name: /tất toán sổ tiết kiệm/ }).click();
  await phone.sees('1001-8888-01');
  await agreesToSettle(phone);
  await phone.typeCode(customer, '00000000');
  await phone.sees('Mã xác thực không đúng');
  await expect(phone.field(/^Mã gồm/)).toHaveValue('');
  await asksAnew(phone, bank, customer);
  await phone.typeCode(customer);
  await phone.sees('Đóng thấu chi thành công');
  await phone.sees('Sổ tiết kiệm đã tất toán');
  expect(await held(bank, 'thuha', SAVING)).toBeUndefined();
  const after = (await held(bank, 'thuha', MAIN))!;
  expect(after.balance).toBeGreaterThanOrEqual(before + 100_000_000);
  expect(after.available).toBe(after.balance);
});

async function agreesToSettle(phone: Phone) {
  const goOn = phone.page.getByRole('button', { name: 'Tiếp tục' }).last();
  await expect(goOn).toBeDisabled();
  await phone.page.getByRole('checkbox').click();
  await goOn.click();
}

test('nobody agrees to conditions that are not there', async ({ phone, bank }) => {
  await bank.next({ id: 'listTCType', answer: { data: [{ code: 'OD' }] } });
  await phone.opens('ODServiceScreen', { as: 'thuha' });
  await phone.press('Mở thấu chi');
  await phone.press('Thử lại');
  await phone.sees('Tài sản bảo đảm');
});

test('no answer to an opening is neither success nor refusal', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  await phone.opens('ODServiceScreen', { as: 'thuha' });
  await asksForOverdraft(phone);
  await bank.next({ id: 'overdraftCompleteRegister', never: true, after: true });
  await phone.page.clock.install();
  await phone.typeCode(customer);
  await phone.page.clock.runFor(40_000);
  await phone.sees(/đang được xử lý/);
  await phone.press('Xem thấu chi');
  await phone.sees('80,000,000 VND');
  await expect(phone.page.getByText('Mở thấu chi thành công')).toHaveCount(0);
});

test('an online overdraft is granted within the limit, after its conditions and the right code', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  const before = (await held(bank, 'thuha', MAIN))!.available;
  await phone.opens('OverDraftOnlineScreen', { as: 'thuha' });
  await expect(phone.field('Hạn mức đề nghị')).toHaveValue('50,000,000');
  await phone.type('Hạn mức đề nghị', '9999999');
  await phone.press('Tiếp tục');
  await phone.sees('Vui lòng nhập số tiền từ 10,000,000 VND');
  await phone.type('Hạn mức đề nghị', '20000000');
  await phone.press('Tiếp tục');
  await agrees(phone);
  await phone.typeCode(customer, '00000000');
  await phone.sees('Mã xác thực không đúng');
  await expect(phone.field(/^Mã gồm/)).toHaveValue('');
  await asksAnew(phone, bank, customer);
  await phone.typeCode(customer);
  await phone.sees('Đăng ký thấu chi thành công');
  await phone.sees('12%/năm');
  expect((await held(bank, 'thuha', MAIN))!.available).toBe(before + 20_000_000);
  await phone.press('Kết thúc');
  await phone.opens('OverDraftOnlineScreen', { as: 'thuha' });
  await expect(phone.field('Hạn mức đề nghị')).toHaveValue('30,000,000');
});

test('the staff overdraft is for staff, who take more of it on the same account', async ({ phone, bank }) => {
  const customer = await bank.person('hoainam');
  await phone.opens('OverDraftScreen', { as: 'thuha' });
  await phone.sees('Sản phẩm này chỉ dành cho nhân viên ngân hàng');
  await expect(phone.page.getByRole('button', { name: 'Thử lại' })).toHaveCount(0);

  await phone.opens('OverDraftScreen', { as: 'hoainam' });
  await phone.type('Hạn mức đề nghị', '1000000');
  await phone.page.getByRole('checkbox').click();
  await phone.press('Tiếp tục');
  await agrees(phone);
  await phone.typeCode(customer);
  await phone.sees('Đăng ký thấu chi thành công');
  expect((await bank.received('overdraftPrepareRegister')).at(-1)!.body).toMatchObject({
    odLimitAmount: '1000000',
    isAutoDept: 'true',
  });
  await phone.opens('OverDraftScreen', { as: 'hoainam' });
  await expect(phone.field('Hạn mức đề nghị')).toHaveValue('199,000,000');
  await expect(phone.page.getByRole('checkbox')).toHaveCount(0);
});
