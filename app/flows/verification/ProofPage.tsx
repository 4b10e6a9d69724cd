import { Page } from '#/components/pages/Page';
import type { ApiAction } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { softTokenSelectors } from '#/flows/softToken/engine';
import { SecurityType } from './codes';
import type { Facts } from './events';
import { useNewCode } from './useNewCode';
import { VerifyNew } from './Verify';

type Prepared = { securityType?: string; tokenTransaction?: string; qrString?: string };

/**
 * Leads on from a confirmation once the bank has asked for the customer's proof. The soft token's code is asked for
 * later, when its PIN is right.
 */
export function useChallenge<Transaction extends Prepared>(
  challengeOf: (prepared: Transaction) => ApiAction<Transaction>,
  open: (challenge?: Transaction) => void,
) {
  const [ask, asking] = useAsk();
  const goOn = async (prepared: Transaction) => {
    if (prepared.securityType === SecurityType.SOFT_OTP) return open();
    const answer = await ask(challengeOf(prepared), { repeatable: true });
    if (answer.ok) open(answer.data);
  };
  return [goOn, asking] as const;
}

type Props<Transaction> = Pick<Facts, 'serviceType' | 'routeParams'> & {
  prepared: Transaction;
  /** Says what the code that came by SMS is for. */
  desOtp?: string;
  /** What the bank has asked for already. */
  challenge?: Transaction;
  challengeOf: (prepared: Transaction) => ApiAction<Transaction>;
  /** The proof is with the bank. */
  busy: boolean;
  /** With the code that came by SMS, or a signature. */
  onProof: (challenge: Transaction, proof?: string) => unknown;
  /** The soft token has a code for this transaction, which the customer looks at and confirms. */
  onCode: (challenge: Transaction) => void;
};

/** Where the customer proves a payment: with the code that came by SMS, a finger or face, or the soft token's PIN. */
export function ProofPage<Transaction extends Prepared>({ prepared, challenge, busy, ...props }: Props<Transaction>) {
  const { challengeOf, onProof, onCode, ...facts } = props;
  const [ask, asking] = useAsk();
  const show = async (asked: Transaction) => {
    if (await softTokenSelectors.getQROtp(asked.qrString)) onCode(asked);
    else Utils.toast(t('transfer.no_code'));
  };
  /** The PIN was right: the code itself belongs to a request of its own, unless the bank has said all at once. */
  const showCode = async () => {
    if (prepared.qrString) return show(prepared);
    const answer = await ask(challengeOf(prepared), { repeatable: true });
    if (answer.ok) await show(answer.data);
  };
  const [proofOf, resend] = useNewCode(challenge ?? prepared, () => challengeOf(prepared));
  return (
    <Page title={t('application.verify')}>
      <VerifyNew
        {...facts}
        securityType={prepared.securityType}
        data={proofOf}
        loading={asking || busy}
        resend={resend}
        onComplete={
          prepared.securityType === SecurityType.SOFT_OTP ? showCode : (proof) => void onProof(proofOf, proof)
        }
      />
    </Page>
  );
}
