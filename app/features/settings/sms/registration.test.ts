import { phonesFault } from './phones';
import { updateOf } from './update';

const [A, B, C] = ['0912345601', '0987654321', '0911222333'];

it.each([
  [[A, '', ''], undefined],
  [['', '', ''], undefined],
  [[A, B, C], undefined],
  [[A, '09876', ''], 'sms_service.sms_valid_phone_wrong'],
  [['9123456010', '', ''], 'sms_service.sms_valid_phone_wrong'],
  [[A, B, A], 'sms_service.valid_same_phone'],
])('phone numbers %j can be registered, or it says why not', (phones, fault) => {
  expect(phonesFault(phones)).toBe(fault);
});

const FEE = { fee: '10000', vat: 1000 };

it.each([
  ['a third number is paid for', [A, B], [A, B, C], FEE, 11_000],
  ['a price that the bank does not state is not zero', [A, B], [A, B, C], {}, Number.NaN],
  ['another number in place of one is not', [A, B], [A, C, ''], FEE, 0],
  ['nor is one that is taken away', [A, B, C], [A, '', C], {}, 0],
])('%s', (_, old, phones, feeInfo, totalFee) => {
  const info = { phones: old, data: { autoRenew: 1 }, feeInfo };
  const update = updateOf(info, { phones, accounts: ['1001'], autoRenew: false });
  expect(update).toMatchObject({ feeInfo: { totalFee }, phones: phones.filter(Boolean), oldPhones: old });
});
