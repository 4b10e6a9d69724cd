import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { AmountLabel } from '#/components/fields/AmountLabel';
import { Radio } from '#/components/fields/Radio';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import type { SettingAccount } from '../state';

type Props = { item: SettingAccount; checked?: boolean; onSelectItem?: () => void };

/** One of the customer's accounts to choose from. */
export const AccountItemSetting = ({ item, checked = false, onSelectItem }: Props) => (
  <Touchable
    wait={0}
    onPress={() => onSelectItem?.()}
    accessibilityRole="radio"
    accessibilityState={{ checked }}
    accessibilityLabel={[item.alias, item.accountInString].filter(Boolean).join(' ')}
    style={styles.card}
  >
    <Radio checked={checked} />
    <View style={styles.text}>
      {!!item.alias && <Text style={styles.alias}>{item.alias}</Text>}
      <Text>{[item.accountInString, item.acctName].filter(Boolean).join(' - ')}</Text>
      <View style={styles.balance}>
        <AmountLabel value={item.availableBalance} style={styles.amount} />
        <Text>{item.currencyCode}</Text>
      </View>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: scaled(16),
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  text: { flex: 1, gap: 4 },
  alias: { fontWeight: 'bold', color: Colors.brand },
  balance: { flexDirection: 'row', gap: 6 },
  amount: { fontWeight: '600' },
});
