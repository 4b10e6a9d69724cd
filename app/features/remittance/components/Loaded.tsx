import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

type Props = {
  state: 'loading' | 'failed' | 'shown';
  failure: string;
  onRetry: () => void;
  /** There is nothing to show, and why. */
  empty?: boolean;
  emptyNote?: string;
  children: ReactNode;
};

/** What a page shows while its content is on the way, could not be had, or is none. */
export function Loaded({ state, failure, onRetry, empty, emptyNote, children }: Props) {
  if (state === 'loading') return <ActivityIndicator size="large" color={Colors.primary2} style={styles.wait} />;
  if (state === 'failed') return <RetryNotice text={failure} onRetry={onRetry} />;
  if (!empty) return children;
  return (
    <View style={styles.empty}>
      <Icon name="icon-ttr-empty" size={60} color={Colors.gray300} />
      <Text style={styles.title}>{t('ttr.empty')}</Text>
      {!!emptyNote && <Text style={styles.note}>{emptyNote}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  wait: { marginTop: scaled(50) },
  empty: { alignItems: 'center', gap: scaled(8), marginTop: scaled(50), paddingHorizontal: scaled(32) },
  title: { fontWeight: 'bold' },
  note: { textAlign: 'center', lineHeight: scaled(20), color: Colors.gray2 },
});
