import { useEffect, useEffectEvent } from 'react';
import type { Whole } from '#/core/answers';
import { noIn } from '#/core/answers';
import type { ApiAction } from '#/core/api/types';
import { usePages } from '#/core/pages';
import { showErrorInvestment } from './messages';

type Page<Row> = Whole<Row[]> & { totalElement?: number };

/** Bonds or their payments. Without a first page there is nothing to see here: `leave` goes where the customer came from. */
export function useBondPages<Row>(request: (page: number) => ApiAction<Page<Row>>, leave: () => void) {
  const pages = usePages<Row, undefined, Page<Row> | null>(undefined, {
    // The bank counts from 1.
    request: (_, { page }) => request(page + 1),
    read: (answer, { held }) => {
      const items = answer?.data ?? [];
      return { items, isLast: !items.length || held + items.length >= (answer?.totalElement ?? 0) };
    },
    refusal: noIn,
    isNothing: ({ status }) => Number(status) === 404,
  });
  const { failure } = pages.list;
  const failed = useEffectEvent(() => failure && showErrorInvestment(failure, leave));
  useEffect(() => void failed(), [failure]);
  return pages;
}
