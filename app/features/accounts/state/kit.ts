import type { AnyAction } from '#/core/api/types';
import type { Row } from '#/core/slice';

/** Absent until the bank has answered, and again after a reset. */
export type Kept<T> = T | null;

export type Rows<State> = Record<string, Row<State>>;

export const EDGE = { usingEdge: true } as const;
export const EDGE_GET = { usingEdge: true, method: 'GET' } as const;
export const EDGE_GET_PARAMS = { ...EDGE_GET, isParams: true } as const;
export const EDGE_PARAMS = { usingEdge: true, isParams: true } as const;

export const answerOf = <T>({ payload }: AnyAction) => (payload ?? {}) as Partial<T>;
