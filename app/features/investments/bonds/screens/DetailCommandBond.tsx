/*
 * Shows one bond order before it is paid: buyer, seller, bond, deal and charges, all read from the
 * order in the route params. It makes no request and changes no state. The button hands the same
 * order object on to ConfirmBondPayment, so what is shown here is what the next step works with.
 * The nested parts of the order are optional and are read with fallbacks, which keeps the labels
 * in place when a value is missing.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { amountText } from '#/components/fields/AmountLabel';
import { InfoRows } from '#/components/lists/InfoRows';
import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { plural } from '#/core/utils/figures';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import type { InvestmentsRoutes } from '../../routes';
import { BondCard, BondOrderSection } from '../components/pieces';
import { chargesOf, partyText } from '../rules';
import type { BondOrderParty } from '../state';

/**
 * Buyer and seller both go through here, so their rows have the same order. A missing party or
 * field gives an empty string and not a missing row: a party with only a phone gives '', the
 * phone, ''.
 */
const partyFacts = (party?: BondOrderParty) => [
  { label: t('bond.id_number'), content: party?.idCardNo ?? '' },
  { label: t('bond.phone'), content: party?.phone ?? '' },
  { label: t('bond.address'), content: party?.address ?? '' },
];

/** Who sells what to the customer, and what that costs. */
export default function DetailCommandBond({ route }: ScreenProps<InvestmentsRoutes['DetailCommandBond']>) {
  const { item } = route.params;
  // customerInfo is shown as the buyer and refcustomerInfo as the seller. SuccessBondPayment reads
  // them the same way round, so the two screens have to change together.
  const { customerInfo, refcustomerInfo, bondInfo, orderInfo, txDate } = item;
  // Only an exact 'D' counts in days. Every other pType, a missing one included, is read as
  // months.
  const unit = t(orderInfo?.pType === 'D' ? 'transfer.day' : 'transfer.month');
  // A count of 0 or none leaves the period empty, where the template alone would print
  // "undefined". With kyHanSp 6 and pType 'M' the row reads 6, a space and the month word in the
  // form that plural picks for 6.
  const period = orderInfo?.kyHanSp ? `${orderInfo.kyHanSp} ${plural(unit, orderInfo.kyHanSp)}` : '';
  return (
    <Page ground title={t('bond.payment')} subTitle={t('bond.order_info')}>
      <ScrollView contentContainerStyle={styles.content}>
        <BondOrderSection title={t('bond.buyer')} summary={partyText(customerInfo)} infos={partyFacts(customerInfo)} />
        <BondOrderSection
          title={t('bond.seller')}
          summary={partyText(refcustomerInfo)}
          infos={partyFacts(refcustomerInfo)}
        />
        <BondOrderSection
          title={t('bond.info')}
          summary={bondInfo?.symbol}
          infos={[
            { label: t('bond.par_value'), content: amountText(bondInfo?.parValue) },
            { label: t('bond.issued'), content: bondInfo?.issueDate ?? '' },
            { label: t('bond.expires'), content: bondInfo?.expireDate ?? '' },
          ]}
        />
        <BondOrderSection
          title={t('bond.deal')}
          summary={orderInfo?.maSp}
          infos={[
            { label: t('bond.unit_price'), content: amountText(orderInfo?.matchPrice) },
            { label: t('bond.count'), content: String(orderInfo?.matchQTTY ?? '') },
            { label: t('bond.deal_value'), content: amountText(orderInfo?.matchVal) },
            { label: t('bond.received'), content: txDate ?? '' },
            { label: t('bond.holding_period'), content: period },
          ]}
        />
        <BondCard title={t('bond.charges')}>
          <InfoRows infos={chargesOf(item)} />
        </BondCard>
        <View style={styles.agreed}>
          <Image source={Images.icn_agree} style={styles.tick} />
          <Text style={styles.agreedText}>{t('bond.agreed')}</Text>
        </View>
      </ScrollView>
      <ConfirmButton text={t('bond.pay')} onPress={() => push('ConfirmBondPayment', { detailBond: item })} />
    </Page>
  );
}

/**
 * The tick is 20 high to match the line height of the sentence beside it. With flex 1 the sentence
 * wraps within the width that is left and doesn't run out of the row.
 */
const styles = StyleSheet.create({
  content: { padding: scaled(16), gap: scaled(12) },
  agreed: { flexDirection: 'row', alignItems: 'center', gap: scaled(8), paddingVertical: scaled(8) },
  tick: { width: 20, height: 20 },
  agreedText: { flex: 1, lineHeight: 20 },
});
