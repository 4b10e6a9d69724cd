import { type Ref, useImperativeHandle, useRef } from 'react';
import { LoadingMark } from '#/components/basics/Loading';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { SearchSheet } from '#/components/pickers/SearchSheet';
import type { BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { dispatch, getState, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { transferSelectors } from '../state/selectors';
import { transferOperations } from '../state/transfer';

const load = () => {
  const { toBenefitBank } = getState()?.transfer ?? {};
  if (toBenefitBank) dispatch(transferOperations.getListBankBranch({ bankNo: toBenefitBank.bankNo }));
};

/** Picks a branch of the chosen bank; branches of another one never show. */
export function BranchPicker({ ref }: { ref?: Ref<BottomSheetHandle> }) {
  const sheet = useRef<BottomSheetHandle>(null);
  const { toBenefitBank, branchesOf, branchesAre, listBranch } = useSelector(({ transfer }) => transfer);
  useImperativeHandle(ref, () => ({
    show: () => {
      const { toBenefitBank: bank, branchesOf: asked, branchesAre: are } = getState()?.transfer ?? {};
      if (!bank) return Utils.toast(t('transfer.mess_select_bank'));
      if (bank.bankNo !== asked || are === 'failed') load();
      sheet.current?.show();
    },
    hide: () => sheet.current?.hide(),
  }));
  const isHere = branchesAre === 'here' && branchesOf === toBenefitBank?.bankNo;
  return (
    <SearchSheet
      ref={sheet}
      title={t('transfer.title_branch')}
      data={transferSelectors.formatBranch(listBranch)}
      find={transferSelectors.filterBankBranch}
      labelOf={({ bankOrgName }) => bankOrgName}
      onPick={(branch) => dispatch(transferOperations.selectBranch(branch))}
    >
      {!isHere &&
        (branchesAre === 'failed' ? (
          <RetryNotice text={t('application.interrupted')} onRetry={load} />
        ) : (
          <LoadingMark style={{ alignItems: 'center', padding: 32 }} />
        ))}
    </SearchSheet>
  );
}
