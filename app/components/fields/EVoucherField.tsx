import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { ConfirmIcon } from '#/components/lists/ConfirmItem';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { FormRow } from './FormRow';

type Voucher = { discountTitle?: string };

type Props = {
  ref?: Ref<{ setVoucher: (voucher?: Voucher | null) => void }>;
  /** Shown first; afterwards only `setVoucher` changes the row. */
  voucher?: Voucher | null;
  title?: string;
  placeHolder?: string;
  onVoucherPress?: () => void;
  /** On a review screen: shown, not to be changed. */
  isConfirmed?: boolean;
  /** Alone in a card: between its edges there are no margins, and nothing to part it from. */
  isInCard?: boolean;
};

/** The e-voucher that goes with a payment. */
export function EVoucherField({ ref, voucher, title, placeHolder, onVoucherPress, isConfirmed, isInCard }: Props) {
  const [shown, setVoucher] = useState(voucher);
  useImperativeHandle(ref, () => ({ setVoucher }), []);
  return (
    <FormRow
      title={title}
      bottomline={!isInCard}
      style={isConfirmed && !isInCard && styles.confirmed}
      onPress={isConfirmed ? undefined : () => onVoucherPress?.()}
      right={isConfirmed ? <ConfirmIcon /> : <Icon name="icon-detail" size={22} color={Colors.brand} />}
    >
      {shown ? (
        <View style={styles.tag}>
          <Image source={Images.ziczac} style={styles.edge} resizeMode="stretch" />
          <View style={styles.box}>
            <Text numberOfLines={1} style={styles.text}>
              {shown.discountTitle}
            </Text>
          </View>
        </View>
      ) : (
        <Text style={styles.placeholder}>{placeHolder}</Text>
      )}
    </FormRow>
  );
}

const styles = StyleSheet.create({
  /** Stands among facts that leave their margin to the page. */
  confirmed: { paddingHorizontal: 0 },
  placeholder: { color: Colors.faint },
  tag: { flexDirection: 'row', alignSelf: 'flex-start', height: scaled(26) },
  edge: { width: scaled(6), height: '100%' },
  box: {
    flexShrink: 1,
    justifyContent: 'center',
    paddingHorizontal: scaled(8),
    borderWidth: 1.5,
    borderLeftWidth: 0,
    borderColor: Colors.chart1,
    borderTopRightRadius: Corners.mark,
    borderBottomRightRadius: Corners.mark,
  },
  text: { color: Colors.chart1, fontSize: 14 },
});
