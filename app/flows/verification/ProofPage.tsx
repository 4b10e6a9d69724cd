import type { ComponentProps } from 'react';
import { Page } from '#/components/pages/Page';
import type { ApiAction } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { softTokenSelectors } from '#/flows/softToken/engine';
import { SecurityType } from './codes';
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
    // What was said of an earlier try must not stand over the page of the code that has come.
    Utils.toast('');
    const answer = await ask(challengeOf(prepared), { repeatable: true });
    if (answer.ok) open(answer.data);
  };
  return [goOn, asking] as const;
}

/**
 * For whoever has typed the soft token's PIN: asks for what its code is made of, and goes on once this phone can make it.
 * The customer reads it when there is none.
 */
export function useShowCode<Asked extends Prepared>(
  challengeOf: () => ApiAction<Asked>,
  onCode: (asked: Asked & { qrString: string }) => void,
) {
  const [ask, asking] = useAsk();
  const show = async (asked?: Asked | null) => {
    const { qrString } = asked ?? {};
    if (asked && qrString && (await softTokenSelectors.getQROtp(qrString))) onCode({ ...asked, qrString });
    else Utils.toast(t('transfer.no_code'));
  };
  const askFirst = async () => {
    const answer = await ask(challengeOf(), { repeatable: true });
    if (answer.ok) await show(answer.data);
  };
  return { askFirst, show, asking };
}

type Props<Transaction extends Prepared> = Omit<
  ComponentProps<typeof VerifyNew>,
  'securityType' | 'data' | 'loading' | 'resend' | 'onComplete'
> & {
  prepared: Transaction;
  /** What the bank has asked for already. */
  challenge?: Transaction;
  challengeOf: (prepared: Transaction) => ApiAction<Transaction>;
  /** The proof is with the bank. */
  busy: boolean;
  /** With the code that came by SMS, or a signature. */
  onProof: (challenge: Transaction, proof?: string) => unknown;
  /** The soft token has a code for this transaction, which the customer looks at and confirms. */
  onCode: (challenge: Transaction & { qrString: string }) => void;
};

/** Where the customer proves a payment: with the code that came by SMS, a finger or face, or the soft token's PIN. */
export function ProofPage<Transaction extends Prepared>({ prepared, challenge, busy, ...props }: Props<Transaction>) {
  const { challengeOf, onProof, onCode, ...own } = props;
  const { askFirst, show, asking } = useShowCode(() => challengeOf(prepared), onCode);
  const [proofOf, resend] = useNewCode(challenge ?? prepared, () => challengeOf(prepared));
  /** The PIN was right: the code itself belongs to a request of its own, unless the bank has said all at once. */
  const showCode = () => (prepared.qrString ? show(prepared) : askFirst());
  return (
    <Page title={t('application.verify')}>
      <VerifyNew
        {...own}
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
