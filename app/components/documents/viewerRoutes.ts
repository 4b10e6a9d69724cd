import type { Routes } from '#/core/routes';

type TutorialDetailParams = { title?: string; item: { link: string; label?: string } };

export type ViewerRoutes = {
  /** One PDF document that everybody may read. */
  TutorialDetailScreen: TutorialDetailParams;
  /** One of the customer's own, which a lock covers. */
  PaperScreen: TutorialDetailParams;
  /** One web page; it leads nowhere but into the app. */
  ekycWebview: { urlRequest: string; title?: string };
};

export const viewerRoutes: Routes<ViewerRoutes> = {
  TutorialDetailScreen: { load: () => import('./TutorialDetailScreen'), open: true },
  PaperScreen: { load: () => import('./TutorialDetailScreen') },
  ekycWebview: { load: () => import('./WebPageScreen'), open: true },
};
