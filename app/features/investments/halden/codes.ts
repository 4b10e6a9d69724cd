/*
 * Gathers the fixed values of the halden screens and two lookups that turn codes into translated
 * words. Both lookups give an empty string for a code they don't know, and they translate when
 * called, not when the module loads.
 */
import type { RouteName } from '#/core/navigation';
import { type TextKey, t } from '#/core/translator';

export const HALDEN_SCREEN_NAME = {
  INTRO_HALDEN: 'IntroHalden',
  SAVING_MANAGEMENT: 'SavingManagement',
  REGISTER_HALDEN: 'RegisterHalden',
  RESULT_TRANSACTION: 'ResultTransaction',
  ANSWER_SECRET_QUESTION: 'AnswerSecretQuestion',
  PRODUCT_SUPPORT_SCREEN: 'ProductSupportScreen',
} as const satisfies Record<string, RouteName>;

/**
 * Null is a real state here and has a title of its own; undefined has none.
 */
export const HALDEN_STATUS = { ACTIVED: 'ACTV', LOCKED: 'LCKD', NONE_ACTIVE: null } as const;

/** The customer may correct what was typed. */
export const HALDEN_ERROR_HANDLE_RETRY: readonly string[] = ['SQC-021'];

/** So many savings can be protected or freed at once. */
export const MAX_COUNTER = 10;

/** A secret answer: letters without accents, digits and signs. */
export const regex_answer = /^[a-zA-Z0-9!@#$%^&*()_+\-=[\]{};':"\\|,.<>/?]{5,25}$/;

/**
 * A Map keeps null as a key of its own, where a plain object would turn it into the string 'null'.
 */
const TITLES = new Map<unknown, TextKey>([
  [HALDEN_STATUS.ACTIVED, 'halden.halden_active'],
  [HALDEN_STATUS.LOCKED, 'halden.halden_locked'],
  [HALDEN_STATUS.NONE_ACTIVE, 'halden.halden_none_active'],
]);
export function getTitleHaldenStatus(status?: string | null) {
  const title = TITLES.get(status);
  return title ? t(title) : '';
}

const PERIODS: Record<string, TextKey | undefined> = { D: 'halden.day', M: 'halden.month', Y: 'halden.year' };
export function getPeriod(termCode: string) {
  // Spaces and case don't matter: ' m ' becomes 'M' and finds the month, while 'W' finds nothing.
  const period = PERIODS[termCode.trim().toUpperCase()];
  return period ? t(period).toLowerCase() : '';
}
