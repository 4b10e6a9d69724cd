import type { Routes } from '#/core/routes';
import type { PaymentAccount, Prepared } from '#/features/accounts/state/records';
import type { Again } from '#/flows/verification/useNewCode';
import type { CreditItem } from './card';
import type { Method } from './codes/limits';
import type { PrivilegeKind } from './codes/privileges';
import type { LimitChange, LimitChannel } from './limits';
import type { Repayment, RepaymentResult } from './repayment';

/** The bank's own word on what has to be proved for this one change. */
type Proved = { verifyCard: Prepared };

/** What only the customer may read, and only after a proof: it is shown and kept nowhere. */
export type SecretCardData = { cardNumber?: string; cvv?: string };

type CreditScreenParams = {
  /** Opens the page of `itemCard` at once. */
  isSwitch?: boolean;
  itemCard?: CreditItem;
  /** The way back leads home: the account or card has only just been opened. */
  fromOpenAccount?: boolean;
  previousScreenName?: string;
};

export type CardsRoutes = {
  CreditScreen: CreditScreenParams | undefined;
  CreditAcountScreen: { creditItem: CreditItem; fromOpenAccount?: boolean };
  /** Without a card of the customer's own it asks for the number of another one. */
  CardService: { creditItem?: CreditItem } | undefined;
  AccountOTPScreen: Repayment & { cardPrePayApi: Prepared; again: Again<Prepared> };
  CardPaymentSuccess: RepaymentResult;
  SettingCard: { creditItem: CreditItem };
  AutoDeduction: { creditItem: CreditItem };
  CreateCardPinScreen: { creditItem: CreditItem };
  /** A PIN is changed by choosing a new one. */
  CardPINChangeScreen: { creditItem: CreditItem };
  /** The PIN travels sealed. */
  VerifyCreatePinCard: Proved & { creditItem: CreditItem; newPin: string };
  WorldEliteCardCashBackScreen: { creditItem: CreditItem };
  WorldEliteCardPrivilegeScreen: { creditItem: CreditItem };
  WorldElitePrivilegeSummaryScreen: undefined;
  /** With what the bank has told of this kind; without a kind, of all the others. */
  ShowPrivilegeCardScreen: { type?: PrivilegeKind; data?: unknown } | undefined;
  LimitAndTransactionV2Screen: { creditItem: CreditItem };
  TransactionDetailScreen: { cardInfo: CreditItem; fieldItem: LimitChannel };
  /** The same for the bank's older card service, which knows no limits for single uses. */
  LimitAndTransactionScreen: { creditItem: CreditItem };
  VerifySettingCardLimmit: Proved & { creditItem: CreditItem; settingCard: { key: Method; value: 'ON' | 'OFF' } };
  VerifyLimit: Proved & {
    cardInfo: CreditItem;
    change: LimitChange;
    /** A switch of the overview; a form is left once its change is done. */
    isJustToggle: boolean;
    /** Begins the same change anew, with a proof of its own. */
    again: () => void;
  };
  ActiveOTPScreen: Proved & { creditItem: CreditItem };
  LockCardOTPScreen: Proved & { creditItem: CreditItem; again: Again<Prepared>; status?: string; reason?: string };
  VerifyViewCard: Proved &
    (
      | { isAccount: true; dataInfoCard: CreditItem; accountCache: PaymentAccount }
      | { isAccount?: undefined; creditItem: CreditItem; onSeen: (infoCard: SecretCardData) => void }
    );
  /** The screen takes what is secret out of its params as soon as it shows it. */
  ViewDetailCard: { data: CreditItem; infoCard?: SecretCardData };
};

export const cardsRoutes: Routes<CardsRoutes> = {
  CreditScreen: { load: () => import('./screens/CreditScreen') },
  CreditAcountScreen: { load: () => import('./screens/CreditAcountScreen') },
  CardService: { load: () => import('./screens/CardService') },
  AccountOTPScreen: { load: () => import('./screens/AccountOTPScreen') },
  CardPaymentSuccess: { load: () => import('./screens/CardPaymentSuccess') },
  SettingCard: { load: () => import('./screens/SettingCard') },
  AutoDeduction: { load: () => import('./screens/AutoDeduction') },
  CreateCardPinScreen: { load: () => import('./screens/CreateCardPinScreen') },
  CardPINChangeScreen: { load: () => import('./screens/CreateCardPinScreen') },
  VerifyCreatePinCard: { load: () => import('./screens/VerifyCreatePinCard') },
  WorldEliteCardCashBackScreen: { load: () => import('./screens/WorldEliteCardCashBackScreen') },
  WorldEliteCardPrivilegeScreen: { load: () => import('./screens/WorldEliteCardPrivilegeScreen') },
  WorldElitePrivilegeSummaryScreen: { load: () => import('./screens/WorldElitePrivilegeSummaryScreen') },
  ShowPrivilegeCardScreen: { load: () => import('./screens/ShowPrivilegeCardScreen') },
  LimitAndTransactionV2Screen: { load: () => import('./screens/LimitAndTransactionV2Screen') },
  TransactionDetailScreen: { load: () => import('./screens/TransactionDetailScreen') },
  LimitAndTransactionScreen: { load: () => import('./screens/LimitAndTransactionScreen') },
  VerifySettingCardLimmit: { load: () => import('./screens/VerifySettingCardLimmit') },
  VerifyLimit: { load: () => import('./screens/VerifyLimit') },
  ActiveOTPScreen: { load: () => import('./screens/ActiveOTPScreen') },
  LockCardOTPScreen: { load: () => import('./screens/LockCardOTPScreen') },
  VerifyViewCard: { load: () => import('./screens/VerifyViewCard') },
  ViewDetailCard: { load: () => import('./screens/ViewDetailCard') },
};
