import { Page } from '#/components/pages/Page';
import type { ApiAction } from '#/core/api/types';
import { pop } from '#/core/navigation';
import { t } from '#/core/translator';
import { accountOperations } from '#/features/accounts/state/account';
import type { Prepared } from '#/features/accounts/state/records';
import { type Ends, useEnding } from '#/flows/verification/useEnding';
import { useNewCode } from '#/flows/verification/useNewCode';
import { Verify } from '#/flows/verification/Verify';

type Proof = { sessionId?: string; tokenTransaction?: string; otpInput: string };
type Props = {
  verifyCard: Prepared;
  request: (proof: Proof) => ApiAction<unknown>;
  /** The card, and what is to be done with it. */
  subTitle: string;
  done: () => void;
} & Pick<Ends<unknown>, 'changed' | 'words' | 'open'>;

/** Has the customer prove what is to be done with a card. It ends over the screen that asked for it. */
export function Confirmation({ verifyCard, request, subTitle, done, ...ends }: Props) {
  const { complete, busy } = useEnding();
  const [challenge, resend] = useNewCode(verifyCard, accountOperations.verifyViewCard);
  const { sessionId, tokenTransaction } = challenge;
  const prove = (otpInput = '') =>
    complete(
      { request: () => request({ sessionId, tokenTransaction, otpInput }) },
      { ...ends, result: done, leave: pop },
    );
  return (
    <Page title={t('application.verify')} subTitle={subTitle}>
      <Verify data={challenge} loading={busy} resend={resend} onComplete={prove} />
    </Page>
  );
}
