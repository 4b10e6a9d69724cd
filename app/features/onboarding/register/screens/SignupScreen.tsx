import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { FloatingLabel } from '#/components/fields/FloatingLabel';
import { FormPage } from '#/components/pages/FormPage';
import { push } from '#/core/navigation';
import { Utils } from '#/core/utils';
import { scaled } from '#/themes/scale';
import { HOMELESS } from '../components/RegisterPage';

const PHONE = 'Số điện thoại';
const FIELDS = [
  'Tên đăng nhập',
  'Số CMND/ CCCD/ Hộ chiếu',
  'Số tài khoản',
  PHONE,
  'Tên truy cập (Email hoặc SĐT)',
] as const;

/** Who wants to sign up for banking by phone. */
export default function SignupScreen() {
  const [entries, setEntries] = useState<Partial<Record<(typeof FIELDS)[number], string>>>({});
  const goOn = () => (entries[PHONE] ? push('SignupOTPScreen') : Utils.toast('Vui lòng nhập đủ thông tin'));
  return (
    <FormPage title="" topbar={HOMELESS} busy={false} button="TIẾP TỤC" onContinue={goOn}>
      <View style={styles.fields}>
        <Text accessibilityRole="header" style={styles.title}>
          Nhập thông tin
        </Text>
        {FIELDS.map((field, place) => (
          <FloatingLabel
            key={field}
            maxLength={10}
            placeholder=""
            value={entries[field] ?? ''}
            returnKeyType={place < FIELDS.length - 1 ? 'next' : 'done'}
            onChangeText={(text) => setEntries({ ...entries, [field]: text })}
          >
            {field}
          </FloatingLabel>
        ))}
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  fields: { gap: scaled(16), padding: scaled(20) },
  title: { fontSize: 28, fontWeight: 'bold', lineHeight: 38 },
});
