import type { ApiAction, ApiMeta, Body } from '#/core/api/types';
import { type RequestId, resourceHttp } from '#/core/house';
import { answer, slice, unanswered } from '#/core/slice';
import type { Prepared } from '#/features/accounts/state/records';
import type {
  CardCatalogue,
  CardFees,
  Contract,
  CreditCardInitResult,
  DeliveryAddress,
  IdentityRecord,
  IssuedCard,
  Place,
  ReceivingBranch,
} from '../records';

const initial = {
  /** What the bank has granted before it was asked. */
  ...unanswered('creditCardOpeningData'),
  /** Whom it knows the customer as. */
  customerInfoData: null as IdentityRecord | null,
  /** For the card that is being ordered. */
  initCreditCardInfoData: null as (CreditCardInitResult & { isExistSecretQuestion?: boolean }) | null,
  /** Where it goes; the customer picks that on a screen of its own. */
  selectedAddress: null as DeliveryAddress | null,
};

const EDGE = { usingEdge: true } as const;
const EDGE_GET = { ...EDGE, method: 'GET' } as const;

const places = { gives: answer<Place[]>(), needs: '[]' } as const;

export const preApprove = slice('pre-approve', initial, {
  getCreditCardOpening: {
    type: 'GET_CREDIT_CARD_OPENING',
    request: 'getCreditCardOpening',
    flags: EDGE_GET,
    clears: ['creditCardOpeningData'],
    keeps: 'creditCardOpeningData',
    gives: answer<CardCatalogue>(),
  },
  getCustomerInfo: {
    type: 'GET_CUSTOMER_INFO',
    request: 'getCustomerInfoForPreApprove',
    flags: EDGE_GET,
    clears: ['customerInfoData'],
    keeps: 'customerInfoData',
  },
  // Each card has a place of its own to go to.
  initCreditCardInfo: {
    type: 'INIT_CREDIT_CARD_INFO',
    request: 'creditCardInfo',
    flags: EDGE_GET,
    clears: ['initCreditCardInfoData', 'selectedAddress'],
    keeps: 'initCreditCardInfoData',
  },
  getReferralBranches: {
    type: 'GET_REFERRAL_BRANCH',
    request: 'getReferralBranches',
    flags: EDGE_GET,
    gives: answer<ReceivingBranch[]>(),
  },
  getCardFee: { type: 'GET_CARD_FEE', request: 'getCardFee', flags: EDGE_GET },

  setSelectedAddress: { type: 'SET_SELECTED_ADDRESS', takes: 'selectedAddress' },
  getProvinceForAddress: {
    type: 'GET_PROVINCE_ADDRESS',
    request: 'getProvincesForPreApprove',
    flags: EDGE_GET,
    ...places,
  },
  getDistrictsForAddress: {
    type: 'GET_DISTRICT_ADDRESS',
    request: 'getDistrictsForPreApprove',
    flags: EDGE,
    ...places,
  },
  getWardsForAddress: { type: 'GET_WARD_ADDRESS', request: 'getWardsForPreApprove', flags: EDGE, ...places },
  getDistricts: { type: 'GET_DISTRICT_BRANCH', request: 'getDistrictsForBranch', ...places },
  getSubBranch: { type: 'GET_SUB_BRANCH', request: 'creditCardGetSubbranch', ...places },

  prepareIssuanceCard: {
    type: 'PRE_PARE_ISSUANCE_CARD',
    request: 'prepareIssuanceCard',
    flags: EDGE,
    gives: answer<Prepared & Contract>(),
  },
  getTermMappingIdForPreApprove: {
    type: 'GET_TERM_MAPPING',
    request: 'getTermMappingIdForPreApprove',
    flags: EDGE_GET,
  },
  confirmTermTNC: { type: 'CONFIRM_TERM_TNC', request: 'confirmTermTNC', flags: EDGE },
  makeTransPreApprove: {
    type: 'MAKE_TRANSACTION_NEW',
    request: 'makeTransPreApprove',
    flags: EDGE,
    gives: answer<{ authVerificationId?: string }>(),
  },
  completeCardIssuance: {
    type: 'COMPLETE_OPEN_CARD',
    request: 'completeCardIssuance',
    flags: EDGE,
    gives: answer<IssuedCard>(),
  },
});

const { operations } = preApprove;

/** A request about one thing, which its path names. */
const about =
  <Answer>(operation: (body?: Body, flags?: Partial<ApiMeta>) => ApiAction<unknown>, id: RequestId, after = '') =>
  (name: string, body?: Body) =>
    operation(body, { uri: `${resourceHttp[id].uri}/${encodeURIComponent(name)}${after}` }) as ApiAction<Answer>;

export const preApproveOperations = {
  ...operations,
  initCreditCardInfo: (cardCode: string) =>
    about<(typeof initial)['initCreditCardInfoData']>(operations.initCreditCardInfo, 'creditCardInfo')(cardCode, {
      isCardApproval: false,
    }),
  getCardFee: about<CardFees | null>(operations.getCardFee, 'getCardFee', '/fee'),
  getTermMappingIdForPreApprove: about<{ content?: string } | null>(
    operations.getTermMappingIdForPreApprove,
    'getTermMappingIdForPreApprove',
  ),
  confirmTermTNC: about<{ status?: number | string } | null>(operations.confirmTermTNC, 'confirmTermTNC', '/confirm'),
};
