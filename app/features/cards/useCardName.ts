import { useLookup } from '#/core/load';
import { accountOperations } from '#/features/accounts/state/account';

/** Shorter numbers are still being typed. */
const COMPLETE = 15;

/** Who holds the card of a typed number. It is said for this very number only. */
export function useCardName(typed: string) {
  const cardNo = typed.replace(/\D/g, '');
  return useLookup(
    cardNo.length < COMPLETE ? undefined : cardNo,
    (whole) => accountOperations.checkCardName({ cardNo: whole }),
    { pause: 500 },
  );
}
