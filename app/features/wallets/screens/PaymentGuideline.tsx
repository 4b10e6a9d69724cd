/*
 * Shows how to pay with a card that has just been added to Apple Pay, and leads on to the success
 * screen. The card from the route decides which banner is drawn and is then passed on unchanged to
 * AddCardSuccess. The steps themselves come from HowToPay, which gets the text prefix
 * apple_pay_intro, while the heading and the title have keys under payment_guideline.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Page } from '#/components/pages/Page';
import { replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { HowToPay } from '../components/Steps';
import { applePayImages } from '../pictures';
import type { WalletsRoutes } from '../routes';

/** The card is in the wallet: what the customer does with it at the next till. */
export default function PaymentGuideline({ route }: ScreenProps<WalletsRoutes['PaymentGuideline']>) {
  // The card is needed twice: paymentGuideBanner turns it into a key of Images, and the next
  // screen receives it as its own parameter.
  const { card } = route.params;
  // The button stands beside the ScrollView and not inside it, so it stays in view however long
  // the steps are. It uses replace and not push, so that going back from AddCardSuccess does not
  // bring the customer to this guide again.
  return (
    <Page title={t('payment_guideline.screen_title')}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.hand}>
          <Image source={Images[applePayImages.paymentGuideBanner(card)]} resizeMode="contain" style={styles.picture} />
          <LinearGradient colors={Colors.shadeGradient} style={styles.shade} />
        </View>
        <HowToPay wallet="apple_pay_intro" heading={t('payment_guideline.guide_text')} />
      </ScrollView>
      <ConfirmButton text={t('apple_pay_intro.confirm_btn_text')} onPress={() => replace('AddCardSuccess', { card })} />
    </Page>
  );
}

/**
 * The shade is wider than the picture above it: centred by hand, 256 against 162 leaves (256 -
 * 162) / 2 = 47 on either side before scaling. Its height of 4 is not scaled, so the strip is
 * equally thin on large and small screens.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: scaled(24), paddingBottom: scaled(24) },
  hand: { alignItems: 'center' },
  picture: { width: scaled(162), height: scaled(187) },
  shade: { width: scaled(256), height: 4 },
});
