import { useState } from 'react';
import { useEntered } from '#/flows/keptForms';
import { type FlowName, flowOf } from './flows';
import type { CardHolder } from './records';
import { ANSWER_FAULTS, proposeName, ROOM, validate } from './rules';

type Settings = {
  /** What the bank knows of the customer; nothing until it has answered. */
  holder?: CardHolder | null;
  refer?: string;
  isSwitch?: boolean;
};

/** Cards know no small letters. */
export const inCapitals = (typed: string) => typed.toUpperCase();

/** What every card is asked for, whatever its kind: a name, the answer to its security question, a referral. */
export function useCardForm(flow: FlowName, { holder, ...starts }: Settings) {
  const { name, answer, referral } = flowOf(flow);
  const [typed, setTyped] = useEntered<string | undefined>('name', undefined);
  // It proves on the telephone who the customer is, and is kept nowhere.
  const [question, setQuestion] = useState('');
  const [refer, setRefer] = useEntered('refer', starts.refer ?? '');
  const [isSwitch, setIsSwitch] = useEntered('isSwitch', starts.isSwitch ?? true);

  const proposed = proposeName(holder?.cardholderName ?? holder?.fullName);
  const shownName = typed ?? proposed;
  const fullName = inCapitals(shownName);
  const asksName = !name && !!holder;
  const asksQuestion = !!holder && !holder.secretQuestion;
  const secret = answer === 'any' ? question : inCapitals(question);
  return {
    flow,
    fullName: shownName,
    setFullName: setTyped,
    /** The bank writes a name once; one that is too long for a card is for the customer to shorten. */
    isNameOpen: asksName && ((holder.fullName ?? '').length > ROOM || !validate.validFullName(proposed)),
    asksQuestion,
    question,
    setQuestion,
    refer,
    setRefer,
    isSwitch,
    setIsSwitch,
    faults: {
      name: asksName && !validate.validFullName(fullName),
      question: ANSWER_FAULTS[answer](secret),
      refer: !!referral && referral !== 'any' && !validate[referral](refer),
    },
    values: {
      fullName: name === 'known' ? '' : fullName,
      question: asksQuestion ? secret : '',
      isSwitch,
      refer: referral && refer.trim(),
    },
  };
}

export type CardFormState = ReturnType<typeof useCardForm>;
