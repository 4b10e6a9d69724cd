import { ResultActions } from '#/components/results/ResultFrame';
import type { ApiAction, Failure } from '#/core/api/types';
import { Config } from '#/core/config';
import { callHotline } from '#/core/hotline';
import { pop } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountOperations } from '#/features/accounts/state/account';
import type { Prepared } from '#/features/accounts/state/records';
import { ChallengePage } from '#/flows/verification/ChallengePage';
import { useEnding } from '#/flows/verification/useEnding';
import type { Again } from '#/flows/verification/useNewCode';

export type Proof = { sessionId?: string; tokenTransaction?: string; otpInput: string };

type Props<Answer> = {
  /** What the bank wants to be proved for this very change. */
  verifyCard: Prepared;
  request: (proof: Proof) => ApiAction<Answer>;
  /** Reads anew what the screens show of it. */
  changed?: () => unknown;
  /** What the customer reads once it is done; without it nothing changes, something is only shown. */
  done?: string;
  /** The screen underneath is on top again. What is done is told by a short message unless this tells it. */
  onDone?: (answer: Answer) => void;
  /** A card in strange hands: for as long as it is not locked, the customer can call at once. */
  isUrgent?: boolean;
  /** Said for as long as nobody knows. */
  message?: string;
  /** What the customer filled in goes as well while nobody knows whether it holds. */
  unknown?: () => void;
  /** Tells of a refusal in its own way, over the screen underneath. */
  refused?: (failure?: Failure) => void;
  again?: Again<Prepared>;
  callbackNotSetupSoftToken?: () => void;
};

const Call = () => (
  <ResultActions
    actions={[{ icon: 'icon-hotline', text: t('card_debit.call_support'), onPress: () => callHotline() }]}
  />
);

/** Has the customer prove a change of a card, and carries it out. A wrong code can be typed again. */
export function CardProof<Answer>({ verifyCard, request, changed, done, isUrgent, refused, ...props }: Props<Answer>) {
  const { onDone = () => Utils.toast(done ?? ''), unknown, message, ...input } = props;
  const { complete, busy } = useEnding();
  const refusal = isUrgent ? 'cards.not_locked' : done ? 'cards.not_changed' : 'cards.not_shown';
  const prove = ({ sessionId, tokenTransaction }: Prepared, otpInput = '') => {
    let isUnknown = false;
    return complete<Answer>(
      { request: () => request({ sessionId, tokenTransaction, otpInput }) },
      {
        words: { refused: t(refusal), done },
        refused,
        failed: () => (isUrgent ? { subView: Call } : {}),
        track: (how) => {
          isUnknown = how === 'unknown';
        },
        result: onDone,
        changed,
        leave() {
          pop();
          if (isUnknown) unknown?.();
        },
        open: isUrgent
          ? // It is also read at the next start of an app that was closed meanwhile, without a button that calls.
            { at: 'nowhere', unknown: t('cards.lock_unknown', { phone: Config.phoneNumber }) }
          : done
            ? { at: 'cards', unknown: message ?? t('cards.outcome_unknown') }
            : { at: 'nothing' },
      },
    );
  };
  return (
    <ChallengePage
      again={accountOperations.verifyViewCard}
      {...input}
      challenge={verifyCard}
      busy={busy}
      onProof={prove}
    />
  );
}
