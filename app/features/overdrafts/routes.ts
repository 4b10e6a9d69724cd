import type { SuccessParams } from '#/components/results/Success';
import type { Routes } from '#/core/routes';
import type { Again } from '#/flows/verification/useNewCode';
import type {
  ODOpenInfo,
  ODRegistered,
  ODRegisteredInfo,
  OverdraftRegisterBody,
  OverdraftRegisterResult,
  VerifyChallenge,
} from './state/records';

/** Whether the deposit that secures an overdraft is paid out when that is closed. */
export type ClosingOption = 'not_settlement' | 'settlement';
type Closing = { option: ClosingOption; closed: ODRegisteredInfo };

/** An overdraft that a saving is to secure, on its way through the screens. */
type Opening = { order: ODOpenInfo; saleCode: string };
type Opened = SuccessParams & { content?: string; opened?: OverdraftRegisterResult['data'] };

/** The way of an overdraft without security, once its form is filled in. */
export type UnsecuredSteps = {
  condition: { body: OverdraftRegisterBody };
  verify: { body: OverdraftRegisterBody; challenge: VerifyChallenge };
  success: Opened;
};

export type OverdraftsRoutes = {
  ODServiceScreen: undefined;
  CreateOD: undefined;
  CreateODConfirm: Opening & { registered: ODRegistered; conditions?: string };
  CreateODVerify: Opening & { challenge: VerifyChallenge; again: Again<VerifyChallenge> };
  CreateODSuccessScreen: Opened & Pick<Opening, 'order'>;
  ODListScreen: undefined;
  CloseODScreen: { accountNumber: string };
  CloseODVerify: Closing & { accountNumber: string; challenge: VerifyChallenge; again: Again<VerifyChallenge> };
  CloseODSuccess: SuccessParams & Closing & { content?: string };
  OverDraftOnlineScreen: undefined;
  OverDraftOnlineCondition: UnsecuredSteps['condition'];
  OverDraftOnlineVerify: UnsecuredSteps['verify'];
  OverDraftOnlineSuccess: UnsecuredSteps['success'];
  OverDraftScreen: undefined;
  OverDraftCondition: UnsecuredSteps['condition'];
  OverDraftVerify: UnsecuredSteps['verify'];
  OverDraftSuccess: UnsecuredSteps['success'];
};

export const overdraftsRoutes: Routes<OverdraftsRoutes> = {
  ODServiceScreen: { load: () => import('./screens/ODServiceScreen') },
  CreateOD: { load: () => import('./screens/CreateOD') },
  CreateODConfirm: { load: () => import('./screens/CreateODConfirm') },
  CreateODVerify: { load: () => import('./screens/CreateODVerify') },
  CreateODSuccessScreen: { load: () => import('./screens/CreateODSuccessScreen') },
  ODListScreen: { load: () => import('./screens/ODListScreen') },
  CloseODScreen: { load: () => import('./screens/CloseODScreen') },
  CloseODVerify: { load: () => import('./screens/CloseODVerify') },
  CloseODSuccess: { load: () => import('./screens/CloseODSuccess') },
  OverDraftOnlineScreen: { load: () => import('./screens/OverDraftOnlineScreen') },
  OverDraftOnlineCondition: { load: () => import('./screens/OverDraftOnlineCondition') },
  OverDraftOnlineVerify: { load: () => import('./screens/OverDraftOnlineVerify') },
  OverDraftOnlineSuccess: { load: () => import('./screens/OverDraftOnlineSuccess') },
  OverDraftScreen: { load: () => import('./screens/OverDraftScreen') },
  OverDraftCondition: { load: () => import('./screens/OverDraftCondition') },
  OverDraftVerify: { load: () => import('./screens/OverDraftVerify') },
  OverDraftSuccess: { load: () => import('./screens/OverDraftSuccess') },
};
