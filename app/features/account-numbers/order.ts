import type { ApiAction } from '#/core/api/types';
import { t } from '#/core/translator';
import { birthBody } from './birthDate';
import type { FengShuiOrder, NicknameOrder } from './routes';
import { fengshuiOperations, type VaVerificationData } from './state/fengshui';

export type UnprovedOrder = (NicknameOrder & { isFengshui?: undefined }) | (FengShuiOrder & { isFengshui: true });

/** Has the bank prepare the order. Whoever proves it by code is sent one each time. */
export function prepareOrder(order: UnprovedOrder): ApiAction<VaVerificationData> {
  if (!order.isFengshui) {
    const { acctNo } = order.selectedAcc;
    return fengshuiOperations.initializeTVesk({
      vaAccount: order.tVeskValue,
      relatedAccountNo: acctNo,
      paymentAccountNo: acctNo,
    });
  }
  return fengshuiOperations.prePay({
    ...birthBody(order),
    feeCode: order.selectedAcc.feeCode,
    vaAccount: order.selectedAcc.accountNumber,
    relatedAccount: order.acctNo.acctNo,
    paymentAccount: order.feeAcctNo.acctNo,
  });
}

/** What is bought, at which price, and the account that pays. */
export const purchaseOf = (order: UnprovedOrder) =>
  order.isFengshui
    ? {
        label: t('fengshui.fengshui_number'),
        number: order.selectedAcc.accountNumber,
        price: order.selectedAcc.price,
        payer: order.feeAcctNo.acctNo,
      }
    : {
        label: t('fengshui.tvesk_account'),
        number: order.tVeskValue,
        price: order.price,
        payer: order.selectedAcc.acctNo,
      };
