/*
 * Checks the transfer state, its selectors and its checksum by running the real reducer over lists
 * of actions, without any network. Questions come from the real operations, and answers are made
 * by copying a question and changing its type and payload. The order of the actions in a list
 * stands for the order of arrival, which is how late and overtaken answers are played through.
 */
import type { AnyAction, ApiAction, PlainAction } from '#/core/api/types';
import type { TransferPrepareRequest } from '../records';
import { withChecksum } from './checksum';
import { transferSelectors } from './selectors';
import { transferOperations as ops, transfer } from './transfer';

const { reducer, initial } = transfer;
const after = (...actions: (AnyAction | PlainAction | ApiAction)[]) =>
  actions.reduce((state, action) => reducer(state, action as AnyAction), initial);
/**
 * The copy keeps meta, because the reducer reads the body that was asked from there, both to tell
 * late answers apart and to fill in the account number.
 */
const answered = (action: ApiAction, payload: unknown) => ({ ...action, type: `${action.type}_COMPLETED`, payload });

test('the checksum is the same when a body that was sent before is sent again', () => {
  const body = { b: 1, a: 'x', isNow: true, none: null, empty: '' };
  const first = withChecksum(body);
  expect(first.cs).toMatch(/^[0-9a-f]{64}$/);
  // The summed body goes in again with its own cs, a language and a token number; none of the
  // three may count towards the sum.
  expect(withChecksum({ ...first, lang: 'vi_VN', tokenNo: 'secret' }).cs).toBe(first.cs);
  // Other key order, '1' for 1, and no null or empty field: the sum has to stay the same for each
  // of these differences.
  expect(withChecksum({ isNow: true, a: 'x', b: '1' }).cs).toBe(first.cs);
  expect(withChecksum({ ...body, b: 2 }).cs).not.toBe(first.cs);
  expect(body).not.toHaveProperty('cs');
});

test.each([
  ['N', 'transferVerify', false],
  ['Y', 'transferVerify', false],
  ['A', 'transferVerifySML', true],
  ['C', 'transferVerifySML', false],
] as const)('a transfer of kind %s completes through %s', (kind, id, summed) => {
  // Kinds A and C share a request, yet just A carries cs, so the request alone does not tell
  // whether a sum is due.
  const { meta } = ops.transfer(kind, { authStr: '1' }, 'trace');
  expect(meta).toMatchObject({ id, traceId: 'trace' });
  expect('cs' in (meta.body as object)).toBe(summed);
});

test('a late lookup never changes the beneficiary that the customer chose since', () => {
  const [one, two] = [ops.getAccInternal({ toBenefitAcc: '1' }), ops.getAccInternal({ toBenefitAcc: '2' })];
  // The lookup of 2 is the latest, so its answer counts although it arrives first, and the answer
  // about 1 changes nothing afterwards.
  const overtaken = after(one, two, answered(two, { name: 'TWO' }), answered(one, { name: 'ONE' }));
  expect(overtaken.benefitSelected).toMatchObject({ beneficiaryName: 'TWO', beneficiaryAccountNo: '2' });
  // Choosing by hand sets lookup to null, which leaves the answer about 1 with no question to
  // match.
  const picked = after(one, ops.selectBenefitAcc({ beneficiaryAccountNo: '3' }), answered(one, { name: 'ONE' }));
  expect(picked.benefitSelected).toEqual({ beneficiaryAccountNo: '3' });
  expect(after(one, ops.reset(), answered(one, { name: 'ONE' })).benefitSelected).toBeNull();
});

test('a late answer about a form that was left never takes the place of the transfer to confirm', () => {
  const [left, last] = ['N', 'A'].map((type) => ops.transferPrepare({ type } as TransferPrepareRequest)) as [
    ApiAction,
    ApiAction,
  ];
  // The reset forgets the form of kind N, then A is prepared and answered. The answer to N comes
  // last and must not turn the amount of 2 into 1.
  const state = after(left, ops.reset(), last, answered(last, { lblAmount: '2' }), answered(left, { lblAmount: '1' }));
  expect(state).toMatchObject({ type: 'A', transferConfirm: { lblAmount: '2' } });
  expect(after(left, ops.reset(), answered(left, {})).transferConfirm).toBeNull();
});

test('a branch belongs to its bank', () => {
  const chosen = [
    ops.selectBank({ bankNo: 'X', bankName: 'X' }),
    ops.selectBranch({ bankOrgNo: 'X1', bankOrgName: 'Branch X1' }),
  ];
  expect(after(...chosen).toBenefitBranch).not.toBeNull();
  expect(after(...chosen, ops.selectBank({ bankNo: 'Y', bankName: 'Y' })).toBenefitBranch).toBeNull();
});

