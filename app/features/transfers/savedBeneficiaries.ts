import type { Beneficiary, TransferType } from './records';

type Saved = Record<'beneficiaryN' | 'beneficiaryS' | 'beneficiaryY', Beneficiary[]>;

/** The saved beneficiaries of one kind. The bank keeps accounts and cards of fast transfers in one list. */
export function savedFor(kind: TransferType, { beneficiaryN, beneficiaryS, beneficiaryY }: Saved): Beneficiary[] {
  if (kind === 'N') return beneficiaryN;
  if (kind === 'Y') return beneficiaryY;
  return beneficiaryS.filter(
    ({ beneficiaryBankAddress }) => (beneficiaryBankAddress === 'cardType') === (kind === 'C'),
  );
}
