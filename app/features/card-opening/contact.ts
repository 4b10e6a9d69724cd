import type { TextKey } from '#/core/translator';
import type { Contact } from './records';

export type ContactField =
  'fullName' | 'phoneNumber' | 'email' | 'rpFullName' | 'rpRelationship' | 'rpNationality' | 'rpIdentification';

type Rule = {
  label: TextKey;
  placeholder: TextKey;
  /** What a right answer looks like. */
  format: RegExp;
  error: TextKey;
  maxLength: number;
  isPhone?: true;
  isOptional?: true;
};

const validations = {
  /** Letters of Vietnamese, and blanks between them. */
  isVnOnly: /^[a-zàáảãạăằắẳẵặâầấẩẫậèéẻẽẹêềếểễệìíỉĩịòóỏõọôồốổỗộơờớởỡợùúủũụưừứửữựỳýỷỹỵđ\s]+$/i,
  isPhoneNumber: /^(02\d{9}|0[013-9]\d{8})$/,
  isEmail: /^[\w.%+-]+@[A-Za-z0-9.-]+\.[A-Za-z]{2,}$/,
  /** Of an identity document's number. */
  format: /^[A-Za-z0-9]+$/,
};

const text = (name: 'full_name' | 'relationship' | 'nationality') =>
  ({
    label: `pre_approve_contact_person_form.form.${name}`,
    placeholder: `pre_approve_contact_person_form.form.${name}_placeholder`,
    format: validations.isVnOnly,
    error: 'pre_approve_contact_person_form.form_error.vn_only',
    maxLength: 100,
  }) as const;

export const CONTACT_RULES: Record<ContactField, Rule> = {
  fullName: text('full_name'),
  phoneNumber: {
    label: 'pre_approve_contact_person_form.form.phone',
    placeholder: 'pre_approve_contact_person_form.form.phone_placeholder',
    format: validations.isPhoneNumber,
    error: 'pre_approve_contact_person_form.form_error.phone_invalid',
    // Room for a number as other apps write it; it is tidied at every change.
    maxLength: 20,
    isPhone: true,
  },
  email: {
    label: 'pre_approve_contact_person_form.form.email',
    placeholder: 'pre_approve_contact_person_form.form.email_placeholder',
    format: validations.isEmail,
    error: 'pre_approve_contact_person_form.form_error.email',
    maxLength: 100,
    isOptional: true,
  },
  rpFullName: text('full_name'),
  rpRelationship: text('relationship'),
  rpNationality: text('nationality'),
  rpIdentification: {
    label: 'pre_approve_contact_person_form.form.id',
    placeholder: 'pre_approve_contact_person_form.form.id_placeholder',
    format: validations.format,
    error: 'pre_approve_contact_person_form.form_error.id',
    maxLength: 20,
  },
};

export const PERSON = ['fullName', 'phoneNumber', 'email'] as const;
export const RELATIVE = ['rpFullName', 'rpRelationship', 'rpNationality', 'rpIdentification'] as const;

/** As it is sent: phones write accents as marks of their own, and blanks around a name are none of it. */
export const tidy = (answer = '') => answer.normalize('NFC').trim();

/** What was filled in, as it is sent; of a relative only when there is one. */
export const parseFromValues = (given: Partial<Record<ContactField, string>>, isShareholder = false) =>
  Object.fromEntries(
    [...PERSON, ...(isShareholder ? RELATIVE : [])].map((field) => [field, tidy(given[field])]),
  ) as Omit<Contact, 'relationship' | 'isShareholder'>;

/** What is wrong with an answer; an empty one is missing, not wrong. */
export function contactFault(field: ContactField, answer?: string): TextKey | undefined {
  const { format, error } = CONTACT_RULES[field];
  const given = tidy(answer);
  return given && !format.test(given) ? error : undefined;
}
