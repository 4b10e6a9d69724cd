/*
 * Introduces feng-shui numbers with a picture and three lines of text, then hands over to the
 * input screen. The button and an incoming deep link share one way out, so both arrive with the
 * same style and default account.
 */
import { useEffect } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { PictureGround } from '#/components/basics/PictureGround';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { useGroundBelow } from '#/components/pages/ClearPage';
import { Topbar } from '#/components/pages/Topbar';
import { FONT } from '#/core/constants';
import { isComingDeeplink } from '#/core/deepLinks/pending';
import { replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { OwnType } from '#/themes/sizes';
import type { AccountNumbersRoutes } from '../routes';
import { FENGSHUI } from '../styles';

/**
 * The keys are translated at render time, not here, and also serve as React keys, so they must
 * differ from one another. The const assertion keeps them as literal types instead of plain
 * strings.
 */
const INTRO = ['fengshui.intro_desc_1', 'fengshui.intro_desc_2', 'fengshui.intro_desc_3'] as const;
const GOLD = Colors.gold;

/** What a feng-shui number is. */
export default function FengShuiScreen({ route }: ScreenProps<AccountNumbersRoutes['FengShuiScreen']>) {
  // The screen can be opened without params; the default account is then undefined and is passed
  // on as such.
  const defaultAccount = route.params?.defaultAccount;
  // The input screen takes this one's place instead of being stacked on it, so going back from
  // there does not return to the introduction.
  const goOn = () => replace('FengShuiInput', { dataChoice: FENGSHUI, defaultAccount });
  // The empty dependency list makes this run once after the first render. A customer who comes by
  // deep link is sent on without pressing the button; a link that turns up later is not noticed
  // here.
  useEffect(() => {
    if (isComingDeeplink()) goOn();
  }, []);
  return (
    <PictureGround source={Images.bg_fengshui} resizeMode="stretch" style={[styles.page, useGroundBelow()]}>
      <Topbar isLogo logo={Images.icn_logoBank} background="transparent" tint={Colors.white} />
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={Images.icon_fengshui} resizeMode="contain" style={styles.emblem} />
        <Text accessibilityRole="header" adjustsFontSizeToFit numberOfLines={1} style={styles.title}>
          {t('fengshui.fengshui_text').toUpperCase()}
        </Text>
        {INTRO.map((line) => (
          <View key={line} style={styles.line}>
            <Icon name="icon-circle-check" size={24} color={GOLD} />
            <Text style={styles.text}>{t(line)}</Text>
          </View>
        ))}
      </ScrollView>
      <ConfirmButton text={t('fengshui.register')} color={GOLD} textColor={Colors.text} onPress={goOn} />
    </PictureGround>
  );
}

/**
 * The content grows to fill the scroll view but can still scroll on a small screen. The title is
 * kept on one line and shrinks to fit, so its font size is an upper bound.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', gap: scaled(16), padding: scaled(24) },
  emblem: { width: scaled(120), height: scaled(120) },
  title: {
    fontSize: OwnType.brush,
    lineHeight: 76,
    fontFamily: FONT.ORIENTAL_KAISHU,
    color: GOLD,
    textAlign: 'center',
    // The brush reaches over the end of the last letter.
    paddingHorizontal: scaled(12),
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaled(12), width: '90%' },
  text: { flex: 1, lineHeight: 22, fontWeight: '600', color: 'white' },
});
