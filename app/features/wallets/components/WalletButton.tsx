/*
 * Wraps ConfirmButton in black, or in white with black text when `light` is set, and adds the sign
 * that fits the wallet. For Google Pay the row is reversed.
 */
import { Image, StyleSheet } from 'react-native';
import { ConfirmButton, type ConfirmButtonProps } from '#/components/buttons/ConfirmButton';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import type { Wallet } from './Steps';

/**
 * Colours, icon and inner style aren't open to callers; they are also set after the spread, so
 * they win.
 */
type Props = Pick<ConfirmButtonProps, 'text' | 'onPress' | 'loading' | 'style' | 'width'> & {
  /** Leads to the wallet instead of putting something into it. */
  light?: boolean;
  wallet?: Wallet;
};

/**
 * Google Pay is tested first, so `light` doesn't change its sign. Otherwise `light` gives
 * deleteCardIcon, and no props at all give walletIcon.
 */
const signOf = (light?: boolean, wallet?: Wallet) =>
  wallet === 'google_pay' ? 'icon_google_pay' : light ? 'deleteCardIcon' : 'walletIcon';

/** Phones' wallets have a look of their own, in every app. */
export const WalletButton = ({ light, wallet, ...rest }: Props) => (
  <ConfirmButton
    {...rest}
    color={light ? Colors.white : Colors.black}
    textColor={light ? Colors.black : Colors.white}
    icon={<Image source={Images[signOf(light, wallet)]} resizeMode="contain" style={styles.icon} />}
    styleButton={[styles.button, wallet === 'google_pay' && styles.signLast]}
  />
);

const styles = StyleSheet.create({
  icon: { width: 28, height: 24 },
  button: { flexDirection: 'row', gap: scaled(8), borderWidth: 1, borderColor: Colors.black },
  signLast: { flexDirection: 'row-reverse' },
});
