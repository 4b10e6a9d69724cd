import type { Routes } from '#/core/routes';
import type { PaymentAccount } from '#/features/accounts/state/records';
import type { ShareContent } from './content';
import type { ShareNotiAuthTransaction, ShareNotiEntry, SubUser } from './state';

export type ShareNotiCreateParams = ShareContent & { selectedAcc: PaymentAccount; sharingList: SubUser[] };
/** What can be done with a share that exists. */
export type ShareAction = 'update' | 'stop' | 'delete' | 'reactive' | 'accept' | 'reject' | 'cancel';

export type SharingRoutes = {
  ShareNotiScreen: undefined;
  CreateShareNotiInput: undefined;
  /** `sharingList`: who is chosen already; `accountNo`: the account that is shared. */
  SelectSubUserScreen: { onResult: (user: SubUser) => void; sharingList: SubUser[]; accountNo: string };
  CreateShareNotiConfirm: ShareNotiCreateParams;
  CreateShareNotiVerify: { order: ShareNotiCreateParams; transData: ShareNotiAuthTransaction | null };
  CreateShareNotiSuccess: ShareNotiCreateParams;
  /** `shareType` 1 shows what the customer shares, 2 what is shared with them. */
  ShareNotiManager: { shareType?: 1 | 2 } | undefined;
  EditShareNoti: { item: ShareNotiEntry };
  /** `content`: what an update shares from now on. */
  ShareNotiVerify: {
    action: ShareAction;
    sharedData: ShareNotiEntry;
    transData: ShareNotiAuthTransaction | null;
    content?: ShareContent;
  };
  HistoryDetailScreen: { itemShareHistory: ShareNotiEntry; accountNo: string; accountName?: string };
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
