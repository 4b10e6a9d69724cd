/*
 * Holds the state of a money transfer from the choice of the receiver to the result, and offers
 * the operations that drive it. A choice or a lookup fills benefitSelected with its bank, a
 * prepare call fills transferConfirm, sendOtpOnly asks for the code and transfer completes. lookup
 * and cacheSendOtpBody remember the latest question, so that a late answer to an earlier one is
 * dropped. A reset clears what belongs to one transfer and leaves loaded accounts, banks and
 * beneficiaries in place. The operations at the end add checksums and pick between requests before
 * they call the slice.
 */
import type { AnyAction, ApiAction, Body, Failure } from '#/core/api/types';
import { answer, listOf, slice } from '#/core/slice';
import type {
  BankBranchEntry,
  BankListEntry,
  BatchPrepareResult,
  BatchRecord,
  BatchVerifyResult,
  Beneficiary,
  BeneficiaryKind,
  Challenge,
  LeftLimitInfo,
  PaymentAccount,
  ScheduleDraft,
  SplitCompleteResult,
  SplitOtpResult,
  SplitPrepareResult,
  TransferConfirm,
  TransferPrepareRequest,
  TransferResult,
  TransferSchedule,
  TransferType,
} from '../records';
import { CARD } from '../savedBeneficiaries';
import { withChecksum } from './checksum';

/** Who gets the money, and when. */
export type TransferOrder = TransferSchedule & {
  benefitSelected: Beneficiary | null;
  /** The beneficiary at another bank has been looked up there. */
  isQuery: boolean;
  toBenefitBank: BankListEntry | null;
  toBenefitBranch: BankBranchEntry | null;
};

/** The transfer that the customer is entering; gone with `reset`. */
type OneTransfer = TransferOrder & {
  isLoadingAcc: boolean;
  benefitSelectedError: unknown;
  /** The lookup that may still change the beneficiary. */
  lookup: Body | null;
  toBenefitName: string;
  transferConfirm: TransferConfirm | null;
  sendOtpError: unknown;
  /** What was asked last about the transaction that is being prepared. */
  cacheSendOtpBody: Body | null;
  transferComplete: TransferResult | null;
  transferError: unknown;
  prepareBatchSML: SplitPrepareResult | null;
  prepareBatchSMLError: unknown;
  sendOTPBatch: SplitOtpResult | null;
  sendOTPBatchError: unknown;
  completeBatchSML: SplitCompleteResult | null;
  completeBatchSMLError: unknown;
  sendOtpLuckyMoneyComplete: TransferConfirm | null;
  sendOtpLuckyMoneyError: unknown;
  transferCompleteLuckyMoney: TransferResult | null;
  transferLuckyMoneyError: unknown;
  verifySoftOtpComplete: unknown;
  verifySoftOtpError: unknown;
  listBatch: BatchRecord | null;
  listBatchError: unknown;
  batchTransferPrepare: BatchPrepareResult | null;
  batchTransferPrepareError: unknown;
  batchVerify: BatchVerifyResult | null;
  batchVerifyError: unknown;
  dataZaloVerify: { verified?: boolean } | null;
  dataZaloVerifyError: unknown;
};

/**
 * The fields added here outlive a reset, because reset returns oneTransfer and none of them is in
 * it. Where a new field is declared therefore decides whether it is cleared between two transfers.
 */
export type TransferState = OneTransfer & {
  rolloutAcc: PaymentAccount[];
  beneficiaryN: Beneficiary[];
  beneficiaryS: Beneficiary[];
  beneficiaryY: Beneficiary[];
  /**
   * Set when a transfer is prepared, and empty until then. It stays after a reset, so it can tell
   * the kind of the transfer before.
   */
  type: TransferType | '';
  listBank: BankListEntry[];
  listBankSML: BankListEntry[];
  listBranch: BankBranchEntry[];
  sendOtpOnlyComplete: Challenge | null;
  sendOtpOnlyError: unknown;
  sendEmailComplete: unknown;
  sendEmailError: unknown;
  sendEmailOnlineComplete: unknown;
  sendEmailOnlineError: unknown;
  checkStatusNapas: unknown;
  limitLeftLimit: LeftLimitInfo | null;
  benefitCITAD: { warningMessage?: string } | null;
  benefitCITADError: unknown;
};

