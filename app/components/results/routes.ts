import type { Routes } from '#/core/routes';
import type { FailedParams } from './Failed';
import type { PaymentSuccessParams, SuccessContentParams, SuccessMessParams } from './ResultScreens';
import type { UnderWayParams } from './UnderWay';

export type ComponentRoutes = {
  Failed: FailedParams | undefined;
  PaymentFailed: undefined;
  PaymentSuccess: PaymentSuccessParams;
  SuccessContent: SuccessContentParams;
  SuccessFinalizationScreen: SuccessContentParams;
  SuccessMess: SuccessMessParams;
  UnderWay: UnderWayParams;
};

const screen = (name: Exclude<keyof typeof import('./ResultScreens'), 'default'>) => async () => ({
  default: (await import('./ResultScreens'))[name],
});

/** The results that flows of all features end on. */
export const componentRoutes: Routes<ComponentRoutes> = {
  // Also where a forgotten password cannot be renewed, for somebody who is not signed in.
  Failed: { load: () => import('./Failed'), open: true },
  PaymentFailed: { load: screen('PaymentFailed') },
  PaymentSuccess: { load: screen('PaymentSuccess') },
  SuccessContent: { load: screen('SuccessContent') },
  SuccessFinalizationScreen: { load: screen('SuccessContent') },
  SuccessMess: { load: screen('SuccessMess') },
  UnderWay: { load: () => import('./UnderWay') },
};
