import { NavigationContainer, type NavigationState } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { AppFrame } from '#/components/pages/AppFrame';
import { screenAnalytics } from '#/platform/screenAnalytics';
import { AppStateWatcher } from './AppStateWatcher';
import { type Boot, boot } from './boot';
import { deeplinkHandler } from './deepLinks/handler';
import { getScreenName, navigationRef, routeNameRef, startWaiting } from './navigation';
import { quietly } from './quietly';
import { Toasts, useNewAppDemand } from './RootMessages';
import { routes } from './registry/routes';
import type { Route } from './routes';
import { SplashScreen } from './SplashScreen';
import { screenLayout, screenOf } from './screen';
import { startServices } from './services';
import { session } from './session';
import { tracking } from './tracking';
import { ForceNewAppModal } from './version/prompts';

const Stack = createNativeStackNavigator();
const OVER = { presentation: 'transparentModal', animation: 'fade' } as const;
const screens = Object.entries<Route>(routes).map(([name, route]) => ({
  name,
  component: screenOf(route) as ComponentType,
  options: route.transparent && OVER,
}));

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

export function App() {
  const [booted, setBooted] = useState<Boot>();
  const newApp = useNewAppDemand();
  useEffect(() => {
    startServices();
    void boot().then(setBooted);
  }, []);
  if (!booted) return <SplashScreen />;
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics} style={frame}>
      <AppStateWatcher {...session} />
      <Provider store={booted.store}>
        <NavigationContainer ref={navigationRef} onReady={start} onStateChange={follow}>
          <AppFrame>
            <Stack.Navigator
              initialRouteName={booted.firstRoute}
              screenLayout={screenLayout}
              screenOptions={{ headerShown: false }}
            >
              {screens.map((screen) => (
                <Stack.Screen key={screen.name} {...screen} />
              ))}
            </Stack.Navigator>
            {newApp && <ForceNewAppModal link={newApp.appLink} text={newApp.message} />}
          </AppFrame>
        </NavigationContainer>
      </Provider>
      <Toasts />
    </SafeAreaProvider>
  );
}
