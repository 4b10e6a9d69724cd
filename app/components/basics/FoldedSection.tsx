/*
 * Shows a title that unfolds its children when pressed and folds them again on the next press. One
 * flag turns the arrow, tells a screen reader the state and drives `Collapsible`, which does the
 * actual folding.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { Collapsible } from './Collapsible';
import { Icon } from './Icon';
import { Text } from './Text';
import { Touchable } from './Touchable';

/** What only some customers want to read, under a head that opens it. */
export function FoldedSection({ title, children }: { title: string; children: ReactNode }) {
  // The section keeps this itself, so the owner can neither open it nor learn that it is open. It
  // starts closed, so the children are not drawn before the first press.
  const [open, setOpen] = useState(false);
  return (
    <View style={styles.section}>
      <Touchable wait={0} onPress={() => setOpen(!open)} accessibilityState={{ expanded: open }} style={styles.head}>
        <Text style={styles.title}>{title}</Text>
        <View style={open && styles.turned}>
          <Icon name="icon-dropdown" size={18} color={Colors.brand} />
        </View>
      </Touchable>
      <Collapsible open={open}>
        <View style={styles.body}>{children}</View>
      </Collapsible>
    </View>
  );
}

/**
 * Hiding the overflow keeps the head and the unfolding body within the rounded corners.
 */
const styles = StyleSheet.create({
  section: { borderRadius: Corners.card, overflow: 'hidden', backgroundColor: Colors.white },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scaled(12),
    minHeight: 52,
    paddingHorizontal: scaled(16),
  },
  title: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: Colors.brand },
  turned: { transform: [{ rotate: '180deg' }] },
  body: { paddingHorizontal: scaled(16), paddingBottom: scaled(12) },
});
