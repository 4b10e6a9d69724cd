import { View } from 'react-native';
import { PillButton } from '#/components/buttons/Button';
import { t } from '#/core/translator';
import { ApplicationStyles } from '#/themes/applicationStyles';
import { Colors } from '#/themes/colors';
import { scaled, window } from '#/themes/scale';

type Props = {
  onReAction: () => void;
  onSubmit: () => void;
  loading: boolean;
  /** There is no account to pay from yet. */
  disabled: boolean;
};

const half = (window.width - scaled(52)) / 2;
const row = { flexDirection: 'row', justifyContent: 'center', gap: scaled(12) } as const;
const quiet = { backgroundColor: Colors.white, borderWidth: 1, borderColor: Colors.brand };

/** Another product can join the basket before it is paid. */
export const QrcodeExchangeFooter = ({ onReAction, onSubmit, loading, disabled }: Props) => (
  <View style={[ApplicationStyles.confirmContainer, row]}>
    <PillButton
      text={t('qrcode.scan_more')}
      width={half}
      textColor={Colors.brand}
      style={quiet}
      disabled={loading}
      onPress={onReAction}
    />
    <PillButton
      text={t('action.action_continue')}
      width={half}
      loading={loading}
      disabled={disabled}
      onPress={onSubmit}
    />
  </View>
);
