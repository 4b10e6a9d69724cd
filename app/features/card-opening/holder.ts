import { Utils } from '#/core/utils';
import { type Captured, fieldsOf } from '#/features/onboarding/capture/captureIdentity';

/** Who is on an identity card, as the bank compares it with the holder of a payment card. */
export function holderOn({ frontCardImage, backCardImage }: Captured) {
  const [on, behind] = [frontCardImage, backCardImage].map((side) => {
    const fields = fieldsOf(side);
    return (name: string) => fields[name]?.value ?? '';
  }) as [(name: string) => string, (name: string) => string];
  return {
    gender: on('gender').normalize('NFC').toUpperCase() === 'NAM' ? 'M' : 'F',
    certCode: on('id'),
    certIssuedPlace: behind('issue_place') || on('issue_place'),
    certIssuedDate: on('issue_date') || behind('issue_date'),
    certName: Utils.clean_vietnamese(['last_name', 'middle_name', 'first_name'].map(on).join(' ')).toUpperCase(),
  };
}
