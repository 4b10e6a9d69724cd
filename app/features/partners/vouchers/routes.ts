import type { Routes } from '#/core/routes';
import type { PaymentVoucher, SentCashback } from './records';

export type EvoucherSelectScreenParams = {
  /** What is to be paid. */
  transferAmount: number | string;
  /** Names the vouchers that are good for it. */
  services?: string;
  /** The voucher that the form holds; pressing it takes it off. */
  eVoucher?: PaymentVoucher;
  onVoucherCallback: (voucher?: PaymentVoucher) => void;
};

export type VoucherRoutes = {
  /** Without params it is the customer's wallet; a VietQR transfer has a voucher chosen there. */
  ListEVoucherScreen:
    | {
        isVietQR?: boolean;
        /** Digits, as the form holds them. */
        transferAmount?: string;
        fromAcc?: string;
        benefitSelected?: { beneficiaryAccountNo?: string; beneficiaryBankId?: string } | null;
        /** Within the bank. */
        isInternal?: boolean;
        onVoucherCallback?: (voucher: PaymentVoucher) => void;
      }
    | undefined;
  ExchangeVoucherScreen: {
    voucherItem: Pick<SentCashback, 'eventName' | 'amount' | 'expireTime' | 'voucherName' | 'fromGl'>;
  };
  EvoucherSelectScreen: EvoucherSelectScreenParams;
};

export const voucherRoutes: Routes<VoucherRoutes> = {
  ListEVoucherScreen: { load: () => import('./screens/ListEVoucherScreen') },
  ExchangeVoucherScreen: { load: () => import('./screens/ExchangeVoucherScreen') },
  EvoucherSelectScreen: { load: () => import('./screens/EvoucherSelectScreen') },
};
