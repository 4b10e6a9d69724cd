import { ScrollView, StyleSheet, View } from 'react-native';
import { Loader } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { useVisit } from '#/components/hooks/useVisit';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { Page } from '#/components/pages/Page';
import { isRefusal } from '#/core/api/outcomes';
import { useLookup } from '#/core/load';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { REQUEST_SOURCE } from '#/features/support/codes';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { ExchangeFieldRow } from '../components/ExchangeFieldRow';
import { money } from '../money';
import type { AccountsRoutes } from '../routes';
import { accountOperations } from '../state/account';
import type { HistoryTransaction } from '../state/records';
import { useInvestigation } from '../useInvestigation';

/** The words by which card payments are told apart. */
const CARD_TYPES: Record<string, TextKey> = { 'Ghi nợ': 'account.exchange.debit', 'Ghi có': 'account.exchange.credit' };
const typeOf = ({ tranType = '' }: HistoryTransaction) => (CARD_TYPES[tranType] ? t(CARD_TYPES[tranType]) : tranType);

const isWhole = ({ beneficiaryAcctNo, beneficiaryAcctName, beneficiaryAcctBank }: HistoryTransaction) =>
  Boolean(beneficiaryAcctNo && beneficiaryAcctName && beneficiaryAcctBank);

/** Only the customer's own payments by the bank's apps or by card; somebody else's are shared to be read. */
function mayBeQuestioned(row: HistoryTransaction) {
  const { channel, dcSign, requestSource, tranType, accountName, accountNo, tranServiceCode } = row;
  const isOwnTransfer = (channel === 'IBS' || channel === 'MBA') && dcSign === 'D';
  const isCardPayment = requestSource === REQUEST_SOURCE.TTD && tranType === 'Ghi nợ';
  return (isOwnTransfer || isCardPayment) && !accountName && !accountNo && tranServiceCode !== 'N';
}

/** The row as its list had it; the other party of a payment is asked for where the list leaves it out. */
function useWholeRow(given: HistoryTransaction) {
  // The history of somebody else's account is shared as it is; the bank answers questions of its holder alone.
  const isShort = given.dcSign === 'D' && !given.accountNo && !isWhole(given);
  const party = useLookup(isShort ? given.coreSn : undefined, (coreSn) =>
    accountOperations.getExchangeDetail({ coreSn }),
  );
  return { row: party.data && isWhole(party.data) ? { ...given, ...party.data } : given, party };
}

/** One transaction of a history, and the way to have the bank look into it. */
export default function ExchangeDetailScreen({ route }: ScreenProps<AccountsRoutes['ExchangeDetailScreen']>) {
  const { row, party } = useWholeRow(route.params);
  const { investigate, busy } = useInvestigation(row);
  useVisit(
    route.key,
    () => dispatch(accountOperations.resetInvestigate()),
    () => {
      dispatch(accountOperations.resetAccountInvestigation());
      dispatch(accountOperations.resetExchangeDetail());
    },
  );

  const { accountNo, accountName } = row;
  const ownAccount = [accountText(row.rolloutAcctNo), row.rolloutAcctName].filter(Boolean).join(' ');
  const [partyNo, partyName] =
    row.dcSign === 'C' ? [row.rolloutAcctNo, row.rolloutAcctName] : [row.beneficiaryAcctNo, row.beneficiaryAcctName];
  const fields = [
    { label: t('account.exchange.rollout_acc'), value: accountNo ? undefined : ownAccount },
    { label: t('account.exchange.benefit_acc'), value: accountText(partyNo), note: partyName },
    { label: t('account.exchange.virtual_account'), value: row.indentifyNumber },
    { label: t('account.exchange.amount'), value: money(row.amount, row.currencyCode) },
    { label: t('account.exchange.remark'), note: row.remark },
    { label: t('account.exchange.trans_type'), note: typeOf(row) },
    { label: t('account.exchange.channel_name'), note: row.channelName },
    { label: t('account.exchange.trans_date'), note: row.transferDate },
  ].filter(({ value, note }) => value || note);

  return (
    <Page ground title={t('optrans.account_details')} subTitle={t('account.title_exchange_detail')}>
      <ScrollView contentContainerStyle={styles.rows}>
        {!!accountNo && (
          <View style={styles.shared}>
            <Text style={styles.heading}>{t('share_noti.shared_info')}</Text>
            <Text style={styles.holder}>{accountName}</Text>
            <Text style={styles.holder}>{accountText(accountNo)}</Text>
          </View>
        )}
        {fields.map((field, index) => (
          <ExchangeFieldRow key={field.label} {...field} index={index} fields={fields} />
        ))}
        {party.failure && !isRefusal(party.failure) && (
          <RetryNotice text={t('account.exchange.party_not_loaded')} onRetry={party.retry} />
        )}
      </ScrollView>
      {mayBeQuestioned(row) && (
        <ConfirmButton text={t('account.exchange.investigation')} onPress={() => void investigate()} />
      )}
      <Loader modalVisible={busy} />
    </Page>
  );
}

const styles = StyleSheet.create({
  rows: { paddingBottom: scaled(20) },
  shared: {
    gap: scaled(4),
    margin: scaled(16),
    padding: scaled(16),
    borderRadius: Corners.card,
    backgroundColor: Colors.brandTint,
  },
  heading: { fontSize: 14, fontWeight: 'bold', color: Colors.brand },
  holder: { fontWeight: 'bold' },
});
