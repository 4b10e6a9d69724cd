import { useState } from 'react';
import { usePause } from '#/components/hooks/usePause';
import type { WalletCard } from './applePay';

type Adding = {
  add: (card: WalletCard) => Promise<unknown>;
  /** What is shown of cards has changed. */
  changed: (card: WalletCard) => void;
  done: (card: WalletCard) => void;
  failed: (error: unknown) => void;
};

/**
 * Puts a card into the phone's wallet. Whoever looks at something else by then sees its end once they are back, and
 * whoever has left is not called back.
 */
export function useAddCard({ add, changed, done, failed }: Adding) {
  const [busy, setBusy] = useState(false);
  const pause = usePause();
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
    await pause(0);
    setBusy(false);
    end();
  };
  return [start, busy] as const;
}
