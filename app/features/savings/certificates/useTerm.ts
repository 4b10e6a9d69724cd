import { useEntered } from '#/flows/keptForms';
import type { TermOffer } from './records';

/** The chosen one of the terms that a form offers. */
export function useTerm(offers: readonly TermOffer[]) {
  const [place, setPlace] = useEntered('term', -1);
  return { term: offers[place], setTerm: (offer: TermOffer) => setPlace(offers.indexOf(offer)) };
}
