/*
 * Offers the saved bank codes for picking and hands the choice to the callback from the route. The
 * list comes from the store, and a lookup fills in when the store has none.
 */
import { keptIn, useLookup } from '#/core/load';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { SavedList } from '../components/SavedList';
import type { RemittanceRoutes } from '../routes';
import { ttrOperations } from '../state';

export default function SwiftCodeScreen({ route }: ScreenProps<RemittanceRoutes['SwiftCodeScreen']>) {
  const { purposeCode, onSwipeSelected } = route.params;
  const banks = useSelector(({ ttr }) => ttr.swiftCodeList);
  // A list with entries makes the key undefined; a missing or an empty list both ask again.
  const from = keptIn(
    banks,
    useLookup(banks?.length ? undefined : '', () => ttrOperations.getSwiftCodeSaved()),
  );
  return (
    <SavedList
      from={from}
      purposeCode={purposeCode}
      subTitle={t('ttr.listSaveSwift')}
      keyOf={({ bicCode }) => bicCode}
      textOf={({ bicCode, countryCode, name }) => [[bicCode, countryCode].filter(Boolean).join(' - '), name]}
      onPick={onSwipeSelected}
    />
  );
}
