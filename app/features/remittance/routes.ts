/*
 * Ties the name of each remittance screen to the parameters it takes and to the module that draws
 * it. The parameter types follow the customer's path: what was settled before a form, then an
 * order that gathers accounts, fee and rate until it is confirmed and verified. The table at the
 * end loads each module on demand, and several names share one module. A new screen needs an entry
 * in both the parameter type and the table.
 */
import type { FailedParams } from '#/components/results/Failed';
import type { SuccessParams } from '#/components/results/Success';
import type { Routes } from '#/core/routes';
import type { ErrorCode, FeeType, FileTab } from './codes';
import type {
  Beneficiary,
  ChecklistItem,
  FileDetail,
  FileRow,
  PayingAccount,
  Quote,
  SwiftBank,
  TokenAnswer,
  TracingRequestDetail,
  TracingRequestItem,
  TransferOrderRecord,
  TransferOrderSummary,
} from './records';
import type { FxFlowParams, FxPrepareResult } from './sale/sale';
import type { CheckingOption } from './tracing/tracing';

/** A notice of the bank; its inner text says where it leads. */
type Noticed = { notification?: { data?: { data?: unknown } } } | undefined;

/** What was settled before the form of a file opens. */
export type FormParams = {
  email: string;
  isStaffRef: boolean;
  codeRef: string;
  /** The purpose with its variant; without it `parentCode` holds. */
  purposeCode?: string;
  /**
   * The purpose without its variant, read only where `purposeCode` is missing.
   */
  parentCode?: string;
  accountType?: number;
  recipientType?: number;
  /**
   * Which of the two lists is filled depends on the purpose: `purposes.ts` names this one for
   * deposits and school fees, and `filePrepare` for subsistence and allowance.
   */
  uploadImage?: ChecklistItem[];
  filePrepare?: ChecklistItem[];
};

/** An order on its way from the form to the bank. */
export type OrderParams = {
  /**
   * Only the fields that identify the file are needed, so a whole list row fits as well. The
   * purpose is loosened to optional here, although a row always has one.
   */
  summary: Pick<FileRow, 'requestCode' | 'refRequestCode' | 'type' | 'subType'> & { purposeCode?: string };
  documentDetail: FileDetail;
  transferContent: string;
};
/**
 * Keeps everything the form was given and adds what the customer chose there, so the confirming
 * screen can be opened from these parameters alone.
 */
export type ConfirmParams = OrderParams & {
  transferAcc: PayingAccount;
  selectedAcc: PayingAccount;
  selectedAccPayFee: PayingAccount;
  /**
   * A `Quote` and not a mere `FeeAndRate`: the total fee must be known before this screen can be
   * opened.
   */
  feeAndExchangeRate: Quote;
  /**
   * May be text as well as a number, so convert it before adding: `'100' + 5` gives `'1005'`, not
   * 105.
   */
  amount: number | string;
  feeType: FeeType;
  discountCode: string;
  branchCode: string;
};
/**
 * One shape serves the soft token, the one-time password and the result screens, so it can be
 * handed on unchanged from step to step. A field added here must be filled for all three.
 */
export type VerifyParams = {
  accNo: PayingAccount;
  tokenResponse: TokenAnswer;
  requestCode: string;
  paymentAcc: PayingAccount;
  amount: number | string;
  customerName?: string;
  currency: string;
  amountConvert: number | string;
  currencyConvert?: string;
  amountFee: number;
  currencyFee?: string;
  beneficiary: { beneficiaryAccountNumber?: string; beneficiaryName?: string };
  /**
   * The request's type together with its data, whose values are `unknown` and have to be checked
   * or narrowed before use.
   */
  bodyGW: { type: string; data: Record<string, unknown> };
};
/**
 * Travels beside the `VerifyParams` to the one-time password screen only. All three parts are
 * required, so that screen cannot be opened without a challenge.
 */
export type Challenge = { tokenTransaction: string; sessionId: string; qrString: string };

/** Which orders are looked for; without a purpose any will do. */
export type TransferOrderSearch = { beneficiaryName: string; fromDate: string; toDate: string; purposeCode?: string };

/** An order that the customer asks about. */
type Traced = { data: TransferOrderRecord; itemData: Partial<TransferOrderSummary> };

