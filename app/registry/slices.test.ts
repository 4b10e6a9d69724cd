import type { Reducer } from '#/core/slice';
import { areaOf, KEPT } from '#/core/store';
import { listeners, slices } from './slices';

test('a slice that sleeps wakes for every action that it keeps something of', () => {
  const deaf = Object.entries(slices).flatMap(([name, slice]) => {
    if (KEPT.some((kept) => kept === name)) return [];
    const heard = new Set(slice().hears.map(areaOf));
    // The sign-out finds a slice that sleeps in its first state.
    const known: unknown[] = [name, 'application'];
    return [...heard]
      .filter((area) => !known.includes(area) && !listeners[area]?.some((one) => one === name))
      .map((area) => `${name} does not hear ${area}`);
  });
  expect(deaf).toEqual([]);
});

test('of what one customer leaves behind, the next finds only this', () => {
  const left = Object.entries(slices).flatMap(([name, slice]) => {
    const { initial, reducer } = slice();
    const named = Object.keys(initial);
    const fields = named.length ? named : ['a number'];
    const full = Object.fromEntries(fields.map((field) => [field, 'of the last customer']));
    const after = (reducer as Reducer<object>)(full, { type: 'application/REACTIVE' });
    const stay = fields.filter((field) => (after as typeof full)[field] === full[field]);
    return stay.length === fields.length ? name : stay.map((field) => `${name}.${field}`);
  });
  expect(new Set(left)).toEqual(
    new Set([
      // What a newcomer has chosen on the way to an account, and the opening itself.
      'accountBT.isLoading',
      'accountBT.openCard',
      'accountBT.tranSn',
      'ekyc',
      // The phone's own, and what the bank tells everybody.
      'application.backgroundImg',
      'application.backgroundV2',
      'application.campaign',
      'application.configFloatButton',
      'application.language',
      'application.publicKey',
      'application.pushId',
      'application.timeResponseConfigFloatButton',
      'atm',
      'exchangeRate',
      'megaGame',
      'version',
    ]),
  );
});
