/*
 * Offers two ways into bonds, the portfolio and the orders to pay; only the second resets the bond
 * state on its way.
 */
import { MenuItem } from '#/components/lists/MenuItem';
import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { bondOperations } from '../state';

const openPayments = () => {
  // Comes before the push, so the order list doesn't open on what an earlier payment left in the
  // state.
  dispatch(bondOperations.resetDataBondWhenCompleted());
  push('ListBondPayment');
};

export default function InvestBond() {
  return (
    <Page ground title={t('bond.menu')}>
      <MenuItem text={t('bond.portfolio')} leftColor={Colors.amber} onPress={() => push('BondBalance')} />
      <MenuItem text={t('bond.pay_transfer')} leftColor={Colors.amber} onPress={openPayments} />
    </Page>
  );
}
