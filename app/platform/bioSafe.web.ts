import type { bioSafe as phones } from './bioSafe';

/** Browsers have none. */
export const bioSafe: typeof phones = {
  isThere: () => false,
  write: async () => {},
  read: async () => ({ result: 'unavailable' }),
  remove: async () => {},
};
