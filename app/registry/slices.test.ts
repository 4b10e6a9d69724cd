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
