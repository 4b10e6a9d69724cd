import type { ApiAction, Body } from '#/core/api/types';
import { productOperations } from '../state/product';
import type { PreparedTransaction, ServiceGroup } from '../types';
import type { BillAnswer, FoundBill } from './records';

const { getServiceListPayment, getCheckBill, checkPayBill, checkPayBillCard, sendOtp, sendOtpBillCard } =
  productOperations;

type Found = ApiAction<FoundBill[]>;
type Prepared = ApiAction<PreparedTransaction>;
type Ended = ApiAction<BillAnswer>;

/** Bills of the older catalogue, paid from an account or by credit card. */
export const catalogueOperations = {
  groups: () => getServiceListPayment({ moduleType: 'BP' }) as ApiAction<ServiceGroup[]>,
  find: (contactNo: string, serviceId: string | number) => getCheckBill({ serviceId, contactNo }) as Found,
  prepare: (body: Body, byCard: boolean) => (byCard ? checkPayBillCard : checkPayBill)(body) as Prepared,
  complete: (body: Body, byCard: boolean, traceId?: string) =>
    (byCard ? sendOtpBillCard : sendOtp)(body, { traceId }) as Ended,
};
