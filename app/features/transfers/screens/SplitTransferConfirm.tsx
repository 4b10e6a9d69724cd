import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { Page } from '#/components/pages/Page';
import { Config } from '#/core/config';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { PreparedFacts } from '../components/PreparedFacts';
import { cardStyle, countOf, Fact, inDong } from '../components/TotalsCard';
import { useSplitTransAccounting } from '../ending/useSplitTransAccounting';
import { timeOfTransfer } from '../ending/useTransAccounting';
import type { InterbankRoutes } from '../interbankRoutes';
import { transferSelectors } from '../state/selectors';
import { transferOperations } from '../state/transfer';

/** A large amount as the bank splits it, and the customer's one word for all parts. */
export default function SplitTransferConfirm({ route }: ScreenProps<InterbankRoutes['SplitTransferConfirm']>) {
  const { prepared, fromAcc, fromAccName, identifyNumber, availableBalance, amountInWord, ...facts } = route.params;
  const { complete, busy } = useSplitTransAccounting(prepared);

  const confirm = () => {
    const { tokenTransaction, traceId, authVerificationId } = prepared;
    const { isQRTransfer } = facts;
    const body = { tokenTransaction, sessionId: '0', isQRTransfer, authStr: Config.verifiedBatchCode };
    return complete(
      {
        authVerificationId,
        provedFirst: true,
        request: (type) => transferOperations.transferBatch({ ...body, type }, traceId),
      },
      { ...facts, createTimeTransfer: timeOfTransfer() },
      // The order is still there to be confirmed.
      { left: () => {}, notProved: () => {} },
    );
  };

  return (
    <Page title={t('transfer.title')} subTitle={t('transfer.title_confirm')}>
      <ScrollView contentContainerStyle={styles.rows}>
        <PreparedFacts
          facts={route.params}
          prepared={prepared}
          availableBalance={availableBalance}
          amount={prepared.lblAmountBatch}
          fee={{ title: t('ttr.transaction_fee'), amount: prepared.lblSumFee }}
        />
        {facts.isNow === false && !!prepared.lblScheduleFromTime && (
          <ConfirmItem title={t('transfer.time')} content={prepared.lblScheduleFromTime} />
        )}
        <View style={[cardStyle.card, styles.parts]}>
          <Touchable style={styles.head} onPress={() => push('DetailSplitTransaction', { prepareBatchSML: prepared })}>
            <Text style={styles.title}>{t('transfer.split_transaction_info')}</Text>
            <Icon name="icon-detail" size={20} color={Colors.brand} />
          </Touchable>
          {transferSelectors.groupListTransaction(prepared.splitTransactions).map((group, index) => {
            const amount = group[0]?.lblAmount;
            return (
              <Fact
                key={index}
                label={countOf(group.length)}
                value={inDong(amount)}
                below={transferSelectors.amountToWord(String(amount ?? ''))}
              />
            );
          })}
        </View>
      </ScrollView>
      <ConfirmButton text={t('application.title_confirm')} loading={busy} onPress={confirm} />
    </Page>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: scaled(16), paddingBottom: scaled(24) },
  parts: { marginTop: scaled(16) },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  title: { flex: 1, fontWeight: 'bold', color: Colors.brand },
});
