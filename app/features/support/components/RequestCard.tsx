import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { amountOf, isDispute, topicOf, withoutSeconds } from '../requestText';
import type { SupportRequest } from '../state/records';
import { Fact } from './Fact';
import { StatusText } from './StatusText';

type Props = { request: SupportRequest; onPress: () => void };

/** One request of the list. */
export function RequestCard({ request, onPress }: Props) {
  const { workOrderCode, status, createTime, category, subCategory, item } = request;
  const amount = amountOf(request);
  const topic = amount && isDispute(request) ? topicOf(subCategory, item) : category;
  return (
    <Touchable onPress={onPress} style={styles.card}>
      <View style={styles.head}>
        {!!workOrderCode && (
          <Text style={styles.code}>
            {t('optrans.id')}: {workOrderCode}
          </Text>
        )}
        <View style={styles.state}>
          {!!status && <StatusText status={status} />}
          {!!createTime && (
            <Text numberOfLines={1} style={styles.time}>
              {withoutSeconds(createTime)}
            </Text>
          )}
        </View>
      </View>
      <Fact label={t('optrans.request_type')} value={topic} />
      {isDispute(request) && <Fact label={t('optrans.amount')} value={amount} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: scaled(10),
    marginHorizontal: scaled(16),
    marginBottom: scaled(12),
    padding: scaled(16),
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  head: { flexDirection: 'row', gap: scaled(8) },
  code: { flex: 1, fontWeight: 'bold' },
  state: { flex: 1, alignItems: 'flex-end' },
  time: { fontSize: 12, color: Colors.neutral.color500 },
});
