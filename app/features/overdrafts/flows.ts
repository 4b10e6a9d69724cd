import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import type { Flow } from './order';
import { overdraftOnlileOperations, overdraftOperations } from './state/unsecured';

/** In what the two products without security differ on their way from the form to the result. */
export const FLOWS = {
  online: {
    operations: overdraftOnlileOperations,
    title: 'overdraft.title_od_online',
    conditions: 'overdraft.title_condition_vi',
    conditionsSubTitle: 'overdraft.sub_title_od_online',
    condition: 'OverDraftOnlineCondition',
    verify: 'OverDraftOnlineVerify',
    success: 'OverDraftOnlineSuccess',
  },
  staff: {
    operations: overdraftOperations,
    title: 'overdraft.title',
    conditions: 'overdraft.title_condition',
    conditionsSubTitle: 'overdraft.sub_title',
    condition: 'OverDraftCondition',
    verify: 'OverDraftVerify',
    success: 'OverDraftSuccess',
  },
} as const;

export const useOffer = (flow: Flow) =>
  useSelector(({ overdraftonline, overdraftstaff }) =>
    flow === 'online' ? overdraftonline.initData : overdraftstaff.initData,
  );

/** Of a fraction, and of percent; nothing while the bank has not stated it. */
export const perYear = (rate?: number) =>
  rate === undefined ? undefined : `${Number((rate * 100).toFixed(2))}%/${t('overdraft.year')}`;
export const percentPerYear = (rate?: number | string) =>
  rate === undefined ? undefined : `${rate}${t('overdraft.fromOnlineSaving.percentYear')}`;
