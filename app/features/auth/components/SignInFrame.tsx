/*
 * Lays out a sign-in page as a top bar over a scrolling column. The bar holds an optional way back
 * and the language flag; the column holds the logo, the caller's children and the support link.
 * The frame keeps no state of its own: the caller decides through `onBack` whether there is a way
 * back and through `helpEvent` how a press on help is counted. Safe area insets go into the bar's
 * margin and the column's padding.
 */
import { type ReactNode, use } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { AppsflyerEvent } from '#/analytics/AppsflyerEventName';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { Icon } from '#/components/basics/Icon';
import { LanguageFlag } from '#/components/basics/LanguageFlag';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { FrontPage } from '#/components/pages/FrontPage';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';

type Props = {
  /** Without it there is no way back. */
  onBack?: () => void;
  helpEvent: AppsflyerEvent;
  children: ReactNode;
};

/** The bank's front: logo and language above, help below, the way in between. */
export function SignInFrame({ onBack, helpEvent, children }: Props) {
  // Without a provider the context is null, so both insets fall back to 0 and the frame still
  // renders.
  const { top = 0, bottom = 0 } = use(SafeAreaInsetsContext) ?? {};
  // The press is logged under the caller's event first, then the support screen is pushed over
  // this one, so the way back leads here.
  const openSupport = () => {
    AppsflyerTracker.logGestureEvent(helpEvent);
    push('SupportCenterScreen');
  };
  // Without `onBack` an empty view of the same size takes the button's place; otherwise
  // `space-between` would move the flag to the left edge. Taps count as "handled" so that a button
  // in the children reacts at once while the keyboard is open.
  return (
    <FrontPage>
      <View style={[styles.bar, { marginTop: top }]}>
        {onBack ? (
          <Touchable hitSlop={4} onPress={onBack} accessibilityLabel={t('spoken.icon-back')} style={styles.back}>
            <Icon name="icon-back" size={20} color={Colors.brand} />
          </Touchable>
        ) : (
          <View style={styles.back} />
        )}
        <LanguageFlag />
      </View>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + scaled(12) }]}
      >
        <Image source={Images.logo} style={styles.logo} resizeMode="contain" accessibilityIgnoresInvertColors />
        {children}
        <View style={styles.space} />
        <Touchable onPress={openSupport} style={styles.support}>
          <Icon name="icon-247" size={22} color={Colors.brand} />
          <Text style={styles.supportText}>{t('setting.support_center')}</Text>
        </Touchable>
      </ScrollView>
    </FrontPage>
  );
}

/**
 * `content` and `space` both grow: on a tall screen the spacer takes the free height and pushes
 * the support link down, on a short one it shrinks to scaled(24) and the column scrolls.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', height: scaled(56) },
  back: { width: scaled(56), height: scaled(48), alignItems: 'center', justifyContent: 'center' },
  content: { flexGrow: 1, paddingHorizontal: scaled(28) },
  logo: { width: scaled(141), height: scaled(48), marginTop: scaled(28) },
  space: { flexGrow: 1, minHeight: scaled(24) },
  support: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: scaled(8),
    minHeight: 44,
    paddingHorizontal: scaled(16),
  },
  supportText: { color: Colors.quiet, fontWeight: '600' },
});
