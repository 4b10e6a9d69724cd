import { useEffect, useEffectEvent, useState } from 'react';
import { Loader } from '#/components/basics/Loading';
import { useVisit } from '#/components/hooks/useVisit';
import { LazyTabs } from '#/components/pages/LazyTabs';
import { Page } from '#/components/pages/Page';
import { useAnswers } from '#/core/answers';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import type { InvestmentsRoutes } from '../../routes';
import { BondInformationTab } from '../components/BondInformationTab';
import { CashHistoryTab } from '../components/CashHistoryTab';
import { InvestmentBand } from '../components/pieces';
import { showErrorInvestment } from '../messages';
import { INVESTMENT_STATUS, type InvestmentBondDetail, investmentBondOperations } from '../state';

const forget = () => {
  dispatch(investmentBondOperations.resetBondDetail());
  dispatch(investmentBondOperations.resetHistoryCash());
};

/** One holding. What it pays is told once it is the customer's. */
export default function InvestmentDetailScreen({ route }: ScreenProps<InvestmentsRoutes['InvestmentDetailScreen']>) {
  const { item } = route.params;
  const { symbol, tsSeAcctId: seAcctId } = item;
  const [detail, setDetail] = useState<InvestmentBondDetail>();
  const [answerTo, loading] = useAnswers((problem) => showErrorInvestment(problem, pop));
  const opened = useEffectEvent(async () => {
    const answer = await answerTo(investmentBondOperations.getBondDetail({ symbol, seAcctId }));
    setDetail(answer?.data?.[0]);
  });
  useEffect(() => void opened(), []);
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
