import type { UnderWayParams } from '#/components/results/UnderWay';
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
