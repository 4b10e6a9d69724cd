import { StyleSheet, View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import { SECURITY_TYPE } from '#/core/application/state';
import { useAsk } from '#/core/ask';
import { pop, popToPop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { storeService } from '#/core/storage/storeService';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { resetSoftTokenPin } from '#/features/auth/softToken/resetPin';
import { Verify } from '#/features/auth/verification/Verify';
import { vendorId } from '#/platform/device';
import { Colors } from '#/themes';
import type { SettingsRoutes } from '../routes';
import { settingOperations } from '../state';

/** The bank may be told another code. */
const TYPE_AGAIN = '230';

export default function ChangePassOTP({ route }: ScreenProps<SettingsRoutes['ChangePassOTP']>) {
  const { oldPassword, newPassword, proof } = route.params;
  const [ask, busy] = useAsk();
  const { userName, loginSecurityType, securityTypeMB } = useSelector(({ user }) => user);

  /** The bank opens a biometric sign-in only with a key that belongs to the new password. */
  const renewKey = async () => {
    const username = (await storeService.getUserName()) || userName;
    dispatch(settingOperations.updatePrivateKeyFP({ username, password: newPassword }));
  };

  const change = async (otp?: string) => {
    const body = { sessionId: proof?.sessionId, oldPassword, newPassword, otp, vendorId: await vendorId() };
    const changed = await ask(settingOperations.changePass(body), { tellsTimeout: true });
    if (changed.ok) {
      pop();
      Utils.showToast(t('setting.change_pass_success'));
      if ([loginSecurityType, securityTypeMB].includes(SECURITY_TYPE.FP)) await renewKey();
    } else if (!changed.failure.answered) {
      popToPop();
      Utils.alert(t('application.title_alert_notification'), t('login.change_unknown'));
    } else if (changed.failure.status !== TYPE_AGAIN) {
      popToPop();
      // "Interrupted, try again later" would send whoever mistyped the old password away.
      push('Failed', { message: changed.failure.message });
    }
  };

  return (
    <View style={styles.page}>
      <Topbar title={t('setting.change_pass')} />
      <Verify data={proof} loading={busy} onComplete={change} resetPin={resetSoftTokenPin} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
