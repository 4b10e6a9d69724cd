import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { FormField } from '#/components/fields/FormField';
import { TextInput, type TextInputHandle } from '#/components/fields/TextInput';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { employeeOperations } from '../state';

export function RegistrationForm() {
  const [employeeId, setEmployeeId] = useState('');
  const [certNo, setCertNo] = useState('');
  const [ask, busy] = useAsk();
  const next = useRef<TextInputHandle>(null);

  const register = async () => {
    if (!employeeId || !certNo) return Utils.toast(t('application.input_empty'));
    const { ok } = await ask(employeeOperations.sendOtp({ certNo, employeeId }), { repeatable: true });
    if (ok) push('EmployeeConfirmRegister');
  };
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <FormField label={t('employee.employeeId')}>
            <TextInput
              value={employeeId}
              onChangeText={setEmployeeId}
              placeholder={t('employee.placeHolder')}
              maxLength={15}
              autoCorrect={false}
              returnKeyType="next"
              submitBehavior="submit"
              onSubmitEditing={() => next.current?.focus()}
            />
          </FormField>
          <FormField label={t('employee.certNo')} hideBorder>
            <TextInput
              ref={next}
              value={certNo}
              onChangeText={setCertNo}
              placeholder={t('employee.certNo')}
              maxLength={20}
              autoCorrect={false}
              returnKeyType="done"
            />
          </FormField>
        </View>
        <Text style={styles.note}>{t('employee.employeeInfo')}</Text>
      </ScrollView>
      <ConfirmButton loading={busy} onPress={register} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: scaled(16), gap: scaled(12) },
  card: { padding: scaled(12), borderRadius: scaled(8), backgroundColor: Colors.white },
  note: { fontSize: 14, color: Colors.gray400 },
});
