import type { Whole } from '#/core/answers';
import { answer, slice } from '#/core/slice';
import { useSelector } from '#/core/store';
import type { PaymentAccount } from '#/features/accounts/state/records';
import type { TermContent, Terms } from '../records';
import { consentAt, firstTerms, inLanguage } from '../terms';

export type VoxaState = {
  voxaTNCContent: TermContent;
  voxaTNCContentError: unknown;
  /** Accounts that the loan can be paid out to. */
  accountPayment: PaymentAccount[];
  errorGetAccount: unknown;
};
const initial: VoxaState = {
  voxaTNCContent: {},
  voxaTNCContentError: null,
  accountPayment: [],
  errorGetAccount: null,
};

const edge = { usingEdge: true, method: 'POST', hideError: true, isGetFullResponse: true } as const;

export const voxa = slice('voxa', initial, {
  getVoxaSTH: {
    type: 'GET_VOXA_STH',
    request: 'newCustomerInformation',
    flags: { ...edge, method: 'GET', isHalden: true },
    gives: answer<Whole<Biometrics>>(),
  },
  getVOXATncContent: {
    type: 'GET_VOXA_TNC_CONTENT',
    request: 'getTncContent',
    flags: { ...edge, isHalden: true },
    keeps: (_, action) => ({ voxaTNCContent: firstTerms(action) }),
    fails: 'voxaTNCContentError',
    gives: answer<Whole<Terms>>(),
  },
  createVOXATnc: {
    type: 'CREATE_VOXA_TNC',
    request: 'createTnc',
    flags: edge,
    gives: answer<Whole<{ termMappingId?: string }>>(),
  },
  confirmVOXATnc: { type: 'CONFIRM_VOXA_TNC', request: 'tncConfirm', flags: edge, gives: answer<Whole>() },
  generateUrlVoxa: {
    type: 'GENERATE_URL_VOXA',
    request: 'generateUrlVoxa',
    flags: { hideError: true, isGetFullResponse: true },
    gives: answer<Whole<{ deepLink?: string }>>(),
  },
  getAcountList: {
    type: 'GET_ACCOUNT',
    request: 'accountList',
    flags: { hideError: true },
    keeps: 'accountPayment',
    fails: 'errorGetAccount',
  },
  resetVoxa: {
    type: 'RESET_HALDEN',
    clears: ['voxaTNCContent', 'voxaTNCContentError', 'accountPayment', 'errorGetAccount'],
  },
});

export const useVOXAStore = () => useSelector((state) => state.voxa);

type Biometrics = { onboardingCollectionStatus?: string; certExpirationDays?: number | null };

export const LOAN_TERMS = 'LOAN_VOXA';
export const DATA_CONSENT = 'LOAN_VOXA_PROTECT_PERSONAL_DATA';

const { operations } = voxa;

export const voxaOperations = {
  /** Whether the sister bank would recognise the customer. */
  getVoxaSTH: () => operations.getVoxaSTH(),
  resetVoxa: operations.resetVoxa,
  getVOXATncContent: () =>
    operations.getVOXATncContent({
      termCodes: [LOAN_TERMS, DATA_CONSENT],
      language: inLanguage('en_US'),
    }),
  /** Each press asks for a consent of its own. */
  createVOXATnc: (cifNo: string) =>
    operations.createVOXATnc({
      cifNo,
      termCode: DATA_CONSENT,
      requestKey: `VOXA_TNC_${Date.now()}`,
      source: 'MBA',
      force: true,
    }),
  confirmVOXATnc: (termMappingId: string) => operations.confirmVOXATnc({ status: 'AGREED' }, consentAt(termMappingId)),
  generateUrlVoxa: (accountNo: string, termMappingId: string) =>
    operations.generateUrlVoxa({ accountNo, termMappingId }),
  getAcountList: () => operations.getAcountList({ acctType: "'CA'", status: "'ACTV'", currencyCode: 'VND' }),
};
