import { type ComponentRef, createContext, type RefObject, use, useEffect, useId, useRef } from 'react';
import type { ScrollView, View } from 'react-native';

type Place = RefObject<ComponentRef<typeof View> | null>;

/** What a form knows of the answers that are still missing. */
export type Missing = {
  places: Map<string, Place>;
  /** The customer has tried to go on without them. */
  isTold: boolean;
  /** Everything that the rows are made of has come: what is empty now stays so. */
  isLoaded?: boolean;
};

export const MissingAnswers = createContext<Missing>({ places: new Map(), isTold: false });

/** Tells the form around it that an answer is missing here, and says whether to show it. */
export function useMissing(isMissing: boolean) {
  const { places, isTold } = use(MissingAnswers);
  const id = useId();
  const place: Place = useRef(null);
  useEffect(() => {
    if (!isMissing) return;
    places.set(id, place);
    return () => {
      places.delete(id);
    };
  }, [places, id, isMissing]);
  return { place, isShown: isMissing && isTold };
}

const heightOf = ({ current }: Place) =>
  new Promise<number>((tell) => (current ? current.measureInWindow((_, y) => tell(y)) : tell(0)));

/** Brings the first place without an answer to the top of what scrolls. */
export async function leadToMissing(
  { places }: Missing,
  content: Place,
  scroll: RefObject<ComponentRef<typeof ScrollView> | null>,
) {
  const [top = 0, ...heights] = await Promise.all([content, ...places.values()].map(heightOf));
  scroll.current?.scrollTo({ y: Math.max(0, Math.min(...heights) - top - 16) });
}
