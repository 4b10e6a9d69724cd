import type { ApiAction } from '#/core/api/types';
import { pop } from '#/core/navigation';
import { accountOperations } from '#/features/accounts/state/account';
import type { Prepared } from '#/features/accounts/state/records';
import { ChallengePage } from '#/flows/verification/ChallengePage';
import { type Ends, useEnding } from '#/flows/verification/useEnding';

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
  const prove = ({ sessionId, tokenTransaction }: Prepared, otpInput = '') =>
    complete(
      { request: () => request({ sessionId, tokenTransaction, otpInput }) },
      { ...ends, result: done, leave: pop },
    );
  return (
    <ChallengePage
      subTitle={subTitle}
      challenge={verifyCard}
      again={accountOperations.verifyViewCard}
      busy={busy}
      onProof={prove}
    />
  );
}
