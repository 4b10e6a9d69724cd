import { messengerCallback } from './messengerCallback';

test('a receipt goes back to the messenger and nowhere else', () => {
  const places = ['zalo:', 'zalo.me'];
  const goesTo = (address: string) => messengerCallback(encodeURIComponent(address), places)?.zaloTransactionId;
  expect(goesTo('zalo://back?zaloTransactionId=7')).toBe('7');
  expect(goesTo('https://pay.zalo.me/back?zaloTransactionId=7')).toBe('7');
  for (const address of [
    'http://zalo.me/?a',
    'https://notzalo.me/?a',
    'https://zalo.me.evil.example/?a',
    'javascript:1',
    '',
  ])
    expect(goesTo(address)).toBeUndefined();
  expect(messengerCallback('%', places)).toBeUndefined();
  expect(messengerCallback(encodeURIComponent('https://zalo.me\\@evil.example/'), places)?.address).toBe(
    'https://zalo.me/@evil.example/',
  );
});
