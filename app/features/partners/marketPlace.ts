import type { ApiAction, Body } from '#/core/api/types';
import { resourceHttp } from '#/core/house';
import type { PaymentAccount } from '#/features/accounts/state/records';

type Id = 'marketPlacePartnerInfo' | 'marketPlacePrepare' | 'marketPlaceComplete';

/** The market place keeps nothing in the store: whoever asks uses the answer. */
const request =
  <Answer>(name: string, id: Id, needs?: keyof Answer & string) =>
  (body: Body): ApiAction<Answer | null> => ({
    type: `marketPlace/${name}`,
    meta: { ...resourceHttp[id], isParams: true, needs, body },
  });

/** An order as the partner wrote it into its link. What else it holds travels on to the bank. */
export type MarketPlacePaymentInfo = {
  billId: string;
  amount: number;
  categoryCode: string;
  categoryName: string;
  serviceCode: string;
  serviceName: string;
  content?: string;
  [more: string]: unknown;
};

/** The order as the bank understood it: this is what is paid. */
type Preview = Pick<MarketPlacePaymentInfo, 'billId' | 'amount' | 'categoryName' | 'serviceName'> & { remark?: string };

export type MarketPlacePrepareResult = {
  isFaceNotRegistered?: boolean;
  invalidAuthMethod?: boolean;
  authVerificationId: string;
  tokenTransaction: string;
  preview: Preview;
};

export type MarketPlacePaymentResult = {
  paymentAmount: number;
  billId: string;
  serviceName: string;
  categoryName: string;
  transDate?: string;
};

/** The customer's accounts that an order can be paid from. */
export const getPayingAccounts = (): ApiAction<PaymentAccount[] | null> => ({
  type: 'marketPlace/GET_ACCOUNT',
  meta: { ...resourceHttp.accountList, body: { acctType: "'CA'", status: "'ACTV'", currencyCode: 'VND' } },
});

/** The answer is the address of the partner's page. */
export const marketPlacePartnerInfo = request<string>('MARKET_PLACE_PARTNER_INFO', 'marketPlacePartnerInfo');
export const marketPlacePrepare = request<MarketPlacePrepareResult>(
  'MARKET_PLACE_PREPARE',
  'marketPlacePrepare',
  'preview',
);
export const marketPlaceComplete = request<MarketPlacePaymentResult>('MARKET_PLACE_COMPLETE', 'marketPlaceComplete');
