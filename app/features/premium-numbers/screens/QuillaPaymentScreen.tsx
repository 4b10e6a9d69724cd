import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { SelectAccountNew } from '#/components/accounts/SelectAccountNew';
import { Text } from '#/components/basics/Text';
import { RadioRows } from '#/components/fields/RadioRows';
import { TextInput } from '#/components/fields/TextInput';
import { useVisit } from '#/components/hooks/useVisit';
import { FormPage } from '#/components/pages/FormPage';
import { useAsk } from '#/core/ask';
import { useLoad } from '#/core/load';
import { push, replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { type TextKey, t } from '#/core/translator';
import { bareCode } from '#/core/utils/bare';
import { useEntered } from '#/flows/keptForms';
import { useProofPrompts } from '#/flows/verification/useProofPrompts';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { ACCOUNT_TYPE, AccountSelectState, FLEXI, type PayBy } from '../codes';
import { NumberFacts } from '../components/NumberFacts';
import { type QuillaNoticeHandle, QuillaNoticeModal } from '../components/QuillaNoticeModal';
import { Section } from '../components/Section';
import { tell } from '../notices';
import { showRefusedPayment } from '../paymentRefusals';
import { interpretationOf } from '../readings';
import type { PremiumNumbersRoutes } from '../routes';
import { quillaOperations } from '../state';
import { useOfficer } from '../useOfficer';

const { NONE, QZB_ACCOUNT, QR_PAYMENT } = AccountSelectState;
const METHODS: readonly (readonly [PayBy, TextKey])[] = [
  [QZB_ACCOUNT, 'quilla.methodQZB'],
  [QR_PAYMENT, 'quilla.methodQR'],
];

/** Current accounts in dong that can pay. */
const PAYERS = { acctType: "'CA'", status: "'ACTV'", currencyCode: 'VND' };

/** A number that waits for its payment is paid as it was to be paid before. */
const methodOf = (paymentType?: string | null): PayBy =>
  paymentType === null ? NONE : paymentType === 'QR' ? QR_PAYMENT : QZB_ACCOUNT;

/** What a number costs, how it is paid for, and who had advised the customer. */
export default function QuillaPaymentScreen({ route }: ScreenProps<PremiumNumbersRoutes['QuillaPaymentScreen']>) {
  const {
    accInfo,
    productType = ACCOUNT_TYPE.TK_MIEN_PHI,
    isBirthAccount,
    isRepayment,
    handleGetListHoros,
    ...foundBy
  } = route.params;
  const { accountNo, fee, type } = accInfo;
  const paying = useLoad(() => quillaOperations.getAccounts(PAYERS));
  const accounts = paying.data;
  const [picked, pick] = useEntered<string | undefined>('payer', undefined);
  const [method, setMethod] = useEntered<PayBy>(
    'method',
    isRepayment && !isBirthAccount ? methodOf(accInfo.paymentType) : QZB_ACCOUNT,
  );
  const referral = useOfficer(isRepayment ? accInfo.officerId : undefined);
  const [isSettled, setSettled] = useState(false);
  const [busy, setBusy] = useState(false);
  const [ask] = useAsk();
  const { canConfirm, prompts } = useProofPrompts();
  const notice = useRef<QuillaNoticeHandle>(null);
  const account = accounts?.find(({ acctNo }) => acctNo === picked) ?? accounts?.[0];
  const isAccountPayment = method === QZB_ACCOUNT || type === FLEXI;

  const open = useEffectEvent(referral.lookUp);
  useEffect(() => void open(), []);
  useVisit(route.key, () => EventTracker.log('quilla_payment_apprb_enter_screenview'));

  const choose = (next: PayBy) => {
    if (next === QR_PAYMENT || accounts?.length !== 0) return setMethod(next);
    tell(t('quilla.empty_account'), [['quilla.find_branch', () => push('ATMScreen')], ['quilla.got_it']]);
  };
  const checkOfficer = async () => {
    const officer = await referral.lookUp();
    if (referral.code && officer === null && !isRepayment) tell(t('quilla.not_found_officer_id'), [['quilla.got_it']]);
    return officer;
  };
  const toBirthdayNumbers = async () => {
    const answer = await ask(quillaOperations.quillaInit(), { repeatable: true });
    if (answer.ok) replace('QuillaBirthDateAccountScreen', { quillaInit: answer.data ?? undefined });
  };

  const prepare = async () => {
    EventTracker.log('quilla_payment_apprb_custom', {
      data: { screen_name: route.name },
      dataCustom: { quilla_account: accountNo, referral_code: referral.typed },
    });
    EventTracker.log('quilla_payment_tap_gesture', {
      data: { screen_name: route.name, object_name: t('quilla.payNow'), object_id: `id_${route.name}` },
    });
    const officer = await checkOfficer();
    if (referral.code && !officer) {
      if (!isRepayment) return;
      // Nobody can mend a code that was given with the number, and the number is not kept for long.
      referral.change('');
    }
    const answer = await ask(
      quillaOperations.quillaPrepair({
        rolloutAccountNo: account?.acctNo,
        paymentType: isAccountPayment ? 'ACCT' : 'QR',
        bAccountInfo: { accountNo, ...fee, type },
        productType,
        interpretationType: interpretationOf(productType, foundBy.interpretation),
        saleNumber: officer?.officerId,
      }),
      { tellsTimeout: true },
    );
    if (!answer.ok)
      return showRefusedPayment(answer.failure, {
        foundBy,
        productType,
        handleGetListHoros,
        updateIdentity: () => canConfirm({ isFaceNotRegistered: true }),
        notice: (refused) => notice.current?.show(refused),
        toBirthdayNumbers,
      });
    const prepared = answer.data ?? {};
    setSettled(!!prepared.isNewPrepare);
    if (canConfirm(prepared))
      push('QuillaPaymentVerify', {
        accInfo,
        isAccountPayment,
        selectedAccount: account,
        verifyOfficerId: officer ?? undefined,
        isBirthAccount,
        prepared,
      });
  };
  const pay = async () => {
    // Who has nothing to pay from can still have somebody else pay by code.
    if (isAccountPayment && !account && !isBirthAccount) return choose(QZB_ACCOUNT);
    setBusy(true);
    await prepare();
    setBusy(false);
  };

  return (
    <FormPage
      title={t('quilla.paymentInfo')}
      subTitle=""
      busy={busy}
      loads={[paying]}
      disabled={method === NONE && type !== FLEXI}
      button={t(isBirthAccount ? 'quilla.continue' : 'quilla.payNow')}
      onContinue={pay}
      over={
        <>
          {prompts}
          <QuillaNoticeModal ref={notice} onBackdropPress />
        </>
      }
    >
      <NumberFacts accInfo={accInfo} />
      {!isBirthAccount && (
        <Section title={t('quilla.paymentMethod')}>
          <View style={styles.rows}>
            <Text style={styles.hint}>{t('quilla.paymentMethodDescription')}</Text>
            <RadioRows options={METHODS} value={method} onChange={choose} style={styles.methods} />
          </View>
        </Section>
      )}
      {!isBirthAccount && isAccountPayment && !!account && (
        <SelectAccountNew
          isDropdown
          title={t('quilla.paymentAccount')}
          data={accounts}
          account={account}
          onSelectAccount={({ acctNo }) => pick(acctNo)}
        />
      )}
      <Section title={t('quilla.referenceInfo')}>
        <View style={styles.rows}>
          <TextInput
            accessibilityLabel={t('quilla.referenceInput')}
            placeholder={t('quilla.referenceInput')}
            value={referral.typed}
            onChangeText={referral.change}
            read={bareCode}
            onBlur={() => void checkOfficer()}
            editable={!isRepayment && !isSettled}
            autoCapitalize="characters"
            autoCorrect={false}
            maxLength={20}
            style={styles.field}
          />
          {!!referral.officer && (
            <Text style={styles.officer}>
              {[
                `${t('quilla.officer_name')}: ${referral.officer.fullName}`,
                `${t('quilla.officer_branch')}: ${referral.officer.departmentsName}`,
              ].join('\n')}
            </Text>
          )}
        </View>
      </Section>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  rows: { gap: scaled(8), paddingTop: scaled(8), paddingHorizontal: scaled(16) },
  hint: { fontSize: 14, lineHeight: 20, color: Colors.quiet },
  methods: { gap: scaled(8) },
  field: {
    height: 48,
    paddingHorizontal: scaled(12),
    borderRadius: Corners.card,
    borderWidth: 1,
    borderColor: Colors.line,
  },
  officer: { lineHeight: 21, color: Colors.quiet },
});
