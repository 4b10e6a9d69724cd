/** The day on which a statement month begins: the month before names it. */
export const periodDay = 21;

/** The kinds of a card's rewards. */
export const HISTORY_TYPE = { CASH_BACK: 'CASHBACK', POINT: 'POINT', CARD_GROUP: 'CARD_GROUP' } as const;
export type HistoryType = (typeof HISTORY_TYPE)[keyof typeof HISTORY_TYPE];

/** How far the choice of a category has come. */
export const VoucherStatus = { UnApproved: 0, Approving: 1, Approved: 2, Pendding: 3 } as const;

/** In the history of points: they were exchanged. Whatever else takes points away, they had run out. */
export const EXCHANGED = '36877';
