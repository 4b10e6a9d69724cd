import { PickField } from '#/components/pickers/PickField';
import { t } from '#/core/translator';
import { ACCOUNT_ROW, AccountFacts, AccountLines, accountName, type SelectableAccount } from './SelectAccount';

type Props<Account> = {
  data?: readonly Account[];
  /** The chosen account; its owner hands a pick back here. */
  account?: Account | null;
  onSelectAccount?: (account: Account) => void;
  title?: string;
  isDropdown?: boolean;
};

/** The account that pays. It chooses none by itself. */
export const SelectAccountNew = <Account extends SelectableAccount>({ account, ...props }: Props<Account>) => (
  <PickField
    strong
    title={props.title ?? t('transfer.rollout_account')}
    titleModal={t('transfer.holder_account')}
    prompt={t('transfer.holder_account')}
    chosen={account?.acctNo && accountName(account)}
    data={props.data}
    none={t('application.no_account')}
    labelOf={accountName}
    isChosen={({ acctNo }) => acctNo === account?.acctNo}
    icon={props.isDropdown ? 'icon-dropdown' : undefined}
    row={AccountLines}
    rowHeight={ACCOUNT_ROW}
    onPick={(picked) => props.onSelectAccount?.(picked)}
  >
    {account?.acctNo ? <AccountFacts account={account} /> : undefined}
  </PickField>
);
