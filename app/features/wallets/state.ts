/*
 * Declares the applePay slice with its two requests, whose operations screens use through
 * applePayActions.
 */
import { slice } from '#/core/slice';

/**
 * Shared by both requests, so a change here alters how each of them is sent.
 */
const EDGE = { usingEdge: true } as const;

export const applePay = slice(
  'applePay',
  {},
  {
    uselessVerify: { type: 'USELESS_VERIFY', request: 'cardVerifyOtp', flags: EDGE },
    requestNewCard: { type: 'REQUEST_NEW_CARD', request: 'dspDeal', flags: EDGE },
  },
);
/**
 * VerifyAddCard passes uselessVerify from here to Confirmation as its request.
 */
export const applePayActions = applePay.operations;
