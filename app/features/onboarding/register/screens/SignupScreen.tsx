/*
 * Draws a plain form from one list of translation keys and holds what is typed in local state
 * until the button is pressed. The key of a field is at once its label, its React key and the name
 * of its entry, so the list alone decides which fields appear and in what order. The button leads
 * on once the phone entry is filled.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { FloatingLabel } from '#/components/fields/FloatingLabel';
import { FormPage } from '#/components/pages/FormPage';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { HOMELESS } from '../components/RegisterPage';

const FIELDS = ['signup.login_name', 'signup.paper', 'signup.account', 'signup.phone', 'signup.access_name'] as const;

/** Who wants to sign up for banking by phone. */
export default function SignupScreen() {
  // A field that nobody has touched has no entry here, which is why the inputs fall back to an
  // empty string.
  const [entries, setEntries] = useState<Partial<Record<(typeof FIELDS)[number], string>>>({});
  // An emptied phone field counts as missing just like an untouched one, since both are falsy.
  const goOn = () => (entries['signup.phone'] ? push('SignupOTPScreen') : Utils.toast(t('signup.missing')));
  return (
    <FormPage title="" topbar={HOMELESS} busy={false} button={t('signup.continue')} onContinue={goOn}>
      <View style={styles.fields}>
        <Text accessibilityRole="header" style={styles.title}>
          {t('signup.title')}
        </Text>
        {FIELDS.map((field, place) => (
          <FloatingLabel
            key={field}
            maxLength={10}
            placeholder=""
            inputStyle={styles.field}
            value={entries[field] ?? ''}
            returnKeyType={place < FIELDS.length - 1 ? 'next' : 'done'}
            onChangeText={(text) => setEntries((now) => ({ ...now, [field]: text }))}
          >
            {t(field)}
          </FloatingLabel>
        ))}
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  field: { borderBottomWidth: 1, borderBottomColor: Colors.line },
  fields: { gap: scaled(16), padding: scaled(20) },
  title: { fontSize: 28, fontWeight: 'bold', lineHeight: 38 },
});
