import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { FieldInputCardPayment } from '#/components/fields/FieldInputCardPayment';
import { FormRow } from '#/components/fields/FormRow';
import { Switch } from '#/components/fields/Switch';
import { TermsConditionRow } from '#/components/fields/TermsRow';
import { FormPage } from '#/components/pages/FormPage';
import type { BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { NoteSheet } from '#/components/sheets/NoteSheet';
import { push } from '#/core/navigation';
import { type TextKey, t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { FLOWS, type FlowName } from '../flows';
import type { CardFormState } from '../useCardForm';

const NOTES = {
  name: ['card_debit.title_note_name_card', 'card_debit.text_note_name_card'],
  question: ['card_debit.title_info_note_question', 'card_debit.info_note_question'],
} as const;

type Props = {
  flow: FlowName;
  form: CardFormState;
  /** Address of what the customer agrees to here. */
  terms?: string;
  waiting: boolean;
  onRetry?: () => void;
  /** All else that this kind of card wants is there. */
  ready: boolean;
  /** A card that always works at once leaves no choice. */
  alwaysActive?: boolean;
  /** A card that has to be received first cannot work at once. */
  neverActive?: boolean;
  onContinue: () => void;
  children: ReactNode;
  /** Between what stands on the card and who recommended it. */
  more?: ReactNode;
  /** After who recommended it. */
  last?: ReactNode;
};

/** The form of every card, around what only this kind of card asks for. */
export function CardFormPage({ flow, form, terms, ready, alwaysActive, neverActive, ...props }: Props) {
  const sheet = useRef<BottomSheetHandle>(null);
  const [note, setNote] = useState<keyof typeof NOTES>('name');
  const explain = (what: keyof typeof NOTES) => () => {
    setNote(what);
    sheet.current?.show();
  };
  const readTerms = () =>
    push('TutorialDetailScreen', { title: t('card_debit.terms_conditions'), item: { link: terms ?? '' } });
  return (
    <FormPage
      title={t(FLOWS[flow].title)}
      subTitle={t('opencard.sub_title_input')}
      busy={false}
      waiting={props.waiting}
      onRetry={props.onRetry}
      disabled={!ready || !form.isComplete}
      onContinue={props.onContinue}
      over={<NoteSheet ref={sheet} title={t(NOTES[note][0])} text={t(NOTES[note][1])} />}
    >
      {props.children}
      <FieldInputCardPayment
        title={t('card_debit.full_name_card_debit')}
        value={form.fullName}
        onChange={form.setFullName}
        autoCapitalize="characters"
        enable={form.isNameOpen}
        iconTitle={form.isNameOpen}
        onPressIcon={explain('name')}
        placeholder=""
      />
      <Fault shown={form.faults.name} text="card_debit.card_name_error" />
      {form.asksQuestion && (
        <>
          <FieldInputCardPayment
            title={t('opencard.sec_question_title')}
            titleQuestion={t('opencard.sec_question')}
            placeholder={t('opencard.sec_question_holder')}
            value={form.question}
            onChange={form.setQuestion}
            autoCapitalize="characters"
            maxLength={26}
            iconTitle
            onPressIcon={explain('question')}
          />
          <Fault shown={form.faults.question} text="card_debit.text_error_question" />
        </>
      )}
      {!neverActive && (
        <FormRow
          bottomline
          title={t('account.update_reissue_card.text_note_active')}
          content={t(
            alwaysActive ? 'card_debit.text_note_active_clone' : 'account.update_reissue_card.auto_card_active',
          )}
          right={
            !alwaysActive && (
              <Switch
                isOn={form.isSwitch}
                onToggle={form.setIsSwitch}
                accessibilityLabel={t('account.update_reissue_card.text_note_active')}
              />
            )
          }
        />
      )}
      {props.more}
      {form.referral && (
        <>
          <FieldInputCardPayment
            title={t('employee.saleCode')}
            placeholder={t('card_debit.placeholder_refer')}
            value={form.refer}
            onChange={form.setRefer}
            autoCapitalize="characters"
            keyboardType={form.referral === 'validSaleCode' ? 'number-pad' : 'default'}
            maxLength={form.referral === 'validSaleCode' ? 6 : 50}
          />
          <Fault
            shown={form.faults.refer}
            text={form.referral === 'validSaleCode' ? 'card_debit.text_error_refer' : 'card_debit.error_refer'}
          />
        </>
      )}
      {props.last}
      {!!terms && (
        <View style={styles.terms}>
          <TermsConditionRow
            isMoveScreen
            text={t('card_debit.product_contract')}
            onChecked={form.setAgreed}
            onTermPress={readTerms}
          />
        </View>
      )}
    </FormPage>
  );
}

/** What is wrong with the field above. */
export const Fault = ({ shown, text, values }: { shown: boolean; text: TextKey; values?: Record<string, string> }) =>
  shown && (
    <Text accessibilityLiveRegion="polite" style={styles.fault}>
      {t(text, values)}
    </Text>
  );

const styles = StyleSheet.create({
  terms: { paddingHorizontal: scaled(16), paddingTop: scaled(8) },
  fault: { paddingTop: scaled(4), paddingHorizontal: scaled(16), fontSize: 13, color: Colors.errorInput },
});
