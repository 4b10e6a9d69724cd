/*
 * Lets the user narrow a history by days, kind of transaction and range of amounts. The form is
 * controlled: every change is merged into a copy of the owner's values and handed up whole, and
 * the new values come back as props. Only whether the list of kinds is unfolded is kept here.
 * Amounts travel as plain digits and are grouped just for display.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { AmountInputText } from '#/components/fields/AmountInputText';
import { DatePicker } from '#/components/pickers/DatePicker';
import { t } from '#/core/translator';
import { group } from '#/core/utils/amounts';
import { bankNow } from '#/core/utils/bankNow';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

export type SearchValues = {
  fromDay: Date;
  toDay: Date;
  /** "N" within the bank, "Y" to other banks, "S" anything else; empty for all. */
  transType: string;
  /** Digits. */
  fromAmount: string;
  toAmount: string;
};

/**
 * Counts back from bankNow() at the moment of the call. dayjs keeps to the last day of a shorter
 * month: 31 May less three months is 28 or 29 February.
 */
const monthsAgo = (months: number) => dayjs(bankNow()).subtract(months, 'month').toDate();

/**
 * A function rather than a constant, so that each call takes the current day. A shared object
 * would keep the dates of the moment the module was loaded.
 */
export const newSearch = (): SearchValues => ({
  fromDay: monthsAgo(3),
  toDay: bankNow(),
  transType: '',
  fromAmount: '',
  toAmount: '',
});

/**
 * Pairs each code with its translation key, in the order the list shows them. The same table names
 * the chosen kind and supplies the others.
 */
const TYPES = [
  ['', 'transfer.all'],
  ['Y', 'transfer.title_interbank247'],
  ['N', 'product.internal'],
  ['S', 'account.exchange.other_exchange'],
] as const;

/** The chosen kind of transaction; a press lays the others out below it. */
function TransactionTypeFilter({ chosen, selectExchange }: { chosen: string; selectExchange: (type: string) => void }) {
  // Kept apart from the search values, so unfolding the list does not call the owner.
  const [open, setOpen] = useState(false);
  // A code that is not in the table is named like the empty one. The list below then offers all
  // four entries, as none of them equals the chosen code; with "Y" chosen it offers three.
  const name = TYPES.find(([type]) => type === chosen)?.[1] ?? 'transfer.all';
  return (
    <View style={styles.types}>
      <Touchable
        wait={0}
        onPress={() => setOpen(!open)}
        accessibilityState={{ expanded: open }}
        style={[styles.type, styles.chosen]}
      >
        <Text style={styles.typeName}>{t(name)}</Text>
        <Icon name="icon-dropdown" size={16} color={Colors.brand} />
      </Touchable>
      {open &&
        TYPES.filter(([type]) => type !== chosen).map(([type, label]) => (
          <Touchable
            key={type}
            wait={0}
            onPress={() => {
              // The list folds up with the choice, since the chosen kind moves into the head and
              // is filtered out below.
              setOpen(false);
              selectExchange(type);
            }}
            style={styles.type}
          >
            <Text style={styles.typeName}>{t(label)}</Text>
          </Touchable>
        ))}
    </View>
  );
}

type Props = {
  valueSearch: SearchValues;
  setValueSearch: (values: SearchValues) => void;
  /**
   * Only written beside the amounts; it is not part of the values handed to the owner.
   */
  currency?: string;
  /** A card's history is searched by date alone. */
  isCredit?: boolean;
};

/** What to look for in a history. Its owner holds the values and searches. */
export function HistoryAdvancedSearch({ valueSearch, setValueSearch, currency = 'VND', isCredit }: Props) {
  // Builds on the values of this render. Two calls in one handler would both start from the same
  // object and the second would undo the first, so fields that change together belong in one call.
  const set = (changed: Partial<SearchValues>) => setValueSearch({ ...valueSearch, ...changed });
  // The field gets the bare digits as value and the grouped form as defaultVal. Whatever is typed
  // loses every character that is not a digit before it goes up: "1,250,000" is stored as
  // "1250000", and a cleared field as an empty string.
  const amount = (field: 'fromAmount' | 'toAmount', label: string) => (
    <View style={styles.half}>
      <Text style={styles.label}>{label}</Text>
      <View style={styles.field}>
        <AmountInputText
          value={valueSearch[field]}
          defaultVal={group(valueSearch[field])}
          onChangeText={(typed) => set({ [field]: typed.replace(/\D/g, '') })}
          accessibilityLabel={`${t('product.amount')}: ${label}`}
          placeholder="0"
          returnKeyType="done"
          style={styles.input}
        />
        <Text style={styles.currency}>{currency}</Text>
      </View>
    </View>
  );
  // Both days end at bankNow(), read anew on each render. minDate is optional because only the
  // first day is given one, three months back, the same span newSearch starts with.
  const date = (field: 'fromDay' | 'toDay', label: string, minDate?: Date) => (
    <View style={styles.half}>
      <Text style={styles.label}>{label}</Text>
      <DatePicker
        date={valueSearch[field]}
        minDate={minDate}
        maxDate={bankNow()}
        onPressConfirm={(day) => set({ [field]: day })}
        dateStyle={styles.date}
        style={styles.field}
      />
    </View>
  );
  // For a card the kind and the amounts are merely not drawn. Their values stay in valueSearch and
  // go up again with each change of a date.
  return (
    <View style={styles.form}>
      <Text style={styles.heading}>{t('account.card_payment.time')}</Text>
      <View style={styles.row}>
        {date('fromDay', t('account.card_payment.from_date'), monthsAgo(3))}
        {date('toDay', t('account.card_payment.to_date'))}
      </View>
      {!isCredit && (
        <>
          <Text style={styles.heading}>{t('account.card_payment.type_exchange')}</Text>
          <TransactionTypeFilter chosen={valueSearch.transType} selectExchange={(transType) => set({ transType })} />
          <Text style={styles.heading}>{t('product.amount')}</Text>
          <View style={styles.row}>
            {amount('fromAmount', t('account.card_payment.from_amount'))}
            {amount('toAmount', t('account.card_payment.to_amount'))}
          </View>
        </>
      )}
    </View>
  );
}

/**
 * The zero minWidth lets a long amount shrink within its row, so the currency beside it stays in
 * sight. The hidden overflow cuts the tinted head to the rounded corners of the box.
 */
const styles = StyleSheet.create({
  form: { padding: scaled(16), gap: scaled(8), backgroundColor: Colors.white },
  heading: { fontSize: 14, fontWeight: 'bold', marginTop: scaled(6) },
  row: { flexDirection: 'row', gap: scaled(16) },
  half: { flex: 1 },
  label: { fontSize: 12, color: Colors.quiet },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  date: { fontSize: 16, fontWeight: '600', color: Colors.textBlack },
  input: { flex: 1, minWidth: 0, fontSize: 16, fontWeight: '600' },
  currency: { fontSize: 14, color: Colors.quiet },
  types: { borderRadius: Corners.card, borderWidth: 1, borderColor: Colors.line, overflow: 'hidden' },
  type: { flexDirection: 'row', alignItems: 'center', minHeight: 46, paddingHorizontal: scaled(12) },
  chosen: { backgroundColor: Colors.light6 },
  typeName: { flex: 1, fontSize: 14 },
});
