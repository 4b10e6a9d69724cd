/*
 * Shows pictured notes in a sheet with one button to go on, and builds two sets of notes for it.
 * The caller controls the sheet: closing and going on are separate callbacks, and visible has to
 * change before the sheet goes away.
 */
import { StyleSheet, View } from 'react-native';
import type { IconName } from '#/components/basics/Icon';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Sheet } from '#/components/sheets/Sheet';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';
import type { CDDealDetail } from '../records';
import { day } from '../words';
import { Point } from './Point';

type Props = {
  visible: boolean;
  /**
   * The icon is the React key, so no two notes in one list may share it.
   */
  notes: readonly (readonly [icon: IconName, text: string])[];
  button: string;
  onClose: () => void;
  onGoOn: () => void;
};

/** What the customer should know before going on. */
export const NotesSheet = ({ visible, notes, button, onClose, onGoOn }: Props) => (
  <Sheet visible={visible} title={t('certificatesOfDeposit.note_2')} onClose={onClose}>
    <View style={styles.notes}>
      {notes.map(([icon, text]) => (
        <Point key={icon} icon={icon} text={text} />
      ))}
    </View>
    <ConfirmButton text={button} onPress={onGoOn} />
  </Sheet>
);

/**
 * The date of the first prePayTemp entry goes between two pieces of text, joined by spaces. The
 * const assertion keeps the icon names literal, as NotesSheet expects.
 */
export const earlySellNotes = ({ prePayTemp }: CDDealDetail) =>
  [
    [
      'calendar',
      [t('certificatesOfDeposit.focused1'), day(prePayTemp?.[0]?.issueDate), t('certificatesOfDeposit.focused2')].join(
        ' ',
      ),
    ],
    ['shield', t('certificatesOfDeposit.focused3')],
  ] as const;

/**
 * A function rather than a constant, so the texts are looked up at each call and not once when the
 * module loads.
 */
export const extendNotes = () =>
  [
    ['calendar', t('certificatesOfDeposit.descriptionExtend1')],
    ['icon-tietkiem', t('certificatesOfDeposit.descriptionExtend2')],
  ] as const;

const styles = StyleSheet.create({ notes: { gap: scaled(16), padding: scaled(16) } });
