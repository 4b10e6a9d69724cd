import type { UnderWayParams } from '#/components/results/UnderWay';
import type { Away } from '#/core/hold';
import { navigate } from '#/core/navigation';
import { t } from '#/core/translator';

const LISTS = {
  MessageScreen: 'optrans.tracing_management',
  InvestigateInboxScreen: 'investigate.inbox',
} as const;

/** What was written may have arrived all the same: the customer looks before writing it once more. */
export const lookBeforeWriting = (list: keyof typeof LISTS): UnderWayParams => ({
  title: t('optrans.tracing_unknown'),
  message: t('optrans.tracing_unknown_mess', { list: t(LISTS[list]) }),
  lookAt: { text: t(LISTS[list]), open: () => navigate(list) },
});

/** The same for whom a lock has taken the form from. */
export const sentAway = (list: keyof typeof LISTS): Away => ({
  done: t('optrans.sent'),
  refused: t('optrans.not_sent'),
  unknown: t('optrans.tracing_unknown_mess', { list: t(LISTS[list]) }),
});