/** The menu's number for transfers to other banks. */
const INTERBANK_MODULE = 210202;

/**
 * Used twice in order: spread out as the schedule of the transfer, and whole as editSchedule, the
 * one being edited. Both start out equal. The object is shared, so it has to be replaced and never
 * changed in place, as setSchedule does.
 */
const draft: ScheduleDraft = {
  validatedDate: null,
  expiredDate: null,
  frqType: 'D',
  endType: 'L',
  frqLimit: 1,
  debitDate: 0,
};

/**
 * The keys of this object are also the list of fields that orderOf copies. An optional field that
 * is declared in the type but left out here would be missing from that copy.
 */
const order: TransferOrder = {
  ...draft,
  isNow: true,
  isScheduleDate: true,
  transDate: null,
  debitDateName: '',
  isAutoSchedule: false,
  editSchedule: draft,
  benefitSelected: null,
  isQuery: false,
  toBenefitBank: null,
  toBenefitBranch: null,
};

/**
 * What reset writes over the state. It contains order, so the receiver, the bank and the schedule
 * go back to their first values together with the answers and errors.
 */
const oneTransfer: OneTransfer = {
  ...order,
  isLoadingAcc: true,
  benefitSelectedError: null,
  lookup: null,
  toBenefitName: '',
  transferConfirm: null,
  sendOtpError: null,
  cacheSendOtpBody: null,
  transferComplete: null,
  transferError: null,
  prepareBatchSML: null,
  prepareBatchSMLError: null,
  sendOTPBatch: null,
  sendOTPBatchError: null,
  completeBatchSML: null,
  completeBatchSMLError: null,
  sendOtpLuckyMoneyComplete: null,
  sendOtpLuckyMoneyError: null,
  transferCompleteLuckyMoney: null,
  transferLuckyMoneyError: null,
  verifySoftOtpComplete: null,
  verifySoftOtpError: null,
  listBatch: null,
  listBatchError: null,
  batchTransferPrepare: null,
  batchTransferPrepareError: null,
  batchVerify: null,
  batchVerifyError: null,
  dataZaloVerify: null,
  dataZaloVerifyError: null,
};

const initial: TransferState = {
  ...oneTransfer,
  rolloutAcc: [],
  beneficiaryN: [],
  beneficiaryS: [],
  beneficiaryY: [],
  type: '',
  listBank: [],
  listBankSML: [],
  listBranch: [],
  sendOtpOnlyComplete: null,
  sendOtpOnlyError: null,
  sendEmailComplete: null,
  sendEmailError: null,
  sendEmailOnlineComplete: null,
  sendEmailOnlineError: null,
  checkStatusNapas: null,
  limitLeftLimit: null,
  benefitCITAD: null,
  benefitCITADError: null,
};

/**
 * Takes the fields of order out of the whole state, so benefitSelected and isNow are in the result
 * while transferConfirm and listBank are not. The copy is shallow: nested values such as
 * editSchedule are the state's own objects.
 */
export const orderOf = (state: TransferState) =>
  Object.fromEntries(Object.keys(order).map((field) => [field, state[field as keyof TransferOrder]])) as TransferOrder;

/**
 * What a case returns: just the fields that change. The rest of the state stays, so an empty
 * object means no change, and a field that has to be emptied must be named with null.
 */
type Change = Partial<TransferState>;

/**
 * An answer carries the body of its question in meta. The cases below read from it what the answer
 * itself may not repeat, such as the account number. Without a body the result is an empty object,
 * so it can be destructured.
 */
const sent = ({ meta }: AnyAction) => (meta?.body ?? {}) as Body;
/**
 * Makes numbers and strings comparable: 203 and '203' both give '203'. Null and undefined give an
 * empty string, whereas 0 gives '0'.
 */
const textOf = (value: unknown) => (value === undefined || value === null ? '' : String(value));

