import { t } from '#/core/translator';
import type { Open } from '#/flows/verification/places';
import type { Ends } from '#/flows/verification/useEnding';

const LISTS = { requests: 'optrans.tracing_management', messages: 'investigate.inbox' } as const;

/** What was written may have arrived all the same: the customer looks before writing it once more. */
export const lookBeforeWriting = (at: keyof typeof LISTS): Open => ({
  at,
  unknown: `${t('optrans.tracing_unknown')}. ${t('optrans.tracing_unknown_mess', { list: t(LISTS[at]) })}`,
});

/** For whom a lock has taken the form from. */
export const sentAway = () =>
  ({ done: t('optrans.sent'), refused: t('optrans.not_sent') }) satisfies Ends<unknown>['away'];
