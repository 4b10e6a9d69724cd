/*
 * Collects the account, amount, term and staff code of a purchase and asks the bank for a preview
 * of it. The terms come in with the route, while the accounts are loaded here. Limits are worked
 * out anew on each render from the amount and the chosen account's balance, and shown in the
 * amount row. On continuing, `goOn` sends the request, reports it to the tracker and hands the
 * preview with all chosen values to the confirmation screen.
 */
import { StyleSheet } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { Text } from '#/components/basics/Text';
import { PillButton } from '#/components/buttons/Button';
import { AmountSuggest } from '#/components/fields/AmountSuggest';
import { amountInWords, digitsOf } from '#/components/fields/amount';
import { FormRow, rowField } from '#/components/fields/FormRow';
import { useVisit } from '#/components/hooks/useVisit';
import { FormPage } from '#/components/pages/FormPage';
import { navigate, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { useEntered } from '#/flows/keptForms';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { showErrorMessagesByRes, useAnswers } from '../answers';
import { FieldTitle } from '../components/facts';
import { AccountField, CDStaffCodeField, RateRow, rateOf, TermField } from '../components/fields';
import { accountFilter, certificatesOfDepositOperations } from '../operations';
import type { CertificatesRoutes } from '../routes';
import { purchaseTracking } from '../tracking';
import { useAccounts } from '../useAccounts';
import { useStaff } from '../useStaff';
import { useTerm } from '../useTerm';
import { money } from '../words';

/**
 * Least amount, itself allowed: 11,000,000 passes and 10,999,999 brings up the warning. The
 * placeholder, the warning and the suggestions read it from here, so they stay in step.
 */
const LEAST = 11_000_000;
/**
 * Counted after leading zeros are taken off, so '0011000000' is kept as '11000000'. Twelve digits
 * with three separators make the 15 characters the field accepts, and the largest value,
 * 999,999,999,999, is still exact as a JavaScript number.
 */
const MOST_DIGITS = 12;

/** The form for a new certificate. */
export default function CDRegisterBuyScreen({ route }: ScreenProps<CertificatesRoutes['CDRegisterBuyScreen']>) {
  const { termList } = route.params;
  // `accountFilter` spreads its second argument last, so the `lang` and `excludeOd` given here
  // replace its defaults.
  const { accounts, account, pick, load, loading, isWithout } = useAccounts(
    accountFilter(['CA', 'SA'], { lang: 'vi', excludeOd: true }),
    { eachVisit: true, backTo: 'SaveScreen' },
  );
  // Kept as a string of digits without separators, and it goes to the bank in that form. Empty
  // means nothing has been entered.
  const [amount, setAmount] = useEntered('amount', '');
  const { term, setTerm } = useTerm(termList);
  const staff = useStaff();
  const [answerTo, preparing] = useAnswers();

  useVisit(route.key, () => EventTracker.log('saving_cd_register_buy_screenview'));

  // Undefined until an account is known, which leaves the upper limit unchecked meanwhile. With no
  // account at all it is 0, so any amount above zero counts as too much.
  const most = isWithout ? 0 : account?.availableBalance;
  const tooMuch = most !== undefined && Number(amount) > most;
  // An empty amount becomes 0 and is too little as well, but the row then shows it as missing,
  // because its error also asks for a filled amount.
  const tooLittle = Number(amount) < LEAST;
  // Too much is tested first. With a balance of 5,000,000 and an amount of 6,000,000 both limits
  // are broken, and the customer reads about the balance. The result is false when neither is,
  // which the row takes as no error.
  const warning = tooMuch
    ? t('certificatesOfDeposit.warningMessage.WARNING002')
    : tooLittle && `${t('certificatesOfDeposit.warningMessage.WARNING001')} ${money(LEAST)}`;

  const goOn = async () => {
    // Also narrows both values for the compiler, as the request below reads fields of each.
    if (!account || !term) return;
    const { productId, terms, termsType } = term;
    // The preview request is run through `staff.beside`, which gives back the preview and the
    // seller as a pair. A problem is tracked and shown in the callback.
    const [preview, seller] = await staff.beside(
      answerTo(
        certificatesOfDepositOperations.preMatch({
          bankAccount: account.acctNo,
          amount,
          productId,
          terms,
          termsType,
          staffCode: staff.code,
        }),
        undefined,
        (problem) => {
          purchaseTracking.notPreviewed(problem);
          showErrorMessagesByRes(problem);
        },
      ),
    );
    // Without a preview there is nothing to confirm. The form stays open with what was entered.
    if (!preview) return;
    // Worked out once, so that the tracker, the confirmation and later the result screen carry the
    // same rate text.
    const interestRate = rateOf(term);
    purchaseTracking.previewed(preview, term, interestRate);
    // Everything is handed over as params: the preview kept in the certificates state is wiped as
    // soon as the answer to a later step comes in.
    push('CDViewItem', {
      data: preview,
      accountSelected: account,
      termSelected: term,
      interestRate,
      staff: seller,
      staffCode: staff.code,
    });
  };

  return (
    <FormPage
      title={t('certificatesOfDeposit.title')}
      subTitle={t('certificatesOfDeposit.registerBuy.title')}
      busy={preparing || staff.waiting}
      waiting={loading && !account}
      disabled={!account}
      onContinue={goOn}
      // Money may have come since.
      onMissing={() => tooMuch && load()}
    >
      {isWithout ? (
        <FormRow title={t('certificatesOfDeposit.account')} bottomline>
          <Text>{t('certificatesOfDeposit.registerBuy.warningAccount')}</Text>
          <PillButton
            text={t('certificatesOfDeposit.registerBuy.registerAccount')}
            width={scaled(240)}
            onPress={() => navigate('AccountScreen')}
            style={styles.open}
          />
        </FormRow>
      ) : (
        <AccountField title="certificatesOfDeposit.account" accounts={accounts} account={account} onPick={pick} />
      )}
      <FormRow
        titleRight={
          <>
            <FieldTitle title="certificatesOfDeposit.registerBuy.fields.amount" tip="suggestedPurchaseAmount" />
            <Text style={styles.currency}>VND</Text>
          </>
        }
        bottomline
        missing={!amount}
        error={!!amount && warning}
      >
        <AmountSuggest
          amount={amount}
          min={LEAST}
          max={account?.availableBalance}
          onChange={(text) => setAmount(digitsOf(text).replace(/^0+/, '').slice(0, MOST_DIGITS))}
          placeholder={`${t('certificatesOfDeposit.registerBuy.fields.amountPlaceholder')} ${money(LEAST)}`}
          maxLength={15}
          style={[rowField, !!amount && styles.amount]}
        >
          {!!amount && <Text style={styles.words}>{amountInWords(amount)}</Text>}
          {!!amount && <Text style={styles.hint}>{t('certificatesOfDeposit.registerBuy.whole')}</Text>}
        </AmountSuggest>
      </FormRow>
      <TermField
        title="certificatesOfDeposit.registerBuy.fields.term"
        tip="period"
        termList={termList}
        term={term}
        missing={!term}
        onPick={setTerm}
      />
      <RateRow title="certificatesOfDeposit.registerBuy.fields.interestRate" tip="interestRate" term={term} />
      <CDStaffCodeField field={staff} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  open: { alignSelf: 'flex-start', marginTop: scaled(8) },
  currency: { color: Colors.quiet },
  amount: { fontSize: 20, fontWeight: 'bold' },
  words: { fontSize: 14, fontStyle: 'italic', color: Colors.quiet },
  hint: { fontSize: 14, color: Colors.quiet },
});
