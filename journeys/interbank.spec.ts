import type { Bank } from './bank';
import { choosesDay } from './days';
import { expect, type Phone, test } from './journey';

const balance = async (bank: Bank, userName: string) => (await bank.accounts(userName))[0]!.balance;

/** The receiving bank takes no fast transfers, which it says only once the customer has typed the code. */
const CLOSED = {
  status: 400,
  message: 'Ngân hàng thụ hưởng tạm ngừng nhận chuyển nhanh',
  data: { bankInactive: true, isWorkingTime: false, nextWorkingDay: '28/12/2099' },
};

/** Names an account at another bank, which looks up whose it is. */
async function choosesReceiver(phone: Phone, bankName: string, account = '190310027') {
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.type('Nhập số tài khoản', account);
  await phone.press(/^Ngân hàng thụ hưởng/);
  await phone.press(bankName);
  await phone.press('Tiếp tục');
}

test('a large fast transfer is proved by the soft token and the face, and leaves once', async ({ phone, bank }) => {
  const customer = await bank.person('minhquan');
  const before = await balance(bank, 'minhquan');
  await phone.opens('InterbankTransfer', { as: 'minhquan' });
  await phone.setsUpSoftToken(customer);
  await choosesReceiver(phone, 'NH Hai Au');
  await phone.sees('HOANG VAN MAI');
  await phone.type('Nhập số tiền', '15000000');
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
  await phone.press('Tiếp tục');
  await phone.typePin(customer.pin);
  await phone.press('Xác nhận');
  await phone.press('Bắt đầu chụp');
  await phone.sees('Giao dịch thành công');
  expect(await balance(bank, 'minhquan')).toBe(before - 15_000_000);
  const [sent, ...more] = await bank.received('transferVerifySML');
  expect([sent?.body.type, more.length]).toEqual(['COMPLETE', 0]);
});

test('what one fast transfer cannot carry goes in parts, with one proof for all', async ({ phone, bank }) => {
  const customer = await bank.person('minhquan');
  const before = await balance(bank, 'minhquan');
  await phone.opens('InterbankTransfer', { as: 'minhquan' });
  await phone.setsUpSoftToken(customer);
  await choosesReceiver(phone, 'NH Hai Au');
  await phone.type('Nhập số tiền', '85000000');
  await phone.press('Tiếp tục');
  await phone.press('Tách thành nhiều giao dịch');
  await phone.press('Thông tin các giao dịch');
  await phone.sees('02 giao dịch');
  await phone.press('Đã hiểu');
  expect(await balance(bank, 'minhquan')).toBe(before);
  await phone.press('Xác nhận');
  await phone.typePin(customer.pin);
  await phone.press('Xác nhận');
  await phone.press('Bắt đầu chụp');
  await phone.sees('Giao dịch thành công');
  expect(await balance(bank, 'minhquan')).toBe(before - 85_000_000);
});

test('a branch never stays when the bank changes, and a Sunday is no day for a normal transfer', async ({
  phone,
  bank,
}) => {
  await bank.forwardToSunday();
  await phone.opens('InterbankTransfer', { as: 'thuha' });
  await phone.page.getByRole('tab', { name: 'Chuyển thường' }).click();
  await phone.type('Nhập số tiền', '2000000');
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.type('Nhập số tài khoản', '190310027');
  await phone.type('Tên người thụ hưởng', 'Nguyen Ngoc Khoa');
  await phone.press(/^Ngân hàng thụ hưởng/);
  await phone.press('NH Hai Au');
  await phone.press('CN Da Nang');
  await phone.press(/^Ngân hàng thụ hưởng/);
  await phone.press('NH Song Lam');
  await phone.press('Đóng');
  await phone.press('Tiếp tục');
  await phone.press('CN Can Tho');
  await phone.press('Tiếp tục');
  await phone.sees('CN Can Tho');
  await phone.press('Tiếp tục');
  await phone.press('Tiếp tục chuyển');
  await phone.sees('Xác nhận thông tin');
  const sent = (await bank.received('transferPrepare')).map(({ body }) => body);
  expect(sent).toMatchObject([
    { isNow: 'true', toBenefitBankId: '201', toBenefitBranchId: '20104' },
    { isNow: 'false', frqType: 'D', endType: 'E', frqLimit: '1' },
  ]);
  const monday = new Date(String(sent[1]?.validatedDate));
  expect(monday.getUTCDay()).toBe(1);
});

