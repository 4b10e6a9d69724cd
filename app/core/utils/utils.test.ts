import { Alert } from 'react-native';
import { eventBus } from '#/core/eventBus';
import { Translator } from '#/core/translator';
import { CardArt } from '#/themes/artwork';
import { common, Utils } from '.';

afterEach(() => {
  Translator.locale = 'vi';
  jest.useRealTimers();
});

test.each([
  ['formatAmountText', '1234567', '1,234,567'],
  ['formatAmountText', '1234.', '1,234.'],
  ['displayAmount', '1000000.00', '1,000,000'],
  ['displayAmount', -1234.5, '-1,234.5'],
  ['displayAmount', 0, '0'],
  ['displayAmount', undefined, ''],
  ['clearAmount', '1,234.56 VND', '1234.56'],
] as const)('%s of %p is %p', (name, amount, text) => expect(Utils[name](amount)).toBe(text));

test.each([
  [0, 'Không đồng !'],
  [-1, 'Số tiền âm !'],
  [9_000_000_000_000_000, 'Số quá lớn! '],
  [21, 'Hai mươi mốt'],
  [15, 'Mười lăm'],
  [105, 'Một trăm linh năm'],
  [1_005, 'Một nghìn năm'],
  [1_250_000, 'Một triệu hai trăm năm mươi nghìn'],
])('%p in Vietnamese words', (amount, words) => expect(Utils.getAmountString(amount)).toBe(words));

test.each([
  ['', '', ''],
  ['abc', '', ''],
  ['1,005', 'Một nghìn không trăm linh năm', 'one thousand,five'],
  ['12345', 'Mười hai nghìn ba trăm bốn mươi lăm', 'twelve thousand,three hundred and forty-five'],
  ['1000000', 'Một triệu', 'one million'],
  ['215', 'Hai trăm mười lăm', 'two hundred and fifteen'],
])('the typed amount %p is read aloud in both languages', (digits, vietnamese, english) => {
  expect(Utils.toVietNameseCash(digits)).toBe(vietnamese);
  expect(Utils.toEnglishCash(digits)).toBe(english);
});

test.each([
  [1_250_000, 'Một Triệu Hai Trăm Năm Mươi Nghìn Đồng'],
  [5_000_123, 'Năm Triệu Một Trăm Hai Mươi Ba Đồng'],
  [1_005, 'Một Nghìn Linh Năm Đồng'],
  [1_000_000_000, 'Một Tỷ Đồng'],
  [114, 'Một Trăm Mười Bốn Đồng'],
  [124, 'Một Trăm Hai Mươi Tư Đồng'],
])('%p in capitalised words', (amount, words) => expect(common.numberToVietnameseText(amount)).toBe(words));

test.each([
  ['5', 500_000_000, '50000 500000 5000000 50000000'],
  ['5', 5_000_000, '50000 500000 5000000'],
  ['10', 500_000_000, '100000 100000000'],
  ['1000', 500_000_000, '1000000 100000000'],
  ['123', 1_234_567, '12300 123000 1234567'],
  ['10', undefined, '100000 1000000 10000000 100000000'],
  ['5', 0, ''],
  ['0', 500_000_000, ''],
  ['00', 500_000_000, ''],
  ['12345', 500_000_000, ''],
  ['', 500_000_000, ''],
])('typing %p with at most %p offers %p', (typed, maximum, offered) =>
  expect(Utils.amountSuggestion(typed, 10_000, maximum).join(' ')).toBe(offered),
);

test('dates of every service are read, and an absent one shows nothing', () => {
  const forms = [
    '05/03/2024',
    '2024-03-05',
    '2024-03-05T08:09:10',
    '05/03/2024 08:09',
    '08:09 05/03/2024',
    new Date(2024, 2, 5),
    // Moments: Vietnam's day, wherever the phone is.
    '2024-03-05T00:30:00.000+0700',
    '2024-03-04T17:30:00Z',
    Date.parse('2024-03-04T17:30:00Z'),
    String(Date.parse('2024-03-05T16:30:00Z')),
  ];
  expect(forms.map(Utils.toStringDate)).toEqual(forms.map(() => '2024-03-05'));
  expect([undefined, '', 'soon'].map(Utils.toStringServerDate)).toEqual(['', '', '']);
  expect(Utils.getDayDiff('05/03/2024 23:00', '04/03/2024 01:00')).toBe(-1);
  expect(Utils.getDayDiff('05/03/2024 01:00', '05/03/2024 23:00')).toBe(0);
});

