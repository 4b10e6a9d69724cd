import { useState } from 'react';
import type { ApiAction } from '#/core/api/types';
import { type Load, useLookup } from '#/core/load';

/** A list that is asked for once and then kept; an empty one is asked for again at the next visit. */
export function useSaved<Item>(
  known: readonly Item[] | null | undefined,
  request: () => ApiAction<unknown>,
): Load<readonly Item[]> {
  const [isWanted] = useState(!known?.length);
  const load = useLookup(isWanted ? '' : undefined, request);
  const isThere = !isWanted || load.data !== undefined;
  return { ...load, data: isThere ? (known ?? []) : undefined };
}
