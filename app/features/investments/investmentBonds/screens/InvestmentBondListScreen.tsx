import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loader } from '#/components/basics/Loading';
import { MarkedText } from '#/components/basics/MarkedText';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { amountText } from '#/components/fields/AmountLabel';
import { useVisit } from '#/components/hooks/useVisit';
import { PagedRows } from '#/components/lists/PagedRows';
import { ActionDialog, type ActionDialogHandle } from '#/components/messages/ActionDialog';
import { EmptyState } from '#/components/messages/EmptyState';
import { Topbar } from '#/components/pages/Topbar';
import { navigate, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { InvestmentBand, InvestmentStatusBadge } from '../components/pieces';
import { showErrorInvestment } from '../messages';
import { type BondAssetPage, type InvestmentBondAsset, investmentBondOperations } from '../state';
import { usePages } from '../usePages';

const toServices = () => navigate('ProductScreen');

/** The bonds that the customer has bought through the bank. */
export default function InvestmentBondListScreen({ route }: ScreenProps<undefined>) {
  const dialog = useRef<ActionDialogHandle>(null);
  const { pages, held } = usePages<InvestmentBondAsset, BondAssetPage>(
    investmentBondOperations.getBondAsset,
    // Whoever sees a list keeps it.
    (problem, isKnown) => showErrorInvestment(problem, isKnown ? undefined : toServices),
  );
  useVisit(route.key, undefined, () => dispatch(investmentBondOperations.resetListBond()));

  const close = () => dialog.current?.close();
  // A second press finds the notes open already.
  const openNotes = () => navigate('NoteInvestmentScreen', { onClose: close });
  const loaded = useEffectEvent(() => {
    const text = [t('investmentBond.des1'), `<b>${t('investmentBond.here')}</b>`, t('investmentBond.des2')].join(' ');
    dialog.current?.open(
      t('investmentBond.notification'),
      <MarkedText style={styles.notice} boldStyle={styles.link} onPressBold={openNotes}>
        {text}
      </MarkedText>,
      [{ style: 1, text: t('investmentBond.understood'), onPress: close }],
    );
  });
  const isLoaded = !!held;
  useEffect(() => {
    if (isLoaded) loaded();
  }, [isLoaded]);

  return (
    <View style={styles.page}>
      <Topbar title={t('investmentBond.title')} />
      {held && (
        <PagedRows
          pages={pages}
          data={held.rows}
          contentContainerStyle={styles.list}
          ListHeaderComponent={
            <InvestmentBand
              title="investmentBond.title"
              amount={held.rows.length ? amountText(held.answer?.sumValues ?? 0) : ''}
            />
          }
          ListEmptyComponent={<EmptyState text={t('investmentBond.emptyList')} />}
          renderItem={({ item }) => (
            <Touchable onPress={() => push('InvestmentDetailScreen', { item })} style={styles.bond}>
              <View style={styles.line}>
                <Text style={styles.label}>{t('investmentBond.code')}</Text>
                <Text style={styles.amount}>{amountText(item.costValue ?? 0)}</Text>
              </View>
              <View style={styles.line}>
                <Text style={styles.code}>{item.ownCode}</Text>
                <InvestmentStatusBadge dealStatus={item.status} />
              </View>
            </Touchable>
          )}
        />
      )}
      <ActionDialog ref={dialog} />
      <Loader modalVisible={!held && !!pages.waiting} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.mainBg },
  list: { padding: scaled(12), paddingBottom: scaled(32) },
  bond: {
    gap: scaled(6),
    padding: scaled(16),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
    backgroundColor: Colors.white,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaled(12) },
  label: { fontWeight: 'bold', color: Colors.primary2 },
  amount: { fontWeight: 'bold' },
  code: { flex: 1, fontWeight: 'bold' },
  notice: { lineHeight: 22, textAlign: 'center' },
  link: { fontWeight: 'bold', textDecorationLine: 'underline', color: Colors.chart1 },
});
