import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingMark } from '#/components/basics/Loading';
import { Topbar } from '#/components/pages/Topbar';
import type { BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { useAsk } from '#/core/ask';
import type { ScreenProps } from '#/core/routes';
import { dispatch, useSelector } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { openAppSettings, openMap } from '#/platform/links';
import { askForLocation, isLocationBlocked, MapUtils, readPosition } from '#/platform/location';
import { systemAlert } from '#/platform/systemAlert';
import { Colors } from '#/themes/colors';
import { ApproximatedLocations, BranchList } from '../components/ApproximatedLocations';
import { BranchMap } from '../components/BranchMap';
import { BranchSearchBar } from '../components/BranchSearchBar';
import { type Place, placesFor } from '../places';
import { atmOperations } from '../state';

export type ATMScreenParams = { types?: number[]; name?: TextKey } | undefined;

const ATM = 3;
const BRANCH = 1;
/** Where the map begins for a phone that does not find itself. */
const CAPITAL = { latitude: 21.0285, longitude: 105.8542 };

async function findMe() {
  const position = await readPosition();
  if (!position) return;
  dispatch(atmOperations.selectBranch({ currLatitude: position.latitude, currLongitude: position.longitude }));
}

/** False when the customer does not let the app know where they are. */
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

/**
 * Where the bank is: on a map around the customer, with a list to search. Where the customer keeps their own place to
 * themselves or no map can be had, the list takes the whole screen and its places open in the phone's own map.
 */
export default function ATMScreen({ route }: ScreenProps<ATMScreenParams>) {
  const { types = [ATM, BRANCH], name = 'product.atm.title' } = route.params ?? {};
  const [ask, busy] = useAsk();
  const [failed, setFailed] = useState(false);
  const [search, setSearch] = useState<string>();
  /** Nothing until it is known. */
  const [hasMap, setHasMap] = useState<boolean>();
  const [chosen, setChosen] = useState<Place>();
  const sheet = useRef<BottomSheetHandle>(null);
  const state = useSelector(({ atm }) => atm);
  const { currLatitude: latitude, currLongitude: longitude } = state.selectedBranch;
  const me = latitude === undefined || longitude === undefined ? undefined : { latitude, longitude };

  const load = useEffectEvent(async () => {
    dispatch(atmOperations.clearBank());
    setFailed(false);
    const answers = types.map((type) => ask(atmOperations.getAllBranchesAgencies({ type }), { repeatable: true }));
    setFailed((await Promise.all(answers)).some(({ ok }) => !ok));
  });
  const locate = useEffectEvent(async () => {
    const isAllowed = await mayLocate().catch(() => false);
    setHasMap(isAllowed);
    if (isAllowed) await findMe();
  });
  useEffect(() => {
    void load();
    void locate();
  }, []);

  const close = () => sheet.current?.hide();
  const list = { places: placesFor(state, search), onRetry: failed ? load : undefined };
  const isWaiting = hasMap === undefined || (busy && !state.lstBranch.length);
  if (hasMap)
    return (
      <View style={styles.page}>
        <Topbar title={t(name)} />
        <View style={styles.page}>
          <BranchMap
            around={me ?? CAPITAL}
            me={me}
            places={placesFor(state)}
            chosen={chosen}
            onChoose={setChosen}
            onFail={() => setHasMap(false)}
          />
          <BranchSearchBar
            overMap
            onSearch={(text) => {
              setSearch(text);
              sheet.current?.show();
            }}
          />
          {isWaiting && <LoadingMark style={styles.overMap} />}
          <ApproximatedLocations
            {...list}
            ref={sheet}
            close={close}
            onChoose={(place) => {
              close();
              setChosen(place);
            }}
          />
        </View>
      </View>
    );
  return (
    <View style={styles.page}>
      <Topbar title={t(name)} />
      <BranchSearchBar onSearch={setSearch} />
      {isWaiting ? (
        <LoadingMark style={styles.middle} />
      ) : (
        <BranchList {...list} onChoose={({ at }) => at && void openMap(at)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.mainBg },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  overMap: { position: 'absolute', top: '50%', alignSelf: 'center' },
});
