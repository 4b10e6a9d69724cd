import type { ApiAction } from '#/core/api/types';
import { resourceHttp } from '#/core/house';

export type Bond = { OWNCODE: string; CODEOWN?: string; SUM_VALUES: string };

/** The bank knows whose bonds are asked for. */
export const getBondBalance = (): ApiAction<{ dataObject?: Bond[] | null } | null> => ({
  type: 'bond/GET_BOND_BALANCE',
  meta: { ...resourceHttp.getBondBalance, body: { cifNo: '' } },
});
