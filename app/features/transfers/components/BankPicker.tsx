import type { Ref } from 'react';
import { Loaded } from '#/components/messages/Loaded';
import { SearchSheet } from '#/components/pickers/SearchSheet';
import type { BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { useLookup } from '#/core/load';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import type { BankListEntry, TransferType } from '../records';
import { transferSelectors } from '../state/selectors';
import { transferOperations } from '../state/transfer';

type Props = {
  ref?: Ref<BottomSheetHandle>;
  /** Not every bank takes every kind of transfer. */
  kind: TransferType;
  onPick: (bank: BankListEntry) => void;
};

/** Picks the bank that receives. */
export function BankPicker({ ref, kind, onPick }: Props) {
  const banks = useSelector(({ transfer }) => (kind === 'Y' ? transfer.listBank : transfer.listBankSML));
  const load = useLookup(banks.length ? undefined : kind, transferOperations.getListBank);
  return (
    <SearchSheet
      ref={ref}
      title={t('transfer.title_bank')}
      data={banks}
      find={transferSelectors.filterBanks}
      labelOf={({ bankName }) => bankName}
      onPick={onPick}
    >
      {!banks.length && !load.data && <Loaded from={load} />}
    </SearchSheet>
  );
}
