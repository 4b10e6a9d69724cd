import type { Failure } from '#/core/api/types';
import { answer, slice } from '#/core/slice';
import type { PaymentAccount } from '#/features/accounts/state/records';
import type {
  HeldNumber,
  InterpretationRecord,
  Officer,
  PaymentCode,
  PremiumNumberRecord,
  PreparedPayment,
  Profile,
  QuillaManagementItem,
  QuillaProductConfigItem,
  TermsDocumentRecord,
} from './records';

type Kept<Answer> = Answer | null;

type Quilla = {
  quillaValidate: Kept<{ isAllowed?: boolean }>;
  quillaProductList: Kept<QuillaProductConfigItem[]>;
  quillaTncTermContent: Kept<{ termContents?: TermsDocumentRecord[] }>;
  quillaInit: Kept<Profile>;
  quillaInterpretation: Kept<InterpretationRecord>;
  quillaAccList: Kept<PremiumNumberRecord[]>;
  accountPayment: Kept<PaymentAccount[]>;
  quillaPrepairCompleted: Kept<PreparedPayment>;
  quillaCompleteCompleted: Kept<{ imageUrl?: string }>;
  quillaGenerateQRComplete: Kept<PaymentCode>;
};

const GET = { usingEdge: true, method: 'GET', hideError: true } as const;
const POST = { usingEdge: true, hideError: true } as const;

/** The newest answer to each question. Screens take the answer to their own from `useAsk`. */
export const quilla = slice(
  'quilla',
  {
    quillaValidate: null,
    quillaProductList: null,
    quillaTncTermContent: null,
    quillaInit: null,
    quillaInterpretation: null,
    quillaAccList: null,
    accountPayment: null,
    quillaPrepairCompleted: null,
    quillaCompleteCompleted: null,
    quillaGenerateQRComplete: null,
  } as Quilla,
  {
    quillaValidate: { type: 'QUILLA_VALIDATE', request: 'quillaValidate', flags: GET, keeps: 'quillaValidate' },
    quillaGetProductConfig: {
      type: 'QUILLA_GET_PRODUCT_CONFIG',
      request: 'quillaGetConfig',
      flags: GET,
      keeps: 'quillaProductList',
    },
    quillaTNCTermContent: {
      type: 'QUILLA_TNC_TERM_CONTENT',
      request: 'quillaTNCTermContent',
      flags: POST,
      keeps: 'quillaTncTermContent',
    },
    quillaTNCTermConfirm: { type: 'QUILLA_TNC_TERM_CONFIRM', request: 'quillaTNCTermConfirm', flags: POST },

    // Whose birthday it is, what it says, and the numbers that there are.
    quillaInit: {
      type: 'QUILLA_INIT',
      request: 'quillaInitV2',
      flags: { ...GET, hideError: false },
      keeps: 'quillaInit',
    },
    quillaInterpretation: {
      type: 'QUILLA_INTERPRETATION',
      request: 'quillaInterpretation',
      flags: POST,
      keeps: 'quillaInterpretation',
    },
    quillaGetListAcc: {
      type: 'QUILLA_GET_ACC_LIST',
      request: 'quillaGetListAcc',
      flags: GET,
      keeps: 'quillaAccList',
    },

    // Paying for one of them.
    getAccounts: { type: 'GET_ACCOUNT', request: 'accountList', keeps: 'accountPayment' },
    quillaVerifyOfficerId: {
      type: 'QUILLA_VERIFY_OFFICER_ID',
      request: 'verifyOfficerId',
      flags: { ...GET, hideError: false },
      gives: answer<Officer>(),
    },
    quillaPrepair: { type: 'PREPAIRE', request: 'quillaPrepair', flags: POST, keeps: 'quillaPrepairCompleted' },
    quillaComplete: { type: 'PAY_COMPLETE', request: 'quillaComplete', flags: POST, keeps: 'quillaCompleteCompleted' },
    quillaGenerateQR: {
      type: 'QUILLA_GENERATE_QR',
      request: 'quillaGenerateQR',
      flags: GET,
      keeps: 'quillaGenerateQRComplete',
    },

    getListManagementAccount: {
      type: 'QUILLA_GET_LIST_MANAGEMENT_ACCOUNT',
      request: 'getListManagementAccount',
      flags: GET,
      gives: answer<QuillaManagementItem[]>(),
    },
    quillaUnHoldAccount: {
      type: 'QUILLA_UN_HOLD_ACCOUNT',
      request: 'unHoldAccount',
      flags: { ...POST, hideError: false },
    },
  },
);
export const quillaOperations = quilla.operations;

type QuillaNtb = {
  /** The number that the newcomer has put aside, and who had advised it. */
  quillaBeautyAccount: Kept<HeldNumber>;
  quillaBeautyAccountError: Kept<Failure>;
  quillaRegisterCompleted: Kept<{ tokenTransaction?: string; billNumber?: string }>;
  quillaGenQrCompleted: Kept<PaymentCode>;
};

/** What only newcomers ask for: they pay by code alone, and prove nothing for it. */
export const quillaNtb = slice(
  'quilla_ntb',
  {
    quillaBeautyAccount: null,
    quillaBeautyAccountError: null,
    quillaRegisterCompleted: null,
    quillaGenQrCompleted: null,
  } as QuillaNtb,
  {
    quillaNtbCheckHoldBeautyAccount: {
      type: 'QUILLA_NTB_CHECK_HOLD_BEAUTY_ACCOUNT',
      request: 'quillaCheckHoldBeautyAccount',
      flags: POST,
      clears: ['quillaBeautyAccount', 'quillaBeautyAccountError'],
      keeps: 'quillaBeautyAccount',
      fails: 'quillaBeautyAccountError',
    },
    quillaNtbUnHoldAccount: { type: 'QUILLA_NTB_UN_HOLD_ACCOUNT', request: 'unHoldAccount', flags: POST },
    quillaNtbRegister: {
      type: 'QUILLA_NTB_REGISTER',
      request: 'quillaNtbRegister',
      flags: POST,
      keeps: 'quillaRegisterCompleted',
    },
    quillaNtbGenQr: {
      type: 'QUILLA_NTB_GENERATE_QR',
      request: 'quillaNtbGenerateQr',
      flags: POST,
      keeps: 'quillaGenQrCompleted',
    },
  },
);
export const quillaNtbOperations = quillaNtb.operations;
