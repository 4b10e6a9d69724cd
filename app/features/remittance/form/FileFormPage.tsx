import { useRef } from 'react';
import { type NoticeHandle, PopupConfirm } from '#/components/messages/NoticePopup';
import { FormPage } from '#/components/pages/FormPage';
import { t } from '#/core/translator';
import type { useEnteredForm } from '#/flows/keptForms';
import type { ErrorCode } from '../codes';
import { DocumentUpload } from '../papers/DocumentUpload';
import type { ChecklistItem } from '../records';
import { FileFields } from './FileFields';
import { SentNotice, SwiftNotice } from './SentNotice';
import { useSending } from './useSending';
import { type About, changed, type FileValues, fileBody, PARTS } from './values';

export type Filled = { values: FileValues; papers: ChecklistItem[]; requestCode?: string };

type Props = {
  title: string;
  subTitle: string;
  button: string;
  form: ReturnType<typeof useEnteredForm<Filled>>;
  about: About;
  hasAmount: boolean;
  /** The parts that are open; all of them unless told otherwise. */
  parts?: readonly ErrorCode[];
  papersTitle: string;
  /** Nobody at the bank has seen it yet. */
  isNew?: boolean;
  /** Gives the file's code, and makes the file where the bank has none yet. */
  requestCode: () => Promise<string | undefined>;
  onSent?: () => void;
};

/** A remittance file that is filled in or corrected, up to the bank's word that it has it. */
export function FileFormPage({ form, about, hasAmount, parts = PARTS, requestCode, onSent, ...props }: Props) {
  const { state, change, now } = form;
  const { values, papers } = state;
  const question = useRef<NoticeHandle>(null);
  const unknownCode = useRef<NoticeHandle>(null);
  const { send, busy, notice, errors, setErrors } = useSending();

  const submit = async () => {
    if (!(await send(() => fileBody(now().values, about, hasAmount), requestCode))) return;
    onSent?.();
  };
  const set = (part: Partial<FileValues>) => {
    // What the bank had against the file was about what stood there before.
    setErrors({});
    change((filled) => ({ values: changed(filled.values, part) }));
  };
  return (
    <FormPage
      title={props.title}
      subTitle={props.subTitle}
      busy={busy}
      button={props.button}
      onContinue={() => question.current?.setVisible(true)}
      over={
        <>
          <PopupConfirm
            ref={question}
            msg={t('ttr.send_doc_confirm')}
            {...(props.isNew
              ? { leftBtn: t('ttr.send'), onLeftBtnPress: submit, rightBtn: t('ttr.check') }
              : { leftBtn: t('ttr.check'), rightBtn: t('ttr.send'), onRightBtnPress: submit })}
          />
          <SentNotice ref={notice} />
          <SwiftNotice ref={unknownCode} />
        </>
      }
    >
      <FileFields
        values={values}
        change={set}
        errors={errors}
        parts={parts}
        hasAmount={hasAmount}
        purposeCode={about.purposeCode}
        onSwiftError={() => unknownCode.current?.setVisible(true)}
      />
      {papers.length > 0 && (
        <DocumentUpload
          title={props.papersTitle}
          subTitle={t('ttr.list_doc_upload_note')}
          listDoc={papers}
          current={() => now().papers}
          onDocChange={(next) => change({ papers: next })}
          requestCode={state.requestCode}
          onCreateRequestCode={requestCode}
        />
      )}
    </FormPage>
  );
}
