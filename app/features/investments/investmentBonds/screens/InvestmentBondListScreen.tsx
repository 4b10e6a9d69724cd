import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { amountText } from '#/components/fields/AmountLabel';
import { useVisit } from '#/components/hooks/useVisit';
import { PagedRows } from '#/components/lists/PagedRows';
import { ActionDialog, type ActionDialogHandle } from '#/components/messages/ActionDialog';
import { EmptyState } from '#/components/messages/EmptyState';
import { Page } from '#/components/pages/Page';
import { navigate, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { useHandedOn } from '#/core/useEvent';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { InvestmentBand, InvestmentStatusBadge } from '../components/pieces';
import { type InvestmentBondAsset, investmentBondOperations } from '../state';
import { useBondPages } from '../useBondPages';

const toServices = () => navigate('ProductScreen');

/** The bonds that the customer has bought through the bank. */
export default function InvestmentBondListScreen({ route }: ScreenProps<undefined>) {
  const dialog = useRef<ActionDialogHandle>(null);
  const pages = useBondPages<InvestmentBondAsset>(investmentBondOperations.getBondAsset, toServices);
  const latest = useSelector(({ investmentBond }) => investmentBond.getBondAssetSuccess);
  useVisit(route.key, undefined, () => dispatch(investmentBondOperations.resetListBond()));

  const close = () => dialog.current?.close();
  const onClose = useHandedOn('notes', close);
  // A second press finds the notes open already.
  const openNotes = () => navigate('NoteInvestmentScreen', { onClose });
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
  const isLoaded = !!pages.list.data;
  useEffect(() => {
    if (isLoaded) loaded();
  }, [isLoaded]);

  return (
    <Page ground title={t('investmentBond.title')}>
      {!pages.list.failure && (
        <PagedRows
          pages={pages}
          contentContainerStyle={styles.list}
          header={
            <InvestmentBand
              title="investmentBond.title"
              amount={pages.list.data?.length ? amountText(latest?.sumValues) : ''}
            />
          }
          empty={<EmptyState text={t('investmentBond.emptyList')} />}
        >
          {(item) => (
            <Touchable onPress={() => push('InvestmentDetailScreen', { item })} style={styles.bond}>
              <View style={styles.line}>
                <Text style={styles.label}>{t('investmentBond.code')}</Text>
                <Text style={styles.amount}>{amountText(item.costValue)}</Text>
              </View>
              <View style={styles.line}>
                <Text style={styles.code}>{item.ownCode}</Text>
                <InvestmentStatusBadge dealStatus={item.status} />
              </View>
            </Touchable>
          )}
        </PagedRows>
      )}
      <ActionDialog ref={dialog} />
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { padding: scaled(12), paddingBottom: scaled(32) },
  bond: {
    gap: scaled(6),
    padding: scaled(16),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
    backgroundColor: Colors.white,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaled(12) },
  label: { fontWeight: 'bold', color: Colors.brand },
  amount: { fontWeight: 'bold' },
  code: { flex: 1, fontWeight: 'bold' },
  notice: { lineHeight: 22, textAlign: 'center' },
  link: { fontWeight: 'bold', textDecorationLine: 'underline', color: Colors.chart1 },
});
