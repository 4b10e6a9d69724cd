/*
 * Looks up the detail of one file by its request code and derives two lists from it: the parts to
 * correct and the papers to supply anew. Both are shown below the fixed steps, each only when it
 * has entries, and both travel on to the edit screen with the detail itself.
 */
import { useVisit } from '#/components/hooks/useVisit';
import { FormPage } from '#/components/pages/FormPage';
import { useLookup } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { ContainerUpload } from '../components/ContainerUpload';
import { PART_NAMES } from '../form/partNames';
import { PARTS } from '../form/values';
import type { FileDetail } from '../records';
import type { RemittanceRoutes } from '../routes';
import { ttrOperations } from '../state';

const STEPS = ['ttr.tut_edit_doc_1', 'ttr.tut_edit_doc_2', 'ttr.tut_edit_doc_3'] as const;

/** The parts that the bank wants corrected, in their order on the form. */
const wrongIn = ({ inputErrorCode }: FileDetail) => {
  // The codes come as one comma-separated string, perhaps with spaces around them. A missing
  // string gives an empty list, so nothing is marked as wrong.
  const codes = inputErrorCode?.split(',').map((code) => code.trim()) ?? [];
  // Filtering PARTS instead of mapping the codes gives the form's order, drops codes that are not
  // in PARTS and shows a repeated code once. If PARTS held a, b, c, the string "c, a, c" would
  // give a, then c.
  return PARTS.filter((part) => codes.includes(part)).map((code) => ({ code, value: t(PART_NAMES[code]) }));
};

/** What the bank wants corrected in a file, and which papers it needs anew. */
export default function IntroDocumentDetailScreen({
  route,
}: ScreenProps<RemittanceRoutes['IntroDocumentDetailScreen']>) {
  const { data } = route.params;
  const { requestCode, type, subType, purposeCode } = data;
  const file = useLookup(requestCode, ttrOperations.getDocumentDetail);
  useVisit(route.key, undefined, () => dispatch(ttrOperations.reset()));
  const detail = file.data;
  // Until the detail has come both lists are empty, and onContinue does nothing.
  const errorList = detail ? wrongIn(detail) : [];
  // Each paper starts with no images, on a copy, so the loaded checklist stays as it came.
  const dataPrepare = detail?.checklist?.map((item) => ({ ...item, images: [] })) ?? [];
  return (
    <FormPage
      title={t('ttr.document_detail_missing')}
      subTitle={Utils.getTTRPurpose(type, subType, purposeCode, true)}
      busy={false}
      loads={[file]}
      onContinue={() => detail && push('EditDocumentScreen', { data, documentDetail: detail, dataPrepare, errorList })}
    >
      <ContainerUpload title={t('ttr.tut_edit_doc')} visibleCol data={STEPS.map((step) => ({ name: t(step) }))} />
      {errorList.length > 0 && (
        <ContainerUpload title={t('ttr.info_edit')} data={errorList.map(({ value }) => ({ name: value }))} />
      )}
      {dataPrepare.length > 0 && (
        <ContainerUpload title={t('ttr.list_doc_edit')} subTitle={t('ttr.list_doc_edit_note')} data={dataPrepare} />
      )}
    </FormPage>
  );
}
