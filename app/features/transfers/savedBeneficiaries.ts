import type { Beneficiary, TransferType } from './records';

/** Stands in the place of an address, and says that the number is a card's. */
export const CARD = 'cardType';
type Saved = Record<'beneficiaryN' | 'beneficiaryS' | 'beneficiaryY', Beneficiary[]>;

export const isCard = (one: Beneficiary | null) => one?.beneficiaryBankAddress === CARD;

/** The saved beneficiaries of one kind. The bank keeps accounts and cards of fast transfers in one list. */
export function savedFor(kind: TransferType, { beneficiaryN, beneficiaryS, beneficiaryY }: Saved): Beneficiary[] {
  if (kind === 'N') return beneficiaryN;
  if (kind === 'Y') return beneficiaryY;
  return beneficiaryS.filter((one) => isCard(one) === (kind === 'C'));
}
