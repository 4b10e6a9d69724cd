import type { Ref } from 'react';
import { Loaded } from '#/components/messages/Loaded';
import { SearchSheet } from '#/components/pickers/SearchSheet';
import type { BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { useLookup } from '#/core/load';
import { t } from '#/core/translator';
import type { BankBranchEntry, BankListEntry } from '../records';
import { transferSelectors } from '../state/selectors';
import { transferOperations } from '../state/transfer';

type Props = {
  ref?: Ref<BottomSheetHandle>;
  bank: BankListEntry | null;
  onPick: (branch: BankBranchEntry) => void;
};

/** Picks a branch of the chosen bank. */
export function BranchPicker({ ref, bank, onPick }: Props) {
  const branches = useLookup(bank?.bankNo, (bankNo) => transferOperations.getListBankBranch({ bankNo }));
  return (
    <SearchSheet
      ref={ref}
      title={t('transfer.title_branch')}
      data={transferSelectors.formatBranch(branches.data)}
      find={transferSelectors.filterBankBranch}
      labelOf={({ bankOrgName }) => bankOrgName}
      onPick={onPick}
    >
      {!branches.data && <Loaded from={branches} />}
    </SearchSheet>
  );
}
