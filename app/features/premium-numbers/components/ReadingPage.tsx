import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { InfoRows } from '#/components/lists/InfoRows';
import { RetryNotice } from '#/components/messages/RetryNotice';
import type { Failure } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { reasonOf } from '../notices';
import type { Programme } from '../programme';
import { patternsOf, type READINGS } from '../readings';
import type { BirthData, InterpretationRecord, PremiumNumberRecord } from '../records';
import { quillaOperations } from '../state';
import { LONGEST } from '../useNumbers';
import { FallbackImage } from './FallbackImage';
import { NumberRow } from './NumberRow';
import { NumberSkeleton } from './NumberSkeleton';
import { TagSelection } from './TagSelection';

/** So many numbers of a pattern are shown; the search has the others. */
const SHOWN = 5;

type Props = { reading: (typeof READINGS)[number]; birth: BirthData; programme: Programme };

/** What a birthday says by one way of reading, and numbers that suit it. */
export function ReadingPage({ reading, birth, programme }: Props) {
  const { accType, picture } = reading;
  const [read, setRead] = useState<InterpretationRecord>({});
  const [failure, setFailure] = useState<{ why: Failure; again: () => void }>();
  const [at, setAt] = useState(0);
  const [numbers, setNumbers] = useState<Partial<Record<string, PremiumNumberRecord[]>>>({});
  const [chosen, choose] = useState<PremiumNumberRecord>();
  const [ask, busy] = useAsk();
  const patterns = patternsOf(read);
  const key = patterns[at]?.key ?? '';
  const list = numbers[key];

  const loadNumbers = async (keyword = key) => {
    if (!keyword) return;
    setFailure(undefined);
    const wish = { productType: accType, length: LONGEST, keyword };
    const answer = await ask(quillaOperations.quillaGetListAcc(wish), { tellsTimeout: true });
    if (answer.ok) setNumbers((known) => ({ ...known, [keyword]: answer.data ?? [] }));
    else setFailure({ why: answer.failure, again: () => loadNumbers(keyword) });
  };
  const load = async () => {
    setFailure(undefined);
    const answer = await ask(quillaOperations.quillaInterpretation({ ...birth, type: accType }), {
      tellsTimeout: true,
    });
    if (!answer.ok) return setFailure({ why: answer.failure, again: load });
    setRead(answer.data ?? {});
    void loadNumbers(patternsOf(answer.data ?? {})[0]?.key);
  };
  const open = useEffectEvent(load);
  useEffect(() => void open(), []);

  const foundBy = {
    accType,
    defaultPageIndex: at,
    suggestPattern: patterns,
    luckNums: reading.lucky(read)[0]?.[1],
    interpretation: reading.interpretation(read),
  };
  const toAll = () => push(programme.readingSearch, { ...foundBy, accountList: list });
  const pay = () =>
    chosen &&
    push(programme.payment, {
      ...foundBy,
      accInfo: chosen,
      productType: accType,
      handleGetListHoros: () => {
        choose(undefined);
        void loadNumbers();
      },
    });

  const text = reading.text(read);
  const facts = reading.facts(read, birth).map((fact) => {
    const [label, content] =
      fact === 'gender'
        ? ([`quilla.gender`, t(birth.gender === 'MALE' ? 'quilla.male' : 'quilla.female')] as const)
        : fact;
    return { label: t(label), content: content ?? '' };
  });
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
            {!!list && (
              <Touchable onPress={toAll} style={styles.all}>
                <Text style={styles.allText}>{t('quilla.showMore')}</Text>
              </Touchable>
            )}
          </View>
          {!!patterns.length && (
            <TagSelection
              tags={patterns.map(({ title }) => title)}
              selected={at}
              inset={scaled(16)}
              onSelect={(place) => {
                const next = patterns[place]!.key;
                setAt(place);
                setFailure(undefined);
                if (!numbers[next]) void loadNumbers(next);
              }}
            />
          )}
          {failure && <RetryNotice text={reasonOf(failure.why)} onRetry={failure.again} />}
          {!failure && busy && !list && (
            <View style={styles.padded}>
              <NumberSkeleton count={3} />
            </View>
          )}
          {!failure && !busy && !list?.length && <Text style={styles.none}>{t(reading.none)}</Text>}
          <View role="radiogroup">
            {list?.slice(0, SHOWN).map((offer) => (
              <NumberRow
                key={offer.accountNo}
                offer={offer}
                chosen={offer.accountNo === chosen?.accountNo}
                onPress={() => choose(offer)}
              />
            ))}
          </View>
        </View>
        {!!text && (
          <View style={styles.card}>
            <Text accessibilityRole="header" style={[styles.heading, styles.padded]}>
              {t('quilla.interpretation')}
            </Text>
            <InfoRows infos={facts} />
            <FallbackImage source={read.interpretationImage} defaultImg={Images[picture]} style={styles.picture} />
            <Text style={styles.text}>{text}</Text>
          </View>
        )}
      </ScrollView>
      {patterns.length ? (
        <ConfirmButton text={t('quilla.continue')} disabled={!chosen} onPress={pay} />
      ) : (
        <ConfirmButton text={t(reading.store)} disabled={busy} onPress={toAll} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: scaled(16), padding: scaled(16) },
  banner: { borderRadius: scaled(16) },
  dark: {
    flexDirection: 'row',
    minHeight: scaled(92),
    alignItems: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.65)',
  },
  lucky: { flex: 1, alignItems: 'center', gap: scaled(4), padding: scaled(12) },
  luckyLabel: { fontSize: 13, color: Colors.white, textAlign: 'center' },
  luckyDigits: { fontSize: 24, fontWeight: 'bold', color: Colors.white, textAlign: 'center' },
  card: { gap: scaled(12), paddingVertical: scaled(16), borderRadius: scaled(16), backgroundColor: Colors.white },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: scaled(16) },
  padded: { paddingHorizontal: scaled(16) },
  heading: { flex: 1, fontSize: 16, fontWeight: 'bold', color: Colors.grayBlack },
  all: { minHeight: 44, justifyContent: 'center' },
  allText: { fontWeight: '600', color: Colors.primary2 },
  none: { paddingVertical: scaled(16), textAlign: 'center', color: Colors.gray400 },
  picture: { height: scaled(150), marginHorizontal: scaled(16), borderRadius: scaled(12) },
  text: { paddingHorizontal: scaled(16), lineHeight: 22 },
});
