import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ResultRow } from '#/components/results/ResultFrame';
import { type TextKey, t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { CONTACT_RULES, PERSON, RELATIVE } from '../contact';
import type { Contact } from '../records';

export const RELATIONSHIPS = ['FRIEND', 'COLLEAGUE', 'FAMILY'] as const;
export const relationshipText = (code: string) =>
  t(`pre_approve_contact_person_form.form.options.relationship.${code.toLowerCase()}` as TextKey);

export const ContactHeading = ({ text, style }: { text: TextKey; style?: StyleProp<TextStyle> }) => (
  <Text accessibilityRole="header" style={[styles.heading, style]}>
    {t(text)}
  </Text>
);

/** Whom the bank can ask for the customer, and who is related to one of its own people. */
export function ContactRows({ relationInfo }: { relationInfo: Contact }) {
  const row = (field: keyof typeof CONTACT_RULES) => (
    <ResultRow key={field} label={t(CONTACT_RULES[field].label)} value={relationInfo[field]} />
  );
  return (
    <>
      <ContactHeading text="pre_approve_contact_person_form.contact_person_info" />
      {PERSON.map(row)}
      <ResultRow
        label={t('pre_approve_contact_person_form.form.relationship')}
        value={relationshipText(relationInfo.relationship)}
      />
      <ContactHeading text="pre_approve_contact_person_form.relatives_info" />
      <Text style={styles.about}>{t('pre_approve_contact_person_form.contact_person_info_des')}</Text>
      {relationInfo.isShareholder ? (
        RELATIVE.map(row)
      ) : (
        <Text style={styles.none}>{t('pre_approve_contact_person_form.form.no_relatives')}</Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  about: { marginHorizontal: scaled(24), fontSize: 14, color: Colors.quiet },
  heading: { marginTop: scaled(24), marginBottom: scaled(4), marginHorizontal: scaled(24), fontWeight: 'bold' },
  none: { marginVertical: scaled(8), marginHorizontal: scaled(24) },
});
