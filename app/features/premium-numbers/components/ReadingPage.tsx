/*
 * Shows one reading of a birthday and lets the customer choose a number that suits it. Two
 * requests follow each other: the reading brings the patterns, and the key of the pattern in view
 * is the keyword for the numbers. What differs between the kinds of reading comes from the
 * `reading` entry, so the page itself has no branches for them. The button at the bottom leads to
 * payment while the reading loads or has patterns; with no patterns it opens the search instead.
 */
import { type ReactElement, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { InfoRows } from '#/components/lists/InfoRows';
import { Loaded } from '#/components/messages/Loaded';
import { type Load, useLoad, useLookup } from '#/core/load';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import type { Programme } from '../programme';
import { patternsOf, type READINGS } from '../readings';
import type { BirthData, PremiumNumberRecord } from '../records';
import { LONGEST } from '../useNumbers';
import { FallbackImage } from './FallbackImage';
import { NumberRow } from './NumberRow';
import { TagSelection } from './TagSelection';

/** So many numbers of a pattern are shown; the search has the others. */
const SHOWN = 5;

type ListProps = {
  from: Load<PremiumNumberRecord[]>;
  /**
   * Shown when the list has loaded but holds no numbers.
   */
  none: ReactElement;
  selectedItem?: PremiumNumberRecord;
  onSelectedItem: (offer: PremiumNumberRecord) => void;
};

/**
 * The choice is compared by account number and not by object, so a reloaded list still marks the
 * same number.
 */
const PatternNumberList = ({ from, none, selectedItem, onSelectedItem }: ListProps) => (
  <Loaded from={from} failed={t('quilla.not_loaded')} empty={none}>
    {(list) => (
      <View role="radiogroup">
        {list.slice(0, SHOWN).map((offer) => (
          <NumberRow
            key={offer.accountNo}
            offer={offer}
            chosen={offer.accountNo === selectedItem?.accountNo}
            onPress={() => onSelectedItem(offer)}
          />
        ))}
      </View>
    )}
  </Loaded>
);

type Props = {
  /**
   * One entry of `READINGS`; its functions pick the right fields out of the answer.
   */
  reading: (typeof READINGS)[number];
  birth: BirthData;
  programme: Programme;
  /** Another pattern is in view. */
  onActiveTab: () => void;
};

/** What a birthday says by one way of reading, and numbers that suit it. */
export function ReadingPage({ reading, birth, programme, onActiveTab }: Props) {
  const { accType, picture } = reading;
  // An index into `patterns`, which also goes to the next screen as `defaultPageIndex`.
  const [at, setAt] = useState(0);
  // The whole record is kept and not just its number, because the payment screen receives it as
  // `accInfo`.
  const [chosen, choose] = useState<PremiumNumberRecord>();
  const answer = useLoad(() => reading.read({ ...birth, type: accType }));
  // Stands in as an empty record until there is an answer. All fields of the record are optional,
  // so the functions of `reading` can be called in any state.
  const read = answer.data ?? {};
  // A suggestion such as { "68": "Wealth" } becomes { key: "68", title: "Wealth" }: the key is
  // searched for and the title is shown on the tag.
  const patterns = patternsOf(read);
  // There is no key until the reading has brought patterns, so this lookup depends on the one
  // above.
  const numbers = useLookup(patterns[at]?.key, (keyword) =>
    reading.getNumbers({ productType: accType, length: LONGEST, keyword }),
  );

  // The parent hears only of a real change; a tap on the tag already in view is not reported.
  const show = (place: number) => {
    if (place !== at) onActiveTab();
    setAt(place);
  };

  // Both ways out of the page, search and payment, carry this along. `luckNums` is the first lucky
  // entry alone: lucky numbers 3 and 8 give "3, 8", while numerology gives `soChuDao` and leaves
  // `soThieu` out.
  const foundBy = {
    accType,
    defaultPageIndex: at,
    suggestPattern: patterns,
    luckNums: reading.lucky(read)[0]?.[1],
    interpretation: reading.interpretation(read),
  };
  // Hands over the whole list that was loaded, not just the first few shown here. Without patterns
  // this is also the bottom button's step.
  const toAll = () => push(programme.readingSearch, { ...foundBy, accountList: numbers.data });
  const pay = () =>
    chosen &&
    push(programme.payment, {
      ...foundBy,
      accInfo: chosen,
      productType: accType,
      // `showRefusedPayment` takes a function of this name and calls it when the customer has to
      // choose again. The choice is cleared along with the reload, so the button stays disabled
      // until a number is picked from the list.
      handleGetListHoros: () => {
        choose(undefined);
        numbers.retry();
      },
    });

  const text = reading.text(read);
  const none = <Text style={styles.none}>{t(reading.none)}</Text>;
  // Most entries are pairs of label and value; the bare word 'gender' is turned into a pair here,
  // since its value has to be translated.
  const facts = reading.facts(read, birth).map((fact) => {
    const [label, content] =
      fact === 'gender'
        ? ([`quilla.gender`, t(birth.gender === 'MALE' ? 'quilla.male' : 'quilla.female')] as const)
        : fact;
    // A missing value becomes empty text, and the filter further down then drops the row. A
    // horoscope without `menh` therefore shows no row for it.
    return { label: t(label), content: content ?? '' };
  });
  // Once loading has ended the card appears even without a text, since facts like the date of
  // birth come from `birth` and not from the answer.
  const isRead = !answer.loading || !!text;
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <FallbackImage source={read.banner} defaultImg={Images[picture]} style={styles.banner}>
          <View style={styles.dark}>
            {reading.lucky(read).map(([label, digits]) => (
              <View key={label} style={styles.lucky}>
                <Text style={styles.luckyLabel}>{t(label)}</Text>
                <Text style={styles.luckyDigits}>{digits || '–'}</Text>
              </View>
            ))}
          </View>
        </FallbackImage>
        <View style={styles.card}>
          <View style={styles.head}>
            <Text accessibilityRole="header" style={styles.heading}>
              {t('quilla.listSuggestionNumber')}
            </Text>
            {!!numbers.data && (
              <Touchable onPress={toAll} style={styles.all}>
                <Text style={styles.allText}>{t('quilla.showMore')}</Text>
              </Touchable>
            )}
          </View>
          {!!patterns.length && (
            <TagSelection
              tags={patterns.map(({ title }) => title)}
              selectedTag={at}
              inset={scaled(16)}
              onTagChange={show}
            />
          )}
          {patterns.length ? (
            <PatternNumberList from={numbers} none={none} selectedItem={chosen} onSelectedItem={choose} />
          ) : (
            <Loaded from={answer} empty={none}>
              {() => none}
            </Loaded>
          )}
        </View>
        {isRead && (
          <View style={styles.card}>
            <Text accessibilityRole="header" style={[styles.heading, { paddingHorizontal: scaled(16) }]}>
              {t('quilla.interpretation')}
            </Text>
            <InfoRows infos={facts.filter(({ content }) => content)} />
            <FallbackImage source={read.interpretationImage} defaultImg={Images[picture]} style={styles.picture} />
            {!!text && <Text style={styles.text}>{text}</Text>}
          </View>
        )}
      </ScrollView>
      {patterns.length || answer.loading ? (
        <ConfirmButton text={t('quilla.continue')} disabled={!chosen} onPress={pay} />
      ) : (
        <ConfirmButton text={t(reading.store)} onPress={toAll} />
      )}
    </View>
  );
}

