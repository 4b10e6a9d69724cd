/*
 * Explains a refusal in a message box that the parent opens through a ref, not through a prop.
 * `show` stores the refusal and makes the box visible; the next render looks its code up in a
 * table to find the title, text, picture and buttons. Whichever button is pressed, the box is
 * hidden before the button's own step runs.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { MessageBox } from '#/components/messages/MessageBox';
import { callHotline } from '#/core/hotline';
import type { TextKey } from '#/core/house';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import type { Way } from '../notices';

type Refused = { code?: string; message?: string };
export type QuillaNoticeHandle = { show: (refused: Refused) => void; hide: () => void };

/**
 * The order of `ways` counts: the first becomes the main button and the others are plain. Without
 * a `title` the general one is used.
 */
type Notice = { title?: TextKey; content?: TextKey; pictured?: boolean; ways: readonly Way[] };

/**
 * It has no step of its own, because every button hides the box anyway.
 */
const close: Way = ['quilla.action_close'];
const call: Way = ['quilla.hotline', () => callHotline()];
const branch: Way = ['quilla.find_branch', () => push('ATMScreen')];
/**
 * Shared by the codes that differ only in their `content`, which each of them adds after the
 * spread.
 */
const newPapers = {
  title: 'quilla.update_identity_online',
  pictured: true,
  ways: [['quilla.update_now', () => push('OnboardingUpdateInfo2345')], ['quilla.update_later']],
} as const satisfies Notice;

/** Why the bank refuses a number for now, and what the customer can do about it. */
const NOTICES: Partial<Record<string, Notice>> = {
  'AC-023': { ...newPapers, content: 'quilla.content_ac_023' },
  'AC-028': { ...newPapers, content: 'quilla.content_ac_028' },
  'AC-030': { ways: [call, close] },
  'AC-026': { content: 'quilla.content_ac_026', ways: [branch, close] },
  'AC-041': { content: 'quilla.content_ac_026', ways: [branch, close] },
  'AC-027': {
    content: 'quilla.content_ac_027',
    ways: [['quilla.titleManagerAccount', () => push('QuillaManagementScreen')]],
  },
  'AC-029': { content: 'quilla.content_ac_029', ways: [call, branch] },
};

type Props = {
  ref?: Ref<QuillaNoticeHandle>;
  /** A tap beside the notice closes it. */
  onBackdropPress?: boolean;
};

export function QuillaNoticeModal({ ref, onBackdropPress }: Props) {
  const [visible, setVisible] = useState(false);
  // Hiding leaves the refusal in place, so the content does not change while the box goes away;
  // the next `show` replaces it.
  const [{ code = '', message }, setRefused] = useState<Refused>({});
  const hide = () => setVisible(false);
  useImperativeHandle(ref, () => ({
    show: (refused) => {
      setRefused(refused);
      setVisible(true);
    },
    hide,
  }));

  // A code without an entry still gets a box, with the general title and a single button to close
  // it.
  const { title = 'quilla.notification_title', content, pictured, ways }: Notice = NOTICES[code] ?? { ways: [close] };
  // The message that came with the refusal wins over the table's text. AC-030 has no text in the
  // table, so without a message it shows only title and buttons.
  const text = message || (content && t(content));
  return (
    <MessageBox
      visible={visible}
      fromBelow
      title={t(title)}
      onDismiss={onBackdropPress ? hide : undefined}
      buttons={ways.map(([label, go], index) => ({
        text: t(label),
        look: index ? 'plain' : 'main',
        // Hidden first, so that the box is not left standing over the screen that the step opens.
        onPress: () => {
          hide();
          go?.();
        },
      }))}
    >
      {pictured && <Image source={Images.bgCollectInfo} resizeMode="contain" style={styles.picture} />}
      {!!text && (
        <MarkedText style={styles.text} boldStyle={styles.bold}>
          {text}
        </MarkedText>
      )}
    </MessageBox>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: scaled(266), height: scaled(162), marginBottom: scaled(20) },
  text: { fontSize: 14, lineHeight: 22, textAlign: 'center' },
  bold: { color: Colors.brand },
});
