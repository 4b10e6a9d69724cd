import { amountText } from '#/components/fields/AmountLabel';
import { t } from '#/core/translator';
import type {
  BondBalanceItem,
  BondCashFollowItem,
  BondCashFollowSummary,
  BondOrderParty,
  BondPaymentOrder,
} from './state';

export type Fact = { label: string; content: string };

/** Everything that is held, whole dong only. */
export const totalOf = (bonds: readonly BondBalanceItem[]) =>
  bonds.reduce((sum, { SUM_VALUES }) => sum + (Number.parseInt(SUM_VALUES, 10) || 0), 0);

/** The same without contracts whose owner's code is still empty. */
export const ownedTotalOf = (bonds: readonly BondBalanceItem[]) =>
  totalOf(bonds.filter(({ CODEOWN }) => CODEOWN !== ''));

/** The bank writes rates with and without their sign; an absent one is nothing. */
export const percentOf = (rate?: number | string | null) =>
  rate === undefined || rate === null || rate === '' ? '' : String(rate).replace(/%?$/, '%');

const amount = (value?: number | string | null, ccy = 'VND') => (Number(value) ? amountText(value, ccy) : '');

/** What is paid out when the holding ends; where the bank does not say, at least the interest. */
export const atTheEnd = ({ realProAmount, totalInterest }: BondCashFollowSummary) =>
  Number(realProAmount) || (totalInterest ?? realProAmount);

export function profitOf(summary?: BondCashFollowSummary | null): Fact[] {
  const shown = (value?: number | null) => (summary ? amountText(value, summary.ccy) : '');
  return [
    { label: t('bond.profit'), content: shown(summary?.totalInterest) },
    { label: t('bond.whole'), content: shown(summary?.totalAmount) },
    { label: t('bond.at_end'), content: shown(summary && atTheEnd(summary)) },
  ];
}

export const paymentFacts = (flow: BondCashFollowItem, ccy?: string): Fact[] => [
  { label: t('bond.flow_type'), content: flow.flowType ?? '' },
  { label: t('investmentBond.firstDay'), content: flow.issueDate ?? '' },
  { label: t('investmentBond.lastDay'), content: flow.realSettleDate ?? '' },
  { label: t('bond.rate'), content: percentOf(flow.realRate) },
  { label: t('investmentBond.numOfDay'), content: String(flow.dayOfPrid || '') },
  { label: t('bond.tax_rate'), content: percentOf(Number(flow.taxRate) ? flow.taxRate : '') },
  { label: t('investmentBond.amountBeforeTax'), content: amount(flow.amountValue1Bond, ccy) },
  { label: t('investmentBond.amountAfterTax'), content: amount(flow.amountValue1BondAfterTax, ccy) },
];

/** Why an order cannot be paid yet, in the bank's words; nothing when it can. */
export function whyNot(order: BondPaymentOrder): string | undefined {
  if (order.isAccountingIsAProcess) return order.messageAccountingIsAProcess ?? '';
  const unchecked = [order.customerInfo, order.refcustomerInfo].find((party) => !party?.passVerifyAccountInfo);
  return unchecked && (unchecked.messagePassVerifyAccountInfo ?? '');
}

/** The seller's fee is the buyer's business only where the buyer pays none. */
export function chargesOf({ buyFee, sellFee, sellTaxOTC }: BondPaymentOrder): Fact[] {
  const sold = Number(buyFee?.soTien) ? undefined : sellFee;
  return [
    [t('bond.buying_fee'), buyFee?.soTien],
    [t('bond.buying_fee_tax'), buyFee?.vat],
    [t('bond.selling_fee'), sold?.soTien],
    [t('bond.selling_fee_tax'), sold?.vat],
    [t('bond.income_tax'), sellTaxOTC?.soTien],
  ].map(([label = '', value]) => ({ label, content: amount(value) }));
}

export const partyText = (party?: BondOrderParty) =>
  [party?.accountInString, party?.fullName].filter(Boolean).join(' - ');
