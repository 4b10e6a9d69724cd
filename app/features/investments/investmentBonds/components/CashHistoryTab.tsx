import { StyleSheet } from 'react-native';
import { Loader } from '#/components/basics/Loading';
import { amountText } from '#/components/fields/AmountLabel';
import { PagedRows } from '#/components/lists/PagedRows';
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
import { RateNote } from './pieces';

type Props = { item: InvestmentBondAsset; errorList: (problem: Problem, isKnown: boolean) => void };

/** What a holding pays, interest and at the end the money itself. */
export function CashHistoryTab({ item, errorList }: Props) {
  const { symbol, tsSeAcctId: seAcctId } = item;
  const { pages, held } = usePages<BondCashFlowRow, BondCashFlowPage>(
    (page) => investmentBondOperations.getCashFlowHistory({ symbol, seAcctId }, page),
    errorList,
  );
  if (!held) return <Loader modalVisible={!!pages.waiting} />;
  if (held.isNothing) return <EmptyState text={t('investmentBond.emptyHistory')} />;
  return (
    <PagedRows
      pages={pages}
      data={held.rows}
      contentContainerStyle={styles.list}
      ListHeaderComponent={RateNote}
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
