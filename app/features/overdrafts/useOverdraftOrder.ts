import { digitsOf } from '#/components/fields/amount';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { useEntered } from '#/flows/keptForms';
import { FLOWS } from './flows';
import { type Flow, faultOf, leftOf } from './order';
import type { OverdraftOfferInit } from './state/records';

/** What the customer asks for, beginning with all that is left of the limit. */
export function useOverdraftOrder(flow: Flow, offer: OverdraftOfferInit) {
  const [amount, setAmount] = useEntered('amount', String(leftOf(offer) ?? ''));
  const [picked, pick] = useEntered('account', '');
  const [debits, setDebits] = useEntered('debits', false);
  const [saleCode, setSaleCode] = useEntered('saleCode', '');
  const account = offer.accounts?.find(({ acctNo }) => acctNo === picked) ?? offer.accounts?.[0];

  const goOn = () => {
    const fault = faultOf(flow, offer, amount, account?.acctNo);
    const purpose = offer.purposeList?.[0]?.code;
    if (fault || !account) return Utils.toast(t(fault ?? 'overdraft.account_empty'));
    if (!purpose) return Utils.toast(t('overdraft.no_purpose'));
    push(FLOWS[flow].condition, {
      body: {
        odLimitAmount: digitsOf(amount),
        rolloutAcctNo: account.acctNo,
        effectiveDate: Utils.toStringServerDate(offer.effectiveDate),
        expireDate: Utils.toStringServerDate(offer.expiredDate),
        purpose,
        isAutoDept: debits,
        flagAfc: offer.flagAfc,
        saleCode,
      },
    });
  };
  return { amount, setAmount, account, pick, debits, setDebits, saleCode, setSaleCode, goOn };
}
