/*
 * Checks what the flows put into their requests and what resultOf makes of a finished order.
 * Nothing is sent: prepare returns an action, and the tests read the body in its meta.
 */
import { FLOWS } from './flows';
import { resultOf } from './opened';
import type { CardOrder, CreditWish } from './records';

/**
 * The cast lets an order hold just what these tests need. The question has to be there even when
 * empty, as preApproved trims it.
 */
const order = (credit: Partial<CreditWish>) =>
  ({ itemCard: { cardCode: 'C1', cardName: 'Visa' }, question: '', credit }) as CardOrder;
/**
 * Without a branch the address itself is sent, stripped of its accents.
 */
const home = { target: 'address', address: '12 Hoàng Sa', ward: { name: 'Phường 2' } };
const branch = { target: 'branch', branch: { branchName: 'Sơn Trà 2', subBranch: 'VN222' } };

test.each<[string, Partial<CreditWish>, string, string]>([
  ['that exists only in the app', { form: 'virtual' }, 'HO', 'HO'],
  ['for a branch', { form: 'physical', delivery: branch }, 'VN222', 'VN222'],
  ['for the post', { form: 'physical', delivery: home }, '12 hoang sa, phuong 2', '12 Hoang Sa, Phuong 2'],
])('a card %s goes there, made anew or granted', (_, credit, anew, granted) => {
  const placeOf = (flow: 'reissue' | 'preApproved') => FLOWS[flow].prepare(order(credit), false).meta.body;
  // Only reissue lowers the case, and only for a posted card: 12 Hoàng Sa becomes 12 hoang sa
  // there and 12 Hoang Sa for a granted card. Branch codes keep their capitals in both.
  expect([placeOf('reissue'), placeOf('preApproved')]).toMatchObject([{ address: anew }, { address: granted }]);
});

test('an application takes along what it is filed under, and nothing else that the bank has said', () => {
  const application = { cardCode: 'C2', tranSn: '7', fees: 'all' };
  const { body } = FLOWS.classic.prepare(order({ application, amount: 5 }), false).meta;
  // The amount goes out as text, so 5 arrives as '5'.
  expect(body).toMatchObject({ cardCode: 'C2', tranSn: '7', amountCredit: '5' });
  // The classic flow picks its fields from the application by name, so others such as fees stay
  // behind.
  expect(body).not.toHaveProperty('fees');
});

const plastic = { form: 'physical' } as const;
// Each row gives the order's fields, whether the bank calls the card active, words to find in the
// message, and the screen that follows. Granted plastic leads to CreditAcountScreen although it is
// active, because a card still being delivered is not shown as a working one.
test.each<[string, Partial<CardOrder>, boolean, RegExp, string]>([
  ['a debit card that works', { flow: 'domestic', isSwitch: true }, true, /sẵn sàng/, 'CreditAcountScreen'],
  ['one that should work', { flow: 'domestic', isSwitch: true }, false, /chưa kích hoạt được/, 'CreditScreen'],
  ['a virtual card made anew that should', { flow: 'reissue', isSwitch: true }, false, /chưa kích/, 'CreditScreen'],
  [
    'plastic made anew',
    { flow: 'reissue', credit: order(plastic).credit },
    false,
    /đang được giao/,
    'CreditAcountScreen',
  ],
  [
    'granted plastic that the bank calls active',
    { flow: 'preApproved', credit: order(plastic).credit },
    true,
    /đang được giao/,
    'CreditAcountScreen',
  ],
  ['plastic at a branch', order({ ...plastic, delivery: branch }), false, /Sơn Trà 2.*giấy tờ/, 'CreditScreen'],
  ['a granted card', { flow: 'preApproved', isSwitch: true }, true, /sẵn sàng/, 'LimitAndTransactionV2Screen'],
])('%s has its own words and way on', (_, fields, isActivated, message, leadsTo) => {
  // Fields come after the staff default, so a row's own flow wins; the branch row names none and
  // is tested as staff.
  const result = resultOf({ flow: 'staff', ...fields } as CardOrder, isActivated);
  expect(result).toMatchObject({ leadsTo, message: expect.stringMatching(message) });
});
