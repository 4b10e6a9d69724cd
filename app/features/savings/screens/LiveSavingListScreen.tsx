import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { SavingList } from '../components/SavingList';
import type { SavingsRoutes } from '../routes';

export default function LiveSavingListScreen({ route }: ScreenProps<SavingsRoutes['LiveSavingListScreen']>) {
  const savings = useSelector(({ save }) => save.savingOnlineAccounts);
  return <SavingList title={t('account.live_save')} {...route.params} savings={savings} scrolls />;
}
