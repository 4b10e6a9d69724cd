import { useState } from 'react';
import { InfoRows } from '#/components/lists/InfoRows';
import { FormPage } from '#/components/pages/FormPage';
import type { Failure } from '#/core/api/types';
import { navigate, popToPop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { confirmOperation } from '#/features/auth/verification/confirmOperation';
import { usePayment } from '#/features/auth/verification/usePayment';
import { RESULT_TYPE } from '../codes';
import { NumberFacts } from '../components/NumberFacts';
import { Section } from '../components/Section';
import type { PremiumNumbersRoutes } from '../routes';
import { vnd } from '../rules';
import { quillaOperations } from '../state';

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
  const [proving, setProving] = useState(false);

  const showResult = (resultType: string, dataError?: { expireTime?: string }) => {
    popToPop();
    push('QuillaPaymentResult', { accInfo, resultType, dataError });
  };
  const confirm = async () => {
    const { authVerificationId, tokenTransaction } = prepared;
    setProving(true);
    const how = await confirmOperation(authVerificationId, { onElsewhere: () => setProving(false) });
    setProving(false);
    if (how === 'left') {
      Utils.toast(t('vefiry.not_paid'));
      return navigate('HomeScreen');
    }
    if (how === 'refused') return showResult(RESULT_TYPE.Failure);
    if (how !== 'done') return;

    const proof = { verificationId: authVerificationId, tokenTransaction };
    if (!isAccountPayment) {
      const ended = await pay({ verified: true, request: () => quillaOperations.quillaGenerateQR(proof) });
      if (!ended) return;
      popToPop();
      return push('QuillaPaymentQRResult', {
        accInfo,
        ...(ended.end === 'done' && ended.answer?.info
          ? { quillaGenerateQRComplete: ended.answer }
          : { quillaGenerateQRError: firstOf('failure' in ended ? ended.failure : undefined) }),
      });
    }
    const ended = await pay({ verified: true, request: () => quillaOperations.quillaComplete(proof) });
    if (!ended) return;
    if (ended.end === 'done') {
      popToPop();
      return push('QuillaPaymentSuccess', { accInfo: { ...accInfo, imageUrl: ended.answer?.imageUrl } });
    }
    const failure = 'failure' in ended ? ended.failure : undefined;
    // A fault at the bank may have come after the money had moved.
    const isOpen = ended.end === 'unknown' || ended.end === 'accepted' || Number(failure?.status) >= 500;
    showResult(isOpen ? RESULT_TYPE.Processing : RESULT_TYPE.Failure, firstOf(failure));
  };

  return (
    <FormPage
      title={t('quilla.paymentInfo')}
      subTitle=""
      busy={busy || proving}
      button={t('quilla.confirm')}
      onContinue={confirm}
    >
      <NumberFacts accInfo={accInfo} />
      {!isBirthAccount && isAccountPayment && !!selectedAccount && (
        <Section title={t('quilla.paymentAccount')}>
          <InfoRows
            infos={[
              { label: selectedAccount.alias ?? '', content: selectedAccount.acctNo },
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
