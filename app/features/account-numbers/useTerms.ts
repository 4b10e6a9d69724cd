import { useEffect, useEffectEvent } from 'react';
import { useAsk } from '#/core/ask';
import { Config } from '#/core/config';
import { useSelector } from '#/core/store';
import { Utils } from '#/core/utils';
import { isSecure } from '#/core/webPage';
import { type PhoneNumberOffer, virtualAccountOperations } from './state/virtualAccount';

/** What the bank offers the customer's phone number for as an account number; its terms hold for every chosen number. */
export function useOffer() {
  const offer = useSelector(({ virtualAccount }) => virtualAccount.dataVACompleted);
  const failed = useSelector(({ virtualAccount }) => !!virtualAccount.dataVAError);
  const [ask, loading] = useAsk();
  const load = () => ask(virtualAccountOperations.getDataVA(), { repeatable: true });
  const open = useEffectEvent(() => {
    if (!offer) void load();
  });
  useEffect(open, []);
  return { offer, load, failed: failed && !offer && !loading };
}

/** The terms of chosen numbers: the bank's own page until it has said where they stand. */
export const openTerms = (offer: PhoneNumberOffer | null) =>
  void Utils.openUrl(isSecure(offer?.term) ? offer.term : Config.URL_SITE);

/** Opens them from a screen that asks for nothing else of the offer. */
export function useTerms() {
  const { offer } = useOffer();
  return () => openTerms(offer);
}
