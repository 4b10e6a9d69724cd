import { useEffect, useEffectEvent, useState } from 'react';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { useAsk } from '#/core/ask';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { VirtualAccountList } from '../components/VirtualAccountList';
import type { AccountNumbersRoutes } from '../routes';
import { fengshuiOperations } from '../state/fengshui';
import { useVirtualAccounts } from '../useVirtualAccounts';

/** The virtual accounts of one payment account at a time. */
export default function ManagerVaScreen({ route }: ScreenProps<AccountNumbersRoutes['ManagerVaScreen']>) {
  const accounts = useSelector(({ fengshui }) => fengshui.listAcct);
  const [picked, setPicked] = useState<string>();
  const [ask] = useAsk();
  const [failed, setFailed] = useState(false);
  const load = async () => {
    setFailed(false);
    setFailed(!(await ask(fengshuiOperations.getAcountList(), { repeatable: true })).ok);
  };
  const open = useEffectEvent(load);
  useEffect(() => void open(), []);

  const account = accounts.find(({ acctNo }) => acctNo === picked) ?? accounts[0];
  const isFirst = account === accounts[0];
  const found = useVirtualAccounts(account?.acctNo, isFirst ? route.params.listVA : undefined);
  return (
    <VirtualAccountList account={account} found={account ? found : { failed, load }}>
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
