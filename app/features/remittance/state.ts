/*
 * Holds the requests and the stored answers of transfers abroad and of the currency sale. The rows
 * table describes each action: its request, its flags, and how a good or failed answer changes the
 * state; slice builds the reducer and the operations from it. Answers come back as the row's type
 * with _COMPLETED or _FAILED added, under ttr/ unless the type names its own prefix. At the end
 * ttrOperations replaces some operations with versions that work out the address, and these are
 * what screens should call.
 */
import type { AnyAction, ApiAction, ApiMeta, Body } from '#/core/api/types';
import { Config } from '#/core/config';
import { answer, listOf, type Row, slice } from '#/core/slice';
import { TTR_CATEGORY_CODE } from './codes';
import type {
  Beneficiary,
  Checklist,
  ChecklistItem,
  FeeAndRate,
  FileDetail,
  Filed,
  FileRow,
  Page,
  PayingAccount,
  SwiftBank,
  TokenAnswer,
  TracingRequestDetail,
  TransferOrderRecord,
  UploadRecord,
} from './records';
import type { FxExchangeBody, FxInitData, FxPrepareResult } from './sale/sale';

type Category = { code: string };
type Answer = Body | null;
/**
 * Wider than the type of the same name in the api types: a failure is stored as it came, whatever
 * its fields.
 */
type Failure = object | null;

/**
 * The State type is inferred from this object, so the casts carry the types: a bare null would
 * accept nothing but null. The empty values differ on purpose of reading: several failure fields
 * start as false, others as null, and lists start empty so that they can be walked before an
 * answer.
 */
const initial = {
  imageUploaded: null as UploadRecord | null,
  attachFileSuccess: null as boolean | null,
  tuition: null as Category | null,
  subsistence: null as Category | null,
  allowance: null as Category | null,
  bankCodeList: [] as SwiftBank[],
  docFilter: [] as Page<FileRow> | [] | null,
  documentDetail: null as FileDetail | null,
  checklist: [] as Checklist[],
  userBeneficiary: [] as Beneficiary[],
  transferConfirm: null as Answer,
  feeAndExchangeRate: null as FeeAndRate | null,
  feeAndExchangeError: null as Failure,
  documentDraft: null as Filed | null,
  documentDraftV2: null as Filed | null,
  documentDraftV2Failed: null as Failure,
  currencies: [] as { code: string; description: string; id: string | number }[],
  tokenResponse: null as TokenAnswer | false | null,
  tokenVerified: null as Answer,
  uploadFailed: false as Failure | false,
  isCreateFailed: false as { data: Filed } | false,
  saveDraftSuccess: null as Filed | null,
  transferSuccess: null as Answer,
  swiftCodeList: [] as SwiftBank[],
  tokenVerifyFailed: false as Failure | false,
  dataResponseFailed: false as Failure | false,
  tutUpload: [] as { code: string; value: string }[],
  limitTransfer: null as unknown[] | null,
  deleteSuccess: null as Answer,
  validDocs: [] as Page<FileRow> | [],
  transferHistories: [] as Page<object> | [] | null,
  missingChecklist: [] as ChecklistItem[],
  submitSuccess: null as Answer,
  termCondition: null as { value: string }[] | null,
  dataExchangeCross: null as Body | [] | null,
  dataCheckRate: null as Answer,
  dataPrepare: null as Answer,
  dataPrepareFail: null as Failure,
  dataComplete: null as Answer,
  dataVerifyFail: null as Failure,
  dataErrorExchangeCross: null as Failure,
  isResetDataWhenChangeRate: null as true | null,
  closeCheckingSuccess: null as Answer,
  closeCheckingFail: null as Failure,
  feedbackChecking: null as Answer,
  checkingFee: null as FeeAndRate | null,
  checkingFeeError: null as Failure,
  sendEmailSuccess: null as boolean | null,
  sendEmailFail: null as boolean | null,
  deleteTransaction: null as boolean | null,
  transactionDetail: null as TransferOrderRecord | null,
  accountPayment: [] as PayingAccount[],
  errorGetAccount: null as Failure,
  checkEkycSuccess: null as { isEkyc?: boolean } | null,
  checkEkycFail: null as Failure,
  loading: false,
  generateTokenFailed: null as Failure,
};
type State = typeof initial;

