import { ResultRow } from '#/components/results/ResultFrame';
import { type TextKey, t } from '#/core/translator';
import type { Contact } from '../records';

export const RELATIONSHIPS = ['FRIEND', 'COLLEAGUE', 'FAMILY'] as const;
export const relationshipText = (code: string) =>
  t(`pre_approve_contact_person_form.form.options.relationship.${code.toLowerCase()}` as TextKey);

/** Whom the bank can ask for the customer, and who is related to one of its own people. */
export const ContactRows = ({ contact }: { contact: Contact }) => (
  <>
    <ResultRow
      label={t('pre_approve_contact_person_form.contact_person_info')}
      value={[contact.fullName, relationshipText(contact.relationship), contact.phoneNumber, contact.email]
        .filter(Boolean)
        .join('\n')}
    />
    <ResultRow
      label={t('pre_approve_contact_person_form.relatives_info')}
      value={
        contact.isShareholder
          ? [contact.rpFullName, contact.rpRelationship, contact.rpNationality, contact.rpIdentification].join('\n')
          : t('pre_approve_contact_person_form.form.no_relatives')
      }
    />
  </>
);
