import { useState } from 'react';
import { HtmlView } from '#/components/documents/HtmlView';
import { CheckBoxConfirm } from '#/components/fields/CheckBoxConfirm';
import { FormPage } from '#/components/pages/FormPage';
import { PendingPage } from '#/components/pages/PendingPage';
import { useAsk } from '#/core/ask';
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { font } from '#/themes/scale';
import { openSecure } from '../../openSecure';
import type { LoansRoutes } from '../routes';
import { type LoanContractInit, loanStaffOperations } from '../state';

const titles = () => ({
  title: t('overdraft.loanStaff.confirm_contract'),
  subTitle: t('overdraft.loanStaff.online_credit_contract'),
});

function Contract({ contract, asking }: { contract: LoanContractInit; asking: boolean }) {
  const { templateContent, creditContractNumber, acfProductCode, loanTermUrl } = contract;
  const [agreed, setAgreed] = useState(false);
  const [ask, busy] = useAsk();
  const confirm = async () => {
    const answer = await ask(loanStaffOperations.confirmContractPrepare(), { repeatable: true });
    if (answer.ok) push('LoanStaffContractVerify', { creditContractNumber, acfProductCode, challenge: answer.data });
  };
  return (
    <FormPage
      {...titles()}
      busy={busy}
      disabled={!agreed || asking}
      onContinue={confirm}
      terms={
        <CheckBoxConfirm
          checked={agreed}
          onPress={() => setAgreed(!agreed)}
          text={t('overdraft.loanStaff.term_contract_1')}
          textLink={t('overdraft.loanStaff.term_contract_2')}
          onPressLink={() => openSecure(loanTermUrl)}
        />
      }
    >
      <HtmlView fits onLink={openSecure} html={`<div style="font-size: ${font(14)}px">${templateContent}</div>`} />
    </FormPage>
  );
}

/** The credit contract that the bank has prepared, for the employee to read and accept. */
export default function LoanStaffContract({ route }: ScreenProps<LoansRoutes['LoanStaffContract']>) {
  // The bank takes the agreement for the contract that it has shown last, and another may have been read in between.
  const found = useLoad(() => loanStaffOperations.confirmContractInit({ acfProductCode: route.params.acf }), {
    eachVisit: true,
  });
  const { data, failure, loading } = found;
  if (!data?.templateContent || failure) return <PendingPage {...titles()} from={found} />;
  return <Contract contract={data} asking={loading} />;
}
