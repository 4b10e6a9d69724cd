import { type RefObject, useState } from 'react';
import { type HostInstance, Platform, type ViewProps } from 'react-native';
import { useListed } from '#/components/hooks/useListed';

type Place = RefObject<HostInstance | null>;

/** Above each thing there is some room, in points, that belongs to it. */
type Thing = Place & { room: number };

const GAP = 12;
const LABEL = 28;

/** What a short message may speak of, on the page that the customer sees. */
const uncovered = new Set<Thing>();

/** No short message lies on what has this `ref`. */
export function useUncovered(room = GAP): Thing {
  const [thing] = useState(() => ({ current: null, room }));
  useListed(uncovered, thing);
  return thing;
}

/** Phones tell only of fields, browsers of all that can be pressed. */
const isField = (target: unknown) =>
  Platform.OS !== 'web' || (target instanceof HTMLElement && target.matches('input, textarea'));

/** Nor on the field within this that was written in last. */
export function useUncoveredField(): ViewProps['onFocus'] {
  const field = useUncovered(LABEL);
  return ({ target }) => {
    if (isField(target)) field.current = target as HostInstance;
  };
}

type Box = { top: number; bottom: number };

const boxOf = ({ current, room = 0 }: Place & Partial<Thing>) =>
  new Promise<Box>((tell) => {
    // Of a field that has gone since, a phone tells nothing at all.
    if (!current || current.isConnected === false) tell({ top: 0, bottom: 0 });
    else current.measureInWindow((_x, y, _width, height) => tell({ top: y - room, bottom: y + height }));
  });

/** How far a message has to lie above the lower edge of its ground, in percent: as far as it does, or further. */
export async function freeHeight(message: Place, ground: Place) {
  const [own, all, things] = await Promise.all([
    boxOf(message),
    boxOf(ground),
    Promise.all([...uncovered].map((thing) => boxOf(thing))),
  ]);
  const height = own.bottom - own.top;
  let { bottom } = own;
  for (const thing of things.sort((one, other) => other.bottom - one.bottom))
    if (thing.top < bottom && thing.bottom > bottom - height) bottom = thing.top;
  // Where the keyboard leaves no room, only the button is left to lie on.
  if (bottom - height < all.top) bottom = all.bottom - GAP;
  return (100 * (all.bottom - bottom)) / (all.bottom - all.top);
}
