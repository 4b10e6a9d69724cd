import { useRef, useState } from 'react';
import { useProofPrompts } from '#/flows/verification/useProofPrompts';
import { PopupA05, type PopupA05Handle } from '../components/PopupA05';
import type { Prepared } from '../records';

type Answer = Prepared & { warningCode?: string; warningMessage?: string };
type Passage = { message?: string; goOn: () => void };

/**
 * What may stand between a prepared transfer and its confirmation: a warning of the bank, an identity that is not up to
 * date, a way of confirming that does not do for this amount. The form draws `prompts` somewhere.
 */
export function usePreparedGate(onGoOn?: () => void) {
  const warning = useRef<PopupA05Handle>(null);
  const proof = useProofPrompts();
  const [passage, setPassage] = useState<Passage>();

  const afterWarning = (prepared: Answer, goOn: () => void) => {
    onGoOn?.();
    if (proof.canConfirm(prepared)) goOn();
  };
  const pass = (prepared: Answer, goOn: () => void) => {
    if (!prepared.warningCode) return afterWarning(prepared, goOn);
    setPassage({ message: prepared.warningMessage, goOn: () => afterWarning(prepared, goOn) });
    warning.current?.show({ type: prepared.warningCode });
  };
  const prompts = (
    <>
      <PopupA05 ref={warning} content={passage?.message} onConfirm={passage?.goOn} />
      {proof.prompts}
    </>
  );
  return { pass, prompts };
}
