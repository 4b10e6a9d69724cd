/*
 * Introduces paying by phone with a heading, a picture and three advantages, above a button that
 * leads on. Heading, logo and picture come from the caller, while the page title, the advantages
 * and the button's text are the same for all callers. The component keeps no state: the caller
 * does the work behind onNext and reports it through `busy`.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Page } from '#/components/pages/Page';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Type } from '#/themes/sizes';

/**
 * Pairs a picture's name in Images with a text key. The key is used twice, as it is for the title
 * and with "_description" added for the text below, so a new entry needs both texts. It is also
 * the React key and has to be unique.
 */
const FEATURES = [
  ['bankCard1', 'apple_pay_intro.new_payment_method'],
  ['doubleTap1', 'apple_pay_intro.one_touch_trading'],
  ['bankCardAdd1', 'apple_pay_intro.simple_installation'],
] as const;

type Props = {
  heading: string;
  logo?: ReactNode;
  picture: ImageSourcePropType;
  /**
   * Goes to the button as its loading state; the rest of the page doesn't change.
   */
  busy: boolean;
  /**
   * Called on the button's press, with no check here of whether the phone or the customer can go
   * on.
   */
  onNext: () => void;
  /** Boxes. */
  children?: ReactNode;
};

/** What paying by phone is good for, before the customer chooses a card. */
export const WalletIntro = ({ heading, logo, picture, busy, onNext, children }: Props) => (
  <Page title={t('apple_pay_intro.screen_title')}>
    <ScrollView contentContainerStyle={styles.content}>
      <Text accessibilityRole="header" style={styles.heading}>
        {heading}
      </Text>
      {logo}
      <Image source={picture} resizeMode="contain" style={styles.picture} />
      {FEATURES.map(([icon, title]) => (
        <View key={title} style={styles.feature}>
          <Image source={Images[icon]} resizeMode="contain" style={styles.icon} />
          <View style={styles.texts}>
            <Text style={styles.title}>{t(title)}</Text>
            <Text style={styles.text}>{t(`${title}_description`)}</Text>
          </View>
        </View>
      ))}
    </ScrollView>
    <ConfirmButton text={t('apple_pay_intro.confirm_btn_text')} loading={busy} onPress={onNext} />
    {children}
  </Page>
);

/**
 * The line under each advantage belongs to its row, so the last one has it too.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: scaled(24), paddingBottom: scaled(24) },
  heading: { fontSize: Type.heading, fontWeight: '600', textAlign: 'center' },
  picture: { alignSelf: 'center', width: scaled(258), height: scaled(231) },
  feature: {
    flexDirection: 'row',
    gap: scaled(16),
    paddingVertical: scaled(12),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  icon: { width: 24, height: 24 },
  texts: { flex: 1, gap: scaled(2) },
  title: { fontSize: Type.body, fontWeight: '600' },
  text: { lineHeight: 22, color: Colors.quiet },
});
