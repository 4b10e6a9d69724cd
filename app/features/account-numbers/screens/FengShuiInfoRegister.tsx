/*
 * Lets the customer pick the account that pays for a number and prepares the order. Pressing
 * continue settles the paying account, compares its balance with the price, asks for the order to
 * be prepared, and opens the confirmation with the proof from that answer. A failure at one of
 * these steps keeps the customer on this page.
 */
import { useState } from 'react';
import { SelectAccountNew } from '#/components/accounts/SelectAccountNew';
import { FormPage } from '#/components/pages/FormPage';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { sourceFor } from '#/flows/balance';
import { useShownAccount } from '#/flows/useShownAccount';
import { useProofPrompts } from '#/flows/verification/useProofPrompts';
import { NumberFee } from '../components/NumberFee';
import { prepareOrder } from '../order';
import type { AccountNumbersRoutes } from '../routes';
import { fengshuiOperations } from '../state/fengshui';

/** What the number costs, and which account pays. */
export default function FengShuiInfoRegister({ route }: ScreenProps<AccountNumbersRoutes['FengShuiInfoRegister']>) {
  const order = route.params;
  // The order's acctNo holds a whole account record, not a bare number, so it can stand in as the
  // payer below.
  const { acctNo: linked, selectedAcc } = order;
  const accounts = useSelector(({ fengshui }) => fengshui.listAcct);
  const [picked, setPicked] = useState<string>();
  // Until an account is shown from the store's list, the linked account is the payer.
  const payer = useShownAccount(accounts, picked) ?? linked;
  const [ask, busy] = useAsk();
  const { canConfirm, prompts } = useProofPrompts();
  const goOn = async () => {
    const { price } = selectedAcc;
    const feeAcctNo = await sourceFor(price, payer, ask, fengshuiOperations.getAcountList());
    // A balance equal to the price is enough: 500 against 500 goes on, 499 does not.
    if (price > Number(feeAcctNo.availableBalance)) return Utils.showAlertClose(t('fengshui.limit_amount'));
    // The same object is prepared and then pushed, so the account confirmed is the account the
    // proof was made for.
    const paid = { ...order, feeAcctNo };
    const answer = await ask(prepareOrder({ ...paid, isFengshui: true }), { repeatable: true });
    // An answer that succeeded is not sufficient by itself; canConfirm must also accept the proof
    // before the confirmation opens.
    if (answer.ok && canConfirm(answer.data)) push('FengShuiConfirm', { ...paid, proof: answer.data });
  };
  return (
    <FormPage
      title={t('fengshui.title_info_register')}
      subTitle={t('fengshui.title_info_register_sub')}
      topbar={{ homeAlert: true, homeAlerMess: t('fengshui.action_home') }}
      busy={busy}
      onContinue={goOn}
      over={prompts}
    >
      <NumberFee {...order} />
      <SelectAccountNew
        isDropdown
        title={t('fengshui.acc_fee')}
        data={accounts}
        account={payer}
        onSelectAccount={({ acctNo }) => setPicked(acctNo)}
      />
    </FormPage>
  );
}
