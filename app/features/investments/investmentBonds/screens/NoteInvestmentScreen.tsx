import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loader } from '#/components/basics/Loading';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { HtmlView } from '#/components/documents/HtmlView';
import { useVisit } from '#/components/hooks/useVisit';
import { Page } from '#/components/pages/Page';
import { TopbarSpacer } from '#/components/pages/Topbar';
import { useAnswers } from '#/core/answers';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import type { InvestmentsRoutes } from '../../routes';
import { showErrorInvestment } from '../messages';
import { investmentBondOperations } from '../state';

/** What everybody should know before buying bonds. */
export default function NoteInvestmentScreen({ route }: ScreenProps<InvestmentsRoutes['NoteInvestmentScreen']>) {
  const [notes, setNotes] = useState('');
  const [answerTo, loading] = useAnswers((problem) => showErrorInvestment(problem, pop));
  const opened = useEffectEvent(async () => {
    const answer = await answerTo(investmentBondOperations.getTncInvestmentBond());
    setNotes(answer?.data?.termContents?.[0]?.content ?? '');
  });
  useEffect(() => void opened(), []);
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
