import type { SuccessParams } from '#/components/results/Success';
import type { Routes } from '#/core/routes';
import type { VerifyChallenge } from '../state/records';
import type { LoanContractInit, LoanSuggestBody, LoanSuggestResult } from './state';

export type LoansRoutes = {
  LoanStaffScreen: undefined;
  LoanStaffListContactScreen: undefined;
  /** `acf` is the product code that the bank has said may be confirmed. */
  LoanStaffContract: { acf: string };
  LoanStaffContractVerify: Pick<LoanContractInit, 'creditContractNumber' | 'acfProductCode'> & {
    challenge: VerifyChallenge;
  };
  LoanStaffContractSuccess: SuccessParams;
  LoanStaffSuggest: undefined;
  LoanStaffSuggestVerify: LoanSuggestBody & { challenge: VerifyChallenge };
  LoanStaffSuggestSuccess: SuccessParams & { completeSuggestData?: LoanSuggestResult };
};

export const loansRoutes: Routes<LoansRoutes> = {
  LoanStaffScreen: { load: () => import('./screens/LoanStaffScreen') },
  LoanStaffListContactScreen: { load: () => import('./screens/LoanStaffListContactScreen') },
  LoanStaffContract: { load: () => import('./screens/LoanStaffContract') },
  LoanStaffContractVerify: { load: () => import('./screens/LoanStaffContractVerify') },
  LoanStaffContractSuccess: { load: () => import('./screens/LoanStaffContractSuccess') },
  LoanStaffSuggest: { load: () => import('./screens/LoanStaffSuggest') },
  LoanStaffSuggestVerify: { load: () => import('./screens/LoanStaffSuggestVerify') },
  LoanStaffSuggestSuccess: { load: () => import('./screens/LoanStaffSuggestSuccess') },
};
