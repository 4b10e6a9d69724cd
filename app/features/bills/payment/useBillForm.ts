import { useState } from 'react';
import { useLookup } from '#/core/load';
import { Utils } from '#/core/utils';
import { isWholeNumber, phoneNumber } from '#/core/utils/phoneNumber';
import { appliedTo, discountOf } from '#/features/partners/vouchers/discount';
import type { PaymentVoucher } from '#/features/partners/vouchers/records';
import { useEntered, useEnteredFor } from '#/flows/keptForms';
import { usePhoneFault } from '#/flows/usePhoneFault';
import { PAYMENT_METHOD } from '../codes';
import type { BillPaymentPrepareRequest, BillPaymentService, CheckBillResult } from '../records';
import { productOperations } from '../state/product';
import { supplierOf, usePickedSupplier } from './suppliers';
import { useSource } from './useSource';
import { useSuppliers } from './useSuppliers';

/** Nobody waits for the answer to each key of a number. */
const PAUSE = 500;

type Rules = {
  categoryCode: string;
  transType: 'BP' | 'RG';
  /** Customer code or phone number of an earlier payment. */
  contractNo?: string;
  /** Of an earlier payment: whose customer the code belongs to. */
  service?: BillPaymentService;
  /** The supplier is known by the phone number, and what is owed is looked up as soon as the number is complete. */
  byPhone?: boolean;
  /** Credit cards pay too. */
  takesCards?: boolean;
};

/**
 * What every bill and top-up form does: the account that pays, the supplier, the customer's code there and what is owed.
 * Whatever was looked up belongs to the supplier and the code it was looked up for.
 */
export function useBillForm({ categoryCode, transType, byPhone, takesCards, ...start }: Rules) {
  const { load, source, ...paying } = useSource(takesCards);
  const { account, card } = paying;
  const [known] = useState(() => (byPhone ? phoneNumber(start.contractNo ?? '') : (start.contractNo ?? '')));
  const [contractNo, setContractNo] = useEntered('contractNo', known);
  const [entered, setEntered] = useState(contractNo);
  const [picked, pickSupplier] = usePickedSupplier(byPhone ? contractNo : undefined, start.service);
  const suppliers = useSuppliers(categoryCode);
  const services = suppliers.data ?? [];

  const listed = services.find(({ serviceCode }) => serviceCode === picked?.serviceCode);
  const only = services.length === 1 ? services[0] : undefined;
  const service = listed ?? picked ?? (byPhone ? supplierOf(contractNo, services) : only);

  const isComplete = byPhone ? isWholeNumber(contractNo) : Boolean(contractNo.trim()) && contractNo === entered;
  const phoneFault = usePhoneFault(byPhone ? contractNo : '', !!service || !services.length);
  const looked = useLookup(
    service && isComplete ? { serviceCode: service.serviceCode, contractNo: contractNo.trim() } : undefined,
    productOperations.billPaymentCheckBill,
    { pause: byPhone && contractNo !== known ? PAUSE : 0 },
  );
  const bill: CheckBillResult | undefined = looked.data ?? undefined;
  const question = `${service?.serviceCode}/${contractNo}`;

  const payer = card?.contractNumber ?? account?.acctNo;
  const about = [question, payer];
  const [chosenVoucher, chooseVoucher] = useEnteredFor<PaymentVoucher | undefined>('voucher', about, undefined);

  /** A voucher is chosen for one bill and source. What it is worth there follows the amount. */
  const voucherFor = (amount: number) => {
    const least = chosenVoucher ? Math.max(chosenVoucher.paymentMinAmount, discountOf(chosenVoucher, amount)) : 0;
    return {
      voucher: chosenVoucher && amount >= least ? appliedTo(chosenVoucher, amount) : undefined,
      /** The chosen voucher waits for a payment of at least so much. */
      least: amount < least ? least : undefined,
      setVoucher: (voucher?: PaymentVoucher | null) => chooseVoucher(voucher ?? undefined),
      dropVoucher: () => chooseVoucher(undefined),
    };
  };

  /** What is on the screen now, as the bank takes it. */
  const requestFor = (amount: number): BillPaymentPrepareRequest => {
    const { voucher } = voucherFor(amount);
    const { PAYMENT_METHOD_ACCT, PAYMENT_METHOD_CARD } = PAYMENT_METHOD;
    return {
      serviceCode: bill?.serviceCode || service?.serviceCode || '',
      contractNo: bill?.contractNo || contractNo.trim(),
      amount,
      paymentMethod: card ? PAYMENT_METHOD_CARD : PAYMENT_METHOD_ACCT,
      cardNumber: card?.contractNumber ?? null,
      tranDate: Utils.currentDateToStringServerDate(),
      rolloutAccountNo: account?.acctNo,
      promotionCode: voucher?.code,
      eVoucherCode: voucher?.serviceUseKey,
      paymentAmount: voucher || transType === 'RG' ? amount - (voucher?.discountAmount ?? 0) : undefined,
      transType,
      channel: 'MB',
      subGroupCode: service?.subGroupCode,
    };
  };

  return {
    ...paying,
    source,
    services,
    service,
    pickService(next: BillPaymentService) {
      if (looked.failure && next.serviceCode === service?.serviceCode) void looked.retry();
      pickSupplier(next);
      setEntered(contractNo);
    },
    contractNo,
    setContractNo,
    /** What is wrong with the phone number. */
    phoneFault,
    /** The customer has left the field of the code. */
    enter: () => setEntered(contractNo),
    bill,
    /** How the look-up of the bill goes: it shows at the field that it belongs to. */
    looked,
    /** Top-ups take an e-voucher only where the bank says so, bills unless it says that they don't. */
    takesVouchers: (service?.voucherSupport ?? (transType === 'RG' ? '0' : '1')) !== '0',
    voucherFor,
    requestFor,
    /** An earlier payment names its supplier itself. */
    loads: start.service ? [load] : [load, suppliers],
  };
}

export type BillForm = ReturnType<typeof useBillForm>;
