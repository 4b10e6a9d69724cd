import type { Routes } from '#/core/routes';

/** Who asks for the consent: one of `FlowDecree`. */
export type Decree13Params = { flowDecree13: string };

export type OnboardingRoutes = {
  Welcome: { isLoginScreen?: boolean } | undefined;
  IntroSlider: undefined;
  Decree13: Decree13Params;
  FirstLoginResultScreen: undefined;
};

export const onboardingRoutes: Routes<OnboardingRoutes> = {
  // Shown first of all, so no file of its own is fetched for it.
  Welcome: { load: async () => require('./screens/Welcome'), open: true },
  IntroSlider: { load: () => import('./screens/IntroSlider'), open: true },
  Decree13: { load: () => import('./screens/Decree13'), open: true },
  FirstLoginResultScreen: { load: () => import('./screens/FirstLoginResultScreen'), first: true },
};
