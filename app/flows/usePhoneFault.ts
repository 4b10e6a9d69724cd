import { useSettled } from '#/components/hooks/useSettled';
import { type TextKey, t } from '#/core/translator';
import { isWholeNumber } from '#/core/utils/phoneNumber';

/** Long enough not to disturb who is still typing. */
const READ = 1500;

export function lengthFault(phone: string): TextKey | undefined {
  if (isWholeNumber(phone)) return undefined;
  return phone.length > 10 ? 'product.phone_too_long' : 'product.phone_too_short';
}

/** Why a phone number cannot be served as it stands, once the customer has stopped typing. */
export function usePhoneFault(phone: string, hasCarrier: boolean): string | undefined {
  const settled = useSettled(phone, READ);
  if (!phone || phone !== settled) return undefined;
  const fault = lengthFault(phone) ?? (hasCarrier ? undefined : 'product.carrier_unknown');
  return fault && t(fault);
}
