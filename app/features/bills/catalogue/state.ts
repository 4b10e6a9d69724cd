import type { Body } from '#/core/api/types';
import { keptIn, useLoad } from '#/core/load';
import { useSelector } from '#/core/store';
import { productOperations } from '../state/product';

const { getServiceListPayment, getCheckBill, checkPayBill, checkPayBillCard, sendOtp, sendOtpBillCard } =
  productOperations;

/** What can be paid, in the bank's groups. */
export function useGroups() {
  const known = useSelector(({ product }) => product.servicesListPayment);
  return keptIn(
    known,
    useLoad(() => getServiceListPayment({ moduleType: 'BP' })),
  );
}

/** Bills of the older catalogue, paid from an account or by credit card. */
export const catalogueOperations = {
  find: (contactNo: string, serviceId: string | number) => getCheckBill({ serviceId, contactNo }),
  prepare: (body: Body, isPayBillCard: boolean) => (isPayBillCard ? checkPayBillCard : checkPayBill)(body),
  complete: (body: Body, isPayBillCard: boolean, traceId?: string) =>
    (isPayBillCard ? sendOtpBillCard : sendOtp)(body, { traceId }),
};
