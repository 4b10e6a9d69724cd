/*
 * Reopens a returned file in the shared form page, starting from the bank's values and the
 * prepared papers. The error list decides which parts can be edited, and the currency now in the
 * form can open one more. The corrected file keeps its request code.
 */
import { useState } from 'react';
import { useVisit } from '#/components/hooks/useVisit';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { useEnteredForm } from '#/flows/keptForms';
import { ERROR_CODE, STATUS_DOC, TTR_CATEGORY_CODE } from '../codes';
import { FileFormPage, type Filled } from '../form/FileFormPage';
import { PARTS, showsTransitCode, valuesOf } from '../form/values';
import type { RemittanceRoutes } from '../routes';

/** A file that the bank has given back: only what it wants corrected is open. */
export default function EditDocumentScreen({ route }: ScreenProps<RemittanceRoutes['EditDocumentScreen']>) {
  const { data: row, documentDetail: detail, dataPrepare, errorList } = route.params;
  const { requestCode, type, subType, purposeCode } = row;
  // Built once and held in state, so later renders compare against the same starting point.
  const [given] = useState<Filled>(() => ({ values: valuesOf(detail), papers: dataPrepare, requestCode }));
  const form = useEnteredForm<Filled>(() => given);
  useVisit(route.key, () => {
    // A difference from the starting values means that earlier input was restored, which the
    // customer is told.
    if (JSON.stringify(form.now()) !== JSON.stringify(given)) Utils.toast(t('ttr.kept'));
  });
  const wrong = errorList.map(({ code }) => code);
  // Another currency may need a branch code that the file never had.
  const wantsCode = showsTransitCode(form.state.values) && !detail.transitCode;
  // The parts keep the order of PARTS, not that of the errors. Because wantsCode follows the
  // current form values, the bank part can open while the customer is editing.
  const parts = PARTS.filter((part) => wrong.includes(part) || (wantsCode && part === ERROR_CODE.BENEFITS_BANK));
  const { presenterIdentity, presenterType } = detail;
  return (
    <FileFormPage
      title={t('ttr.edit_doc')}
      subTitle={Utils.getTTRPurpose(type, subType, purposeCode)}
      button={t('ttr.submit_qzb')}
      form={form}
      about={{ purposeCode: detail.purposeCode, presenterIdentity, presenterType }}
      hasAmount={detail.purposeCode.startsWith(TTR_CATEGORY_CODE.TUITION) || wrong.includes(ERROR_CODE.MONEY_AMOUNT)}
      parts={parts}
      papersTitle={t(Number(row.status) === STATUS_DOC.NEED_SUPPLEMENT ? 'ttr.doc_upload' : 'ttr.list_doc_upload_')}
      requestCode={async () => requestCode}
    />
  );
}
