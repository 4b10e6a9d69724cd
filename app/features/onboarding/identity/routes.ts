import type { Routes } from '#/core/routes';
import type { CollectionBiometricProcessScreenParams } from './screens/CollectionBiometricProcessScreen';
import type { CollectionBiometricStatusScreenParams } from './screens/CollectionBiometricStatusScreen';
import type { ConfirmInfoScreenParams } from './screens/ConfirmInfoScreen';
import type { GuideNfcScreenParams } from './screens/GuideNfcScreen';
import type { OnboardingUpdateInfo2345Params } from './screens/OnboardingUpdateInfo2345';
import type { UnSupportNfcScreenParams } from './screens/UnSupportNfcScreen';
import type { WrongInfo2345ScreenParams } from './screens/WrongInfo2345Screen';

export type IdentityRoutes = {
  OnboardingUpdateInfo2345: OnboardingUpdateInfo2345Params;
  OnboardingUpdateInfo2345FirstLogin: OnboardingUpdateInfo2345Params;
  GuideNfcScreen: GuideNfcScreenParams;
  UnSupportNfcScreen: UnSupportNfcScreenParams;
  InfomationScreen: undefined;
  InitSdkScreen: undefined;
  ConfirmInfoScreen: ConfirmInfoScreenParams;
  WrongInfo2345Screen: WrongInfo2345ScreenParams;
  CollectionBiometricStatusScreen: CollectionBiometricStatusScreenParams;
  CollectionBiometricProcessScreen: CollectionBiometricProcessScreenParams;
};

const entry = () => import('./screens/OnboardingUpdateInfo2345');

/** The update of a customer's identity data. What is open also serves people who are about to open an account. */
export const identityRoutes: Routes<IdentityRoutes> = {
  OnboardingUpdateInfo2345: { load: entry, first: true },
  OnboardingUpdateInfo2345FirstLogin: { load: entry, first: true },
  GuideNfcScreen: { load: () => import('./screens/GuideNfcScreen'), open: true },
  UnSupportNfcScreen: { load: () => import('./screens/UnSupportNfcScreen'), open: true },
  InfomationScreen: { load: () => import('./screens/InfomationScreen') },
  InitSdkScreen: { load: () => import('./screens/InitSdkScreen'), first: true },
  ConfirmInfoScreen: { load: () => import('./screens/ConfirmInfoScreen'), first: true },
  WrongInfo2345Screen: { load: () => import('./screens/WrongInfo2345Screen'), open: true },
  CollectionBiometricStatusScreen: { load: () => import('./screens/CollectionBiometricStatusScreen'), first: true },
  CollectionBiometricProcessScreen: { load: () => import('./screens/CollectionBiometricProcessScreen'), first: true },
};
