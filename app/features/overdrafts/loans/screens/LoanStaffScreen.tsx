import { MenuRows } from '#/components/lists/MenuRows';
import { Page } from '#/components/pages/Page';
import { t } from '#/core/translator';

/** What the bank's own people can do about their loans. */
export default function LoanStaffScreen() {
  return (
    <Page ground title={t('overdraft.loanStaff.title')}>
      <MenuRows
        rows={[
          ['overdraft.loanStaff.confirm_contract', ['contract', 30], 'LoanStaffListContactScreen'],
          ['overdraft.loanStaff.suggest', ['suggest', 30], 'LoanStaffSuggest'],
        ]}
      />
    </Page>
  );
}
