import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { amountText } from '#/components/fields/AmountLabel';
import { usePause } from '#/components/hooks/usePause';
import { InfoRows } from '#/components/lists/InfoRows';
import { Page } from '#/components/pages/Page';
import { isRefusal } from '#/core/api/outcomes';
import { useAsk } from '#/core/ask';
import { popToPop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountOperations } from '#/features/accounts/state/account';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { InvestmentsRoutes } from '../../routes';
import { Agreed, BondCard } from '../components/pieces';
import { partyText } from '../rules';
import { type BondOrderParty, bondOperations } from '../state';

const READING = 500;

type ItemProps = { title: string; party?: BondOrderParty; balance?: number };

const BondConfirmItem = ({ title, party, balance }: ItemProps) => (
  <BondCard title={title}>
    <View style={styles.party}>
      <Agreed>
        <Text style={styles.name}>{partyText(party)}</Text>
        {balance !== undefined && (
          <Text style={styles.label}>{t('bond.balance', { amount: amountText(balance) })}</Text>
        )}
      </Agreed>
    </View>
  </BondCard>
);

/** What leaves the customer's account. The button holds the order until it is paid. */
export default function ConfirmBondPayment({ route }: ScreenProps<InvestmentsRoutes['ConfirmBondPayment']>) {
  const { detailBond } = route.params;
  const { customerInfo, refcustomerInfo, PaymentInfo } = detailBond;
  const account = useSelector((state) =>
    state.account.accountPayment.find(({ acctNo }) => acctNo === customerInfo?.bankAccount),
  );
  const [askAccounts] = useAsk();
  const [ask, holding] = useAsk();
  const pause = usePause();
  const opened = useEffectEvent(() => void askAccounts(accountOperations.getAcountList(), { repeatable: true }));
  useEffect(opened, []);

  const hold = async () => {
    const answer = await ask(bondOperations.holdOrder(detailBond.exorderId), { repeatable: true });
    if (answer.ok) {
      const { data, message } = answer.data ?? {};
      if (data?.tokenTransaction) push('VerifyBondPayment', { detailBond, dataTrans: data });
      else Utils.toast(message || t('bond.failed'));
    } else if (answer.failure.answered && !isRefusal(answer.failure)) {
      await pause(READING);
      popToPop();
      dispatch(bondOperations.resetDataBondWhenCompleted());
    }
  };

  return (
    <Page ground title={t('bond.payment')} subTitle={t('bond.confirm')}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.total}>
          <Text style={styles.label}>{t('bond.total')}</Text>
          <Text adjustsFontSizeToFit numberOfLines={1} style={styles.amount}>
            {amountText(PaymentInfo?.totalAmountofBuyer)}
          </Text>
        </View>
        <BondConfirmItem title={t('bond.buyer_account')} party={customerInfo} balance={account?.availableBalance} />
        <BondConfirmItem title={t('bond.seller_account')} party={refcustomerInfo} />
        <BondCard title={t('bond.payment_info')}>
          <InfoRows
            infos={[
              [t('bond.amount'), amountText(PaymentInfo?.soTien)],
              [t('bond.fee'), amountText(PaymentInfo?.totalFeeAndVatOfBuyer)],
              [t('bond.income_tax'), amountText(PaymentInfo?.totalSellTaxOTCOfBuyer)],
              [t('bond.message'), PaymentInfo?.noiDung],
              [t('bond.date'), Utils.currentDateToStringServerDate()],
            ].map(([label = '', text]) => ({
              label,
              content: (
                <Agreed>
                  <Text style={styles.value}>{text}</Text>
                </Agreed>
              ),
            }))}
          />
        </BondCard>
      </ScrollView>
      <ConfirmButton loading={holding} onPress={hold} />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { padding: scaled(16), gap: scaled(12) },
  total: { alignItems: 'center', gap: scaled(4), paddingVertical: scaled(8) },
  label: { color: Colors.quiet },
  amount: { fontSize: 28, lineHeight: 36, fontWeight: 'bold', color: Colors.brand },
  party: { padding: scaled(16), paddingTop: scaled(8) },
  name: { fontWeight: 'bold', lineHeight: 20 },
  value: { maxWidth: scaled(190), fontSize: 14, fontWeight: 'bold', textAlign: 'right' },
});