/** Bank and branch as a beneficiary's record names them. */
export const placeOf = ({
  beneficiaryBankId: bankNo,
  beneficiaryBankName: bankName = '',
  beneficiaryBranchNo: bankOrgNo,
  beneficiaryBranchName: bankOrgName = '',
}: Beneficiary) => ({
  toBenefitBank: bankNo ? { bankNo, bankName } : null,
  toBenefitBranch: bankOrgNo ? { bankOrgNo, bankOrgName } : null,
});

/**
 * Leaves benefitSelected as it was and withdraws the mark of a successful lookup.
 */
const notFound = (_: TransferState, { payload }: AnyAction): Change => ({
  benefitSelectedError: payload,
  isQuery: false,
});

/**
 * The bank takes no fast transfers now. A normal one may follow, so the account that was asked for stays chosen, with the name
 * that it was saved or chosen with. Payment codes have numbers of their own for banks: which one it is only the refusal can say.
 */
const keptForNormal = (state: TransferState, action: AnyAction): Change => {
  // The account number and bank code are taken from the question, since the refusal need not
  // repeat them.
  const { bankCode, beneficiaryAccount, type } = sent(action);
  const refusal = ((action.payload as Failure).data ?? {}) as Beneficiary & { bankInactive?: boolean };
  // Other refusals, and lookups of another type such as a card, add nothing here, so the plain
  // failure stands alone.
  if (!refusal.bankInactive || type !== 'acctType') return {};
  const { listBank, listBankSML, beneficiaryS, benefitSelected } = state;
  const { toBenefitBank: named } = placeOf(refusal);
  // The bank named in the refusal goes first, because the code that was asked for may not be a
  // bank number of the lists. Asked for 970871 with a refusal that names 203, this gives 203.
  // Asked for 203 with no name, the lists are searched, the fast one first. If nothing matches,
  // the result is null and the account stays without a bank.
  const toBenefitBank = named ?? [...listBankSML, ...listBank].find(({ bankNo }) => bankNo === bankCode) ?? null;
  const beneficiaryAccountNo = textOf(beneficiaryAccount);
  // The current choice is looked at before the saved ones, so its name wins. Account number and
  // bank must both match, as the same number can exist at two banks. With no bank known nothing
  // matches and the name stays undefined.
  const known = [benefitSelected, ...beneficiaryS].find(
    (one) =>
      toBenefitBank &&
      textOf(one?.beneficiaryAccountNo) === beneficiaryAccountNo &&
      textOf(one?.beneficiaryBankId) === textOf(toBenefitBank.bankNo),
  );
  // The branch is emptied because it may belong to a bank chosen earlier. isQuery is not set here:
  // the name comes from what was known before, not from this lookup.
  return {
    benefitSelected: { beneficiaryAccountNo, beneficiaryName: known?.beneficiaryName },
    toBenefitBank,
    toBenefitBranch: null,
  };
};

/**
 * These two serve the receipt cases at the end of the slice, so e-mails sent from other features
 * fill the same fields as sendEmail does.
 */
const mailSent = (_: TransferState, { payload }: AnyAction) => ({ sendEmailComplete: payload });
const mailFailed = (_: TransferState, { payload }: AnyAction) => ({ sendEmailError: payload });

/**
 * Each entry describes one operation. takes works on the action itself, keeps on its completed
 * answer and fails on its failure; a string in their place names the field that receives the
 * payload. latest names the field that holds the body asked last, against which answers are
 * matched. The second table reacts to actions of other slices.
 */
