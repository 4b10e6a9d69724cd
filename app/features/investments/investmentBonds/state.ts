import type { Whole } from '#/core/answers';
import { type RequestId, resourceHttp } from '#/core/house';
import { answer, slice } from '#/core/slice';
import { Utils } from '#/core/utils';
import type { Terms } from '../records';
import { inLanguage } from '../terms';

/** Where a purchase stands. Everything but WAITING is done. */
export const INVESTMENT_STATUS = { SUCCESS: '01', WAITING: '02' } as const;
/** Everything but INTEREST pays the money itself back. */
export const CASH_FLOW_TYPE = { PRINCIPAL: 'PRINCIPAL', INTEREST: 'INTEREST' } as const;

export type InvestmentBondAsset = {
  ownCode?: string;
  costValue?: number;
  status?: string;
  symbol?: string;
  tsSeAcctId?: string;
};
export type BondAssetPage = Whole<InvestmentBondAsset[]> & { totalElement?: number; sumValues?: number };
export type InvestmentBondDetail = {
  costValue?: number;
  status?: string;
  totalQTTY?: number;
  totalMonth?: number;
  ptype?: string;
  buyDate?: string;
  proExpDate?: string;
  interestRate?: number;
  totalInterest?: number;
  totalAmount?: number;
  realProAmount?: number;
};
export type BondCashFlowRow = {
  flowType?: string;
  amountValue1Bond?: number;
  realSettleDate?: string;
  issueDate?: string;
};
export type BondCashFlowPage = Whole<BondCashFlowRow[]> & { totalElement?: number };
export type BondCashFlowDetail = {
  issueDate?: string;
  expireDate?: string;
  realRate?: number;
  dayOfPrid?: number;
  taxRate?: number;
  amountValue1Bond?: number;
  amountValue1BondAfterTax?: number;
};

const PAGE = 20;

const FIELDS = [
  ...(['getBondAssetSuccess', 'getBondAssetFailed', 'bondDetailSuccess', 'bondDetailFailed'] as const),
  ...(['historyCashFlowSuccess', 'historyCashFlowFailed', 'cashFlowDetailSuccess', 'cashFlowDetailFailed'] as const),
  ...(['categorySuccess', 'categoryFailed', 'tncSuccess', 'tncFailed'] as const),
] as const;
type Field = (typeof FIELDS)[number];
export type InvestmentBondState = Record<Exclude<Field, 'getBondAssetSuccess'>, unknown> & {
  getBondAssetSuccess: BondAssetPage | null;
};
const initial = Object.fromEntries(FIELDS.map((field) => [field, null])) as InvestmentBondState;

const flags = { usingEdge: true, method: 'POST', isGetFullResponse: true } as const;
const asked = (type: string, request: RequestId, keeps: Field, fails: Field, hideError = true) => ({
  type,
  request,
  flags: { ...flags, hideError },
  keeps,
  fails,
});

// These types stand alone in the store, without the slice's name in front.
export const investmentBond = slice('', initial, {
  // Of a list that is seen already, nobody but the pipeline says why there is no newer one.
  getBondAsset: {
    ...asked('GET_BOND_ASSET', 'getBondAsset', 'getBondAssetSuccess', 'getBondAssetFailed', false),
    gives: answer<BondAssetPage>(),
  },
  getBondDetail: {
    ...asked('GET_BOND_DETAIL', 'getBondDetail', 'bondDetailSuccess', 'bondDetailFailed'),
    gives: answer<Whole<InvestmentBondDetail[]>>(),
  },
  getCashFlowHistory: {
    ...asked('GET_CASH_HISTORY', 'getCashHistory', 'historyCashFlowSuccess', 'historyCashFlowFailed', false),
    gives: answer<BondCashFlowPage>(),
  },
  getCashFlowHistoryDetail: {
    ...asked('GET_CASH_HISTORY_DETAIL', 'getCashHistoryDetail', 'cashFlowDetailSuccess', 'cashFlowDetailFailed'),
    gives: answer<Whole<BondCashFlowDetail[]>>(),
  },
  getCategoryTnc: asked('GET_CATEGORY', 'getCategoryTnc', 'categorySuccess', 'categoryFailed'),
  getTncInvestmentBond: {
    ...asked('GET_TNC', 'getTncInvestment', 'tncSuccess', 'tncFailed'),
    gives: answer<Whole<Terms>>(),
  },
  resetListBond: { type: 'RESET_LIST_BOND', clears: ['getBondAssetSuccess', 'getBondAssetFailed'] },
  resetBondDetail: { type: 'RESET_BOND_DETAIL', clears: ['bondDetailSuccess', 'bondDetailFailed'] },
  resetHistoryCash: { type: 'RESET_CASH_HISTORY', clears: ['historyCashFlowSuccess', 'historyCashFlowFailed'] },
  resetHistoryCashDetail: {
    type: 'RESET_CASH_HISTORY_DETAIL',
    clears: ['cashFlowDetailSuccess', 'cashFlowDetailFailed'],
  },
  resetTnc: { type: 'RESET_TNC', clears: ['categorySuccess', 'categoryFailed', 'tncSuccess', 'tncFailed'] },
});

const { operations } = investmentBond;

/** The bonds of one contract. */
type Contract = { symbol?: string; seAcctId?: string };

export const investmentBondOperations = {
  ...operations,
  getBondAsset: (page: number) => operations.getBondAsset({ page, pageSize: PAGE }),
  getBondDetail: (contract: Contract) => operations.getBondDetail({ ...contract, lang: inLanguage('en_US') }),
  getCashFlowHistory: (contract: Contract, page: number) =>
    operations.getCashFlowHistory({ ...contract, page, pageSize: PAGE }),
  getCashFlowHistoryDetail: (contract: Contract, { issueDate, realSettleDate, flowType }: BondCashFlowRow) =>
    operations.getCashFlowHistoryDetail({
      ...contract,
      issueDate: Utils.toStringServerDate(issueDate),
      realSettleDate: Utils.toStringServerDate(realSettleDate),
      flowtype: flowType,
    }),
  getCategoryTnc: (category: string) =>
    operations.getCategoryTnc(undefined, {
      method: 'GET',
      uri: `${resourceHttp.getCategoryTnc.uri}/${encodeURIComponent(category)}`,
    }),
  getTncInvestmentBond: () =>
    operations.getTncInvestmentBond({ termCodes: ['BONDS_DOD'], language: inLanguage('en_EN') }),
};
