import { type ReactNode, useRef, useState } from 'react';
import { FieldInputCardPayment } from '#/components/fields/FieldInputCardPayment';
import { FormRow } from '#/components/fields/FormRow';
import { Switch } from '#/components/fields/Switch';
import { FormPage } from '#/components/pages/FormPage';
import type { BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { NoteSheet } from '#/components/sheets/NoteSheet';
import { StaffCodeView } from '#/components/termProduct';
import type { Load } from '#/core/load';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { flowOf } from '../flows';
import { type CardFormState, inCapitals } from '../useCardForm';
import { CardTerms } from './CardTerms';

const NOTES = {
  name: ['card_debit.title_note_name_card', 'card_debit.text_note_name_card'],
  question: ['card_debit.title_info_note_question', 'card_debit.info_note_question'],
} as const;
const REFERRALS = {
  validRefer: { maxLength: 50, keyboardType: 'default', error: 'international_debit_card.error_refer' },
  validSaleCode: { maxLength: 6, keyboardType: 'number-pad', error: 'card_debit.text_error_refer' },
} as const;

type Props = {
  form: CardFormState;
  /** Address of what the customer agrees to. */
  terms?: string;
  loads?: readonly Load<unknown>[];
  disabled?: boolean;
  /** When the card works: as the customer wishes, at once, or only once it has arrived. */
  works?: 'atOnce' | 'later';
  onContinue: () => void;
  children: ReactNode;
  /** Between what stands on the card and who recommended it. */
  more?: ReactNode;
  /** After who recommended it. */
  last?: ReactNode;
};

/** The form of every card, around what only this kind of card asks for. */
export function CardFormPage({ form, terms, disabled, works, loads = [], ...props }: Props) {
  const { faults, refer } = form;
  const { title, name, answer, referral, takesAnyReferral: takesAny, terms: agreesLater } = flowOf(form.flow);
  const isFree = answer === 'any';
  const sheet = useRef<BottomSheetHandle>(null);
  const [note, setNote] = useState<keyof typeof NOTES>('name');
  const [agreed, setAgreed] = useState(false);
  const explain = (what: keyof typeof NOTES) => () => {
    setNote(what);
    sheet.current?.show();
  };
  const readTerms = (link: string) =>
    push('TutorialDetailScreen', { title: t('card_debit.terms_conditions'), item: { link } });
  return (
    <FormPage
      title={t(title)}
      subTitle={t('opencard.sub_title_input')}
      busy={false}
      loads={loads}
      disabled={disabled || (!agreesLater && !agreed)}
      onContinue={props.onContinue}
      terms={
        !agreesLater &&
        !loads.some(({ loading }) => loading) && (
          <CardTerms
            has={!!terms}
            text={t('card_debit.product_contract')}
            onAgree={setAgreed}
            onRead={() => terms && readTerms(terms)}
          />
        )
      }
      over={<NoteSheet ref={sheet} height={180} title={t(NOTES[note][0])} text={t(NOTES[note][1])} />}
    >
      {props.children}
      {name !== 'known' && (
        <FieldInputCardPayment
          quiet
          title={t('card_debit.full_name_card_debit')}
          value={form.fullName}
          onChange={form.setFullName}
          error={faults.name && t('card_debit.card_name_error')}
          autoCapitalize="characters"
          // Not sooner: a keyboard that still changes the word would write it twice.
          onBlurValue={(shown) => form.setFullName(inCapitals(shown))}
          enable={form.isNameOpen}
          iconTitle={form.isNameOpen}
          onPressIcon={explain('name')}
          placeholder=""
        />
      )}
      {form.asksQuestion && (
        <FieldInputCardPayment
          quiet
          title={t('opencard.sec_question_title')}
          titleQuestion={t('opencard.sec_question')}
          placeholder={t('opencard.sec_question_holder')}
          value={form.question}
          onChange={form.setQuestion}
          missing={!form.question.trim()}
          error={faults.question && t(faults.question)}
          autoCapitalize={isFree ? 'sentences' : 'characters'}
          onBlurValue={(shown) => isFree || form.setQuestion(inCapitals(shown))}
          maxLength={isFree ? 30 : 26}
          iconTitle={!isFree}
          onPressIcon={explain('question')}
        />
      )}
      {works !== 'later' && (
        <FormRow
          bottomline
          title={t('account.update_reissue_card.text_note_active')}
          content={t(works ? 'card_debit.text_note_active_clone' : 'account.update_reissue_card.auto_card_active')}
          right={
            !works && (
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
      {referral === 'any' && <StaffCodeView staffCode={refer} changeStaffCode={form.setRefer} />}
      {referral && referral !== 'any' && (
        <FieldInputCardPayment
          quiet
          title={t('employee.saleCode')}
          placeholder={t('card_debit.placeholder_refer')}
          value={refer}
          onChange={form.setRefer}
          autoCapitalize="characters"
          {...REFERRALS[referral]}
          read={takesAny && ((typed) => (/\D/.test(typed) ? refer : typed))}
          error={!takesAny && faults.refer && t(REFERRALS[referral].error)}
          content={takesAny && faults.refer ? t(REFERRALS[referral].error) : undefined}
        />
      )}
      {props.last}
    </FormPage>
  );
}
