import { rateText } from '#/core/utils/figures';
import type { SavingOpenPrepare } from './state/records';

/** Percent a year; what the bank has not stated is not nothing. */
export const perYear = (rate?: number | string | null) => (rate == null ? '-' : rateText(rate));

/** The bank names term and rate in one text. */
export const termAndRate = ({ lblProductName }: SavingOpenPrepare) => {
  const [term = '', rate = ''] = (lblProductName ?? '').split('-').map((part) => part.trim());
  return { term, rate };
};
