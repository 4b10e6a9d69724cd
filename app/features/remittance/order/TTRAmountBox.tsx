import { Text } from '#/components/basics/Text';
import { CurrencyAmountInputText } from '#/components/fields/CurrencyAmountInputText';
import { FormRow, rowField } from '#/components/fields/FormRow';
import { useCopy } from '#/components/hooks/useCopy';
import { ConfirmIcon } from '#/components/lists/ConfirmItem';
import { t } from '#/core/translator';
import { transferSelectors } from '#/features/transfers/state/selectors';
import { Colors } from '#/themes/colors';

type Props = {
  title: string;
  /** ISO code of the currency. */
  currencyType?: string;
  amountCurrency?: string | number | null;
  /** Lets the customer type another amount; without it the amount is only shown. */
  disable?: boolean;
  amountChanged?: (amount: string) => void;
  onAmountBlur?: (amount: string) => void;
  isConFirmed?: boolean;
  error?: string;
};

/** An amount with its currency, and in words. */
export function TTRAmountBox({ title, currencyType = '', amountCurrency, disable = false, error, ...props }: Props) {
  const [amount, setAmount] = useCopy(String(amountCurrency ?? ''));
  const words = Number(amount) > 0 && transferSelectors.amountToWordTTR(amount, currencyType);
  return (
    <FormRow
      title={title.includes(currencyType) ? title : `${title} (${currencyType})`}
      bottomline
      missing={disable && !(Number(amount) > 0) && t('ttr.money_transfer_empty')}
      error={error}
      right={props.isConFirmed && <ConfirmIcon />}
    >
      <CurrencyAmountInputText
        accessibilityLabel={title}
        placeholder={disable ? t('transfer.holder_amount') : '-'}
        value={amount}
        currency={currencyType}
        editable={disable}
        onChangeText={(text) => {
          const next = text.replace(/,/g, '');
          setAmount(next);
          props.amountChanged?.(next);
        }}
        onBlur={() => props.onAmountBlur?.(amount)}
        // The amount abroad is the page's own; what it makes in dong only follows from it.
        style={[rowField, !!amount && { fontSize: currencyType === 'VND' ? 16 : 20, fontWeight: 'bold' }]}
      />
      {!!words && <Text style={{ fontSize: 14, lineHeight: 18, color: Colors.quiet }}>{words}</Text>}
    </FormRow>
  );
}
