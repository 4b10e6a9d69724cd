import { listOf, slice } from '#/core/slice';
import { t } from '#/core/translator';
import type { PaymentAccount } from '#/features/accounts/state/records';
import type {
  AutoBillHistoryEntry,
  AutoBillSchedule,
  PreparedTransaction,
  TopUpResult,
} from '#/features/bills/records';

/** An entry of a list from the bank: its code and what the customer reads. */
export type Choice = { description: string; value: string };

type TollInit = {
  accounts?: PaymentAccount[];
  parameter?: {
    /** What a toll account can be found by. */
    TOPUP_INFO?: Choice[];
    PLATE_NUMBER_TYPE?: Choice[];
    /** The first one's description is the text. */
    TERMS?: Choice[];
  };
};

export type TollAccount = {
  /** "1" when it can be topped up. */
  status?: string;
  accountName: string;
  accountNo: string;
  accountType?: string;
  statusAutoDebitAccount?: string;
};

type VetcState = {
  initData: TollInit;
  checkbillData: TollAccount | null;
  prepareData: PreparedTransaction | null;
  sendOtpOnlyCompleted: PreparedTransaction | null;
  completeData: TopUpResult | null;
  queryData: AutoBillSchedule[];
  historyData: AutoBillHistoryEntry[];
};

const initial: VetcState = {
  initData: {},
  checkbillData: null,
  prepareData: null,
  sendOtpOnlyCompleted: null,
  completeData: null,
  queryData: [],
  historyData: [],
};

const EDGE = { usingEdge: true } as const;

/** Toll accounts: topping one up, and the top-ups that the bank makes every month. */
export const vetc = slice('vetc', initial, {
  init: {
    type: 'VETC_INIT',
    request: 'vetcInit',
    flags: EDGE,
    // What another form of this kind already shows stays there until it is answered anew.
    takes: ({ initData }) => ({ ...initial, initData }),
    keeps: (_, { payload }) => ({ initData: (payload as TollInit | null) ?? {} }),
  },
  checkBill: { type: 'VETC_CHECKBILL', request: 'vetcCheckbill', flags: EDGE, keeps: 'checkbillData' },
  prepare: {
    type: 'VETC_PREPARE',
    request: 'vetcPrepare',
    flags: EDGE,
    keeps: 'prepareData',
    needs: 'tokenTransaction',
  },
  sendOtpOnly: { type: 'VETC_SEND_OTP', request: 'vetcSendOTPOnly', flags: EDGE, keeps: 'sendOtpOnlyCompleted' },
  complete: { type: 'VETC_COMPLETE', request: 'vetcComplete', flags: EDGE, keeps: 'completeData' },
  querySchedule: {
    type: 'VETC_SCHEDULE',
    request: 'vetcQuery',
    flags: EDGE,
    keeps: (_, action) => ({ queryData: listOf(action) }),
  },
  deleteSchedule: { type: 'VETC_DELETE', request: 'vetcDelete', flags: EDGE },
  getHistory: { type: 'VETC_HISTORY', request: 'vetcHistory', flags: EDGE, keeps: 'historyData' },
});

export const vetcOperations = vetc.operations;

const PLATE_LETTERS: Record<string, string> = { 4: 'T', 5: 'X', 6: 'V' };

export const vetcSelectors = {
  getAccountType: (kind?: string) =>
    t(kind === 'C' ? 'vetc.corp' : kind === 'G' ? 'vetc.organization' : 'vetc.personal'),
  /** The letter that a kind of plate adds to its number. */
  getPlateNumberType: (kind = '') => PLATE_LETTERS[kind] ?? '',
};
