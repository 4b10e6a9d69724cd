import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Radio } from '#/components/fields/Radio';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { rowStyle } from '../../rowStyle';
import { plainOf } from '../html';
import type { NotificationItem } from '../state';

type Props = { notice: NotificationItem; selecting: boolean; onPress: (notice: NotificationItem) => void };

/** A notice that is not about a balance, in two lines. */
export function NoticeRow({ notice, selecting, onPress }: Props) {
  const { date, time, title, content, type, typeCode, status, isSelect } = notice;
  const [name, text] = typeCode === 'PS' ? [title, plainOf(content)] : [type, title];
  return (
    <Touchable
      wait={selecting ? 0 : undefined}
      onPress={() => onPress(notice)}
      accessibilityRole={selecting ? 'checkbox' : 'button'}
      accessibilityState={selecting ? { checked: !!isSelect } : undefined}
      style={styles.row}
    >
      {selecting && <Radio checked={isSelect} />}
      <View style={styles.body}>
        <Text style={styles.time}>{[date, time].filter(Boolean).join(' ')}</Text>
        <View style={styles.head}>
          {status === 'NEWR' && (
            <View accessibilityRole="image" accessibilityLabel={t('notification.unread')} style={styles.dot} />
          )}
          <Text numberOfLines={1} style={[styles.name, status === 'NEWR' && styles.unread]}>
            {name}
          </Text>
        </View>
        {!!text && (
          <Text numberOfLines={1} style={styles.text}>
            {text}
          </Text>
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: rowStyle,
  body: { flex: 1, gap: scaled(4) },
  time: { fontSize: 12, color: Colors.quiet },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaled(6) },
  dot: { width: 8, height: 8, borderRadius: Corners.round, backgroundColor: Colors.brand },
  name: { flexShrink: 1 },
  unread: { fontWeight: 'bold' },
  text: { fontSize: 14, color: Colors.quiet },
});
