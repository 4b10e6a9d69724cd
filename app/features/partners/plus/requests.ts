import type { ApiAction, Body } from '#/core/api/types';
import { resourceHttp } from '#/core/house';

/** The answer says where the bank's lending app is found. */
export const getDravoAppLink = (body: Body): ApiAction<{ appURL?: string } | null> => ({
  type: 'opencard/GET_DRAVO_APP_LINK',
  meta: { ...resourceHttp.getDravoAppLink, body },
});

export type CallBackWish = { fromTime: number; toTime: number; address: string; income: string };

/** Asks the bank to call about a credit card. */
export const register = (body: CallBackWish): ApiAction => ({
  type: 'applycard/REGISTER',
  meta: { ...resourceHttp.applyCard, body },
});
