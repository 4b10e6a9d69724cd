/*
 * Shows the account that pays as one row of a form, with its holder and balance where they are
 * known. Until it is confirmed, a press on the row lets the customer choose another.
 */
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { AmountLabel } from '#/components/fields/AmountLabel';
import { FormRow } from '#/components/fields/FormRow';
import { ConfirmIcon } from '#/components/lists/ConfirmItem';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import type { PayingAccount } from '../records';

type Props = {
  title: string;
  selectedAcc?: PayingAccount;
  fromAccName?: string;
  /**
   * A balance of 0 is shown; undefined or a negative figure leaves the line out.
   */
  fromAccAmount?: number;
  currency?: string;
  onChangeAccount?: () => void;
  /** Already settled: it cannot be pressed and carries a tick. */
  isConfirm?: boolean;
  /** The same without the tick. */
  isDisable?: boolean;
  /** Why it cannot pay. */
  error?: string | false;
};

/** The account that pays. */
export function TTRAccountBox({
  title,
  selectedAcc,
  fromAccName,
  fromAccAmount,
  isConfirm,
  isDisable,
  ...props
}: Props) {
  // An empty indentifyNumber also falls through to accountInString. With neither, the row shows a
  // faint prompt instead.
  const number = selectedAcc?.indentifyNumber || selectedAcc?.accountInString;
  // Open to change it shows the list icon, confirmed a tick, and confirmed with isDisable nothing.
  const end = isConfirm ? !isDisable && <ConfirmIcon /> : <Icon name="icon-detail" size={22} color={Colors.brand} />;
  return (
    <FormRow
      title={title}
      strong={!isConfirm}
      error={props.error}
      bottomline
      onPress={isConfirm ? undefined : props.onChangeAccount}
      right={end}
    >
      <Text style={number ? { fontWeight: '600' } : { color: Colors.faint }}>
        {number ? [number, fromAccName].filter(Boolean).join(' - ') : t('transfer.holder_account')}
      </Text>
      {fromAccAmount !== undefined && fromAccAmount >= 0 && (
        <AmountLabel value={fromAccAmount} currency={props.currency} style={{ color: Colors.quiet }} />
      )}
    </FormRow>
  );
}
