import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { group } from '#/core/utils/amounts';

/** Says what a code that came by SMS pays, and to which phone it went. */
export function useCodeFor(amount: number, title: string) {
  const phone = useSelector(({ user }) => Utils.encodeNumber(user.mobile));
  return t('product.code_for', { phone, amount: group(amount), title });
}
