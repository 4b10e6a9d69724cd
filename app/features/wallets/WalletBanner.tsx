/*
 * Puts a row for paying by phone among the card services. Google Pay is asked about first; Apple
 * Pay comes into question only on a supported device and when its hook agrees. Both share one row
 * and differ in text, picture and the screen they open.
 */
import { Image, StyleSheet, View } from 'react-native';
import { MenuItem } from '#/components/lists/MenuItem';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Images } from '#/themes/images';
import { checkSupportedDevice } from './applePay';
import { hasGooglePay } from './googlePay';
import { useApplePayBtnForCardListScreen } from './useWalletLists';

type RowProps = { text: string; picture: 'appleBtnIcon' | 'icon_google_pay'; onPress: () => void };
const Row = ({ text, picture, onPress }: RowProps) => (
  <View>
    <MenuItem
      text={text}
      iconSvg={<Image source={Images[picture]} resizeMode="contain" style={styles.picture} />}
      onPress={onPress}
    />
    <Image source={Images.markIcon} resizeMode="contain" style={styles.mark} />
  </View>
);

/** Among the card services: leads to paying by phone. */
export function WalletBanner() {
  if (hasGooglePay()) return <GooglePayButton />;
  return checkSupportedDevice() && <ApplePayCardListBanner />;
}

const GooglePayButton = () => (
  <Row text={t('google_pay.btn_content')} picture="icon_google_pay" onPress={() => push('IntroGooglePay')} />
);

/**
 * A component of its own, so that its hook runs only on supported devices without being called
 * conditionally inside `WalletBanner`.
 */
const ApplePayCardListBanner = () =>
  useApplePayBtnForCardListScreen() && (
    <Row
      text={t('apple_pay_intro.apple_apple_btn_content')}
      picture="appleBtnIcon"
      onPress={() => push('IntroduceApplePay')}
    />
  );

/**
 * The mark is positioned absolutely, so it lies over the row's top right corner and takes up no
 * space.
 */
const styles = StyleSheet.create({
  picture: { width: 34, height: 34 },
  mark: { position: 'absolute', top: 0, right: 0, width: 36, height: 16 },
});