test('whoever goes back from choosing a receiver keeps the one in the form, and a lock the form in use', async ({
  phone,
  bank,
}) => {
  const { password } = await bank.person('thuha');
  await phone.opens('InterbankTransfer', { as: 'thuha' });
  await choosesReceiver(phone, 'NH Hai Au');
  await phone.sees('HOANG VAN MAI');
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.type('Nhập số tài khoản', '190310028');
  await phone.press(/^Ngân hàng thụ hưởng/);
  await phone.press('NH Song Lam');
  await bank.next({ id: 'accountGetBenefitSML', late: 1500 });
  const answered = phone.hears(/accountGetBenefitSML|getBenefitSML/i);
  await phone.press('Tiếp tục');
  await phone.press('Quay lại');
  await answered;
  await phone.type('Nhập số tiền', '50000');
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
  expect((await bank.received('transferPrepare'))[0]?.body).toMatchObject({
    toBenefitAcc: '190310027',
    toBenefitBankName: 'NH Hai Au',
  });

  await phone.opensNext('InterbankTransfer');
  await choosesReceiver(phone, 'NH Song Lam', '190310028');
  await phone.type('Nhập số tiền', '70000');
  await phone.leavesFor(3);
  await phone.sees('Số dư tài khoản');
  await phone.opensNext('InterbankTransfer');
  await phone.type('Mật khẩu', password);
  await phone.press(/^Đăng nhập$/);
  await phone.sees('190310028');
  await expect(phone.field('Nhập số tiền')).toHaveValue('70,000');
});

test('a bank that closes at the last moment gets a normal transfer, with all that was typed and on the same day', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank, 'thuha');
  await phone.page.route(/bankGetListBankSML/, (route) => route.abort('connectionreset'));
  await phone.opens('InterbankTransfer', { as: 'thuha' });
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.press(/^Ngân hàng thụ hưởng/);
  await phone.sees('Thử lại');
  await phone.page.unroute(/bankGetListBankSML/);
  await phone.press('Thử lại');
  await phone.press('NH Hai Au');
  await phone.type('Nhập số tài khoản', '190310027');
  await phone.press('Tiếp tục');
  await phone.type('Nhập số tiền', '2000000');
  await phone.type('Nội dung', 'Tien nha');
  const plans = phone.page.getByRole('radio', { name: 'Đặt lịch' });
  await plans.click();
  await choosesDay(phone, 40);
  await phone.press('Tiếp tục');
  const day = await phone.page.getByText(/^Chuyển vào ngày/).innerText();
  await plans.click();
  await phone.press('Tiếp tục');
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
  await phone.press('Tiếp tục');
  await bank.next({ id: 'transferVerifySML', answer: CLOSED });
  await phone.typeCode(customer);
  await phone.sees(CLOSED.message);
  await phone.page.mouse.click(5, 5);
  await phone.press('Chuyển tiền thường');
  await phone.sees('Hai triệu đồng');
  await phone.sees('190310027');
  await phone.sees('HOANG VAN MAI');
  await phone.sees(day);
  await expect(phone.field('Nội dung')).toHaveValue('Tien nha');
  expect(await balance(bank, 'thuha')).toBe(before);
});

