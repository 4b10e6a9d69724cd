import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { LoadingMark } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Rows } from '#/components/lists/Rows';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { Page } from '#/components/pages/Page';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { reasonOf } from '../notices';
import type { Programme } from '../programme';
import type { PremiumNumberRecord } from '../records';
import { LONGEST, type Numbers } from '../useNumbers';
import { AccListSkeleton } from './AccListSkeleton';
import { EmptyAccountView } from './EmptyAccountView';
import { FilterSheet, LENGTHS } from './FilterSheet';
import { NumberRow } from './NumberRow';
import { NumberSearchInput } from './NumberSearchInput';

export const FEWEST = 4;

type Props = {
  programme: Programme;
  title: string;
  numbers: Numbers;
  digits?: string;
  /** Said while there are no numbers to show. */
  none: string;
  onContinue: (chosen: PremiumNumberRecord) => void;
};

/** Numbers that are for sale: searched by their digits, ordered by price, and one of them chosen. */
export function NumberSearch({ programme, title, numbers, digits = '', none, onContinue }: Props) {
  const [typed, setTyped] = useState(digits);
  const sheet = useRef<{ show: () => void }>(null);
  const { list, chosen, isRising, length, failed, busy } = numbers;
  const [, lengthName] = LENGTHS.find(([count]) => count === length)!;

  const header = (
    <View style={styles.header}>
      <Text accessibilityRole="header" style={styles.title}>
        {t('quilla.searchResult')}
      </Text>
      <View style={styles.filters}>
        <Touchable wait={0} onPress={numbers.turn} style={styles.filter}>
          <Text style={styles.filterText}>{t(isRising ? 'quilla.priceIncreases' : 'quilla.priceDecreasing')}</Text>
          <Image source={isRising ? Images.icArrowUpQuilla : Images.icArrowDownQuilla} style={styles.icon} />
        </Touchable>
        <Touchable onPress={() => sheet.current?.show()} style={styles.filter}>
          <Text style={styles.filterText}>{t(lengthName)}</Text>
          <Image source={Images.icDownQuilla} style={styles.icon} />
        </Touchable>
      </View>
    </View>
  );
  const empty = busy ? <AccListSkeleton /> : failed ? undefined : <EmptyAccountView text={none} />;
  return (
    <Page ground title={title} {...programme.bar}>
      <NumberSearchInput
        value={typed}
        onChangeText={setTyped}
        onSearch={() => numbers.search(typed)}
        placeholder={t('quilla.input_placeholder')}
        least={FEWEST}
        maxLength={LONGEST}
      />
      <Rows
        // A new search begins at its top.
        key={`${busy && !list.length}`}
        data={list}
        keyExtractor={({ accountNo }) => accountNo}
        role="radiogroup"
        keyboardShouldPersistTaps="handled"
        ListHeaderComponent={header}
        ListEmptyComponent={empty}
        ListFooterComponent={
          <>
            {busy && !!list.length && <LoadingMark style={styles.more} />}
            {failed && <RetryNotice text={reasonOf(failed.failure, 'quilla.not_loaded')} onRetry={failed.retry} />}
          </>
        }
        onEndReached={numbers.more}
        onEndReachedThreshold={0.1}
        contentContainerStyle={styles.rows}
        renderItem={({ item }) => (
          <NumberRow offer={item} chosen={item.accountNo === chosen?.accountNo} onPress={() => numbers.choose(item)} />
        )}
      />
      {!!list.length && (
        <ConfirmButton
          text={t('quilla.action_continue')}
          disabled={!chosen}
          onPress={() => chosen && onContinue(chosen)}
        />
      )}
      <FilterSheet ref={sheet} length={length} onConfirm={(next) => numbers.changeLength(next, typed)} />
    </Page>
  );
}

const styles = StyleSheet.create({
  header: { gap: scaled(12), paddingBottom: scaled(4) },
  title: { fontSize: 16, fontWeight: 'bold', color: Colors.text },
  filters: { flexDirection: 'row', gap: scaled(12) },
  filter: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: scaled(12),
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  filterText: { flexShrink: 1, fontSize: 14 },
  icon: { width: 20, height: 20 },
  rows: { flexGrow: 1, gap: scaled(10), paddingHorizontal: scaled(16), paddingBottom: scaled(16) },
  more: { alignSelf: 'center', padding: scaled(12) },
});
