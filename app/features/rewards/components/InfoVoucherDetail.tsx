import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { KindTabs } from '#/components/pages/KindTabs';
import { push } from '#/core/navigation';
import { type TextKey, t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners, OwnType } from '#/themes/sizes';
import { inLanguage } from '../language';
import type { GuideStep, VoucherDetailRecord, VoucherRecord } from '../records';
import { stampOf } from '../stamp';
import { Kerno } from './Kerno';
import { LoyaltyHtmlView } from './LoyaltyHtmlView';
import { NumberedRow } from './NumberedRow';
import { Card } from './RewardsFrame';
import { Seam } from './Seam';
import { Shops } from './Shops';
import { ShowCodeVoucher } from './ShowCodeVoucher';
import { VoucherStamp } from './StatusBadge';

const SHOWN_SHOPS = 5;

const Part = ({ title, onPress, children }: { title: TextKey; onPress?: () => void; children: ReactNode }) => (
  <Card style={styles.part}>
    <Touchable onPress={onPress} style={styles.head}>
      <Text accessibilityRole="header" style={styles.heading}>
        {t(title)}
      </Text>
      {onPress && <Icon name="icon-detail" size={16} color={Colors.quiet} />}
    </Touchable>
    {children}
  </Card>
);

function Guide({ steps, detail }: { steps: GuideStep[]; detail: VoucherDetailRecord }) {
  const shops = detail.productAddresses ?? [];
  const hasMore = shops.length > SHOWN_SHOPS;
  return (
    <>
      <Part title="loyalty_v2.how_to_use_voucher">
        {steps.map(({ priority, content, contentEn }, index) => (
          <NumberedRow key={index} number={priority || index + 1}>
            <View style={styles.fill}>
              <LoyaltyHtmlView value={inLanguage(content, contentEn)} />
            </View>
          </NumberedRow>
        ))}
      </Part>
      {!!shops.length && (
        <Part
          title="loyalty_v2.location_apply"
          onPress={hasMore ? () => push('AddressApplyVoucherScreen', { shops }) : undefined}
        >
          <Shops shops={shops} most={SHOWN_SHOPS} />
        </Part>
      )}
    </>
  );
}

type Props = { itemVoucherCurrent?: VoucherRecord; detail: VoucherDetailRecord; steps: GuideStep[] };

/** What a voucher is, what it costs or shows at the till, and how and where it is used. */
export function InfoVoucherDetail({ itemVoucherCurrent: voucher, detail, steps }: Props) {
  const [tab, setTab] = useState<'info' | 'guide'>('info');
  const [code] = voucher?.dealCodes ?? [];
  const isShown = code && stampOf(voucher, detail) === 'used';
  return (
    <View style={styles.panel}>
      <View>
        <LinearGradient colors={Colors.slotGradient} style={styles.slot} />
        <Card style={styles.ticket}>
          <Text accessibilityRole="header" style={styles.name}>
            {detail.name}
          </Text>
          <View style={styles.seam}>
            <Seam />
          </View>
          <View style={styles.facts}>
            {voucher?.transactionId ? <View /> : <Kerno points={detail.pointPrice} size={22} style={styles.price} />}
            <VoucherStamp voucher={voucher} detail={detail} />
          </View>
          {isShown && <ShowCodeVoucher code={code} />}
        </Card>
      </View>
      <View style={styles.tabs}>
        <KindTabs
          value={tab}
          onChange={setTab}
          tabs={[
            ['info', t('loyalty_v2.usage_information')],
            ['guide', t('loyalty_v2.usage_guide')],
          ]}
        />
      </View>
      {tab === 'guide' ? (
        <Guide steps={steps} detail={detail} />
      ) : (
        <>
          <Part title="loyalty_v2.description_voucher">
            <LoyaltyHtmlView value={detail.description} />
          </Part>
          <Part title="loyalty_v2.condition_use_voucher">
            <LoyaltyHtmlView value={detail.condition} />
          </Part>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  panel: { gap: scaled(16), marginTop: scaled(16) },
  /** The ticket comes out of it. */
  slot: { height: 12, marginHorizontal: scaled(8), borderRadius: Corners.round },
  ticket: { gap: 14, marginTop: -6, overflow: 'hidden' },
  seam: { marginHorizontal: scaled(-16) },
  name: { fontSize: OwnType.rewardsTitle, lineHeight: 26, fontWeight: 'bold', color: Colors.title_blue },
  facts: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  price: { color: Colors.brand },
  tabs: { marginHorizontal: scaled(16), borderRadius: Corners.card, overflow: 'hidden' },
  part: { gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  heading: { flex: 1, fontSize: 16, lineHeight: 24, fontWeight: '600', color: Colors.title_blue },
});
