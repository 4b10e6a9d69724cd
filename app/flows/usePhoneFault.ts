import { useSettled } from '#/components/hooks/useSettled';
import { t } from '#/core/translator';

/** Long enough not to disturb who is still typing. */
const READ = 1500;

export const isWholeNumber = (phone: string) => /^0\d{9,10}$/.test(phone);

/** Why a phone number cannot be served as it stands, once the customer has stopped typing. */
export function usePhoneFault(phone: string, hasCarrier: boolean): string | undefined {
  const settled = useSettled(phone, READ);
  if (!phone || phone !== settled) return undefined;
  if (!isWholeNumber(phone)) return t('product.phone_too_short');
  return hasCarrier ? undefined : t('product.carrier_unknown');
}
