import { push } from '#/core/navigation';
import { AccountGroupCard } from './AccountGroupCard';

type Bond = { OWNCODE: string; SUM_VALUES: string };

/** The bonds that a customer holds, wherever they are listed. */
export const BondGroup = ({ bonds, total }: { bonds: readonly Bond[]; total: number }) => (
  <AccountGroupCard
    expand
    iconName="icon_bond"
    title="Trái phiếu"
    amount={total}
    currencyCode="VND"
    data={bonds.map(({ OWNCODE, SUM_VALUES }) => ({
      title: 'Mã hợp đồng',
      content: OWNCODE,
      amount: SUM_VALUES,
      currencyCode: 'VND',
    }))}
    onItemPress={(index) => push('InforBondBalance', { index, ownCode: bonds[index]!.OWNCODE })}
  />
);
