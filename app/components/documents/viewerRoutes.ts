import type { Routes } from '#/core/routes';

export type ViewerRoutes = {
  /** One PDF document. */
  TutorialDetailScreen: { title?: string; item: { link: string; label?: string } };
  /** One web page; it leads nowhere but into the app. */
  ekycWebview: { urlRequest: string; title?: string };
};

export const viewerRoutes: Routes<ViewerRoutes> = {
  TutorialDetailScreen: { load: () => import('./TutorialDetailScreen') },
  ekycWebview: { load: () => import('./WebPageScreen'), open: true },
};