test('a bank that takes no fast transfers now gets a normal one, with all that was typed', async ({ phone, bank }) => {
  await phone.opens('InterbankTransfer', { as: 'thuha' });
  await phone.type('Nhập số tiền', '2000000');
  await phone.type('Nội dung', 'Tien nha');
  await choosesReceiver(phone, 'NH Binh Minh');
  await phone.press('Chuyển tiền thường');
  await phone.sees('190310027');
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.press('Tiếp tục');
  await phone.sees('Quý khách vui lòng nhập tên người thụ hưởng');
  await phone.type('Tên người thụ hưởng', 'Nguyen Ngoc Khoa');
  await phone.press('Tiếp tục');
  await phone.press('CN Da Nang');
  await phone.press('Tiếp tục');
  await phone.sees('CN Da Nang');
  await phone.press('Tiếp tục');
  await expect.poll(async () => (await bank.received('transferPrepare')).length).toBe(1);
  expect((await bank.received('transferPrepare'))[0]?.body).toMatchObject({
    type: 'Y',
    amount: '2000000',
    purpose: 'Tien nha',
    toBenefitAcc: '190310027',
    toBenefitBankId: '307',
    toBenefitBranchName: 'CN Da Nang',
  });
});

test('a list whose payment gets no answer is not called paid, and not sent again', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank, 'thuha');
  await phone.opens('BatchTransfer', { as: 'thuha', params: { batchno: '0100000101' } });
  await phone.sees('Tổng số: 3 người thụ hưởng');
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
  await phone.press('Xác nhận');
  await phone.page.route(/batchVerify/, async (route) => {
    await route.fetch();
    await route.abort('connectionreset');
  });
  await phone.sees('Xác thực giao dịch');
  await phone.typeCode(customer);
  await phone.sees(/đang được xử lý/);
  await expect(phone.page.getByText(/thành công/)).toHaveCount(0);
  await phone.sees('4,600,000 VND');
  expect(await balance(bank, 'thuha')).toBe(before - 4_600_000);
  expect(await bank.received('batchVerify')).toHaveLength(1);
});

test('a card at another bank is paid with its fee, saved, and paid again from the list @empties @thanks', async ({
  phone,
  bank,
}) => {
  const customer = await bank.person('thuha');
  const before = await balance(bank, 'thuha');
  const confirms = async () => {
    await phone.press('Tiếp tục');
    await phone.sees('Xác nhận thông tin');
    await phone.sees('3,300 VND');
    await phone.press('Tiếp tục');
    await phone.typeCode(customer);
  };
  await phone.opens('InterbankTransfer', { as: 'thuha' });
  await phone.goesTo('Đến số thẻ');
  await phone.press(/^Tài khoản thụ hưởng/);
  await phone.type('Nhập số thẻ', '9704123412341234');
  await phone.press('Tiếp tục');
  await phone.sees('HOANG THI LAN');
  await phone.sees(/^1001-8866-01/);
  await phone.type('Nhập số tiền', '100000');
  await confirms();
  await phone.press('Lưu thông tin');
  await phone.type('Tên gợi nhớ', 'Lan');
  await phone.press('Hoàn thành');
  await phone.sees('Giao dịch thành công');

  await phone.opens('ManagerBenefit', { as: 'thuha' });
  await phone.goesTo('Đến số thẻ');
  await phone.press('Thêm lựa chọn');
  await phone.press('Chuyển tiền');
  await phone.sees('HOANG THI LAN');
  await phone.sees(/^1001-8866-01/);
  await phone.type('Nhập số tiền', '200000');
  await bank.next({ id: 'transferVerifySML', answer: CLOSED });
  await confirms();

  // A card's number is no account's: a normal transfer in its place has no receiver yet.
  await phone.press('Chuyển tiền thường');
  await phone.sees('Chọn tài khoản');
  await phone.sees('Hai trăm nghìn đồng');
  await phone.press('Quay lại');
  await phone.sees('HOANG THI LAN');
  await confirms();
  await phone.sees('Giao dịch thành công');
  expect(await balance(bank, 'thuha')).toBe(before - 306_600);
});

