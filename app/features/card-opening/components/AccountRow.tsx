import { StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { AmountLabel, amountText } from '#/components/fields/AmountLabel';
import { FormRow } from '#/components/fields/FormRow';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import type { LinkedAccount } from '../records';

const numberOf = ({ indentifyNumber, accountInString, acctNo }: LinkedAccount) =>
  indentifyNumber || accountInString || accountText(acctNo);
const linkedText = (account: LinkedAccount) => [numberOf(account), account.alias].filter(Boolean).join(' - ');

/** Number, name and balance, each on a line of its own. */
export const accountLines = (account: LinkedAccount) =>
  [numberOf(account), account.alias, account.availableBalance != null && amountText(account.availableBalance)]
    .filter(Boolean)
    .join('\n');

/** The account that the card is linked to; it was chosen before. */
export const AccountRow = ({ account }: { account: LinkedAccount }) => (
  <FormRow bottomline title={t('card_debit.account_link')}>
    <Text style={styles.name}>{linkedText(account)}</Text>
    <AmountLabel value={account.availableBalance} currency="VND" />
  </FormRow>
);

const styles = StyleSheet.create({ name: { fontWeight: 'bold' } });
