import { answer, slice, unanswered } from '#/core/slice';
import type { Prepared } from '#/features/accounts/state/records';
import type {
  CardCatalogue,
  ClassicCatalogue,
  ClassicOffer,
  CreditCardInitResult,
  DeliveryAddress,
  IdentityCheck,
  NewCard,
  Place,
} from '../records';

/** Opens the identity vendor's kit for one capture. */
export type OcrTokenResult = {
  respDomain: { access_key: string; secret: string };
  xrequestId: string;
  exprireAt?: string;
};

const initial = {
  /** For the credit card that is being ordered, whatever its kind. */
  initCardCredit: null as (CreditCardInitResult & ClassicOffer) | null,

  /** Where it goes; the customer picks that on a screen of its own. */
  selectedAddress: null as DeliveryAddress | null,

  ...unanswered('listStaffCardCredit', 'prepareDataCard', 'completeDataCard'),
  ...unanswered('listData', 'prepareData', 'completeData'),
  ...unanswered('contractIds', 'prepareReissueCard', 'completeReissueDataCard'),
};

const EDGE = { usingEdge: true } as const;
const EDGE_GET = { ...EDGE, method: 'GET' } as const;

const places = { gives: answer<Place[]>(), needs: '[]' } as const;

export const opencard = slice('opencard', initial, {
  getListCardCredit: {
    type: 'LIST_CARD_CREDIT',
    request: 'listCardCredit',
    flags: EDGE_GET,
    keeps: 'listStaffCardCredit',
    gives: answer<CardCatalogue>(),
  },
  // Each card has a place of its own to go to.
  getInitCardCredit: {
    type: 'INIT_CARD_CREDIT',
    request: 'initCardCredit',
    flags: EDGE,
    clears: ['selectedAddress'],
    keeps: 'initCardCredit',
  },
  getPrepareCardCredit: {
    type: 'PREPARE_CARD_CREDIT',
    request: 'prepareCardCredit',
    flags: EDGE,
    keeps: 'prepareDataCard',
    gives: answer<Prepared>(),
    needs: 'tokenTransaction',
  },
  completeCardCredit: {
    type: 'COMPLETE_CARD_CREDIT',
    request: 'completeCardCredit',
    flags: EDGE,
    keeps: 'completeDataCard',
    gives: answer<NewCard>(),
  },

  getListInfo: {
    type: 'GET_LIST_INFO',
    request: 'creditCardListInfo',
    keeps: 'listData',
    gives: answer<ClassicCatalogue>(),
  },
  init: { type: 'INIT', request: 'creditCardInit', clears: ['selectedAddress'], keeps: 'initCardCredit' },
  prepareRegister: {
    type: 'PREPARE',
    request: 'creditCardPrepare',
    keeps: 'prepareData',
    gives: answer<Prepared>(),
    needs: 'tokenTransaction',
  },
  completeRegister: {
    type: 'REGISTER',
    request: 'creditCardComplete',
    keeps: 'completeData',
    gives: answer<NewCard>(),
  },

  getListContractId: {
    type: 'GET_LIST_CONTRACT_ID',
    request: 'getListContractId',
    flags: EDGE_GET,
    keeps: 'contractIds',
    gives: answer<string[]>(),
  },
  getOCRToken: { type: 'GET_OCR_TOKEN', request: 'getOCRToken', flags: EDGE_GET, gives: answer<OcrTokenResult>() },
  verifyCustomerInfoV2: {
    type: 'VERIFY_CUSTOMER_INFO_V2',
    request: 'verifyCustomerInfoV2',
    flags: EDGE,
    gives: answer<IdentityCheck[]>(),
  },
  initReissueCreditCard: {
    type: 'INIT_REISSUE_CREDIT_CARD',
    request: 'initReissueCreditCard',
    flags: EDGE,
    keeps: 'initCardCredit',
  },
  getPrepareCardReissueCredit: {
    type: 'PREPARE_CARD_REISSUE_CREDIT',
    request: 'prepareCardReissueCredit',
    flags: EDGE,
    keeps: 'prepareReissueCard',
    gives: answer<Prepared>(),
    needs: 'tokenTransaction',
  },
  completeReissueCardCredit: {
    type: 'COMPLETE_REISSUE_CARD_CREDIT',
    request: 'completeReissueCreditCard',
    flags: EDGE,
    keeps: 'completeReissueDataCard',
    gives: answer<NewCard>(),
  },

  setSelectedAddress: { type: 'SELECTED_ADDRESS', takes: 'selectedAddress' },
  resetAddress: { type: 'RESET_ADDRESS', clears: ['selectedAddress'] },
  getProvince: { type: 'GET_PROVINCE', request: 'creditCardGetProvince', flags: EDGE_GET, ...places },
  getDistrict: { type: 'GET_DISTRICT', request: 'creditCardGetDistrict', ...places },
  getDistrictForAddress: {
    type: 'GET_DISTRICT_ADDRESS',
    request: 'creditCardGetDistrictForAddress',
    flags: EDGE,
    ...places,
  },
  getWards: { type: 'GET_WARD', request: 'creditCardGetWards', flags: EDGE, ...places },
  getSubBranch: { type: 'GET_SUB_BRANCH', request: 'creditCardGetSubbranch', ...places },
});

export const { operations: openCardOperations } = opencard;
