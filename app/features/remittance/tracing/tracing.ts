/*
 * Translates the codes of a tracing request into what a customer reads: the reason for asking, the
 * fee and the progress. Progress comes from two tables, and the fee status is looked up before the
 * request's own status. The results are text keys, not finished texts, so callers still have to
 * translate them. Codes that the tables don't list give undefined.
 */
import { amountText } from '#/components/fields/AmountLabel';
import type { StatusKind } from '#/components/lists/StatusTag';
import type { TextKey } from '#/core/translator';
import { CHECKING_CODE, REASON_ORDER, TRANSFER_STATUS, TTR_CHECKING_STATUS } from '../codes';
import { feeShown } from '../order/money';
import type { Fee, TracingRequestItem } from '../records';

/** Why the customer asks about an order. Only changing an order costs something. */
export type CheckingOption = { key: number; title: TextKey; code: string };
/**
 * The key is what hasFee compares, while the code is what reasonAt matches against a request's
 * purpose code.
 */
export const REASONS: readonly CheckingOption[] = [
  { key: REASON_ORDER.CHECK_ORDER, title: 'ttr.check_transfer_status', code: CHECKING_CODE.CHECKING_STATUS },
  { key: REASON_ORDER.CHANGE_INFO, title: 'ttr.change_order_info', code: CHECKING_CODE.CHANGE_ORDER_INFO },
  { key: REASON_ORDER.OTHER, title: 'ttr.other', code: CHECKING_CODE.OTHER },
];
export const hasFee = ({ key }: CheckingOption) => key === REASON_ORDER.CHANGE_INFO;
/**
 * Gives undefined for an absent or unlisted code, so callers need an answer for a reason without a
 * title.
 */
export const reasonAt = (purposeCode?: string) => REASONS.find(({ code }) => code === purposeCode)?.title;

/**
 * The default lets an undefined fee through, with both its fields undefined. The currency is used
 * twice: feeShown needs it for the sum, and amountText for the finished text.
 */
export const feeText = ({ sumDisplay, currencyDisplay }: Fee = {}) =>
  amountText(feeShown(sumDisplay, currencyDisplay), currencyDisplay);

/** What a list says of a request, and what its own page is called. */
type Progress = { kind: StatusKind; text: TextKey; title: TextKey };

const { PROCESSING1, PROCESSING2, PROCESSING3, CLOSED, NEED_RESPONSE, COMPLETE } = TTR_CHECKING_STATUS;
/**
 * One object stands for all three processing states. isInProgress compares by identity, so an
 * equal copy in BY_STATUS would no longer count as in progress.
 */
const UNDER_WAY: Progress = { kind: 'running', text: 'ttr.processing', title: 'ttr.request_check_processing' };

/**
 * A match here hides whatever BY_STATUS says. A new entry also changes isInProgress, which counts
 * every key of this table, the error included.
 */
const BY_FEE: Partial<Record<string, Progress>> = {
  [TRANSFER_STATUS.PROCESSING]: { kind: 'running', text: 'ttr.receiving', title: 'ttr.checking_receiving' },
  [TRANSFER_STATUS.ERROR]: { kind: 'refused', text: 'ttr.error', title: 'ttr.checking_error' },
};
const BY_STATUS: Partial<Record<string, Progress>> = {
  [PROCESSING1]: UNDER_WAY,
  [PROCESSING2]: UNDER_WAY,
  [PROCESSING3]: UNDER_WAY,
  [CLOSED]: { kind: 'done', text: 'ttr.closed', title: 'ttr.checking_closed' },
  [NEED_RESPONSE]: { kind: 'news', text: 'ttr.need_response', title: 'ttr.qzb_require_check' },
  [COMPLETE]: { kind: 'done', text: 'ttr.complete', title: 'ttr.request_check_complete' },
};

/**
 * Just the two fields that the lookups read, so a whole request item fits as well as a small
 * object.
 */
type State = Pick<TracingRequestItem, 'status' | 'transactionFeeStatus'>;

/** Before its fee has come, nobody works on a request. */
export const progressOf = ({ status = '', transactionFeeStatus = '' }: State) =>
  BY_FEE[transactionFeeStatus] ?? BY_STATUS[status];

/**
 * With a fee status of PROCESSING the request is in progress even if its own status is COMPLETE.
 * With a fee status outside BY_FEE the own status decides: PROCESSING2 gives true, CLOSED gives
 * false.
 */
export const isInProgress = ({ status = '', transactionFeeStatus = '' }: State) =>
  transactionFeeStatus in BY_FEE || BY_STATUS[status] === UNDER_WAY;
