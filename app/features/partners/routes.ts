import type { Routes } from '#/core/routes';
import type { PaymentAccount } from '#/features/accounts/state/records';
import type { PaymentVoucher } from '#/features/partners/vouchers/records';
import type { MarketPlacePaymentInfo, MarketPlacePaymentResult, MarketPlacePrepareResult } from './marketPlace';

/** `partnerInfo` is the page's address; `goHome` says that closing it leads to the main screen. */
export type MarketPlacePartnerScreenParams = { partnerInfo: string; appName?: string; goHome?: boolean };

/** `marketplaceParams` is the partner's link, with its signature, as it stood. */
export type MarketPlaceInfoScreenParams = {
  paymentInfo: MarketPlacePaymentInfo;
  marketplaceParams?: Record<string, string>;
};

export type MarketPlaceConfirmScreenParams = {
  prepareInfo: MarketPlacePrepareResult;
  accInfo: PaymentAccount;
  eVoucher?: PaymentVoucher;
};

/** Without a payment it was refused; `reason` is what the bank has said to that. */
export type MarketPlaceResultScreenParams = { paymentInfo?: MarketPlacePaymentResult; reason?: string };

export type PartnersRoutes = {
  MarketPlacePartnerScreen: MarketPlacePartnerScreenParams;
  MarketPlaceInfoScreen: MarketPlaceInfoScreenParams;
  MarketPlaceConfirmScreen: MarketPlaceConfirmScreenParams;
  MarketPlaceResultScreen: MarketPlaceResultScreenParams | undefined;
};

export const partnersRoutes: Routes<PartnersRoutes> = {
  MarketPlacePartnerScreen: { load: () => import('./screens/MarketPlacePartnerScreen') },
  MarketPlaceInfoScreen: { load: () => import('./screens/MarketPlaceInfoScreen') },
  MarketPlaceConfirmScreen: { load: () => import('./screens/MarketPlaceConfirmScreen') },
  MarketPlaceResultScreen: { load: () => import('./screens/MarketPlaceResultScreen') },
};
