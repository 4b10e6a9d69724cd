import { View } from 'react-native';
import { PdfView } from '#/components/documents/PdfView';
import { Topbar } from '#/components/pages/Topbar';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Helpers } from '#/themes/helpers';
import type { CardOpeningRoutes } from '../routes';

/** The terms that belong to a card's contract. */
export default function PreViewTermPreApprove({ route }: ScreenProps<CardOpeningRoutes['PreViewTermPreApprove']>) {
  return (
    <View style={Helpers.fill}>
      <Topbar
        disableRightIcon
        title={t('pre_approve.preview_term.term_title')}
        subTitle={t('pre_approve.preview_term.term__sub_title')}
      />
      <PdfView uri={route.params.linkTerm} />
    </View>
  );
}
