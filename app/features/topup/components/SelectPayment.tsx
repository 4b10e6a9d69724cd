import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { amountText } from '#/components/fields/AmountLabel';
import { FormRow } from '#/components/fields/FormRow';
import { OldPrice } from '#/components/fields/OldPrice';
import { ModalSelect } from '#/components/pickers/ModalSelect';
import { PickList } from '#/components/pickers/PickList';
import { t } from '#/core/translator';
import { transferSelectors } from '#/features/transfers/state/selectors';
import { Colors } from '#/themes/colors';

type Props = {
  /** What the carrier sells for this number. */
  paymentRule: readonly number[];
  /** The chosen one; 0 while there is none. */
  filledAmount: number;
  discount?: number;
  onSelectPayment: (amount: number) => void;
};

/** How much is topped up, and what it costs after a discount. */
export function SelectPayment({ paymentRule, filledAmount: amount, discount = 0, onSelectPayment }: Props) {
  const [open, setOpen] = useState(false);
  const pick = (next: number) => {
    setOpen(false);
    onSelectPayment(next);
  };
  const title = t('transfer.amount');
  const toPay = amountText(amount - discount);
  return (
    <>
      <FormRow
        title={title}
        bottomline
        missing={!amount}
        onPress={() => setOpen(true)}
        right={<Icon name="icon-detail" size={20} color={Colors.brand} />}
      >
        {amount ? (
          <>
            <View style={styles.sums}>
              {discount > 0 && <OldPrice value={amount} />}
              <Text style={styles.amount}>{toPay}</Text>
            </View>
            <Text style={styles.words}>{transferSelectors.amountToWord(String(amount - discount))}</Text>
          </>
        ) : (
          <Text style={styles.hint}>{t('product.select_amount')}</Text>
        )}
      </FormRow>
      <ModalSelect visible={open} handleModal={setOpen} title={t('product.amount')} maxHeight={380}>
        <PickList
          data={paymentRule}
          labelOf={(one) => amountText(one)}
          isChosen={(one) => one === amount}
          onPick={pick}
        />
      </ModalSelect>
    </>
  );
}

const styles = StyleSheet.create({
  sums: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  amount: { fontWeight: 'bold' },
  words: { fontSize: 14, fontStyle: 'italic', color: Colors.quiet },
  hint: { color: Colors.faint },
});
