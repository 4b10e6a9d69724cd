import { useEffect, useEffectEvent } from 'react';
import { FlatList, RefreshControl, StyleSheet } from 'react-native';
import { Loader } from '#/components/basics/Loading';
import { amountText } from '#/components/fields/AmountLabel';
import { EmptyState } from '#/components/messages/EmptyState';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { PaymentCard } from '../../PaymentCard';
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
        <PaymentCard
          kind={t(
            flow.flowType === CASH_FLOW_TYPE.INTEREST ? 'investmentBond.payInterest' : 'investmentBond.repayBond',
          )}
          amount={amountText(flow.amountValue1Bond ?? 0)}
          color={Colors.primary2}
          day={Utils.toStringServerDate(flow.realSettleDate)}
          onPress={() => push('PayInterestDetailScreen', { item: flow, symbol, seAccId: seAcctId })}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ list: { padding: scaled(16), gap: scaled(12) } });
