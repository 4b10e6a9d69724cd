import type { ApiAction } from '#/core/api/types';
import { type Load, useLoad } from '#/core/load';
import { useSelector } from '#/core/store';
import type { LoyaltyV2State } from './state';

type Kept<Field extends keyof LoyaltyV2State> = NonNullable<LoyaltyV2State[Field]>;

/** What the programme has told before stands there at once, until its newest answer has come. */
export function useLoyalty<Field extends keyof LoyaltyV2State>(
  field: Field,
  request: () => ApiAction<unknown>,
  options?: Parameters<typeof useLoad>[1],
): Load<Kept<Field>> {
  const known = useSelector(({ loyalty_v2 }) => loyalty_v2[field]);
  return { ...useLoad(request, options), data: known ?? undefined };
}
