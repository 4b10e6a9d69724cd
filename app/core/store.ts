import AsyncStorage from '@react-native-async-storage/async-storage';
import { useSelector as useReduxSelector } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore, type Reducer, type Store } from 'redux';
import { createTransform, type Persistor, persistReducer, persistStore } from 'redux-persist';
import { type ThunkAction, thunk } from 'redux-thunk';
import { apiService } from './api/middleware';
import type { AnyAction, ApiAction, PlainAction } from './api/types';
import { house, type RootState } from './house';
import { forgetKeptAnswers } from './signedOut';
import { askAgain } from './storage/askAgain';
import { SECRETS, secureEntry } from './storage/secureEntry';
import { t } from './translator';
import { alerts } from './utils/alerts';

export type { RootState };
export type Thunk<Result = unknown> = ThunkAction<Result, RootState, unknown, AnyAction>;
export type Dispatchable = PlainAction | ApiAction | Thunk;

const MARKER = 'REDADAZUZADIZIDOVAVEZ_1.0';

let store: Store<RootState> | undefined;
let storage: Persistor | undefined;

/** The store outside of screens; before it exists there is nobody to tell. */
export const dispatch = (action: Dispatchable): unknown => store?.dispatch(action as AnyAction);
export const getState = (): RootState => store?.getState() ?? (asleep() as RootState);
export const useSelector = useReduxSelector.withTypes<RootState>();

/** Of the soft token only what screens show may lie in plain storage; its keys are in the secure store. */
const withoutKeys = createTransform(
  ({ userId, info }: RootState['softtoken']) => {
    const shown = JSON.stringify(info, (name, value) => (name === 'pinCode' ? undefined : value));
    return { userId, info: JSON.parse(shown) };
  },
  null,
  { whitelist: ['softtoken'] },
);

/** What proves that this is the customer's phone lies with the other secrets; identity papers stay at the bank. */
const withoutPapers = createTransform(
  ({ activeCode: _, certCode: __, dataPerson: ___, ...known }: RootState['user']) => known,
  null,
  { whitelist: ['user'] },
);

/** Of the inbox only the newest notices: they fill the screen until the bank has answered, and cost little to store. */
const KEPT_NOTICES = 40;
const newest = <Item>(list: Item[] | null) => (Array.isArray(list) ? list.slice(0, KEPT_NOTICES) : null);
const newestOf = ({ data, listBalance }: RootState['notification']) => ({
  data: newest(data),
  listBalance: newest(listBalance),
});
const newestNotices = createTransform(newestOf, null, { whitelist: ['notification'] });

/** What the phone keeps over restarts. Other versions read it too: what changes inside a field gets a new field name. */
export const KEPT = ['user', 'application', 'softtoken', 'notification'] as const;

type Stored = Record<string, unknown>;
/** Nothing for a text that is no record. */
function recordOf(text: unknown): Stored | undefined {
  try {
    const record: unknown = JSON.parse(String(text));
    return record && typeof record === 'object' ? (record as Stored) : undefined;
  } catch {
    return undefined;
  }
}

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : value === null ? 'nothing' : typeof value);

/**
 * A slice as it was stored, laid over its first state. What an older version or an odd answer has left could not be drawn:
 * a field of another kind than there begins anew, a list loses its gaps. Numbers and their texts mean the same.
 */
export function fitting<State extends object>(initial: State, stored: Stored = {}): State {
  const sound = Object.entries(stored).flatMap(([name, value]) => {
    const first = (initial as Stored)[name] ?? value;
    if (typeof first === 'string' && typeof value === 'number') return [[name, String(value)]];
    return kindOf(first) === kindOf(value) ? [[name, Array.isArray(value) ? value.filter(Boolean) : value]] : [];
  });
  return { ...initial, ...Object.fromEntries(sound) };
}

/** Where the record does not say how far a customer has come: past what is shown to newcomers. */
const KNOWN = { showIntro: false, showTooltip: false, isLogin: true };

