/*
 * Lists saved entries under a search field and hides an edit and a delete button behind each row.
 * The typed text filters the rows by name on every render. A single state says which row is open,
 * and both the swipe and the dots go through it, so opening one row closes the one before. The
 * buttons hand the whole entry to the owner, who does the actual editing or deleting.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { SearchInput } from '#/components/fields/SearchInput';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { SwipeDots, SwipeRow } from './SwipeRow';

/**
 * The least an entry must have. The component is generic, so the callbacks get back the caller's
 * own, fuller type.
 */
type Entry = { name: string; phone: string };
/**
 * Both buttons are drawn whether or not a handler is given; without one a press does nothing.
 */
type Props<Item> = { data?: readonly Item[]; onEdit?: (item: Item) => void; onDelete?: (item: Item) => void };

/**
 * Width of one button. The row is told to uncover 2 * 64 = 128, just enough for the two, so a
 * third button needs a larger factor there.
 */
const SIDE = 64;

/** Saved names and numbers. A swipe or the dots uncover what can be done with one. */
export function HistoryList<Item extends Entry>({ data = [], onEdit, onDelete }: Props<Item>) {
  // Kept exactly as typed, so the field shows the user's own spaces and capitals; only the
  // comparison uses a cleaned form.
  const [query, setQuery] = useState('');
  // Counts the rows as filtered; undefined means that all are closed.
  const [open, setOpen] = useState<number>();
  // Spaces at the ends and case do not matter: " AN " finds "Lan". An empty query is contained in
  // every name and so keeps all rows. The phone number is not searched.
  const sought = query.trim().toLowerCase();
  return (
    <View>
      <SearchInput value={query} onChangeText={setQuery} autoCapitalize="none" />
      {data
        .filter(({ name }) => name.toLowerCase().includes(sought))
        .map((item, index) => (
          <SwipeRow
            key={index}
            name={item.name}
            width={2 * SIDE}
            open={open === index}
            onOpen={(opens) => setOpen(opens ? index : undefined)}
            behind={
              <View style={styles.behind}>
                <Touchable
                  onPress={() => onEdit?.(item)}
                  accessibilityLabel={`${t('spoken.edit')}: ${item.name}`}
                  style={styles.side}
                >
                  <Icon name="edit" size={22} color={Colors.white} />
                </Touchable>
                <Touchable
                  onPress={() => onDelete?.(item)}
                  accessibilityLabel={`${t('spoken.delete')}: ${item.name}`}
                  style={styles.side}
                >
                  <Icon name="delete" size={22} color={Colors.white} />
                </Touchable>
              </View>
            }
          >
            <View style={styles.row}>
              <View style={styles.circle}>
                <Icon name="icon-chuyenkhoan" size={20} color={Colors.white} />
              </View>
              <View style={styles.facts}>
                <Text style={styles.name}>{item.name}</Text>
                <Text>{item.phone}</Text>
              </View>
              <SwipeDots onPress={() => setOpen(open === index ? undefined : index)} />
            </View>
          </SwipeRow>
        ))}
    </View>
  );
}

/**
 * The white background of the row is needed: it covers the coloured buttons that lie behind it
 * until the row moves aside.
 */
const styles = StyleSheet.create({
  behind: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', backgroundColor: Colors.brand },
  side: { width: SIDE, alignItems: 'center', justifyContent: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(12),
    minHeight: scaled(64),
    paddingLeft: scaled(16),
    backgroundColor: Colors.white,
  },
  circle: {
    width: 40,
    height: 40,
    borderRadius: Corners.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.brand,
  },
  facts: { flex: 1 },
  name: { fontWeight: 'bold' },
});
