import { useLookup } from '#/core/load';
import { getState } from '#/core/store';
import { BUSINESS } from '../codes';
import type { PayingAccount, TransferOrderRecord } from '../records';
import { ttrOperations } from '../state';

/** What changing an order costs, paid from an account. */
export const useCheckingFee = ({ amount, currency }: TransferOrderRecord, account?: PayingAccount) =>
  useLookup(
    account && {
      cifNum: getState().user.cif,
      amount,
      currency,
      feeAccNo: account.acctNo,
      feeAccCurrency: account.currencyCode,
      type: BUSINESS.CHECKING_TYPE,
    },
    (query) => ttrOperations.getCheckingFee(query),
  );
