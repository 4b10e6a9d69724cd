import { useState } from 'react';
import { regex_answer } from './codes';
import type { QuestionAnswer, SecretQuestion } from './state';

type Entry = {
  question?: SecretQuestion;
  answer: string;
  /** What stood in the field when the customer last left it would do. */
  isLeft?: boolean;
};

const isRight = ({ answer }: Entry) => regex_answer.test(answer);

/** Secret questions that a customer answers. What is sent is what stands in the fields, left or not. */
export function useSecretAnswers(questions: readonly (SecretQuestion | undefined)[]) {
  const begun = () => questions.map((question): Entry => ({ question, answer: '' }));
  const [questionArray, setQuestionArray] = useState(begun);
  const change = (place: number, changed: Partial<Entry>) =>
    setQuestionArray((now) => now.map((entry, index) => (index === place ? { ...entry, ...changed } : entry)));
  return {
    questionArray,
    /** Fields for so many questions that are still to be chosen. */
    begin: (count: number) => setQuestionArray(Array.from({ length: count }, () => ({ answer: '' }))),
    choose: (place: number, question: SecretQuestion) => change(place, { question, answer: '', isLeft: false }),
    type: (place: number, answer: string) => change(place, { answer }),
    leave: (place: number) => change(place, { isLeft: isRight(questionArray[place]!) }),
    canGo: questionArray.length > 0 && questionArray.every(({ question, isLeft }) => question && isLeft),
    /** Nothing while one of the answers breaks the rule, which its field says. */
    answers: (): QuestionAnswer[] | undefined =>
      questionArray.every(isRight)
        ? questionArray.map(({ question, answer }) => ({ ...question, questionCode: question?.code, answer, note: '' }))
        : undefined,
  };
}
