import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { answer, slice } from '#/core/slice';
import type { PaymentAccount } from '#/features/accounts/state/records';

/** What one code may be worth, and what is left of the customer's limits, in dong. */
export type CashAmountLimit = {
  minAmountPerTrans: number;
  maxAmountPerTrans: number;
  amountForDay: number;
  /** Counts only for customers whose account was opened online. */
  amountForMonth: number;
  isEkyc: boolean;
};

export type CashCodeChallenge = {
  securityType?: string;
  tokenTransaction?: string;
  sessionId?: string;
  qrString?: string;
};

export type CreatedCashCode = {
  account: string;
  amount: number;
  dateTo: string;
  phone: string;
  msgData?: { cashCode?: string };
};

/** "0" waits to be withdrawn, "1" is withdrawn, anything else is cancelled. */
export type CashCodeRecord = {
  rrn: string;
  amount: number;
  /** Sealed while the code can be used; only the bank can open it. */
  cashCode: string;
  status: string;
  /** "YYYY-MM-DD HH:mm:ss", like the other moments. */
  dateFrom: string;
  dateTo: string;
  /** When it was withdrawn or cancelled. */
  ngay?: string;
  target: string;
  account: string;
  /** The opened code, once the customer has asked for it, and whether it is shown now. */
  cashCodeDecryption?: string;
  isShowEyes?: boolean;
};

/** Stands in the place of a code that the customer has not opened. */
export const HIDDEN = '**** ****';

type CashByCodeState = {
  accountPayment: PaymentAccount[];
  resGetAmountLimit: CashAmountLimit | null;
  /** The longest valid first; nothing until it has been loaded. */
  lstCashByCode: CashCodeRecord[] | null;
};

const initial: CashByCodeState = { accountPayment: [], resGetAmountLimit: null, lstCashByCode: null };

const edge = (method: 'GET' | 'POST') => ({ usingEdge: true, method }) as const;

const newestFirst = (a: CashCodeRecord, b: CashCodeRecord) => b.dateTo.localeCompare(a.dateTo);

export const cashByCode = slice('cashByCode', initial, {
  getAcountList: {
    type: 'GET_ACCOUNT',
    request: 'accountList',
    keeps: (_, { payload }) => ({
      accountPayment: ((payload ?? []) as PaymentAccount[]).filter(({ acctType }) => /^(CA|SA)$/.test(acctType)),
    }),
  },
  getAmountLimit: {
    type: 'GET_AMOUNT_LIMIT',
    request: 'getAmountLimit',
    flags: edge('GET'),
    keeps: 'resGetAmountLimit',
  },
  generateTokenShowCode: {
    type: 'GENERATE_TOKEN',
    request: 'cbcGenerateToken',
    flags: edge('GET'),
    needs: 'tokenTransaction',
    gives: answer<CashCodeChallenge>(),
  },
  verifyToken: { type: 'VERIFY_TOKEN', request: 'cbcVerifyToken', flags: edge('POST') },
  createCashByCode: {
    type: 'CREATE_CODE',
    request: 'createCashByCode',
    flags: edge('POST'),
    gives: answer<CreatedCashCode>(),
  },
  getListCode: {
    type: 'LIST_CODE',
    request: 'getListCashByCode',
    flags: edge('GET'),
    keeps: (_, { payload }) => ({ lstCashByCode: [...((payload ?? []) as CashCodeRecord[])].sort(newestFirst) }),
    fails: () => ({ lstCashByCode: null }),
    gives: answer<CashCodeRecord[] | null>(),
  },
  deleteCode: {
    type: 'DELETE_CODE',
    request: 'deleteCashCode',
    flags: edge('POST'),
    // The list hears of it also when nobody waits for the answer any more.
    keeps: ({ lstCashByCode }, { meta }) => {
      const { rrn } = (meta?.body ?? {}) as { rrn?: string };
      // Its seal is nothing to read.
      const end = (one: CashCodeRecord) => ({ ...one, status: '2', cashCode: one.cashCodeDecryption ?? HIDDEN });
      return { lstCashByCode: lstCashByCode?.map((one) => (one.rrn === rrn ? end(one) : one)) ?? null };
    },
  },
  decryptShowCode: { type: 'DECRIPT_CODED', request: 'decryptCode', flags: edge('POST'), gives: answer<string>() },
  /** Lays what the customer sees of a code into its record, which all screens share. */
  changeEyes: {
    type: 'CHANGE_EYES',
    takes: ({ lstCashByCode }, { payload }) => {
      const changed = payload as Pick<CashCodeRecord, 'rrn'> & Partial<CashCodeRecord>;
      const lay = (one: CashCodeRecord) => (one.rrn === changed.rrn ? { ...one, ...changed } : one);
      return { lstCashByCode: lstCashByCode?.map(lay) ?? null };
    },
  },
  cleanDataAmountLimit: { type: 'CLEAN_DATA_AMOUNT_LIMIT', clears: ['resGetAmountLimit'] },
  clearData: { type: 'CLEAN_DATA', takes: () => initial },
});

const { operations } = cashByCode;

export const cashByCodeOperations = {
  ...operations,
  getAcountList: () => operations.getAcountList({ acctType: "'CA','SA'", status: "'ACTV'", currencyCode: 'VND' }),
  /** `tranSn` says what the customer is going to prove, so that the proof is worth nothing for anything else. */
  generateTokenShowCode: (tranSn: string) => operations.generateTokenShowCode({ tranSn }),
  createCashByCode: (body: NewCashCode & { cif: string; alias: string }) => operations.createCashByCode(body),
  decryptShowCode: (cashCode: string) => operations.decryptShowCode({ cashCode }),
};

export type NewCashCode = { account: string; amount: number; phone: string };

/** Names a code that does not exist yet. It travels in an address, where numbers of accounts and phones have no place. */
export const nameOf = ({ account, amount, phone }: NewCashCode) =>
  bytesToHex(sha256(utf8ToBytes([account, amount, phone].join('/'))));
