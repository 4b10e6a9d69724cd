import { useState } from 'react';
import { TIMED_OUT } from '#/core/api/transports';
import type { ApiAction, Failure } from '#/core/api/types';
import { askBank } from '#/core/ask';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { appendFile } from '#/platform/papers';
import type { ChecklistItem, UploadedFile } from '../records';
import { ttrOperations } from '../state';
import { pickPaper, type Source, type StagedFile } from './stage';

/** How the document service tells which module a paper belongs to. */
export const KEY = { API_KEY: process.env.EXPO_PUBLIC_DOCUMENT_KEY ?? '', MODULE_CODE: 'chuyentien_qt' } as const;

const nameOf = ({ type, name }: StagedFile) => `${name}.${type === 'image' ? 'jpg' : 'pdf'}`;
/** Phones write other letters and blanks as "%E1%BB%A3", and the bank would keep them so. */
const plainNameOf = (staged: StagedFile) => Utils.clean_vietnamese(nameOf(staged)).replace(/[^\w.-]+/g, '_');

async function uploadForm(staged: StagedFile, requestCode: string) {
  const form = new FormData();
  await appendFile(form, 'files', {
    uri: staged.file,
    name: plainNameOf(staged),
    type: staged.type === 'image' ? 'image/jpg' : 'application/pdf',
  });
  form.append('module_code', KEY.MODULE_CODE);
  form.append('module_app_id', requestCode);
  form.append('api_key', KEY.API_KEY);
  form.append('params', "{ type: 'ALLOW_SAME_NAME' }");
  return form;
}

type Owner = {
  /** The list as it is now, also for an answer that comes later. */
  papers: () => readonly ChecklistItem[];
  onDocChange: (papers: ChecklistItem[]) => void;
  /** Gives the application that papers belong to, and makes one where there is none yet. */
  requestCode: () => Promise<string | undefined>;
};

/** The paper's own row says why something failed. */
const QUIET = { tellsTimeout: true, tellsRefusal: true };
const reasonOf = ({ message }: Failure) => message || t('ttr.system_error');

/**
 * Papers may be sent twice without harm, so an answer that got lost is asked for once more. What has taken minutes in vain
 * would only do so again.
 */
async function sure<Answer>(action: ApiAction<Answer>) {
  const first = await askBank(action, QUIET);
  const isOver =
    first.ok || first.failure.answered || (action.meta.timeoutForRequest && first.failure.code === TIMED_OUT);
  return isOver ? first : askBank(action, QUIET);
}

/**
 * Adds papers to an application and takes them off. Each answer belongs to the item that it was asked for, also when a lock
 * has closed the form meanwhile: a paper that the bank has and the form does not know would be added once more.
 */
export function usePapers({ papers, onDocChange, requestCode }: Owner) {
  const [busy, setBusy] = useState(false);
  const [problems, setProblems] = useState<Record<string, string>>({});
  const tell = (code: string, problem = '') => setProblems((now) => ({ ...now, [code]: problem }));

  const lay = (code: string, change: (images: UploadedFile[]) => UploadedFile[]) =>
    onDocChange(papers().map((item) => (item.code === code ? { ...item, images: change(item.images ?? []) } : item)));

  async function attach(code: string, staged: StagedFile) {
    const file = await requestCode();
    if (!file) return;
    const sent = await sure(ttrOperations.uploadTTRDocument(await uploadForm(staged, file)));
    if (!sent.ok) return tell(code, reasonOf(sent.failure));
    const record = sent.data?.data?.[0];
    if (!record) return tell(code, t('ttr.system_error'));
    const body = { requestCode: file, checklistCode: code, fileId: record.uuid, name: nameOf(staged) };
    const attached = await sure(ttrOperations.attachFileChecklist(body));
    if (!attached.ok) return tell(code, reasonOf(attached.failure));
    lay(code, (images) => [
      ...images,
      { type: record.fileExtension?.toLowerCase() === 'pdf' ? 'pdf' : 'image', file: record },
    ]);
  }

  async function add(code: string, source: Source) {
    tell(code);
    try {
      const staged = await pickPaper(source);
      if (!staged) return;
      setBusy(true);
      await attach(code, staged);
    } catch (error) {
      const problem = error instanceof Error ? error.message : t('ttr.system_error');
      tell(code, problem);
      Utils.alert(t('application.title_alert_notification'), problem);
    } finally {
      setBusy(false);
    }
  }

  async function remove(code: string, paper: UploadedFile) {
    const file = await requestCode();
    if (!file) return;
    const place =
      papers()
        .find((item) => item.code === code)
        ?.images?.indexOf(paper) ?? 0;
    lay(code, (images) => images.filter((one) => one !== paper));
    tell(code);
    const gone = await sure(ttrOperations.deleteTTRDocument(file, paper.file.uuid, code));
    if (gone.ok) return;
    // The bank still has it, so it stays in sight and can be removed again.
    lay(code, (images) => [...images.slice(0, place), paper, ...images.slice(place)]);
    tell(code, reasonOf(gone.failure));
  }

  return { add, remove, busy, problems };
}
