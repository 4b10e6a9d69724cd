import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { amountText } from '#/components/fields/AmountLabel';
import { InfoRows } from '#/components/lists/InfoRows';
import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import type { InvestmentsRoutes } from '../../routes';
import { BondCard, BondOrderSection } from '../components/pieces';
import { chargesOf, partyText } from '../rules';
import type { BondOrderParty } from '../state';

const partyFacts = (party?: BondOrderParty) => [
  { label: 'CMND', content: party?.idCardNo ?? '' },
  { label: 'SĐT', content: party?.phone ?? '' },
  { label: 'Địa chỉ', content: party?.address ?? '' },
];

/** Who sells what to the customer, and what that costs. */
export default function DetailCommandBond({ route }: ScreenProps<InvestmentsRoutes['DetailCommandBond']>) {
  const { item } = route.params;
  const { customerInfo, refcustomerInfo, bondInfo, orderInfo, txDate } = item;
  const period = orderInfo?.kyHanSp
    ? `${orderInfo.kyHanSp} ${t(orderInfo.pType === 'D' ? 'transfer.day' : 'transfer.month')}`
    : '';
  return (
    <Page ground title="Thanh toán trái phiếu" subTitle="Thông tin lệnh">
      <ScrollView contentContainerStyle={styles.content}>
        <BondOrderSection
          title="Bên nhận chuyển nhượng"
          summary={partyText(customerInfo)}
          infos={partyFacts(customerInfo)}
        />
        <BondOrderSection
          title="Bên chuyển nhượng"
          summary={partyText(refcustomerInfo)}
          infos={partyFacts(refcustomerInfo)}
        />
        <BondOrderSection
          title="Thông tin trái phiếu"
          summary={bondInfo?.symbol}
          infos={[
            { label: 'Mệnh giá', content: amountText(bondInfo?.parValue) },
            { label: 'Ngày phát hành', content: bondInfo?.issueDate ?? '' },
            { label: 'Ngày đáo hạn', content: bondInfo?.expireDate ?? '' },
          ]}
        />
        <BondOrderSection
          title="Thông tin Giao dịch"
          summary={orderInfo?.maSp}
          infos={[
            { label: 'Giá CN 1 TP', content: amountText(orderInfo?.matchPrice) },
            { label: 'Số lượng TP', content: String(orderInfo?.matchQTTY ?? '') },
            { label: 'Tổng giá trị CN', content: amountText(orderInfo?.matchVal) },
            { label: 'Ngày nhận CN', content: txDate ?? '' },
            { label: 'Thời gian nắm giữ', content: period },
          ]}
        />
        <BondCard title="Thuế và Phí">
          <InfoRows infos={chargesOf(item)} />
        </BondCard>
        <View style={styles.agreed}>
          <Image source={Images.icn_agree} style={styles.tick} />
          <Text style={styles.agreedText}>Đồng ý thanh toán giao dịch chuyển nhượng trái phiếu</Text>
        </View>
      </ScrollView>
      <ConfirmButton text="Thanh toán" onPress={() => push('ConfirmBondPayment', { detailBond: item })} />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { padding: scaled(16), gap: scaled(12) },
  agreed: { flexDirection: 'row', alignItems: 'center', gap: scaled(8), paddingVertical: scaled(8) },
  tick: { width: 20, height: 20 },
  agreedText: { flex: 1, lineHeight: 20 },
});
