import { outcomeOf } from './useSpending';

const failure = (code: string) => ({ status: '400', code, message: 'why', data: {}, answered: true });
const answer = { transactionId: 'KN1', transactionAmount: 500 };

test.each([
  [
    { end: 'done', answer },
    { end: 'success', answer },
  ],
  [{ end: 'accepted', answer }, { end: 'pending' }],
  [{ end: 'unknown' }, { end: 'pending' }],
  [
    { end: 'refused', failure: failure('LR-068') },
    { end: 'pending', code: 'LR-068', message: 'why' },
  ],
  [
    { end: 'refused', failure: failure('LR-204') },
    { end: 'failed', code: 'LR-204', message: 'why' },
  ],
  [{ end: 'left' }, undefined],
] as const)('%j is for the customer %j', (ended, outcome) => expect(outcomeOf(ended)).toEqual(outcome));
