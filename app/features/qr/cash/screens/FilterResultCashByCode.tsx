import { Page } from '#/components/pages/Page';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { CashCodeList } from '../components/CashCodeList';
import type { CashRoutes } from '../routes';

export default function FilterResultCashByCode({ route }: ScreenProps<CashRoutes['FilterResultCashByCode']>) {
  return (
    <Page ground title={t('cash_by_code.result')} rightIcon={null}>
      <CashCodeList codes={route.params.lstSearch} empty={t('cash_by_code.list_empty')} />
    </Page>
  );
}
