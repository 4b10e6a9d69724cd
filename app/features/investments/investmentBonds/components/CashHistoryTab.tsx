import { StyleSheet } from 'react-native';
import { amountText } from '#/components/fields/AmountLabel';
import { PagedRows } from '#/components/lists/PagedRows';
import { EmptyState } from '#/components/messages/EmptyState';
import { pop, push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { PaymentCard } from '../../PaymentCard';
import { type BondCashFlowRow, CASH_FLOW_TYPE, type InvestmentBondAsset, investmentBondOperations } from '../state';
import { useBondPages } from '../useBondPages';
import { RateNote } from './pieces';

/** What a holding pays, interest and at the end the money itself. */
export function CashHistoryTab({ item: { symbol, tsSeAcctId: seAcctId } }: { item: InvestmentBondAsset }) {
  const pages = useBondPages<BondCashFlowRow>(
    (page) => investmentBondOperations.getCashFlowHistory({ symbol, seAcctId }, page),
    pop,
  );
  // The dialog says it, and leads away.
  if (pages.list.failure) return null;
  return (
    <PagedRows
      pages={pages}
      contentContainerStyle={styles.list}
      header={pages.list.data?.length ? <RateNote /> : undefined}
      empty={<EmptyState text={t('investmentBond.emptyHistory')} />}
    >
      {(flow) => (
        <PaymentCard
          kind={t(
            flow.flowType === CASH_FLOW_TYPE.INTEREST ? 'investmentBond.payInterest' : 'investmentBond.repayBond',
          )}
          amount={amountText(flow.amountValue1Bond)}
          color={Colors.brand}
          day={Utils.toStringServerDate(flow.realSettleDate)}
          onPress={() => push('PayInterestDetailScreen', { item: flow, symbol, seAccId: seAcctId })}
        />
      )}
    </PagedRows>
  );
}

const styles = StyleSheet.create({ list: { padding: scaled(16), gap: scaled(12) } });
