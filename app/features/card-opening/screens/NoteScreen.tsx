/*
 * Explains in three notes what signing for a credit card on the phone takes, and uses that time to
 * load the customer. The button opens the next screen once the customer is there. What was loaded
 * is not passed along as a parameter.
 */
import { FormPage } from '#/components/pages/FormPage';
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { NoteBlock } from '../components/NoteBlock';
import { useIssuanceView } from '../issuanceEvents';
import { preApproveOperations } from '../state/preApprove';
import { useRefusal } from '../useRefusal';

/**
 * The const assertion keeps the exact key as the type, "pre_approve.note_screen.title_content_1"
 * for 1, where a plain string would lose it. That lets the compiler check the key against the
 * known texts.
 */
const note = (number: 1 | 2 | 3) => `pre_approve.note_screen.title_content_${number}` as const;
const line = <Name extends string>(name: Name) => `pre_approve.note_screen.content_${name}` as const;
/**
 * The titles double as React keys further down, so no two notes may share one.
 */
const NOTES = [
  ['ekyc_identifier', note(1), [line('1_des_1'), line('1_des_2')]],
  ['image_list_card_add', note(2), [line('2_des_1'), line('2_des_2')]],
  ['ekyc_face', note(3), [line('3_des_1'), line('3_des_2'), line('3_des_3')]],
] as const;

/** What a credit card that is signed on the phone takes, while the bank looks up whom it knows the customer as. */
export default function NoteScreen() {
  useIssuanceView('NoteScreen');
  const customer = useLoad(() => preApproveOperations.getCustomerInfo());
  const isRefused = useRefusal(customer, t('pre_approve.open_card_online_menu.error_title'));
  // After a refusal the load is withheld from the page, as useRefusal deals with it. The button
  // stays disabled then, unless there is customer data.
  return (
    <FormPage
      title={t('pre_approve.note_screen.title')}
      busy={false}
      loads={isRefused ? [] : [customer]}
      disabled={!customer.data}
      button={t('pre_approve.note_screen.understand')}
      onContinue={() => push('OpenCardForPreApprove')}
    >
      {NOTES.map(([picture, title, lines]) => (
        <NoteBlock key={title} picture={picture} title={title} lines={lines.map((line) => t(line))} />
      ))}
    </FormPage>
  );
}
