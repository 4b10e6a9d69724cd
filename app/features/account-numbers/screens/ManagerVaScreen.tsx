import { useState } from 'react';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { useLoad } from '#/core/load';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { useShownAccount } from '#/flows/useShownAccount';
import { VirtualAccountList } from '../components/VirtualAccountList';
import type { AccountNumbersRoutes } from '../routes';
import { fengshuiOperations } from '../state/fengshui';
import { useVirtualAccounts } from '../useVirtualAccounts';

/** The virtual accounts of one payment account at a time. */
export default function ManagerVaScreen({ route }: ScreenProps<AccountNumbersRoutes['ManagerVaScreen']>) {
  const accounts = useSelector(({ fengshui }) => fengshui.listAcct);
  const [picked, setPicked] = useState<string>();
  const listed = useLoad(fengshuiOperations.getAcountList);
  const account = useShownAccount(accounts, picked);
  const isFirst = account === accounts[0];
  const found = useVirtualAccounts(account?.acctNo, isFirst ? route.params.listVA : undefined);
  return (
    <VirtualAccountList account={account} found={account ? found : { ...listed, data: undefined }}>
      <SelectAccount
        isDropdown
        title={t('manager_va.pick_account')}
        data={accounts}
        accountSelected={account}
        changeFromAccount={setPicked}
      />
    </VirtualAccountList>
  );
}
