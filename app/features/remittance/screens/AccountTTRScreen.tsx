/*
 * Lets the customer pick a saved beneficiary account for a remittance. The list comes from the
 * store or, where that holds none, from a lookup by the customer's number, and the picked entry
 * goes to the callback in the route parameters.
 */
import { keptIn, useLookup } from '#/core/load';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { SavedList } from '../components/SavedList';
import type { RemittanceRoutes } from '../routes';
import { ttrOperations } from '../state';

export default function AccountTTRScreen({ route }: ScreenProps<RemittanceRoutes['AccountTTRScreen']>) {
  const { purposeCode, onSelectAcc } = route.params;
  const cifNum = useSelector(({ user }) => user.cif);
  const accounts = useSelector(({ ttr }) => ttr.userBeneficiary);
  // An empty list counts as not held, so it is looked up just like a missing one.
  const from = keptIn(
    accounts,
    useLookup(accounts?.length ? undefined : '', () => ttrOperations.getUserBeneficiary({ cifNum })),
  );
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
