/*
 * Draws two buttons side by side, one to take new pictures and one to continue. While loading, the
 * first is locked and the second is told of it; disabled touches the second alone, so new pictures
 * stay possible when the details cannot go on.
 */
import { Keyboard, StyleSheet, View } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

type Props = {
  onConfirm: () => void;
  /** Does the step anew. */
  onReAction: () => void;
  loading: boolean;
  disabled: boolean;
};

export function EkycButtonBar({ onConfirm, onReAction, loading, disabled }: Props) {
  // The keyboard goes first, so it does not stay open over whatever onConfirm brings up.
  const confirm = () => {
    Keyboard.dismiss();
    onConfirm();
  };
  return (
    <View style={styles.bar}>
      <ConfirmButton
        text={t('ekyc.customer_info.new_pictures')}
        disabled={loading}
        color={Colors.white}
        textColor={Colors.brand}
        width="100%"
        style={styles.half}
        styleButton={styles.outlined}
        onPress={onReAction}
      />
      <ConfirmButton
        text={t('ekyc.continue')}
        loading={loading}
        disabled={disabled}
        width="100%"
        style={styles.half}
        onPress={confirm}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: scaled(12), paddingHorizontal: scaled(20) },
  half: { flex: 1 },
  outlined: { borderWidth: 1, borderColor: Colors.brand },
});
