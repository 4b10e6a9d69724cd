/*
 * A white, rounded, padded box with the app's shadow; the caller's `style` comes last and so wins
 * over all of these.
 */
import { View, type ViewProps } from 'react-native';
import { ApplicationStyles } from '#/themes/applicationStyles';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

const card = { backgroundColor: Colors.white, borderRadius: Corners.card, padding: scaled(16) };

export const CardView = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[ApplicationStyles.shadow, card, style]} />
);