/** Ends with the flow; lists that were looked up once, and the sale of currency, stay. */
const OF_ONE_FLOW = [
  'imageUploaded',
  'documentDetail',
  'transferConfirm',
  'feeAndExchangeRate',
  'feeAndExchangeError',
  'documentDraft',
  'documentDraftV2',
  'documentDraftV2Failed',
  'tokenResponse',
  'tokenVerified',
  'uploadFailed',
  'isCreateFailed',
  'saveDraftSuccess',
  'transferSuccess',
  'tokenVerifyFailed',
  'dataResponseFailed',
  'limitTransfer',
  'deleteSuccess',
  'validDocs',
  'missingChecklist',
  'submitSuccess',
  'closeCheckingSuccess',
  'feedbackChecking',
  'checkingFee',
  'sendEmailSuccess',
  'deleteTransaction',
  'transactionDetail',
  'accountPayment',
  'checkEkycSuccess',
  'checkEkycFail',
  'generateTokenFailed',
  'loading',
] as (keyof State)[];
/**
 * Dropped together by resetDataWhenFinish. The reset of a transfer flow leaves these fields alone,
 * and resetDataPrepare can drop dataPrepareFail by itself.
 */
const OF_A_SALE = [
  'dataExchangeCross',
  'dataCheckRate',
  'dataPrepare',
  'dataPrepareFail',
  'dataComplete',
  'dataVerifyFail',
  'dataErrorExchangeCross',
] as (keyof State)[];

/**
 * Flags shared by the rows below. POST names no method and leaves that to the request layer.
 */
const GET = { method: 'GET', isParams: true } as const;
const POST = { isParams: true } as const;
const PUT = { method: 'PUT', isParams: true } as const;
const DELETE = { method: 'DELETE', isParams: true } as const;
/**
 * The four requests of the currency sale carry this flag, and no other row does.
 */
const EDGE = { usingEdge: true } as const;

/**
 * Unwraps a page from an action; a null payload or a page without items gives an empty list. The
 * function of the same name in the records module is called with the page itself instead.
 */
const itemsOf = <Item>({ payload }: AnyAction) => ((payload as Page<Item> | null)?.items ?? []) as Item[];
/** The service says no to an application in an answer of its own. */
export const isDeclined = (filed?: Filed | null) => Number(filed?.code) === -1;

/** Refusals of whatever was to be filed or confirmed stand in one place. */
const refused = (_: State, { payload }: AnyAction): Partial<State> => ({
  generateTokenFailed: (payload as Failure) ?? null,
  tokenResponse: false,
});

/**
 * The star becomes part of the stored name, so 'Passport' is kept as 'Passport*', and a comparison
 * with the service's own name has to allow for it. The item is copied, which leaves the payload
 * unchanged.
 */
const starred = (item: ChecklistItem) => (item.required ? { ...item, name: `${item.name}*` } : item);

/**
 * Where keeps or fails is a string, the payload goes into that field as it is; where it is a
 * function, the returned fields are merged into the state. The gives entry only types the answer
 * for callers. The satisfies clause checks each row against State yet keeps its exact type.
 */
