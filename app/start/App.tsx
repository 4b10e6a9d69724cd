import '#/registry';
import { NavigationContainer, type NavigationState } from '@react-navigation/native';
import { Activity, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ForceNewAppModal } from '#/components/messages/newVersion';
import { AppFrame } from '#/components/pages/AppFrame';
import { loadAhead } from '#/components/pages/screen';
import { AppStateWatcher } from '#/core/AppStateWatcher';
import { type Boot, prepare } from '#/core/boot';
import { deeplinkHandler } from '#/core/deepLinks/handler';
import { house } from '#/core/house';
import { getScreenName, navigationRef, routeNameRef, startWaiting } from '#/core/navigation';
import { quietly } from '#/core/quietly';
import { startServices } from '#/core/services';
import { session } from '#/core/session';
import { tracking } from '#/core/tracking';
import { screenAnalytics } from '#/platform/screenAnalytics';
import { Toasts, useNewAppDemand, WaitingWindow } from './RootMessages';
import { Screens } from './Screens';
import { SplashScreen } from './SplashScreen';
import { useSessionEnd } from './useSessionEnd';

/** A browser would make its page wider for what reaches over the edge, or scroll all of it to a sheet still on its way. */
const frame = Platform.select({ web: { overflow: 'clip' } as object });

function start() {
  routeNameRef.current = getScreenName();
  startWaiting();
}

function follow(state?: NavigationState) {
  if (state?.routes.length) deeplinkHandler.onScreenChange(state.routes);
  const name = getScreenName();
  if (name && name !== routeNameRef.current) quietly(() => screenAnalytics.logScreenView(name));
  routeNameRef.current = name;
  if (name) tracking.screenChanged?.(name);
}

/** Time for the greeting to be seen. */
const GREETING = 1500;

/** A first screen that cannot be loaded says so itself. */
async function begin() {
  const booted = await prepare();
  const route = house.routeOf(booted.firstRoute);
  if (route) await loadAhead(route).catch(() => {});
  return booted;
}

export function App() {
  const [booted, setBooted] = useState<Boot>();
  const [wasSeen, setWasSeen] = useState(false);
  const newApp = useNewAppDemand();
  useSessionEnd();
  useEffect(() => {
    startServices();
    void begin().then(setBooted);
    setTimeout(() => setWasSeen(true), GREETING);
  }, []);
  const isOpen = !!booted && wasSeen;
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics} style={frame}>
      {!isOpen && <SplashScreen />}
      {booted && (
        // The first screen is drawn behind the greeting, where it does nothing yet, and stands there when that ends.
        <Activity mode={isOpen ? 'visible' : 'hidden'}>
          <AppStateWatcher {...session} />
          <Provider store={booted.store}>
            <NavigationContainer ref={navigationRef} onReady={start} onStateChange={follow}>
              <AppFrame>
                <Screens first={booted.firstRoute} />
                <WaitingWindow />
                {newApp && <ForceNewAppModal link={newApp.appLink} text={newApp.message} />}
              </AppFrame>
            </NavigationContainer>
          </Provider>
          <Toasts />
        </Activity>
      )}
    </SafeAreaProvider>
  );
}
