import type { Body, Failure } from '#/core/api/types';
import { answer, slice, unanswered } from '#/core/slice';
import { Translator } from '#/core/translator';
import { Utils } from '#/core/utils';
import type { VaVerificationData } from './fengshui';

/** The customer's phone number as an account number: what it costs, and under which terms. */
export type PhoneNumberOffer = { phone?: string; fee?: number; term?: string; listPrx?: string[] };

const initial = {
  dataVACompleted: null as PhoneNumberOffer | null,
  dataVAError: null as Failure | null,
  ...unanswered('checkIdentifyNumberCompleted', 'checkIdentifyNumberError', 'buyNumberCompleted', 'buyNumberError'),
  ...unanswered('buyNumberOtpCompleted', 'buyNumberOtpError', 'cancelNumberCompleted', 'cancelNumberError'),
  ...unanswered('cancelNumberOtpCompleted', 'cancelNumberOtpError'),
};

const flags = { usingEdge: true } as const;

export const virtualAccount = slice('virtualAccount', initial, {
  getDataVA: { type: 'GET_DATA_VA', request: 'getDataVA', flags, keeps: 'dataVACompleted', fails: 'dataVAError' },
  checkIdentifyNumber: {
    type: 'CHECK_IDENTIFY_NUMBER',
    request: 'checkIdentifyNumber',
    flags,
    keeps: 'checkIdentifyNumberCompleted',
    fails: 'checkIdentifyNumberError',
    /** 1, 2 and 3: the number cannot be had. */
    gives: answer<{ checkResults?: number }>(),
  },
  buyNumberIdentify: {
    type: 'BUY_IDENTIFY_NUMBER',
    request: 'buyNumberIdentify',
    flags,
    needs: 'tokenTransaction',
    keeps: 'buyNumberCompleted',
    fails: 'buyNumberError',
    gives: answer<VaVerificationData>(),
  },
  completeBuyNumberIdentify: {
    type: 'IDENTIFY_NUMBER_OTP',
    request: 'completeBuyNumberIdentify',
    flags,
    keeps: 'buyNumberOtpCompleted',
    fails: 'buyNumberOtpError',
    gives: answer<object>(),
  },
  cancelNumberIdentify: {
    type: 'CANCEL_IDENTIFY_NUMBER',
    request: 'cancelNumberIdentify',
    flags,
    needs: 'tokenTransaction',
    keeps: 'cancelNumberCompleted',
    fails: 'cancelNumberError',
    gives: answer<VaVerificationData>(),
  },
  completeCancelNumberIdentify: {
    type: 'CANCEL_IDENTIFY_NUMBER_OTP',
    request: 'completeCancelNumberIdentify',
    flags,
    keeps: 'cancelNumberOtpCompleted',
    fails: 'cancelNumberOtpError',
    gives: answer<object>(),
  },
  reset: { type: 'RESET_VA', takes: () => initial },
});

const { getDataVA, reset, ...asked } = virtualAccount.operations;
const withLanguage = (body?: Body) => ({ ...body, lang: Utils.convertLanguage(Translator.locale) });

export const virtualAccountOperations = {
  reset,
  getDataVA: () => getDataVA(withLanguage()),
  checkIdentifyNumber: (body: Body) => asked.checkIdentifyNumber(withLanguage(body)),
  buyNumberIdentify: (body: Body) => asked.buyNumberIdentify(withLanguage(body)),
  completeBuyNumberIdentify: (body: Body) => asked.completeBuyNumberIdentify(withLanguage(body)),
  cancelNumberIdentify: (body: Body) => asked.cancelNumberIdentify(withLanguage(body)),
  completeCancelNumberIdentify: (body: Body) => asked.completeCancelNumberIdentify(withLanguage(body)),
};
