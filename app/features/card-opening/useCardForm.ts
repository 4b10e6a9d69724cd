import { useState } from 'react';
import type { CardHolder } from './records';
import { proposeName, validate } from './rules';

type Settings = {
  /** What the bank knows of the customer; nothing until it has answered. */
  holder?: CardHolder | null;
  /** How a referral is written, where one can be named. */
  referral?: 'validRefer' | 'validSaleCode';
  refer?: string;
  isSwitch?: boolean;
  /** The name stands on a card already, and goes over as it is. */
  keepsName?: boolean;
};

/** What every card is asked for, whatever its kind: a name, the answer to its security question, a referral. */
export function useCardForm({ holder, referral, keepsName, ...starts }: Settings) {
  const [typed, setTyped] = useState<string>();
  const [question, setQuestion] = useState('');
  const [refer, setRefer] = useState(starts.refer ?? '');
  const [isSwitch, setIsSwitch] = useState(starts.isSwitch ?? true);

  const proposed = proposeName(holder?.cardholderName ?? holder?.fullName);
  const fullName = typed ?? proposed;
  const asksQuestion = !!holder && !holder.secretQuestion;
  return {
    fullName,
    setFullName: setTyped,
    /** The bank writes a name once; only one that cannot stand on a card is for the customer to shorten. */
    isNameOpen: !keepsName && !!holder && !validate.validFullName(proposed),
    asksQuestion,
    question,
    setQuestion,
    referral,
    refer,
    setRefer,
    isSwitch,
    setIsSwitch,
    faults: {
      name: !keepsName && !!holder && !validate.validFullName(fullName),
      question: validate.inValidQuestion(question),
      refer: !!referral && !validate[referral](refer),
    },
    values: { fullName, question: asksQuestion ? question : '', isSwitch, refer: referral && refer.trim() },
  };
}

export type CardFormState = ReturnType<typeof useCardForm>;
