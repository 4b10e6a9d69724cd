import { useRef } from 'react';
import { type NoticeHandle, PopupConfirm } from '#/components/messages/NoticePopup';
import { FormPage } from '#/components/pages/FormPage';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import type { ErrorCode } from '../codes';
import { DocumentUpload } from '../papers/DocumentUpload';
import type { ChecklistItem } from '../records';
import { FileFields } from './FileFields';
import { SentNotice, SwiftNotice } from './SentNotice';
import { StillMissing } from './StillMissing';
import type { useKept } from './useKept';
import { useSending } from './useSending';
import {
  type About,
  changed,
  type FileValues,
  fileBody,
  missingPapers,
  missingParts,
  PARTS,
  showsTransitCode,
} from './values';

export type Filled = { values: FileValues; papers: ChecklistItem[]; requestCode?: string };

type Props = {
  title: string;
  subTitle: string;
  button: string;
  form: ReturnType<typeof useKept<Filled>>;
  about: About;
  hasAmount: boolean;
  /** The parts that are open; all of them unless told otherwise. */
  parts?: readonly ErrorCode[];
  papersTitle: string;
  /** Gives the file's code, and makes the file where the bank has none yet. */
  requestCode: () => Promise<string | undefined>;
  onSent?: () => void;
};

/** A remittance file that is filled in or corrected, up to the bank's word that it has it. */
export function FileFormPage({ form, about, hasAmount, parts = PARTS, requestCode, onSent, ...props }: Props) {
  const { state, change, now, forget } = form;
  const { values, papers } = state;
  const question = useRef<NoticeHandle>(null);
  const unknownCode = useRef<NoticeHandle>(null);
  const { send, busy, notice, errors, setErrors } = useSending();
  const lacking = missingParts(values, hasAmount, parts);
  const wanted = missingPapers(papers);

  const submit = async () => {
    const code = await requestCode();
    if (!code || !(await send(fileBody(now().values, about, hasAmount), code))) return;
    forget();
    onSent?.();
  };
  const press = () => {
    const isCoded = !showsTransitCode(values) || !!values.transitCode;
    const problem = t('ttr.bsb_transit_code_required');
    setErrors(isCoded ? {} : { transitCode: problem });
    if (isCoded) question.current?.setVisible(true);
    else Utils.alert(t('application.title_alert_notification'), problem);
  };
  return (
    <FormPage
      title={props.title}
      subTitle={props.subTitle}
      busy={busy}
      waiting={busy}
      disabled={lacking.length + wanted.length > 0}
      button={props.button}
      onContinue={press}
      over={
        <>
          <PopupConfirm
            ref={question}
            msg={t('ttr.send_doc_confirm')}
            leftBtn={t('ttr.check')}
            rightBtn={t('ttr.send')}
            onRightBtnPress={submit}
          />
          <SentNotice ref={notice} />
          <SwiftNotice ref={unknownCode} />
        </>
      }
    >
      <FileFields
        values={values}
        change={(part) => change((filled) => ({ values: changed(filled.values, part) }))}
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
      <StillMissing parts={lacking} papers={wanted} />
    </FormPage>
  );
}
