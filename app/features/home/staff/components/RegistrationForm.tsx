import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { FieldInput } from '#/components/fields/FieldInput';
import type { TextInputHandle } from '#/components/fields/TextInput';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bareCode } from '#/core/utils/bare';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { employeeOperations } from '../state';

export function RegistrationForm() {
  const [employeeId, setEmployeeId] = useState('');
  const [certNo, setCertNo] = useState('');
  const [ask, busy] = useAsk();
  const next = useRef<TextInputHandle>(null);

  const register = async () => {
    if (!employeeId || !certNo) return Utils.toast(t('application.input_empty'));
    const who = { certNo, employeeId };
    const { ok } = await ask(employeeOperations.sendOtp(who), { repeatable: true });
    if (ok) push('EmployeeConfirmRegister', who);
  };
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <FieldInput
            title={t('employee.employeeId')}
            value={employeeId}
            onChange={setEmployeeId}
            read={bareCode}
            placeholder={t('employee.placeHolder')}
            maxLength={15}
            returnKeyType="next"
            submitBehavior="submit"
            onSummit={() => next.current?.focus()}
          />
          <FieldInput
            ref={next}
            title={t('employee.certNo')}
            value={certNo}
            onChange={setCertNo}
            read={bareCode}
            placeholder={t('employee.certNo')}
            maxLength={20}
          />
        </View>
        <Text style={styles.note}>{t('employee.employeeInfo')}</Text>
      </ScrollView>
      <ConfirmButton loading={busy} onPress={register} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: scaled(16), gap: scaled(12) },
  card: { overflow: 'hidden', borderRadius: Corners.card, backgroundColor: Colors.white },
  note: { fontSize: 14, color: Colors.quiet },
});
