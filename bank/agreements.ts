import { randomUUID } from 'node:crypto';
import type { Bank } from './bank';
import { books } from './call';
import type { Customer } from './people';

const offered = books(() => new Map<string, { cif: string; agreed?: boolean }>());

/** Terms that go with an operation: the customer accepts them under the returned name. */
export function offerTerms(bank: Bank, { cif }: Customer) {
  const termMappingId = randomUUID();
  offered(bank).set(termMappingId, { cif });
  return termMappingId;
}

/** False when these terms were never offered to this customer. */
export function agreeTo(bank: Bank, { cif }: Customer, termMappingId: string) {
  const terms = offered(bank).get(termMappingId);
  if (terms?.cif !== cif) return false;
  terms.agreed = true;
  return true;
}

export const hasAgreed = (bank: Bank, termMappingId: string) => offered(bank).get(termMappingId)?.agreed === true;
/** The same where the word of another customer would do harm. */
export const hasAgreedOneself = (bank: Bank, { cif }: Customer, termMappingId: string) =>
  hasAgreed(bank, termMappingId) && offered(bank).get(termMappingId)?.cif === cif;
