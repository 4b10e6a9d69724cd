import { useState } from 'react';
import { digitsOf } from '#/components/fields/amount';
import { useChosenFor } from '#/components/hooks/useChosenFor';
import { useLookup } from '#/core/load';
import type { TextKey } from '#/core/translator';
import { common } from '#/core/utils';
import { isWholeNumber, phoneNumber } from '#/core/utils/phoneNumber';
import { useEntered } from '#/flows/keptForms';
import { SERVICES_TYPE } from '../codes';
import type { CatalogueFormParams } from '../params';
import { supplierOf, usePickedSupplier } from '../payment/suppliers';
import { useSuppliers } from '../payment/useSuppliers';
import type { ChosenBill, Supplier } from './records';
import { amountNote, hasNoBills } from './rules';
import { catalogueOperations } from './state';

type Kind = {
  categoryCode: string;
  title: TextKey;
  /** Customers are known by their phone number, and their supplier by it. */
  byPhone?: true;
  /** The customer chooses among the open bills; otherwise an amount is paid on account. */
  choosesBills?: true;
  /** The bank asks for the proof at once, without a last look. */
  provesAtOnce?: true;
};

export const KINDS: Record<string, Kind> = {
  MobilePaymentInputScreen: {
    categoryCode: SERVICES_TYPE.POSTPAID_MOBILE,
    title: 'product.service_list.mobile_payment',
    byPhone: true,
  },
  ElectricPayment: {
    categoryCode: SERVICES_TYPE.ELECTRIC,
    title: 'product.service_list.electric',
    choosesBills: true,
  },
  FixedMobilePayment: {
    categoryCode: SERVICES_TYPE.HOME_PHONE,
    title: 'product.service_list.fixed_mobile',
    byPhone: true,
    provesAtOnce: true,
  },
  TicketForm: {
    categoryCode: SERVICES_TYPE.TICKET,
    title: 'product.service_list.ticket',
    provesAtOnce: true,
  },
};

const NO_BILLS: ChosenBill[] = [];

/** What is paid to whom: the supplier, the customer's code there, and the bills or the amount. */
export function useCatalogueBill(
  kind: Kind,
  { serviceList, categoryCode = kind.categoryCode, ...start }: CatalogueFormParams,
) {
  const { byPhone, choosesBills, provesAtOnce } = kind;
  const namesCarrier = byPhone && !provesAtOnce;
  const [contractNo, setContractNo] = useEntered(
    'contractNo',
    byPhone ? phoneNumber(start.contractNo ?? '') : (start.contractNo ?? ''),
  );
  const [entered, setEntered] = useState(contractNo);
  const [picked, pickSupplier] = usePickedSupplier<Supplier>(
    namesCarrier ? contractNo : undefined,
    start.selectedService,
  );
  const listed = useSuppliers(serviceList ? undefined : categoryCode);
  const suppliers: readonly Supplier[] =
    serviceList ??
    (listed.data ?? []).map(({ serviceId = '', serviceName = '', serviceType }) => ({
      serviceId,
      serviceName,
      serviceType,
    }));
  const only = suppliers.length === 1 ? suppliers[0] : undefined;
  const supplier = picked ?? only ?? (namesCarrier ? supplierOf(contractNo, suppliers) : undefined);

  const isComplete = byPhone ? isWholeNumber(contractNo) : !!contractNo.trim() && contractNo === entered;
  const about = [supplier?.serviceId, contractNo.trim()] as const;
  const found = useLookup(
    supplier && isComplete && !hasNoBills(supplier) ? ([contractNo.trim(), supplier.serviceId] as const) : undefined,
    ([code, serviceId]) => catalogueOperations.find(code, serviceId),
    { pause: byPhone ? 500 : 0 },
  );
  const [first] = found.data ?? [];
  const due = first?.amount ?? 0;
  const note = namesCarrier && found.data ? amountNote(supplier, due) : undefined;
  const isTyped = !note && (!choosesBills || hasNoBills(supplier));
  // What the customer has typed stands. What is owed only fills a field that is empty and was not emptied for this bill.
  const [typed, setTyped] = useEntered('amount', '');
  const [isEmptied, setEmptied] = useChosenFor(about, false);
  const shown = typed || (isEmptied || !due ? '' : String(due));
  const [bills, chooseBills] = useChosenFor([about, found.data], NO_BILLS);
  const chosen = bills.reduce((sum, bill) => (bill.checked ? sum + Number(bill.amount) : sum), 0);
  const amount = isTyped ? Number(digitsOf(shown)) : choosesBills ? chosen : due;

  const isOffered = !!byPhone && common.checkAutoPayment(Number(supplier?.serviceId));
  const [isOn, setOn] = useChosenFor(about, false);
  const [hasAccepted, setAccepted] = useChosenFor([about, isOn], false);

  return {
    payee: {
      suppliers,
      supplier,
      pickSupplier,
      contractNo,
      setContractNo,
      /** The customer has left the field of the code. */
      enter: () => setEntered(contractNo),
      isComplete,
      loads: serviceList ? [] : [listed],
    },
    owed: {
      found,
      first,
      bills,
      chooseBills,
      amount,
      /** The customer says how much. */
      isTyped,
      /** What the field of the amount shows. */
      shown,
      type: (next: string) => {
        setTyped(next);
        setEmptied(!next);
      },
      note,
      /** Nothing can be paid before the supplier has said what is owed. Whoever pays at once says it. */
      isOpen:
        (!provesAtOnce && (found.loading || !!found.failure)) || (!isTyped && !!supplier && !!contractNo && !amount),
    },
    automatic: { isOffered, isOn, setOn, hasAccepted, setAccepted, isSchedule: isOffered && isOn },
  };
}
