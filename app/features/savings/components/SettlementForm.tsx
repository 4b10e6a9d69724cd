import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { AmountInputText } from '#/components/fields/AmountInputText';
import { AmountLabel } from '#/components/fields/AmountLabel';
import { digitsOf } from '#/components/fields/amount';
import { CheckBox } from '#/components/fields/CheckBox';
import { FormRow, rowField } from '#/components/fields/FormRow';
import { Radio } from '#/components/fields/Radio';
import { LookupNote } from '#/components/messages/Loaded';
import type { Load } from '#/core/load';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

/** Everything, or so much of it. */
export type Wanted = { isPart: boolean; amount: string };

type Props = {
  /** All that the saving holds. */
  amountSettlement: number;
  currency: string;
  isShowPartSettle: boolean;
  /** The account that the money goes to. */
  beneficiary: string;
  /** Which it is chosen from. */
  accounts: Load<unknown>;
  showModalAccount: () => void;
  continueAction: (wanted: Wanted) => void;
  busy: boolean;
};

/** How much is taken out of a saving, and where it goes. */
export function SettlementForm({ amountSettlement, currency, isShowPartSettle, beneficiary, busy, ...props }: Props) {
  const [isPart, setIsPart] = useState(false);
  const [part, setPart] = useState('');
  const [agreed, setAgreed] = useState(false);
  const goOn = () => {
    const amount = isPart ? part : Utils.clearAmount(amountSettlement);
    if (!Number(amount)) return Utils.toast(t('saving.input_payment'));
    props.continueAction({ isPart, amount });
  };
  const choose = (choice: boolean) => () => {
    if (choice === isPart) return;
    setIsPart(choice);
    setPart('');
  };
  return (
    <View style={styles.form}>
      <View style={styles.choices}>
        {isShowPartSettle && (
          <Radio checked={isPart} text={t('saving.partly')} onPress={choose(true)} style={styles.choice} />
        )}
        <Radio checked={!isPart} text={t('saving.wholly')} onPress={choose(false)} style={styles.choice} />
      </View>
      <FormRow
        title={t('saving.amount_to_settle')}
        bottomline
        right={isPart && <Text style={styles.strong}>{currency}</Text>}
      >
        {isPart ? (
          <AmountInputText
            accessibilityLabel={t('saving.amount_to_settle')}
            placeholder={t('product.holder_amount')}
            maxLength={16}
            value={part}
            onChangeText={(text) => setPart(digitsOf(text))}
            style={[styles.field, !!part && styles.strong]}
          />
        ) : (
          <AmountLabel value={amountSettlement} currency={currency} style={styles.strong} />
        )}
      </FormRow>
      <FormRow
        title={t('saving.beneficiary')}
        bottomline
        onPress={props.showModalAccount}
        right={<Icon name="icon-detail" size={20} color={Colors.brand} />}
      >
        <Text style={styles.strong}>{beneficiary || t('transfer.holder_account')}</Text>
      </FormRow>
      {!beneficiary && <LookupNote from={props.accounts} />}
      <View style={styles.agreement}>
        <CheckBox
          isCheckNew
          isConsent
          checked={agreed}
          onPress={() => setAgreed(!agreed)}
          text={t('saving.agree_policy')}
        />
      </View>
      <ConfirmButton disabled={!agreed} loading={busy} onPress={goOn} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { backgroundColor: Colors.white },
  choices: { flexDirection: 'row', flexWrap: 'wrap', columnGap: scaled(24), paddingHorizontal: scaled(16) },
  choice: { minHeight: 44 },
  strong: { fontWeight: 'bold' },
  field: { ...rowField, fontSize: 16 },
  agreement: { paddingHorizontal: scaled(16), paddingTop: scaled(12) },
});
