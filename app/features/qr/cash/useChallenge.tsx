import { useRef } from 'react';
import type { BottomSheetHandle } from '#/components/sheets/BottomSheet';
import type { ApiAction } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { Utils } from '#/core/utils';
import { BottomSheetFaceAuthMethod } from '#/flows/verification/BottomSheetFaceAuthMethod';

/** The customer's identity papers have to be brought up to date first. */
const OLD_PAPERS = ['AT-116', 'AT-117'];

/** Asks the bank for what the customer has to prove. The screen draws `prompts` somewhere. */
export function useChallenge() {
  const [ask, busy] = useAsk();
  const papers = useRef<BottomSheetHandle>(null);
  const challenge = async <Asked,>(action: ApiAction<Asked>) => {
    // What was said of an earlier try must not stand over the page of the code that has come.
    Utils.toast('');
    const answer = await ask(action, { repeatable: true });
    if (answer.ok) return answer.data;
    if (OLD_PAPERS.includes(answer.failure.code)) papers.current?.show();
  };
  return { challenge, busy, prompts: <BottomSheetFaceAuthMethod ref={papers} /> };
}
