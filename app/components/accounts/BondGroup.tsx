import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { AccountGroupCard } from './AccountGroupCard';

type Bond = { OWNCODE: string; SUM_VALUES: string };

/** The bonds that a customer holds, wherever they are listed. */
export const BondGroup = ({ bonds, total }: { bonds: readonly Bond[]; total: number }) => (
  <AccountGroupCard
    expand
    iconName="icon_bond"
    title={t('bond.title')}
    amount={total}
    currencyCode="VND"
    data={bonds.map(({ OWNCODE, SUM_VALUES }) => ({
      title: t('investmentBond.code'),
      content: OWNCODE,
      amount: SUM_VALUES,
      currencyCode: 'VND',
    }))}
    onItemPress={(index) => push('InforBondBalance', { index, ownCode: bonds[index]!.OWNCODE })}
  />
);
