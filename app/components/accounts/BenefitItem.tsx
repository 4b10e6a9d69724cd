import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { SwipeAction, SwipeDots } from '#/components/lists/SwipeRow';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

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
      <Touchable onPress={() => onPressItem?.(data)} style={styles.facts}>
        <Text style={styles.name}>{name}</Text>
        <Text>{item.beneficiaryAccountNo}</Text>
        {!!item.beneficiaryBankName && <Text style={styles.bank}>{item.beneficiaryBankName}</Text>}
      </Touchable>
      <SwipeDots onPress={onOpen} />
    </View>
  );
}

type HiddenProps = { onTransfer?: () => void; onDelete?: () => void; data?: unknown; onPress?: unknown };

export function BenefitHiddenItem({ onTransfer, onDelete }: HiddenProps) {
  return (
    <View style={styles.hidden}>
      <SwipeAction
        icon="icon-chuyenkhoan"
        text={t('spoken.icon-chuyenkhoan')}
        colour={Colors.edit}
        onPress={onTransfer}
      />
      <SwipeAction icon="delete" text={t('action.action_delete')} colour={Colors.brand} onPress={onDelete} />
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
  hidden: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', backgroundColor: Colors.behind },
});
