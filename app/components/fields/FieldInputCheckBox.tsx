/*
 * Lists amounts to pay as radio rows, the third of which opens a field for an amount of the
 * customer's own. Index and amount sit together in one state, set by a press or by typing. An
 * effect then reports them to the owner, and the owner's callbacks are called from nowhere else. A
 * new tab or card changes the key of `Options`, which mounts it anew and drops the old choice.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { TickMark } from '#/components/basics/TickMark';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { AmountInputText } from './AmountInputText';
import { amountText } from './AmountLabel';
import { FormRow } from './FormRow';
import { Choice } from './Radio';

type Amount = number | string;
type Chosen = { index: number; amount: Amount };
/**
 * A null `value` is an option without an amount of its own; choosing it reports an empty string.
 */
export type AmountOption = { title: string; value: number | null };

type Props = {
  title?: string;
  dataCheckBox: readonly AmountOption[];
  /**
   * Called after mounting too, not only after a press, so the owner hears the starting amount.
   */
  selectedValueCheckBox?: (amount: Amount) => void;
  selectIndex?: (index: number, amount: Amount) => void;
  /** A change of either starts the choice anew. */
  indexTab?: unknown;
  /**
   * Compared as text within the key, so 1 and '1' count as the same card.
   */
  selectCardId?: unknown;
  /** What the choice begins with. */
  start?: Chosen;
  content?: string;
};

/** The option whose amount the customer types. */
const TYPED = 2;

const amountOf = ({ value }: AmountOption, index: number) => (index === TYPED ? '' : amountText(value));

/** Which amount to pay: those that the bank names, or another one. */
export const FieldInputCheckBox = (props: Props) => (
  <Options key={`${props.indexTab} ${props.selectCardId}`} {...props} />
);

function Options({ title, dataCheckBox, content, selectedValueCheckBox, selectIndex, start }: Props) {
  // `start` is read at mounting only; a later one has no effect until the key changes.
  const [{ index: chosen, amount }, setChoice] = useState<Chosen>(start ?? { index: 0, amount: '' });

  // Reads the newest callbacks without being a dependency of the effect. An owner that passes new
  // functions at every render thus causes no further report, which could otherwise go round in a
  // loop with its own state.
  const report = useEffectEvent(() => {
    selectedValueCheckBox?.(amount);
    selectIndex?.(chosen, amount);
  });
  useEffect(report, [chosen, amount]);

  const choose = (index: number) => {
    // A press on the ticked row changes nothing, so an amount already typed there is not wiped.
    if (index !== chosen) setChoice({ index, amount: dataCheckBox[index]?.value ?? '' });
  };
  return (
    <FormRow strong title={title} content={content}>
      {dataCheckBox.map((option, index) => (
        <View key={index}>
          <Choice
            role="radio"
            checked={index === chosen}
            accessibilityLabel={[option.title, amountOf(option, index)].filter(Boolean).join(' ')}
            onPress={() => choose(index)}
            style={styles.option}
          >
            <TickMark checked={index === chosen} size={24} tickSize={10} />
            <Text style={styles.title}>{option.title}</Text>
            <Text style={styles.amount}>{amountOf(option, index)}</Text>
          </Choice>
          {index === TYPED && index === chosen && (
            <View style={styles.typed}>
              <AmountInputText
                autoFocus
                accessibilityLabel={option.title}
                value={String(amount)}
                onChangeText={(typed) => setChoice({ index, amount: typed })}
                placeholder={t('product.holder_amount')}
                maxLength={16}
                style={styles.field}
              />
              <Text> VND</Text>
            </View>
          )}
        </View>
      ))}
    </FormRow>
  );
}

const styles = StyleSheet.create({
  option: { minHeight: 44, gap: scaled(8) },
  title: { flex: 1 },
  amount: { fontWeight: 'bold' },
  typed: {
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: 24 + scaled(8),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  field: { flex: 1, height: 44 },
});
