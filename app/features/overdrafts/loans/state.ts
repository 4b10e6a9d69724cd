import { slice } from '#/core/slice';
import type { OverdraftCompleteBody, VerifyChallenge } from '../state/records';

/** A contract that waits for the employee's agreement, and the day until which money can be had under it. */
export type AvailableContract = { acfDisbursement: string; withdrawalExpiredDate?: string };

export type LoanContractInit = {
  /** The contract as HTML. */
  templateContent?: string;
  creditContractNumber: string;
  acfProductCode: string;
  loanTermUrl?: string;
};

/** Percent a year. */
export type LoanRate = { title: string; value: number | string };

export type LoanCreditContract = {
  creditContractNumber: string;
  /** Whole dong. */
  availableCreditLimit?: number | string;
  disbursementDate?: string;
  paymentDueDate?: string;
  rates?: LoanRate[];
};

export type LoanSuggestInit = { loanContracts?: LoanCreditContract[] };

export type LoanSuggestBody = {
  creditContractNumber: string;
  disbursedAmount: string;
  /** "N" for the rate without preference. */
  rateTitle: 'Y' | 'N';
  rateValue: LoanRate['value'];
};

export type LoanSuggestResult = {
  accNo?: string;
  loanAmount?: number;
  /** Months. */
  loanTime?: number;
  loanReleaseDay?: string;
  loanExpireDay?: string;
  rate?: number | string;
  payMethod?: string;
};

type Proof = Omit<OverdraftCompleteBody, 'saleCode'>;
export type ContractConfirmBody = Proof & Pick<LoanContractInit, 'creditContractNumber' | 'acfProductCode'>;

const initial = {
  checkContractComplete: null as unknown,
  checkContractError: null as unknown,
  initContractComplete: null as LoanContractInit | null,
  initContractError: null as unknown,
  prepareContractComplete: null as VerifyChallenge | null,
  prepareContractError: null as unknown,
  completeContractData: null as true | null,
  completeContractError: null as unknown,
  initSuggestComplete: null as LoanSuggestInit | null,
  initSuggestError: null as unknown,
  prepareSuggestComplete: null as VerifyChallenge | null,
  prepareSuggestError: null as unknown,
  completeSuggestData: null as LoanSuggestResult | null,
  completeSuggestError: null as unknown,
  availableContractComplete: null as AvailableContract[] | null,
  availableContractError: null as unknown,
};

export const loanStaff = slice('loanstaff', initial, {
  checkContact: {
    type: 'CHECK_CONTRACT',
    request: 'checkContract',
    keeps: 'checkContractComplete',
    fails: 'checkContractError',
  },
  confirmContractInit: {
    type: 'INIT_CONTRACT',
    request: 'confirmContractInit',
    keeps: 'initContractComplete',
    fails: 'initContractError',
  },
  confirmContractPrepare: {
    type: 'PREPARE_CONTRACT',
    request: 'confirmContractPrepare',
    needs: 'tokenTransaction',
    keeps: 'prepareContractComplete',
    fails: 'prepareContractError',
  },
  confirmContractComplete: {
    type: 'CONFIRM_CONTRACT',
    request: 'confirmContractComplete',
    keeps: () => ({ completeContractData: true }),
    fails: 'completeContractError',
  },
  loanSuggestInit: {
    type: 'SUGGEST_INIT',
    request: 'loanSuggestInit',
    keeps: 'initSuggestComplete',
    fails: 'initSuggestError',
  },
  loanSuggestPrepare: {
    type: 'SUGGEST_PREPARE',
    request: 'loanSuggestPrepare',
    needs: 'tokenTransaction',
    keeps: 'prepareSuggestComplete',
    fails: 'prepareSuggestError',
  },
  loanSuggestComplete: {
    type: 'SUGGEST_COMPLETE',
    request: 'loanSuggestComplete',
    keeps: 'completeSuggestData',
    fails: 'completeSuggestError',
  },
  getAvailableContract: {
    type: 'GET_AVAILABLE_CONTRACT',
    request: 'getAvailableContract',
    keeps: 'availableContractComplete',
    fails: 'availableContractError',
  },
  reset: { type: 'RESET_LOAN', takes: () => initial },
});

const { operations } = loanStaff;
export const loanStaffOperations = {
  ...operations,
  checkContact: (body: { acfProductCode: string }) => operations.checkContact(body),
  confirmContractInit: (body: { acfProductCode: string }) => operations.confirmContractInit(body),
  confirmContractComplete: (body: ContractConfirmBody) => operations.confirmContractComplete(body),
  loanSuggestPrepare: (body: LoanSuggestBody) => operations.loanSuggestPrepare(body),
  loanSuggestComplete: (body: Proof & LoanSuggestBody) => operations.loanSuggestComplete(body),
};
