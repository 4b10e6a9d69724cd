/*
 * Offers the three ways of sharing the banks' charges as radios, or just the chosen one when
 * disabled. A press changes local state, and an effect then hands the parent the option together
 * with its fee. The fees come in as props, so this box displays and reports them but computes
 * none.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { AmountLabel } from '#/components/fields/AmountLabel';
import { FormRow } from '#/components/fields/FormRow';
import { Radio } from '#/components/fields/Radio';
import { type TextKey, t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { FeeType } from '../codes';

/**
 * Each entry holds the option, its label and its notes, in screen order. Notes get bullets only
 * where there are several, as for SHA.
 */
const OPTIONS: readonly (readonly [FeeType, TextKey, readonly TextKey[]])[] = [
  ['OUR', 'ttr.our_fee', ['ttr.our_fee_note']],
  ['SHA', 'ttr.sha_fee', ['ttr.sha_fee_note_1', 'ttr.sha_fee_note_2']],
  ['BEN', 'ttr.ben_fee', ['ttr.ben_fee_note']],
];

type Props = {
  ourFee?: number | string;
  shaFee?: number | string;
  currency?: string;
  optionFeeDefault?: FeeType;
  /** Told the choice at the start and after every other one. */
  onChangeOption?: (type: FeeType, fee: number | string) => void;
  /** Only shows what was chosen. */
  isDisable?: boolean;
};

/** Who pays the charges of the banks on the way. */
export function TTRFeeTypeBox({ ourFee = '', shaFee = '', currency, optionFeeDefault = 'OUR', ...props }: Props) {
  // `optionFeeDefault` counts at the first render only; a later change of that prop leaves the
  // choice as it is.
  const [chosen, setChosen] = useState(optionFeeDefault);
  // An empty text stands for a fee that is not known yet, and its amount stays hidden while the
  // box can be edited. The 0 of BEN is not an empty text, so choosing BEN does show an amount.
  const fees = { OUR: ourFee, SHA: shaFee, BEN: 0 };
  useEffect(() => props.onChangeOption?.(chosen, fees[chosen]), [chosen]);
  return (
    <FormRow title={t('ttr.transaction_fee')} bottomline>
      {OPTIONS.filter(([type]) => !props.isDisable || type === chosen).map(([type, label, notes]) => (
        <View key={type} style={styles.option}>
          <Radio
            checked={type === chosen}
            text={t(label)}
            disable={props.isDisable}
            textStyle={{ fontWeight: '600' }}
            onPress={() => setChosen(type)}
          />
          <View style={styles.notes}>
            {notes.map((note) => (
              <Text key={note} style={styles.note}>{`${notes.length > 1 ? '•  ' : ''}${t(note)}`}</Text>
            ))}
            {type === chosen && (props.isDisable || fees[type] !== '') && (
              <AmountLabel value={fees[type]} currency={currency} style={{ fontWeight: 'bold' }} />
            )}
          </View>
        </View>
      ))}
    </FormRow>
  );
}

const styles = StyleSheet.create({
  option: { paddingVertical: scaled(8) },
  notes: { paddingLeft: scaled(34), gap: scaled(2) },
  note: { fontSize: 14, lineHeight: scaled(18), color: Colors.quiet },
});
