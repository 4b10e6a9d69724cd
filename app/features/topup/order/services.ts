import type { ApiAction, Body } from '#/core/api/types';
import type { RootState } from '#/core/house';
import { push, type RouteName } from '#/core/navigation';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import type { PaymentAccount } from '#/features/accounts/state/records';
import { maybeAutomatic } from '#/features/bills/payment/manageAutomatic';
import { maskedCard } from '#/features/bills/payment/RecentBillList';
import type { PreparedTransaction, TopUpResult } from '#/features/bills/records';
import { productOperations } from '#/features/bills/state/product';
import type { Open } from '#/flows/verification/places';
import { vetcOperations } from '../state/vetc';
import { trackPhone } from '../tracking';
import type { TollOrder, TopUpFacts } from './records';

type Service = {
  accounts: (state: RootState) => readonly PaymentAccount[] | undefined;
  /** Sends the customer's code, or what the soft token's code is computed from. */
  challenge: (prepared: PreparedTransaction) => ApiAction<PreparedTransaction>;
  complete: (body: Body, prepared: PreparedTransaction) => ApiAction<TopUpResult>;
  /** Where a refused top-up begins again. */
  redoTransaction: RouteName;
  /** The receipt is found by the transaction's token. */
  showResult: (facts: TopUpFacts, tokenTransaction?: string) => void;
  /** What the customer reads beside the amount while nobody knows. */
  open: (facts: TopUpFacts & Partial<TollOrder>) => Open;
};

/** Where a bought card's code goes. */
export const sentTo = ({ email, mobile }: TopUpFacts) => [email, mobile].filter(Boolean).join(', ');

const forget = () => void dispatch(productOperations.setProduct());

const TOP_UPS: Service = {
  accounts: ({ product }) => product.account,
  challenge: ({ tokenTransaction, traceId }) =>
    productOperations.sendOTPRechargeOnly({ tokenTransaction }, { traceId }),
  complete: (body, { traceId }) => productOperations.completeRecharge(body, { traceId }),
  redoTransaction: 'RechargeScreen',
  open: ({ contractNo }) => ({ at: 'accounts', facts: [{ label: t('product.customer_code'), value: contractNo }] }),
  showResult: (facts) =>
    push('BuyingCardSuccess', { ...facts, redoTransaction: 'RechargeScreenV2', onSwitchTransaction: forget }),
};

/** How `SuccessScreen` knows that the customer stands there by phone number. */
const BY_PHONE = '0';
const PHONES: Service = {
  ...TOP_UPS,
  open: ({ contractNo }) => ({ at: 'accounts', facts: [{ label: t('infomation.phone'), value: contractNo }] }),
  showResult(facts, tokenTransaction) {
    trackPhone(facts);
    push('SuccessScreen', {
      amount: facts.amount,
      customerInfo: facts.contractNo,
      typeService: BY_PHONE,
      titleServices: facts.title,
      content: t('product.exchange_success'),
      typeModule: 'RG',
      tokenTransaction,
      redoTransaction: 'RechargeScreen',
      onSwitchTransaction: forget,
    });
  },
};

const PHONE_CARDS: Service = {
  ...TOP_UPS,
  open: (facts) => ({
    at: 'accounts',
    unknown: `${t('vetc.transaction_pending')}. ${t('product.card_under_way', { to: sentTo(facts) })}`,
    facts: [{ label: t('product.title_card_type'), value: facts.selectedService }],
  }),
};

const TOLLS: Service = {
  accounts: ({ vetc }) => vetc.initData.accounts,
  challenge: ({ tokenTransaction }) => vetcOperations.sendOtpOnly({ tokenTransaction }),
  complete: (body) => vetcOperations.complete(body),
  redoTransaction: 'VETCScreen',
  showResult: (facts) => push('VETCSuccessScreen', { ...facts, redoTransaction: 'VETCScreen' }),
  open({ contractNo, startDate }) {
    const today = `${t('vetc.transaction_pending')}. ${t('vetc.mess_timeout')}`;
    return {
      at: 'accounts',
      unknown: startDate ? maybeAutomatic('product.Automatic_deposit_management', today) : today,
      facts: [{ label: t('vetc.plate_number'), value: contractNo }],
    };
  },
};

const PREPAID_CARDS: Service = {
  ...TOP_UPS,
  open({ contractNo, isNow, tranDate }) {
    const facts = [{ label: t('product.card_number'), value: maskedCard(contractNo) }];
    // No page lists what is to be loaded on a later day.
    return isNow === false
      ? { at: 'nowhere', unknown: t('product.card_planned_unknown', { day: tranDate }), facts }
      : { at: 'accounts', facts };
  },
  complete: ({ authStr, type, ...body }, prepared) =>
    prepared.isTrust
      ? TOP_UPS.complete(body, prepared)
      : productOperations.completePrepaidCardAPI({ ...body, otpInput: authStr }),
};

/** What is sold in a way of its own. Toll accounts and prepaid cards are topped up by services of their own. */
const SERVICES: Partial<Record<TopUpFacts['serviceTypeCode'], Service>> = {
  mobile: PHONES,
  mobile_card: PHONE_CARDS,
  vetc: TOLLS,
  vietduc: PREPAID_CARDS,
};
export const serviceOf = ({ serviceTypeCode }: TopUpFacts) => SERVICES[serviceTypeCode] ?? TOP_UPS;
