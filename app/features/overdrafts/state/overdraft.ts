import type { ApiAction } from '#/core/api/types';
import { answer, slice } from '#/core/slice';
import type {
  ODCloseResult,
  ODCompleteCloseBody,
  ODCreationInfo,
  ODListResult,
  ODOpenInfo,
  ODPaymentAccountInfo,
  ODRegisterBody,
  ODRegistered,
  ODRegisteredInfo,
  OverdraftCompleteBody,
  OverdraftPurpose,
  OverdraftRegisterResult,
  VerifyChallenge,
} from './records';

const initial = {
  creationInfo: null as ODCreationInfo | null,
  creationInfoError: null as unknown,
  /** The conditions that the customer agrees to. */
  listTCType: null as { content?: string } | null,
  getPaymentAccount: null as ODPaymentAccountInfo | null,
  purposeList: null as OverdraftPurpose[] | null,
  sendOTPRegister: null as ODRegistered | null,
  sendOTPRegisterError: null as unknown,
  saleCode: null as string | null,
  sendOTPOnly: null as VerifyChallenge | null,
  sendOTPOnlyError: null as unknown,
  completeRegister: null as OverdraftRegisterResult | null,
  completeRegisterError: null as unknown,
  openODInfo: null as ODOpenInfo | null,
  registedInfo: null as ODRegisteredInfo | null,
  registedInfoError: null as unknown,
  prepareData: null as VerifyChallenge | null,
  prepareError: null as unknown,
  completeData: null as ODCloseResult | null,
  completeError: null as unknown,
  selectedData: null as unknown,
  odList: null as ODListResult | null,
  odListError: null as unknown,
};

/** The overdraft that savings secure. */
export const overdraft = slice('overdraft', initial, {
  creationInfo: {
    type: 'CREATION_INFO',
    request: 'creationInfo',
    // The form says itself why there is no offer.
    flags: { hideError: true },
    clears: ['creationInfo', 'creationInfoError'],
    keeps: 'creationInfo',
    fails: 'creationInfoError',
  },
  dropOffer: { type: 'CREATION_INFO_COMPLETED', clears: ['creationInfoError'] },
  listTCType: { type: 'LIST_TC_TYPE', request: 'listTCType', clears: ['listTCType'], keeps: 'listTCType' },
  getPaymentAccount: {
    type: 'GET_PAYMENT_ACCOUNT',
    request: 'getPaymentAccount',
    clears: ['getPaymentAccount'],
    keeps: 'getPaymentAccount',
  },
  purposeList: { type: 'PURPOSE_LIST', request: 'purposeList', clears: ['purposeList'], keeps: 'purposeList' },
  sendOTPRegister: {
    type: 'SEND_OTP_REGISTER',
    request: 'overdraftSendOTPRegister',
    clears: ['sendOTPRegister', 'sendOTPRegisterError'],
    keeps: 'sendOTPRegister',
    fails: 'sendOTPRegisterError',
  },
  resetOTPRegisterError: { type: 'SEND_OTP_REGISTER_FAILED_RESET', clears: ['sendOTPRegisterError'] },
  saveSaleCode: { type: 'SAVE_SALE_CODE', takes: 'saleCode' },
  sendOtpOnly: {
    type: 'SEND_OTP_ONLY',
    request: 'sendOTPOnly',
    needs: 'tokenTransaction',
    clears: ['sendOTPOnly', 'sendOTPOnlyError'],
    keeps: 'sendOTPOnly',
    fails: 'sendOTPOnlyError',
  },
  completeRegister: {
    type: 'COMPLETE_REGISTER',
    request: 'overdraftCompleteRegister',
    clears: ['completeRegister', 'completeRegisterError'],
    keeps: 'completeRegister',
    fails: 'completeRegisterError',
  },
  openODInfo: { type: 'OPEN_OD_INFO', takes: 'openODInfo' },
  getODList: { type: 'GET_OD_LIST', request: 'getOverdraftList', keeps: 'odList', fails: 'odListError' },
  getRegistedInfo: {
    type: 'GET_REGISTER_INFO',
    request: 'getRegistedOverDraffInfo',
    flags: { hideError: true },
    clears: ['registedInfo', 'registedInfoError'],
    keeps: 'registedInfo',
    fails: 'registedInfoError',
  },
  prepareClose: {
    type: 'PREPARE',
    request: 'overdraftPrepareClose',
    needs: 'tokenTransaction',
    keeps: 'prepareData',
    fails: 'prepareError',
  },
  completeClose: {
    type: 'CLOSE',
    request: 'overdraftCompleteClose',
    clears: ['completeData', 'completeError'],
    keeps: 'completeData',
    fails: 'completeError',
    gives: answer<ODCloseResult | null>(),
  },
  selectedDataClose: { type: 'DATA_CLOSE_COMPLETED', takes: 'selectedData' },
  completeTransaction: { type: 'COMPLETE_TRANSACTION', clears: Object.keys(initial) as (keyof typeof initial)[] },
});

const { operations } = overdraft;

export const odSavingOperations = {
  ...operations,
  sendOTPRegister: (order: ODRegisterBody) => operations.sendOTPRegister(order),
  completeRegister: (proof: OverdraftCompleteBody) => operations.completeRegister(proof),
  completeClose: (proof: ODCompleteCloseBody) => operations.completeClose(proof),
  /** `settled` are the deposits that are paid out with the overdraft. */
  prepareClose: (accountNumber: string, seqNo: number | string, settled: string[]): ApiAction<VerifyChallenge> =>
    operations.prepareClose({ data: JSON.stringify({ [seqNo]: settled }), accountNumber }),
};
