/*
 * Shows each kind of paper with its tiles, and lets the customer add, remove and read guidance.
 * The papers themselves belong to the parent: `usePapers` reads them through `current` and reports
 * changes through `onDocChange`, while this component remembers just which kind is being added to
 * or read about. Adding runs from the add tile through the source sheet to `add`; a problem is
 * then shown under the kind it concerns.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Loader } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { FormRow } from '#/components/fields/FormRow';
import { ModalSelect } from '#/components/pickers/ModalSelect';
import { useAsk } from '#/core/ask';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { FieldError, Section } from '../components/Section';
import { isRequired } from '../form/values';
import type { ChecklistItem } from '../records';
import { ttrOperations } from '../state';
import { AddTile, PaperTiles } from './PaperTiles';
import { UploadSourceSheet } from './UploadSourceSheet';
import { usePapers } from './usePapers';

/**
 * The most papers of one kind: with 9 the add tile is still there, with 10 it is gone.
 */
const MOST = 10;

type Props = {
  title: string;
  subTitle?: string;
  /**
   * What is drawn now; `current` serves the work that outlasts this render.
   */
  listDoc: readonly ChecklistItem[];
  /** The list as it is now, for answers that come later. */
  current: () => readonly ChecklistItem[];
  onDocChange: (papers: ChecklistItem[]) => void;
  /** The application that the papers belong to, once there is one. */
  requestCode?: string;
  /**
   * May give no code, so whoever awaits it has to allow for `undefined`.
   */
  onCreateRequestCode: () => Promise<string | undefined>;
  /** One kind of paper without a name of its own. */
  isSingle?: boolean;
};

/** The names that the bank gives required papers end in a star already. */
const plainName = ({ name }: ChecklistItem) => name.replace(/\s*\*$/, '');

/** What a kind of paper is and how to photograph it. */
const TutorialPopup = ({ title, content, onClose }: { title?: string; content?: string; onClose: () => void }) => (
  <ModalSelect visible={!!title} handleModal={onClose} title={title} maxHeight={scaled(200)}>
    <Text style={styles.guide}>{content}</Text>
  </ModalSelect>
);

/** The papers that an application needs: the customer adds pictures and PDF files to each kind, and takes them off. */
export function DocumentUpload({ title, subTitle, listDoc, requestCode, isSingle, ...props }: Props) {
  const guides = useSelector(({ ttr }) => ttr.tutUpload);
  const [ask] = useAsk();
  // The kind that the source sheet is open for; clearing it closes the sheet. `read` does the same
  // for the guidance popup.
  const [target, setTarget] = useState<ChecklistItem>();
  const [read, setRead] = useState<ChecklistItem>();
  const { add, remove, busy, problems } = usePapers({
    papers: props.current,
    onDocChange: props.onDocChange,
    // A code that exists is used as it is; the parent is asked to create one only when a paper
    // needs it and there is none.
    requestCode: async () => requestCode ?? props.onCreateRequestCode(),
  });
  // Asks for the guides once, on mounting, and only if the store has none. An empty list counts as
  // none.
  useEffect(() => {
    if (!guides?.length) void ask(ttrOperations.getTutorialUpload(), { tellsTimeout: true });
  }, []);
  return (
    <Section title={title} note={subTitle}>
      {listDoc.map((item, index) => {
        const { code, images = [] } = item;
        const name = plainName(item);
        // Tiles keep the order and number of `images`, because `onRemove` gives back a position
        // that is looked up there. Filtering or sorting here alone would remove the wrong paper.
        // An empty `fileId` falls back to `uuid`.
        const papers = images.map(({ file, type }) => ({
          requestCode: requestCode ?? '',
          checklistCode: code,
          fileId: file.fileId || file.uuid,
          isPdf: type === 'pdf',
        }));
        return (
          <FormRow
            key={code}
            title={isSingle ? undefined : `${index + 1}. ${name}`}
            star={isRequired(item) ? Colors.error : undefined}
            titleRight={!isSingle && <TextLink text={t('ttr.view_tutorial')} onPress={() => setRead(item)} />}
            missing={isRequired(item) && !images.length && t('ttr.paper_missing')}
            bottomline
          >
            <PaperTiles name={name} papers={papers} onRemove={(place) => remove(code, images[place]!)}>
              {images.length < MOST && <AddTile name={name} alone={!images.length} onPress={() => setTarget(item)} />}
            </PaperTiles>
            <FieldError>{problems[code]}</FieldError>
          </FormRow>
        );
      })}
      <UploadSourceSheet
        visible={!!target}
        title={target ? plainName(target) : ''}
        onClose={() => setTarget(undefined)}
        onChoose={(source) => {
          // Closes the sheet before the upload begins. `target` below is still the chosen kind,
          // since the state change shows only in the next render.
          setTarget(undefined);
          if (target) void add(target.code, source);
        }}
      />
      <TutorialPopup
        title={read && plainName(read)}
        content={guides?.find(({ code }) => code === read?.code)?.value}
        onClose={() => setRead(undefined)}
      />
      <Loader modalVisible={busy} text={t('ttr.uploading')} />
    </Section>
  );
}

const styles = StyleSheet.create({
  guide: { padding: scaled(20), lineHeight: scaled(22) },
});
