/*
 * Pins down three rules: which state wins when several parts of a deal carry a code, what is told
 * about early resale around the edges of its period, and how an error message is put together.
 */
import { getMessageByCode } from './answers';
import { dealStatus, resaleDay } from './deal';
import type { CDDealDetail } from './records';

/**
 * On its own this deal has no state, as the last case of the table shows, so each outcome comes
 * from what a case adds.
 */
const deal = (more: Partial<CDDealDetail> = {}): CDDealDetail => ({
  seacctId: '1',
  ownCode: 'C1',
  status: 'D',
  ...more,
});

// The first case has both changes waiting, and the date wins. In the second the date is already
// confirmed, so the waiting buyer goes first. In the third the status is 'P', which makes the
// waiting change not count and lets the resale through.
test.each<[string | undefined, Partial<CDDealDetail>]>([
  ['changeDateNeedConfirm', { changePayDate: { statusTran: 'PCD' }, change3P: { statusTran: 'PCP' } }],
  ['change3PNeedConfirm', { changePayDate: { statusTran: 'P3D' }, change3P: { statusTran: 'PCP' } }],
  ['buyFollowComplete', { status: 'P', changePayDate: { statusTran: 'PCD' }, prePayDetail: { status: 'PT' } }],
  ['notConfirmYet', { status: 'P', payment: { statusTran: 'S' } }],
  ['confirmSell', { changeProdDetail: { status: 'PG' }, payment: { statusTran: 'S' } }],
  ['confirmed', { payment: { statusTran: 'A' } }],
  ['paymentBasic', { productCode: 'BOND0001', changePayDate: { statusTran: 'PCD' } }],
  [undefined, { productCode: 'BOND0001', prePayDetail: { status: 'DT' } }],
  [undefined, {}],
])('a certificate stands at %s', (status, more) => expect(dealStatus(deal(more))).toBe(status));

// The times lie just beside midnight: they show that only the day counts and that both ends belong
// to the period.
test.each([
  ['before', '2026-01-09 23:59:59', ['certificatesOfDeposit.startDateCanSell', '10/01/2026']],
  ['on the first day', '2026-01-10 00:00:01', ['certificatesOfDeposit.lastDateCanSell', '20/12/2026']],
  ['on the last day', '2026-12-20 23:59:59', ['certificatesOfDeposit.lastDateCanSell', '20/12/2026']],
  ['afterwards', '2026-12-21 00:00:01', undefined],
])('early resale %s', (_, timeServer, told) => {
  const days = { enablePrepayFdate: '2026-01-10', enablePrepayTdate: '2026-12-20' };
  expect(resaleDay(deal({ ...days, timeServer }))).toEqual(told);
});

test('the bank is quoted where it has said something, with its code', () => {
  // The general text is taken from the function itself, so the cases below hold whatever its
  // wording. A message without a code is not quoted.
  const usual = getMessageByCode();
  expect(getMessageByCode({ message: 'Busy', code: 'X1' })).toBe('Busy (X1)');
  expect(getMessageByCode({ message: 'Busy' })).toBe(usual);
  expect(getMessageByCode({ code: 'X1' })).toBe(`${usual} (X1)`);
  expect(getMessageByCode({ message: 'No network', code: 'ECONNABORTED', answered: false })).toBe('No network');
});
