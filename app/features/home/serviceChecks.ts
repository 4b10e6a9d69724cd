import type { ApiAction } from '#/core/api/types';
import { resourceHttp } from '#/core/house';

/** Whether the account was opened from afar: such customers cannot send money abroad yet. */
export const ttrCheckEkyc = (): ApiAction<{ isEkyc?: boolean } | null> => ({
  type: 'ttr/CHECK_EKYC',
  meta: resourceHttp.ttrCheckEkyc,
});
