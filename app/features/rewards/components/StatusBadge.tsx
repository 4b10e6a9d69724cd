import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Text } from '#/components/basics/Text';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { Corners } from '#/themes/sizes';
import type { VoucherDetailRecord, VoucherRecord } from '../records';
import { endOf, stampOf } from '../stamp';

type PillProps = { text: string; ink: string; ground: string; style?: StyleProp<ViewStyle> };
const Pill = ({ text, ink, ground, style }: PillProps) => (
  <Text numberOfLines={1} style={[styles.pill, { color: ink, backgroundColor: ground }, style]}>
    {text}
  </Text>
);

/** How a movement of Kerno has ended. */
export function StatusBadge({ status }: { status?: number }) {
  // The bank may write a number as text, and an empty text is not 0.
  switch (String(status)) {
    case '0':
      return <Pill text={t('loyalty_v2.success')} ink={Colors.successInk} ground={Colors.usedBg} />;
    case '-1':
    case '2':
      return <Pill text={t('loyalty_v2.processing')} ink={Colors.pendingResult} ground={Colors.unusedBg} />;
    default:
      return <Pill text={t('loyalty_v2.failed')} ink={Colors.failResult} ground={Colors.badgeRing} />;
  }
}

type StampProps = { voucher?: VoucherRecord; detail?: VoucherDetailRecord | null };

/** Until when a voucher can be used, or why it cannot. Only what the customer owns can be unused. */
export function VoucherStamp({ voucher, detail }: StampProps) {
  const end = endOf(voucher, detail);
  switch (stampOf(voucher, detail)) {
    case 'expired':
      return <Pill text={t('loyalty_v2.voucherExpired')} ink={Colors.expired} ground={Colors.light3} />;
    case 'used':
      return <Pill text={t('loyalty_v2.voucherUsed')} ink={Colors.used} ground={Colors.usedBg} />;
    case 'unused': {
      const until = end && `${t('loyalty_v2.expriedDate')}: ${Utils.toDateLoyalty(end)}`;
      const text = until ?? (voucher?.transactionId && t('loyalty_v2.voucherUnused'));
      return text ? <Pill text={text} ink={Colors.unused} ground={Colors.unusedBg} /> : null;
    }
  }
}

const styles = StyleSheet.create({
  pill: {
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: Corners.card,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 18,
    fontWeight: '600',
    textAlign: 'center',
  },
});
