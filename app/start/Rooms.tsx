import '#/registry';
import '#/analytics/listeners';
import { NavigationContainer, type NavigationState } from '@react-navigation/native';
import { Activity, useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { ForceNewAppModal } from '#/components/messages/newVersion';
import { AppFrame } from '#/components/pages/AppFrame';
import { loadAhead } from '#/components/pages/screen';
import { AppStateWatcher } from '#/core/AppStateWatcher';
import { firstRoute, prepare } from '#/core/boot';
import { deeplinkHandler } from '#/core/deepLinks/handler';
import { house, type RouteName } from '#/core/house';
import { getScreenName, navigationRef, routeNameRef, startWaiting } from '#/core/navigation';
import { quietly } from '#/core/quietly';
import { startServices } from '#/core/services';
import { session } from '#/core/session';
import { tracking } from '#/core/tracking';
import { keepFieldInSight } from '#/platform/keyboard';
import { screenAnalytics } from '#/platform/screenAnalytics';
import { Toasts, useNewAppDemand, WaitingWindow } from './RootMessages';
import { Screens } from './Screens';
import { SlowPhone } from './SlowPhone';
import { useSessionEnd } from './useSessionEnd';

function start() {
  const name = getScreenName();
  routeNameRef.current = name;
  startWaiting();
  if (name) tracking.screenChanged?.(name);
}

function follow(state?: NavigationState) {
  if (state?.routes.length) deeplinkHandler.onScreenChange(state.routes);
  const name = getScreenName();
  if (name && name !== routeNameRef.current) quietly(() => screenAnalytics.logScreenView(name));
  routeNameRef.current = name;
  if (name) tracking.screenChanged?.(name);
}

let running: ReturnType<typeof prepare> | undefined;
/**
 * What runs beside the screens begins once. An Android phone whose language or font size was changed draws them anew, but
 * the code runs on; the time away counts then too.
 */
async function begin() {
  if (running) await session.onActive();
  else {
    startServices();
    keepFieldInSight();
    running = prepare();
  }
  const store = await running;
  const first = firstRoute();
  const route = house.routeOf(first);
  // A first screen that cannot be loaded says so itself.
  if (route) await loadAhead(route).catch(() => {});
  return { store, first };
}

type Props = {
  /** When the greeting came to stand. */
  since: number;
  isOpen: boolean;
  onReady: () => void;
};

/** Everything behind the greeting. The first screen is drawn there already, but does nothing before it is seen. */
export function Rooms({ since, isOpen, onReady }: Props) {
  const [booted, setBooted] = useState<{ store: Awaited<ReturnType<typeof prepare>>; first: RouteName }>();
  const newApp = useNewAppDemand();
  useSessionEnd();
  useEffect(() => void begin().then(setBooted), []);
  useEffect(() => {
    if (booted) onReady();
  }, [booted]);
  useEffect(() => {
    if (isOpen) return;
    tracking.splashShown?.(since);
    return () => tracking.splashClosed?.();
  }, [isOpen]);
  if (!booted) return <SlowPhone />;
  return (
    <Activity mode={isOpen ? 'visible' : 'hidden'}>
      <AppStateWatcher {...session} />
      <Provider store={booted.store}>
        <NavigationContainer
          ref={navigationRef}
          onReady={start}
          onStateChange={follow}
          documentTitle={{ enabled: false }}
        >
          <AppFrame>
            <Screens first={booted.first} />
            <WaitingWindow />
            {newApp && <ForceNewAppModal link={newApp.appLink} text={newApp.message} />}
          </AppFrame>
        </NavigationContainer>
      </Provider>
      <Toasts />
    </Activity>
  );
}
