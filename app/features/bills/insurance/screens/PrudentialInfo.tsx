/*
 * Takes a contract number, looks up its policy, lets the customer tick what to pay and has the
 * bank prepare the payment. The looked-up number drives the rest: it yields the policy, the ticks
 * are held for that number and policy, and the sum follows from both. Continuing sends the sum to
 * payBill and carries the prepared transaction to the confirm screen. Editing the number or
 * leaving the screen resets the bill state.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { QueryInput } from '#/components/fields/BillFields';
import { useChosenFor } from '#/components/hooks/useChosenFor';
import { FormPage } from '#/components/pages/FormPage';
import { useAsk } from '#/core/ask';
import { useLookup } from '#/core/load';
import { push } from '#/core/navigation';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { usePayingAccount } from '#/features/bills/usePayingAccount';
import { useEntered } from '#/flows/keptForms';
import { useProofPrompts } from '#/flows/verification/useProofPrompts';
import { scaled } from '#/themes/scale';
import { FoundNote } from '../../payment/FoundNote';
import { FeeList } from '../FeeList';
import { PolicyFacts } from '../PolicyFacts';
import { lacksFee, NOTHING, premiumOf, warningOf } from '../premium';
import { billPaymentOperations } from '../state';

/** The insurer, as the bank's bill service knows it. */
const SERVICE = { serviceId: '820001', channel: 'MBA', type: 'INSURANCE' } as const;
const { checkBill, payBill, reset } = billPaymentOperations;

/** What is paid on an insurance policy: the premium that is due, what the insurer has advanced, and other fees. */
export default function PrudentialInfo() {
  const { accounts, account, pickAccountNo, load } = usePayingAccount();
  const [contractNo, setContractNo] = useEntered<string | undefined>('contractNo', undefined);
  const found = useLookup(contractNo, (contactNo) => checkBill({ ...SERVICE, contactNo }));
  // Only the first bill found counts. With no answer or an empty list this is undefined, and then
  // neither fees nor a sum exist.
  const policy = found.data?.[0]?.partnerInfo;
  const [choice, choose] = useChosenFor([contractNo, policy], NOTHING);
  const [ask, preparing] = useAsk();
  const { canConfirm, prompts } = useProofPrompts();
  // The effect does nothing on entry; its cleanup clears the bill state once the screen is left.
  useEffect(() => () => void dispatch(reset()), []);

  const lookUp = (typed: string) => {
    // Spaces around the number are dropped first, so a field of spaces alone counts as empty and
    // gets a message instead of a lookup.
    const number = typed.trim();
    if (!number) return Utils.toast(t('insurence.empty_contract'));
    // A new number starts its own lookup through the state. Setting the same number again would
    // change nothing, so it is retried explicitly, unless a lookup is still running.
    if (number !== contractNo) setContractNo(number);
    else if (!found.loading) found.retry();
  };
  const sum = policy && premiumOf(policy, choice);
  // Only ticked amounts can block the form. With a limit of 500,000, a typed 500,001 does so while
  // ticked and no longer matters once unticked. An emptied amount gives no warning and simply adds
  // 0 to the sum.
  const isWrong = (['apl', 'opl'] as const).some(
    (extra) => policy && choice[extra] && warningOf(policy, choice, extra),
  );

  const goOn = async () => {
    if (!account || !contractNo || !policy || !sum) return;
    // These are the sums for what is ticked, so premium is 0 when it is left out, whatever the
    // policy says is due.
    const { premium, apl, opl, otherFee, otherAmount, total } = sum;
    const answer = await ask(
      payBill({
        ...SERVICE,
        contractNo,
        tranDate: Utils.currentDateToStringServerDate(),
        amount: total,
        isSchedule: false,
        rolloutAccountNo: account.acctNo,
        paidBillCode: '',
        contentBillPayment: '',
        premiumAmount: premium,
        // The insurer wants its own figures back here; what is repaid of them is in the total.
        apl: policy.apl,
        opl: policy.opl,
        othersAmount: otherAmount,
        otherFeeCode: otherFee?.code ?? '',
        notSendOTP: true,
      }),
      { repeatable: true },
    );
    // A failed request ends here, and so does a transaction that canConfirm turns down; its
    // prompts are drawn over the form.
    if (!answer.ok || !canConfirm(answer.data)) return;
    // Unlike in the request above, apl and opl are here the sums that are really paid back.
    push('PrudentialConfirm', {
      contractNo,
      account,
      policy,
      apl,
      opl,
      otherFee,
      otherAmount,
      totalAmount: total,
      isFeeSchedule: !!choice.scheduled,
      prepared: answer.data,
    });
  };

  return (
    <FormPage
      title={t('insurence.payment')}
      subTitle={t('insurence.payment_info1')}
      busy={preparing}
      loads={[load]}
      disabled={!account || !(sum?.total || lacksFee(choice)) || isWrong}
      onContinue={goOn}
      over={prompts}
    >
      <SelectAccount
        title={t('insurence.payment_method')}
        data={accounts}
        accountSelected={account}
        changeFromAccount={pickAccountNo}
      />
      <QueryInput
        title={t('insurence.file_number')}
        placeholder={t('insurence.file_holder')}
        text={contractNo}
        loading={found.loading}
        onChange={() => {
          // An edited number no longer belongs to the policy found before. Clearing both keeps a
          // payment from going out for the old number, as goOn stops without a contractNo.
          dispatch(reset());
          setContractNo(undefined);
        }}
        onQuery={lookUp}
      />
      {!found.loading && (
        <FoundNote
          from={found}
          isEmpty={!policy}
          nothing={t('insurence.no_policy')}
          failed={t('insurence.not_found')}
        />
      )}
      {policy && (
        <>
          <View style={{ marginHorizontal: scaled(16) }}>
            <PolicyFacts policy={policy} />
          </View>
          <FeeList policy={policy} choice={choice} onChoose={choose} />
        </>
      )}
    </FormPage>
  );
}
