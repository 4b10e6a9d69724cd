/*
 * Names the screens of an opening and of the sign-up, with the parameters each takes, and imports
 * a screen's module when its load is called. In the chosen-number flow InforAccBTEKYC receives the
 * whole offer and hands just its account number to RegisterAccBT.
 */
import type { Routes } from '#/core/routes';
import type { PerfectNumberOffer } from '#/features/accounts/state/accountBT';

export type RegisterRoutes = {
  /** `allow_back`: the screen that has opened it waits underneath. */
  Register: { allow_back?: boolean } | undefined;
  EkycSucess: undefined;
  OpenNewAccount: undefined;

  InforAccBTEKYC: { currentItem: PerfectNumberOffer };
  RegisterAccBT: { accountChoose: string };
  SuccessAccBTEKYC: undefined;

  SignupScreen: undefined;
  SignupOTPScreen: undefined;
};

/**
 * Both success routes share this screen, which tells them apart by route.name.
 */
const opened = () => import('./screens/EkycSucess');

/** For people who are no customers yet. */
export const registerRoutes: Routes<RegisterRoutes> = {
  Register: { load: () => import('./screens/Register'), open: true },
  EkycSucess: { load: opened, open: true },
  OpenNewAccount: { load: () => import('./screens/OpenNewAccount'), open: true },

  InforAccBTEKYC: { load: () => import('./screens/InforAccBTEKYC'), open: true },
  RegisterAccBT: { load: () => import('./screens/RegisterAccBT'), open: true },
  SuccessAccBTEKYC: { load: opened, open: true },

  SignupScreen: { load: () => import('./screens/SignupScreen'), open: true },
  SignupOTPScreen: { load: () => import('./screens/SignupOTPScreen'), open: true },
};
