import type { ScreenName } from '#/analytics/screenViews';
import type { SuccessParams } from '#/components/results/Success';
import type { TextKey } from '#/core/translator';
import type { PaymentVoucher } from '#/features/partners/vouchers/records';
import type { BillOrder } from './catalogue/proof/roads';
import type {
  AutoBillSchedule,
  BillItem,
  BillPaymentCompleteResult,
  PaymentOrder,
  RecentBillEntry,
  ServiceItem,
} from './records';

export type BillPaymentInfoScreenParams = {
  title?: string;
  categoryCode?: string;
  /** A bill to pay again: its supplier and code stay as they are. */
  dataBill?: RecentBillEntry;
};
export type MobilePaymentInfoScreenParams = BillPaymentInfoScreenParams & { fromHistory?: boolean };

export type CatalogueFormParams = {
  title?: string;
  categoryCode?: string;
  /** The suppliers to choose from; without them those of the category. */
  serviceList?: ServiceItem[];
  selectedService?: ServiceItem;
  contractNo?: string;
  groupType?: string;
  serviceTypeCode?: string;
  previousScreenName?: ScreenName;
};

export type CatalogueConfirmParams = Pick<BillPaymentConfirmParams, 'fromAcc' | 'fromAccName' | 'availableBalance'> & {
  /** What is paid, on its way to the proof and the result. */
  sendOTPData: BillOrder;
};

export type BillPaymentConfirmParams = PaymentOrder & {
  /** What pays, as the form showed it. */
  fromAcc: string;
  fromAccName?: string;
  availableBalance?: number;
  titleServices: string;
  eVoucher?: PaymentVoucher;
  billList: BillItem[];
  categoryCode: string;
};

export type BillPaymentSuccessParams = Pick<
  BillPaymentConfirmParams,
  'titleServices' | 'categoryCode' | 'isAutoBilling'
> & { receipt: BillPaymentCompleteResult };

export type AutoListParams = {
  title_topBar: TextKey;
  title_history: TextKey;
  /** Bills, or top-ups with toll accounts. */
  type_screen: 'BP' | 'RG';
};
export type AutoDetailParams = AutoListParams & { items: AutoBillSchedule };

export type SuccessScreenParams = SuccessParams & {
  amount?: number | string;
  /** Customer code, phone or card number, and what kind of them it is. */
  customerInfo?: string;
  typeService?: string;
  /** The same in words, which win. */
  codeName?: string;
  titleServices?: string;
  textButton?: string;
  disableLeftIcon?: boolean;
  content?: string;
  messReward?: string | { wordMessage?: string };
  /** With it the receipt can be sent by e-mail: of a bill, or of a top-up. */
  typeModule?: 'BP' | 'RG';
  tokenTransaction?: string;
};
