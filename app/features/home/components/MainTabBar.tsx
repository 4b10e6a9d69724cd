import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { TabActions } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { AppsflyerScreenViewEventData, TABS_SCREEN } from '#/analytics/screenViews';
import { Icon, type IconName } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Config } from '#/core/config';
import { isComingDeeplink } from '#/core/deepLinks/pending';
import type { Tab } from '#/core/routes';
import { getState } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { useEvent } from '#/core/useEvent';
import { Colors } from '#/themes/colors';
import { Corners } from '#/themes/sizes';

const LOOKS: readonly (readonly [label: TextKey, icon: IconName])[] = [
  ['main.home', 'icon-home-old'],
  ['main.account', 'icon-menu-account'],
  ['main.product', 'icon-product'],
  ['main.loyaty', 'icon-loyaty'],
  ['main.setting', 'icon-setting'],
];
const EVENT = Config.EVENT_NAMES;

export function MainTabBar({ state, navigation }: BottomTabBarProps) {
  const { bottom } = useSafeAreaInsets();

  /** The customer's own way: a link that still waits for its tab is dropped. */
  const change = (tab: string) => {
    navigation.navigate(tab);
    if (TABS_SCREEN.includes(tab) && !getState().application.isTimeout) {
      const { eventName, screenName } = AppsflyerScreenViewEventData[tab] ?? {};
      AppsflyerTracker.logScreenViewEvent(eventName, { screen_name: screenName });
    }
    isComingDeeplink();
  };
  // Turns to the tab without closing what stands over the tabs: a screen whose payment is out must not go.
  useEvent(EVENT.user_home, () =>
    navigation.dispatch({ ...TabActions.jumpTo('HomeScreen' satisfies Tab), target: state.key }),
  );
  useEvent(EVENT.user_account, () => navigation.navigate('AccountScreen' satisfies Tab));
  useEvent<string>(EVENT.user_change_tab, change);

  return (
    <View role="tablist" style={[styles.bar, { paddingBottom: Math.max(bottom, 6) }]}>
      {state.routes.map(({ key, name }, index) => {
        const [label, icon] = LOOKS[index]!;
        const isFocused = index === state.index;
        const color = isFocused ? Colors.brand : Colors.gray8;
        const press = () => {
          const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
          if (!isFocused && !event.defaultPrevented) change(name);
        };
        return (
          <Touchable
            key={key}
            wait={0}
            onPress={press}
            accessibilityRole="tab"
            accessibilityState={{ selected: isFocused }}
            accessibilityLabel={t(label)}
            style={styles.tab}
          >
            <View style={[styles.mark, isFocused && styles.here]} />
            <Icon name={icon} size={28} color={color} />
            <Text numberOfLines={1} style={[styles.label, { color }, isFocused && styles.strong]}>
              {t(label)}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: Colors.white,
    shadowColor: Colors.black,
    shadowOpacity: 0.06,
    shadowRadius: 12,
    shadowOffset: { width: 0, height: -3 },
    elevation: 12,
  },
  tab: { flex: 1, alignItems: 'center', gap: 2, minHeight: 56 },
  mark: {
    width: 28,
    height: 3,
    borderBottomLeftRadius: Corners.round,
    borderBottomRightRadius: Corners.round,
    marginBottom: 5,
  },
  here: { backgroundColor: Colors.brand },
  label: { fontSize: 12 },
  strong: { fontWeight: '600' },
});
