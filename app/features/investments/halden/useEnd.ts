import type { Whole } from '#/core/answers';
import { problemOf } from '#/core/answers';
import { isUndone } from '#/core/api/outcomes';
import type { ApiAction, Failure, Outcome } from '#/core/api/types';
import { askBank } from '#/core/ask';
import { type Away, ofChange, tellAway, textAway, useHold } from '#/core/hold';
import { popToPop, push } from '#/core/navigation';
import { t } from '#/core/translator';
import type { ResultTransactionParams } from '../routes';
import { openMembership, showEnd } from './messages';

/**
 * Sends what changes the programme, once, and shows what came of it over the first screen: no filled form, tick or spent
 * question stays behind the result. `look` opens where the customer sees it while nobody knows.
 */
export function useEnd(look = openMembership) {
  const { hold, held } = useHold();
  const end = async (action: ApiAction<Whole>, result: ResultTransactionParams & { title: string }) => {
    const away: Away = { ...ofChange(), done: result.title, unknown: t('halden.error_message.not_known') };
    const endAway = (late?: Failure): [keyof Away, Failure?] =>
      late ? [isUndone(late) ? 'refused' : 'unknown', late] : ['done'];
    const unread = (outcome: Outcome<Whole>) => textAway(away, ...endAway(problemOf(outcome)));
    const asked = askBank(action, { tellsTimeout: true, unheard: away.unknown, unread }).then(problemOf);
    const problem = await hold(asked, (late) => tellAway(away, ...endAway(late)));
    if (problem) return showEnd(problem, look);
    popToPop();
    push('ResultTransaction', {
      primaryButtonTitle: t('halden.close'),
      primaryButtonAction: openMembership,
      ...result,
    });
  };
  return { end, ending: held };
}
