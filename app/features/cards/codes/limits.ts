/*
 * Ties the uses of a card to the codes that switch them and to the texts that present them.
 * switchCodes builds a pair of codes for an event, mappingEventLimit files the pairs by use and
 * side, and EVENT_CODE reuses the pairs without INT in their key. A row of METHODS holds no codes
 * itself: its domestic and abroad keys lead into mappingEventLimit.
 */
import type { TextKey } from '#/core/translator';

/** What a card can be used for. */
export const methodkey = {
  PAYMENT_ONLINE: 'PAYMENT_ONLINE',
  WITHDRAW_ATM: 'WITHDRAW_ATM',
  POS: 'POS',
  CONTACT_LESS: 'CONTACT_LESS',
} as const;
export type Method = keyof typeof methodkey;

/**
 * switchCodes('EP') gives { OFF: 'OFF_EP', ON: 'ON_EP' }, so both codes of a pair come from one
 * event name and cannot drift apart.
 */
const switchCodes = (event: string) => ({ OFF: `OFF_${event}`, ON: `ON_${event}` });
/** How the bank tells these uses apart, at home and abroad, and by which codes each is switched. */
export const mappingEventLimit = {
  ATM_INT: switchCodes('ATM_TXT_INT'),
  ATM_VNM: switchCodes('ATM_TXT'),
  ECOM: switchCodes('EP'),
  POS_INT: switchCodes('POS_TXT_INT'),
  POS_VNM: switchCodes('POS_TXT'),
  CONTACTLESS_INT: switchCodes('CTL_TXT_INT'),
  CONTACTLESS_VNM: switchCodes('CTL_TXT'),
};
/** The older card service knows no sides abroad. */
export const EVENT_CODE: Record<Method, Record<'ON' | 'OFF', string>> = {
  WITHDRAW_ATM: mappingEventLimit.ATM_VNM,
  PAYMENT_ONLINE: mappingEventLimit.ECOM,
  POS: mappingEventLimit.POS_VNM,
  CONTACT_LESS: mappingEventLimit.CONTACTLESS_VNM,
};
export type TransactionType = keyof typeof mappingEventLimit;

export const CLASSIFIER_STATUS = { CHUA_NHAN_DIEN: 'CHUA_NHAN_DIEN', DA_NHAN_DIEN: 'DA_NHAN_DIEN' } as const;

/**
 * The key is checked against mappingEventLimit, so a side without codes does not compile.
 */
type ScopeRow = { key: TransactionType; label: TextKey };
/**
 * A use without a second pair leaves abroad out, as PAYMENT_ONLINE does with ECOM under domestic,
 * so a reader must allow for undefined.
 */
export type MethodRow = {
  key: Method;
  label: TextKey;
  subTitle: TextKey;
  domestic: ScopeRow;
  abroad?: ScopeRow;
  /** Explained with a picture. */
  help?: { picture: 'image_pos' | 'image_contactless'; text: TextKey };
};

/**
 * EVENT_CODE must have an entry for every Method, but this list compiles with one left out: a new
 * Method needs its row added by hand.
 */
export const METHODS: readonly MethodRow[] = [
  {
    key: 'PAYMENT_ONLINE',
    label: 'account.card_payment.payment_online',
    subTitle: 'account.card_payment.sub_payment_online',
    domestic: { key: 'ECOM', label: 'account.card_payment.payment_online' },
  },
  {
    key: 'WITHDRAW_ATM',
    label: 'account.card_payment.withdraw',
    subTitle: 'account.card_payment.sub_withdraw',
    domestic: { key: 'ATM_VNM', label: 'account.card_payment.with_draw_domestic_atm' },
    abroad: { key: 'ATM_INT', label: 'account.card_payment.with_draw_abroad_atm' },
  },
  {
    key: 'POS',
    label: 'account.card_payment.payment_with_pos_device_new',
    subTitle: 'account.card_payment.sub_payment_with_pos_device_new',
    domestic: { key: 'POS_VNM', label: 'account.card_payment.swipping_card_at_domestic_pos' },
    abroad: { key: 'POS_INT', label: 'account.card_payment.swipping_card_at_abroad_pos' },
    help: { picture: 'image_pos', text: 'account.card_payment.modal_pos_content_new' },
  },
  {
    key: 'CONTACT_LESS',
    label: 'account.card_payment.payment_contactless_new',
    subTitle: 'account.card_payment.sub_payment_contactless_new',
    domestic: { key: 'CONTACTLESS_VNM', label: 'account.card_payment.tap_card_at_domestic_pos' },
    abroad: { key: 'CONTACTLESS_INT', label: 'account.card_payment.tap_card_at_abroad_pos' },
    help: { picture: 'image_contactless', text: 'account.card_payment.modal_contactless_content_new' },
  },
];
