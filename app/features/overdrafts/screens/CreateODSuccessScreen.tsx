import { amountText } from '#/components/fields/AmountLabel';
import { ResultRow } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import type { OverdraftsRoutes } from '../routes';

/** The overdraft is open. */
export default function CreateODSuccessScreen({ route }: ScreenProps<OverdraftsRoutes['CreateODSuccessScreen']>) {
  const { content, opened, order } = route.params;
  return (
    <Success route={route} message={content} hideSaveInfo hideEmail>
      <ResultRow label={t('overdraft.fromOnlineSaving.account_no')} value={opened?.overDrafAccount} />
      <ResultRow label={t('overdraft.fromOnlineSaving.overdraftLimit')} value={amountText(order.odLimit)} />
      <ResultRow label={t('overdraft.fromOnlineSaving.odInterestRate')} value={order.rate} />
      <ResultRow
        label={t('overdraft.fromOnlineSaving.expireDate')}
        value={Utils.toStringServerDate(order.expireDate)}
      />
    </Success>
  );
}
