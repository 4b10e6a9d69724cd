import { type ComponentRef, useRef } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { MarkedText } from '#/components/basics/MarkedText';
import { TextLink } from '#/components/basics/TextLink';
import { FieldInputCardPayment } from '#/components/fields/FieldInputCardPayment';
import { FormRow } from '#/components/fields/FormRow';
import { RadioRows } from '#/components/fields/RadioRows';
import { FormPage } from '#/components/pages/FormPage';
import { PickField } from '#/components/pickers/PickField';
import type { BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { NoteSheet } from '#/components/sheets/NoteSheet';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { phoneNumber } from '#/core/utils/phoneNumber';
import { useEntered } from '#/flows/keptForms';
import { scaled } from '#/themes/scale';
import { ContactHeading, RELATIONSHIPS, relationshipText } from '../components/ContactRows';
import { CONTACT_RULES, type ContactField, contactFault, PERSON, parseFromValues, RELATIVE, tidy } from '../contact';
import { FLOWS } from '../flows';
import { useIssuanceView } from '../issuanceEvents';
import type { CardOpeningRoutes } from '../routes';

const YES_NO = [
  [false, 'pre_approve_contact_person_form.form.options.isShareholder.no'],
  [true, 'pre_approve_contact_person_form.form.options.isShareholder.yes'],
] as const;

/** Whom the bank can ask for the customer, and whether one of its own people is a relative. */
export default function PreApproveContactPersonForm({
  route,
}: ScreenProps<CardOpeningRoutes['PreApproveContactPersonForm']>) {
  useIssuanceView(route.name);
  const [given, setGiven] = useEntered<Partial<Record<ContactField, string>>>('given', {});
  const [relationship, setRelationship] = useEntered<string | undefined>('relationship', undefined);
  const [isShareholder, setShareholder] = useEntered<boolean | undefined>('isShareholder', undefined);
  const note = useRef<BottomSheetHandle>(null);
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  /** A relative brings further questions, which begin below the screen. */
  const answer = (isRelated?: boolean) => {
    setShareholder(isRelated);
    if (isRelated) setTimeout(() => scroll.current?.scrollToEnd(), 240);
  };

  const goOn = () => {
    EventTracker.log('cardservice_cc_contact_info_tap');
    push(FLOWS.preApproved.confirm, {
      ...route.params,
      relationInfo: {
        ...parseFromValues(given, isShareholder),
        relationship: relationship!,
        isShareholder: !!isShareholder,
      },
    });
  };
  const field = (name: ContactField) => {
    const { label, placeholder, maxLength, isPhone, isOptional } = CONTACT_RULES[name];
    const fault = contactFault(name, given[name]);
    return (
      <FieldInputCardPayment
        key={name}
        quiet
        title={t(label)}
        placeholder={t(placeholder)}
        value={given[name]}
        onChange={(typed) => setGiven((now) => ({ ...now, [name]: isPhone ? phoneNumber(typed) : typed }))}
        missing={!isOptional && !tidy(given[name])}
        error={fault && t(fault)}
        maxLength={maxLength}
        keyboardType={isPhone ? 'number-pad' : name === 'email' ? 'email-address' : 'default'}
        autoCapitalize={name === 'email' ? 'none' : 'words'}
      />
    );
  };
  return (
    <FormPage
      title={t('pre_approve_contact_person_form.screen_title')}
      subTitle={t('pre_approve_contact_person_form.screen_sub_title')}
      busy={false}
      scroll={scroll}
      onContinue={goOn}
      over={
        <NoteSheet
          ref={note}
          title={t('pre_approve_contact_person_form.more_info_modal.title')}
          text={t('pre_approve_contact_person_form.more_info_modal.contents')}
        />
      }
    >
      {PERSON.map(field)}
      <PickField
        title={t('pre_approve_contact_person_form.form.relationship')}
        prompt={t('pre_approve_contact_person_form.form.relationship_holder')}
        data={RELATIONSHIPS}
        chosen={relationship && relationshipText(relationship)}
        labelOf={relationshipText}
        isChosen={(code) => code === relationship}
        onPick={setRelationship}
        missing={!relationship}
      />
      <FormRow title={t('pre_approve_contact_person_form.relatives_info')} missing={isShareholder === undefined}>
        <MarkedText style={styles.question}>{t('pre_approve_contact_person_form.relatives_info_title')}</MarkedText>
        <TextLink
          text={t('pre_approve_contact_person_form.more_info_modal.trigger_button')}
          onPress={() => note.current?.show()}
          style={styles.link}
        />
        <RadioRows options={YES_NO} value={isShareholder} onChange={answer} />
      </FormRow>
      {isShareholder && <ContactHeading text="pre_approve_contact_person_form.relative" style={styles.heading} />}
      {isShareholder && RELATIVE.map(field)}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  heading: { marginHorizontal: scaled(16) },
  question: { lineHeight: scaled(21) },
  link: { alignSelf: 'flex-start', paddingHorizontal: 0 },
});
