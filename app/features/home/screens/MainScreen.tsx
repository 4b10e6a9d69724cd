import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useFocusEffect } from '@react-navigation/native';
import { type ComponentType, useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type LoadingHandle, LoadingWithoutModal } from '#/components/basics/Loading';
import { useOnScreen } from '#/components/hooks/useOnScreen';
import { AppUpdatePopup } from '#/components/messages/newVersion';
import { screenLayout, screenOf } from '#/components/pages/screen';
import { appOperations } from '#/core/application/state';
import { Config } from '#/core/config';
import { isComingDeeplink } from '#/core/deepLinks/pending';
import { house } from '#/core/house';
import { type ScreenProps, TABS, type Tab } from '#/core/routes';
import { storeService } from '#/core/storage/storeService';
import { dispatch, getState, useSelector } from '#/core/store';
import { useEvent } from '#/core/useEvent';
import { Utils } from '#/core/utils';
import { versionOperations } from '#/core/version/state';
import { useLoginReport } from '#/features/auth/useLoginReport';
import { leaveApp, onBackKey } from '#/platform/backKey';
import { appVersion, osName } from '#/platform/device';
import { HomeGuideSteps } from '../components/HomeGuideSteps';
import { MainTabBar } from '../components/MainTabBar';
import { useSessionEvents } from '../sessionEvents';
import HomeScreen from './HomeScreen';

/** The tab to open: of a link that is on its way, or the one that was asked for. */
export type MainScreenParams = { initScreen?: string; initRoute?: string } | undefined;

const Tabs = createBottomTabNavigator();

/** The home comes with the shell, so that nothing has to load between the two. */
const screens = TABS.map((name) => {
  const screen = name === 'HomeScreen' ? HomeScreen : screenOf(house.routeOf(name)!);
  return [name, screen as ComponentType] as const;
});

/** The bank reaches this phone by identifiers that may have changed since it heard of them. */
async function tellPushIds() {
  const { isUpdatePushId, isUpdateFireBaseId, fireBaseToken } = getState().application;
  const token = await storeService.getFireBaseId();
  const isNew = Boolean(token) && token !== (fireBaseToken ?? '');
  if (isUpdatePushId && isUpdateFireBaseId && !isNew) return;
  const [pushId, vendorId] = await Promise.all([storeService.getPushId(), Utils.getUUID()]);
  const phone = { uniqueId: Utils.getUserDeviceID(), pushId, code: 'MB', fireBaseToken: token, vendorId };
  dispatch(appOperations.updatePushIdServer(phone));
}

const checkVersion = () =>
  dispatch(versionOperations.getData({ activeCode: getState().user.activeCode ?? '', version: appVersion, osName }));

function WaitingLayer() {
  const layer = useRef<LoadingHandle>(null);
  useEvent<{ isLoading: boolean }>(Config.EVENT_NAMES.user_loading_without_modal, ({ isLoading }) =>
    isLoading ? layer.current?.showLoading() : layer.current?.hideLoading(),
  );
  return <LoadingWithoutModal ref={layer} />;
}

/** The signed-in customer's five tabs, and what is to be done when they leave this phone. */
export default function MainScreen({ route }: ScreenProps<MainScreenParams>) {
  const { initScreen, initRoute } = route.params ?? {};
  const [opensLink] = useState(() => Boolean(initScreen) && isComingDeeplink(false));
  const user = useSelector((state) => state.user);
  const newVersion = useSelector(({ version }) => version.versionComplete);
  const isFirstRun = useSelector(({ application }) => application.showTooltip);
  const isOnTop = useOnScreen();
  useSessionEvents();
  useLoginReport();

  useEffect(() => {
    tellPushIds().catch(() => {});
    if (!opensLink) checkVersion();
  }, [opensLink]);
  useEffect(() => {
    storeService.setListModule(user);
  }, [user]);
  useFocusEffect(useCallback(() => onBackKey(leaveApp), []));

  return (
    <View style={styles.shell}>
      <Tabs.Navigator
        initialRouteName={(opensLink ? initScreen : initRoute) || ('HomeScreen' satisfies Tab)}
        backBehavior="none"
        tabBar={(bar) => <MainTabBar {...bar} />}
        screenLayout={screenLayout}
        screenOptions={{ headerShown: false }}
      >
        {screens.map(([name, Screen]) => (
          <Tabs.Screen key={name} name={name} component={Screen} />
        ))}
      </Tabs.Navigator>
      {/* Who comes by a link, or is led to a first card, has a way to go; the home can be shown another time. */}
      {isFirstRun && isOnTop && !opensLink && <HomeGuideSteps />}
      <WaitingLayer />
      {newVersion?.isForceUpdate && <AppUpdatePopup link={newVersion.appLink ?? ''} />}
    </View>
  );
}

const styles = StyleSheet.create({ shell: { flex: 1 } });
