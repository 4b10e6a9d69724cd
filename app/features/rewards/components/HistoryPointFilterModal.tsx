import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Radio } from '#/components/fields/Radio';
import { Sheet } from '#/components/sheets/Sheet';
import { type TextKey, t } from '#/core/translator';
import { bankNow } from '#/core/utils/bankNow';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { EVERYTHING, type HistoryFilter, KINDS, lastMonths, monthText, SOURCES, SPENT } from '../history';
import { SheetButtons } from './SheetButtons';

type Props = {
  visible: boolean;
  lastData: HistoryFilter;
  onClose: () => void;
  onApply: (filter: HistoryFilter) => void;
};

const Section = ({ title, children }: { title: TextKey; children: ReactNode }) => (
  <View>
    <Text accessibilityRole="header" style={styles.band}>
      {t(title)}
    </Text>
    {children}
  </View>
);

function Choices({ lastData, onApply }: Pick<Props, 'lastData' | 'onApply'>) {
  const [chosen, setChosen] = useState(lastData);
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  const reset = () => {
    setChosen(EVERYTHING);
    strip.current?.scrollTo({ x: 0 });
  };
  return (
    <>
      <ScrollView style={styles.body}>
        <Section title="loyalty_v2.transType">
          <View style={styles.rows}>
            {KINDS.map(({ value, label }) => (
              <Radio
                key={value}
                text={t(label)}
                checked={chosen.transType === value}
                // Kerno are spent without a card.
                onPress={() =>
                  setChosen({ ...chosen, transType: value, ...(value === SPENT && { sourcePoint: 'all' }) })
                }
                style={styles.row}
              />
            ))}
          </View>
        </Section>
        <Section title="loyalty_v2.sourcePoint">
          <View style={styles.rows}>
            {SOURCES.map(({ value, label }) => (
              <Radio
                key={value}
                text={t(label)}
                checked={chosen.sourcePoint === value}
                disable={chosen.transType === SPENT && value !== 'all'}
                onPress={() => setChosen({ ...chosen, sourcePoint: value })}
                style={[styles.row, chosen.transType === SPENT && value !== 'all' && styles.closed]}
              />
            ))}
          </View>
        </Section>
        <Section title="loyalty_v2.time">
          <ScrollView
            ref={strip}
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.months}
          >
            {lastMonths(bankNow()).map((month) => {
              const isChosen = month === chosen.transTime;
              return (
                <Touchable
                  key={month}
                  wait={0}
                  onLayout={({ nativeEvent }) =>
                    month === lastData.transTime && strip.current?.scrollTo({ x: nativeEvent.layout.x - scaled(16) })
                  }
                  accessibilityRole="radio"
                  accessibilityState={{ checked: isChosen }}
                  onPress={() => setChosen({ ...chosen, transTime: month })}
                  style={[styles.month, isChosen && styles.chosen]}
                >
                  <Text style={isChosen && styles.chosenText}>{monthText(month, 'loyalty_v2.month_name')}</Text>
                  <Text style={[styles.year, isChosen && styles.chosenText]}>{month.slice(0, 4)}</Text>
                </Touchable>
              );
            })}
          </ScrollView>
        </Section>
      </ScrollView>
      <SheetButtons onReset={reset} onApply={() => onApply(chosen)} />
    </>
  );
}

/** Narrows the history. What is chosen counts once it is applied. */
export const HistoryPointFilterModal = ({ visible, onClose, ...choices }: Props) => (
  <Sheet visible={visible} title={t('loyalty_v2.filter')} onClose={onClose} onBackdrop={() => {}}>
    <Choices key={String(visible)} {...choices} />
  </Sheet>
);

const styles = StyleSheet.create({
  body: { flexShrink: 1 },
  band: {
    paddingVertical: 10,
    paddingHorizontal: scaled(16),
    fontSize: 14,
    fontWeight: '600',
    color: Colors.quiet,
    textTransform: 'uppercase',
    backgroundColor: Colors.light6,
  },
  rows: { paddingHorizontal: scaled(16), paddingVertical: 4 },
  row: { minHeight: 44 },
  closed: { opacity: 0.4 },
  months: { padding: scaled(16), gap: 8 },
  month: {
    minWidth: scaled(88),
    alignItems: 'center',
    padding: 10,
    borderRadius: Corners.card,
    borderWidth: 1,
    borderColor: Colors.line,
  },
  year: { fontSize: 12, color: Colors.quiet },
  chosen: { borderColor: Colors.brand, backgroundColor: Colors.brandTint },
  chosenText: { fontWeight: '600', color: Colors.brand },
});
