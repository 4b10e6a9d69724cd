import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Collapsible } from '#/components/basics/Collapsible';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { DatePicker } from '#/components/pickers/DatePicker';
import { t } from '#/core/translator';
import { bankNow } from '#/core/utils/bankNow';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { CUSTOM, daysAgo, type HistoryQuestion, LONGEST, questionOf, RANGES } from '../search';
import { HistoryAmountField } from './HistoryAmountField';

function Section({ title, children }: { title: string; children: ReactNode }) {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <View>
      <Touchable
        wait={0}
        onPress={() => setIsOpen(!isOpen)}
        accessibilityState={{ expanded: isOpen }}
        style={styles.head}
      >
        <Text style={styles.heading}>{title}</Text>
        <Icon name={isOpen ? 'icon-ttr-up' : 'icon-ttr-down'} size={20} color={Colors.brand} />
      </Touchable>
      <Collapsible open={isOpen}>{children}</Collapsible>
    </View>
  );
}

type Props = { value: HistoryQuestion; onChange: (question: HistoryQuestion) => void };

/** Days and amounts to look for. No day can be picked that the other one rules out. */
export function HistoryFilter({ value, onChange }: Props) {
  const day = (label: string, field: 'from' | 'to', minDate: Date, maxDate: Date) => (
    <View style={styles.day}>
      <DatePicker
        dateLabel={label}
        date={value[field]}
        minDate={minDate}
        maxDate={maxDate}
        onPressConfirm={(date) => onChange({ ...value, [field]: date })}
      />
    </View>
  );
  return (
    <>
      <Section title={t('share_noti.time')}>
        <View accessibilityRole="radiogroup" style={styles.ranges}>
          {RANGES.map(({ name }, range) => {
            const isChosen = range === value.range;
            const { from, to } = questionOf(range);
            return (
              <Touchable
                key={name}
                wait={0}
                accessibilityRole="radio"
                accessibilityState={{ checked: isChosen }}
                onPress={() => onChange({ ...value, range, from, to })}
                style={[styles.range, isChosen && styles.chosen]}
              >
                <Text style={[styles.name, isChosen && { color: Colors.white }]}>{t(name)}</Text>
              </Touchable>
            );
          })}
        </View>
        {value.range === CUSTOM && (
          <View style={styles.days}>
            {day(t('account.card_payment.from_date'), 'from', daysAgo(LONGEST), value.to)}
            {day(t('account.card_payment.to_date'), 'to', value.from, bankNow())}
          </View>
        )}
      </Section>
      <Section title={t('share_noti.money')}>
        <HistoryAmountField
          title={t('share_noti.from_amount')}
          value={value.fromAmount}
          onChange={(fromAmount) => onChange({ ...value, fromAmount })}
        />
        <HistoryAmountField
          title={t('share_noti.to_amount')}
          value={value.toAmount}
          onChange={(toAmount) => onChange({ ...value, toAmount })}
        />
      </Section>
    </>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingHorizontal: scaled(16) },
  heading: { flex: 1, fontWeight: 'bold' },
  ranges: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: scaled(16), paddingBottom: scaled(12) },
  range: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: scaled(16),
    borderRadius: Corners.round,
    borderWidth: 1,
    borderColor: Colors.line,
  },
  chosen: { borderColor: Colors.brand, backgroundColor: Colors.brand },
  name: { fontSize: 14 },
  days: { flexDirection: 'row', gap: scaled(16), paddingHorizontal: scaled(16), paddingBottom: scaled(12) },
  day: { flex: 1, borderBottomWidth: 1, borderBottomColor: Colors.line },
});
