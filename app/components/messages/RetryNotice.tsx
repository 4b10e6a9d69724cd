import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

type Props = {
  text: ReactNode;
  /** Without it asking again would not help. */
  onRetry?: () => void;
  /** Within a form, under the field that it is about. */
  atField?: boolean;
};

/** Stands where something could not be loaded: that is not the same as having nothing. */
export const RetryNotice = ({ text, onRetry, atField }: Props) => (
  <View style={atField ? styles.row : styles.notice}>
    <Text accessibilityLiveRegion="polite" style={atField ? styles.fault : styles.text}>
      {text}
    </Text>
    {onRetry && (
      <Touchable onPress={onRetry} style={styles.retry}>
        <Text style={styles.retryText}>{t('application.try_again')}</Text>
      </Touchable>
    )}
  </View>
);

const styles = StyleSheet.create({
  notice: { alignItems: 'center', padding: scaled(20), gap: scaled(4) },
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: scaled(16) },
  text: { fontSize: 14, color: Colors.quiet, textAlign: 'center' },
  fault: { flex: 1, fontSize: 12, color: Colors.errorInk },
  retry: { minHeight: 44, justifyContent: 'center', paddingHorizontal: scaled(20) },
  retryText: { fontSize: 16, fontWeight: '600', color: Colors.brand },
});
