import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Collapsible } from '#/components/basics/Collapsible';
import { Icon } from '#/components/basics/Icon';
import { Touchable } from '#/components/basics/Touchable';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { EntryGrid, type GridEntry, HomeSkeletonGrid } from './EntryGrid';

/** Two rows are always there; a round button on the lower edge opens what the bank has beside them. */
const ALWAYS = 8;

export function ServiceMenu({ entries }: { entries?: readonly GridEntry[] }) {
  const [isOpen, setIsOpen] = useState(false);
  const more = entries?.slice(ALWAYS) ?? [];
  return (
    <View style={more.length > 0 && styles.withToggle}>
      <View style={styles.card}>
        {entries ? <EntryGrid entries={entries.slice(0, ALWAYS)} /> : <HomeSkeletonGrid itemCount={ALWAYS} />}
        {more.length > 0 && (
          <Collapsible open={isOpen}>
            <EntryGrid entries={more} />
          </Collapsible>
        )}
      </View>
      {more.length > 0 && (
        <Touchable
          wait={0}
          onPress={() => setIsOpen(!isOpen)}
          accessibilityLabel={t(isOpen ? 'homeNew.less' : 'homeNew.more')}
          accessibilityState={{ expanded: isOpen }}
          style={styles.toggle}
        >
          <View style={styles.circle}>
            <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={18} color={Colors.primary2} />
          </View>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingTop: 16, borderRadius: 16, backgroundColor: Colors.white },
  // Its lower half lies in the space between two cards, so that nothing moves when it appears.
  withToggle: { paddingBottom: 14, marginBottom: -14 },
  toggle: {
    position: 'absolute',
    bottom: -8,
    alignSelf: 'center',
    width: 64,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  circle: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
    shadowColor: Colors.black,
    shadowOpacity: 0.12,
    shadowRadius: 6,
    shadowOffset: { width: 0, height: 2 },
    elevation: 3,
  },
});
