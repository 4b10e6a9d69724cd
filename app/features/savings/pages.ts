import { askBank } from '#/core/ask';
import { navigate } from '#/core/navigation';
import { getState } from '#/core/store';
import { t } from '#/core/translator';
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

/** Where the customer sees what has become of a payment into or out of a saving. */
export const seeSavings = () => ({ text: t('saving.see_savings'), open: () => navigate('SaveScreen') });

/** The same for what is paid in on later days. */
export const seeSchedules = () => ({ text: t('saving.see_schedules'), open: () => navigate('ManagerTransfer') });

/** After money has moved. The customer looks at the result meanwhile and is told of no failure. */
export const refreshSavings = () =>
  void askBank(saveOperations.getListSaveAcount({}, { hideError: true }), { tellsTimeout: true });
