import type { Routes } from '#/core/routes';
import type { PaymentAccount } from '#/features/accounts/state/records';
import type { ProductType } from './codes';
import type {
  BirthData,
  Officer,
  PaymentCode,
  PremiumNumberRecord,
  PreparedPayment,
  Profile,
  SuggestedPattern,
} from './records';
import type { QuillaProductCard } from './rules';

/** Which way a birthday is read first. */
type Reading = { interpretationType?: number | string };

/** Where a number was found, so that the customer can look for another one there. */
export type FoundBy = {
  accType?: ProductType;
  /** The pattern that was in view. */
  defaultPageIndex?: number;
  suggestPattern?: readonly SuggestedPattern[];
  /** The lucky numbers, joined by commas. */
  luckNums?: string;
  /** What the numbers were found from, for the bank's own records. */
  interpretation?: string;
};

type Chosen = FoundBy & {
  accInfo: PremiumNumberRecord;
  productType?: ProductType;
  isRepayment?: boolean;
  /** Loads the numbers of the list underneath again. */
  handleGetListHoros?: () => void;
};

export type PaymentOrder = {
  accInfo: PremiumNumberRecord;
  /** Pays at once; without one anybody can, by code. */
  isAccountPayment: boolean;
  selectedAccount?: PaymentAccount;
  verifyOfficerId?: Officer;
  isBirthAccount?: boolean;
  prepared: PreparedPayment;
};

type Numbers = FoundBy & { accountList?: readonly PremiumNumberRecord[] };
type Digits = { accType?: ProductType; searchKey: string };
type Birthday = { quillaInit?: Profile; isEkyc?: boolean; isNormalPayment?: boolean };

export type PremiumNumbersRoutes = {
  QuillaCategoriesScreen: undefined;
  QuillaTNCScreen: QuillaProductCard & Reading;

  QuillaAccListScreen: { accType?: ProductType } | undefined;
  QuillaAccListSearchScreen: Digits;
  QuillaConfirmInfoScreen: Reading;
  FengshuiAccListScreen: BirthData & Reading;
  FengshuiAccListSearchScreen: Numbers;
  QuillaBirthDateAccountScreen: Birthday;

  QuillaPaymentScreen: Chosen & { isBirthAccount?: boolean };
  QuillaPaymentVerify: PaymentOrder;
  QuillaPaymentSuccess: { accInfo: PremiumNumberRecord };
  QuillaPaymentResult: {
    accInfo: PremiumNumberRecord;
    resultType: string;
    /** The bank's own words. */
    reason?: string;
    dataError?: { expireTime?: string };
  };
  QuillaPaymentQRResult: {
    accInfo: PremiumNumberRecord;
    quillaGenerateQRComplete?: PaymentCode;
    quillaGenerateQRError?: { expireTime?: string };
  };
  /** `backScreenName`: where its back arrow leads. `kind`: what shows first in place of the numbers to pay. */
  QuillaManagementScreen: { backScreenName?: 'QuillaCategoriesScreen'; kind?: 'SUCCESS' } | undefined;
  QuillaDetailScreen: { accInfo: Pick<PremiumNumberRecord, 'accountNo' | 'imageUrl'> };

  NtbQuillaSelectNumAcctInputScreen: undefined;
  NtbQuillaSelectNumAcctSearchScreen: Digits;
  NtbQuillaFengShuiInfoInputScreen: Reading;
  NtbQuillaFengShuiListAccountScreen: BirthData & Reading;
  NtbQuillaFengShuiListAccountSearchScreen: Numbers;
  NtbQuillaInfoPaymentScreen: Chosen;
  NtbQuillaPaymentResultScreen: {
    accInfo: PremiumNumberRecord;
    quillaGenQrCompleted?: PaymentCode;
    quillaGenQrError?: { expireTime?: string };
  };
  QuillaAccByBirthDayScreen: Birthday;
};

const digits = () => import('./screens/ChosenDigits');
const search = () => import('./screens/ChosenDigitsSearch');
const birthData = () => import('./screens/BirthDataEntry');
const readings = () => import('./screens/BirthReadings');
const readingSearch = () => import('./screens/BirthNumberSearch');

export const premiumNumbersRoutes: Routes<PremiumNumbersRoutes> = {
  QuillaCategoriesScreen: { load: () => import('./screens/QuillaCategoriesScreen') },
  QuillaTNCScreen: { load: () => import('./screens/QuillaTNCScreen') },

  QuillaAccListScreen: { load: digits },
  QuillaAccListSearchScreen: { load: search },
  QuillaConfirmInfoScreen: { load: birthData },
  FengshuiAccListScreen: { load: readings },
  FengshuiAccListSearchScreen: { load: readingSearch },
  QuillaBirthDateAccountScreen: { load: () => import('./screens/QuillaBirthDateAccountScreen') },

  QuillaPaymentScreen: { load: () => import('./screens/QuillaPaymentScreen') },
  QuillaPaymentVerify: { load: () => import('./screens/QuillaPaymentVerify') },
  QuillaPaymentSuccess: { load: () => import('./screens/QuillaPaymentSuccess') },
  QuillaPaymentResult: { load: () => import('./screens/QuillaPaymentResult') },
  QuillaPaymentQRResult: { load: () => import('./screens/QuillaPaymentQRResult') },
  QuillaManagementScreen: { load: () => import('./screens/QuillaManagementScreen') },
  QuillaDetailScreen: { load: () => import('./screens/QuillaDetailScreen') },

  // The same for whoever is opening a first account.
  NtbQuillaSelectNumAcctInputScreen: { load: digits },
  NtbQuillaSelectNumAcctSearchScreen: { load: search },
  NtbQuillaFengShuiInfoInputScreen: { load: birthData },
  NtbQuillaFengShuiListAccountScreen: { load: readings },
  NtbQuillaFengShuiListAccountSearchScreen: { load: readingSearch },
  NtbQuillaInfoPaymentScreen: { load: () => import('./screens/NtbQuillaInfoPaymentScreen') },
  NtbQuillaPaymentResultScreen: { load: () => import('./screens/NtbQuillaPaymentResultScreen') },
  QuillaAccByBirthDayScreen: { load: () => import('./screens/QuillaAccByBirthDayScreen') },
};