test('a beneficiary is saved after a transfer, used for the next one, and deleted', async ({ phone, bank }) => {
  const customer = await bank.person('thuha');
  // Whoever is quicker than their accounts is not offered the one that pays.
  await bank.next({ id: 'accountList', late: 3000 });
  const accounts = phone.hears(/accountList/);
  await phone.opens('InternalTransfer', { as: 'thuha', params: { acctNo: '1001886602' } });
  await phone.press(/^Tài khoản thụ hưởng/);
  await accounts;
  await phone.sees(/1001-8866-01/);
  await expect(phone.page.getByRole('button', { name: /1001-8866-02/ })).toHaveCount(0);
  await phone.type(/^Nhập số tài khoản/, '1002886601');
  await phone.press('Tiếp tục');
  await phone.type('Nhập số tiền', '50000');
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
  await phone.press('Tiếp tục');
  await phone.sees('Xác thực giao dịch');
  await phone.typeCode(customer);
  await phone.press('Lưu thông tin');
  await phone.type('Tên gợi nhớ', 'Mẹ');
  await phone.press('Hoàn thành');
  await phone.sees('Giao dịch thành công');

  // Over a form for a later day, as a notice opens it, the next one is for now.
  await phone.opens('InternalTransfer', { as: 'thuha' });
  await phone.page.getByRole('radio', { name: 'Đặt lịch' }).click();
  await phone.press('Tiếp tục');
  await phone.sees(/^Chuyển vào ngày/);
  await phone.opensNext('ManagerBenefit');
  await phone.press(/^Me/);
  await phone.sees('1002-8866-01');
  await expect(phone.page.getByRole('radio', { name: 'Chuyển ngay' }).last()).toBeChecked();

  await phone.press('Quay lại');
  await phone.press('Thêm lựa chọn');
  await phone.press('Xoá');
  await phone.press('Đồng ý');
  await phone.sees('Chưa có người thụ hưởng nào được lưu');
  await expect.poll(() => bank.received('beneficiaryDeleteBeneficiary')).toHaveLength(1);
});

test('a saved receiver who was not found at first is found and paid at one press', async ({ phone, bank }) => {
  await phone.opens('ManagerBenefit', { as: 'thuha' });
  await phone.goesTo('Nhanh 24/7');
  await phone.press('Thêm người thụ hưởng');
  await phone.type('Tên gợi nhớ', 'Anh Ba');
  await phone.press(/^Ngân hàng thụ hưởng/);
  await phone.press('NH Hai Au');
  await phone.type('Tài khoản thụ hưởng', '190310027');
  await phone.press('Hoàn thành');
  await phone.press('Tiếp tục');
  await phone.press('Danh sách người thụ hưởng');
  // Over a form whose own receiver has been found.
  await phone.opensNext('InterbankTransfer');
  await choosesReceiver(phone, 'NH Song Lam', '190310028');
  await phone.type('Nhập số tiền', '70000');
  await phone.opensNext('ManagerBenefit');
  await phone.goesTo('Nhanh 24/7');
  await phone.press('Thêm lựa chọn');
  await bank.next({ id: 'accountGetBenefitSML', http: 500 });
  const refused = phone.hears(/accountGetBenefitSML/);
  await phone.press('Chuyển tiền');
  await refused;
  await phone.type('Nhập số tiền', '50000');
  await phone.press('Tiếp tục');
  await phone.sees('Xác nhận thông tin');
});

test('a new beneficiary is saved under the name of the number that stands there at the end', async ({
  phone,
  bank,
}) => {
  await phone.opens('ManagerBenefit', { as: 'thuha' });
  await phone.goesTo('Đến số thẻ');
  await phone.press('Thêm người thụ hưởng');
  await phone.type('Tên gợi nhớ', 'Chị Hai');
  await phone.type('Số thẻ thụ hưởng', '9704123412341234');
  await phone.field('Số thẻ thụ hưởng').press('Enter');
  await phone.sees('HOANG THI LAN');
  await phone.type('Số thẻ thụ hưởng', '9704123412341235');
  await phone.press('Hoàn thành');
  await phone.sees('BUI MINH MAI');
  await phone.press('Tiếp tục');
  await phone.press('Danh sách người thụ hưởng');
  await phone.sees('Chi Hai');
  const [checked] = await bank.received('beneficiaryValidateBeneficiary');
  expect(checked?.body).toMatchObject({ accNo: '9704123412341235', accName: '', bankNo: '' });
  expect(await bank.received('accountGetBenefitSML')).toHaveLength(1);
});
