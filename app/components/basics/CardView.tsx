import { View, type ViewProps } from 'react-native';
import { ApplicationStyles } from '#/themes/applicationStyles';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

const card = { backgroundColor: Colors.white, borderRadius: scaled(8), padding: scaled(16) };

export const CardView = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[ApplicationStyles.shadow, card, style]} />
);
