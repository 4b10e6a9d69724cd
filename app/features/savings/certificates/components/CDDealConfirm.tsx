import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { TransactionKind } from '../codes';
import { isOwn, sumOf } from '../deals';
import type { Deal } from '../records';
import { money } from '../words';
import { CDInfoRow } from './facts';
import { OrderTerms } from './OrderTerms';

const AGREEMENTS = {
  sell: 'certificatesOfDeposit.termConditionExtendSell',
  buy: 'certificatesOfDeposit.termConditionExtendBuy',
} as const;

type Props = { deals: readonly Deal[]; type: TransactionKind; termsId?: string; onConfirm: () => void };

/** How many deals are confirmed at once, what they come to, and their terms. */
export function CDDealConfirm({ deals, type, termsId, onConfirm }: Props) {
  const [agreed, setAgreed] = useState(false);
  // A change of a certificate that the customer keeps is neither a sale nor a purchase.
  const own = isOwn(type, deals[0]);
  const count = `${deals.length} ${t(deals.length === 1 ? 'certificatesOfDeposit.deal.oneDeal' : 'certificatesOfDeposit.deal.deal')}`;
  return (
    <View style={styles.content}>
      <CDInfoRow title={t('certificatesOfDeposit.deal.confirmQuantity')} content={count} />
      {!own && <CDInfoRow title={t('certificatesOfDeposit.totalMoney')} content={money(sumOf(type, deals))} />}
      <View style={styles.line} />
      <OrderTerms
        termsId={termsId}
        termString={own ? undefined : AGREEMENTS[type === 'sell' ? 'sell' : 'buy']}
        checked={agreed}
        output={setAgreed}
      />
      <ConfirmButton text={t('certificatesOfDeposit.confirm')} disabled={!agreed} onPress={onConfirm} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: scaled(16), paddingTop: scaled(12) },
  line: { height: 1, marginTop: scaled(8), backgroundColor: Colors.line },
});
