import type { Load } from '#/core/load';

/** Answers that a page shows only together: one that is missing counts for all. */
export function together<Answers extends readonly unknown[]>(
  ...loads: { readonly [Place in keyof Answers]: Load<Answers[Place]> }
): Load<Answers> {
  const data = loads.map((one) => one.data);
  return {
    data: data.every((one) => one != null) ? (data as unknown as Answers) : undefined,
    loading: loads.some(({ loading }) => loading),
    failure: loads.find(({ failure }) => failure)?.failure,
    retry() {
      for (const { data: held, retry } of loads) if (held == null) retry();
    },
  };
}
