import { ScrollView, StyleSheet, View } from 'react-native';
import { AccountFacts } from '#/components/accounts/SelectAccount';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { amountText } from '#/components/fields/AmountLabel';
import { EVoucherField } from '#/components/fields/EVoucherField';
import { FormRow } from '#/components/fields/FormRow';
import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { useEnding } from '#/flows/verification/useEnding';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { marketPlaceComplete } from '../marketPlace';
import { OrderFacts } from '../OrderFacts';
import type { MarketPlaceConfirmScreenParams } from '../routes';

/** The prepared order as the bank understood it, and the customer's word for it. */
export default function MarketPlaceConfirmScreen({ route }: ScreenProps<MarketPlaceConfirmScreenParams>) {
  const { prepareInfo, accInfo, eVoucher } = route.params;
  const { preview, authVerificationId, tokenTransaction } = prepareInfo;
  const { complete, busy } = useEnding();

  const confirm = () =>
    complete(
      { authVerificationId, provedFirst: true, request: () => marketPlaceComplete({ tokenTransaction }) },
      {
        proof: (paid) => !!paid?.billId,
        result: (paymentInfo) => push('MarketPlaceResultScreen', { paymentInfo: paymentInfo! }),
        refused: (failure) => push('MarketPlaceResultScreen', { reason: failure?.message }),
        left: () => {},
        open: {
          at: 'accounts',
          facts: [
            { label: t('market_place.total_fee'), value: amountText(preview.amount) },
            { label: t('market_place.order_code'), value: preview.billId },
          ],
        },
      },
    );

  return (
    <Page ground title={t('market_place.payment_service')}>
      <ScrollView contentContainerStyle={styles.cards}>
        <View style={styles.card}>
          <OrderFacts order={preview} />
        </View>
        <View style={styles.card}>
          <FormRow title={t('market_place.acc_fee')}>
            <AccountFacts account={accInfo} />
          </FormRow>
        </View>
        {eVoucher && (
          <View style={styles.card}>
            <EVoucherField isConfirmed isInCard voucher={eVoucher} title={t('market_place.voucher')} />
          </View>
        )}
        {!!preview.remark && (
          <View style={styles.card}>
            <FormRow title={t('market_place.payment_content')} content={preview.remark} />
          </View>
        )}
      </ScrollView>
      <ConfirmButton text={t('market_place.confirm')} loading={busy} onPress={confirm} />
    </Page>
  );
}

const styles = StyleSheet.create({
  cards: { padding: scaled(16), gap: scaled(12) },
  card: {
    borderRadius: Corners.card,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
});
