import type { Routes } from '#/core/routes';

export type OnboardingRoutes = {
  Welcome: { isLoginScreen?: boolean } | undefined;
  IntroSlider: undefined;
  /** Who asks for the consent: one of `FlowDecree`. */
  Decree13: { flowDecree13: string };
  FirstLoginResultScreen: undefined;
};

export const onboardingRoutes: Routes<OnboardingRoutes> = {
  // Shown first of all, so no file of its own is fetched for it.
  Welcome: { load: async () => require('./screens/Welcome'), open: true },
  IntroSlider: { load: () => import('./screens/IntroSlider'), open: true },
  Decree13: { load: () => import('./screens/Decree13'), open: true },
  FirstLoginResultScreen: { load: () => import('./screens/FirstLoginResultScreen'), first: true },
};
