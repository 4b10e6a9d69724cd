import { StyleSheet, View } from 'react-native';
import { Loader } from '#/components/basics/Loading';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { HtmlView } from '#/components/documents/HtmlView';
import { useVisit } from '#/components/hooks/useVisit';
import { Page } from '#/components/pages/Page';
import { TopbarSpacer } from '#/components/pages/Topbar';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import type { InvestmentsRoutes } from '../../routes';
import { investmentBondOperations } from '../state';
import { useFound } from '../useFound';

/** What everybody should know before buying bonds. */
export default function NoteInvestmentScreen({ route }: ScreenProps<InvestmentsRoutes['NoteInvestmentScreen']>) {
  const [notes, loading] = useFound(
    investmentBondOperations.getTncInvestmentBond,
    ({ termContents }) => termContents?.[0]?.content,
  );
  useVisit(route.key, undefined, () => dispatch(investmentBondOperations.resetTnc()));
  const close = () => {
    route.params?.onClose?.();
    pop();
  };
  return (
    <Page title={t('investmentBond.note')} disableRightIcon customRightWidget={<TopbarSpacer />}>
      <View style={styles.page}>{!!notes && <HtmlView html={notes} style={styles.page} />}</View>
      <ConfirmButton text={t('investmentBond.close')} onPress={close} />
      <Loader modalVisible={loading} />
    </Page>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
