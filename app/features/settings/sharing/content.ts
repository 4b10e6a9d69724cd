import { t } from '#/core/translator';
import { type ShareNotiEntry, shareNotiSelector } from './state';

/** Digits, without separators; null without a bound. */
type Bound = string | null;
/** What of an account is shared. */
export type ShareContent = {
  inclCredit: boolean;
  inclDebit: boolean;
  creditMin: Bound;
  creditMax: Bound;
  debitMin: Bound;
  debitMax: Bound;
  tranHistoryShare: boolean;
};

export const NOTHING: ShareContent = {
  inclCredit: false,
  inclDebit: false,
  creditMin: null,
  creditMax: null,
  debitMin: null,
  debitMax: null,
  tranHistoryShare: false,
};

const bound = (amount?: number | null): Bound => (amount === undefined || amount === null ? null : String(amount));

export const contentOf = (entry: ShareNotiEntry): ShareContent => ({
  inclCredit: Number(entry.creditShare) === 1,
  inclDebit: Number(entry.debitShare) === 1,
  creditMin: bound(entry.minCreditAmount),
  creditMax: bound(entry.maxCreditAmount),
  debitMin: bound(entry.minDebitAmount),
  debitMax: bound(entry.maxDebitAmount),
  tranHistoryShare: Number(entry.tranHistoryShare) === 1,
});

export const isSame = (one: ShareContent, other: ShareContent) =>
  Object.entries(one).every(([field, value]) => other[field as keyof ShareContent] === value);

const KINDS = {
  credit: { on: 'inclCredit', min: 'creditMin', max: 'creditMax' },
  debit: { on: 'inclDebit', min: 'debitMin', max: 'debitMax' },
} as const;
export type Kind = keyof typeof KINDS;

export const isOn = (content: ShareContent, kind: Kind) => content[KINDS[kind].on];
export const rangeOf = (content: ShareContent, kind: Kind) => {
  const { min, max } = KINDS[kind];
  return { min: content[min], max: content[max] };
};
export const withRange = (content: ShareContent, kind: Kind, min: Bound, max: Bound): ShareContent => ({
  ...content,
  [KINDS[kind].min]: min,
  [KINDS[kind].max]: max,
});
/** A kind that is turned off loses its range. */
export const turned = (content: ShareContent, kind: Kind): ShareContent => {
  const on = !isOn(content, kind);
  return { ...(on ? content : withRange(content, kind, null, null)), [KINDS[kind].on]: on };
};
export const rangeText = (content: ShareContent, kind: Kind) => {
  const { min, max } = rangeOf(content, kind);
  return min || max ? shareNotiSelector.getSelectTransText(min, max) : '';
};

export const lines = (...all: (string | false)[]) => all.filter(Boolean).join('\n');

/** Everything that is shared, a line each. */
export const sharedText = (content: ShareContent, { history = true, amounts = true } = {}) =>
  lines(
    content.inclCredit && lines(t('share_noti.credit_trans'), amounts && rangeText(content, 'credit')),
    content.inclDebit && lines(t('share_noti.debit_trans'), amounts && rangeText(content, 'debit')),
    history && content.tranHistoryShare && t('share_noti.share_history'),
  );

const yes = (value: boolean) => (value ? 'Y' : 'N');

/** As the sharing service takes it. */
export const contentFields = (content: ShareContent) => ({
  notificationShare: 'Y',
  tranHistoryShare: yes(content.tranHistoryShare),
  debitShare: yes(content.inclDebit),
  minDebitAmount: content.debitMin ?? '',
  maxDebitAmount: content.debitMax ?? '',
  creditShare: yes(content.inclCredit),
  minCreditAmount: content.creditMin ?? '',
  maxCreditAmount: content.creditMax ?? '',
});
