import type { ApiAction } from '#/core/api/types';
import { resourceHttp } from '#/core/house';

export type CallBackWish = { fromTime: number; toTime: number; address: string; income: string };

export const applyCardOperations = {
  /** Asks the bank to call about a credit card. */
  register: (body: CallBackWish): ApiAction => ({
    type: 'applycard/REGISTER',
    meta: { ...resourceHttp.applyCard, body },
  }),
};