test.each([
  ['2024-03-05T01:00:00Z', true],
  ['2024-03-05T00:59:00Z', false],
  ['2024-03-05T09:30:00Z', false],
  ['2024-03-09T03:00:00Z', false],
])('foreign transfers at %s: %p', (now, open) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect(Utils.ttrWorkingDay()).toBe(open);
});

test('only the oldest bills without a gap can be chosen', () => {
  expect(['0', '012', '012345678910'].map(Utils.checkPaidBillCode)).toEqual([true, true, true]);
  expect(['', '1', '02', '10'].map(Utils.checkPaidBillCode)).toEqual([false, false, false, false]);
  expect(Utils.formatPaidBillCode('012')).toBe('0,1,2');
});

test('what a value holds changes neither the path nor the query', () => {
  expect(Utils.format('terms/{id}/confirm', '../x?y')).toBe('terms/..%2Fx%3Fy/confirm');
  expect(Utils.formatUriWithParamPath('deals', { type: 'A,B&c=1', page: 1, to: undefined })).toBe(
    'deals?type=A%2CB%26c%3D1&page=1',
  );
  expect(Utils.getParamFromUrl('qzbwexla://applink?qrContent=a%3Db==&bad=%E0%A4%A&x#y?z=1')).toEqual({
    qrContent: 'a=b==',
    bad: '%E0%A4%A',
    x: '',
  });
});

test.each([
  ['+8491 234 5678', 'Vinaphone'],
  ['0991234567', 'Gmobile'],
  ['+84991234567', ''],
  ['01681234567', 'Viettel'],
])('%p belongs to %p', (phone, operator) => expect(common.phoneFormatNetwork(phone)).toBe(operator));

test('a remittance purpose speaks through its own code', () => {
  Translator.locale = 'en';
  expect(Utils.getTTRPurpose('', '', 'CTO2.01.05', true)).toBe('Living costs, paid to the student');
  expect(Utils.getTTRPurpose('', '', 'CTO2.01.05', false)).toBe('Transfer of living costs');
  expect(Utils.getTTRPurpose('CTO1', 'CTO1.02', undefined, true)).toBe('Payment of tuition');
  expect(Utils.getTTRPurpose('CTO9', undefined, undefined)).toBe(' ');
});

test.each([
  [2_560_000, '2,5 Triệu VND'],
  [1_000_000_000, '1.000 Triệu VND'],
  [1_290_000_000_000, '1.290 Tỷ VND'],
  [999_999, '999,999 VND'],
])('%p in short', (amount, text) => expect(common.numberToCurrency(amount)).toBe(text));

test.each([
  [{ cardType: 'C', creditProductCode: 'VTRAVEL2' }, 'travel'],
  [{ cardType: 'C', creditProductCode: 'VTRAVEL2', cardName: 'Visa Classic' }, 'classic'],
  [{ cardType: 'C', creditProductCode: 'TAVRO1', image: common.getImageColorId('pink') }, 'tavroPlainPink'],
  [{ cardType: 'C', creditProductCode: 'MWELITE1' }, 'worldElite'],
  [{ cardType: 'D', cardCode: 'MASTER', creditProductCode: 'MCPEXARO1' }, 'pexaroDebit'],
  [{ cardType: 'D', cardCode: 'MASTER', creditProductCode: 'MCDEBIT' }, 'masterDebit'],
])('the card %p shows the face %p', (card, face) =>
  expect(common.getImageCardCreditNew(card)).toBe(CardArt[face as keyof typeof CardArt]),
);

test('what was asked before a lock is accepted by nobody after it', () => {
  const box = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const accept = () => box.mock.lastCall![2]![1]!.onPress!();
  const pay = jest.fn();
  Utils.confirm('Pay?', '', pay);
  accept();
  expect(pay).toHaveBeenCalledTimes(1);
  Utils.confirm('Pay?', '', pay);
  eventBus.emit('session_locked');
  accept();
  expect(pay).toHaveBeenCalledTimes(1);
});
