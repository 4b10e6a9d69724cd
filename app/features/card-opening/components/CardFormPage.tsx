import { type ReactNode, useRef, useState } from 'react';
import { FieldInputCardPayment } from '#/components/fields/FieldInputCardPayment';
import { FormRow } from '#/components/fields/FormRow';
import { Switch } from '#/components/fields/Switch';
import { TermsConditionRow } from '#/components/fields/TermsRow';
import { FormPage } from '#/components/pages/FormPage';
import type { BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { NoteSheet } from '#/components/sheets/NoteSheet';
import type { Load } from '#/core/load';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { type FlowName, flowOf } from '../flows';
import type { CardFormState } from '../useCardForm';

const NOTES = {
  name: ['card_debit.title_note_name_card', 'card_debit.text_note_name_card'],
  question: ['card_debit.title_info_note_question', 'card_debit.info_note_question'],
} as const;
const REFERRALS = {
  validRefer: { maxLength: 50, keyboardType: 'default', error: 'international_debit_card.error_refer' },
  validSaleCode: { maxLength: 6, keyboardType: 'number-pad', error: 'card_debit.text_error_refer' },
} as const;

type Props = {
  flow: FlowName;
  form: CardFormState;
  /** Address of what the customer agrees to here. */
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
export function CardFormPage({ flow, form, terms, disabled, works, ...props }: Props) {
  const { faults, referral } = form;
  const { title, takesAnyReferral: takesAny } = flowOf(flow);
  const referFault = faults.refer && referral ? t(REFERRALS[referral].error) : undefined;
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
      loads={props.loads}
      disabled={disabled || (!!terms && !agreed)}
      onContinue={props.onContinue}
      terms={
        !!terms && (
          <TermsConditionRow
            isMoveScreen
            text={t('card_debit.product_contract')}
            onChecked={setAgreed}
            onTermPress={() => readTerms(terms)}
          />
        )
      }
      over={<NoteSheet ref={sheet} title={t(NOTES[note][0])} text={t(NOTES[note][1])} />}
    >
      {props.children}
      <FieldInputCardPayment
        quiet
        title={t('card_debit.full_name_card_debit')}
        value={form.fullName}
        onChange={form.setFullName}
        error={faults.name && t('card_debit.card_name_error')}
        autoCapitalize="characters"
        enable={form.isNameOpen}
        iconTitle={form.isNameOpen}
        onPressIcon={explain('name')}
        placeholder=""
      />
      {form.asksQuestion && (
        <FieldInputCardPayment
          quiet
          title={t('opencard.sec_question_title')}
          titleQuestion={t('opencard.sec_question')}
          placeholder={t('opencard.sec_question_holder')}
          value={form.question}
          onChange={form.setQuestion}
          missing={!form.question}
          error={faults.question && t('card_debit.text_error_question')}
          autoCapitalize="characters"
          maxLength={26}
          iconTitle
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
      {referral && (
        <FieldInputCardPayment
          quiet
          title={t('employee.saleCode')}
          placeholder={t('card_debit.placeholder_refer')}
          value={form.refer}
          onChange={form.setRefer}
          autoCapitalize="characters"
          {...REFERRALS[referral]}
          error={!takesAny && referFault}
          content={takesAny ? referFault : undefined}
        />
      )}
      {props.last}
    </FormPage>
  );
}
