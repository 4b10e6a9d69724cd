import type { Body } from '#/core/api/types';
import type { Routes } from '#/core/routes';
import type { HistoryTransaction, InvestigationReason } from '#/features/accounts/state/records';
import type { SupportMessage, SupportRequest } from './state/records';

/** A transaction on its way to a request; `hideWarning` leaves out the advice to lock the card. */
export type Questioned = HistoryTransaction & { hideWarning?: boolean };

/** A transaction, and the reasons that the bank names for questioning it. */
type Investigation = { exchange: Questioned; reasons: readonly InvestigationReason[] };

export type CreatedRequest = SupportRequest & { receptionDate?: string; subcategory?: string };

export type SupportRoutes = {
  MessageScreen: { workOrderCode?: string; isHidenPopup?: boolean; [more: string]: unknown } | undefined;
  MessageDetail: { notification?: SupportRequest | SupportMessage } | undefined;
  InvestigateInboxScreen: undefined;
  SendComment: undefined;
  CreateRequestScreen: undefined;
  /** The older form with a catalogue of its own. Nothing in the app leads here; the bank still takes such requests. */
  InvestigateScreen: { exchange: HistoryTransaction };
  OptransWarningInvestScreen: Investigation;
  InvestiageScreenOpts: Investigation;
  OptsInvestiageResultScreen:
    | { isSuccess: true; result?: CreatedRequest | Body | null }
    /** `reason`: what the bank said. */
    | { isSuccess: false; reason?: string };
};

export const supportRoutes: Routes<SupportRoutes> = {
  MessageScreen: { load: () => import('./screens/MessageScreen') },
  MessageDetail: { load: () => import('./screens/MessageDetail') },
  InvestigateInboxScreen: { load: () => import('./screens/InvestigateInboxScreen') },
  CreateRequestScreen: { load: () => import('./screens/CreateRequestScreen') },
  SendComment: { load: () => import('./screens/SendComment') },
  InvestigateScreen: { load: () => import('./screens/InvestigateScreen') },
  OptransWarningInvestScreen: { load: () => import('./screens/OptransWarningInvestScreen') },
  InvestiageScreenOpts: { load: () => import('./screens/InvestiageScreenOpts') },
  OptsInvestiageResultScreen: { load: () => import('./screens/OptsInvestiageResultScreen') },
};
