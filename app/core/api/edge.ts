import { Config } from '#/core/config';
import { HEAP_DATA, storeService } from '#/core/storage/storeService';
import { endSession } from './failures';
import { type ApiRejection, call } from './transports';
import type { ApiMeta, ApiResponseEnvelope, Body } from './types';

type Options = { method?: ApiMeta['method']; body?: Body };

/** Asks the gateway beside the store. An ended session is told as for any other request, and gives nothing. */
export async function asyncFetchEdge<Data = unknown>(path: string, { method = 'GET', body }: Options = {}) {
  const token = await storeService.getTokenNo();
  try {
    return (await call('fetchEdge', Config.API_URL_EDGE + path, method, { body })) as ApiResponseEnvelope & {
      data?: Data;
    };
  } catch (error) {
    const failure = error as ApiRejection;
    if (failure.status !== '401') throw failure;
    // The end of an earlier session is no news to a customer who has signed in again.
    if (token === HEAP_DATA.tokenNo) endSession(failure);
  }
}
