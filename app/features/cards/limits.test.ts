import { changed, formOf, limitChannels, methodsOf, switched } from './limits';

const item = (transactionType: string, status: string, amountSetup = 0) => ({
  transactionType,
  status,
  amountSetup,
  maxAmount: '100000000',
  usageCode: `U_${transactionType}`,
});
const channels = limitChannels({
  eventCard: [item('ATM_VNM', 'ON', 5_000_000), item('ATM_INT', 'OFF'), item('ECOM', 'ON')],
});
const [online, atm, pos] = channels;
const card = { cardType: 'C', type: 'physical', title: 'Visa', issContract: '001-P-1', content: '436438******1234' };
const local = { ...card, cardType: 'D', title: 'Visa Local', issContract: '001-S-1', content: '970400******1234' };

test('a use that the bank does not name is off', () => {
  expect(formOf(pos!)).toEqual({ domestic: { on: false, amount: 0 }, abroad: { on: false, amount: 0 } });
});

test.each([
  ['both sides', card, atm!, false, ['OFF_ATM_TXT_INT', 'OFF_ATM_TXT']],
  ['a card for home alone', local, atm!, true, ['ON_ATM_TXT']],
  ['online payments', card, online!, false, ['OFF_EP']],
] as const)('one switch turns %s', (_, of, channel, on, eventCodes) => {
  expect(switched(of, channel, on)).toEqual({ eventCodes, cardUsageLimits: [] });
});

test('only what was changed is told, and no amount of a side that is off', () => {
  const { domestic, abroad } = formOf(atm!);
  expect(changed(card, atm!, { domestic, abroad })).toEqual({ eventCodes: [], cardUsageLimits: [] });
  expect(changed(card, atm!, { domestic: { on: true, amount: 0 }, abroad: { on: true, amount: 2_000_000 } })).toEqual({
    eventCodes: ['ON_ATM_TXT_INT'],
    cardUsageLimits: [
      { usageCode: 'U_ATM_INT', amountSetup: 2_000_000 },
      { usageCode: 'U_ATM_VNM', amountSetup: 0 },
    ],
  });
  expect(changed(card, atm!, { domestic: { on: false, amount: 1 }, abroad })).toEqual({
    eventCodes: ['OFF_ATM_TXT'],
    cardUsageLimits: [],
  });
});

test('a new amount says how the only switch of a use stands', () => {
  const { domestic, abroad } = formOf(online!);
  const change = { eventCodes: ['ON_EP'], cardUsageLimits: [{ usageCode: 'U_ECOM', amountSetup: 3_000_000 }] };
  expect(changed(card, online!, { domestic: { ...domestic, amount: 3_000_000 }, abroad })).toEqual(change);
});

test('what the only switch of a card turns off is off abroad too', () => {
  const everywhere = { ...atm!, abroad: { ...atm!.abroad!, enable: true } };
  const { domestic, abroad } = formOf(everywhere);
  const napas = { ...local, title: 'Napas' };
  expect(changed(napas, everywhere, { domestic: { ...domestic, on: false }, abroad }).eventCodes).toEqual([
    'OFF_ATM_TXT_INT',
    'OFF_ATM_TXT',
  ]);
});

test.each([
  ['a credit card that is not known yet', card, 'CHUA_NHAN_DIEN', ['PAYMENT_ONLINE']],
  ['a virtual credit card', { ...card, type: 'virtual' }, 'DA_NHAN_DIEN', ['PAYMENT_ONLINE', 'POS']],
  ['a virtual card for home alone', { ...local, type: 'virtual' }, '', ['PAYMENT_ONLINE', 'WITHDRAW_ATM']],
  [
    'a virtual Visa debit card',
    { ...card, cardType: 'D', type: 'virtual', issContract: '001-E-1' },
    '',
    ['PAYMENT_ONLINE', 'CONTACT_LESS'],
  ],
])('%s has its own uses', (_, of, classifier, methods) => {
  expect(methodsOf(of, classifier)).toEqual(methods);
});
