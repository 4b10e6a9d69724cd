import dayjs from 'dayjs';
import type { ApiAction, ApiMeta, Body } from '#/core/api/types';
import { slice } from '#/core/slice';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import { type BalancesState, balances } from './balances';
import { type CardServicesState, cardServices } from './cardServices';
import { type CardsState, cards } from './cards';
import { type InvestigationsState, investigations } from './investigations';
import { type OpeningsState, openings } from './openings';
import type { CardLimitStatus } from './records';

/** One slice, in a file for each topic. */
export type AccountState = BalancesState & InvestigationsState & CardsState & CardServicesState & OpeningsState;

const initial: AccountState = {
  ...balances.initial,
  ...investigations.initial,
  ...cards.initial,
  ...cardServices.initial,
  ...openings.initial,
};

export const account = slice('account', initial, {
  ...balances.rows,
  ...investigations.rows,
  ...cards.rows,
  ...cardServices.rows,
  ...openings.rows,
});

const { operations } = account;

/** Every account, whatever its state. The services read lists of quoted codes. */
const ALL_ACCOUNTS = { acctType: "'CA','LN','SA','PPC'", status: "'ACTV','DORM','MATU'" };

export type HistoryQuery = {
  acctNo: string;
  /** "N" within the bank, "Y" to other banks, "S" anything else; all when it is empty. */
  transType?: string;
  /** "YYYY-MM-DD". */
  fromDate?: string;
  toDate?: string;
  fromAmount?: number | string;
  toAmount?: number | string;
  page?: number;
  queryType?: number;
};

const historyBody = (query: HistoryQuery): Body => {
  const { acctNo, transType, fromDate, toDate, fromAmount = 0, toAmount, page = 1, queryType = -1 } = query;
  const body = { transType, fromDate, toDate, fromAmount: `${fromAmount}`, toAmount, acctNo, page, queryType };
  return Object.fromEntries(Object.entries(body).filter(([, value]) => value));
};

export type CardHistoryQuery = {
  contractNoEncode: string;
  cardId: string;
  toDate?: string;
  fromDate?: string;
  pageNo?: number;
};

/** The same day a month ago, or the last day of that month. */
const monthAgo = () => dayjs(bankNow()).subtract(1, 'month').format('YYYY-MM-DD');

export const accountOperations = {
  ...operations,
  getAcountList: () => operations.getAcountList(ALL_ACCOUNTS),
  getAcountListFirst: () => operations.getAcountListFirst(ALL_ACCOUNTS),
  getListCardNew: (body: { cifNo: string }) => operations.getListCardNew(body),
  getCaSaDetail: (accNo: string) => operations.getCaSaDetail({ accNo }),

  historyByAccount: (query: HistoryQuery) => operations.historyByAccount(historyBody(query)),
  onAdvancedSearch: (query: HistoryQuery) => operations.onAdvancedSearch(historyBody(query)),
  historyByLoanAccount: (acctNo: string, queryType: number) => operations.historyByAccount({ acctNo, queryType }),
  getCardHistory: ({ contractNoEncode, cardId, toDate, fromDate, pageNo = 1 }: CardHistoryQuery) =>
    operations.getCardHistory({
      toDate: toDate ?? Utils.toStringDate(bankNow()),
      fromDate: fromDate ?? monthAgo(),
      contractNoEncode,
      cardId,
      pageNo,
    }),

  onSubmitExchange(content: string, serviceType = 'CH', title = 'Tra soát giao dịch') {
    const form = new FormData();
    for (const [field, value] of Object.entries({ content, serviceType, title })) form.append(field, value);
    const { type, meta } = operations.onSubmitExchange();
    return { type, meta: { ...meta, type: 'form-data', body: form } } satisfies ApiAction;
  },

  /** The wallet's own flow tells of a failure itself. */
  activeCardApplePayFlow: (body: Body, { hideError = true }: Pick<ApiMeta, 'hideError'> = {}) =>
    operations.activeCardApplePayFlow(body, { hideError }),
  /** Shows a changed limit without asking the bank again. */
  updateSettingLimit: (limits: CardLimitStatus) => ({ type: 'account/CARD_LIMIT_STATUS_COMPLETED', payload: limits }),
  getContractBalance: (cardIdEncode: string) => operations.getContractBalance({ cardIdEncode }),
  getAmountStatus: (cardNumber: string) => operations.getAmountStatus({ cardNumber }),
  redeemGetUrl: (customerId: string, point: number, customerName: string) =>
    operations.redeemGetUrl({ customerId, point, customerName }),
};
