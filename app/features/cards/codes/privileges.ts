/** What the bank tells of a premium card's privileges, and where each stands in the menu. */
export const PRIVILEGE_KINDS = {
  concourse: {
    privilegeType: 'WAITING_ROOM',
    picture: 'concourse',
    menu: 'account.card_payment.world_elite_card.concourse',
    title: 'account.card_payment.world_elite_card.concourse',
  },
  fee: {
    privilegeType: 'FEE_FOREIGN',
    picture: 'foreignCurrencyChange',
    menu: 'account.card_payment.world_elite_card.foreign_currency_charges',
    title: 'account.card_payment.world_elite_card.foreign_currency_charges',
  },
  other: {
    privilegeType: 'WAITING_ROOM',
    picture: 'morePrivilege',
    menu: 'account.card_payment.world_elite_card.more_privilege',
    title: 'account.card_payment.world_elite_card.other',
  },
} as const;
/**
 * The key tells the kinds apart, not privilegeType: concourse and other both carry 'WAITING_ROOM',
 * so a kind cannot be found back from that field.
 */
export type PrivilegeKind = keyof typeof PRIVILEGE_KINDS;

export const LOUNGE = 'LOUNGE_MC_CT';
/**
 * LOUNGE is not among these, so a test against this list leaves it out; code that wants both has
 * to name both.
 */
export const OTHER_PRIVILEGES = ['GOLF', 'TRAVEL_INSURANCE', 'ROAMING', 'FINE_DINING', 'RESORT'];
