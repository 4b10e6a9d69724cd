import { View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Rows } from '#/components/lists/Rows';
import { Page } from '#/components/pages/Page';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { cardStyle, Fact, inDong, TotalsCard } from '../components/TotalsCard';
import type { InterbankRoutes } from '../interbankRoutes';

/** Every part of a transfer that the bank splits. */
export default function DetailSplitTransaction({ route }: ScreenProps<InterbankRoutes['DetailSplitTransaction']>) {
  const { lblAmountBatch, lblSumFee, splitTransactions = [] } = route.params.prepareBatchSML;
  return (
    <Page title={t('transfer.split_transaction_info')} subTitle={t('transfer.interbank_transfer')}>
      <Rows
        style={{ flex: 1 }}
        contentContainerStyle={cardStyle.cards}
        data={splitTransactions}
        keyExtractor={(_, index) => String(index)}
        ListHeaderComponent={
          <>
            <TotalsCard amount={lblAmountBatch} count={splitTransactions.length} fee={lblSumFee} />
            <Text accessibilityRole="header" style={[cardStyle.title, { marginTop: 20 }]}>
              {t('transfer.transaction_list')}
            </Text>
          </>
        }
        renderItem={({ item: { lblAmount, fee }, index }) => (
          <View style={cardStyle.card}>
            <Fact label={t('transfer.transaction') + (index + 1)} value={inDong(lblAmount)} />
            <Fact label={t('transfer.fee')} value={inDong(fee)} />
          </View>
        )}
      />
      <ConfirmButton text={t('transfer.understand')} onPress={pop} />
    </Page>
  );
}