export const transfer = slice(
  'transfer',
  initial,
  {
    selectBenefitAcc: {
      type: 'SELECT_BENEFIT_ACCNO',
      // Setting lookup to null cuts off an answer that is still under way, so it cannot replace
      // this choice. Bank and branch are taken from the same record; if it has no bank number both
      // become null and nothing of the previous receiver remains.
      takes: (_, { payload }) => ({
        // Whoever is chosen for one more transfer is not the receiver of the one before.
        benefitSelected: { ...(payload as Beneficiary) },
        isQuery: false,
        lookup: null,
        ...placeOf(payload as Beneficiary),
      }),
    },
    selectBenefitAccInterbank: {
      type: 'SELECT_BENEFIT_ACCNO_INTERBANK',
      // Unlike selectBenefitAcc this leaves isQuery, the bank and the branch alone, so a bank that
      // was picked before stays.
      takes: (_, { payload }) => ({ benefitSelected: payload as Beneficiary, lookup: null }),
    },
    selectBank: {
      type: 'SELECT_BANK',
      // Picking the same bank again keeps the branch: the comparison is then false, and spreading
      // false adds no field. Going from bank X to Y clears it.
      takes: (state, { payload }) => ({
        toBenefitBank: payload as BankListEntry,
        isQuery: false,
        // A branch belongs to its bank.
        ...((payload as BankListEntry | null)?.bankNo !== state.toBenefitBank?.bankNo && { toBenefitBranch: null }),
      }),
    },
    selectBranch: { type: 'SELECT_BRANCH', takes: 'toBenefitBranch' },
    setSchedule: {
      type: 'SET_SCHEDULE_INFO',
      // Merges into the edited schedule alone. The schedule fields of the transfer itself keep
      // their values until setScheduleTransfer writes them.
      takes: ({ editSchedule }, { payload }) => ({
        editSchedule: { ...editSchedule, ...(payload as Partial<ScheduleDraft>) },
      }),
    },
    setScheduleTransfer: { type: 'SET_SCHEDULE_TRANSFER', takes: (_, { payload }) => payload as Change },
    reset: { type: 'RESET_TRANSFER', takes: () => oneTransfer },
    resetTranferConfirm: { type: 'RESET_TRANFER_CONFIRM', takes: () => ({ transferConfirm: null }) },

    getAccounts: {
      type: 'GET_ACC',
      request: 'accountList',
      // getRolloutAcc and getAccountList both arrive here, so the answer to one replaces the list
      // that the other had loaded.
      keeps: (_, action) => ({ rolloutAcc: listOf(action), isLoadingAcc: false }),
      fails: () => ({ isLoadingAcc: true }),
    },
    getBeneficiary: {
      type: 'GET_BENEFICIARY',
      request: 'getBeneficiary',
      // The list is chosen by the kind that was asked for: S fills beneficiaryS, Y fills
      // beneficiaryY, and any other kind fills beneficiaryN.
      keeps: (_, action) => {
        const kind = sent(action).transType;
        return { [`beneficiary${kind === 'S' || kind === 'Y' ? kind : 'N'}`]: listOf(action) };
      },
    },
    transferPrepare: {
      type: 'PREPARE',
      request: 'transferPrepare',
      needs: 'tokenTransaction',
      latest: 'cacheSendOtpBody',
      // The kind is recorded when the question is sent, so it is known before the answer and also
      // when the answer is a failure.
      takes: (_, action) => ({ type: sent(action).type as TransferType }),
      keeps: 'transferConfirm',
      handsProofOn: true,
      fails: 'sendOtpError',
    },
    sendOtpOnly: {
      type: 'SEND_OTP_ONLY',
      request: 'sendOTPOnly',
      keeps: 'sendOtpOnlyComplete',
      handsProofOn: true,
      fails: 'sendOtpOnlyError',
    },
    transferNormal: {
      type: 'TRANSFER',
      request: 'transferVerify',
      keeps: 'transferComplete',
      fails: 'transferError',
    },
    transferFast: { type: 'TRANSFER', request: 'transferVerifySML', gives: answer<TransferResult>() },
    checkSoftOtp: {
      type: 'VERIFY_SOFT_OTP',
      request: 'verifySoftOtp',
      keeps: 'verifySoftOtpComplete',
      fails: 'verifySoftOtpError',
    },

    prepareBatchSML: {
      type: 'limit/PREPARE_BATCH_SML',
      request: 'prepareBatchSML',
      latest: 'cacheSendOtpBody',
      keeps: 'prepareBatchSML',
      needs: 'tokenTransaction',
      handsProofOn: true,
      fails: 'prepareBatchSMLError',
    },
    sendOTPBatch: {
      type: 'SEND_OTP_BATCH',
      request: 'sendOTPBatch',
      keeps: 'sendOTPBatch',
      handsProofOn: true,
      fails: 'sendOTPBatchError',
    },
    transferBatch: {
      type: 'COMPLETE_BATCH_SML',
      request: 'completeBatchSML',
      keeps: 'completeBatchSML',
      fails: 'completeBatchSMLError',
    },
    getListBatch: {
      type: 'GET_LIST_BATCH',
      request: 'getListBatch',
      latest: 'cacheSendOtpBody',
      keeps: 'listBatch',
      fails: 'listBatchError',
    },
    batchTransferPrepare: {
      type: 'BATCH_TRANSFER_PREPARE',
      request: 'batchTransferPrepare',
      latest: 'cacheSendOtpBody',
      flags: { isParams: true, timeoutForRequest: 90_000, onlyFast: true },
      keeps: 'batchTransferPrepare',
      needs: 'tokenTransaction',
      handsProofOn: true,
      fails: 'batchTransferPrepareError',
    },
    batchVeirfyToken: {
      type: 'BATCH_VERIFY_TOKEN',
      request: 'batchVerify',
      keeps: 'batchVerify',
      fails: 'batchVerifyError',
    },

    sendOtpLucky: {
      type: 'SEND_OTP_LUCKY_MONEY_2024',
      request: 'transferSendOTPLuckyMoney',
      latest: 'cacheSendOtpBody',
      // Records the kind as transferPrepare does. Both also share cacheSendOtpBody with the batch
      // preparations and getListBatch, so starting one of them makes a pending answer to another
      // too late.
      takes: (_, action) => ({ type: sent(action).type as TransferType }),
      keeps: 'sendOtpLuckyMoneyComplete',
      fails: 'sendOtpLuckyMoneyError',
    },
    transferLuckyMoney2024: {
      type: 'COMPLETE_TRANSFER_LUCKY_MONEY_2024',
      request: 'transferCompleteLuckyMoney',
      keeps: 'transferCompleteLuckyMoney',
      fails: 'transferLuckyMoneyError',
      gives: answer<{ egcCode?: string }>(),
    },

    getBanks: {
      type: 'GET_BANK',
      request: 'bankGetListBank',
      // getFastBanks has the same action type and no keeps of its own, so both answers come
      // through here. The id of the request tells them apart: bankGetListBank fills listBank, the
      // other fills listBankSML.
      keeps: (_, action) => ({
        [action.meta?.id === 'bankGetListBank' ? 'listBank' : 'listBankSML']: listOf<BankListEntry>(action),
      }),
    },
    getFastBanks: { type: 'GET_BANK', request: 'bankGetListBankSML' },
    getListBankBranch: {
      type: 'GET_BANK_BRANCH',
      request: 'bankGetListBankBranch',
      clears: ['listBranch'],
      keeps: 'listBranch',
    },
    getDefaultBranch: {
      type: 'GET_DEFAULT_BRANCH',
      request: 'bankGetDefaultBankBranch',
      // One record holds both the bank and its branch. It is split so that the two always change
      // together here and fit the fields that selectBank and selectBranch fill.
      keeps: (_, { payload }) => {
        const { bankNo, bankName, bankOrgNo, bankOrgName } = payload as BankListEntry & BankBranchEntry;
        return { toBenefitBank: { bankNo, bankName }, toBenefitBranch: { bankOrgNo, bankOrgName } };
      },
    },
    getAccInternal: {
      type: 'GET_ACC_INTERNAL',
      request: 'accountGetBenefitName',
      latest: 'lookup',
      needs: 'name',
      // The number comes from the question and the name from the answer: asked for '2' and
      // answered with the name TWO, the state holds beneficiaryAccountNo '2' and beneficiaryName
      // TWO. An earlier error is cleared along the way.
      keeps: (_, action) => {
        const { name, warningCode, warningMessage } = (action.payload ?? {}) as Record<string, string | undefined>;
        const beneficiaryAccountNo = textOf(sent(action).toBenefitAcc);
        return {
          benefitSelected: { beneficiaryName: name, beneficiaryAccountNo, warningCode, warningMessage },
          benefitSelectedError: null,
        };
      },
      fails: notFound,
    },
    getAccInterbank: {
      type: 'GET_ACC_INTERBANK',
      request: 'accountGetBenefitSML',
      latest: 'lookup',
      needs: 'beneficiaryName',
      // The order of the spreads matters: the number that was asked for overrides one in the
      // answer, and for a card the CARD mark overrides the bank address. Bank and branch follow
      // the answer as well, so a place that it does not name becomes null.
      keeps: (_, action) => {
        const found = (action.payload ?? {}) as Beneficiary;
        return {
          benefitSelected: {
            ...found,
            beneficiaryAccountNo: textOf(sent(action).beneficiaryAccount),
            ...(sent(action).type === CARD && { beneficiaryBankAddress: CARD }),
          },
          benefitSelectedError: null,
          ...placeOf(found),
          isQuery: true,
        };
      },
      // The two changes touch different fields, so the error is recorded even when the account
      // stays chosen for a normal transfer.
      fails: (state, action) => ({ ...notFound(state, action), ...keptForNormal(state, action) }),
    },
    getBenefitCITAD: {
      type: 'GET_BENEFIT_CITAD',
      request: 'getBenefitCITAD',
      keeps: 'benefitCITAD',
      fails: 'benefitCITADError',
    },

    sendEmail: { type: 'SEND_EMAIL', request: 'transferSendMail', keeps: 'sendEmailComplete', fails: 'sendEmailError' },
    checkNapas: { type: 'CHECK_NAPAS', request: 'checkStatusNapas', keeps: 'checkStatusNapas' },
    leftLimitAmount: { type: 'limit/LEFT_LIMIT_AMOUNT', request: 'leftLimitAmount', keeps: 'limitLeftLimit' },
    verifySignatureZalo: {
      type: 'VERIFY_SIGNATURE_DEEPLINK_ZALO',
      request: 'verifySignatureZalo',
      clears: ['dataZaloVerify', 'dataZaloVerifyError'],
      keeps: 'dataZaloVerify',
      fails: 'dataZaloVerifyError',
    },
  },
  {
    'stocktransfer/GET_OTP_TRANSFER_COMPLETED': (_, { payload }) => ({ transferConfirm: payload as TransferConfirm }),
    // One receipt e-mail form serves several features.
    'save/SAVING_SEND_EMAIL_COMPLETED': mailSent,
    'product/PAYMENT_SEND_EMAIL_COMPLETED': mailSent,
    'product/RECHARGE_SEND_EMAIL_COMPLETED': mailSent,
    'save/SAVING_SEND_EMAIL_FAILED': mailFailed,
    'product/PAYMENT_SEND_EMAIL_FAILED': mailFailed,
    'product/RECHARGE_SEND_EMAIL_FAILED': mailFailed,
    'save/SAVING_SEND_EMAIL_ONLINE_COMPLETED': (_, { payload }) => ({ sendEmailOnlineComplete: payload }),
    'save/SAVING_SEND_EMAIL_ONLINE_FAILED': () => ({ sendEmailOnlineError: true }),
  },
);

