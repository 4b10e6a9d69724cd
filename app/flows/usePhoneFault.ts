import { useSettled } from '#/components/hooks/useSettled';
import { t } from '#/core/translator';
import { isWholeNumber } from '#/core/utils/phoneNumber';

/** Long enough not to disturb who is still typing. */
const READ = 1500;

/** Why a phone number cannot be served as it stands, once the customer has stopped typing. */
export function usePhoneFault(phone: string, hasCarrier: boolean): string | undefined {
  const settled = useSettled(phone, READ);
  if (!phone || phone !== settled) return undefined;
  if (!isWholeNumber(phone)) return t(phone.length > 10 ? 'product.phone_too_long' : 'product.phone_too_short');
  return hasCarrier ? undefined : t('product.carrier_unknown');
}
