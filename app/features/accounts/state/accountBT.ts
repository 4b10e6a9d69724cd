import { answer, slice } from '#/core/slice';

export type AccountBTState = {
  /** Serial number of the number that is held for a newcomer. */
  tranSn: string;
  /** "Y" when the newcomer also wants a card. */
  openCard: string;
  /** Numbers are being looked for. */
  isLoading: boolean;
  /** The customer's answer to the personal-data consent ("1" accept, "0" skip, "2" default), until it is sent. */
  isConfirmDecree: string | null;
  /** The same answer, given during the first sign-in. */
  isConfirmDecreeLogin: string | null;
};

/** Introduces one kind of number. */
export type PerfectNumberIntro = { accountName: string; description: string };

export type PerfectNumberOffer = {
  accountNumber: string;
  /** List price in dong. */
  amount?: number;
  /** Discount in per cent. */
  rate?: number;
};

/** A package of services that comes with the account. */
export type PerfectNumberProduct = {
  productAccount: string;
  productName: string;
  /** Its points, joined by "+". */
  description?: string;
  urlProduct?: string | null;
};

export type PerfectNumberSearchResult = {
  /** A newcomer's offers stand one level deeper, in `Item`. */
  listAcctChoose?: PerfectNumberOffer[] | { Item?: PerfectNumberOffer[] } | null;
  listProduct?: PerfectNumberProduct[] | null;
  /** In per cent, with or without the sign. */
  vat?: string | number | null;
};

/** What the verification input needs, and what the completion sends back. */
export type PreparedNumber = {
  message?: string;
  data?: { securityType?: string; tokenTransaction?: string; sessionId?: string; qrString?: string };
};

const initial: AccountBTState = {
  tranSn: '',
  openCard: 'N',
  isLoading: false,
  isConfirmDecree: null,
  isConfirmDecreeLogin: null,
};

export const accountBT = slice(
  'accountPerfect',
  initial,
  {
    getListAccPerfect: {
      type: 'ACCOUNT_PERFECT_LIST',
      request: 'getListAccPerfect',
      gives: answer<{ branchNo?: string }[] | null>(),
    },
    getAccountBTInitInfo: {
      type: 'ACCOUNT_BT_INIT_INFO',
      request: 'getAccountBTInitInfo',
      gives: answer<{ productDes?: PerfectNumberIntro[] | null } | null>(),
    },
    getAccountBTListInfo: {
      type: 'ACCOUNT_BTLISTINFO',
      request: 'getAccountBTListInfo',
      gives: answer<PerfectNumberSearchResult | null>(),
    },
    checkAccountBTListInfo: {
      type: 'CHECK_ACCOUNTBTLISTINFO',
      request: 'checkAccountBTListInfo',
      gives: answer<HeldNumber | null>(),
    },
    accountBTPrepare: {
      type: 'ACCOUNT_BT_PREPARE',
      request: 'accountBTPrepare',
      gives: answer<PreparedNumber | null>(),
    },
    accountCompleted: {
      type: 'ACCOUNT_BT_COMPLETE',
      request: 'accountBTComplete',
      gives: answer<{ data?: { tranSn?: string } } | null>(),
    },
    saveCustomerSaleCode: { type: 'GET_CUSTOMER_INFO_SALE_CODE', request: 'getCustomerInforSaleCode' },
    getAccountBTInitInfoEKYC: {
      type: 'ACCOUNT_BT_INIT_INFO_EKYC',
      request: 'getAccountBTInitInfoEKYC',
      gives: answer<{ productDes?: PerfectNumberIntro[] | null } | null>(),
    },
    getAccountBTListInfoEKYC: {
      type: 'ACCOUNT_BTLISTINFO_EKYC',
      request: 'getAccountBTListInfoEKYC',
      gives: answer<PerfectNumberSearchResult | null>(),
    },
    checkAccountBTListInfoEKYC: {
      type: 'CHECK_ACCOUNTBTLISTINFO_EKYC',
      request: 'checkAccountBTListInfoEKYC',
      keeps: (_, { payload }) => ({ tranSn: (payload as HeldNumber).data?.tranSn ?? '' }),
      gives: answer<HeldNumber | null>(),
    },
  },
  {
    is_loading: (_, { payload }) => ({ isLoading: payload as boolean }),
    openCard: (_, { payload }) => ({ openCard: payload as string }),
    is_confirm_decree: (_, { payload }) => ({ isConfirmDecree: payload as string | null }),
    is_confirm_decree_login: (_, { payload }) => ({ isConfirmDecreeLogin: payload as string | null }),
    // A newcomer's choice outlives the sign-out on the way to the registration; one customer's consent is never the next one's.
    'application/REACTIVE': () => ({ isConfirmDecree: null, isConfirmDecreeLogin: null }),
  },
);

type HeldNumber = { status?: number | string; data?: { tranSn?: string } };

type Search = {
  /** Of the branch. */
  firstNumber: string;
  lastNumber: string;
  numberExit: '';
  /** How many digits were typed. */
  type: number;
};
type Token = { token: string };

const { operations } = accountBT;

const saveCustomerSaleCode = (body: { tranSn?: string; saleCode: string }) => operations.saveCustomerSaleCode(body);

export const accountBTOperations = {
  getListAccPerfect: () => operations.getListAccPerfect({ acctType: "'CA'", status: "'ACTV'" }),
  getAccountBTInitInfo: () => operations.getAccountBTInitInfo(),
  getAccountBTListInfo: (body: Search) => operations.getAccountBTListInfo(body),
  checkAccountBTListInfo: (body: { accountChoose: string }) => operations.checkAccountBTListInfo(body),
  accountBTPrepare: (
    body: Search & { accountChoose: string; productAccount: string; rolloutAcctNo: string; fullName: string },
  ) => operations.accountBTPrepare(body),
  accountCompleted: (body: { tokenTransaction?: string; sessionId?: string; otpInput: string }) =>
    operations.accountCompleted(body),
  saveCustomerSaleCode,
  getSaveCustomerInfoSaleCode: saveCustomerSaleCode,

  getAccountBTInitInfoEKYC: (body: Token) => operations.getAccountBTInitInfoEKYC(body),
  getAccountBTListInfoEKYC: (body: Search & Token) => operations.getAccountBTListInfoEKYC(body),
  checkAccountBTListInfoEKYC: (body: Token & { accountChoose: string }) => operations.checkAccountBTListInfoEKYC(body),

  /** Newcomers ask with the token of their opening, customers with their session. */
  numbersFor: (token?: string) =>
    token === undefined
      ? {
          intro: accountBTOperations.getAccountBTInitInfo,
          search: accountBTOperations.getAccountBTListInfo,
          check: accountBTOperations.checkAccountBTListInfo,
        }
      : {
          intro: () => accountBTOperations.getAccountBTInitInfoEKYC({ token }),
          search: (body: Search) => accountBTOperations.getAccountBTListInfoEKYC({ ...body, token }),
          check: (body: { accountChoose: string }) =>
            accountBTOperations.checkAccountBTListInfoEKYC({ ...body, token }),
        },

  setLoading: (isLoading: boolean) => ({ type: 'is_loading', payload: isLoading }),
  setOpenCard: (openCard: 'Y' | 'N') => ({ type: 'openCard', payload: openCard }),
  confirmDecree: (answer: string | null) => ({ type: 'is_confirm_decree', payload: answer }),
  confirmDecreeLogin: (answer: string | null) => ({ type: 'is_confirm_decree_login', payload: answer }),
};
