import type { Routes } from '#/core/routes';
import type { PaymentAccount } from '#/features/accounts/state/records';
import type { Again } from '#/flows/verification/useNewCode';
import type { CardItem, CashVoucher, PreparedCash } from '../records';
import type { CashCodeChallenge, CashCodeRecord, NewCashCode } from './state';

export type CashRoutes = {
  ListCashScreen: undefined;
  ManagerListCashByCode: undefined;
  DetailCashByCode: { item: CashCodeRecord };
  CBCShowCodeSoft: { tokenResponse: CashCodeChallenge; item: CashCodeRecord };
  CreateCashByCode: undefined;
  ConfirmCreateCashByCode: {
    accountSelect: PaymentAccount;
    amount: number;
    phoneNumber: string;
    amountText: string;
  };
  CBCSoftTokenScreen: NewCashCode & { tokenResponse: CashCodeChallenge; cif: string; alias: string };
  /** Without an answer of the bank nobody knows yet whether there is a code. */
  CreateSuccessCashByCode: NewCashCode & { dateTo?: string; cashCode?: string };
  CreateFailCashByCode: { /** The bank's reason. */ message?: string } | undefined;
  FilterCashByCode: undefined;
  FilterResultCashByCode: { lstSearch: readonly CashCodeRecord[] };
  TutorialCashByCode: undefined;
  CashQrTutorial: undefined;
  /** `qrCode` is what the ATM has shown. */
  CashByQr: { qrCode: string };
  CashByQRConfirm: { account: PaymentAccount; card: CardItem; amount: number; qrCode: string; voucher?: CashVoucher };
  CashByQRVerify: {
    prepareTransaction: PreparedCash;
    again: Again<PreparedCash>;
    account: PaymentAccount;
    amount: number;
    limitFee: number;
    voucher?: CashVoucher;
  };
  /** Without an answer of the bank nobody knows yet whether there is a code. */
  CashByQRSuccess: {
    account: string;
    amount: number;
    limitFee: number;
    cashCode?: string;
    voucher?: number;
  };
};

export const cashRoutes: Routes<CashRoutes> = {
  ListCashScreen: { load: () => import('./screens/ListCashScreen') },
  ManagerListCashByCode: { load: () => import('./screens/ManagerListCashByCode') },
  DetailCashByCode: { load: () => import('./screens/DetailCashByCode') },
  CBCShowCodeSoft: { load: () => import('./screens/CBCShowCodeSoft') },
  CreateCashByCode: { load: () => import('./screens/CreateCashByCode') },
  ConfirmCreateCashByCode: { load: () => import('./screens/ConfirmCreateCashByCode') },
  CBCSoftTokenScreen: { load: () => import('./screens/CBCSoftTokenScreen') },
  CreateSuccessCashByCode: { load: () => import('./screens/CreateSuccessCashByCode') },
  CreateFailCashByCode: { load: () => import('./screens/CreateFailCashByCode') },
  FilterCashByCode: { load: () => import('./screens/FilterCashByCode') },
  FilterResultCashByCode: { load: () => import('./screens/FilterResultCashByCode') },
  TutorialCashByCode: { load: () => import('./screens/TutorialCashByCode') },
  CashQrTutorial: { load: () => import('./screens/CashQrTutorial') },
  CashByQr: { load: () => import('./screens/CashByQr') },
  CashByQRConfirm: { load: () => import('./screens/CashByQRConfirm') },
  CashByQRVerify: { load: () => import('./screens/CashByQRVerify') },
  CashByQRSuccess: { load: () => import('./screens/CashByQRSuccess'), outlivesLock: true },
};
