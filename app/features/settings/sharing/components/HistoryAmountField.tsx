import { Text } from '#/components/basics/Text';
import { digitsOf, enteredAmount } from '#/components/fields/amount';
import { FieldInput } from '#/components/fields/FieldInput';
import { t } from '#/core/translator';
import { group } from '#/core/utils/amounts';

type Props = {
  title: string;
  /** Digits, without separators. */
  value: string;
  onChange: (digits: string) => void;
};

/** An amount to search by; unlike one to pay, it can be 0. */
export const HistoryAmountField = ({ title, value, onChange }: Props) => (
  <FieldInput
    title={title}
    value={group(value)}
    read={enteredAmount}
    maxLength={15}
    onChange={(typed) => onChange(digitsOf(typed).replace(/^0+$/, '0'))}
    placeholder={t('product.holder_amount')}
    keyboardType="number-pad"
    right={!!value && <Text>VND</Text>}
  />
);
