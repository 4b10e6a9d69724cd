/*
 * Lists the entries of a points history, either all as gains or all as losses. The skeleton stands
 * in only while loading with no data yet, so a reload keeps the old entries in view. After that
 * Loaded decides between failure, the empty state and the list. An answer without loyalties counts
 * as an empty list, while missing data stays undefined and is not taken for empty.
 */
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
import { PointsSkeleton } from './PointsSkeleton';

/**
 * The answer is cast to this shape and not checked, hence every field is optional. There is no
 * identifier among them, which is why the rows use their index as key.
 */
type PointEntry = { transDetail?: string; transDate?: string; localAmount?: number };

/**
 * The sign decides the colour, the mark before the amount and the text; it is not read from
 * localAmount. With '-', each row shows the same fixed text and transDetail is not used.
 */
type Props = { sign: '+' | '-'; from: Load<Loyalties | undefined> };

/**
 * Ten placeholder rows, each 48 high, made once and shared by all renders.
 */
const ROWS = Array<number>(10).fill(48);

/** Points that came or went. */
export const PointList = ({ sign, from }: Props) =>
  from.loading && !from.data ? (
    <PointsSkeleton heights={ROWS} />
  ) : (
    <Loaded
      from={{ ...from, data: from.data && ((from.data.loyalties ?? []) as readonly PointEntry[]) }}
      failed={t('account.card_payment.world_elite_card.not_loaded')}
      empty={<EmptyState icon="trasoat" text={t('account.card_payment.world_elite_card.empty_data')} />}
    >
      {(entries) => (
        <View style={styles.list}>
          {entries.map(({ transDetail, transDate, localAmount }, index) => (
            <View key={index} style={[styles.row, index > 0 && styles.line]}>
              <View style={styles.fill}>
                <Text>{sign === '-' ? t('account.card_payment.world_elite_card.changed_point') : transDetail}</Text>
                <Text style={styles.quiet}>{transDate}</Text>
              </View>
              <View>
                <Text style={[styles.amount, { color: sign === '+' ? Colors.amountPlus : Colors.amountMinus }]}>
                  {`${sign} ${group(localAmount)}`}
                </Text>
                <Text style={styles.unit}>{t('account.card_payment.world_elite_card.point_bold')}</Text>
              </View>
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
  amount: { fontWeight: 'bold', textAlign: 'right' },
  unit: { fontSize: 14, textAlign: 'right', color: Colors.quiet },
});
