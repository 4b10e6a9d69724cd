import type { ActionItem } from '#/components/buttons/ActionCarousel';
import { t } from '#/core/translator';
import type { CardItem } from '#/features/accounts/state/records';
import type { CreditItem } from './card';
import { Action, type CardAction } from './codes/cardDetail';

export type CardMenu = ActionItem & { type: CardAction };

/** What can be done with a card. A debit card owes nothing. */
export function getCardMenus({ dataCredit, creditItem }: { dataCredit: readonly CardItem[]; creditItem: CreditItem }) {
  const disable =
    dataCredit.find(({ contractNumber }) => contractNumber === creditItem.contractNumber)?.cardType === 'D';
  return {
    detail: { title: t('account.card_payment.detail'), icon: 'account_chitiet', type: Action.DETAIL },
    history: { title: t('account.card_payment.history'), icon: 'account_lichsu', type: Action.HISTORY },
    payment: { title: t('account.card_payment.payment'), icon: 'account_thanhtoan2', type: Action.PAY, disable },
    loyalty: { title: t('account.card_payment.Loyalty'), icon: 'account_hoantien', type: Action.LOYALTY, disable },
    exchangeGift: {
      title: t('account.card_payment.change_gift'),
      icon: 'account_doiqua',
      type: Action.CHANGE_GIFT,
      disable,
    },
    viewCard: { title: t('view_card.info_card'), icon: 'icon-show', type: Action.VIEW_CARD },
    setup: { title: t('account.card_payment.setting_card'), icon: 'icon-setting', type: Action.SETTING_CARD },
    pin: { title: t('view_account_card.create_card_pin'), icon: 'doipinthe', type: Action.PIN_CHANGE },
    cashBackElite: { title: t('account.card_payment.Loyalty'), icon: 'account_hoantien', type: Action.WEMC_HISTORY },
    privilege: { title: t('account.card_payment.privilege'), icon: 'account_doiqua', type: Action.WEMC_PRIVILEGE },
  } as const satisfies Record<string, CardMenu>;
}
