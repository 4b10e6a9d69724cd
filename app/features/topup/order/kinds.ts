import type { AppsflyerEvent } from '#/analytics/AppsflyerEventName';

type Row = {
  /** Where its sellers are listed, and under which number. */
  catalogue: 'servicesList' | 'serviceProvider';
  groupType: string;
  entered: AppsflyerEvent;
  /** Names in the bank's reports: of the kind, the form and the confirmation. */
  reported: string;
  form: string;
  confirmation: string;
};

/** What is topped up for one of the fixed amounts. */
export const KINDS = {
  mobile: {
    catalogue: 'servicesList',
    groupType: '0',
    entered: 'TOPUP_INPUT_MOBILE',
    reported: 'mobile',
    form: 'id_CardMobile',
    confirmation: 'id_BuyCardRechargeConfirm',
  },
  mobile_card: {
    catalogue: 'serviceProvider',
    groupType: '0',
    entered: 'TOPUP_INPUT_MOBILE_CARD',
    reported: 'mobille_card',
    form: 'id_BuyCardRecharge',
    confirmation: 'id_BuyCardConfirmScreen',
  },
  tuition: {
    catalogue: 'servicesList',
    groupType: '5',
    entered: 'TOPUP_INPUT_TUITION',
    reported: 'tuition',
    form: 'id_PayFee',
    confirmation: 'id_BuyGameCardConfirmScreen',
  },
  game: {
    catalogue: 'servicesList',
    groupType: '2',
    entered: 'TOPUP_INPUT_GAME',
    reported: 'game',
    form: 'id_GameTopupScreen',
    confirmation: 'id_BuyGameCardConfirmScreen',
  },
} as const satisfies Record<string, Row>;

export type Kind = keyof typeof KINDS;