const rows = {
  getAcountList: {
    type: 'account/GET_ACCOUNT_LIST',
    request: 'accountList',
    flags: { body: { acctType: "'CA'", status: "'ACTV'", currencyCode: 'VND' } },
    // Whatever kinds of account arrive, only CA and SA are stored: from CA, LN and SA the LN is
    // dropped.
    keeps: (_, action) => ({
      accountPayment: listOf<PayingAccount>(action).filter(({ acctType }) => acctType === 'CA' || acctType === 'SA'),
    }),
    fails: 'errorGetAccount',
    gives: answer<PayingAccount[]>(),
  },
  getCategoryCode: {
    type: 'GET_CATEGORY_CODE',
    request: 'ttrCategorySearch',
    flags: GET,
    // One answer fills three fields. A code that the answer lacks sets its field to null, even if
    // an earlier answer had filled it. The two rows after this one use the same request and differ
    // in what they ask for and where they keep it.
    keeps: (_, action) => {
      const named = (wanted: string) => listOf<Category>(action).find(({ code }) => code === wanted) ?? null;
      return {
        tuition: named(TTR_CATEGORY_CODE.TUITION),
        subsistence: named(TTR_CATEGORY_CODE.SUBSISTENCE),
        allowance: named(TTR_CATEGORY_CODE.ALLOWANCE),
      };
    },
  },
  getCurrencyCode: { type: 'GET_CURRENCY_CODE', request: 'ttrCategorySearch', flags: GET, keeps: 'currencies' },
  getTutorialUpload: {
    type: 'GET_TUTORIAL_UPLOAD',
    request: 'ttrCategorySearch',
    flags: { ...GET, body: { code: 'ctqt_checklist_qna' } },
    keeps: 'tutUpload',
  },
  getChecklistDoc: {
    type: 'GET_CHECKLIST_DOC',
    request: 'ttrChecklistDoc',
    flags: GET,
    // The answer is a bare list that doesn't say which purpose it belongs to, so the code is taken
    // from the request's body, and a request without one is stored under an empty code. Entries
    // are appended: a second answer for the same code stands after the first.
    keeps: ({ checklist }, { payload, meta }) => ({
      checklist: [
        ...checklist,
        {
          code: String((meta?.body as Body | undefined)?.code ?? ''),
          data: (payload as ChecklistItem[] | null)?.map(starred) ?? null,
        },
      ],
    }),
    gives: answer<ChecklistItem[] | null>(),
  },
  getBankBeneficiary: {
    type: 'GET_BANK_BENEFICIARY',
    request: 'bankInfoSwiftCode',
    flags: GET,
    // Each search replaces the last one, so a search without hits leaves an empty list.
    keeps: (_, action) => ({ bankCodeList: itemsOf<SwiftBank>(action) }),
    gives: answer<Page<SwiftBank> | null>(),
  },
  uploadTTRDocument: {
    type: 'UPLOAD_TTR_IMAGE',
    request: 'uploadTTRDocument',
    // A scan of some MB takes this long on a slow line.
    flags: { timeoutForRequest: 120_000 },
    // The answer holds a list, of which only the first record is kept. An answer without records
    // sets null.
    keeps: (_, { payload }) => ({ imageUploaded: (payload as { data?: UploadRecord[] } | null)?.data?.[0] ?? null }),
    fails: 'uploadFailed',
  },
  attachFileChecklist: {
    type: 'ATTACH_FILE_CHECKLIST',
    request: 'attachFileChecklist',
    flags: POST,
    // One field tells both ends, so it shows how the latest attempt went; null means that none has
    // ended yet.
    keeps: () => ({ attachFileSuccess: true }),
    fails: () => ({ attachFileSuccess: false }),
  },
  deleteTTRDocument: {
    type: 'DELETE_TTR_IMAGE',
    request: 'deleteTTRDocument',
    flags: DELETE,
    keeps: 'deleteSuccess',
  },
  saveDraftDocument: {
    type: 'SAVE_DRAFT_DOCUMENT',
    request: 'ttrApplicationCreateDraft',
    flags: PUT,
    // A declined draft arrives as a good answer, so it is filtered here: code -1 stores null, and
    // so does '-1', since isDeclined compares numbers. Any other answer is stored whole.
    keeps: (_, { payload }) => ({ saveDraftSuccess: isDeclined(payload as Filed) ? null : (payload as Filed) }),
    fails: refused,
    gives: answer<Filed | null>(),
  },
  createDocument: {
    type: 'CREATE_DOCUMENT',
    request: 'ttrApplicationCreate',
    flags: POST,
    keeps: 'documentDraft',
    fails: refused,
  },
  createDocumentV2: {
    type: 'CREATE_DOCUMENT_V2',
    request: 'ttrApplicationCreateV2',
    flags: POST,
    // Unlike the draft above, a declined answer is kept in documentDraftV2 too, and isCreateFailed
    // wraps a second reference to it. An accepted answer sets isCreateFailed back to false, so an
    // earlier refusal doesn't linger.
    keeps: (_, { payload }) => ({
      documentDraftV2: payload as Filed,
      isCreateFailed: isDeclined(payload as Filed) && { data: payload as Filed },
    }),
    fails: 'documentDraftV2Failed',
    gives: answer<Filed | null>(),
  },
  filterDocument: { type: 'FILTER_DOCUMENT', request: 'applicationSearch', flags: POST, keeps: 'docFilter' },
  getDocumentDetail: {
    type: 'GET_DOCUMENT_DETAIL',
    request: 'applicationDetail',
    flags: GET,
    keeps: 'documentDetail',
    fails: 'dataResponseFailed',
  },
  getTransactionDetail: {
    type: 'GET_TRANSACTION_DETAIL',
    request: 'applicationDetail',
    flags: GET,
    keeps: 'transactionDetail',
    fails: 'dataResponseFailed',
  },
  ttrApplicationSubmit: {
    type: 'APPLICATION_SUBMIT',
    request: 'ttrTransferSubmit',
    flags: POST,
    // The answer also replaces documentDetail, so the stored file is the submitted one without
    // another request.
    keeps: (_, { payload }) => ({ documentDetail: payload as FileDetail, submitSuccess: payload as Answer }),
    fails: refused,
  },
  ttrTransferSubmit: {
    type: 'TRANSFER_SUBMIT',
    request: 'ttrTransferSubmit',
    flags: POST,
    // Goes to the same request as the row above, but its own type keeps the results apart:
    // documentDetail isn't touched here.
    keeps: (_, { payload }) => ({ transferConfirm: payload as Answer, transferSuccess: payload as Answer }),
    fails: refused,
  },
  getFeeAndExchangeRate: {
    type: 'GET_FEE_AND_EXCHANGE_RATE',
    request: 'ttrExchangeRate',
    flags: GET,
    keeps: 'feeAndExchangeRate',
    fails: 'feeAndExchangeError',
  },
  getCheckingFee: {
    type: 'GET_CHECKING_FEE',
    request: 'ttrExchangeRate',
    flags: GET,
    keeps: 'checkingFee',
    fails: 'checkingFeeError',
  },
  getUserBeneficiary: {
    type: 'GET_USER_BENEFICIARY',
    request: 'ttrBeneficiary',
    flags: GET,
    // Replaces the whole list with the page that arrived; pages aren't joined.
    keeps: (_, action) => ({ userBeneficiary: itemsOf<Beneficiary>(action) }),
  },
  deleteTransferOrder: {
    type: 'DELETE_TRANSFER_ORDER',
    request: 'ttrDeleteTransferOrder',
    flags: DELETE,
    // Only the fact of the deletion is stored. The flow's reset clears it, or the next flow would
    // begin with a deletion already reported.
    keeps: () => ({ deleteTransaction: true }),
    fails: refused,
  },
  generateToken: {
    type: 'GENERATE_TOKEN',
    request: 'ttrPrepare',
    needs: 'tokenTransaction',
    keeps: 'tokenResponse',
    fails: refused,
    gives: answer<TokenAnswer>(),
  },
  ttrVeirfyToken: {
    type: 'VERIFY_TOKEN',
    request: 'ttrVerify',
    // Spreading turns even a null payload into an object, so the field is truthy after any good
    // answer and can be tested as a flag.
    keeps: (_, { payload }) => ({ tokenVerified: { ...(payload as Body) } }),
    // The same holds for a failure without a payload: the field goes from false to an empty
    // object, which still counts as failed.
    fails: (_, { payload }) => ({ tokenVerifyFailed: { ...(payload as object) } }),
  },
  getSwiftCodeSaved: {
    type: 'GET_SWIFTCODE_SAVED',
    request: 'ttrGetSwiftCodeSaved',
    flags: GET,
    // Saved codes have a field of their own, so a bank search, which fills bankCodeList, doesn't
    // overwrite them.
    keeps: (_, action) => ({ swiftCodeList: itemsOf<SwiftBank>(action) }),
  },
  getLimitTransfer: {
    type: 'GET_LIMIT_TRANSFER',
    request: 'ttrLimitTransfer',
    flags: GET,
    // Null means not answered yet and an empty list means answered without entries, so the two can
    // be told apart.
    keeps: (_, action) => ({ limitTransfer: itemsOf(action) }),
    fails: 'dataResponseFailed',
  },
  getValidDoc: { type: 'GET_VALID_DOC', request: 'ttrValidDoc', flags: POST, keeps: 'validDocs' },
  getTransferHistory: {
    type: 'GET_TRANSFER_HISTORY',
    request: 'ttrGetTransferHistory',
    flags: POST,
    keeps: 'transferHistories',
  },
  getMissingChecklist: {
    type: 'GET_MISSING_CHECKLIST',
    request: 'ttrGetMissingChecklist',
    flags: GET,
    keeps: 'missingChecklist',
  },
  getTermCondition: {
    type: 'GET_TERM_CONDITION',
    request: 'ttrGetTermCondition',
    flags: { ...GET, body: { code: 'ctqt_remittance_policy_mobile' } },
    keeps: 'termCondition',
  },
  ttrCloseChecking: {
    type: 'CLOSE_CHECKING',
    request: 'ttrCloseChecking',
    flags: POST,
    keeps: 'closeCheckingSuccess',
    fails: 'closeCheckingFail',
  },
  ttrFeedbackChecking: {
    type: 'FEEDBACK_CHECKING',
    request: 'ttrFeedbackChecking',
    flags: PUT,
    keeps: 'feedbackChecking',
    fails: refused,
  },
  sendEmailTransaction: {
    type: 'SEND_EMAIL',
    request: 'ttrSendEmailTransaction',
    flags: POST,
    // Each outcome sets its own flag and leaves the other as it was. The flow's reset clears this
    // one and puts sendEmailFail to false.
    keeps: () => ({ sendEmailSuccess: true }),
    fails: () => ({ sendEmailFail: true }),
  },
  ttrCheckEkyc: {
    type: 'CHECK_EKYC',
    request: 'ttrCheckEkyc',
    busy: 'loading',
    keeps: 'checkEkycSuccess',
    fails: 'checkEkycFail',
  },
  crossExchangeInit: {
    type: 'CROSS_EXCHANGE_INIT',
    request: 'crossExchangeInit',
    flags: EDGE,
    // An empty answer is stored as an empty list, because null already stands for a sale that
    // hasn't been started.
    keeps: (_, { payload }) => ({ dataExchangeCross: (payload as Body | null) ?? [] }),
    fails: 'dataErrorExchangeCross',
    gives: answer<FxInitData | null>(),
  },
  crossExchangeCheckRate: {
    type: 'CROSS_EXCHANGE_CHECK_RATE',
    request: 'checkRate',
    flags: EDGE,
    keeps: 'dataCheckRate',
  },
  crossExchangePrepare: {
    type: 'CROSS_EXCHANGE_PREPARE',
    request: 'crossExchangePrepare',
    flags: EDGE,
    keeps: 'dataPrepare',
    fails: 'dataPrepareFail',
    gives: answer<FxPrepareResult | null>(),
  },
  crossExchangeComplete: {
    type: 'CROSS_EXCHANGE_COMPLETE',
    request: 'crossExchangeCompleted',
    flags: EDGE,
    keeps: 'dataComplete',
    fails: 'dataVerifyFail',
  },
  reset: { type: 'RESET_TTR', clears: OF_ONE_FLOW, takes: () => ({ sendEmailFail: false }) },
  resetDataWhenFinish: { type: 'RESET_DATA_WHEN_FINISH', clears: OF_A_SALE },
  resetDataWhenChangeRate: {
    type: 'RESET_DATA_WHEN_CHANGE_RATE',
    // Only raises the flag; this row clears no field itself.
    takes: () => ({ isResetDataWhenChangeRate: true as const }),
  },
  resetDataPrepare: { type: 'RESET_DATA_PREPARE', clears: ['dataPrepareFail'] },
} satisfies Record<string, Row<State>>;

