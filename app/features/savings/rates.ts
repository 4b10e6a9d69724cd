import type { SavingOpenPrepare } from './state/records';

/** The bank names term and rate in one text. */
export const termAndRate = ({ lblProductName }: SavingOpenPrepare) => {
  const [term = '', rate = ''] = (lblProductName ?? '').split('-').map((part) => part.trim());
  return { term, rate };
};
