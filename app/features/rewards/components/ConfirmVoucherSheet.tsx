/*
 * Shows a voucher with its price beside the points that the customer has, and lets the purchase go
 * on if they suffice. The balance comes from the store, the price from the detail, and one
 * comparison steers the border, the warning and the button together. The sheet spends nothing
 * itself: it reports to its owner through onConfirm and onClose.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Sheet } from '#/components/sheets/Sheet';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import type { VoucherDetailRecord } from '../records';
import { Kerno } from './Kerno';
import { LinearGradientButton } from './LinearGradientButton';
import { VoucherStamp } from './StatusBadge';
import { VoucherThumbnail } from './VoucherThumbnail';

/**
 * The owner holds the visibility. Confirming doesn't close the sheet from here, so onConfirm has
 * to see to that where it is wanted.
 */
type Props = { visible: boolean; detail: VoucherDetailRecord; onClose: () => void; onConfirm: () => void };

/** What the voucher costs and what there is, before Kerno are spent on it. */
export function ConfirmVoucherSheet({ visible, detail, onClose, onConfirm }: Props) {
  // Where the bank writes numbers as texts, "36290" would be less than "500".
  const balance = Number(useSelector(({ loyalty_v2 }) => loyalty_v2.myPointComplete?.totalPoint) ?? 0);
  // A voucher that comes without a price counts as costing 0, and the price row then shows 0 as
  // well.
  const { name, avatar, pointPrice = 0 } = detail;
  // A balance equal to the price is enough: 500 against 500 passes, 499 doesn't. As the balance is
  // a number, a price that came as text is compared by its value too.
  const isTooLittle = balance < pointPrice;
  return (
    <Sheet visible={visible} title={t('loyalty_v2.title_confirm_info')} onClose={onClose}>
      <View style={styles.body}>
        <View style={styles.voucher}>
          <VoucherThumbnail uri={avatar} style={styles.picture} />
          <View style={styles.facts}>
            <Text numberOfLines={2} style={styles.name}>
              {name}
            </Text>
            <View style={styles.stamp}>
              <VoucherStamp detail={detail} />
            </View>
          </View>
        </View>
        <View style={styles.price}>
          <Kerno points={pointPrice} size={28} style={styles.amount} />
        </View>
        <Text style={styles.label}>{t('loyalty_v2.source')}</Text>
        <View style={[styles.source, isTooLittle && styles.short]}>
          <Text>{t('loyalty_v2.Kerno_available')}</Text>
          <Kerno points={balance} />
        </View>
        {isTooLittle && (
          <Text accessibilityRole="alert" style={styles.warning}>
            {t('loyalty_v2.not_enought_point_confirm')}
          </Text>
        )}
        <LinearGradientButton
          title={t('loyalty_v2.title_confirm')}
          isDisabled={isTooLittle}
          onClick={onConfirm}
          extraStyle={styles.button}
        />
      </View>
    </Sheet>
  );
}

/**
 * The style short changes just the border's colour and relies on the width that source sets, so
 * the row keeps its size when points are lacking. In facts, flex makes a long name wrap beside the
 * picture instead of running out of the row.
 */
const styles = StyleSheet.create({
  body: { padding: scaled(16), gap: 8 },
  voucher: { flexDirection: 'row', gap: 12 },
  picture: { width: scaled(112), height: scaled(72), borderRadius: Corners.card },
  facts: { flex: 1, gap: 6 },
  name: { fontSize: 16, lineHeight: 21, fontWeight: '600', color: Colors.title_blue },
  stamp: { alignItems: 'flex-start' },
  price: { alignItems: 'center', paddingVertical: scaled(12) },
  amount: { color: Colors.brand },
  label: { fontSize: 14, color: Colors.quiet },
  source: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingHorizontal: scaled(16),
    borderRadius: Corners.card,
    borderWidth: 1,
    borderColor: Colors.line,
  },
  short: { borderColor: Colors.failResult },
  warning: { fontSize: 14, lineHeight: 19, color: Colors.failResult },
  button: { marginTop: scaled(12) },
});
