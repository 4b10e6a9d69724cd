import { StyleSheet } from 'react-native';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { window } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { ConfirmButton, type ConfirmButtonProps } from './ConfirmButton';

type Props = Pick<ConfirmButtonProps, 'text' | 'onPress' | 'loading' | 'style'>;

/** The button at the foot of a coloured screen. */
export const ConfirmButtonWhite = ({ text = t('action.action_continue'), ...rest }: Props) => (
  <ConfirmButton
    {...rest}
    text={text}
    width={0.9 * window.width}
    textColor={Colors.textBlack}
    styleButton={styles.button}
    styleText={styles.label}
    indicatorColor={Colors.brand}
  />
);

const styles = StyleSheet.create({
  button: { backgroundColor: Colors.white, borderRadius: Corners.round },
  label: { textTransform: 'uppercase' },
});
