import { ScrollView } from 'react-native';
import { InfoRows } from '#/components/lists/InfoRows';
import { Page } from '#/components/pages/Page';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import type { InvestmentsRoutes } from '../../routes';
import { CouponNote } from '../components/pieces';
import { paymentFacts } from '../rules';

/** One payment of a bond. */
export default function BondCashFollow({ route }: ScreenProps<InvestmentsRoutes['BondCashFollow']>) {
  const { data, ccy } = route.params;
  return (
    <Page ground title={t('investmentBond.cashHistory')} subTitle={t('investmentBond.detailInfo')}>
      <ScrollView>
        <CouponNote />
        <InfoRows infos={paymentFacts(data, ccy)} />
      </ScrollView>
    </Page>
  );
}
