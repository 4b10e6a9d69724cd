/*
 * Collects a written answer, and at most one paper, for a tracing request. The continue button
 * only opens a question, and the answer is sent once the customer confirms there. The paper takes
 * another way: the upload box works directly with the request code, while the command carries just
 * the code and the text. Both are kept in the entered form.
 */
import { useRef } from 'react';
import { type NoticeHandle, PopupConfirm } from '#/components/messages/NoticePopup';
import { FormPage } from '#/components/pages/FormPage';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { sendOnce, useEnteredForm } from '#/flows/keptForms';
import { DocumentUpload } from '../papers/DocumentUpload';
import type { ChecklistItem } from '../records';
import type { RemittanceRoutes } from '../routes';
import { ttrOperations } from '../state';
import { ReasonBox, ResponseThread, TracedOrder, WritingBox } from '../tracing/parts';
import { reasonAt } from '../tracing/tracing';
import { useTracingCommand } from '../tracing/useTracingCommand';

type Reply = { feedback: string; papers: ChecklistItem[] };

/** The customer answers what the bank wants to know about a question of theirs. */
export default function RequireCheckingScreen({ route }: ScreenProps<RemittanceRoutes['RequireCheckingScreen']>) {
  const { data: item, documentDetail: detail } = route.params;
  const { requestCode } = item;
  const { remark, conversion, checklist } = detail;
  // Only the first checklist entry becomes an upload slot, so a checklist of three still gives
  // one, and a missing or empty one gives none and hides the upload box. The slot is made optional
  // and starts without images, whatever the entry said.
  const { state, change, now } = useEnteredForm<Reply>(() => ({
    feedback: '',
    papers: (checklist ?? []).slice(0, 1).map((slot) => ({ ...slot, required: false, images: [] })),
  }));
  const { feedback, papers } = state;
  const question = useRef<NoticeHandle>(null);
  // The hook gives the runner, its busy flag and the notices that report the outcome. The notices
  // must be rendered, which is done beside the popup, over the form.
  const { run, busy, notices } = useTracingCommand(t('ttr.sent_feedback'), t('ttr.send_checking_response_success'));
  // May be empty for a purpose without a known reason, so the text is translated only when there
  // is one.
  const reason = reasonAt(detail.purposeCode);

  return (
    <FormPage
      title={t('ttr.qzb_require_check')}
      busy={busy}
      button={t('ttr.response')}
      onContinue={() => question.current?.setVisible(true)}
      over={
        <>
          <PopupConfirm
            ref={question}
            msg={t('ttr.confirm_send_checking_response')}
            leftBtn={t('ttr.cancel')}
            rightBtn={t('ttr.send')}
            onRightBtnPress={() => void sendOnce(run(ttrOperations.ttrFeedbackChecking(requestCode, feedback)))}
          />
          {notices}
        </>
      }
    >
      <TracedOrder item={item} detail={detail} />
      <ReasonBox title={t('ttr.reason')} reason={reason && t(reason)} />
      {!!remark && <ReasonBox title={t('ttr.check_content')} reason={remark.toUpperCase()} />}
      <ResponseThread content={conversion} />
      <WritingBox
        title={t('ttr.customer_response')}
        placeholder={t('ttr.enter_your_response')}
        value={feedback}
        onChange={(text) => change({ feedback: text })}
      />
      {papers.length > 0 && (
        <DocumentUpload
          isSingle
          title={t('ttr.doc_need_checking')}
          subTitle={t('ttr.upload_tut')}
          listDoc={papers}
          current={() => now().papers}
          onDocChange={(next) => change({ papers: next })}
          requestCode={requestCode}
          onCreateRequestCode={async () => requestCode}
        />
      )}
    </FormPage>
  );
}
