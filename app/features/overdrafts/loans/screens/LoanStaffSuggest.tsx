import { useRef, useState } from 'react';
import { amountText } from '#/components/fields/AmountLabel';
import { CheckBoxConfirm } from '#/components/fields/CheckBoxConfirm';
import { useVisit } from '#/components/hooks/useVisit';
import { InformationRow } from '#/components/lists/InformationRow';
import { FormPage } from '#/components/pages/FormPage';
import { PendingPage } from '#/components/pages/PendingPage';
import { SelectContract, SelectRates } from '#/components/pickers/SelectContract';
import type { BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { NoteSheet } from '#/components/sheets/NoteSheet';
import { useAsk } from '#/core/ask';
import { type Load, useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { useEntered } from '#/flows/keptForms';
import { LimitRow } from '../../components/LimitRow';
import { RateRow } from '../../components/RateRow';
import { forgetLoans } from '../forgetLoans';
import { faultOf, inWords, orderOf } from '../order';
import { type LoanCreditContract, loanStaffOperations } from '../state';

const titles = () => ({
  title: t('overdraft.loanStaff.suggest'),
  subTitle: t('overdraft.loanStaff.get_debt_online'),
});

function SuggestForm({ contracts, from }: { contracts: LoanCreditContract[]; from: Load<unknown> }) {
  const [chosen, choose] = useEntered('contract', 0);
  const [amount, setAmount] = useEntered('amount', '');
  const [agreed, setAgreed] = useState(false);
  const [ask, busy] = useAsk();
  const terms = useRef<BottomSheetHandle>(null);
  const contract = (contracts[chosen] ?? contracts[0])!;
  const value = contract.rates?.[0]?.value;
  const rate = value === undefined ? undefined : `${value}%`;

  const goOn = async () => {
    const fault = faultOf(contract, amount);
    if (fault) return Utils.toast(t(fault));
    const order = orderOf(contract, amount);
    if (!order) return;
    const answer = await ask(loanStaffOperations.loanSuggestPrepare(order), { repeatable: true });
    if (answer.ok) push('LoanStaffSuggestVerify', { ...order, challenge: answer.data });
  };

  return (
    <FormPage
      {...titles()}
      busy={busy}
      disabled={!agreed || !rate}
      onContinue={goOn}
      terms={
        <CheckBoxConfirm
          checked={agreed}
          onPress={() => setAgreed(!agreed)}
          text={t('overdraft.loanStaff.suggest_term_1')}
          textLink={t('overdraft.loanStaff.suggest_term_2')}
          onPressLink={() => terms.current?.show()}
        />
      }
      over={
        <NoteSheet
          ref={terms}
          title={t('product.recharge_service.term_title')}
          text={t('overdraft.loanStaff.term')}
          height={500}
        />
      }
    >
      <SelectContract
        title={t('overdraft.loanStaff.contract_credit')}
        textHolder={t('overdraft.loanStaff.select_contract')}
        data={contracts}
        first={chosen}
        onSelect={choose}
      />
      <InformationRow
        title={t('overdraft.loanStaff.credit_litmit')}
        content={amountText(contract.availableCreditLimit)}
      />
      <LimitRow title={t('overdraft.loanStaff.amount_suggest')} amount={amount} onChange={setAmount} />
      <InformationRow title={t('overdraft.loanStaff.suggest_day')} content={contract.disbursementDate} />
      <InformationRow title={t('overdraft.loanStaff.date_due')} content={contract.paymentDueDate} />
      <SelectRates
        title={t('overdraft.loanStaff.apply_interest_rates')}
        data={inWords(contract.rates)}
        textHolder=""
        readOnly
      />
      <RateRow title={t('overdraft.loanStaff.interest_rates')} rate={rate} from={from} />
    </FormPage>
  );
}

/** Asks for money under a credit contract. */
export default function LoanStaffSuggest({ route }: ScreenProps<undefined>) {
  useVisit(route.key, undefined, forgetLoans);
  const found = useLoad(loanStaffOperations.loanSuggestInit);
  if (found.data?.loanContracts?.length) return <SuggestForm contracts={found.data.loanContracts} from={found} />;
  const message = found.data && t('overdraft.loanStaff.empty_contract');
  return <PendingPage {...titles()} from={found} message={message} />;
}
