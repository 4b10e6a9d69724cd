import type { Whole } from '#/core/answers';
import type { AnyAction, ApiMeta } from '#/core/api/types';
import { resourceHttp } from '#/core/house';
import { Translator } from '#/core/translator';
import type { Terms } from './records';

export const firstTerms = ({ payload }: AnyAction) => (payload as Whole<Terms> | null)?.data?.termContents?.[0] ?? {};

export const inLanguage = (english: string) => (Translator.locale === 'en' ? english : 'vi_VN');

/** The place of a consent in the path of the request that gives it. */
export const consentAt = (termMappingId: string | number = 0): Partial<ApiMeta> => ({
  uri: `${resourceHttp.tncConfirm.uri}/${encodeURIComponent(termMappingId)}`,
});
