/*
 * Feeds actions straight to the reducer, starting from the initial state, and compares the fields
 * that each case is about. No request is sent; the last test reads the address from the action
 * itself.
 */
import { ttr, ttrOperations } from './state';

/**
 * Each tuple is a type, a payload and a request body, and each state feeds the next action, so
 * their order counts. The body sits in meta because the checklist row takes its code from there.
 */
const after = (...actions: [type: string, payload?: unknown, body?: object][]) =>
  actions.reduce(
    (state, [type, payload, body]) => ttr.reducer(state, { type, payload, meta: { uri: '', body: { ...body } } }),
    ttr.initial,
  );

// Other fields are left unchecked by toMatchObject. Two cases have a completed request whose
// answer holds code -1, which must count as a refusal.
test.each([
  [
    'account/GET_ACCOUNT_LIST_COMPLETED',
    [{ acctType: 'CA' }, { acctType: 'LN' }, { acctType: 'SA' }],
    { accountPayment: [{ acctType: 'CA' }, { acctType: 'SA' }] },
  ],
  ['ttr/SAVE_DRAFT_DOCUMENT_COMPLETED', { code: -1 }, { saveDraftSuccess: null }],
  ['ttr/CREATE_DOCUMENT_FAILED', { message: 'no' }, { generateTokenFailed: { message: 'no' }, tokenResponse: false }],
  ['ttr/CREATE_DOCUMENT_V2_COMPLETED', { code: -1 }, { isCreateFailed: { data: { code: -1 } } }],
  ['ttr/CROSS_EXCHANGE_INIT_COMPLETED', undefined, { dataExchangeCross: [] }],
  ['ttr/RESET_TTR', undefined, { sendEmailFail: false }],
])('%s with %p leaves %p', (type, payload, changed) => expect(after([type, payload])).toMatchObject(changed));

test('papers are remembered by purpose; required ones carry a star', () => {
  const papers = [
    { name: 'Passport', required: true },
    { name: 'Visa', required: false },
  ];
  // The reset comes last to show that the checklists outlive the end of a flow.
  const { checklist } = after(
    ['ttr/GET_CHECKLIST_DOC_COMPLETED', papers, { code: 'CTO1.02' }],
    ['ttr/GET_CHECKLIST_DOC_COMPLETED', null, { code: 'TS002' }],
    ['ttr/RESET_TTR'],
  );
  // A null answer stays null and isn't turned into an empty list.
  expect(checklist).toMatchObject([
    { code: 'CTO1.02', data: [{ name: 'Passport*' }, { name: 'Visa' }] },
    { code: 'TS002', data: null },
  ]);
});

test('lists in words are asked for again in another language', () =>
  expect(
    after(
      ['ttr/GET_CHECKLIST_DOC_COMPLETED', [], { code: 'CTO1.02' }],
      ['ttr/GET_CURRENCY_CODE_COMPLETED', [{ code: 'USD' }]],
      ['application/UPDATE_LANGUAGE', 'en'],
    ),
  ).toMatchObject({ checklist: [], currencies: [] }));

// The slash, the question mark and the equals sign are encoded, so the code can neither climb the
// path nor start a query. The dots stay as they are.
test('a code from outside stays one piece of the path', () =>
  expect(ttrOperations.getDocumentDetail('../x?y=1').meta.uri).toBe('cross-exchange/v1/application/..%2Fx%3Fy%3D1'));
