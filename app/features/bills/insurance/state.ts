/*
 * Declares the part of the store in which the steps of paying a premium leave their results. Each
 * request is tied by keeps to the field for its answer and by fails to the field for its failure,
 * so a screen finds both side by side. All of them start as null, and reset brings back that
 * state.
 */
import type { Failure } from '#/core/api/types';
import { slice } from '#/core/slice';
import type { PreparedTransaction } from '../records';
import type { OtherFee, Policy, PremiumAnswer } from './records';

type PremiumState = {
  checkbillComplete: { partnerInfo?: Policy }[] | null;
  checkbillError: Failure | null;
  paybillComplete: PreparedTransaction | null;
  paybillError: Failure | null;
  payFinishComplete: PremiumAnswer | null;
  payFinishError: Failure | null;
  /** What else can be paid to the insurer. */
  listFee: OtherFee[] | null;
  /**
   * Belongs to getListFee, whose answer goes to listFee; the string in fails has to match this
   * spelling.
   */
  listFreeError: Failure | null;
};

/**
 * Also what reset returns, so a field added here is cleared along with the others.
 */
const initial: PremiumState = {
  checkbillComplete: null,
  checkbillError: null,
  paybillComplete: null,
  paybillError: null,
  payFinishComplete: null,
  payFinishError: null,
  listFee: null,
  listFreeError: null,
};

/** Premiums of insurance policies; bills have the slice `product`, whatever the names here say. */
export const billpayment = slice('billpayment', initial, {
  checkBill: { type: 'CHECK_BILL', request: 'checkBillPru', keeps: 'checkbillComplete', fails: 'checkbillError' },
  payBill: {
    type: 'PAY_BILL',
    request: 'payBillPru',
    keeps: 'paybillComplete',
    fails: 'paybillError',
    needs: 'tokenTransaction',
  },
  completeBill: {
    type: 'COMPLETE_BILL',
    request: 'payBillPruComplete',
    keeps: 'payFinishComplete',
    fails: 'payFinishError',
  },
  getListFee: { type: 'GET_LIST_FEE', request: 'getListFeePrudential', keeps: 'listFee', fails: 'listFreeError' },
  reset: { type: 'RESET', takes: () => initial },
});

export const billPaymentOperations = billpayment.operations;
