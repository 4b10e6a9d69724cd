import { Image, ScrollView, StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Page } from '#/components/pages/Page';
import { replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Type } from '#/themes/sizes';
import { HowToPay } from '../components/Steps';
import { applePayImages } from '../pictures';
import type { WalletsRoutes } from '../routes';

/** The card is in the wallet: what the customer does with it at the next till. */
export default function PaymentGuideline({ route }: ScreenProps<WalletsRoutes['PaymentGuideline']>) {
  const { card } = route.params;
  return (
    <Page title={t('payment_guideline.screen_title')}>
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={Images[applePayImages.paymentGuideBanner(card)]} resizeMode="contain" style={styles.picture} />
        <Text accessibilityRole="header" style={styles.heading}>
          {t('payment_guideline.guide_text')}
        </Text>
        <HowToPay wallet="apple_pay_intro" />
      </ScrollView>
      <ConfirmButton text={t('apple_pay_intro.confirm_btn_text')} onPress={() => replace('AddCardSuccess', { card })} />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: scaled(24), paddingBottom: scaled(24) },
  picture: { alignSelf: 'center', width: scaled(187), height: scaled(187) },
  heading: { marginVertical: scaled(16), fontSize: Type.strong, fontWeight: '600', textAlign: 'center' },
});
