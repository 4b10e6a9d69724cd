import { Page } from '#/components/pages/Page';
import type { ApiAction, Failure } from '#/core/api/types';
import { pop } from '#/core/navigation';
import { t } from '#/core/translator';
import type { Prepared } from '#/features/accounts/state/records';
import { useEnding } from '#/flows/verification/useEnding';
import { Verify } from '#/flows/verification/Verify';
import { reloadCards } from '../card';

export type Proof = { sessionId?: string; tokenTransaction?: string; otpInput: string };

type Props<Answer> = {
  /** What the bank wants to be proved for this very change. */
  verifyCard: Prepared;
  request: (proof: Proof) => ApiAction<Answer>;
  /** Nothing changes that the list of cards shows. */
  listStays?: boolean;
  /** Nothing changes at all: something is shown. */
  reads?: boolean;
  /** A card in strange hands: while nobody knows whether it is locked, the hotline is. */
  isUrgent?: boolean;
  /** The screen underneath is on top again, and shows what the bank now says of the card. */
  onDone: (answer: Answer) => void;
  /** What the customer filled in goes as well while nobody knows whether it holds. */
  unknown?: () => void;
  /** Tells of a refusal in its own way, over the screen underneath. */
  refused?: (failure?: Failure) => void;
  callbackNotSetupSoftToken?: () => void;
};

/** Has the customer prove a change of a card, and carries it out. A wrong code can be typed again. */
export function CardProof<Answer>({ verifyCard, request, listStays, onDone, reads, ...props }: Props<Answer>) {
  const { isUrgent, refused, unknown, ...tracking } = props;
  const { complete, busy } = useEnding();
  const message = t(isUrgent ? 'cards.lock_unknown' : 'cards.outcome_unknown');
  const prove = (otpInput = '') => {
    const { sessionId, tokenTransaction } = verifyCard;
    return complete<Answer>(
      { request: () => request({ sessionId, tokenTransaction, otpInput }) },
      {
        words: { refused: t(reads ? 'cards.not_shown' : 'cards.not_changed') },
        reads,
        refused,
        track: (how) => how === 'unknown' && unknown?.(),
        result: onDone,
        changed: () => listStays || reloadCards(),
        leave: pop,
        open: { message, hotline: isUrgent },
      },
    );
  };
  return (
    <Page title={t('application.verify')}>
      <Verify {...tracking} data={verifyCard} loading={busy} onComplete={prove} />
    </Page>
  );
}