/**
 * Just the code that an intro screen starts from; it is not the `Purpose` of `purposes.ts`, which
 * describes the texts and choices.
 */
type Purpose = { code: string };
/**
 * Subsistence and allowance take their subtitle from the account type, and allowance its choices
 * too, so here it is required.
 */
type PurposeOfMany = Purpose & { accountType: number };

/**
 * `undefined` stands for a screen without parameters. Where it is joined to an object, as in
 * `TTRManageScreen`, the screen opens with or without them and must cope with both.
 */
export type RemittanceRoutes = {
  TTRIntroduceScreen: undefined;
  TTRMenuScreen: Noticed;
  TTRMenuAuthScreen: Noticed;
  TTRTransferMenuScreen: undefined;
  TTRDocumentMenuScreen: undefined;
  TTRCreateFileScreen: undefined;
  TTRValidDocumentScreen: undefined;
  TTRTermConditionView: undefined;

  /**
   * These four names and the four form names below are also the strings that `purposeAt` searches
   * for, so renaming one means changing `purposes.ts` as well.
   */
  DepositIntroScreen: Purpose;
  PaySchoolFeeScreen: Purpose;
  SubsistenceIntroScreen: PurposeOfMany;
  AllowanceIntroScreen: PurposeOfMany;
  DepositScreen: FormParams;
  PaySchoolCreateScreen: FormParams;
  SubsistenceCreateScreen: FormParams;
  AllowanceCreateScreen: FormParams;
  /**
   * The chosen bank goes back through the callback. It is optional, so the screen can also be
   * opened with nobody waiting for a choice.
   */
  SwiftCodeScreen: { purposeCode?: string; onSwipeSelected?: (bank: SwiftBank) => void };
  AccountTTRScreen: { purposeCode?: string; onSelectAcc?: (beneficiary: Beneficiary) => void };

  TTRManageScreen: { status?: FileTab } | undefined;
  /**
   * The flags are left out for a plain look at a file. `renew` sets both, with the approved
   * status, for a file whose papers are still valid.
   */
  DocumentDetailScreen: { data: FileRow; isProcessing?: boolean; isInvalidDoc?: boolean; docStatus?: FileTab };
  IntroDocumentDetailScreen: { data: FileRow };
  EditDocumentScreen: {
    data: FileRow;
    documentDetail: FileDetail;
    dataPrepare: ChecklistItem[];
    errorList: { code: ErrorCode; value: string }[];
  };

  TTRTransferScreen: OrderParams;
  TTRConfirmTransferScreen: ConfirmParams;
  TTRSoftTokenScreen: VerifyParams;
  TTRSoftOTPScreen: VerifyParams & { dataTransfer: Challenge };
  TTRTransferResultScreen: VerifyParams;

  TTRManageTransferScreen: undefined;
  TTRSearchOrderTransferScreen: { onSearchCallback: (search: TransferOrderSearch) => void };
  /**
   * The summary may be incomplete, because a notice or a question about an order does not carry
   * all of its fields.
   */
  OrderTransferDetailScreen: {
    data: Partial<TransferOrderSummary>;
    /** Opened from a notice or from a question about the order. */
    isPreview?: boolean;
    /** The order itself, where it is at hand; otherwise it is asked for by its code. */
    record?: TransferOrderRecord;
    onDeleteCallback?: () => void;
  };

  TTRCreateCheckScreen: Traced;
  TTRSubmitCheckScreen: Traced & { reason: CheckingOption };
  TTRManageCheckScreen: undefined;
  TTRCheckDetailScreen: { data: TracingRequestItem };
  RequireCheckingScreen: { data: TracingRequestItem; documentDetail: TracingRequestDetail };

  ExchangeScreen: undefined;
  SellFxTransferScreen: { acctNo?: string } | undefined;
  ConfirmFxTransferScreen: FxFlowParams;
  VerifyFXTransfer: FxFlowParams & { prepared: FxPrepareResult };
  /**
   * Carries the sale and what the general success view needs in one object, so a field named alike
   * in both must suit both types.
   */
  SuccessFXTransferScreen: FxFlowParams & SuccessParams;
  FailedFXScreen: FailedParams | undefined;
};

