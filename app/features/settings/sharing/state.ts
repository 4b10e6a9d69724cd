import type { ApiAction, Failure } from '#/core/api/types';
import { listOf, slice } from '#/core/slice';
import { common } from '#/core/utils';
import type { HistoryTransaction, PaymentAccount } from '#/features/accounts/state/records';
import { CURRENT_ACCOUNTS, type SettingProof } from '../state';

/** Who gets the notices. */
export type SubUser = { subAcctNo: string; subAcctName: string; [more: string]: unknown };

export type ShareStatus = 'ACTIVE' | 'INACTIVE' | 'PENDING' | 'REJECTED';

/** One account shared with one receiver. */
export type ShareNotiEntry = SubUser & {
  id: string | number;
  accountNo: string;
  accountName?: string;
  /** "VIRTUAL" when `accountNo` is the number of a virtual account. */
  accountType?: string;
  /** 1 when shared. */
  creditShare?: number;
  debitShare?: number;
  tranHistoryShare?: number;
  minCreditAmount?: number | null;
  maxCreditAmount?: number | null;
  minDebitAmount?: number | null;
  maxDebitAmount?: number | null;
  status: ShareStatus;
  createdTime?: string | number;
};

export type ShareNotiOverview = {
  /** What the customer shares with others. */
  sharingList?: ShareNotiEntry[] | null;
  /** What others share with the customer. */
  sharedList?: ShareNotiEntry[] | null;
  maxSharePerAccount?: number;
};

export type ShareNotiAuthTransaction = SettingProof & { tranSn?: string };
export type SharedTransferRecord = HistoryTransaction & { tranTime?: string | number };
export type SharedTransferHistory = { history?: SharedTransferRecord[] | null; totalRecord?: number };

export type ShareNotiState = {
  accountList: PaymentAccount[];
  notiSharingData: ShareNotiOverview | null;
  notiSharingError: Failure | null;
  /** `data` is empty when nobody has the account. */
  notificationUserInfo: { data?: SubUser | null } | null;
  notificationUserInfoError: Failure | null;
  initNotificationSharing: ShareNotiAuthTransaction | null;
  initNotificationSharingError: Failure | null;
  completeNotificationSharing: object | null;
  completeNotificationSharingError: Failure | null;
  makeAuthTransaction: ShareNotiAuthTransaction | null;
  makeAuthTransactionError: Failure | null;
  updateNotificationSharing: object | null;
  updateNotificationSharingError: Failure | null;
  sharedTransferHistory: SharedTransferHistory | null;
};

const initial: ShareNotiState = {
  accountList: [],
  notiSharingData: null,
  notiSharingError: null,
  notificationUserInfo: null,
  notificationUserInfoError: null,
  initNotificationSharing: null,
  initNotificationSharingError: null,
  completeNotificationSharing: null,
  completeNotificationSharingError: null,
  makeAuthTransaction: null,
  makeAuthTransactionError: null,
  updateNotificationSharing: null,
  updateNotificationSharingError: null,
  sharedTransferHistory: null,
};

export const shareNoti = slice('shareNoti', initial, {
  getAccounts: {
    type: 'GET_ACCOUNT',
    request: 'accountList',
    flags: { body: CURRENT_ACCOUNTS },
    keeps: (_, action) => ({ accountList: listOf(action) }),
  },
  notificationSharing: {
    type: 'NOTIFICATION_SHARING',
    request: 'notificationSharing',
    keeps: 'notiSharingData',
    fails: 'notiSharingError',
  },
  notificationUserInformation: {
    type: 'NOTIFICATION_USER_INFO',
    request: 'notificationUserInformation',
    keeps: 'notificationUserInfo',
    fails: 'notificationUserInfoError',
  },
  initNotificationSharing: {
    type: 'INIT_NOTIFICATION_SHARING',
    request: 'initNotificationSharing',
    needs: 'securityType',
    keeps: 'initNotificationSharing',
    fails: 'initNotificationSharingError',
  },
  completeNotificationSharing: {
    type: 'COMPLETE_NOTIFICATION_SHARING',
    request: 'completeNotificationSharing',
    keeps: 'completeNotificationSharing',
    fails: 'completeNotificationSharingError',
  },
  makeAuthTransaction: {
    type: 'MAKE_AUTH_TRANSACTION',
    request: 'makeAuthTransaction',
    needs: 'securityType',
    keeps: 'makeAuthTransaction',
    fails: 'makeAuthTransactionError',
  },
  updateNotificationSharing: {
    type: 'UPDATE_NOTIFICATION_SHARING',
    request: 'updateNotificationSharing',
    keeps: 'updateNotificationSharing',
    fails: 'updateNotificationSharingError',
  },
  getSharedTransferHistory: {
    type: 'SHARED_TRANSFER_HISTORY',
    request: 'getSharedTransferHistory',
    keeps: 'sharedTransferHistory',
  },
  resetCreateNotiState: {
    type: 'RESET_CREATE_NOTI_STATE',
    clears: [
      'initNotificationSharing',
      'initNotificationSharingError',
      'completeNotificationSharing',
      'completeNotificationSharingError',
    ],
  },
  resetUpdateNotiState: {
    type: 'RESET_UPDATE_NOTIFICATION_SHARING',
    clears: ['updateNotificationSharing', 'updateNotificationSharingError'],
  },
});

type Fields = Record<string, string | number | undefined>;

/** The sharing service takes its requests as forms. */
const asForm =
  <Answer>(operation: () => ApiAction<Answer>) =>
  (fields: Fields = {}): ApiAction<Answer> => {
    const form = new FormData();
    for (const [name, value] of Object.entries(fields)) form.append(name, String(value ?? ''));
    const { type, meta } = operation();
    return { type, meta: { ...meta, type: 'form-data', body: form } };
  };

const { operations } = shareNoti;
export const shareNotiOperation = {
  ...operations,
  notificationSharing: asForm(operations.notificationSharing),
  notificationUserInformation: (subAcctNo: string) => operations.notificationUserInformation({ subAcctNo }),
  initNotificationSharing: asForm(operations.initNotificationSharing),
  completeNotificationSharing: asForm(operations.completeNotificationSharing),
  makeAuthTransaction: asForm(operations.makeAuthTransaction),
  updateNotificationSharing: asForm(operations.updateNotificationSharing),
  getSharedTransferHistory: asForm(operations.getSharedTransferHistory),
};

const formatInputText = common.formatInputTextIsAmount;
const same = (one: string, other: string) => one.toUpperCase() === other.toUpperCase();

export const shareNotiSelector = {
  formatInputText,
  getSelectTransText: (min?: string | null, max?: string | null) =>
    // An amount and its currency stay on one line.
    `${formatInputText(min)}\u00a0VND - ${formatInputText(max)}\u00a0VND`,
  checkExist: ({ accountNo }: ShareNotiEntry, no: string) => accountNo === no,
  checkEqual: (one: SubUser, other: SubUser) =>
    same(one.subAcctNo, other.subAcctNo) && same(one.subAcctName, other.subAcctName),
};
