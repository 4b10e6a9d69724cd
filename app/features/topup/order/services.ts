import type { ApiAction, Body } from '#/core/api/types';
import type { RootState } from '#/core/house';
import { push, type RouteName } from '#/core/navigation';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import type { PaymentAccount } from '#/features/accounts/state/records';
import type { NoAnswer } from '#/features/auth/verification/useEnding';
import { productOperations } from '#/features/bills/state/product';
import type { PreparedTransaction, TopUpResult } from '#/features/bills/types';
import { vetcOperations } from '../state/vetc';
import type { TopUpFacts } from './types';

type Service = {
  accounts: (state: RootState) => readonly PaymentAccount[] | undefined;
  /** Sends the customer's code, or what the soft token's code is computed from. */
  challenge: (prepared: PreparedTransaction) => ApiAction<PreparedTransaction>;
  complete: (body: Body, prepared: PreparedTransaction) => ApiAction<TopUpResult>;
  /** Where a refused top-up begins again. */
  redoTransaction: RouteName;
  showResult: (facts: TopUpFacts, answer?: TopUpResult, noAnswer?: NoAnswer) => void;
};

const TOP_UPS: Service = {
  accounts: ({ product }) => product.account,
  challenge: ({ tokenTransaction, traceId }) =>
    productOperations.sendOTPRechargeOnly({ tokenTransaction }, { traceId }),
  complete: (body, { traceId }) => productOperations.completeRecharge(body, { traceId }),
  redoTransaction: 'RechargeScreen',
  showResult(facts, { status, message, data } = {}, noAnswer) {
    const bought = typeof data === 'string' ? { data } : data;
    push('BuyingCardSuccess', {
      ...facts,
      ...(status ? { status, paramsMessage: message } : bought),
      redoTransaction: 'RechargeScreenV2',
      onSwitchTransaction: () => void dispatch(productOperations.setProduct()),
      ...noAnswer,
    });
  },
};

const TOLLS: Service = {
  accounts: ({ vetc }) => vetc.initData.accounts,
  challenge: ({ tokenTransaction }) => vetcOperations.sendOtpOnly({ tokenTransaction }),
  complete: (body) => vetcOperations.complete(body),
  redoTransaction: 'VETCScreen',
  showResult: (facts, answer, noAnswer) =>
    push('VETCSuccessScreen', {
      ...facts,
      message: noAnswer || answer?.status ? t('vetc.transaction_pending') : undefined,
      redoTransaction: 'VETCScreen',
    }),
};

const PREPAID_CARDS: Service = {
  ...TOP_UPS,
  complete: (body, prepared) =>
    prepared.isTrust ? TOP_UPS.complete(body, prepared) : productOperations.completePrepaidCardAPI(body),
};

/** Toll accounts and prepaid cards are topped up by services of their own. */
export const serviceOf = ({ serviceTypeCode }: TopUpFacts) =>
  serviceTypeCode === 'vetc' ? TOLLS : serviceTypeCode === 'vietduc' ? PREPAID_CARDS : TOP_UPS;
