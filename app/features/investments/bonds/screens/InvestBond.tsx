import { MenuItem } from '#/components/lists/MenuItem';
import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import { dispatch } from '#/core/store';
import { Colors } from '#/themes/colors';
import { bondOperations } from '../state';

const openPayments = () => {
  dispatch(bondOperations.resetDataBondWhenCompleted());
  push('ListBondPayment');
};

export default function InvestBond() {
  return (
    <Page ground title="Đầu tư">
      <MenuItem text="Danh mục đầu tư" leftColor={Colors.amber} onPress={() => push('BondBalance')} />
      <MenuItem text="Thanh toán chuyển nhượng trái phiếu" leftColor={Colors.amber} onPress={openPayments} />
    </Page>
  );
}
