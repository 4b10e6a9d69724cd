import { useEffect, useEffectEvent, useState } from 'react';
import { useAsk } from '#/core/ask';
import { Utils } from '#/core/utils';
import { operators } from '#/core/utils/operators';
import type { PaymentVoucher } from '#/features/partners/vouchers/records';
import { usePayingAccount } from '#/features/shared/usePayingAccount';
import { PAYMENT_METHOD } from '../constants';
import { productOperations } from '../state/product';
import type { BillPaymentPrepareRequest, BillPaymentService, CardOption, CheckBillResult } from '../types';

/** Nobody waits for the answer to each key of a number. */
const PAUSE = 500;
const PHONE = /^(?:0|\+84)\d{9,10}$/;
/** The bank knows phone numbers in their national form. */
const national = (contractNo: string) => contractNo.trim().replace(/^\+84/, '0');

type Rules = {
  categoryCode: string;
  transType: 'BP' | 'RG';
  /** Customer code or phone number of an earlier payment. */
  contractNo?: string;
  /** Of an earlier payment: the form starts with it, whatever the number says. */
  service?: BillPaymentService;
  /** The supplier is known by the phone number, and what is owed is looked up as soon as the number is complete. */
  byPhone?: boolean;
};

/**
 * What every bill and top-up form does: the account that pays, the supplier, the customer's code there and what is owed.
 * Whatever was looked up belongs to the supplier and the code it was looked up for.
 */
export function useBillForm({ categoryCode, transType, byPhone, ...start }: Rules) {
  const { accounts, ...paying } = usePayingAccount();
  const [card, setCard] = useState<CardOption>();
  const [services, setServices] = useState<readonly BillPaymentService[]>([]);
  const [failed, setFailed] = useState(false);
  const [contractNo, setContractNo] = useState(start.contractNo ?? '');
  const [chosen, setChosen] = useState<{ service: BillPaymentService; contractNo: string }>();
  const [bills, setBills] = useState<Readonly<Record<string, CheckBillResult>>>({});
  const [chosenVoucher, setPaymentVoucher] = useState<{ voucher: PaymentVoucher; terms: string }>();
  const [load, loading] = useAsk();
  const [look, looking] = useAsk();

  const account = card ? undefined : paying.account;

  const carrier = byPhone ? operators.phoneFormatNetwork(contractNo) : '';
  const ofNumber = services.find(({ subGroupName }) => carrier && subGroupName === carrier);
  const only = services.length === 1 ? services[0] : undefined;
  // A number that was changed may belong to another carrier.
  const holds = chosen && (!byPhone || chosen.contractNo === contractNo);
  const listed = services.find(({ serviceCode }) => serviceCode === start.service?.serviceCode);
  const service = listed ?? start.service ?? (holds ? chosen.service : byPhone ? ofNumber : only);

  const isUnlisted = failed && !service;

  const question = `${service?.serviceCode}/${contractNo}`;
  const bill: CheckBillResult | undefined = bills[question];

  const loadServices = async () => {
    const answer = await load(productOperations.getBillPaymentServices({ categoryCode, channel: 'MB' }), {
      repeatable: true,
    });
    setFailed(!answer.ok);
    if (answer.ok) setServices(answer.data ?? []);
  };
  const open = useEffectEvent(loadServices);
  useEffect(() => void open(), []);

  const lookUp = async (at = service) => {
    if (!at || !contractNo.trim() || bills[`${at.serviceCode}/${contractNo}`]) return;
    const { serviceCode } = at;
    const body = { serviceCode, contractNo: national(contractNo) };
    const answer = await look(productOperations.billPaymentCheckBill(body), { repeatable: true });
    if (answer.ok && answer.data) {
      const found = answer.data;
      setBills((all) => ({ ...all, [`${serviceCode}/${contractNo}`]: found }));
    }
  };
  const lookUpSoon = useEffectEvent(() => void lookUp());
  const isKnown = contractNo !== '' && contractNo === start.contractNo;
  const isAsked = Boolean(service) && (isKnown || (byPhone && PHONE.test(contractNo)));
  useEffect(() => {
    if (!isAsked) return;
    const timer = setTimeout(lookUpSoon, isKnown ? 0 : PAUSE);
    return () => clearTimeout(timer);
  }, [question, isAsked]);

  /** A voucher was worked out for one payment: another supplier, code, amount or source makes it void. */
  const voucherFor = (amount: number) => {
    const terms = [question, amount, card?.contractNumber ?? account?.acctNo].join('/');
    return {
      voucher: chosenVoucher?.terms === terms ? chosenVoucher.voucher : undefined,
      setVoucher: (voucher?: PaymentVoucher | null) => voucher && setPaymentVoucher({ voucher, terms }),
    };
  };

  /** What is on the screen now, as the bank takes it. */
  const requestFor = (amount: number): BillPaymentPrepareRequest => {
    const { voucher } = voucherFor(amount);
    const { PAYMENT_METHOD_ACCT, PAYMENT_METHOD_CARD } = PAYMENT_METHOD;
    return {
      serviceCode: service?.serviceCode ?? '',
      contractNo: bill?.contractNo ?? national(contractNo),
      amount,
      paymentMethod: card ? PAYMENT_METHOD_CARD : PAYMENT_METHOD_ACCT,
      cardNumber: card?.contractNumber ?? null,
      tranDate: Utils.toStringServerDate(new Date()),
      rolloutAccountNo: account?.acctNo,
      promotionCode: voucher?.code,
      eVoucherCode: voucher?.serviceUseKey,
      paymentAmount: voucher && amount - (voucher.discountAmount ?? 0),
      transType,
      channel: 'MB',
      subGroupCode: service?.subGroupCode,
    };
  };

  return {
    accounts,
    account,
    card,
    pickAccountNo: (acctNo: string) => {
      setCard(undefined);
      paying.pickAccountNo(acctNo);
    },
    pickCard: setCard,
    services,
    service,
    pickService: (next: BillPaymentService) => {
      setChosen({ service: next, contractNo });
      if (!byPhone) void lookUp(next);
    },
    contractNo,
    setContractNo,
    bill,
    lookUp: () => void lookUp(),
    voucherFor,
    requestFor,
    loading: loading || paying.loading || looking,
    /** For a list that could not be loaded. */
    retry:
      paying.retry || isUnlisted
        ? () => {
            paying.retry?.();
            if (isUnlisted) void loadServices();
          }
        : undefined,
  };
}

export type BillForm = ReturnType<typeof useBillForm>;
