import { View } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Page } from '#/components/pages/Page';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';
import { BatchReceivers } from '../components/BatchReceivers';
import { TotalsCard } from '../components/TotalsCard';
import type { InterbankRoutes } from '../interbankRoutes';

/** Who got money from a list. */
export default function TransferBatchSuccessDetail({
  route,
}: ScreenProps<InterbankRoutes['TransferBatchSuccessDetail']>) {
  const { listBatch } = route.params;
  return (
    <Page title={t('transfer.title')} subTitle={t('transfer.manager_benefit')}>
      <BatchReceivers
        batch={listBatch}
        header={
          <View style={{ marginTop: scaled(16) }}>
            <TotalsCard
              amount={listBatch?.totalAmount}
              count={listBatch?.items?.length ?? 0}
              fee={listBatch?.totalFee}
            />
          </View>
        }
      />
      <ConfirmButton text={t('transfer.understand')} onPress={pop} />
    </Page>
  );
}
