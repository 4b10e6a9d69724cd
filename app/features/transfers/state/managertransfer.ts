import type { AnyAction, Body } from '#/core/api/types';
import { slice } from '#/core/slice';
import type { Beneficiary, BeneficiaryKind } from '../records';

/** A transfer that the bank will carry out later, and again. */
export type ManagedTransferItem = {
  tranSn: string;
  /** "H" a scheduled transfer, "OV" a savings transfer. */
  hisType: string;
  /** The larger, the newer. */
  createTime: number;
  pCreateTime?: string;
  pCreateDate?: string;
  beneficiaryName?: string;
  beneficiaryAccountNo?: string;
  /** Only of another bank. */
  beneficiaryBankName?: string;
  rolloutAccountName?: string;
  rolloutAccountNo?: string;
  amount?: number | string;
  detailScheduleFrom?: string;
  detailScheduleEnd?: string;
  detailScheduleType?: string;
};

export type ManagedTransferState = {
  listHistory: ManagedTransferItem[];
  deleteHistoryComplete: object | null;
  deleteHistoryError: unknown;
  beneficiaryN: Beneficiary[];
  beneficiaryS: Beneficiary[];
  beneficiaryY: Beneficiary[];
  addBenefit: unknown;
  addBenefitEror: unknown;
  /** `benefId` of the entry deleted last. */
  deleteBenefit: string | null;
  /** `accName` is whose the account is, where the bank can tell. */
  verifyAddBenefit: { tokenTransaction?: string; accName?: string } | null;
  verifyAddBenefitError: unknown;
  addNewBenefit: boolean | null;
  addNewBenefitEror: unknown;
};

const initial: ManagedTransferState = {
  listHistory: [],
  deleteHistoryComplete: null,
  deleteHistoryError: null,
  beneficiaryN: [],
  beneficiaryS: [],
  beneficiaryY: [],
  addBenefit: null,
  addBenefitEror: null,
  deleteBenefit: null,
  verifyAddBenefit: null,
  verifyAddBenefitError: null,
  addNewBenefit: null,
  addNewBenefitEror: null,
};

const sent = ({ meta }: AnyAction) => (meta?.body ?? {}) as Body;
const contains = (text = '', query = '') => text.toLowerCase().includes(query.toLowerCase());

export const managertransfer = slice('managertransfer', initial, {
  getHistoryTransfer: {
    type: 'GET_HISTORY',
    request: 'historyLoadHistory',
    keeps: (_, { payload }) => ({ listHistory: (payload as ManagedTransferItem[] | null) ?? [] }),
  },
  deleteHistoryTransfer: {
    type: 'DELETE_HISTORY',
    request: 'historyDeleteHistory',
    keeps: ({ listHistory }, action) => ({
      deleteHistoryComplete: {},
      listHistory: listHistory.filter(({ tranSn }) => tranSn !== sent(action).tranSn),
    }),
    fails: 'deleteHistoryError',
  },
  getBeneficiary: {
    type: 'GET_BENEFICIARY',
    request: 'getBeneficiary',
    keeps: (_, action) => {
      const kind = sent(action).transType;
      const list = (action.payload as Beneficiary[] | null) ?? [];
      return { [`beneficiary${kind === 'S' || kind === 'Y' ? kind : 'N'}`]: list };
    },
  },
  addBenefit: {
    type: 'SAVE_BENEFICIARY',
    request: 'transferAddAlias',
    keeps: 'addBenefit',
    fails: 'addBenefitEror',
  },
  validateAddNewBenefit: {
    type: 'VERIFY_ADD_BENEFICIARY',
    request: 'beneficiaryValidateBeneficiary',
    keeps: 'verifyAddBenefit',
    handsProofOn: true,
    fails: 'verifyAddBenefitError',
  },
  addNewBenefit: {
    type: 'ADD_BENEFICIARY',
    request: 'beneficiaryInsertUpdateBeneficiary',
    keeps: () => ({ addNewBenefit: true }),
    fails: 'addNewBenefitEror',
  },
  deleteBenefit: {
    type: 'DELETE_BENEFICIARY',
    request: 'beneficiaryDeleteBeneficiary',
    keeps: (_, action) => ({ deleteBenefit: String(sent(action).benefId) }),
  },
  reset: { type: 'RESET', takes: () => initial },
});

export const historyTransferOperations = {
  ...managertransfer.operations,
  /** Only what the customer has saved; accounts of their own and recent receivers stay out. */
  getBeneficiary: (transType: BeneficiaryKind, smlType = '') =>
    managertransfer.operations.getBeneficiary({ transType, smlType, type: 'Y' }),
};

export const historyTransferSelectors = {
  filterBenefits: (query: string | undefined, list?: readonly Beneficiary[] | null): Beneficiary[] =>
    Array.isArray(list)
      ? list.filter(
          ({ beneficiaryAlias, beneficiaryAccountNo }: Beneficiary) =>
            contains(beneficiaryAlias, query) || contains(beneficiaryAccountNo, query),
        )
      : [],
};
