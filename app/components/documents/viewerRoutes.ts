import type { Routes } from '#/core/routes';

type PdfParams = { title?: string; item: { link: string; label?: string } };

export type ViewerRoutes = {
  /** One PDF document that everybody may read. */
  TutorialDetailScreen: PdfParams;
  /** One of the customer's own, which a lock covers. */
  PaperScreen: PdfParams;
  /** One web page; it leads nowhere but into the app. */
  ekycWebview: { urlRequest: string; title?: string };
};

export const viewerRoutes: Routes<ViewerRoutes> = {
  TutorialDetailScreen: { load: () => import('./TutorialDetailScreen'), open: true },
  PaperScreen: { load: () => import('./TutorialDetailScreen') },
  ekycWebview: { load: () => import('./WebPageScreen'), open: true },
};
