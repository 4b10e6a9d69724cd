import { useState } from 'react';
import type { CardHolder } from './records';
import { proposeName, validate } from './rules';

type Settings = {
  /** What the bank knows of the customer; nothing until it has answered. */
  holder?: CardHolder;
  /** How a referral is written, where one can be named. */
  referral?: 'validRefer' | 'validSaleCode';
  refer?: string;
  isSwitch?: boolean;
  /** The terms stand on the page where the order is confirmed. */
  agreesLater?: boolean;
};

/** What every card is asked for, whatever its kind: a name, the answer to its security question, a referral, consent. */
export function useCardForm({ holder, referral, ...starts }: Settings) {
  const [typed, setTyped] = useState<string>();
  const [question, setQuestion] = useState('');
  const [refer, setRefer] = useState(starts.refer ?? '');
  const [isSwitch, setIsSwitch] = useState(starts.isSwitch ?? true);
  const [agreed, setAgreed] = useState(false);

  const proposed = proposeName(holder?.cardholderName ?? holder?.fullName);
  const fullName = typed ?? proposed;
  const asksQuestion = !!holder && !holder.secretQuestion;
  const faults = {
    name: !!holder && !validate.validFullName(fullName),
    question: validate.inValidQuestion(question),
    refer: !!referral && !validate[referral](refer),
  };
  const isAnswered = !asksQuestion || (!!question && !faults.question);
  return {
    fullName,
    setFullName: setTyped,
    /** The bank writes a name once; only one that cannot stand on a card is for the customer to shorten. */
    isNameOpen: proposed.length > 20 || (!!holder && !validate.validFullName(proposed)),
    asksQuestion,
    question,
    setQuestion,
    referral,
    refer,
    setRefer,
    isSwitch,
    setIsSwitch,
    setAgreed,
    faults,
    isComplete: !!holder && (agreed || !!starts.agreesLater) && isAnswered && !faults.name && !faults.refer,
    values: {
      fullName,
      question: asksQuestion ? question : '',
      isSwitch,
      refer: referral && refer.trim(),
    },
  };
}

export type CardFormState = ReturnType<typeof useCardForm>;
