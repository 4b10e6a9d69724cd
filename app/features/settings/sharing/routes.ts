import type { Routes } from '#/core/routes';
import type { PaymentAccount } from '#/features/accounts/state/records';
import type { Again } from '#/flows/verification/useNewCode';
import type { ShareContent } from './content';
import type { ShareNotiAuthTransaction, ShareNotiEntry, SubUser } from './state';

export type ShareNotiCreateParams = ShareContent & { selectedAcc: PaymentAccount; sharingList: SubUser[] };
/** What can be done with a share that exists. */
export type ShareAction = 'update' | 'stop' | 'delete' | 'reactive' | 'accept' | 'reject' | 'cancel';

/** `sharingList`: who is chosen already; `accountNo`: the account that is shared. */
export type SelectSubUserParams = { onResult: (user: SubUser) => void; sharingList: SubUser[]; accountNo: string };

/** `shareType` 1 shows what the customer shares, 2 what is shared with them. */
export type ShareNotiManagerParams = { shareType?: 1 | 2 };

export type EditShareNotiParams = { item: ShareNotiEntry };

/** `content`: what an update shares from now on. */
export type ShareNotiVerifyParams = {
  action: ShareAction;
  sharedData: ShareNotiEntry;
  transData: ShareNotiAuthTransaction | null;
  content?: ShareContent;
};

export type HistoryDetailScreenParams = { itemShareHistory: ShareNotiEntry; accountNo: string; accountName?: string };

export type SharingRoutes = {
  ShareNotiScreen: undefined;
  CreateShareNotiInput: undefined;
  SelectSubUserScreen: SelectSubUserParams;
  CreateShareNotiConfirm: ShareNotiCreateParams;
  CreateShareNotiVerify: {
    order: ShareNotiCreateParams;
    transData: ShareNotiAuthTransaction | null;
    again: Again<ShareNotiAuthTransaction>;
  };
  CreateShareNotiSuccess: ShareNotiCreateParams;
  ShareNotiManager: ShareNotiManagerParams | undefined;
  EditShareNoti: EditShareNotiParams;
  ShareNotiVerify: ShareNotiVerifyParams;
  HistoryDetailScreen: HistoryDetailScreenParams;
};

export const sharingRoutes: Routes<SharingRoutes> = {
  ShareNotiScreen: { load: () => import('./screens/ShareNotiScreen') },
  CreateShareNotiInput: { load: () => import('./screens/CreateShareNotiInput') },
  SelectSubUserScreen: { load: () => import('./screens/SelectSubUserScreen') },
  CreateShareNotiConfirm: { load: () => import('./screens/CreateShareNotiConfirm') },
  CreateShareNotiVerify: { load: () => import('./screens/CreateShareNotiVerify') },
  CreateShareNotiSuccess: { load: () => import('./screens/CreateShareNotiSuccess') },
  ShareNotiManager: { load: () => import('./screens/ShareNotiManager') },
  EditShareNoti: { load: () => import('./screens/EditShareNoti') },
  ShareNotiVerify: { load: () => import('./screens/ShareNotiVerify') },
  HistoryDetailScreen: { load: () => import('./screens/HistoryDetailScreen') },
};
