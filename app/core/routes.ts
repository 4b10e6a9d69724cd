import type { ComponentType } from 'react';

/** The params of a route, or `undefined` where it takes none. */
export type Params = object | undefined;

export type Route = {
  /** The screen, loaded when the route is first shown. */
  load: () => Promise<{ default: ComponentType<never> }>;
  /** Reachable while nobody is signed in or the session is locked. Every other route asks for sign-in first. */
  open?: true;
  /** Belongs to a first sign-in. Until that is over no other protected screen opens. */
  first?: true;
  /** Shows what no other screen and no request can bring back: it stands there again after a lock. */
  outlivesLock?: true;
  /** The screen underneath stays in view. */
  transparent?: true;
};

/** A feature says which routes it has and what each takes; the compiler then asks for exactly these screens. */
export type Routes<Table extends Record<keyof Table, Params>> = { [Name in keyof Table]: Route } & Taking<Table>;
/** Only for the compiler: there is no such field. */
type Taking<Table> = { readonly [taken]?: Table };
declare const taken: unique symbol;

/** What the routes of all tables of a list take. */
export type ParamsOf<Tables> = Tables extends readonly [() => Taking<infer First>, ...infer Rest]
  ? First & ParamsOf<Rest>
  : unknown;

/** What a screen of a route is given. */
export type ScreenProps<P extends Params> = { route: { key: string; name: string; params: P } };

/** The tabs of the main screen. Asked for as a route of the stack, a tab opens inside the shell. */
export const TABS = ['HomeScreen', 'AccountScreen', 'ProductScreen', 'Loyalty', 'SettingScreen'] as const;
export type Tab = (typeof TABS)[number];
