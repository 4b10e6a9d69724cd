import { useAsk } from '#/core/ask';
import { Config } from '#/core/config';
import { useLookup } from '#/core/load';
import { push } from '#/core/navigation';
import { useSelector } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { isSecure } from '#/core/webPage';
import type { PaymentAccount } from '#/features/accounts/state/records';
import { virtualAccountOperations } from './state/virtualAccount';

/** What the bank offers the customer's phone number for as an account number; its terms hold for every chosen number. */
export function useOffer() {
  const offer = useSelector(({ virtualAccount }) => virtualAccount.dataVACompleted);
  // Whose number the bank does not know yet may have told it meanwhile.
  const isKnown = offer?.phone && offer.fee !== undefined;
  const load = useLookup(isKnown ? undefined : '', () => virtualAccountOperations.getDataVA());
  /** The bank's own page until it has said where they stand. */
  const openTerms = () => void Utils.openUrl(isSecure(offer?.term) ? offer.term : Config.URL_SITE);
  return { offer, load, openTerms };
}

/** Why the bank does not give the number out. */
const REFUSALS: Record<number, TextKey> = {
  1: 'virtual_account.error_message_1',
  2: 'virtual_account.error_message_2',
  3: 'virtual_account.error_message_3',
};

/** The customer's phone number as an account number: what it costs, and whether an account can have it. */
export function usePhoneNumber() {
  const own = useOffer();
  const [ask, busy] = useAsk();

  const check = async ({ acctNo, alias, availableBalance }: PaymentAccount) => {
    const { phone = '', fee } = own.offer ?? {};
    if (fee === undefined) return;
    const wish = virtualAccountOperations.checkIdentifyNumber({ numberIdentify: phone, accNo: acctNo });
    const answer = await ask(wish, { repeatable: true });
    if (!answer.ok) return;
    const refusal = REFUSALS[answer.data?.checkResults ?? 0];
    if (refusal) return Utils.toast(t(refusal));
    push('ConfirmBuyScreen', {
      identifyNumber: phone,
      fromAcc: acctNo,
      fromAccName: alias,
      fromAccAmount: availableBalance,
      fee,
    });
  };
  return { ...own, check, busy };
}
