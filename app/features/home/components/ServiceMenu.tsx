import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Collapsible } from '#/components/basics/Collapsible';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Corners } from '#/themes/sizes';
import { EntryGrid, type GridEntry, HomeSkeletonGrid } from './EntryGrid';

/** Two rows are always there; what the bank has beside them opens below. */
const ALWAYS = 8;

export function ServiceMenu({ entries }: { entries?: readonly GridEntry[] }) {
  const [isOpen, setIsOpen] = useState(false);
  const more = entries?.slice(ALWAYS) ?? [];
  return (
    <View style={styles.card}>
      {entries ? <EntryGrid entries={entries.slice(0, ALWAYS)} /> : <HomeSkeletonGrid itemCount={ALWAYS} />}
      {more.length > 0 && (
        <>
          <Collapsible open={isOpen}>
            <EntryGrid entries={more} />
          </Collapsible>
          <Touchable
            wait={0}
            onPress={() => setIsOpen(!isOpen)}
            accessibilityLabel={t(isOpen ? 'homeNew.less' : 'homeNew.more')}
            accessibilityState={{ expanded: isOpen }}
            style={styles.toggle}
          >
            <Text style={styles.toggleText}>{t(isOpen ? 'application.collapse' : 'application.viewMore')}</Text>
            <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={16} color={Colors.brand} />
          </Touchable>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingTop: 16, borderRadius: Corners.card, backgroundColor: Colors.white },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 44,
    marginTop: -8,
  },
  toggleText: { fontSize: 12, fontWeight: '600', color: Colors.brand },
});
