/*
 * Pins that an LN account loses its '222' but keeps its '888', and that no accounts give ''.
 */
import { listAccountNo } from './accountNumbers';

test.each([
  [[], ''],
  [
    [
      { acctNo: '111', acctType: 'CA', indentifyNumber: '999' },
      { acctNo: '222', acctType: 'LN', indentifyNumber: '888' },
      { acctNo: '333', acctType: 'SA' },
    ],
    "'111','999','888','333'",
  ],
] as const)('%j', (accounts, list) => expect(listAccountNo(accounts)).toBe(list));
