import { ScrollView, StyleSheet, View } from 'react-native';
import { Loader } from '#/components/basics/Loading';
import { amountText } from '#/components/fields/AmountLabel';
import { useVisit } from '#/components/hooks/useVisit';
import { InfoRows } from '#/components/lists/InfoRows';
import { Page } from '#/components/pages/Page';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { rateText } from '#/core/utils/figures';
import { scaled } from '#/themes/scale';
import { periodText } from '../../period';
import type { InvestmentsRoutes } from '../../routes';
import { InvestmentBand, RateNote } from '../components/pieces';
import { type BondCashFlowDetail, CASH_FLOW_TYPE, investmentBondOperations } from '../state';
import { useFound } from '../useFound';

type Row = readonly [label: TextKey, content: string, onlyInterest?: 'interest'];

const money = (value?: number) => (value ? amountText(value) : '');
const rowsOf = (flow: BondCashFlowDetail): Row[] => [
  ['investmentBond.firstDay', Utils.toStringServerDate(flow.issueDate)],
  ['investmentBond.lastDay', Utils.toStringServerDate(flow.expireDate)],
  ['investmentBond.couponInterest', flow.realRate ? rateText(flow.realRate) : '', 'interest'],
  ['investmentBond.numOfDay', flow.dayOfPrid ? periodText(flow.dayOfPrid, 'D') : '', 'interest'],
  ['investmentBond.taxRate', flow.taxRate ? `${flow.taxRate}%` : '', 'interest'],
  ['investmentBond.amountBeforeTax', money(flow.amountValue1Bond)],
  ['investmentBond.amountAfterTax', money(flow.amountValue1BondAfterTax)],
];

/** One payment of a holding, with the tax on it. */
export default function PayInterestDetailScreen({ route }: ScreenProps<InvestmentsRoutes['PayInterestDetailScreen']>) {
  const { item, symbol, seAccId: seAcctId } = route.params;
  const [detail = {}, loading] = useFound(
    () => investmentBondOperations.getCashFlowHistoryDetail({ symbol, seAcctId }, item),
    ([first]) => first,
  );
  useVisit(route.key, undefined, () => dispatch(investmentBondOperations.resetHistoryCashDetail()));

  const isInterest = item.flowType === CASH_FLOW_TYPE.INTEREST;
  const rows = rowsOf(detail).filter(([, , onlyInterest]) => isInterest || !onlyInterest);
  return (
    <Page ground title={t('investmentBond.title')}>
      <InvestmentBand
        title={isInterest ? 'investmentBond.detailInterestPayment' : 'investmentBond.detailBondPayment'}
      />
      <ScrollView contentContainerStyle={styles.content}>
        {isInterest && (
          <View style={styles.note}>
            <RateNote />
          </View>
        )}
        <InfoRows infos={rows.map(([label, content]) => ({ label: t(label), content }))} />
      </ScrollView>
      <Loader modalVisible={loading} />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: scaled(32) },
  note: { padding: scaled(16) },
});
