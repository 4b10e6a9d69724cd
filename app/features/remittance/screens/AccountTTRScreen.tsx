import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { SavedList } from '../components/SavedList';
import type { RemittanceRoutes } from '../routes';
import { ttrOperations } from '../state';
import { useSaved } from '../useSaved';

export default function AccountTTRScreen({ route }: ScreenProps<RemittanceRoutes['AccountTTRScreen']>) {
  const { purposeCode, onSelectAcc } = route.params;
  const cifNum = useSelector(({ user }) => user.cif);
  const accounts = useSelector(({ ttr }) => ttr.userBeneficiary);
  const from = useSaved(accounts, () => ttrOperations.getUserBeneficiary({ cifNum }));
  return (
    <SavedList
      from={from}
      purposeCode={purposeCode}
      subTitle={t('ttr.saved_account')}
      keyOf={({ account, accountNumber }) => account?.number ?? accountNumber}
      textOf={({ accountNumber, name, address }) => [
        [accountNumber, name?.toUpperCase()].filter(Boolean).join(' • '),
        address?.toUpperCase() ?? '',
      ]}
      onPick={onSelectAcc}
    />
  );
}
