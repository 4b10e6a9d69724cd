import {
  CommonActions,
  createNavigationContainerRef,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { isComingDeeplink, tabAfterSignIn } from './deepLinks/pending';
import { type BuiltRoute, house, type RouteName, type RouteParams } from './house';
import { TABS, type Tab } from './routes';
import { storeService } from './storage/storeService';
import { t } from './translator';
import { Utils } from './utils';

export type { RouteName, RouteParams };
export { TABS };

type ParamsOf<Name extends RouteName> = Name extends BuiltRoute ? RouteParams[Name] : object | undefined;
type To<Name extends RouteName> =
  undefined extends ParamsOf<Name> ? [name: Name, params?: ParamsOf<Name>] : [name: Name, params: ParamsOf<Name>];
type Entry = { name: RouteName; params?: object };

export const navigationRef = createNavigationContainerRef<ParamListBase>();
/** The focused route's name; empty until the navigator is ready. */
export const routeNameRef: { current?: string } = {};

const isTab = (name: string) => (TABS as readonly string[]).includes(name);

/** Routes that belong to a module which the bank can switch off for a customer. */
const MODULE_OF: Partial<Record<string, number>> = {
  InternalTransfer: 210201,
  InterbankTransfer: 210202,
  RechargeScreen: 210502,
  BillPaymentV2Screen: 210501,
  OpenSaveScreen: 210601,
  ScanQrScreen: 210513,
  StockTransfer: 210210,
  CardService: 210406,
};

const isAllowed = (name: string) => {
  const moduleId = MODULE_OF[name];
  return !moduleId || Boolean(storeService.getListModule()[moduleId]);
};

/** False, with a plain notice, for what the app names but does not do yet. */
function isBuilt(name: string) {
  if (isTab(name) || house.routeOf(name)) return true;
  Utils.showAlert({ message: t('application.not_available'), actionTex1: t('action.action_close') });
  return false;
}

const act = (action: Parameters<typeof navigationRef.dispatch>[0]) => {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
};
const stack = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

const waiting: (() => void)[] = [];
/** Acts now, or once there is a navigator: what arrives while the app starts is neither lost nor done twice. */
export const whenReady = (start: () => void) => {
  if (navigationRef.isReady()) start();
  else waiting.push(start);
};
export const startWaiting = () => {
  for (const start of waiting.splice(0)) start();
};

/**
 * The signed-in shell is always the first screen and there is only one: it alone has the tabs and hears the session's
 * events. A tab that is asked for as a route opens inside it.
 */
export const SHELL = 'MainScreen';
const HOME: Tab = 'HomeScreen';
const inShell = (name: string) => name === SHELL || isTab(name);
const shell = (name: string, params: object = {}) => ({
  name: SHELL,
  params: isTab(name) ? { initRoute: name, screen: name, params } : { ...tabAfterSignIn(), ...params },
});
const heldShell = () => stack()?.routes.find(({ name }) => name === SHELL);
export const isShellOnTop = () => stack()?.routes.at(-1)?.name === SHELL;
/** The shell for a new stack. One that is there stays with all that it has loaded and only shows another tab. */
function shellAgain(name: string, params?: object): { name: string; params: object; key?: string } {
  const wanted = shell(name, params);
  // A link is taken over by the tab that opens for it, so its shell begins anew.
  if ('initScreen' in wanted.params || isComingDeeplink(false)) return wanted;
  return { ...heldShell(), ...wanted, params: { screen: HOME, ...wanted.params } };
}
const toFirst = (name: string, params?: object) =>
  CommonActions.reset({ index: 0, routes: [shellAgain(name, params)] });

/** Goes back to the route where the stack holds it, else opens it. */
export function navigate<Name extends RouteName>(...[name, params = {}]: To<Name>) {
  if (!isBuilt(name)) return;
  if (!inShell(name)) act(CommonActions.navigate(name, params, { pop: true }));
  else if (heldShell()) act(CommonActions.navigate(SHELL, shell(name, params).params, { pop: true }));
  else act(toFirst(name, params));
}

export function push<Name extends RouteName>(...[name, params = {}]: To<Name>) {
  if (isAllowed(name) && isBuilt(name)) act(inShell(name) ? toFirst(name, params) : StackActions.push(name, params));
}

export function replace<Name extends RouteName>(...[name, params = {}]: To<Name>) {
  if (isAllowed(name) && isBuilt(name)) act(inShell(name) ? toFirst(name, params) : StackActions.replace(name, params));
}

export const pop = () => popN(1);
export const popN = (count = 1) => {
  const below = (stack()?.routes.length ?? 1) - 1;
  if (below) act(StackActions.pop(Math.min(count, below)));
};
export const popToPop = () => act(StackActions.popToTop());

/** Back to the lowest route of that name; opens it where the stack holds none. */
export function popToScreen(name: RouteName) {
  const { routes: held = [], index = 0 } = stack() ?? {};
  const lowest = held.findIndex((route) => route.name === name);
  if (lowest >= 0 && lowest < index) popN(index - lowest);
  else navigate(...([name, {}] as unknown as To<RouteName>));
}

/** Leaves all screens above the highest route of that name; none where the stack does not hold it. */
export function popDownTo(name: RouteName) {
  const held = stack()?.routes ?? [];
  const own = held.findLastIndex((route) => route.name === name);
  if (own >= 0 && own < held.length - 1) popN(held.length - 1 - own);
}

/** Replaces the whole stack. */
export function resetToStack(entries: Entry[], index = entries.length - 1) {
  if (!entries.every(({ name }) => isBuilt(name))) return;
  const held = entries.map(({ name, params = {} }) => (inShell(name) ? shellAgain(name, params) : { name, params }));
  act(CommonActions.reset({ index, routes: held }));
}
export const resetToParam = (name: RouteName, params?: object) => resetToStack([{ name, params }]);
export const resetTo = (name: RouteName) => resetToParam(name);
export const resetWithParams = (name: RouteName, params: object, index = 0) => resetToStack([{ name, params }], index);

export const getScreenName = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined);
export function getPreviousScreenName(fallback = ''): string | null {
  const held = stack()?.routes;
  if (!held) return '';
  return held.length > 1 ? held[held.length - 2]!.name : fallback || null;
}

/** Acts a moment later, unless the customer has gone on meanwhile. */
export function ifStillHere(pause: number, act: () => void) {
  const place = () => navigationRef.getCurrentRoute()?.key;
  const from = place();
  setTimeout(() => place() === from && act(), pause);
}