// The bank list below holds just 203. In the first row 970871 is not in it and the refusal names
// 203; in the second the code itself is found; in the third neither way leads to a bank.
test.each<[what: string, asked: string, named: object, chosen: string | undefined]>([
  ['the one that the refusal names', '970871', { beneficiaryBankId: '203', beneficiaryBankName: 'A' }, '203'],
  ['the one that was picked from the list', '203', {}, '203'],
  ['none that only a payment code knows', '970203', {}, undefined],
])('for a normal transfer in place of a fast one stays chosen %s', (_, bankCode, named, chosen) => {
  // Kind A asks for the fast list, so bank 203 ends up in listBankSML.
  const banks = ops.getListBank('A');
  const saved = ops.getBeneficiary('S');
  // The same account number is saved at two banks, with 307 first. A search by number alone would
  // take the name AT 307.
  const receivers = ['307', '203'].map((beneficiaryBankId) => ({
    beneficiaryAccountNo: '1',
    beneficiaryBankId,
    beneficiaryName: `AT ${beneficiaryBankId}`,
  }));
  const lookup = ops.getAccInterbank({ bankCode, beneficiaryAccount: '1', type: 'acctType' });
  const refused = { ...lookup, type: `${lookup.type}_FAILED`, payload: { data: { bankInactive: true, ...named } } };
  const loaded = [banks, answered(banks, [{ bankNo: '203', bankName: 'A' }]), saved, answered(saved, receivers)];
  const state = after(...loaded, lookup, refused);
  // The name that is known there, never that of the same number at another bank.
  expect(state.benefitSelected).toEqual({ beneficiaryAccountNo: '1', beneficiaryName: chosen && 'AT 203' });
  // When no bank is found the state holds null, and the optional chaining makes that the undefined
  // of the third row.
  expect(state.toBenefitBank?.bankNo).toBe(chosen);
});

test('a reset forgets the transfer and keeps what was loaded; a sign-out forgets everything', () => {
  const accounts = ops.getRolloutAcc();
  const prepare = ops.transferPrepare({ type: 'Y' } as TransferPrepareRequest);
  const loaded = [
    accounts,
    answered(accounts, [{ acctNo: '1' }]),
    prepare,
    answered(prepare, { tokenTransaction: 't' }),
  ];
  expect(after(...loaded)).toMatchObject({ type: 'Y', transferConfirm: { tokenTransaction: 't' } });
  // The kind Y stays because type is not among the fields that reset returns.
  expect(after(...loaded, ops.reset())).toMatchObject({
    rolloutAcc: [{ acctNo: '1' }],
    type: 'Y',
    transferConfirm: null,
    cacheSendOtpBody: null,
  });
  expect(after(...loaded, { type: 'application/REACTIVE' })).toEqual(initial);
});

test('a proof that no other screen needs is not kept', () => {
  const check = ops.checkSoftOtp({});
  // The tokenTransaction sits inside data, one level down, and has to be removed there while the
  // fee beside it stays.
  const done = answered(check, { status: 200, data: { fee: '0', tokenTransaction: 't' } });
  expect(after(check, done).verifySoftOtpComplete).toEqual({ status: 200, data: { fee: '0' } });
});

test('lists are searched for what was typed, letter for letter', () => {
  const banks = ['Bank (A)', 'Á Bank', 'bank a'].map((bankName) => ({ bankName, bankNo: bankName }));
  // As a regular expression '(' would throw and '.*' would match each name. Case and accents are
  // ignored, so 'A' finds all three banks.
  const names = (query: string) => transferSelectors.filterBanks(query, banks).map(({ bankName }) => bankName);
  expect([names('('), names('A'), names('.*'), names('')]).toEqual([
    ['Bank (A)'],
    ['Bank (A)', 'Á Bank', 'bank a'],
    [],
    banks.map(({ bankName }) => bankName),
  ]);
  expect(
    transferSelectors.groupListTransaction([100, '100', 200, 100].map((lblAmount) => ({ lblAmount }))),
  ).toHaveLength(3);
});

test('of an account saved twice only the paying one leaves the list', () => {
  const own = { type: 'O', beneficiaryAccountNo: '1' };
  // Two equal entries go in and one comes out; a filter on the account number alone would remove
  // both.
  expect(transferSelectors.getBeneficiaryInternal('1', [own, own, { type: 'X' }]).bnfOwn.data).toEqual([own]);
});

// Hyphens and blanks inside a number are passed over, so '1001-88' finds 1001886602. A lone '-'
// must be looked for in the alias; if it were stripped to nothing it would match Lan as well.
test.each(['1001-88', '1001 8866 02', 'mẹ', '-'])('%p finds a saved account as it is written', (query) => {
  const mother = { beneficiaryAccountNo: '1001886602', beneficiaryAlias: 'Mẹ - nhà' };
  const other = { beneficiaryAccountNo: '1002886601', beneficiaryAlias: 'Lan' };
  expect(transferSelectors.filterDatasource(query, [{ category: '', data: [mother, other] }])[0]?.data).toEqual([
    mother,
  ]);
});

test('amounts are written out, and nothing typed is a blank', () => {
  const words = 'Một triệu năm trăm nghìn đồng';
  // Thousands commas and zero decimals do not change the words, and empty input gives a single
  // space, not an empty string.
  expect(['', '1,500,000', '1500000.00'].map(transferSelectors.amountToWord)).toEqual([' ', words, words]);
});
