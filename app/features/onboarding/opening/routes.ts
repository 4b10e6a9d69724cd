import type { Routes } from '#/core/routes';
import type { RuleTncParams } from './screens/RuleTnc';

export type OpeningRoutes = {
  NewEkyc: undefined;
  RuleTnc: RuleTncParams;
};

export const openingRoutes: Routes<OpeningRoutes> = {
  NewEkyc: { load: () => import('./screens/NewEkyc'), open: true },
  RuleTnc: { load: () => import('./screens/RuleTnc'), open: true },
};
