import type { Routes } from '#/core/routes';
import type { Newcomer, Opened } from './records';
import type { OpenAccountResultType } from './results';

type Choice = Newcomer & {
  /** In analytics. */
  previous_screen_name?: string;
};

export type FirstAccountRoutes = {
  PreOpenAccountScreen: Choice | undefined;
  OpenAccountSelect: Choice | undefined;
  OpenAccountSuccess: Newcomer & {
    openAccountCompleted?: Opened | null;
    /** The number was chosen by the customer's birthday. */
    isQuilla?: boolean;
  };
  OpenAccountResult: { resultType: OpenAccountResultType };
};

export const firstAccountRoutes: Routes<FirstAccountRoutes> = {
  PreOpenAccountScreen: { load: () => import('./screens/PreOpenAccountScreen') },
  OpenAccountSelect: { load: () => import('./screens/OpenAccountSelect') },
  OpenAccountSuccess: { load: () => import('./screens/OpenAccountSuccess') },
  OpenAccountResult: { load: () => import('./screens/OpenAccountResult') },
};
