import { askBank } from '#/core/ask';
import { getState } from '#/core/store';
import type { SavingAccount } from './state/records';
import { AT_COUNTER, saveOperations } from './state/save';

const STORE = 'StoreSaveScreen';
const LIVE = 'LiveSaveScreen';

/** The list that a page of a saving counts in. */
export const savingsOf = (page?: string): readonly SavingAccount[] => {
  const { savingLocalizeAccounts = [], savingOnlineAccounts = [] } = getState().save ?? {};
  return page === STORE ? savingLocalizeAccounts : savingOnlineAccounts;
};

/** What opens the page of exactly this saving; nothing when the bank lists it no more. */
export function pageOfSaving({ category, receiptNoInString }: Pick<SavingAccount, 'category' | 'receiptNoInString'>) {
  const page = category === AT_COUNTER ? STORE : LIVE;
  const element = savingsOf(page).findIndex((saving) => saving.receiptNoInString === receiptNoInString);
  return element < 0 ? undefined : { element, page, receiptNoInString };
}

/** After money has moved. The customer looks at the result meanwhile and is told of no failure. */
export const refreshSavings = () =>
  void askBank(saveOperations.getListSaveAcount({}, { hideError: true }), { tellsTimeout: true });
