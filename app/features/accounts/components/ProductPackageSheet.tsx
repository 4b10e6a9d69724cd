import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { TickMark } from '#/components/basics/TickMark';
import { Touchable } from '#/components/basics/Touchable';
import { BottomSheet, type BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { PerfectNumberProduct } from '../state/accountBT';

type Props = {
  ref?: Ref<{ show: () => void }>;
  data?: readonly PerfectNumberProduct[] | null;
  /** Code of the chosen package. */
  defaultValue?: string;
  onSelect?: (product: PerfectNumberProduct) => void;
};

const pointsOf = ({ description = '' }: PerfectNumberProduct) =>
  description
    .split('+')
    .map((point) => point.trim())
    .filter(Boolean);

/** The packages that an account can come with. */
export function ProductPackageSheet({ ref, data, defaultValue, onSelect }: Props) {
  const sheet = useRef<BottomSheetHandle>(null);
  useImperativeHandle(ref, () => ({ show: () => sheet.current?.show() }));

  const pick = (product: PerfectNumberProduct) => {
    sheet.current?.hide();
    onSelect?.(product);
  };
  const seeMore = ({ urlProduct, productName }: PerfectNumberProduct) => {
    if (!urlProduct) return;
    sheet.current?.hide();
    push('ekycWebview', { urlRequest: urlProduct, title: productName });
  };
  return (
    <BottomSheet ref={sheet} title={t('chosen_number.choose_package')} snapPoint={420}>
      {(data ?? []).map((product, index) => {
        const checked = !!defaultValue && product.productAccount === defaultValue;
        return (
          <View key={product.productAccount} style={[styles.product, index > 0 && styles.line]}>
            <Touchable
              wait={0}
              onPress={() => pick(product)}
              accessibilityRole="radio"
              accessibilityState={{ checked }}
              style={styles.choice}
            >
              <TickMark checked={checked} size={scaled(24)} />
              <View style={styles.facts}>
                <Text style={styles.name}>{product.productName}</Text>
                {pointsOf(product).map((point) => (
                  <Text key={point} style={styles.point}>
                    • {point}
                  </Text>
                ))}
              </View>
            </Touchable>
            <Touchable onPress={() => seeMore(product)} accessibilityRole="link" style={styles.more}>
              <Text style={styles.moreText}>{t('chosen_number.detail')}</Text>
            </Touchable>
          </View>
        );
      })}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  product: { marginHorizontal: scaled(16), paddingTop: scaled(14) },
  line: { borderTopWidth: 1, borderTopColor: Colors.line },
  choice: { flexDirection: 'row', gap: scaled(12), minHeight: 44 },
  facts: { flex: 1, gap: scaled(4) },
  name: { fontSize: 16, fontWeight: 'bold' },
  point: { fontSize: 14, lineHeight: 20, color: Colors.quiet },
  more: { alignSelf: 'flex-end', minHeight: 44, justifyContent: 'center' },
  moreText: { fontSize: 14, color: Colors.brand, textDecorationLine: 'underline' },
});
