import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { Text } from '#/components/basics/Text';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

type Props = { title?: string; note?: string; error?: string; children?: ReactNode };

/** What is wrong with the field above. */
export const FieldError = ({ children }: { children?: string | false }) =>
  !!children && (
    <Text accessibilityLiveRegion="polite" style={styles.error}>
      {children}
    </Text>
  );

/** One part of a long form under its heading, with what the bank has against it. */
export const Section = ({ title, note, error, children }: Props) => (
  <View style={styles.section}>
    {(!!title || !!error) && (
      <View style={styles.head}>
        {!!title && (
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
        )}
        {!!note && <MarkedText style={styles.note}>{note}</MarkedText>}
        <FieldError>{error}</FieldError>
      </View>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { borderTopWidth: scaled(8), borderTopColor: Colors.ground },
  head: { gap: scaled(4), paddingHorizontal: scaled(16), paddingTop: scaled(16), paddingBottom: scaled(4) },
  title: { fontSize: 16, lineHeight: scaled(24), fontWeight: 'bold' },
  note: { fontSize: 14, lineHeight: scaled(20), color: Colors.quiet },
  error: { fontSize: 14, lineHeight: scaled(18), color: Colors.errorInk },
});
