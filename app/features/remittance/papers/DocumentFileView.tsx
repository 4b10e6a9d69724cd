/*
 * Lists the papers already attached to an application, grouped by kind, and draws nothing when
 * there are none. Each attachment becomes a tile that is identified by request code, kind and
 * file.
 */
import { FormRow } from '#/components/fields/FormRow';
import { Section } from '../components/Section';
import type { ChecklistItem } from '../records';
import { PaperTiles } from './PaperTiles';

type Props = {
  title: string;
  subTitle?: string;
  checkList?: readonly ChecklistItem[] | null;
  requestCode: string;
  isSingle?: boolean;
};

/** The papers that the bank has, to look at. Kinds without any are left out. */
export function DocumentFileView({ title, subTitle, checkList, requestCode, isSingle }: Props) {
  // Filtering comes before numbering, so the numbers have no gaps: if the second of three kinds is
  // empty, the third is shown as 2. A missing list counts as an empty one.
  const held = (checkList ?? []).filter(({ attachments }) => attachments?.length);
  if (!held.length) return null;
  return (
    <Section title={title} note={subTitle}>
      {held.map(({ code, name, attachments = [] }, index) => (
        <FormRow key={code} title={isSingle ? undefined : `${index + 1}. ${name}`} bottomline>
          <PaperTiles
            name={name}
            papers={attachments.map(({ fileUuid, fileExtension }) => ({
              requestCode,
              checklistCode: code,
              fileId: fileUuid,
              isPdf: fileExtension?.toLowerCase() === 'pdf',
            }))}
          />
        </FormRow>
      ))}
    </Section>
  );
}
