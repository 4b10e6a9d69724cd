import { type Flow, faultOf, leftOf } from './order';

const OFFER = { odLimitAmountMax: '50000000', odLimitAmountOnline: 20_000_000 };

test.each<[Flow, string, string, string | undefined]>([
  ['online', 'QZB', '999,999', 'overdraft.empty_amount'],
  ['online', 'WQD', '1,000,000', undefined],
  ['online', '', '9,999,999', 'overdraft.empty_amount1'],
  ['online', '', '10,000,000', undefined],
  ['online', '', '', 'overdraft.empty_amount1'],
  ['staff', '', '999,999', 'overdraft.empty_amount'],
  ['staff', '', '30,000,000', undefined],
  ['staff', '', '30,000,001', 'overdraft.limit'],
])('%s, employer "%s", %s: %s', (flow, company, amount, fault) => {
  expect(faultOf(flow, { ...OFFER, company }, amount, '1')).toBe(fault);
  expect(faultOf(flow, { ...OFFER, company }, amount)).toBe('overdraft.account_empty');
});

test('nothing is left of a limit that was granted more than once', () => {
  expect(leftOf({ odLimitAmountMax: 20_000_000, odLimitAmountOnline: '30000000' })).toBe(0);
});
