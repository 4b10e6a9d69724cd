import { useEffect, useEffectEvent } from 'react';
import { FlatList, RefreshControl, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Loader } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { amountText } from '#/components/fields/AmountLabel';
import { EmptyState } from '#/components/messages/EmptyState';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import type { Problem } from '../../useAnswers';
import {
  type BondCashFlowPage,
  type BondCashFlowRow,
  CASH_FLOW_TYPE,
  type InvestmentBondAsset,
  investmentBondOperations,
} from '../state';
import { usePages } from '../usePages';
import { MoreMark, RateNote } from './pieces';

type Props = { item: InvestmentBondAsset; errorList: (problem: Problem, isFirst: boolean) => void };

/** What a holding pays, interest and at the end the money itself. */
export function CashHistoryTab({ item, errorList }: Props) {
  const { symbol, tsSeAcctId: seAcctId } = item;
  const list = usePages<BondCashFlowRow, BondCashFlowPage>(
    (page) => investmentBondOperations.getCashFlowHistory({ symbol, seAcctId }, page),
    errorList,
  );
  const opened = useEffectEvent(() => void list.load());
  useEffect(opened, []);
  if (!list.isLoaded) return <Loader modalVisible={list.isFirst} />;
  if (list.isNothing) return <EmptyState text={t('investmentBond.emptyHistory')} />;
  return (
    <FlatList
      data={list.rows}
      keyExtractor={(_, place) => String(place)}
      contentContainerStyle={styles.list}
      refreshControl={<RefreshControl refreshing={false} onRefresh={list.refresh} tintColor={Colors.primary2} />}
      onEndReached={list.more}
      onEndReachedThreshold={0.3}
      ListHeaderComponent={RateNote}
      ListFooterComponent={<MoreMark visible={list.isMore} />}
      renderItem={({ item: flow }) => (
        <Touchable
          onPress={() => push('PayInterestDetailScreen', { item: flow, symbol, seAccId: seAcctId })}
          style={styles.flow}
        >
          <View style={styles.line}>
            <Text style={styles.kind}>
              {t(flow.flowType === CASH_FLOW_TYPE.INTEREST ? 'investmentBond.payInterest' : 'investmentBond.repayBond')}
            </Text>
            <Text style={styles.amount}>{amountText(flow.amountValue1Bond ?? 0)}</Text>
            <Icon name="icon-detail" size={20} color={Colors.gray300} />
          </View>
          <Text style={styles.day}>{Utils.toStringServerDate(flow.realSettleDate)}</Text>
        </Touchable>
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { padding: scaled(16), gap: scaled(12) },
  flow: { padding: scaled(16), gap: scaled(4), borderRadius: Corners.card, backgroundColor: Colors.white },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaled(8) },
  kind: { flex: 1 },
  amount: { fontWeight: 'bold', color: Colors.primary2 },
  day: { fontSize: 12, color: Colors.gray400 },
});
