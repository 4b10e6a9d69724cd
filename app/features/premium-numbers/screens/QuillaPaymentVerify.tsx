import { InfoRows } from '#/components/lists/InfoRows';
import { FormPage } from '#/components/pages/FormPage';
import type { ApiAction, Body, Failure } from '#/core/api/types';
import { navigate, popToPop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountText } from '#/core/utils/figures';
import { type PaymentEnd, usePayment } from '#/flows/verification/usePayment';
import { RESULT_TYPE } from '../codes';
import { NumberFacts } from '../components/NumberFacts';
import { Section } from '../components/Section';
import type { PremiumNumbersRoutes } from '../routes';
import { vnd } from '../rules';
import { quillaOperations } from '../state';

const failureOf = (ended?: PaymentEnd<unknown>) => (ended && 'failure' in ended ? ended.failure : undefined);

/** What the bank says beside its reason: until when the number is kept. */
const firstOf = (failure?: Failure) =>
  Array.isArray(failure?.data) ? (failure.data[0] as { expireTime?: string } | undefined) : undefined;

/** What is paid for, before the customer proves it. */
export default function QuillaPaymentVerify({ route }: ScreenProps<PremiumNumbersRoutes['QuillaPaymentVerify']>) {
  const {
    accInfo,
    isAccountPayment,
    selectedAccount,
    verifyOfficerId: officer,
    isBirthAccount,
    prepared,
  } = route.params;
  const { pay, busy } = usePayment();

  const complete = <Answer,>(make: (proof: Body) => ApiAction<Answer>) => {
    const { authVerificationId, tokenTransaction } = prepared;
    const request = () => make({ verificationId: authVerificationId, tokenTransaction });
    return pay({ authVerificationId, provedFirst: true, tellsRefusal: true, proof: Boolean, request });
  };
  const isOver = (ended?: PaymentEnd<unknown>) => {
    if (ended?.end !== 'left') return !!ended;
    Utils.toast(t('vefiry.not_paid'));
    navigate('HomeScreen');
    return false;
  };

  const makeCode = async () => {
    const ended = await complete(quillaOperations.quillaGenerateQR);
    if (!isOver(ended)) return;
    popToPop();
    if (ended?.end === 'refused' && ended.notProved)
      return push('QuillaPaymentResult', { accInfo, resultType: RESULT_TYPE.Failure });
    push('QuillaPaymentQRResult', {
      accInfo,
      quillaGenerateQRComplete: (ended?.end === 'done' && ended.answer) || undefined,
      quillaGenerateQRError: firstOf(failureOf(ended)),
    });
  };
  const buy = async () => {
    const ended = await complete(quillaOperations.quillaComplete);
    if (!isOver(ended)) return;
    popToPop();
    if (ended?.end === 'done')
      return push('QuillaPaymentSuccess', { accInfo: { ...accInfo, imageUrl: ended.answer?.imageUrl } });
    const isOpen = ended?.end === 'unknown' || ended?.end === 'accepted';
    const failure = failureOf(ended);
    push('QuillaPaymentResult', {
      accInfo,
      resultType: isOpen ? RESULT_TYPE.Processing : RESULT_TYPE.Failure,
      reason: failure?.answered && !isOpen ? failure.message : undefined,
      dataError: firstOf(failure),
    });
  };

  return (
    <FormPage
      title={t('quilla.paymentInfo')}
      subTitle=""
      busy={busy}
      button={t('quilla.confirm')}
      onContinue={isAccountPayment ? buy : makeCode}
    >
      <NumberFacts accInfo={accInfo} />
      {!isBirthAccount && isAccountPayment && !!selectedAccount && (
        <Section title={t('quilla.paymentAccount')}>
          <InfoRows
            infos={[
              { label: selectedAccount.alias ?? '', content: accountText(selectedAccount.acctNo) },
              { label: t('quilla.balance'), content: vnd(selectedAccount.availableBalance) },
            ]}
          />
        </Section>
      )}
      {!isBirthAccount && !isAccountPayment && (
        <Section title={t('quilla.paymentMethod')}>
          <InfoRows infos={[{ label: t('quilla.methodQR') }]} />
        </Section>
      )}
      {!!officer && (
        <Section title={t('quilla.referenceInfo')}>
          <InfoRows
            infos={[
              { label: t('quilla.officer_name'), content: officer.fullName },
              { label: t('quilla.officer_branch'), content: officer.departmentsName },
            ]}
          />
        </Section>
      )}
    </FormPage>
  );
}
