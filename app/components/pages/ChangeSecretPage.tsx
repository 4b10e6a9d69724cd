import type { ComponentProps, Dispatch, SetStateAction } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { PasswordField } from '#/components/fields/EntryField';
import { Page } from '#/components/pages/Page';
import { bareDigits } from '#/core/utils/bare';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

export const NO_SECRETS = { current: '', wanted: '', again: '' };
export type Secrets = typeof NO_SECRETS;
type Name = keyof Secrets;

/** How each PIN of the form is typed. */
export const pinField = { autoComplete: 'off', keyboardType: 'number-pad', maxLength: 4, read: bareDigits } as const;

type Props = {
  title: string;
  /** Stands above the fields. */
  intro?: string;
  labels: Record<Name, string>;
  secrets: Secrets;
  /** A phone fills in a password that it has made up, and the page empties itself, in several fields at once. */
  onChange: Dispatch<SetStateAction<Secrets>>;
  field: (name: Name) => Partial<ComponentProps<typeof PasswordField>>;
  note: string;
  button: ComponentProps<typeof ConfirmButton>;
};

/** Where a password or PIN is changed: the old one, and the new one twice. */
export const ChangeSecretPage = ({ title, intro, labels, secrets, onChange, field, note, button }: Props) => (
  <Page title={title}>
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
      {!!intro && <Text style={styles.intro}>{intro}</Text>}
      {(Object.keys(NO_SECRETS) as Name[]).map((name) => (
        <PasswordField
          key={name}
          toggles
          label={labels[name]}
          value={secrets[name]}
          onChangeText={(text) => onChange((now) => ({ ...now, [name]: text }))}
          {...field(name)}
        />
      ))}
      <Text style={styles.note}>{note}</Text>
    </ScrollView>
    <ConfirmButton {...button} />
  </Page>
);

const styles = StyleSheet.create({
  form: { padding: scaled(20), gap: scaled(18) },
  intro: { fontSize: 16, lineHeight: 22 },
  note: { color: Colors.quiet, lineHeight: 21 },
});
