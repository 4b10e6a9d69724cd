import { type Row, slice } from '#/core/slice';
import type {
  OverdraftCompleteBody,
  OverdraftOfferInit,
  OverdraftRegisterBody,
  OverdraftRegisterResult,
  VerifyChallenge,
} from './records';

const initial = {
  initData: null as OverdraftOfferInit | null,
  initError: null as unknown,
  prepareData: null as VerifyChallenge | null,
  prepareError: null as unknown,
  completeData: null as OverdraftRegisterResult | null,
  completeError: null as unknown,
  selectedData: null as unknown,
};

type Requests = Record<'init' | 'prepare' | 'complete', NonNullable<Row<typeof initial>['request']>>;

/** Both products are asked for in the same way, each at a service of its own. */
function unsecured(prefix: string, requests: Requests) {
  const { operations, ...made } = slice(prefix, initial, {
    // The form says itself why there is no offer.
    init: { type: 'INIT', request: requests.init, flags: { hideError: true }, keeps: 'initData', fails: 'initError' },
    prepareRegister: {
      type: 'PREPARE',
      request: requests.prepare,
      needs: 'tokenTransaction',
      keeps: 'prepareData',
      fails: 'prepareError',
    },
    completeRegister: {
      type: 'REGISTER',
      request: requests.complete,
      clears: ['completeData', 'completeError'],
      keeps: 'completeData',
      fails: 'completeError',
    },
    selectedData: { type: 'SELECTED_DATA', takes: 'selectedData' },
  });
  return {
    ...made,
    operations: {
      ...operations,
      prepareRegister: (order: OverdraftRegisterBody) => operations.prepareRegister(order),
      completeRegister: (proof: OverdraftCompleteBody) => operations.completeRegister(proof),
    },
  };
}

export const overdraftonline = unsecured('overdraftOnline', {
  init: 'overdraftInitNN',
  prepare: 'overdraftPrepareRegisterNN',
  complete: 'overdraftCompleteRegisterNN',
});
export const overdraftstaff = unsecured('overdraftstaff', {
  init: 'overdraftInit',
  prepare: 'overdraftPrepareRegister',
  complete: 'overdraftStaffComplete',
});

export const overdraftOnlileOperations = overdraftonline.operations;
export const overdraftOperations = overdraftstaff.operations;
