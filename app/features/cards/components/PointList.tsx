import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import type { Load } from '#/core/load';
import { t } from '#/core/translator';
import { group } from '#/core/utils/amounts';
import type { Loyalties } from '#/features/accounts/state/records';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

type PointEntry = { transDetail?: string; transDate?: string; localAmount?: number };

type Props = { sign: '+' | '-'; from: Load<Loyalties | undefined> };

/** Points that came or went. */
export const PointList = ({ sign, from }: Props) => (
  <Loaded
    from={{ ...from, data: from.data && ((from.data.loyalties ?? []) as readonly PointEntry[]) }}
    failed={t('account.card_payment.world_elite_card.not_loaded')}
    empty={<EmptyState text={t('account.card_payment.world_elite_card.empty_data')} />}
  >
    {(entries) => (
      <View style={styles.list}>
        {entries.map(({ transDetail, transDate, localAmount }, index) => (
          <View key={index} style={[styles.row, index > 0 && styles.line]}>
            <View style={styles.fill}>
              <Text>{transDetail ?? t('account.card_payment.world_elite_card.changed_point')}</Text>
              <Text style={styles.quiet}>{transDate}</Text>
            </View>
            <Text style={[styles.amount, { color: sign === '+' ? Colors.amountPlus : Colors.amountMinus }]}>
              {`${sign} ${group(localAmount)}`}
            </Text>
          </View>
        ))}
      </View>
    )}
  </Loaded>
);

const styles = StyleSheet.create({
  quiet: { fontSize: 14, color: Colors.quiet },
  list: { paddingHorizontal: scaled(16), borderRadius: Corners.card, backgroundColor: Colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(12), paddingVertical: scaled(12) },
  line: { borderTopWidth: 1, borderTopColor: Colors.line },
  fill: { flex: 1, gap: scaled(2) },
  amount: { fontWeight: 'bold' },
});
