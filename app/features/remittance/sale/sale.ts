import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { group } from '#/core/utils/amounts';
import { converted, isShort } from '../order/money';
import type { PayingAccount } from '../records';

export type FxAccountItem = PayingAccount & { status?: string };
export type FxRateEntry = { pair?: string; giaQzbMua: number };
export type FxFundsItem = { fundsCode: string; fundsName: string };
export type FxInitData = {
  fromAccounts?: FxAccountItem[];
  toAccounts?: FxAccountItem[];
  rate?: FxRateEntry[];
  listFunds?: FxFundsItem[];
};

export type FxExchangeBody = {
  fromAccount: string;
  toAccount: string;
  amount: string;
  amountConverted: string;
  rate: number;
  description: string;
  tranDate: string;
  branchNo: string;
  saleCode: string | null;
  otherFunds: string;
  fundsCode: string;
  funds: string;
};

/** A sale on its way from the form to the bank. */
export type FxFlowParams = {
  body: FxExchangeBody;
  selectedAcc: FxAccountItem;
  selectedToAccount: FxAccountItem;
};

export type FxPrepareResult = {
  securityType?: string;
  tokenTransaction?: string;
  qrString?: string;
  sessionId?: string;
};

/** By this name the bank lists what the customer has to put in words. */
export const OTHER_FUNDS = 'Nguồn khác';

export const fundsText = (name: string) => (name === OTHER_FUNDS ? t('ttr.other_funds') : name);

export const accountName = ({ accountInString, alias }: FxAccountItem) =>
  [accountInString, alias].filter(Boolean).join(' - ');

/** What the bank pays for one unit of the account's currency, in the currency of the other account. */
export const rateFor = (rates?: readonly FxRateEntry[], from?: FxAccountItem, to?: FxAccountItem) =>
  from && to && rates?.find(({ pair }) => pair?.includes(`${from.currencyCode}/${to.currencyCode}`))?.giaQzbMua;

/** Why an amount cannot be sold, while it is being typed. */
export function refusalOf(amount: string, from: FxAccountItem): TextKey | undefined {
  if (amount.startsWith('.')) return 'ttr.valid_input_amount';
  return isShort(Number(amount), from) ? 'ttr.valid_amount_balance' : undefined;
}

export const dongFor = (amount: string, exchangeRate: number) =>
  converted(amount, { exchangeRate }, { acctNo: '', currencyCode: 'VND' });

/** "12." is 12. */
export const wholeAmount = (typed: string) => typed.replace(/\.$/, '');

/** What the customer's statement says of a sale, until they write something else. */
export function saleContent(amount: string, { currencyCode = '' }: FxAccountItem, rate: number) {
  const sold = `${t('ttr.sell')} ${group(wholeAmount(amount))} ${currencyCode} ${t('ttr.to')} VND`;
  return `${sold}, ${t('ttr.exchanged_rate').toLowerCase()} ${Utils.displayAmount(rate)}`;
}

/** The same sale at another rate. Words of the customer's own stay. */
export function atRate(flow: FxFlowParams, rate: number): FxFlowParams {
  const { body, selectedAcc } = flow;
  const written = (at: number) => Utils.clean_vietnamese(saleContent(body.amount, selectedAcc, at));
  const description = body.description === written(body.rate) ? written(rate) : body.description;
  return { ...flow, body: { ...body, rate, description, amountConverted: String(dongFor(body.amount, rate)) } };
}

/** The rate that the bank has moved to since the customer saw the other one; 0 where both are the same. */
export function movedRate(data: unknown): number | undefined {
  const { oldRate, newRate } = (data ?? {}) as { oldRate?: number | string; newRate?: number | string };
  if (!Number(oldRate) || !Number(newRate)) return undefined;
  return Number(oldRate) === Number(newRate) ? 0 : Number(newRate);
}