/**
 * These five are taken out so that the spread below does not offer them. Callers go through
 * getRolloutAcc, getAccountList, getListBank and transfer, which choose the right one and its
 * body.
 */
const { getAccounts, getBanks, getFastBanks, transferNormal, transferFast, ...operations } = transfer.operations;

/** The one-time code is asked for later, when the customer has confirmed. */
const toPrepare = (body: Body) => withChecksum({ ...body, notSendOTP: true });
/**
 * Stands outside the object below because it is offered there under two names, transferPrepare and
 * sendOtpAuto.
 */
const transferPrepare = (body: TransferPrepareRequest) => operations.transferPrepare(toPrepare(body));
/**
 * Without a trace id, or with an empty one, the options have no traceId key at all instead of an
 * undefined one.
 */
const traced = (traceId?: string) => (traceId ? { traceId } : {});

/**
 * The spread has to stay first: the entries after it replace the plain operations of the same
 * name. Those that are not named again, such as reset, getAccInternal and checkSoftOtp, are passed
 * on unchanged.
 */
export const transferOperations = {
  ...operations,
  /** The accounts that can pay. */
  getRolloutAcc: () => getAccounts({ acctType: "'CA','SA'", currencyCode: 'VND' }),
  // Asks for more account types than getRolloutAcc, by status and without a currency, so the
  // result can include accounts that are not meant to pay.
  getAccountList: () => getAccounts({ acctType: "'CA','LN','SA','PPC'", status: "'ACTV','DORM','MATU'" }),
  // transType has to be in the body, because the reducer reads it back to choose the list for the
  // answer.
  getBeneficiary: (transType: BeneficiaryKind) => operations.getBeneficiary({ transType }),
  // Kind Y gets the list for normal transfers; the other kinds get the fast one.
  getListBank: (type: TransferType) => (type === 'Y' ? getBanks() : getFastBanks()),

  // This and the next four pass their argument on as it is and just give it a precise type.
  selectBenefitAcc: (chosen: Beneficiary) => operations.selectBenefitAcc(chosen),
  selectBenefitAccInterbank: (chosen: Beneficiary) => operations.selectBenefitAccInterbank(chosen),
  selectBank: (bank: BankListEntry | null) => operations.selectBank(bank),
  setSchedule: (fields: Partial<ScheduleDraft>) => operations.setSchedule(fields),
  setScheduleTransfer: (fields: Partial<TransferState>) => operations.setScheduleTransfer(fields),
  /** What the customer had typed travels along, for the offer of a normal transfer when the bank is closed. */
  getAccInterbank: (
    body: Body,
    prefillData?: { remark?: string; transferAmount?: string | number },
    declined?: () => void,
  ) => operations.getAccInterbank(body, { prefillData, declined }),

  transferPrepare,
  sendOtpAuto: transferPrepare,
  // Goes through toPrepare like an ordinary transfer, so greeting and idCard are already in the
  // body when the checksum is taken.
  sendOtpLucky: (body: TransferPrepareRequest & { greeting?: string; idCard?: string }) =>
    operations.sendOtpLucky(toPrepare(body)),
  // The token names the prepared transaction that the code is for. The trace id travels beside the
  // body, in the options.
  sendOtpOnly: (body: { tokenTransaction?: string }, traceId?: string) => operations.sendOtpOnly(body, traced(traceId)),
  /** The customer's code for something prepared, or what the soft token makes its own of. */
  challengeOf: ({ tokenTransaction, traceId }: { tokenTransaction?: string; traceId?: string }) =>
    transferOperations.sendOtpOnly({ tokenTransaction }, traceId),
  // N and Y complete through transferNormal. The rest, an empty or undefined kind included, go
  // through transferFast, and of these just A gets a checksum. Both operations have the type
  // TRANSFER, so transferComplete and transferError are filled whichever was used.
  transfer: (kind: TransferType | '' | undefined, body: Body, traceId?: string): ApiAction<TransferResult> =>
    kind === 'N' || kind === 'Y'
      ? transferNormal(body, traced(traceId))
      : transferFast(kind === 'A' ? withChecksum(body) : body, traced(traceId)),

  prepareBatchSML: (body: TransferPrepareRequest, traceId?: string) =>
    operations.prepareBatchSML(body, traced(traceId)),
  sendOTPBatch: (body: { tokenTransaction?: string }, traceId?: string) =>
    operations.sendOTPBatch(body, traced(traceId)),
  // The checksum is added here, so callers pass the body without cs. One that is already in it
  // does not alter the sum.
  transferBatch: (body: Body, traceId?: string) => operations.transferBatch(withChecksum(body), traced(traceId)),

  // The question is fixed and takes nothing from the caller. Its answer goes to limitLeftLimit,
  // which a reset leaves in place.
  leftLimitAmount: () =>
    operations.leftLimitAmount({ serviceType: 'TR', p1: 'TR', p2: 'S', moduleId: INTERBANK_MODULE }),
};
