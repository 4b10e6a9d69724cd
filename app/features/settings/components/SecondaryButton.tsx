import { StyleSheet, View, type ViewStyle } from 'react-native';
import { ConfirmButton, type ConfirmButtonProps } from '#/components/buttons/ConfirmButton';
import { t } from '#/core/translator';
import { ApplicationStyles } from '#/themes/applicationStyles';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

type Props = {
  text?: string | null;
  onPress?: () => void;
  width?: ViewStyle['width'];
  loading?: boolean;
  style?: ConfirmButtonProps['style'];
};

/** The lesser of two actions at the foot of a page. */
export const SecondaryButton = ({ text, ...rest }: Props) => (
  <ConfirmButton
    {...rest}
    text={text ?? t('action.action_continue')}
    textColor={Colors.primary3}
    styleButton={[ApplicationStyles.btnSecondary, styles.narrow]}
  />
);

type PairProps = { lesser: Props; main: ConfirmButtonProps };

/** Both side by side, each half as wide as the page. */
export const ButtonPair = ({ lesser, main }: PairProps) => (
  <View style={styles.pair}>
    <SecondaryButton {...lesser} width="100%" style={styles.half} />
    <ConfirmButton {...main} width="100%" style={styles.half} styleButton={styles.narrow} />
  </View>
);

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: scaled(12), paddingHorizontal: scaled(16) },
  half: { flex: 1, width: undefined },
  narrow: { paddingHorizontal: scaled(12) },
});
