import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { AccountShimmer } from '#/components/accounts/SelectAccount';
import { SourceAccountField } from '#/components/accounts/SourceAccountSheet';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { AmountLabel } from '#/components/fields/AmountLabel';
import { AmountSuggest } from '#/components/fields/AmountSuggest';
import { digitsOf } from '#/components/fields/amount';
import { ExpandingTextInput } from '#/components/fields/ExpandingTextInput';
import { FormRow, rowField } from '#/components/fields/FormRow';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { unsendable } from '#/core/utils/plainText';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { PaymentAccount } from '../records';
import { transferSelectors } from '../state/selectors';
import type { PayingAccount } from './useTransferAccount';

export const arrow = <Icon name="icon-detail" size={20} color={Colors.brand} />;

const nameOf = ({ indentifyNumber, accountInString, alias }: PaymentAccount) =>
  [indentifyNumber || accountInString, alias].filter(Boolean).join(' - ');

/** The account that pays, with the list to choose another one. */
export function PayingAccountRow({ accounts, account, pickAccount, load }: PayingAccount) {
  const sheet = useRef<{ show: () => void }>(null);
  const choose = () => (accounts.length ? sheet.current?.show() : load.retry());
  return (
    <>
      <FormRow strong title={t('transfer.rollout_account')} bottomline onPress={choose} right={arrow}>
        {!account && !accounts.length ? (
          <AccountShimmer />
        ) : (
          <Text style={account ? rowStyles.chosen : rowStyles.hint}>
            {account ? nameOf(account) : t('transfer.holder_account')}
          </Text>
        )}
        {!!account && <AmountLabel value={account.availableBalance} currency="VND" style={rowStyles.detail} />}
      </FormRow>
      <SourceAccountField ref={sheet} data={accounts} defaultValue={account?.acctNo} onSelect={pickAccount} />
    </>
  );
}

/** Round amounts are offered up to `max`. */
type AmountProps = { amount: string; onChange: (amount: string) => void; max: number };

export const AmountRow = ({ amount, onChange, max }: AmountProps) => (
  <FormRow
    title={t('transfer.amount')}
    titleRight={<Text style={rowStyles.detail}>VND</Text>}
    bottomline
    missing={!Number(digitsOf(amount))}
  >
    <AmountSuggest
      amount={amount}
      onChange={onChange}
      max={max}
      placeholder={t('transfer.holder_amount')}
      maxLength={15}
      style={[rowField, !!amount && rowStyles.amount]}
    >
      {!!amount && <Text style={rowStyles.words}>{transferSelectors.amountToWord(amount)}</Text>}
    </AmountSuggest>
  </FormRow>
);

/** What the receiver will not read as it stands there. */
function changesIn(content: string) {
  const signs = unsendable(content);
  if (signs) return t('transfer.not_sent', { signs });
  return Utils.clean_vietnamese(content) === content ? undefined : t('transfer.sent_plain');
}

export const ContentRow = ({ content, onChange }: { content: string; onChange: (content: string) => void }) => {
  const changes = changesIn(content);
  return (
    <FormRow title={t('transfer.content')} bottomline content={changes}>
      <ExpandingTextInput
        accessibilityLabel={t('transfer.content')}
        placeholder={t('transfer.holder_content')}
        maxLength={150}
        value={content}
        onChangeText={onChange}
        style={!changes && rowStyles.content}
      />
    </FormRow>
  );
};

export const rowStyles = StyleSheet.create({
  chosen: { fontWeight: 'bold' },
  hint: { color: Colors.faint },
  detail: { color: Colors.quiet },
  amount: { fontSize: 20, fontWeight: 'bold' },
  /** Its room for a second line serves as the row's own space. */
  content: { marginBottom: scaled(-18) },
  words: { fontSize: 14, fontStyle: 'italic', color: Colors.quiet },
});
