import { house, type TextKey } from './house';

export type { TextKey };

export type Language = 'vi' | 'en';

const COLUMN = { vi: 0, en: 1 } as const;

/** A newer version may have left a language that this one does not speak. */
export const spoken = (language: string) => (language in COLUMN ? (language as Language) : 'vi');

/** Looks a text up in the current language. */
export const Translator = {
  locale: 'vi' as Language,
  currentLocale: () => Translator.locale,
  t(key: TextKey, values?: Record<string, string | number>): string {
    const pair = house.textOf(key);
    if (!pair) return key;
    // An amount and its currency stay on one line.
    const text = pair[COLUMN[Translator.locale]].replaceAll(' VND', '\u00a0VND');
    return values ? text.replace(/\{(\w+)\}/g, (hole, name) => String(values[name] ?? hole)) : text;
  },
  /** For keys that are put together from what the bank sends: nothing when no such text exists. */
  find: (key: string, values?: Record<string, string | number>): string | undefined =>
    house.textOf(key) ? Translator.t(key as TextKey, values) : undefined,
};

export const t = Translator.t;
