import { type Ref, useImperativeHandle, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '#/components/basics/Icon';
import { MarkedText } from '#/components/basics/MarkedText';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { PillButton } from '#/components/buttons/Button';
import { BottomSheet, type BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled, window } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { numberTrans } from '../limits';
import type { LeftLimitInfo } from '../records';

export type SplitOfferHandle = BottomSheetHandle & { splitTransaction: (amount: number) => void };

type Props = {
  ref?: Ref<SplitOfferHandle>;
  data?: LeftLimitInfo | null;
  amount: number | string;
  onPressNormalTransfer: () => void;
  /** Gets the amount when it is above the limit of one transaction, else null. */
  onPressSplitTransfer: (amount: number | null) => void;
};

type WayProps = { icon: IconName; title: string; text: string; onPress: () => void };

const Way = ({ icon, title, text, onPress }: WayProps) => (
  <Touchable onPress={onPress} style={styles.way}>
    <Icon name={icon} size={24} color={Colors.brand} />
    <View style={styles.about}>
      <Text style={styles.title}>{title}</Text>
      <MarkedText boldStyle={styles.mark}>{text}</MarkedText>
    </View>
    <Icon name="icon-detail" size={18} color={Colors.brand} />
  </Touchable>
);

/** An amount that no single fast transfer carries can go as a normal transfer, or in several parts. */
export function SplitOfferSheet({ ref, data, amount, onPressNormalTransfer, onPressSplitTransfer }: Props) {
  const sheet = useRef<BottomSheetHandle>(null);
  const hide = () => sheet.current?.hide();
  const splitTransaction = (wanted: number) => {
    hide();
    onPressSplitTransfer(wanted > (data?.perTimeMaxAmount ?? Number.POSITIVE_INFINITY) ? wanted : null);
  };
  const transferNormally = () => {
    hide();
    onPressNormalTransfer();
  };
  useImperativeHandle(ref, () => ({ show: () => sheet.current?.show(), hide, splitTransaction }));
  if (!data) return null;
  return (
    <BottomSheet ref={sheet} title={t('transfer.over_limit_transaction')} snapPoint={window.height - 56}>
      <Image source={Images.transfer_split} resizeMode="contain" style={styles.picture} />
      <Text style={styles.sentence}>
        {t('transfer.over_limit_deal_1')}{' '}
        <Text style={styles.mark}>{Utils.displayAmount(data.maxLimit247) + t('transfer.over_limit_deal_2')}</Text>
      </Text>
      <Text style={styles.sentence}>{t('transfer.over_limit_support')}</Text>
      <Way
        icon="icon-chuyenkhoan"
        title={t('transfer.normal_transfer')}
        text={t('transfer.normal_transfer_des')}
        onPress={transferNormally}
      />
      <Way
        icon="icon-chuyenkhoan"
        title={t('transfer.split_trans')}
        text={t('transfer.split_total', { count: numberTrans(Number(amount), data) })}
        onPress={() => splitTransaction(Number(amount))}
      />
      <PillButton text={t('transfer.close_btn')} onPress={hide} textColor={Colors.brand} style={styles.close} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: scaled(200), height: scaled(200) },
  sentence: { marginHorizontal: scaled(24), marginBottom: scaled(8), lineHeight: 22, textAlign: 'center' },
  mark: { fontWeight: 'bold', color: Colors.brand },
  way: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(12),
    marginTop: scaled(12),
    marginHorizontal: scaled(20),
    padding: scaled(14),
    borderWidth: 1,
    borderColor: Colors.line,
    borderRadius: Corners.card,
  },
  about: { flex: 1, gap: scaled(4) },
  title: { fontWeight: 'bold' },
  close: {
    marginTop: scaled(28),
    marginHorizontal: scaled(20),
    backgroundColor: Colors.white,
    borderWidth: 1,
    borderColor: Colors.brand,
  },
});
