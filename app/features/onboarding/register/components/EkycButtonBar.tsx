import { Keyboard, StyleSheet, View } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

type Props = {
  text: string;
  onConfirm: () => void;
  /** Does the step anew; shown beside the main button where `isDouble` is set. */
  onReAction?: () => void;
  isDouble?: boolean;
  loading?: boolean;
  disabled?: boolean;
};

export function EkycButtonBar({ text, onConfirm, onReAction, isDouble, loading, disabled }: Props) {
  const confirm = () => {
    Keyboard.dismiss();
    onConfirm();
  };
  const main = { text, loading, disabled, onPress: confirm };
  if (!isDouble) return <ConfirmButton {...main} />;
  return (
    <View style={styles.bar}>
      <ConfirmButton
        text={t('ekyc.customer_info.re_action')}
        disabled={loading}
        color={Colors.white}
        textColor={Colors.brand}
        width="100%"
        style={styles.half}
        styleButton={styles.outlined}
        onPress={onReAction}
      />
      <ConfirmButton {...main} width="100%" style={styles.half} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: scaled(12), paddingHorizontal: scaled(20) },
  half: { flex: 1 },
  outlined: { borderWidth: 1, borderColor: Colors.brand },
});
