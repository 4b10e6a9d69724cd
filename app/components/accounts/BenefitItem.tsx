import { Image, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Type } from '#/themes/sizes';

export type Beneficiary = {
  beneficiaryAlias?: string;
  beneficiaryName?: string;
  beneficiaryAccountNo?: string;
  beneficiaryBankName?: string;
};

type ItemProps<Data> = {
  item: Beneficiary;
  /** Handed back on a tap. */
  data: Data;
  onPressItem?: (data: Data) => void;
  onOpen?: () => void;
  image?: unknown;
  typeModule?: unknown;
  showIcon?: boolean;
};

/** A saved beneficiary. Behind it lies a `BenefitHiddenItem`, which a swipe or the dots uncover. */
export function BenefitItem<Data>({ item, data, onPressItem, onOpen }: ItemProps<Data>) {
  const name = item.beneficiaryAlias || item.beneficiaryName;
  return (
    <View style={styles.row}>
      <Touchable wait={0} onPress={() => onPressItem?.(data)} style={styles.facts}>
        <Text style={styles.name}>{name}</Text>
        <Text>{item.beneficiaryAccountNo}</Text>
        {!!item.beneficiaryBankName && <Text style={styles.bank}>{item.beneficiaryBankName}</Text>}
      </Touchable>
      <Touchable wait={0} onPress={onOpen} accessibilityLabel={t('spoken.icon-more')} style={styles.more}>
        <Image source={Images.more} style={styles.dots} resizeMode="contain" />
      </Touchable>
    </View>
  );
}

type HiddenProps = { onTransfer?: () => void; onDelete?: () => void; data?: unknown; onPress?: unknown };

export function BenefitHiddenItem({ onTransfer, onDelete }: HiddenProps) {
  return (
    <View style={styles.hidden}>
      <Touchable
        onPress={onTransfer}
        accessibilityLabel={t('spoken.icon-chuyenkhoan')}
        style={[styles.action, styles.transfer]}
      >
        <Icon name="icon-chuyenkhoan" size={20} color={Colors.white} />
        <Text style={styles.word}>{t('spoken.icon-chuyenkhoan')}</Text>
      </Touchable>
      <Touchable
        onPress={onDelete}
        accessibilityLabel={t('action.action_delete')}
        style={[styles.action, styles.delete]}
      >
        <Icon name="delete" size={20} color={Colors.white} />
        <Text style={styles.word}>{t('action.action_delete')}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: scaled(16),
    backgroundColor: Colors.white,
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  facts: { flex: 1, gap: scaled(2), paddingVertical: scaled(12) },
  name: { fontWeight: 'bold' },
  bank: { color: Colors.gray2 },
  more: { width: 52, minHeight: 52, alignItems: 'center', justifyContent: 'center' },
  dots: { width: 20, height: 20 },
  hidden: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', backgroundColor: Colors.behind },
  action: { width: 75, gap: 4, alignItems: 'center', justifyContent: 'center' },
  word: { fontSize: Type.caption, color: Colors.white },
  transfer: { backgroundColor: Colors.edit },
  delete: { backgroundColor: Colors.primary2 },
});
