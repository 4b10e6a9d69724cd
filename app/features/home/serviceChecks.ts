import type { ApiAction, Envelope } from '#/core/api/types';
import { resourceHttp } from '#/core/house';

/** Whether the account was opened from afar: such customers cannot send money abroad yet. */
export const ttrCheckEkyc = (): ApiAction<{ isEkyc?: boolean } | null> => ({
  type: 'ttr/CHECK_EKYC',
  meta: resourceHttp.ttrCheckEkyc,
});

type Biometrics = { onboardingCollectionStatus?: string; certExpirationDays?: number | null };

/** Whether the sister bank would recognise the customer. */
export const getVoxaSTH = (): ApiAction<Envelope & { data?: Biometrics | null }> => ({
  type: 'voxa/GET_VOXA_STH',
  meta: {
    ...resourceHttp.newCustomerInformation,
    method: 'GET',
    usingEdge: true,
    isHalden: true,
    hideError: true,
    isGetFullResponse: true,
  },
});
