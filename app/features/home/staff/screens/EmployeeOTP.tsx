import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { CustomInput } from '#/components/codes/CustomInput';
import { Topbar } from '#/components/pages/Topbar';
import { useAsk } from '#/core/ask';
import { pop } from '#/core/navigation';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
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
      <Pressable accessible={false} onPress={Keyboard.dismiss} style={styles.content}>
        <Text style={styles.title}>{t('vefiry.input_otp')}</Text>
        <CustomInput length={8} numeric onComplete={confirm} />
      </Pressable>
      <ConfirmButton loading={busy} disabled={!busy} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { flex: 1, gap: scaled(32), padding: scaled(24) },
  title: { fontWeight: 'bold', textAlign: 'center' },
});
