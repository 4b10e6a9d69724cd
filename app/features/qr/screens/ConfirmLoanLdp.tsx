import { useState } from 'react';
import { EventTracker } from '#/analytics/EventTracker';
import { useVisit } from '#/components/hooks/useVisit';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { ConfirmPage } from '#/components/pages/ConfirmPage';
import { useAsk } from '#/core/ask';
import { popToPop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { getState, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { confirmOperation } from '#/features/auth/verification/confirmOperation';
import { usePayment } from '#/features/auth/verification/usePayment';
import { transferSelectors } from '#/features/transfers/state/selectors';
import { loanFacts } from '../loan';
import { qrcodeOperations } from '../state/qrcode';

/** A credit limit that was agreed on outside the app, for the customer to authorise. */
export default function ConfirmLoanLdp({ route }: ScreenProps<undefined>) {
  const [dataInit] = useState(() => getState()?.qrcode.initLoanLdp ?? {});
  const fullName = useSelector(({ user }) => user.fullName);
  const [ask, asking] = useAsk();
  const [verifying, setVerifying] = useState(false);
  const { pay, busy } = usePayment();
  const { id = '', productName = '', productType = '', content } = dataInit;
  const amount = dataInit.amount ?? 0;
  useVisit(route.key, () => EventTracker.log('cardservice_confirm_loan_ldp_screenview'));

  const tapped = (status: 'SUCCESS' | 'FAIL') =>
    EventTracker.log('cardservice_confirm_loan_ldp_tap', {
      data: { status, object_type: 'BUTTON', object_name: t('auth_ldp.continue'), object_id: '' },
    });
  const authorise = async () => {
    const asked = await ask(qrcodeOperations.verifyQrLdp(id), { repeatable: true });
    tapped(asked.ok ? 'SUCCESS' : 'FAIL');
    if (!asked.ok) return;
    EventTracker.log('cardservice_confirm_loan_ldp_info', {
      dataCustom: { cc_type: productName, credit_limit: String(amount) },
    });
    setVerifying(true);
    const how = await confirmOperation(asked.data.verificationId);
    setVerifying(false);
    // Who has gone back is still looking at the offer; otherwise the bank says what has come of it.
    if (how === 'left' || how === 'notPossible') return;
    const ended = await pay({ request: () => qrcodeOperations.completeQrLdp(id), verified: true });
    if (ended?.end !== 'done' && ended?.end !== 'unknown') return;
    popToPop();
    if (ended.end === 'done') push('SuccessLoanLdp', { dataInit, failed: ended.answer?.status === 'FAILED' });
    // Nobody knows yet: the offer is not left standing to be authorised again.
    else Utils.showAlertClose(t('application.mess_timeout'));
  };
  const facts = loanFacts(dataInit);
  return (
    <ConfirmPage
      title={productType}
      subTitle={productName}
      busy={asking || verifying || busy}
      button={t('auth_ldp.continue')}
      onConfirm={authorise}
    >
      <ConfirmItem title={t('auth_ldp.customer')} content={fullName} />
      <ConfirmItem
        title={facts.titleAmount}
        content={facts.amount}
        subContent={transferSelectors.amountToWord(String(amount))}
      />
      <ConfirmItem title={facts.titleContent} content={content} />
    </ConfirmPage>
  );
}
