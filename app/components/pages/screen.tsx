import { Component, type ComponentType, type ReactElement, Suspense, useEffect, useState } from 'react';
import { View } from 'react-native';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { Overlays } from '#/components/sheets/Overlay';
import { SECURITY_TYPE } from '#/core/application/state';
import { FirstLoginType } from '#/core/constants';
import { house } from '#/core/house';
import { getPreviousScreenName, pop, resetTo } from '#/core/navigation';
import { type Route, type ScreenProps, TABS } from '#/core/routes';
import { forgetAnswers, useSelector } from '#/core/store';
import { tracking } from '#/core/tracking';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Topbar } from './Topbar';

type Screen = ComponentType<ScreenProps<never>>;

/** A first sign-in that is not over yet lets nobody further into the app, whatever a notice or link wants to open. */
function NotYet() {
  useEffect(() => (getPreviousScreenName() ? pop() : resetTo('LoginScreen')), []);
  return null;
}

/** Nobody has signed in on this phone, so there is no session to unlock. */
function Stranger() {
  useEffect(() => resetTo('LoginScreen'), []);
  return null;
}

/**
 * Puts the sign-in in the place of a screen while the session is locked. After it the same route shows the screen with
 * the params that it was opened with.
 */
export function withAuthentication(Protected: Screen, isFirst = false): Screen {
  return function Authenticated(props) {
    const locked = useSelector(({ application }) => application.isTimeout);
    const isKnown = useSelector(({ user }) => Boolean(user.userName || user.activeCode));
    const byPin = useSelector(({ user }) => user.loginSecurityType === SECURITY_TYPE.PIN);
    const isHalfIn = useSelector(
      ({ application: { firstLogin, isLogin } }) => firstLogin === FirstLoginType.activeSms && !isLogin,
    );
    const { name } = props.route;
    const shown = isKnown && !locked && (isFirst || !isHalfIn);
    useEffect(() => {
      if (!shown) return;
      const timer = setTimeout(() => tracking.protectedScreenShown?.(name), 100);
      return () => clearTimeout(timer);
    }, [shown, name]);
    if (!isKnown) return <Stranger />;
    if (isHalfIn && !isFirst) return <NotYet />;
    if (shown) return <Protected {...props} />;
    return (
      <Loaded key={String(byPin)} load={(byPin ? house.signIn.byPin : house.signIn.byPassword) as Load} shown={props} />
    );
  };
}

const PlainPage = () => <View style={{ flex: 1, backgroundColor: Colors.white }} />;

type Load = () => Promise<{ default: Screen }>;
const loaded = new Map<Load, Screen>();
async function found(load: Load) {
  const { default: screen } = await load();
  loaded.set(load, screen);
  return screen;
}
/** Loads a route's screen before the route opens, so that nothing else is drawn in its place. */
export const loadAhead = ({ load }: Route) => found(load as Load);

/** Loads a screen when it is first shown. React's `lazy` would keep the plain page for 300 ms, however fast that was. */
function Loaded({ load, shown }: { load: Load; shown: ScreenProps<never> }) {
  const [Found, setFound] = useState(() => loaded.get(load));
  const [failure, setFailure] = useState<unknown>();
  useEffect(() => {
    if (Found) return;
    found(load).then((screen) => setFound(() => screen), setFailure);
  }, []);
  if (failure) throw failure;
  return Found ? <Found {...shown} /> : <PlainPage />;
}

/** A screen of the route table, behind the sign-in unless its route is open. */
export function screenOf({ load, open, first }: Route): Screen {
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each route.
  const Opened: Screen = (props) => <Loaded load={load as Load} shown={props} />;
  return open ? Opened : withAuthentication(Opened, first);
}

type Layout = {
  children: ReactElement;
  route?: { name: string; params?: object };
  navigation?: object;
};

/** A screen that cannot be loaded, or cannot draw what it was given, says so; the rest of the app goes on. */
class Guarded extends Component<Layout, { isBroken: boolean }> {
  state = { isBroken: false };
  static getDerivedStateFromError = () => ({ isBroken: true });

  /** Begins anew: the bank's answers are asked for again, and so is all that a screen does when it opens. */
  private retry = () => {
    const { route } = this.props;
    const navigation = this.props.navigation as { replace?: (name: string, params?: object) => void } | undefined;
    forgetAnswers();
    // A tab has this only from the stack above it, and would take the place of the whole shell.
    if (route && !TABS.some((tab) => tab === route.name) && navigation?.replace)
      navigation.replace(route.name, route.params);
    else this.setState({ isBroken: false });
  };

  render() {
    if (!this.state.isBroken) return this.props.children;
    return (
      <View style={{ flex: 1, backgroundColor: Colors.white }}>
        {getPreviousScreenName() && <Topbar />}
        <View style={{ flex: 1, justifyContent: 'center' }}>
          <RetryNotice text={t('application.message_error')} onRetry={this.retry} />
        </View>
      </View>
    );
  }
}

/** Around every screen of a navigator. The plain page is for what a screen itself loads late. */
export const screenLayout = ({ children, ...place }: Layout) => (
  <Guarded {...place}>
    <Overlays>
      <Suspense fallback={<PlainPage />}>{children}</Suspense>
    </Overlays>
  </Guarded>
);