/**
 * The import sits inside a function, so the module is fetched when `load` is called and not when
 * this table is read. Both menu names share this one entry.
 */
const menu = { load: () => import('./screens/MenuScreen') };
/**
 * One module serves all four intro screens. They differ by route name, from which `purposeAt`
 * gives the purpose.
 */
const begin = { load: () => import('./screens/BeginFileScreen') };
/**
 * The four forms share a module in the same way, and `purposeAt` finds the same purpose by a
 * form's name as by its intro's.
 */
const form = { load: () => import('./screens/FileFormScreen') };

/**
 * The keys must match `RemittanceRoutes`. The last entry loads a shared result component instead
 * of a screen of this feature, which is why its parameters are the component's own `FailedParams`.
 */
export const remittanceRoutes: Routes<RemittanceRoutes> = {
  TTRIntroduceScreen: { load: () => import('./screens/TTRIntroduceScreen') },
  TTRMenuScreen: menu,
  TTRMenuAuthScreen: menu,
  TTRTransferMenuScreen: { load: () => import('./screens/TTRTransferMenuScreen') },
  TTRDocumentMenuScreen: { load: () => import('./screens/TTRDocumentMenuScreen') },
  TTRCreateFileScreen: { load: () => import('./screens/TTRCreateFileScreen') },
  TTRValidDocumentScreen: { load: () => import('./screens/TTRValidDocumentScreen') },
  TTRTermConditionView: { load: () => import('./screens/TTRTermConditionView') },

  DepositIntroScreen: begin,
  PaySchoolFeeScreen: begin,
  SubsistenceIntroScreen: begin,
  AllowanceIntroScreen: begin,
  DepositScreen: form,
  PaySchoolCreateScreen: form,
  SubsistenceCreateScreen: form,
  AllowanceCreateScreen: form,
  SwiftCodeScreen: { load: () => import('./screens/SwiftCodeScreen') },
  AccountTTRScreen: { load: () => import('./screens/AccountTTRScreen') },

  TTRManageScreen: { load: () => import('./screens/TTRManageScreen') },
  DocumentDetailScreen: { load: () => import('./screens/DocumentDetailScreen') },
  IntroDocumentDetailScreen: { load: () => import('./screens/IntroDocumentDetailScreen') },
  EditDocumentScreen: { load: () => import('./screens/EditDocumentScreen') },

  TTRTransferScreen: { load: () => import('./screens/TTRTransferScreen') },
  TTRConfirmTransferScreen: { load: () => import('./screens/TTRConfirmTransferScreen') },
  TTRSoftTokenScreen: { load: () => import('./screens/TTRSoftTokenScreen') },
  TTRSoftOTPScreen: { load: () => import('./screens/TTRSoftOTPScreen') },
  TTRTransferResultScreen: { load: () => import('./screens/TTRTransferResultScreen') },

  TTRManageTransferScreen: { load: () => import('./screens/TTRManageTransferScreen') },
  TTRSearchOrderTransferScreen: { load: () => import('./screens/TTRSearchOrderTransferScreen') },
  OrderTransferDetailScreen: { load: () => import('./screens/OrderTransferDetailScreen') },

  TTRCreateCheckScreen: { load: () => import('./screens/TTRCreateCheckScreen') },
  TTRSubmitCheckScreen: { load: () => import('./screens/TTRSubmitCheckScreen') },
  TTRManageCheckScreen: { load: () => import('./screens/TTRManageCheckScreen') },
  TTRCheckDetailScreen: { load: () => import('./screens/TTRCheckDetailScreen') },
  RequireCheckingScreen: { load: () => import('./screens/RequireCheckingScreen') },

  ExchangeScreen: { load: () => import('./screens/ExchangeScreen') },
  SellFxTransferScreen: { load: () => import('./screens/SellFxTransferScreen') },
  ConfirmFxTransferScreen: { load: () => import('./screens/ConfirmFxTransferScreen') },
  VerifyFXTransfer: { load: () => import('./screens/VerifyFXTransfer') },
  SuccessFXTransferScreen: { load: () => import('./screens/SuccessFXTransferScreen') },
  FailedFXScreen: { load: () => import('#/components/results/Failed') },
};
