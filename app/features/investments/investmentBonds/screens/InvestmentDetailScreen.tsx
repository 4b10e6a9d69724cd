import { Loader } from '#/components/basics/Loading';
import { useVisit } from '#/components/hooks/useVisit';
import { LazyTabs } from '#/components/pages/LazyTabs';
import { Page } from '#/components/pages/Page';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import type { InvestmentsRoutes } from '../../routes';
import { BondInformationTab } from '../components/BondInformationTab';
import { CashHistoryTab } from '../components/CashHistoryTab';
import { InvestmentBand } from '../components/pieces';
import { INVESTMENT_STATUS, investmentBondOperations } from '../state';
import { useFound } from '../useFound';

const forget = () => {
  dispatch(investmentBondOperations.resetBondDetail());
  dispatch(investmentBondOperations.resetHistoryCash());
};

/** One holding. What it pays is told once it is the customer's. */
export default function InvestmentDetailScreen({ route }: ScreenProps<InvestmentsRoutes['InvestmentDetailScreen']>) {
  const { item } = route.params;
  const { symbol, tsSeAcctId: seAcctId } = item;
  const [detail, loading] = useFound(
    () => investmentBondOperations.getBondDetail({ symbol, seAcctId }),
    ([first]) => first,
  );
  useVisit(route.key, undefined, forget);

  const information = <BondInformationTab item={detail} />;
  return (
    <Page ground title={t('investmentBond.title')}>
      {!loading && <InvestmentBand title="investmentBond.infoCode" />}
      {detail?.status === INVESTMENT_STATUS.WAITING && information}
      {detail && detail.status !== INVESTMENT_STATUS.WAITING && (
        <LazyTabs
          narrow
          tabs={[
            ['detail', t('investmentBond.detailInfo'), information],
            ['history', t('investmentBond.cashHistory'), <CashHistoryTab key="history" item={item} />],
          ]}
        />
      )}
      <Loader modalVisible={loading} />
    </Page>
  );
}
