import type { Failure } from '#/core/api/types';
import { EDGE, type Kept, type Rows } from './kit';
import type { CardLimits } from './records';

export type CardLimitsState = {
  cardLimitStatus?: Kept<CardLimits>;
  errorInitCardStatus?: Kept<Failure>;
  settingLimitInCard?: Kept<{ status?: number | string; [more: string]: unknown }>;
  setupLimitCompleted?: Kept<boolean>;
  setupLimitError?: Kept<Failure>;
  /** The limit screen has to load the limits again. */
  isTriggerGetLimit: boolean;
  loading: boolean;
  loadingCard: boolean;
};

/** What a card may be used for, and how much of it. */
export const cardLimits = {
  initial: { isTriggerGetLimit: false, loading: false, loadingCard: false } as CardLimitsState,
  rows: {
    getCardLimitStatus: {
      type: 'CARD_LIMIT_STATUS',
      request: 'cardLimitStatus',
      flags: EDGE,
      busy: 'loadingCard',
      keeps: 'cardLimitStatus',
      fails: 'errorInitCardStatus',
    },
    // Same type as the row above, which says what becomes of the answer.
    getCardLimitCard: { type: 'CARD_LIMIT_STATUS', request: 'initProcessCardEvent', flags: EDGE },
    updateSettingLimitInCard: {
      type: 'SETTING_LIMMIT_IN_CARD',
      request: 'settingLimitInCard',
      flags: EDGE,
      busy: 'loading',
      keeps: (_, { payload }) => ({
        settingLimitInCard: payload as CardLimitsState['settingLimitInCard'],
        setupLimitCompleted: true,
      }),
      fails: 'setupLimitError',
    },
    updateSettingLimitInCardV2: {
      type: 'SETTING_LIMMIT_IN_CARD',
      request: 'completeProcessCardEventV2',
      flags: EDGE,
    },
    resetSettingLimitInCard: {
      type: 'RESET_SETTING_LIMMIT_IN_CARD',
      clears: ['settingLimitInCard', 'setupLimitCompleted', 'setupLimitError'],
    },
    setTriggerLimit: { type: 'TRIGGER_GET_LIMIT', takes: 'isTriggerGetLimit' },
    resetCardLimitStatus: { type: 'RESET_CARD_LIMIT_STATUS', clears: ['cardLimitStatus', 'errorInitCardStatus'] },
  } as const satisfies Rows<CardLimitsState>,
};
