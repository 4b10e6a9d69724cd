import { useState } from 'react';
import type { WalletCard } from './applePay';
import { useIsOpen } from './useIsOpen';

type Adding = {
  add: (card: WalletCard) => Promise<unknown>;
  /** What is shown of cards has changed. */
  changed: (card: WalletCard) => void;
  done: (card: WalletCard) => void;
  failed: (error: unknown) => void;
};

/** Puts a card into the phone's wallet. Whoever has left meanwhile is not called back for its end. */
export function useAddCard({ add, changed, done, failed }: Adding) {
  const [busy, setBusy] = useState(false);
  const isOpen = useIsOpen();
  const start = async (card: WalletCard) => {
    if (busy) return;
    setBusy(true);
    let end = () => done(card);
    try {
      if (!card.cardIdRaw || !card.cardId) throw new Error('The card has no id');
      await add(card);
      changed(card);
    } catch (error) {
      end = () => failed(error);
    }
    if (!isOpen()) return;
    setBusy(false);
    end();
  };
  return [start, busy] as const;
}
