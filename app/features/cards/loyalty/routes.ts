/*
 * Declares the loyalty screens, with their parameters and how each is loaded. The import calls sit
 * inside functions, so a screen's module is fetched only when load runs.
 */
import type { Routes } from '#/core/routes';
import type { CreditItem } from '../card';

export type CardLoyaltyRoutes = {
  DetailLoyaltyScreen: { creditItem?: CreditItem } | undefined;
  /** Terms in a PDF file. */
  PreViewTerm: { linkTerm: string; title?: string; subTitle?: string };
  LoyaltyIntroScreen: undefined;
};

export const cardLoyaltyRoutes: Routes<CardLoyaltyRoutes> = {
  DetailLoyaltyScreen: { load: () => import('./screens/DetailLoyaltyScreen') },
  PreViewTerm: { load: () => import('./screens/PreViewTerm') },
  LoyaltyIntroScreen: { load: () => import('./screens/LoyaltyIntroScreen') },
};