/** Transfers abroad and the sale of foreign currency. Screens read the answers to their own requests. */
export const ttr = slice('ttr', initial, rows, {
  // What the bank has said in words is asked for anew in another language.
  'application/UPDATE_LANGUAGE': () => ({ checklist: [], currencies: [], tutUpload: [], termCondition: null }),
});

/**
 * Built from the rows. Each takes a body and, where the address depends on the call, extra meta
 * with the uri.
 */
const { operations } = ttr;

/** A path of the service; what comes from a notice or the bank stays one piece of it. */
const at = (...pieces: string[]): Partial<ApiMeta> => ({
  uri: ['cross-exchange/v1/application', ...pieces.map(encodeURIComponent)].join('/'),
});

/** Hands in an application as the bank holds it. */
const submitOf = (requestCode: string): Partial<ApiMeta> => ({
  uri: `ttr/api/v1/application/${encodeURIComponent(requestCode)}/submit`,
});

/**
 * The spread has to stay first: the wrappers below share names with the operations and replace
 * them. Placed last, it would bring back the plain ones, and their requests would go out without
 * the address worked out here.
 */
export const ttrOperations = {
  ...operations,
  // The key goes into the path, while the code inside the body is what the answer is later stored
  // under. The two needn't be equal.
  getChecklistDoc: (key: string, body: Body): ApiAction<ChecklistItem[] | null> =>
    operations.getChecklistDoc(body, at(key, 'checklist')),
  saveDraftDocument: (body: Body, requestCode: string) => operations.saveDraftDocument(body, at(requestCode)),
  // The code travels in the body and in the path. In the path it is encoded, so 'A/1' ends the
  // address as A%2F1.
  getDocumentDetail: (requestCode: string) => operations.getDocumentDetail({ requestCode }, at(requestCode)),
  // Sends the very request of getDocumentDetail, so its answer also replaces documentDetail in the
  // store. The casts change only the type that the caller sees, and go through a plain object
  // because the two record types differ.
  getTracingDetail: (requestCode: string) =>
    operations.getDocumentDetail({ requestCode }, at(requestCode)) as ApiAction<
      object | null
    > as ApiAction<TracingRequestDetail | null>,
  getTransactionDetail: (requestCode: string) => operations.getTransactionDetail({ requestCode }, at(requestCode)),
  // This path ends in the plural, checklists, whereas getChecklistDoc uses checklist.
  getMissingChecklist: (requestCode: string, body?: Body) =>
    operations.getMissingChecklist(body, at(requestCode, 'checklists')),
  // Shares its address with ttrTransferSubmit below; the choice between them decides which fields
  // of the store receive the answer.
  ttrApplicationSubmit: (requestCode: string, body?: Body) =>
    operations.ttrApplicationSubmit(body, submitOf(requestCode)),
  ttrTransferSubmit: (requestCode: string, body?: Body) => operations.ttrTransferSubmit(body, submitOf(requestCode)),
  // Takes the row's type and meta and puts the form in place of the body. Spreading meta first
  // keeps the long timeout set in the row while the content type and the body are replaced.
  uploadTTRDocument: (form: FormData) => {
    const { type, meta } = operations.uploadTTRDocument();
    return { type, meta: { ...meta, type: 'form-data', body: form } } as ApiAction<{ data?: UploadRecord[] } | null>;
  },
  // The arguments come in another order than the path: 'R1', 'F9', 'C2' become
  // R1/checklist/C2/file/F9. Both are strings, so the type check won't notice a swap.
  deleteTTRDocument: (requestCode: string, fileId: string, checklistCode: string) =>
    operations.deleteTTRDocument({}, at(requestCode, 'checklist', checklistCode, 'file', fileId)),
  deleteTransferOrder: (requestCode: string) => operations.deleteTransferOrder({}, at(requestCode)),
  // Sends the same as the plain operation and only narrows the body to the fields of an exchange.
  crossExchangePrepare: (body: FxExchangeBody) => operations.crossExchangePrepare(body),
  ttrCloseChecking: (requestCode: string) => operations.ttrCloseChecking({}, at(requestCode, 'close')),
  // The feedback text goes in the body, so the path holds nothing but the request code and a fixed
  // word.
  ttrFeedbackChecking: (requestCode: string, feedback: string) =>
    operations.ttrFeedbackChecking({ feedback }, at(requestCode, 'feedback')),
  /** Where a paper can be read. The address opens it to whoever has it: it is neither kept nor told. */
  downloadFile: (requestCode: string, fileId: string, checklistCode: string, tokenNo: string) => {
    // The language is fixed here and doesn't follow the one chosen in the app.
    const fields = { requestCode, fileId, moduleCode: 'chuyentien_qt', checklistCode, tokenNo, lang: 'vi_VN' };
    // Each value is encoded by itself before joining, so a token 'a&b' becomes tokenNo=a%26b and
    // doesn't break into a second field.
    const query = Object.entries(fields).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
    // Only builds the address and sends nothing. No slash is added after the base, so API_URL has
    // to end with one.
    return `${Config.API_URL}cross-exchange/v1/document/download.do?${query.join('&')}`;
  },
};
