import { useState } from 'react';
import type { ApiAction } from '#/core/api/types';
import { askBank } from '#/core/ask';
import { popToPop, push } from '#/core/navigation';
import { t } from '#/core/translator';
import type { Whole } from '../records';
import type { ResultTransactionParams } from '../routes';
import { problemOf } from '../useAnswers';
import { openMembership, showEnd } from './messages';

/**
 * Sends what changes the programme, once, and shows what came of it over the first screen: no filled form, tick or spent
 * question stays behind the result. That is so even when a lock has taken the screen away meanwhile.
 */
export function useEnd() {
  const [ending, setEnding] = useState(false);
  const end = async (action: ApiAction<Whole>, result: ResultTransactionParams) => {
    setEnding(true);
    const problem = problemOf(await askBank(action, { tellsTimeout: true }));
    setEnding(false);
    if (problem) return showEnd(problem);
    popToPop();
    push('ResultTransaction', {
      primaryButtonTitle: t('halden.close'),
      primaryButtonAction: openMembership,
      ...result,
    });
  };
  return { end, ending };
}
