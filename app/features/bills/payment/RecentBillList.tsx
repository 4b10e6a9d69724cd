/*
 * Draws the payment history as a searchable list whose rows can be swiped aside to uncover two
 * actions, pay again and delete. The caller supplies the entries and decides how a row is marked,
 * named, paid and removed; this component keeps only the search text, which row is open and
 * whether the swipe hint has been played. Entries are filtered on each render, so a reloaded list
 * is searched with the text already typed.
 */
import { useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { SearchInput } from '#/components/fields/SearchInput';
import { LongList } from '#/components/lists/LongList';
import { SWIPE_ACTION, SwipeAction, SwipeDots, SwipeRow } from '#/components/lists/SwipeRow';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import type { Load } from '#/core/load';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

/**
 * The least that an entry must have: the id tells rows apart and marks the open one, and the
 * search looks in the two texts.
 */
type Row = { id: string; serviceName?: string; contractNo?: string };

type Props<Entry extends Row> = {
  from: Load<readonly Entry[]>;
  /** What paying again is called. */
  payText: TextKey;
  /** The mark of whom was paid, or else of the kind of payment. */
  markOf: (entry: Entry) => { logo?: ImageSourcePropType; glyph?: IconName };
  /** For whom it was paid. */
  payeeOf: (entry: Entry) => string;
  onPay: (entry: Entry) => void;
  onRemove: (entry: Entry) => void;
};

/** Of a card a list shows the two ends, as everywhere. */
export const maskedCard = (number = '') => number.replace(/^(\d{6})\d+(\d{4})$/, '$1******$2');

/**
 * The extra 1 is the border under the row. The entry itself takes ROW_HEIGHT - 1, so that both
 * together fill exactly the height that LongList is told.
 */
const ROW_HEIGHT = scaled(64) + 1;

/** What the customer has paid before, to pay it again or to take it off the list. */
export function RecentBillList<Entry extends Row>({ from, payText, markOf, payeeOf, onPay, onRemove }: Props<Entry>) {
  const [query, setQuery] = useState('');
  // The id of the row whose actions are uncovered. As there is room for one id only, opening a row
  // closes the one before it.
  const [open, setOpen] = useState<string>();
  // Set once the first row has played its hint, so that it does not play again when a search or a
  // removal brings another row to the top.
  const [previewed, setPreviewed] = useState(false);

  const remove = (entry: Entry) => {
    // The row closes before the question is asked, so it is covered again whatever the answer.
    // Nothing is taken out of the list here: the entry stays until the caller passes data without
    // it.
    setOpen(undefined);
    Utils.showActionAlert({
      message: t('product.confirmDelete'),
      actionTex1: t('product.remove'),
      action1: () => onRemove(entry),
      actionTex2: t('product.back'),
    });
  };
  // Serves both the action behind the row and a tap on the row itself. Closing first means that no
  // row is left open when the customer comes back to the list.
  const pay = (entry: Entry) => {
    setOpen(undefined);
    onPay(entry);
  };

  // Spaces around the text and capitals do not count: ' Water ' becomes 'water' and finds 'City
  // Water'. A blank query finds all entries, because each text includes the empty one.
  const sought = query.trim().toLowerCase();
  // Looks through the raw contract number, not the text from payeeOf, so digits that a masked row
  // hides can still lead to it.
  const found = (from.data ?? []).filter(({ serviceName, contractNo }) =>
    [serviceName, contractNo].some((text) => (text ?? '').toLowerCase().includes(sought)),
  );
  // Stands in the footer when no row is left. Loaded covers a list that is loading, has failed or
  // has no entries; its function is for the remaining case, entries of which none fits the search.
  const empty = (
    <Loaded from={from} failed={t('product.recent_failed')} empty={<EmptyState text={t('product.no_recent')} />}>
      {() => <EmptyState text={t('application.message_empty_result')} />}
    </Loaded>
  );
  return (
    <>
      {!!from.data?.length && <SearchInput value={query} onChangeText={setQuery} autoCapitalize="none" />}
      <LongList
        style={styles.list}
        data={found}
        rowHeight={ROW_HEIGHT}
        footer={!found.length && <View style={styles.empty}>{empty}</View>}
      >
        {(item, index) => {
          const { id, serviceName } = item;
          const { logo, glyph } = markOf(item);
          const isOpen = open === id;
          // Called by the row with its new state and by the dots with the opposite of the present
          // one.
          const uncover = (shown: boolean) => setOpen(shown ? id : undefined);
          return (
            <SwipeRow
              key={id}
              name={[serviceName, payeeOf(item)].filter(Boolean).join(', ')}
              width={2 * SWIPE_ACTION}
              open={isOpen}
              onOpen={uncover}
              preview={index === 0 && !previewed}
              onPreviewed={() => setPreviewed(true)}
              behind={
                <View style={styles.actions}>
                  <SwipeAction
                    icon="icon-chuyenkhoan"
                    text={t(payText)}
                    colour={Colors.edit}
                    onPress={() => pay(item)}
                  />
                  <SwipeAction
                    icon="delete"
                    text={t('product.delete')}
                    colour={Colors.brand}
                    onPress={() => remove(item)}
                  />
                </View>
              }
            >
              <View style={styles.row}>
                <Touchable onPress={() => pay(item)} style={styles.entry}>
                  <View style={styles.frame}>
                    {logo ? (
                      <Image source={logo} style={styles.logo} resizeMode="contain" />
                    ) : (
                      !!glyph && <Icon name={glyph} size={22} color={Colors.brand} />
                    )}
                  </View>
                  <View style={styles.facts}>
                    <Text numberOfLines={1} style={styles.name}>
                      {serviceName}
                    </Text>
                    <Text numberOfLines={1} style={styles.holder}>
                      {payeeOf(item)}
                    </Text>
                  </View>
                </Touchable>
                <SwipeDots onPress={() => uncover(!isOpen)} />
              </View>
            </SwipeRow>
          );
        }}
      </LongList>
    </>
  );
}

/**
 * The row needs a ground of its own, because the actions lie behind it and would show through.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  empty: { padding: scaled(32) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: scaled(16),
    backgroundColor: Colors.white,
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  entry: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaled(12), height: ROW_HEIGHT - 1 },
  frame: {
    width: scaled(40),
    height: scaled(40),
    borderRadius: Corners.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.ground,
    overflow: 'hidden',
  },
  logo: { width: '100%', height: '100%' },
  facts: { flex: 1, gap: scaled(2) },
  name: { fontWeight: 'bold' },
  holder: { fontSize: 14, color: Colors.quiet },
  actions: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end' },
});
