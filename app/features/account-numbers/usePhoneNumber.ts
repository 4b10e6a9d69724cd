import { useEffect, useEffectEvent } from 'react';
import { useAsk } from '#/core/ask';
import { Config } from '#/core/config';
import { push } from '#/core/navigation';
import { useSelector } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { isSecure } from '#/core/webPage';
import type { PaymentAccount } from '#/features/accounts/state/records';
import { virtualAccountOperations } from './state/virtualAccount';

/** Why the bank does not give the number out. */
const REFUSALS: Record<number, TextKey> = {
  1: 'virtual_account.error_message_1',
  2: 'virtual_account.error_message_2',
  3: 'virtual_account.error_message_3',
};

/** The customer's phone number as an account number: what it costs, and whether an account can have it. */
export function usePhoneNumber() {
  const offer = useSelector(({ virtualAccount }) => virtualAccount.dataVACompleted);
  const failed = useSelector(({ virtualAccount }) => !!virtualAccount.dataVAError);
  const [askOffer, loading] = useAsk();
  const [ask, busy] = useAsk();
  const load = () => askOffer(virtualAccountOperations.getDataVA(), { repeatable: true });
  const open = useEffectEvent(() => {
    if (!offer) void load();
  });
  useEffect(open, []);

  const check = async ({ acctNo, alias, availableBalance }: PaymentAccount) => {
    const { phone = '', fee } = offer ?? {};
    const wish = virtualAccountOperations.checkIdentifyNumber({ numberIdentify: phone, accNo: acctNo });
    const answer = await ask(wish, { repeatable: true });
    if (!answer.ok) return;
    const refusal = REFUSALS[answer.data?.checkResults ?? 0];
    if (refusal) return Utils.toast(t(refusal));
    push('ConfirmBuyScreen', {
      identifyNumber: phone,
      fromAcc: acctNo,
      fromAccName: alias,
      fromAccAmount: availableBalance,
      fee,
    });
  };
  const openTerms = () => void Utils.openUrl(isSecure(offer?.term) ? offer.term : Config.URL_SITE);
  return { offer, failed: failed && !offer && !loading, load, check, busy, openTerms };
}
