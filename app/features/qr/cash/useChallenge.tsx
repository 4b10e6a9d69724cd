import { useRef } from 'react';
import type { BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { useAsk } from '#/core/ask';
import { BottomSheetFaceAuthMethod } from '#/flows/verification/BottomSheetFaceAuthMethod';
import { cashByCodeOperations } from './state';

/** The customer's identity papers have to be brought up to date first. */
export const OLD_PAPERS = ['AT-116', 'AT-117'];

/** Asks the bank for what the customer has to prove. The screen draws `prompts` somewhere. */
export function useChallenge() {
  const [ask, busy] = useAsk();
  const papers = useRef<BottomSheetHandle>(null);
  const challenge = async (about: string) => {
    const answer = await ask(cashByCodeOperations.generateTokenShowCode(about), { repeatable: true });
    if (answer.ok) return answer.data;
    if (OLD_PAPERS.includes(answer.failure.code)) papers.current?.show();
  };
  return { challenge, busy, prompts: <BottomSheetFaceAuthMethod ref={papers} /> };
}
