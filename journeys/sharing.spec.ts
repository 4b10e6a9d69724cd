import { expect, test } from './journey';
import { asksAnew } from './newCode';

test('balance notices are shared once the receiver accepts, and until the holder stops', async ({ phone, bank }) => {
  const holder = await bank.person('thuha');
  const receiver = await bank.person('duclong');
  await phone.opens('SettingScreen', { as: 'thuha' });
  await phone.press('Chia sẻ biến động số dư');
  await phone.press('Chia sẻ mới');
  await phone.press('Thêm người nhận');
  await phone.type('Người nhận', '1009999999');
  await phone.press('Tiếp tục');
  await phone.sees('Không tìm thấy người nhận');
  await phone.press('Đóng');
  await phone.type('Người nhận', '1004886601');
  await phone.press('Tiếp tục');
  await phone.sees('1004-8866-01 - Phạm Đức Long');
  await phone.page.getByRole('checkbox', { name: 'Tiền vào' }).click();
  await phone.press('Khoảng số tiền được thông báo: Tiền vào');
  await phone.type('Số tiền tối thiểu', '50000');
  await phone.press('Xác nhận');
  await phone.page.getByRole('switch', { name: 'Lịch sử giao dịch' }).click();
  await phone.press('Tiếp tục');
  await phone.press('Xác nhận');
  await phone.typeCode(holder, '00000000');
  await phone.sees('Mã xác thực không đúng');
  await asksAnew(phone, bank, holder);
  await phone.typeCode(holder);
  await phone.sees('Đã gửi lời mời nhận thông báo');

  await phone.opens('NotificationScreen', { as: 'duclong' });
  await phone.page.getByRole('tab', { name: 'Thông báo khác' }).click();
  await phone.press(/Lời mời nhận thông báo biến động số dư/);
  await phone.press('Xem lời mời');
  await phone.sees('Nguyễn Thu Hà');
  await phone.press('Đồng ý');
  await asksAnew(phone, bank, receiver);
  await phone.typeCode(receiver);
  await phone.press('Lịch sử giao dịch');
  await phone.sees('Mung sinh nhat chau');

  await phone.opens('ShareNotiManager', { as: 'thuha' });
  await phone.press('Dừng chia sẻ');
  await phone.press('Dừng chia sẻ');
  // The change is made, but the phone does not hear of it.
  await bank.next({ id: 'updateNotificationSharing', after: true, answer: { status: 504 } });
  await phone.typeCode(holder);
  await phone.press('Quản lý chia sẻ');
  await phone.sees('Chia sẻ lại');
  // Meanwhile it was deleted on another phone: no code is asked for.
  await bank.next({ id: 'notificationSharing', answer: { status: 200, data: {} } });
  await phone.press('Chia sẻ lại');
  await phone.sees('Chia sẻ này đã thay đổi, vui lòng xem lại');

  await phone.opens('ShareNotiManager', { as: 'duclong', params: { shareType: 2 } });
  await phone.sees('Chưa có ai chia sẻ biến động số dư với Quý khách');
  expect(await bank.received('updateNotificationSharing')).toHaveLength(2);
});

test('a share that was refused says why, one that has ended says so, and no account needs a name', async ({
  phone,
  bank,
}) => {
  const asked = { securityType: 'SM', tokenTransaction: '1' };
  await phone.opens('CreateShareNotiVerify', { as: 'thuha', params: { order: {}, transData: asked } });
  const refusal = { status: 400, message: 'Người nhận đã có đủ số chia sẻ' };
  await bank.next({ id: 'completeNotificationSharing', answer: refusal });
  await phone.typeCode(await bank.person('thuha'), '12345678');
  await phone.sees(refusal.message);

  const order = { selectedAcc: { acctNo: '1001886601' }, sharingList: [], inclCredit: true };
  await phone.opens('CreateShareNotiSuccess', { as: 'thuha', params: order });
  await phone.sees('1001-8866-01');
  const nameless = { acctNo: '1001886601', accountInString: '1001-8866-01', availableBalance: 1, currencyCode: 'VND' };
  await bank.next({ id: 'accountList', answer: { status: 200, data: [nameless] }, times: 9 });
  await phone.opens('ChangeAccount', { as: 'thuha' });
  await expect(phone.page.getByText('1001-8866-01', { exact: true })).toBeVisible();

  const ended = { id: 1, accountNo: '1001886601', subAcctNo: '1004886601', creditShare: 1, status: 'INACTIVE' };
  await bank.next({ id: 'notificationSharing', answer: { status: 200, data: { sharedList: [ended] } }, times: 2 });
  await phone.opens('ShareNotiManager', { as: 'duclong', params: { shareType: 2 } });
  await phone.sees('Đã dừng');
});
