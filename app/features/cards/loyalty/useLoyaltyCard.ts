import { t } from '#/core/translator';
import { HISTORY_TYPE, type HistoryType } from './codes';
import {
  convertMonthsToText,
  generateMonthYearArray,
  getDateForExchangePointType,
  getReportMonth,
  type Period,
} from './dates';
import { type GroupEntry, type History, loyaltyOperations, useLoyaltyStore } from './state';

export type Sought = Partial<Period> & { type: HistoryType };

/** The bank sends a list as it is or wrapped in a record. */
export const entriesOf = <Entry>(history: History | null) =>
  ((Array.isArray(history) ? history : history?.loyalties) ?? []) as Entry[];

/** What a card's reward lists have in common: the answers held for it, and what they can be filtered by. */
export function useLoyaltyCard(cardId?: string) {
  const loyaltyCardSuccess = useLoyaltyStore((held) => held.loyaltyCardSuccess);
  const history = useLoyaltyStore((held) => held.cardGroupHistoryData);
  return {
    loyaltyCardSuccess: loyaltyCardSuccess?.msgData ?? [],
    cardGroupHistoryData: entriesOf<GroupEntry>(history),
    onConfirmCardLoyalty: (cardGroup?: string) => loyaltyOperations.setCardGroupLoyalty({ cardId, cardGroup }),
    handleGetCardGroupHistory: (sought: Sought) => loyaltyOperations.cardGroupHistoryLoyalty({ cardId, ...sought }),
    getOptionFilter: () => ({
      monthOptions: convertMonthsToText(generateMonthYearArray(getReportMonth())).reverse(),
      categoryOptions: [
        { value: HISTORY_TYPE.POINT, label: t('loyalty.activity_save_point') },
        { value: HISTORY_TYPE.CASH_BACK, label: t('loyalty.activity_exchange_point') },
      ],
      onYearAgo: getDateForExchangePointType(),
    }),
  };
}
