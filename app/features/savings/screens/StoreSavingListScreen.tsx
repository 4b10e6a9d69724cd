import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { SavingList } from '../components/SavingList';
import type { SavingsRoutes } from '../routes';

export default function StoreSavingListScreen({ route }: ScreenProps<SavingsRoutes['StoreSavingListScreen']>) {
  const savings = useSelector(({ save }) => save.savingLocalizeAccounts);
  return <SavingList title={t('account.store_save')} {...route.params} savings={savings} />;
}
