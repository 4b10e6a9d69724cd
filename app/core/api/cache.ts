import AsyncStorage from '@react-native-async-storage/async-storage';
import { md5 } from '#/core/crypto';
import { inOwnForm } from './ownForm';
import type { ApiResponseEnvelope, Body } from './types';

const CACHE = 'ZUVEVIDE_CACHED_V1';
const LAST_FETCHING = 'lastFetchingTime';
const YEAR = 365 * 24 * 3600 * 1000;

type Options = { id: string; interval?: number };
type CacheEntry = { data: ApiResponseEnvelope; cachedTime: number; expiredTime: number };

const keyOf = (body: Body = {}, { id }: Options) => {
  const { lang: _, tokenNo: __, ...rest } = body;
  return id + md5(id + JSON.stringify(rest));
};

/** Read from storage once; after that each look-up costs the same however much is kept. What cannot be read is not there. */
let map: Promise<Record<string, string>> | undefined;
const entries = () => {
  map ??= AsyncStorage.getItem(CACHE)
    .then((text) => {
      const known: unknown = JSON.parse(text ?? '{}');
      return known && typeof known === 'object' ? (known as Record<string, string>) : {};
    })
    .catch(() => ({}));
  return map;
};

const parsed = (text?: string): CacheEntry | undefined => {
  try {
    return text && inOwnForm(JSON.parse(text));
  } catch {
    return undefined;
  }
};

/** Answers of public catalogues, kept over restarts. Never anything of a customer: it lies here in the clear. */
export const Cache = {
  async getCachedResult(body: Body | undefined, options: Options) {
    const entry = parsed((await entries())[keyOf(body, options)]);
    return entry && { ...entry, expired: entry.expiredTime <= Date.now() };
  },
  async cacheResult(response: ApiResponseEnvelope | undefined, body: Body | undefined, options: Options) {
    if (!response) return;
    const now = Date.now();
    const lifetime = options.interval ? options.interval * 1000 : YEAR;
    const entry: CacheEntry = { data: response, cachedTime: now, expiredTime: now + lifetime };
    const known = await entries();
    known[keyOf(body, options)] = JSON.stringify(entry);
    await AsyncStorage.setItem(CACHE, JSON.stringify(known)).catch(() => {});
  },
  async reset() {
    map = Promise.resolve({});
    await AsyncStorage.removeItem(CACHE).catch(() => {});
  },
  saveLastTimeConnectiton: (text: string) => AsyncStorage.setItem(LAST_FETCHING, text).catch(() => {}),
  saveLastFetchingTime: () => Cache.saveLastTimeConnectiton(String(Date.now())),
  getLastFetchingTime: async () => Number(await AsyncStorage.getItem(LAST_FETCHING).catch(() => 0)) || 0,
  saveItem: (key: string, text: string) => AsyncStorage.setItem(key, text),
  removeItem: (key: string) => AsyncStorage.removeItem(key),
  getItem: async (key: string) => (await AsyncStorage.getItem(key)) ?? '',
  async clearCache(prefixes: string | string[]) {
    const keys = await AsyncStorage.getAllKeys().catch(() => []);
    const gone = keys.filter((key) => [prefixes].flat().some((prefix) => key.startsWith(prefix)));
    await AsyncStorage.multiRemove(gone).catch(() => {});
  },
};
