/*
 * Shows the PDF behind a given link under a page title.
 */
import { PdfView } from '#/components/documents/PdfView';
import { Page } from '#/components/pages/Page';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import type { CardLoyaltyRoutes } from '../routes';

export default function PreViewTerm({ route }: ScreenProps<CardLoyaltyRoutes['PreViewTerm']>) {
  // An empty title falls back to the general one, just like a missing one.
  const { linkTerm, title, subTitle } = route.params;
  return (
    <Page title={title || t('loyalty.term_title')} subTitle={subTitle}>
      <PdfView uri={linkTerm} />
    </Page>
  );
}
