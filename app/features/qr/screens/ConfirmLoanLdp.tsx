import { EventTracker } from '#/analytics/EventTracker';
import { useVisit } from '#/components/hooks/useVisit';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { ConfirmPage } from '#/components/pages/ConfirmPage';
import { useAsk } from '#/core/ask';
import { ofChange } from '#/core/hold';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { transferSelectors } from '#/features/transfers/state/selectors';
import { type Ends, useEnding } from '#/flows/verification/useEnding';
import { loanFacts } from '../loan';
import type { QrRoutes } from '../routes';
import { qrcodeOperations } from '../state/qrcode';

type Completed = { status?: string; data?: { status?: string } | null } | null;
/** The service may wrap it once more. */
const stateOf = (answer: Completed) => answer?.data?.status ?? answer?.status ?? '';

/** A credit limit that was agreed on outside the app, for the customer to authorise. */
export default function ConfirmLoanLdp({ route }: ScreenProps<QrRoutes['ConfirmLoanLdp']>) {
  const { dataInit, sent } = route.params;
  const fullName = useSelector(({ user }) => user.fullName);
  const [ask, asking] = useAsk();
  const { complete, busy } = useEnding();
  const { id = '', productName = '', productType = '', content } = dataInit;
  const amount = dataInit.amount ?? 0;

  const tapped = (status: 'SUCCESS' | 'FAIL') =>
    EventTracker.log('cardservice_confirm_loan_ldp_tap', {
      data: { status, object_type: 'BUTTON', object_name: t('auth_ldp.continue'), object_id: '' },
    });
  const facts = loanFacts(dataInit);
  const completion = { request: () => qrcodeOperations.completeQrLdp(id), readsState: true };
  const endsOf = (how: typeof sent): Ends<Completed> => ({
    // Once it is proved, only a clear no is one. Otherwise the bank alone knows whether the last proof has reached it.
    proof: how === 'proved' ? undefined : (answer) => /^(SUCCESS|FAILED)$/.test(stateOf(answer)),
    words: { refused: t('auth_ldp.transaction_no_complete') },
    result: (answer) => push('SuccessLoanLdp', { dataInit, failed: stateOf(answer) === 'FAILED' }),
    refused: (failure) => push('SuccessLoanLdp', { dataInit, failed: true, reason: failure?.message }),
    // It may have been authorised before, also where the question about it never leaves the phone.
    away: sent && { refused: ofChange().unknown },
    open: {
      facts: [{ label: facts.titleAmount, value: facts.amount }],
      at: { name: 'auth_ldp.check_again', open: () => push('ConfirmLoanLdp', { dataInit, sent: how }) },
      unknown: ofChange().unknown,
    },
  });
  /** The bank closes what was not proved. */
  const close = () => complete(completion, endsOf('unproved'));
  const askAgain = () => complete(completion, endsOf(sent));
  useVisit(route.key, () => {
    EventTracker.log('cardservice_confirm_loan_ldp_screenview');
    if (sent) void askAgain();
  });
  const authorise = async () => {
    const asked = await ask(qrcodeOperations.verifyQrLdp(id), { repeatable: true });
    tapped(asked.ok ? 'SUCCESS' : 'FAIL');
    if (!asked.ok) return;
    EventTracker.log('cardservice_confirm_loan_ldp_info', {
      dataCustom: { cc_type: productName, credit_limit: String(amount) },
    });
    return complete(
      { ...completion, authVerificationId: asked.data.verificationId, provedFirst: true },
      { ...endsOf('proved'), notProved: close, left: close },
    );
  };
  return (
    <ConfirmPage
      title={productType}
      subTitle={productName}
      busy={asking || busy}
      button={t(sent ? 'auth_ldp.check_again' : 'auth_ldp.continue')}
      onConfirm={sent ? askAgain : authorise}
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