/** Only a phone that answers "nothing" has none. Where the record lacks its customer, the safe still knows the name. */
async function getStoredState() {
  const text = await askAgain(() => AsyncStorage.getItem('persist:root'));
  const stored = recordOf(text) ?? {};
  const kept = Object.fromEntries(KEPT.map((name) => [name, recordOf(stored[name])]));
  const stateOf = <Name extends (typeof KEPT)[number]>(name: Name, known?: Partial<RootState[Name]>) =>
    fitting({ ...house.slices[name]().initial, ...known }, kept[name]);

  const [user, notification] = [stateOf('user'), stateOf('notification')];
  const isNobodys = text === null || (kept.user && kept.application?.isLogin === false);
  if (!user.userName && !isNobodys)
    user.userName = (await askAgain(() => secureEntry.read<string>(SECRETS.userName))) ?? '';
  return {
    user,
    application: stateOf('application', user.userName ? KNOWN : {}),
    softtoken: stateOf('softtoken'),
    notification: { ...notification, ...newestOf(notification) },
  } as never;
}

type Name = keyof RootState;
const awake = new Map<Name, Reducer<unknown>>();
function wake(name: Name) {
  const { reducer, initial } = house.slices[name]();
  awake.set(name, reducer as Reducer<unknown>);
  return initial;
}

/** What is read of a slice that still sleeps: it wakes with its first state. */
const asleep = () =>
  Object.defineProperties(
    {},
    Object.fromEntries(Object.keys(house.slices).map((name) => [name, { get: () => wake(name as Name) }])),
  );

/** The part before the stroke; a type may do without one. */
export const areaOf = (type: string) => type.slice(0, Math.max(0, type.indexOf('/')));

let isTold = false;
/** Whoever has just made this phone their own would be a stranger to it at the next start, and not know why. */
function tellFullPhone() {
  if (isTold || !getState().application.isLogin) return;
  isTold = true;
  alerts.toast(t('application.phone_full'));
}

const rootPersistConfig = {
  key: 'root',
  storage: AsyncStorage,
  whitelist: [...KEPT],
  transforms: [withoutKeys, withoutPapers, newestNotices],
  getStoredState,
  // The phone's storage may take its time. Whoever stopped waiting would take its customer for a newcomer.
  timeout: 0,
  writeFailHandler: tellFullPhone,
};

/** Only slices that somebody uses take part, so that the start does not pay for all features. */
function reduceAwake(state = {} as RootState, action: AnyAction): RootState {
  const area = areaOf(action.type);
  for (const name of [area as Name, ...(house.listeners[area] ?? [])])
    if (name in house.slices && !awake.has(name)) wake(name);
  const changed = [...awake].flatMap(([name, reducer]) => {
    const next = reducer(state[name], action);
    return next === state[name] ? [] : [[name, next]];
  });
  return changed.length ? { ...state, ...Object.fromEntries(changed) } : state;
}

const PATIENCE = 500;
/** Once the phone's storage holds what the app has to know at its next start; a slow one keeps nobody from paying. */
export const untilStored = () =>
  Promise.race([storage?.flush(), new Promise((resolve) => setTimeout(resolve, PATIENCE))]).catch(() => {});

/** Drops the bank's answers, so that they are asked for anew. Who the customer is stays. */
const FORGET_ANSWERS = 'application/FORGET_ANSWERS';
export function forgetAnswers() {
  forgetKeptAnswers();
  dispatch({ type: FORGET_ANSWERS });
}
const withForgetting =
  (reducer: Reducer<RootState>): Reducer<RootState> =>
  (state, action) => {
    if (!state || action.type !== FORGET_ANSWERS) return reducer(state, action);
    const { user, application, softtoken } = state;
    return reducer({ user, application, softtoken } as RootState, action);
  };

/** True when this phone had not been marked as compatible yet. */
export async function ensureCompatibility() {
  if ((await AsyncStorage.getItem(MARKER).catch(() => null)) === '1.0') return false;
  return AsyncStorage.setItem(MARKER, '1.0').then(
    () => true,
    () => false,
  );
}

export async function configureStore(onRestored: (marked: boolean) => void) {
  const marked = await ensureCompatibility();
  for (const name of KEPT) wake(name);
  const persisted = persistReducer(rootPersistConfig, withForgetting(reduceAwake)) as unknown as Reducer<RootState>;
  const sleeping = asleep();
  const created = createStore(
    ((state, action) => Object.setPrototypeOf(persisted(state, action), sleeping)) as Reducer<RootState>,
    applyMiddleware(apiService, thunk),
  ) as Store<RootState>;
  store = created;
  storage = persistStore(created, null, () => onRestored(marked));
  return created;
}
