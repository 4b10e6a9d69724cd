import type { ComponentType } from 'react';
import type { ResourceHttpEntry } from './api/requestTable';
import type { Route, Tab } from './routes';
import type { Slice } from './slice';

/** What every feature adds to, so that the compiler knows its routes, requests, texts and state wherever they are named. */
// biome-ignore-start lint/suspicious/noEmptyInterface: the registry fills them.
export interface RouteParams {}
export interface Requests {}
export interface Texts {}
export interface RootState {}
// biome-ignore-end lint/suspicious/noEmptyInterface: the registry fills them.

export type BuiltRoute = keyof RouteParams;
export type RouteName = BuiltRoute | Tab;
export type RequestId = keyof Requests;
export type TextKey = keyof Texts;
export type Pair = readonly [vietnamese: string, english: string];

type Screen = () => Promise<{ default: ComponentType<never> }>;

type PaymentCode = {
  amount?: number | string;
  consumer: { bankNumber?: string; bankBin?: string };
  additionalData: { purpose?: string };
};

/** All that the features bring. Core works with it and knows none of them. */
export type House = {
  routeOf: (name: string) => Route | undefined;
  slices: { [Name in keyof RootState]: () => Slice<RootState[Name]> };
  /** Slices that keep something of actions which are not named after them, by the first part of the actions' types. */
  listeners: Partial<Record<string, readonly (keyof RootState)[]>>;
  textOf: (key: string) => Pair | undefined;
  requestOf: (id: string) => ResourceHttpEntry | undefined;
  /** The sign-in screens that stand in for a protected screen while the session is locked. */
  signIn: Record<'byPin' | 'byPassword', Screen>;
  /** What features lay over the home: their floating buttons and pop-ups. Each decides by itself when it shows. */
  homeExtras: readonly (() => Promise<{ default: ComponentType }>)[];
  /** Reads the text of a code that pays into an account; fails when it is none. */
  readPaymentCode: (text: string) => Promise<PaymentCode>;
  /** The phone's wallet, as far as it follows the customer's sign-in. Only iPhones have one, and only they load it. */
  wallet: {
    resetApplePayService: () => void;
    handleApplePayAfterLogin: (signedIn: { userInfo: RootState['user'] }) => Promise<void>;
    handleApplePayOnReactiveApp: () => void;
  };
};

/** Filled by the registry at the top of the house before anything starts. */
export const house = {} as House;
/** Every request of the app by its id. */
export const resourceHttp = new Proxy({} as Requests, { get: (_, id) => house.requestOf(String(id)) });

/**
 * Looks an entry up in the features' tables. One is read when none before it has what is looked for, so
 * what the first screens need stands first.
 */
export function lookup<Entry>(tables: readonly (() => Record<string, Entry>)[]) {
  const known: Record<string, Entry> = Object.create(null);
  let read = 0;
  return (key: string): Entry | undefined => {
    while (!(key in known) && read < tables.length) Object.assign(known, tables[read++]!());
    return known[key];
  };
}

/** What all tables of a list hold together. */
export type AllOf<Tables> = Tables extends readonly [() => infer First, ...infer Rest] ? First & AllOf<Rest> : unknown;
