import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Button } from '#/components/buttons/Button';
import { Colors } from '#/themes/colors';
import { OwnCorners } from '#/themes/sizes';

type Props = {
  title: string;
  onClick?: () => void;
  isDisabled?: boolean;
  loading?: boolean;
  extraStyle?: StyleProp<ViewStyle>;
};

const GLOW = Colors.glowGradient;
const FLAT = [Colors.borderColor2, Colors.borderColor2] as const;

/** The programme's main button. */
export const LinearGradientButton = ({ title, onClick, isDisabled, loading, extraStyle }: Props) => (
  <LinearGradient
    colors={isDisabled ? FLAT : GLOW}
    start={{ x: 0, y: 1 }}
    end={{ x: 1, y: 0.4 }}
    style={[styles.box, extraStyle]}
  >
    <Button onPress={onClick} disabled={isDisabled} loading={loading} activeOpacity={0.6} style={styles.press}>
      <Text style={styles.title}>{title}</Text>
    </Button>
  </LinearGradient>
);

const styles = StyleSheet.create({
  box: { borderRadius: OwnCorners.rewards, overflow: 'hidden' },
  press: { minHeight: 48, paddingVertical: 8, paddingHorizontal: 12 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: '600', color: Colors.white, textAlign: 'center' },
});
