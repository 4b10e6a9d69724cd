import { useEffect, useState } from 'react';
import { appOperations } from '#/core/application/state';
import { useAsk } from '#/core/ask';
import { useSelector } from '#/core/store';
import { LUCKY_MONEY } from '../switches';
import type { GreetingCard } from './card';

const NONE: readonly GreetingCard[] = [];

/** The cards on offer. The home may have asked for them in vain before the customer signed in. */
export function useCards() {
  const held = useSelector(
    ({ application }) =>
      application.configFloatButton.find(({ meName }) => meName === LUCKY_MONEY)?.eventImageConfigList as
        | readonly GreetingCard[]
        | undefined,
  );
  const cards = (held ?? NONE).filter(({ status }) => status === true);
  const [ask] = useAsk();
  const [isLoading, setIsLoading] = useState(true);
  const load = async () => {
    setIsLoading(true);
    await ask(appOperations.getConfigFloatButton(), { repeatable: true });
    setIsLoading(false);
  };
  const isMissing = !cards.length;
  useEffect(() => {
    if (isMissing) void load();
  }, []);
  return { cards, isLoading, load };
}
