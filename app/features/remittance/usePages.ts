/*
 * Fits the bank's paged lists to the shared paging hook, using the number of rows already held as
 * the place where the next page begins.
 */
import type { ApiAction } from '#/core/api/types';
import { usePages as usePagesOf } from '#/core/pages';
import type { Page } from './records';

const ROWS = 20;

/** The bank's lists of orders and files, which say where a page begins. */
export const usePages = <Item extends object, Search = undefined>(
  first: Search,
  request: (place: { rows: number; first: number }, search: Search) => ApiAction<Page<object> | [] | null>,
) =>
  usePagesOf<Item, Search, Page<object> | [] | null>(first, {
    request: (search, { held }) => request({ rows: ROWS, first: held }, search),
    read: (answer, { held }) => {
      // Without a total, just an empty page ends the list. With a total of 45 and 40 held, 5 more
      // items end it.
      const { items, totalRows = Number.POSITIVE_INFINITY } = (answer ?? {}) as Page<Item>;
      return { items, isLast: !items?.length || held + items.length >= totalRows };
    },
  });
