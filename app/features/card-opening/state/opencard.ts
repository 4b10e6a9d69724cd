import type { ApiAction, Body } from '#/core/api/types';
import { answer, slice } from '#/core/slice';
import type { Prepared } from '#/features/accounts/state/records';
import type {
  CardCatalogue,
  ClassicCatalogue,
  ClassicOffer,
  CreditOffer,
  DeliveryAddress,
  IdentityCheck,
  NewCard,
  Place,
} from '../records';

const initial = {
  listStaffCardCredit: null as CardCatalogue | null,
  listData: null as ClassicCatalogue | null,
  /** Lines of cards that can be made anew. */
  contractIds: null as string[] | null,
  /** For the credit card that is being ordered, whatever its kind. */
  initCardCredit: null as (CreditOffer & ClassicOffer) | null,
  prepareDataCard: null as Prepared | null,
  completeDataCard: null as NewCard | null,

  /** Where it goes; the customer picks that on a screen of its own. */
  selectedAddress: null as DeliveryAddress | null,
};

const EDGE = { usingEdge: true } as const;
const EDGE_GET = { ...EDGE, method: 'GET' } as const;

export const opencard = slice('opencard', initial, {
  getListCardCredit: {
    type: 'LIST_CARD_CREDIT',
    request: 'listCardCredit',
    flags: EDGE_GET,
    keeps: 'listStaffCardCredit',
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
  },
  completeCardCredit: {
    type: 'COMPLETE_CARD_CREDIT',
    request: 'completeCardCredit',
    flags: EDGE,
    keeps: 'completeDataCard',
  },

  getListInfo: { type: 'GET_LIST_INFO', request: 'creditCardListInfo', keeps: 'listData' },
  init: { type: 'INIT', request: 'creditCardInit', clears: ['selectedAddress'], keeps: 'initCardCredit' },
  prepareRegister: { type: 'PREPARE', request: 'creditCardPrepare', keeps: 'prepareDataCard' },
  completeRegister: {
    type: 'REGISTER',
    request: 'creditCardComplete',
    keeps: 'completeDataCard',
  },

  getListContractId: {
    type: 'GET_LIST_CONTRACT_ID',
    request: 'getListContractId',
    flags: EDGE_GET,
    keeps: 'contractIds',
  },
  getOCRToken: { type: 'GET_OCR_TOKEN', request: 'getOCRToken', flags: EDGE_GET },
  verifyCustomerInfoV2: { type: 'VERIFY_CUSTOMER_INFO_V2', request: 'verifyCustomerInfoV2', flags: EDGE },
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
    keeps: 'prepareDataCard',
  },
  completeReissueCardCredit: {
    type: 'COMPLETE_REISSUE_CARD_CREDIT',
    request: 'completeReissueCreditCard',
    flags: EDGE,
    keeps: 'completeDataCard',
  },

  setSelectedAddress: { type: 'SELECTED_ADDRESS', takes: 'selectedAddress' },
  resetAddress: { type: 'RESET_ADDRESS', clears: ['selectedAddress'] },
  getProvince: { type: 'GET_PROVINCE', request: 'creditCardGetProvince', flags: EDGE_GET, gives: answer<Place[]>() },
  getDistrict: { type: 'GET_DISTRICT', request: 'creditCardGetDistrict', gives: answer<Place[]>() },
  getDistrictForAddress: {
    type: 'GET_DISTRICT_ADDRESS',
    request: 'creditCardGetDistrictForAddress',
    flags: EDGE,
    gives: answer<Place[]>(),
  },
  getWards: { type: 'GET_WARD', request: 'creditCardGetWards', flags: EDGE, gives: answer<Place[]>() },
  getSubBranch: { type: 'GET_SUB_BRANCH', request: 'creditCardGetSubbranch', gives: answer<Place[]>() },
});

/** Opens the identity vendor's kit for one capture. */
export type KitToken = {
  respDomain: { access_key: string; secret: string };
  xrequestId: string;
  exprireAt?: string;
};

const { operations } = opencard;
export const openCardOperations = {
  ...operations,
  getOCRToken: operations.getOCRToken as () => ApiAction<KitToken | null>,
  verifyCustomerInfoV2: operations.verifyCustomerInfoV2 as (body: Body) => ApiAction<IdentityCheck[] | null>,
};