/**
 * `card` has no padding at its sides, so what stands in it brings its own. That lets the row of
 * tags scroll right to the card's edges.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: scaled(16), padding: scaled(16) },
  banner: { borderRadius: Corners.card },
  dark: {
    flexDirection: 'row',
    minHeight: scaled(92),
    alignItems: 'center',
    backgroundColor: Colors.veil,
  },
  lucky: { flex: 1, alignItems: 'center', gap: scaled(4), padding: scaled(12) },
  luckyLabel: { fontSize: 14, color: Colors.white, textAlign: 'center' },
  luckyDigits: { fontSize: 28, fontWeight: 'bold', color: Colors.white, textAlign: 'center' },
  card: { gap: scaled(12), paddingVertical: scaled(16), borderRadius: Corners.card, backgroundColor: Colors.white },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: scaled(16) },
  heading: { flex: 1, fontSize: 16, fontWeight: 'bold', color: Colors.text },
  all: { minHeight: 44, justifyContent: 'center' },
  allText: { fontWeight: '600', color: Colors.brand },
  none: { paddingVertical: scaled(16), textAlign: 'center', color: Colors.quiet },
  picture: { height: scaled(150), marginHorizontal: scaled(16), borderRadius: Corners.card },
  text: { paddingHorizontal: scaled(16), lineHeight: 22 },
});
