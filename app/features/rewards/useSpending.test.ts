import { outcomeOf } from './useSpending';

const failure = (status: string, code = '', message = 'why') => ({ status, code, message, data: {}, answered: true });
const proof = { transactionId: 'KN1', transactionAmount: 500 };

test.each([
  [
    { end: 'done', answer: proof },
    { end: 'success', answer: proof },
  ],
  [{ end: 'done', answer: {} }, { end: 'pending' }],
  [{ end: 'done', answer: null as never }, { end: 'pending' }],
  [{ end: 'accepted', answer: proof }, { end: 'pending' }],
  [{ end: 'unknown', failure: { ...failure(''), answered: false } }, { end: 'pending' }],
  [
    { end: 'refused', failure: failure('400', 'LR-068') },
    { end: 'pending', message: 'why' },
  ],
  [{ end: 'refused', failure: failure('500') }, { end: 'pending' }],
  [
    { end: 'refused', failure: failure('400', 'LR-204') },
    { end: 'failed', message: 'why' },
  ],
  [{ end: 'left' }, undefined],
] as const)('%j is for the customer %j', (ended, outcome) => expect(outcomeOf(ended)).toEqual(outcome));
