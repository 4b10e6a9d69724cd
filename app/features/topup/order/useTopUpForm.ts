import { useEffect, useEffectEvent } from 'react';
import type { Body } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { keptIn, useLoad } from '#/core/load';
import { useSelector } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { BILL_PAYMENT_TYPE } from '#/features/bills/codes';
import { supplierOf, usePickedSupplier } from '#/features/bills/payment/suppliers';
import type { ServiceItem } from '#/features/bills/records';
import { productOperations } from '#/features/bills/state/product';
import { usePayingAccount } from '#/features/bills/usePayingAccount';
import { balanceFor } from '#/flows/balance';
import { useEntered } from '#/flows/keptForms';
import { useProofPrompts } from '#/flows/verification/useProofPrompts';
import { formTracking } from '../tracking';
import { KINDS, type Kind } from './kinds';
import type { TopUpFacts, TopUpOrder } from './records';

type Start = {
  serviceId?: string;
  amount?: string;
  /** The seller is the carrier of this number, unless the customer knows better. */
  phone?: string;
};
type Question = readonly [answer: unknown, missing?: TextKey];

/** What the forms for the fixed amounts share: who pays, who sells, how much, and having the bank prepare it. */
export function useTopUpForm(kind: Kind, title: string, start: Start = {}) {
  const { catalogue, groupType, entered } = KINDS[kind];
  const { accounts, account, pickAccountNo, load } = usePayingAccount();
  const groups = useSelector(({ product }) => product[catalogue]);
  const services = groups.find((group) => group.groupType === groupType)?.serviceList ?? [];
  const [picked, pickService] = usePickedSupplier<ServiceItem>(start.phone);
  const known =
    start.phone === undefined
      ? services.find(({ serviceId }) => String(serviceId) === start.serviceId)
      : supplierOf(start.phone, services);
  const service = picked ?? known;
  const [amount, setAmount] = useEntered('amount', Number(start.amount) || 0);
  const { getServiceList, queryServiceListTC } = productOperations;
  const listed = useLoad(() =>
    catalogue === 'servicesList' ? getServiceList({ moduleType: BILL_PAYMENT_TYPE.TOPUP }) : queryServiceListTC(),
  );
  const [ask, preparing] = useAsk();
  const { canConfirm, prompts } = useProofPrompts();
  const tracking = formTracking(KINDS[kind]);

  const open = useEffectEvent(() => tracking.opened(title));
  useEffect(() => open(), []);

  /** Says what is missing; otherwise the order as the bank has understood it, if it has. */
  const prepare = async (
    questions: readonly Question[],
    more: Partial<TopUpFacts>,
    fields: Body,
  ): Promise<TopUpOrder | undefined> => {
    const missing = questions.find(([answer]) => !answer)?.[1];
    if (missing) Utils.toast(t(missing));
    if (missing || !account || !service) return;
    if (amount > (await balanceFor(amount, account, ask, productOperations.getAccount())))
      return void Utils.toast(t('transfer.exceed_available_balance'));

    const facts: TopUpFacts = {
      title,
      serviceTypeCode: kind,
      selectedService: service.serviceName,
      amount,
      tranDate: Utils.currentDateToStringServerDate(),
      rolloutAccountNo: account.acctNo,
      ...more,
    };
    tracking.entered(entered, facts);
    const answer = await ask(
      productOperations.sendOTPRecharge({
        serviceId: service.serviceId,
        contractNo: facts.contractNo,
        amount,
        tranDate: facts.tranDate,
        isSchedule: false,
        rolloutAccountNo: facts.rolloutAccountNo,
        notSendOTP: true,
        ...fields,
      }),
      { repeatable: true },
    );
    if (answer.ok && !canConfirm(answer.data)) return;
    tracking.prepared(service.serviceName, amount, answer.ok ? null : answer.failure, facts.contractNo);
    if (answer.ok) return { ...facts, prepared: answer.data };
  };

  return {
    accounts,
    account,
    pickAccountNo,
    services,
    service,
    pickService,
    amount,
    setAmount,
    prepare,
    preparing,
    prompts,
    loads: [load, keptIn(services, listed)],
  };
}
