/*
 * Collects what a remittance file needs before its form opens: a purpose variant, a referrer, an
 * email address and the list of papers. The route name selects the purpose's settings, and the
 * chosen variant adds a suffix to the purpose code, which decides the papers to load. Those papers
 * may in turn name a referrer, which then replaces the typed one. Continuing checks the email and
 * hands everything to the form that the purpose names.
 */
import { useState } from 'react';
import { useCopy } from '#/components/hooks/useCopy';
import { useVisit } from '#/components/hooks/useVisit';
import { Loaded } from '#/components/messages/Loaded';
import { FormPage } from '#/components/pages/FormPage';
import { useAsk } from '#/core/ask';
import { useLookup } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { userOperations } from '#/core/user/state';
import { Utils } from '#/core/utils';
import { interruptedForm } from '#/flows/keptForms';
import { EmailView, NOBODY, type Referrer, ReferrerView } from '../components/Contacts';
import { ContainerRadio } from '../components/ContainerRadio';
import { ContainerUpload } from '../components/ContainerUpload';
import { Section } from '../components/Section';
import type { FileForm } from '../form/fileForm';
import { checklistKey, purposeAt } from '../purposes';
import type { ChecklistItem } from '../records';
import type { RemittanceRoutes } from '../routes';
import { ttrOperations } from '../state';

const STEPS = ['ttr.create_transfer_profile', 'ttr.waiting_qzb_response', 'ttr.create_order_transfer'] as const;

type Props = ScreenProps<RemittanceRoutes['DepositIntroScreen'] & { accountType?: number }>;

/** The list of papers for a purpose, asked for once. */
function usePapersFor(code: string, suffix: string) {
  const purposeCode = code + suffix;
  // An entry with an empty list does not count as known, so its papers are asked for again. What
  // the screen shows is read from this entry and not from the lookup's own answer, so the
  // operation has to store the list under the same full code.
  const known = useSelector(({ ttr }) =>
    ttr.checklist.find((entry) => entry.code === purposeCode && entry.data?.length),
  );
  const load = useLookup(known ? undefined : purposeCode, (wanted) =>
    ttrOperations.getChecklistDoc(checklistKey(code, suffix), { code: wanted }),
  );
  return { papers: known?.data ?? [], load };
}

/** The bank may know already who has recommended the service. */
const referrerIn = ([first]: readonly ChecklistItem[]): Referrer | undefined =>
  first?.presenterIdentity
    ? {
        isGiven: true,
        isStaff: Number(first.presenterType) === 0,
        staffCode: first.presenterIdentity,
        identity: first.presenterIdentity,
      }
    : undefined;

/** What a file needs, before it is filled in: who takes part, the papers, and where the bank's messages go. */
export default function BeginFileScreen({ route }: Props) {
  const { code, accountType } = route.params;
  // Several routes can share this screen, since the route name decides the form, the texts, the
  // choices and the parameter name under which the papers travel.
  const { form, papers: listName, chosen = 0, ...purpose } = purposeAt(route.name);
  const choices = purpose.choices?.(accountType) ?? [];
  // A purpose without choices leaves this undefined. The suffix is then empty, and the papers are
  // looked up under the bare code.
  const [choice, setChoice] = useState(choices[chosen]);
  const suffix = choice?.suffix ?? '';
  const { papers, load } = usePapersFor(code, suffix);
  const [typed, setTyped] = useState(NOBODY);
  // The first paper decides. Its presenter counts as staff where the type is 0, and the one
  // identity fills both code fields, so goOn finds it whichever of them it reads.
  const known = referrerIn(papers);
  const [email, setEmail] = useCopy(useSelector(({ user }) => user.email) ?? '');
  const [wrong, setWrong] = useState('');
  const [ask] = useAsk();

  // An interrupted form is reopened straight from here with the parameters it was kept with, not
  // with those of this visit. The user's details are requested just when no email is there yet.
  useVisit(route.key, () => {
    if (!email) void ask(userOperations.getInfoUser(), { tellsTimeout: true });
    const kept = interruptedForm<FileForm>(form);
    if (!kept) return;
    Utils.toast(t('ttr.kept'));
    push(form, kept.params);
  });

  // The button needs merely some text in the email field; its shape is tested here. Test and
  // result both use the trimmed address, so stray spaces around it do no harm, and a valid address
  // clears an earlier error.
  const goOn = () => {
    const isEmail = Utils.getEmailRegex().test(email.trim());
    setWrong(isEmail ? '' : t('ekyc.customer_info.email_required'));
    if (!isEmail) return;
    const { isGiven, isStaff, staffCode, identity } = known ?? typed;
    // With code "A" and suffix "B" the form gets purposeCode "AB" and parentCode "A". Without a
    // suffix purposeCode is empty and parentCode alone carries the code. A referrer who was not
    // given leaves codeRef empty, whatever was typed before.
    push(form, {
      email: email.trim(),
      isStaffRef: isGiven && isStaff,
      codeRef: isGiven ? (isStaff ? staffCode : identity).trim() : '',
      purposeCode: suffix && code + suffix,
      parentCode: code,
      accountType,
      recipientType: choice?.key,
      [listName]: papers,
    });
  };

  // Choosing another option changes the suffix and with it the papers. Until a list is there, the
  // loading or failure state takes its place and the button stays disabled. The option is found
  // again by its key because the radio list receives copies with translated titles.
  return (
    <FormPage
      title={t(purpose.title)}
      subTitle={t(purpose.subTitle(accountType))}
      busy={false}
      disabled={!email || !papers.length}
      button={t('ttr.createFile')}
      onContinue={goOn}
    >
      <ContainerUpload title={t('ttr.managerProcessFile')} visibleCol data={STEPS.map((step) => ({ name: t(step) }))} />
      {!known && <ReferrerView value={typed} onChange={setTyped} />}
      {!!purpose.question && choices.length > 0 && (
        <ContainerRadio
          title={t(purpose.question)}
          data={choices.map((one) => ({ ...one, title: t(one.title) }))}
          indexDefault={chosen}
          onItemSelected={(option) => setChoice(choices.find(({ key }) => key === option?.key))}
        />
      )}
      {papers.length ? (
        <ContainerUpload title={t('ttr.contentFile')} subTitle={t('ttr.list_doc_upload_note')} data={papers} />
      ) : (
        <Section title={t('ttr.contentFile')}>
          <Loaded from={{ ...load, data: undefined }} failed={t('ttr.papers_not_loaded')} />
        </Section>
      )}
      <EmailView title={t('ttr.emailTitle')} value={email} error={wrong} onChange={setEmail} />
    </FormPage>
  );
}
