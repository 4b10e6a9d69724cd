/*
 * Checks how a change settles the fields that depend on it, and what finally travels to the bank.
 * Each case starts from one complete file and alters a single thing.
 */
import { changed, EMPTY, entryOf, type FileValues, fileBody } from './values';

/**
 * Brings a country and a branch code of its own.
 */
const koala = { bicCode: 'KOALAU2S', countryCode: 'AU', transitCode: '062000' };
/**
 * Has neither, so nothing can take the place of the old branch code.
 */
const wombat = { bicCode: 'KOALAU3M' };
/**
 * Accents, small letters and a line break are here on purpose, for the cleaning to work on.
 */
const full: FileValues = {
  ...EMPTY,
  currency: 'AUD',
  amount: '1234.56',
  paymentAccNo: '1001886601',
  customerName: 'Nguyễn Thu Hà',
  customerAddress: '12 Lý Thường Kiệt\nHà Nội',
  beneficiaryBank: entryOf(koala),
  transitCode: '062000',
  beneficiaryAccountNumber: '112233',
  beneficiaryName: 'Harbour College',
  beneficiaryAddress: 'Sydney',
  remark: 'Học phí',
};
/**
 * Read as a plain record, so that a test can tell an absent key from an empty value.
 */
const sent = (values: FileValues, hasAmount = true) =>
  fileBody(values, { purposeCode: 'CTO1.01.001' }, hasAmount).data as Record<string, unknown>;

test('another bank brings its own branch code or none, and the code travels only where it is asked for', () => {
  // The change doesn't mention transitCode, so 062000 goes with its bank.
  const moved = changed(full, { beneficiaryBank: entryOf(wombat) });
  expect(moved.transitCode).toBe('');
  const typed = changed(moved, { transitCode: '013001' });
  expect(sent(typed).transitCode).toBe('013001');
  // Emptied by hand, the code is still sent, as ''; only another currency removes the key.
  expect(sent(changed(typed, { transitCode: '' })).transitCode).toBe('');
  expect(sent(changed(typed, { currency: 'USD' }))).not.toHaveProperty('transitCode');
});

test('banks abroad get plain capitals, yen without decimals, and no amount for living costs', () => {
  expect(sent(full)).toMatchObject({ amount: 1234.56, customerName: 'NGUYEN THU HA', remark: 'HOC PHI' });
  expect(sent(full).customerAddress).toBe('12 LY THUONG KIET HA NOI');
  const pasted = { ...full, beneficiaryAccountNumber: 'GB29 NWBK 6016-1331\u200e', remark: '“Kỳ 1” – 2027' };
  expect(sent(pasted)).toMatchObject({ beneficiaryAccountNumber: 'GB29NWBK60161331', remark: '"KY 1" - 2027' });
  expect(sent(full).intermediaryBankCode).toBeUndefined();
  // The cut from 1234.56 to 1234 happens in changed, not in fileBody.
  expect(sent(changed(full, { currency: 'JPY' })).amount).toBe(1234);
  expect(sent(full, false)).not.toHaveProperty('amount');
});
