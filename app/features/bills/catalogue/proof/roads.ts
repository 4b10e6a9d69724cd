import type { FailedParams } from '#/components/results/Failed';
import type { ApiAction, Body, Failure } from '#/core/api/types';
import { eventBus } from '#/core/eventBus';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import type { PremiumAnswer } from '../../insurance/records';
import { billPaymentOperations } from '../../insurance/state';
import type { SuccessScreenParams } from '../../params';
import type { BillingCardOption, PreparedTransaction } from '../../records';
import type { BillAnswer } from '../records';
import { catalogueOperations } from '../state';
import { trackEnd } from '../tracking';

type Order = {
  prepared: PreparedTransaction;
  amount: number;
  /** What the customer is known by where the money goes. */
  contractNo: string;
  /** What that is called. */
  codeName: string;
};
export type PremiumOrder = Order & { pays: 'premium' };
export type BillOrder = Order & {
  pays: 'bill';
  titleServices: string;
  accountNo?: string;
  paymentType: string;
  /** Pays in place of an account. */
  card?: BillingCardOption;
  isAutoPayment: boolean;
  /** The code went out with the preparation. */
  codeSent?: boolean;
} & Pick<SuccessScreenParams, 'textButton' | 'disableLeftIcon'>;
/** A payment that the bank has prepared, on its way to its proof. */
export type ProofOrder = PremiumOrder | BillOrder;
/** The bank has asked for the customer's proof. */
export type ChallengedOrder = ProofOrder & { challenge?: PreparedTransaction };
export type CodeOrder = ProofOrder & { challenge: PreparedTransaction };

export type End = 'done' | 'unknown' | 'refusedCode' | 'refused';

export type Ended = {
  how: End;
  failure?: Failure;
  /** What the bank has said of a payment that it has made. */
  said?: string;
  /** The customer had the soft token's code before their eyes. */
  isCodePage: boolean;
};

type Road<Paid extends ProofOrder, Answer> = {
  codeScreen: 'PrudentialVerifySoftOtp' | 'BillingTransferVerifySoftOtpScreen';
  complete: (proof: Body, order: Paid) => ApiAction<Answer>;
  /** What only a payment that was made has in its answer, where it must have anything. */
  proof: ((answer: Answer) => unknown) | null;
  provesAll?: true;
  showResult: (answer: Answer, order: Paid) => void;
  /** For analytics. */
  track?: (order: Paid, end: Ended) => void;
  /** Of a refused payment: where it begins again, and what reports say of it. */
  failed: (isCodePage: boolean) => FailedParams;
};

const premium: Road<PremiumOrder, PremiumAnswer> = {
  codeScreen: 'PrudentialVerifySoftOtp',
  complete: (proof, { prepared: { traceId } }) => billPaymentOperations.completeBill(proof, { traceId }),
  proof: ({ data }) => data?.tranSn,
  provesAll: true,
  showResult: ({ message, data = {} }) =>
    push('PrudentialSuccess', { message, receipt: data, onSwitchTransaction: () => eventBus.emit('user_home') }),
  failed: (isCodePage) => ({
    redoTransaction: 'InsuranceScreen',
    titleServices: t('insurence.payment'),
    isPrudential: isCodePage,
    isVerifyPrudential: !isCodePage,
  }),
};

/** What the bank wants to hear of a card that pays. */
const ofCard = ({ contractNumber, cardExpiredDate }: BillingCardOption) => ({
  saveValue: '1',
  cardNumber: contractNumber,
  cardExpiredDate,
});

const bill: Road<BillOrder, BillAnswer> = {
  codeScreen: 'BillingTransferVerifySoftOtpScreen',
  complete: ({ authStr, type, ...proof }, { prepared: { traceId }, card, codeSent }) =>
    catalogueOperations.complete(
      { ...proof, ...(codeSent ? { otpInput: authStr } : { authStr, type }), ...(card && ofCard(card)) },
      !!card,
      traceId,
    ),
  proof: null,
  track: trackEnd,
  showResult: (answer, { amount, contractNo, codeName, titleServices, isAutoPayment, prepared, ...order }) =>
    push('SuccessScreen', {
      amount,
      customerInfo: contractNo,
      codeName,
      titleServices,
      textButton: order.textButton,
      disableLeftIcon: order.disableLeftIcon,
      content: t(isAutoPayment ? 'product.service_list.register_auto_payment_success' : 'product.bill_payment_success'),
      typeModule: 'BP',
      tokenTransaction: prepared.tokenTransaction,
      redoTransaction: 'BillPaymentV2Screen',
      ...answer,
    }),
  failed: () => ({ redoTransaction: 'BillPaymentV2Screen', isReported: true }),
};

/** Each order belongs to the road that it names. */
export const roadOf = (order: ProofOrder) =>
  (order.pays === 'premium' ? premium : bill) as Road<ProofOrder, PremiumAnswer | BillAnswer>;
