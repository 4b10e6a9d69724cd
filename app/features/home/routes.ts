import type { Routes } from '#/core/routes';
import type { ATMScreenParams } from './atm/screens/ATMScreen';
import type { NotificationDetailParams } from './inbox/screens/NotificationDetail';
import type { NotificationScreenParams } from './inbox/screens/NotificationScreen';
import type { HomeScreenParams } from './screens/HomeScreen';
import type { MainScreenParams } from './screens/MainScreen';
import type { StaffIdentity } from './staff/state';
import { recallHome } from './useHomeConfiguration';

export type HomeRoutes = {
  ATMScreen: ATMScreenParams;
  MainScreen: MainScreenParams;
  EmployeeScreen: undefined;
  EmployeeConfirmRegister: StaffIdentity;
  EmployeeOTP: StaffIdentity;
  HomeScreen: HomeScreenParams | undefined;
  ProductScreen: undefined;
  NotificationScreen: NotificationScreenParams;
  NotificationAuthScreen: NotificationScreenParams;
  NotificationDetail: NotificationDetailParams;
  NotificationAuthDetail: NotificationDetailParams;
};

export const homeRoutes: Routes<HomeRoutes> = {
  ATMScreen: { load: () => import('./atm/screens/ATMScreen'), open: true },
  MainScreen: {
    // Shown first to whoever comes back, so no file of its own is fetched for it.
    load: async () => {
      await recallHome();
      return require('./screens/MainScreen');
    },
    open: true,
  },
  EmployeeScreen: { load: () => import('./staff/screens/EmployeeScreen') },
  EmployeeConfirmRegister: { load: () => import('./staff/screens/EmployeeConfirmRegister') },
  EmployeeOTP: { load: () => import('./staff/screens/EmployeeOTP') },
  HomeScreen: { load: () => import('./screens/HomeScreen'), open: true },
  ProductScreen: { load: () => import('./screens/ProductScreen') },
  NotificationScreen: { load: () => import('./inbox/screens/NotificationScreen'), open: true },
  // The same, for customers who want their notices behind the sign-in.
  NotificationAuthScreen: { load: () => import('./inbox/screens/NotificationScreen') },
  NotificationDetail: { load: () => import('./inbox/screens/NotificationDetail'), open: true },
  NotificationAuthDetail: { load: () => import('./inbox/screens/NotificationDetail') },
};
