import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, Image, Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MarkedText } from '#/components/basics/MarkedText';
import { onNativeThread } from '#/components/basics/motion';
import { Text } from '#/components/basics/Text';
import { PillButton } from '#/components/buttons/Button';
import { ConfirmButtonCustome } from '#/components/buttons/ConfirmButton';
import { Overlay } from '#/components/sheets/Overlay';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { leaveApp, onBackKey } from '#/platform/backKey';
import { openLink } from '#/platform/links';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { Corners } from '#/themes/sizes';

type Props = { link: string; text?: string };

type CoverProps = { onBack: () => void; style: StyleProp<ViewStyle>; children: ReactNode };

/** Nothing closes it; only another app helps. */
function Cover({ onBack, style, children }: CoverProps) {
  const [size] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(size, { toValue: 1, duration: 500, easing: Easing.out(Easing.cubic), ...onNativeThread }).start();
    return onBackKey(onBack);
  }, [size, onBack]);
  return <Animated.View style={[style, { transform: [{ scale: size }] }]}>{children}</Animated.View>;
}

/** The bank asks for a newer version of this app. */
export const AppUpdatePopup = ({ link, text }: Props) => (
  <Overlay>
    <View style={[StyleSheet.absoluteFill, styles.dim]}>
      <Cover onBack={leaveApp} style={styles.card}>
        <Text style={styles.cardTitle}>{t('application.title_alert_notification').toUpperCase()}</Text>
        <Text style={styles.cardText}>{text ?? t('version.content')}</Text>
        <View style={styles.cardFoot}>
          <PillButton
            text={t('action.action_update').toUpperCase()}
            color={Colors.brand}
            onPress={() => openLink(link)}
          />
        </View>
      </Cover>
    </View>
  </Overlay>
);

const stay = () => {};

/** The bank has moved to another app. */
export function ForceNewAppModal({ link, text }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  useEffect(() => {
    const timer = setTimeout(Keyboard.dismiss, 10);
    return () => clearTimeout(timer);
  }, []);
  const side = Utils.getRatioDimension(400);
  return (
    <Overlay final>
      <View style={[StyleSheet.absoluteFill, styles.page]}>
        <Image source={Images.force_new_app} style={[StyleSheet.absoluteFill, styles.stretched]} resizeMode="stretch" />
        <Cover onBack={stay} style={[styles.content, { paddingTop: top, paddingBottom: bottom }]}>
          <View style={styles.bar}>
            <Image source={Images.logo} style={styles.mark} resizeMode="contain" />
          </View>
          <Text style={styles.title}>{t('version.new_app_title')}</Text>
          <View style={styles.message}>
            <MarkedText style={styles.text} boldStyle={styles.strong}>
              {text}
            </MarkedText>
          </View>
          <View style={styles.picture}>
            <Image source={Images.force_new_app2} style={{ width: side, height: side }} resizeMode="contain" />
          </View>
          <ConfirmButtonCustome
            text={t('version.new_app_button')}
            textColor={Colors.brand}
            styleButton={{ backgroundColor: Colors.white }}
            onPress={() => openLink(link)}
          />
        </Cover>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  dim: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.veil },
  card: { width: '85%', maxWidth: 400, borderRadius: Corners.card, backgroundColor: Colors.white, paddingTop: 20 },
  cardTitle: { fontSize: 14, fontWeight: 'bold', textAlign: 'center' },
  cardText: { margin: 20, textAlign: 'center' },
  cardFoot: { alignItems: 'center', padding: 16, borderTopWidth: StyleSheet.hairlineWidth, borderColor: Colors.gray4 },
  page: { backgroundColor: Colors.white },
  stretched: { width: '100%', height: '100%' },
  content: { flex: 1 },
  bar: { height: 56, justifyContent: 'center', paddingHorizontal: 16 },
  mark: { width: 96, height: 24 },
  title: { marginHorizontal: 16, fontSize: 16, fontWeight: 'bold', lineHeight: 24, color: Colors.text },
  message: { marginHorizontal: 16, marginTop: 8 },
  text: { fontSize: 14, lineHeight: 21 },
  strong: { fontWeight: '700' },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
