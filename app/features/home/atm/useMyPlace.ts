import { useEffect, useEffectEvent, useState } from 'react';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { osName } from '#/platform/device';
import { openAppSettings } from '#/platform/links';
import { askForLocation, isLocationBlocked, MapUtils, readPosition } from '#/platform/location';
import { systemAlert } from '#/platform/systemAlert';
import { atmOperations } from './state';

/** Stands in for a customer whom the phone cannot find. */
const CAPITAL = { latitude: 21.0285, longitude: 105.8542 };

async function mayLocate() {
  await MapUtils.checkGPS();
  if (await askForLocation()) return true;
  if (await isLocationBlocked())
    systemAlert(t('application.title_alert_warning'), t('product.atm.location_blocked'), [
      { text: t('action.action_close') },
      { text: t('camera.open_settings'), onPress: openAppSettings },
    ]);
  return false;
}

/** Where the customer is, read once. `isShared` is not known until they have answered whether the app may know. */
export function useMyPlace() {
  const { currLatitude, currLongitude } = useSelector(({ atm }) => atm.selectedBranch);
  const [isShared, setIsShared] = useState<boolean>();

  const locate = useEffectEvent(async () => {
    const isAllowed = await mayLocate().catch(() => false);
    setIsShared(isAllowed);
    const found = isAllowed ? await readPosition('house') : undefined;
    // An iPhone that cannot find itself is taken for one that may not.
    if (osName === 'ios') setIsShared(!!found);
    else if (!isAllowed) return;
    const { latitude, longitude } = found ?? CAPITAL;
    dispatch(atmOperations.selectBranch({ currLatitude: latitude, currLongitude: longitude }));
  });
  useEffect(() => void locate(), []);

  const around = { latitude: currLatitude ?? CAPITAL.latitude, longitude: currLongitude ?? CAPITAL.longitude };
  const isFound = around.latitude !== CAPITAL.latitude || around.longitude !== CAPITAL.longitude;
  return { around, me: isFound ? around : undefined, isShared };
}
