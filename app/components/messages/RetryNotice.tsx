import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

/** Stands where something could not be loaded: that is not the same as having nothing. */
export const RetryNotice = ({ text, onRetry }: { text: string; onRetry: () => void }) => (
  <View style={styles.notice}>
    <Text style={styles.text}>{text}</Text>
    <Touchable onPress={onRetry} style={styles.retry}>
      <Text style={styles.retryText}>{t('application.try_again')}</Text>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  notice: { alignItems: 'center', padding: scaled(20), gap: scaled(4) },
  text: { fontSize: 14, color: Colors.gray400, textAlign: 'center' },
  retry: { minHeight: 44, justifyContent: 'center', paddingHorizontal: scaled(20) },
  retryText: { fontSize: 15, fontWeight: '600', color: Colors.primary2 },
});
