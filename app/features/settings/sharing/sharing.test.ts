import { contentOf } from './content';
import { everything, filtered } from './filter';
import { freePlaces, receiverFault, suggestions } from './receivers';
import { type ShareNotiEntry, type ShareStatus, shareNotiSelector } from './state';

const user = (subAcctNo: string, subAcctName = 'An') => ({ subAcctNo, subAcctName });
const entry = (accountNo: string, subAcctNo: string, status: ShareStatus = 'ACTIVE'): ShareNotiEntry => ({
  ...user(subAcctNo),
  id: `${accountNo} ${subAcctNo}`,
  accountNo,
  status,
});
const sharingList = [entry('A', '1', 'REJECTED'), entry('A', '2'), entry('B', '1'), entry('B', '3'), entry('C', '3')];

test('refused shares take a place and are not offered again; others are offered once', () => {
  const overview = { sharingList, maxSharePerAccount: 4 };
  expect(freePlaces(overview, 'A', [user('4')])).toBe(1);
  expect(suggestions(overview, 'A', []).map(({ subAcctNo }) => subAcctNo)).toEqual(['3']);
  expect(suggestions(overview, 'A', [user('3')])).toEqual([]);
  expect(receiverFault(overview, 'A', [user('1')], user('1'))).toBe('share_noti.user_exists');
  expect(receiverFault(overview, 'A', [user('4', 'AN')], user('4'))).toBe('share_noti.user_selected');
  expect(receiverFault(overview, 'A', [user('4')], user('3'))).toBeUndefined();
});

test('the filter leaves out what is not ticked in either part', () => {
  const all = everything(sharingList, 1);
  expect(filtered(sharingList, 1, all)).toHaveLength(5);
  expect(filtered(sharingList, 1, { ...all, statuses: ['ACTIVE'], accounts: ['A', 'C'] })).toHaveLength(2);
  expect(filtered(sharingList, 1, { ...all, accounts: [] })).toEqual([]);
});

test('what is shared is known also where the bank writes its numbers as texts', () => {
  const shares = { creditShare: '1', debitShare: '0', tranHistoryShare: '1' } as object;
  const known = { inclCredit: true, inclDebit: false, tranHistoryShare: true };
  expect(contentOf({ ...entry('A', '1'), ...shares })).toMatchObject(known);
});

test('a range reads with its separators', () => {
  expect(shareNotiSelector.getSelectTransText('1', '10000000000')).toBe('1\u00a0VND - 10,000,000,000\u00a0VND');
});
