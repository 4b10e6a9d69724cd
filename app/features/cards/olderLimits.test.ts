import { shownOf } from './olderLimits';

const OFF = { ecom: true, atm: false, pos: false };
const ALL = ['WITHDRAW_ATM', 'PAYMENT_ONLINE', 'POS'];
test.each([
  ['a new card asks whether it has come', 'physical', OFF, false, [], true],
  ['one that has come shows all that the bank offers', 'physical', OFF, true, ALL, undefined],
  ['one in use asks nothing', 'physical', { ...OFF, atm: true }, false, ALL, undefined],
  ['a virtual card pays online', 'virtual', { ...OFF, atm: true }, false, ['PAYMENT_ONLINE'], undefined],
  [
    'and so does one whose holder must call',
    'physical',
    { ...OFF, classifier: 'CHUA_NHAN_DIEN' },
    false,
    ['PAYMENT_ONLINE'],
    undefined,
  ],
])('%s', (_, type, limits, isReceived, keys, asksReceipt) => {
  const shown = shownOf({ type }, limits, isReceived);
  expect(shown.channels.map(({ key }) => key)).toEqual(keys);
  expect(shown.asksReceipt).toBe(asksReceipt);
});
