/*
 * Two question boxes that are opened and closed through a ref instead of props. The owner calls
 * `open` with the texts and buttons; these are kept in state, the buttons are translated into what
 * MessageBox takes, and a delayed `show` makes the box visible. Closing only hides it: the last
 * content stays in state until the next `open` replaces it.
 */
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { useDelayed } from '#/components/hooks/useDelayed';
import { type BoxButton, MessageBox } from './MessageBox';

/**
 * A style number missing here costs the button its place: `drawn` leaves it out.
 */
const LOOKS: Record<number, BoxButton['look']> = {
  1: 'main',
  2: 'plain',
  3: 'underlined',
  4: 'soft',
  5: 'outlined',
  6: 'plain',
};

/** Pressed, a button only runs its action; the action closes the dialog. `style` is the button's look, 1 to 6. */
export type DialogButton = { style: number; text: string; onPress: () => void };

/**
 * The filter runs first, so each look is sure to be found: styles 1, 9 and 3 become a main and an
 * underlined button, and the 9 is dropped. Null or no list gives no buttons.
 */
const drawn = (buttons?: readonly DialogButton[] | null): BoxButton[] =>
  (buttons ?? [])
    .filter(({ style }) => style in LOOKS)
    .map(({ style, ...button }) => ({ ...button, look: LOOKS[style] }));

const DELAY = 200;

export type ActionDialogHandle = {
  open: (
    title?: string,
    body?: ReactNode,
    listButton?: readonly DialogButton[] | null,
    onBackdropPress?: null,
    delay?: number,
    buttonHorizontal?: boolean,
    buttonStyle2?: boolean,
  ) => void;
  close: () => void;
};

type Content = { title?: string; body?: ReactNode; buttons?: BoxButton[]; inRow?: boolean; compact?: boolean };

/** A question over its own screen. Only its buttons lead on. */
export function ActionDialog({ ref }: { ref?: Ref<ActionDialogHandle> }) {
  // What is left in `look` is spread onto MessageBox, so the other fields of Content must bear the
  // names of its props.
  const [{ title = '', body, ...look }, setContent] = useState<Content>({});
  const { visible, show, hide } = useDelayed();
  useImperativeHandle(ref, () => ({
    open: (title, body, listButton, _, delay, inRow, compact) => {
      setContent({ title, body, buttons: drawn(listButton), inRow, compact });
      // A delay of 0 counts as none given and becomes 200.
      show(delay || DELAY);
    },
    close: hide,
  }));
  return (
    <MessageBox visible={visible} title={title} {...look}>
      {body}
    </MessageBox>
  );
}

export type SlideUpDialogHandle = {
  open: (title?: string, body?: ReactNode, listButton?: readonly DialogButton[] | null, delay?: number) => void;
  close: () => void;
};

/** The same card over the whole app, coming up from the bottom. */
export function SlideUpDialog({ ref }: { ref?: Ref<SlideUpDialogHandle> }) {
  const [{ title = '', body, buttons }, setContent] = useState<Content>({});
  const { visible, show, hide } = useDelayed();
  useImperativeHandle(ref, () => ({
    open: (title, body, listButton, delay) => {
      setContent({ title, body, buttons: drawn(listButton) });
      show(delay || DELAY);
    },
    close: hide,
  }));
  return (
    <MessageBox fromBelow visible={visible} title={title} buttons={buttons}>
      {body}
    </MessageBox>
  );
}
