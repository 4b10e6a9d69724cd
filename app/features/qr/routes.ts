import type { Routes } from '#/core/routes';
import type { DeliveryAddress } from './payment/addresses';
import type { ChallengedOrder, PreparedOrder, QrOrder, QrResultParams } from './payment/order';
import type { AccountQr, Challenge, LoanOffer, PaymentBasket } from './records';

type ScanQrScreenParams = {
  /** 0 scans, 1 makes a code of the customer's own, 2 reads a photo. */
  index?: number;
  /** Only this tab: the code at an ATM is wanted. */
  cashQr?: boolean;
  previousScreenName?: string;
};

export type QrRoutes = {
  ScanQrScreen: ScanQrScreenParams | undefined;
  GenerateQRSuccess: { data: AccountQr; onSwitchTransaction?: () => void };
  QrcodeExchange: { stringQR: string; inforPayment: PaymentBasket };
  QRCodeExchangeConfirm: PreparedOrder;
  QrcodeSelectDelivery: QrOrder;
  /** With `data` and its place in the list a saved address is changed. */
  QrcodeInputAddress: QrOrder & { data?: DeliveryAddress; itemEdit?: number };
  QrcodeSelectSalePoint: QrOrder;
  QrcodeVerify: ChallengedOrder;
  QRCodeVeifySoftOTP: PreparedOrder & { challenge: Challenge };
  QrcodeSuccess: QrResultParams;
  QrBondInfomation: undefined;
  /** `sent`: the bank is asked once more what it has made of the customer's answer, which was proved or not. */
  ConfirmLoanLdp: { dataInit: LoanOffer; sent?: 'proved' | 'unproved' };
  SuccessLoanLdp: { dataInit: LoanOffer; failed: boolean; reason?: string };
};

export const qrRoutes: Routes<QrRoutes> = {
  ScanQrScreen: { load: () => import('./screens/ScanQrScreen') },
  GenerateQRSuccess: { load: () => import('./screens/GenerateQRSuccess') },
  QrcodeExchange: { load: () => import('./screens/QrcodeExchange') },
  QRCodeExchangeConfirm: { load: () => import('./screens/QRCodeExchangeConfirm') },
  QrcodeSelectDelivery: { load: () => import('./screens/QrcodeSelectDelivery') },
  QrcodeInputAddress: { load: () => import('./screens/QrcodeInputAddress') },
  QrcodeSelectSalePoint: { load: () => import('./screens/QrcodeSelectSalePoint') },
  QrcodeVerify: { load: () => import('./screens/QrcodeVerify') },
  QRCodeVeifySoftOTP: { load: () => import('./screens/QRCodeVeifySoftOTP') },
  QrcodeSuccess: { load: () => import('./screens/QrcodeSuccess') },
  QrBondInfomation: { load: () => import('./screens/QrBondInfomation') },
  ConfirmLoanLdp: { load: () => import('./screens/ConfirmLoanLdp') },
  SuccessLoanLdp: { load: () => import('./screens/SuccessLoanLdp') },
};
