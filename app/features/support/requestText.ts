import { amountText } from '#/components/fields/AmountLabel';
import { REQUEST_TYPE } from './codes';

export const isDispute = ({ requestType }: { requestType?: string }) => requestType === REQUEST_TYPE.TRANSACTION;

/** Kind and item of a disputed transaction. */
export const topicOf = (subCategory?: string, item?: string) => [subCategory, item].filter(Boolean).join(' - ');

export const withoutSeconds = (time: string) => time.replace(/(\d\d:\d\d):\d\d$/, '$1');

type Amount = { transactionAmount?: number | string | null; currencyCode?: string | null };

export const amountOf = ({ transactionAmount, currencyCode }: Amount) =>
  transactionAmount === undefined || transactionAmount === null
    ? undefined
    : amountText(transactionAmount, currencyCode || 'VND');
