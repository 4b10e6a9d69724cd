import { View } from 'react-native';
import { PdfView } from '#/components/documents/PdfView';
import { Topbar } from '#/components/pages/Topbar';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Helpers } from '#/themes/helpers';
import type { CardLoyaltyRoutes } from '../routes';

export default function PreViewTerm({ route }: ScreenProps<CardLoyaltyRoutes['PreViewTerm']>) {
  const { linkTerm, title, subTitle } = route.params;
  return (
    <View style={Helpers.fill}>
      <Topbar title={title || t('loyalty.term_title')} subTitle={subTitle} />
      <PdfView uri={linkTerm} />
    </View>
  );
}
