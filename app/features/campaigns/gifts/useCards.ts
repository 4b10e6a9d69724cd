import { appOperations } from '#/core/application/state';
import { useLookup } from '#/core/load';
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
  const load = useLookup(cards.length ? undefined : LUCKY_MONEY, () => appOperations.getConfigFloatButton());
  return { cards, isLoading: load.loading, load: load.retry };
}
