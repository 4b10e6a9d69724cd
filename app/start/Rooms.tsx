import '#/registry';
import '#/analytics/listeners';
import { NavigationContainer, type NavigationState } from '@react-navigation/native';
import { Activity, useEffect, useState } from 'react';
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
import { useSessionEnd } from './useSessionEnd';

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

/** A first screen that cannot be loaded says so itself. */
async function begin() {
  const booted = await prepare();
  const route = house.routeOf(booted.firstRoute);
  if (route) await loadAhead(route).catch(() => {});
  return booted;
}

type Props = {
  /** When the greeting came to stand. */
  since: number;
  isOpen: boolean;
  onReady: () => void;
};

/** Everything behind the greeting. The first screen is drawn there already, but does nothing before it is seen. */
export function Rooms({ since, isOpen, onReady }: Props) {
  const [booted, setBooted] = useState<Boot>();
  const newApp = useNewAppDemand();
  useSessionEnd();
  useEffect(() => {
    startServices();
    void begin().then(setBooted);
  }, []);
  useEffect(() => {
    if (booted) onReady();
  }, [booted]);
  useEffect(() => {
    if (isOpen) return;
    tracking.splashShown?.(since);
    return () => tracking.splashClosed?.();
  }, [isOpen]);
  if (!booted) return null;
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
            <Screens first={booted.firstRoute} />
            <WaitingWindow />
            {newApp && <ForceNewAppModal link={newApp.appLink} text={newApp.message} />}
          </AppFrame>
        </NavigationContainer>
      </Provider>
      <Toasts />
    </Activity>
  );
}
