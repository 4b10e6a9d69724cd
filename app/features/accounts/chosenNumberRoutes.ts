import type { Routes } from '#/core/routes';
import type { Again } from '#/flows/verification/useNewCode';
import type {
  PerfectNumberOffer,
  PerfectNumberProduct,
  PerfectNumberSearchResult,
  PreparedNumber,
} from './state/accountBT';

export type ChosenNumberRoutes = {
  AccountPerfectNumber: undefined;
  ListAccountPerfectNumber: { lastNumber: string; branchNo: string; response: PerfectNumberSearchResult };
  InforAccountPerfect: {
    listProduct?: PerfectNumberProduct[] | null;
    currentItem: PerfectNumberOffer;
    vat: string | number;
    /** Of the branch. */
    firstNumber: string;
    lastNumber: string;
  };
  AccountPerfectVerify: { prepareData: PreparedNumber; again: Again<PreparedNumber['data']>; accountNumber: string };
  RegisterAccPerfectSuccess: { tranSn?: string; accountNumber: string };

  /** For newcomers, whose first account it is. */
  AboutAccountBT: undefined;
  ListAccountBT: { lastNumber: string; branchNo: string; response: PerfectNumberSearchResult };
};

const digits = () => import('./screens/AccountPerfectNumber');
const offers = () => import('./screens/ListAccountPerfectNumber');

/** An account whose number the customer picks. */
export const chosenNumberRoutes: Routes<ChosenNumberRoutes> = {
  AccountPerfectNumber: { load: digits },
  ListAccountPerfectNumber: { load: offers },
  InforAccountPerfect: { load: () => import('./screens/InforAccountPerfect') },
  AccountPerfectVerify: { load: () => import('./screens/AccountPerfectVerify') },
  RegisterAccPerfectSuccess: { load: () => import('./screens/RegisterAccPerfectSuccess') },

  AboutAccountBT: { load: digits, open: true },
  ListAccountBT: { load: offers, open: true },
};
