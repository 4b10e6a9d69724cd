import { answer, slice, unanswered } from '#/core/slice';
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

const GET = { usingEdge: true, method: 'GET', hideError: true } as const;
const POST = { usingEdge: true, hideError: true } as const;

/** What a birthday says by one way of reading. */
const interpretation = <const Kept extends string>(type: string, keeps: Kept) =>
  ({ type, request: 'quillaInterpretation', flags: POST, keeps, gives: answer<InterpretationRecord>() }) as const;
/** Numbers for the digits that such a reading suggests. */
const suggested = (type: string) =>
  ({ type, request: 'quillaGetListAcc', flags: GET, gives: answer<PremiumNumberRecord[]>() }) as const;
/** Numbers that the customer has put aside, opened or let go. */
const managed = <const Kept extends string>(type: string, keeps: Kept) =>
  ({ type, request: 'getListManagementAccount', flags: GET, keeps, gives: answer<QuillaManagementItem[]>() }) as const;

/** The newest answer to each question. Screens take the answer to their own from `useAsk`. */
export const quilla = slice(
  'quilla',
  {
    quillaProductList: null as QuillaProductConfigItem[] | null,
    ...unanswered('quillaValidate', 'quillaTncTermContent', 'quillaInit', 'quillaAccList'),
    ...unanswered('quillaHorosInit', 'quillaZodiacInit', 'quillaNumerologyInit'),
    ...unanswered('accountPayment', 'quillaPrepairCompleted', 'quillaCompleteCompleted', 'quillaGenerateQRComplete'),
    ...unanswered('quillaListManagementAccountPending', 'quillaListManagementAccountSuccess'),
    ...unanswered('quillaListManagementAccountOverdue'),
  },
  {
    quillaValidate: {
      type: 'QUILLA_VALIDATE',
      request: 'quillaValidate',
      flags: GET,
      keeps: 'quillaValidate',
      gives: answer<{ isAllowed?: boolean }>(),
    },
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
      gives: answer<{ termContents?: TermsDocumentRecord[] }>(),
    },
    quillaTNCTermConfirm: { type: 'QUILLA_TNC_TERM_CONFIRM', request: 'quillaTNCTermConfirm', flags: POST },

    // Whose birthday it is, what it says, and the numbers that there are.
    quillaInit: {
      type: 'QUILLA_INIT',
      request: 'quillaInitV2',
      flags: { ...GET, hideError: false },
      keeps: 'quillaInit',
      gives: answer<Profile>(),
    },
    quillaInterpretationHorosInit: interpretation('QUILLA_INTERPRETATION_HOROS_INIT', 'quillaHorosInit'),
    quillaInterpretationZodiacInit: interpretation('QUILLA_INTERPRETATION_ZODIAC_INIT', 'quillaZodiacInit'),
    quillaInterpretationNumerologyInit: interpretation('QUILLA_INTERPRETATION_NUMEROLOGY_INIT', 'quillaNumerologyInit'),
    quillaGetListHorosAcc: suggested('QUILLA_GET_ACC_HOROS_LIST'),
    quillaGetListZodiacAcc: suggested('QUILLA_GET_ACC_ZODIAC_LIST'),
    quillaGetListNumerologyAcc: suggested('QUILLA_GET_ACC_NUMEROLOGY_LIST'),
    quillaGetListAcc: {
      type: 'QUILLA_GET_ACC_LIST',
      request: 'quillaGetListAcc',
      flags: GET,
      keeps: 'quillaAccList',
      gives: answer<PremiumNumberRecord[]>(),
    },

    // Paying for one of them.
    getAccounts: {
      type: 'GET_ACCOUNT',
      request: 'accountList',
      keeps: 'accountPayment',
      gives: answer<PaymentAccount[]>(),
    },
    quillaVerifyOfficerId: {
      type: 'QUILLA_VERIFY_OFFICER_ID',
      request: 'verifyOfficerId',
      flags: { ...GET, hideError: false },
      gives: answer<Officer>(),
    },
    quillaPrepair: {
      type: 'PREPAIRE',
      request: 'quillaPrepair',
      flags: POST,
      keeps: 'quillaPrepairCompleted',
      gives: answer<PreparedPayment>(),
    },
    quillaComplete: {
      type: 'PAY_COMPLETE',
      request: 'quillaComplete',
      flags: POST,
      keeps: 'quillaCompleteCompleted',
      gives: answer<{ imageUrl?: string }>(),
    },
    quillaGenerateQR: {
      type: 'QUILLA_GENERATE_QR',
      request: 'quillaGenerateQR',
      flags: GET,
      keeps: 'quillaGenerateQRComplete',
      gives: answer<PaymentCode>(),
    },

    quillaGetListManagementAccountPending: managed(
      'QUILLA_GET_LIST_MANAGEMENT_ACCOUNT_PENDING',
      'quillaListManagementAccountPending',
    ),
    quillaGetListManagementAccountSuccess: managed(
      'QUILLA_GET_LIST_MANAGEMENT_ACCOUNT_SUCCESS',
      'quillaListManagementAccountSuccess',
    ),
    quillaGetListManagementAccountOverdue: managed(
      'QUILLA_GET_LIST_MANAGEMENT_ACCOUNT_OVERDUE',
      'quillaListManagementAccountOverdue',
    ),
    quillaUnHoldAccount: {
      type: 'QUILLA_UN_HOLD_ACCOUNT',
      request: 'unHoldAccount',
      flags: { ...POST, hideError: false },
    },
  },
);
export const quillaOperations = quilla.operations;

/** What only newcomers ask for: they pay by code alone, and prove nothing for it. */
export const quillaNtb = slice(
  'quilla_ntb',
  {
    /** The number that the newcomer has put aside, and who had advised it. */
    quillaBeautyAccount: null as HeldNumber | null,
    ...unanswered('quillaBeautyAccountError', 'quillaRegisterCompleted', 'quillaGenQrCompleted'),
  },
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
      gives: answer<{ tokenTransaction?: string; billNumber?: string }>(),
    },
    quillaNtbGenQr: {
      type: 'QUILLA_NTB_GENERATE_QR',
      request: 'quillaNtbGenerateQr',
      flags: POST,
      keeps: 'quillaGenQrCompleted',
      gives: answer<PaymentCode>(),
    },
  },
);
export const quillaNtbOperations = quillaNtb.operations;
