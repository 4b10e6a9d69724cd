import { StyleSheet, View } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Topbar } from '#/components/pages/Topbar';
import { useAsk } from '#/core/ask';
import { pop } from '#/core/navigation';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { SmsCode } from '#/features/auth/verification/SmsCode';
import { Colors } from '#/themes/colors';
import { employeeOperations } from '../state';

/** Confirms a staff registration by the code that came by SMS. The last digit sends it. */
export default function EmployeeOTP() {
  const tranIdEncode = useSelector(({ employee }) => employee.otpComplete?.tranId);
  const [ask, busy] = useAsk();
  const confirm = async (otpInput: string) => {
    const { ok } = await ask(employeeOperations.completeRegister({ otpInput, tranIdEncode }), { repeatable: true });
    if (ok) dispatch(employeeOperations.getInfo());
    pop();
  };
  return (
    <View style={styles.page}>
      <Topbar title={t('application.verify')} isBottomSubLayout />
      <SmsCode text={t('vefiry.input_otp')} onComplete={confirm} />
      <ConfirmButton loading={busy} disabled={!busy} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
