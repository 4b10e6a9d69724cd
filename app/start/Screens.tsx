import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, type ReactElement, useState } from 'react';
import { ClearPage } from '#/components/pages/ClearPage';
import { screenLayout, screenOf } from '#/components/pages/screen';
import { Overlays } from '#/components/sheets/Overlay';
import { house, type RouteName } from '#/core/house';

const Stack = createNativeStackNavigator();
const OVER = { presentation: 'transparentModal', animation: 'fade' } as const;

const opened = new Map<string, ReactElement>();
function open(name: string) {
  const route = house.routeOf(name);
  if (!route || opened.has(name)) return;
  const component = screenOf(route) as ComponentType;
  opened.set(name, <Stack.Screen key={name} name={name} component={component} options={route.transparent && OVER} />);
}
const screens: Iterable<ReactElement> = { [Symbol.iterator]: () => opened.values() };

type State = StackNavigationState<ParamListBase>;
const names = () => [...opened.keys()];

/** The router opens what it is asked for, before the navigator has drawn the new screen. */
const opening = <Action extends NavigationAction>(router: Router<State, Action>): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    const { name, routes = [] } = (action.payload ?? {}) as { name?: string; routes?: { name: string }[] };
    for (const asked of name ? [{ name }] : routes) open(asked.name);
    const isNew = opened.size > state.routeNames.length;
    return router.getStateForAction(isNew ? { ...state, routeNames: names() } : state, action, options);
  },
  getRehydratedState: (state, options) => router.getRehydratedState(state, { ...options, routeNames: names() }),
});

/** An iPhone opens a transparent screen above the whole app: what that asks has to be drawn within it. */
const layout: typeof screenLayout = (place) => {
  const isOver = house.routeOf(place.route?.name ?? '')?.transparent;
  return isOver ? <Overlays ownWindow>{screenLayout(place)}</Overlays> : <ClearPage>{screenLayout(place)}</ClearPage>;
};

/** The stack of all screens. It goes through those that it has at every change, so it has only what was opened. */
export function Screens({ first }: { first: RouteName }) {
  useState(() => open(first));
  return (
    <Stack.Navigator
      initialRouteName={first}
      screenLayout={layout}
      screenOptions={{ headerShown: false }}
      UNSTABLE_router={opening}
    >
      {screens}
    </Stack.Navigator>
  );
}
