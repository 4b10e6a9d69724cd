import { useState } from 'react';
import { digitsOf } from '#/components/fields/amount';
import { useChosenFor } from '#/components/hooks/useChosenFor';
import { useLookup } from '#/core/load';
import type { TextKey } from '#/core/translator';
import { common } from '#/core/utils';
import { operators } from '#/core/utils/operators';
import { isWholeNumber, phoneNumber } from '#/core/utils/phoneNumber';
import { SERVICES_TYPE } from '../codes';
import type { CatalogueFormParams } from '../params';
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
  code?: TextKey;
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
    code: 'product.ticket_code',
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
  const [contractNo, setContractNo] = useState(() =>
    byPhone ? phoneNumber(start.contractNo ?? '') : (start.contractNo ?? ''),
  );
  const [entered, setEntered] = useState(contractNo);
  const namesCarrier = byPhone && !provesAtOnce;
  // A number that was changed may belong to another carrier.
  const [picked, pickSupplier] = useChosenFor<Supplier | undefined>(namesCarrier && contractNo, start.selectedService);

  const listed = useSuppliers(serviceList ? undefined : categoryCode);
  const suppliers: readonly Supplier[] =
    serviceList ??
    (listed.data ?? []).map(({ serviceId = '', serviceName = '', serviceType }) => ({
      serviceId,
      serviceName,
      serviceType,
    }));
  const carrier = namesCarrier ? operators.phoneFormatNetwork(contractNo) : '';
  const only = suppliers.length === 1 ? suppliers[0] : undefined;
  const supplier = picked ?? only ?? suppliers.find(({ serviceName }) => carrier && serviceName?.includes(carrier));

  const isComplete = byPhone ? isWholeNumber(contractNo) : !!contractNo.trim() && contractNo === entered;
  const about = [supplier?.serviceId, contractNo.trim()] as const;
  const isTyped = !choosesBills || hasNoBills(supplier);
  const found = useLookup(
    supplier && isComplete && !hasNoBills(supplier) ? ([contractNo.trim(), supplier.serviceId] as const) : undefined,
    ([code, serviceId]) => catalogueOperations.find(code, serviceId),
    { pause: byPhone ? 500 : 0 },
  );
  const [first] = found.data ?? [];
  const due = first?.amount ?? 0;
  const [typed, setTyped] = useChosenFor<string | undefined>(about, undefined);
  const [bills, chooseBills] = useChosenFor([about, found.data], NO_BILLS);
  const amount = isTyped
    ? Number(digitsOf(typed ?? due))
    : bills.reduce((sum, bill) => (bill.checked ? sum + Number(bill.amount) : sum), 0);

  const offersAutomatic = !!byPhone && common.checkAutoPayment(Number(supplier?.serviceId));
  const [isAutomatic, setAutomatic] = useChosenFor(about, false);
  const [hasAccepted, setAccepted] = useChosenFor([about, isAutomatic], false);

  return {
    contractNo,
    setContractNo,
    isComplete,
    enter: () => setEntered(contractNo),
    suppliers,
    supplier,
    pickSupplier,
    loads: serviceList ? [] : [listed],
    found,
    first,
    bills,
    chooseBills,
    amount,
    isTyped,
    setTyped,
    /** What the field of the amount shows. */
    shown: String(typed ?? (due || '')),
    note: namesCarrier && first && amountNote(supplier, due),
    offersAutomatic,
    isAutomatic,
    setAutomatic,
    hasAccepted,
    setAccepted,
    isSchedule: offersAutomatic && isAutomatic,
    /** Nothing can be paid before the supplier has said what is owed. */
    isOpen: found.loading || !!found.failure || (!isTyped && !!contractNo && !amount),
  };
}
