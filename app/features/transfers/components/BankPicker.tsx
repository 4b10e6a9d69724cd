import { type Ref, useImperativeHandle, useRef } from 'react';
import { LoadingMark } from '#/components/basics/Loading';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { SearchSheet } from '#/components/pickers/SearchSheet';
import type { BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { useAsk } from '#/core/ask';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { transferSelectors } from '../state/selectors';
import { transferOperations } from '../state/transfer';
import type { BankListEntry, TransferType } from '../types';

type Props = {
  ref?: Ref<BottomSheetHandle>;
  /** Not every bank takes every kind of transfer. */
  kind: TransferType;
  /** After a bank was picked. */
  selectBranch?: () => void;
};

/** Picks the bank that receives; what was chosen at another bank is forgotten. */
export function BankPicker({ ref, kind, selectBranch }: Props) {
  const banks = useSelector(({ transfer }) => (kind === 'Y' ? transfer.listBank : transfer.listBankSML));
  const sheet = useRef<BottomSheetHandle>(null);
  const [ask, loading] = useAsk();
  const load = () => ask(transferOperations.getListBank(kind), { tellsTimeout: true });
  useImperativeHandle(ref, () => ({
    show: () => {
      if (!banks.length && !loading) load();
      sheet.current?.show();
    },
    hide: () => sheet.current?.hide(),
  }));

  const pick = (bank: BankListEntry) => {
    dispatch(transferOperations.selectBank(bank));
    dispatch(transferOperations.getListBankBranch({ bankNo: bank.bankNo }));
    selectBranch?.();
  };
  return (
    <SearchSheet
      ref={sheet}
      title={t('transfer.title_bank')}
      data={banks}
      find={transferSelectors.filterBanks}
      labelOf={({ bankName }) => bankName}
      onPick={pick}
    >
      {!banks.length &&
        (loading ? (
          <LoadingMark style={{ alignItems: 'center', padding: 32 }} />
        ) : (
          <RetryNotice text={t('application.interrupted')} onRetry={load} />
        ))}
    </SearchSheet>
  );
}
