import { act, type screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { mockCommands } from './machine';

type Place = { start: number; end: number };
type Told = { name: string; nativeEvent: object };
type Wish = { isCommand?: boolean; count: number; text?: string; caret?: Place };

const isAndroid = Platform.OS === 'android';
const at = (start: number, end = start): Place => ({ start, end });

/**
 * A phone's own text field with its keyboard, in the order and with the counts of the native sources (ReactEditText,
 * RCTTextInputComponentView). It tells of everything that has happened since the last drawing at once, and takes what the
 * app makes of its text only while nothing else has been typed.
 */
export class Keyboard {
  text: string;
  private caret: Place;
  /** The word that the keyboard still changes. */
  private word?: Place;
  private count = 0;
  private told: Told[] = [];
  private toldCaret = at(0);
  /** The text that the app has drawn last. */
  private drawn: string;

  constructor(private readonly field: ReturnType<typeof screen.getByLabelText>) {
    this.text = this.drawn = field.props.text ?? '';
    this.caret = at(this.text.length);
    this.tell('onFocus', { text: this.text });
    this.tellCaret();
  }

  get shown() {
    const { start, end } = this.caret;
    const selected = start < end ? `[${this.text.slice(start, end)}]` : '|';
    return this.text.slice(0, start) + selected + this.text.slice(end);
  }

  private tell(name: string, nativeEvent: object) {
    // Of two of a kind in a row Android keeps the later one.
    if (isAndroid && this.told.at(-1)?.name === name) this.told.pop();
    this.told.push({ name, nativeEvent });
  }
  private tellCaret() {
    const { start, end } = this.caret;
    if (start === this.toldCaret.start && end === this.toldCaret.end) return;
    this.toldCaret = this.caret;
    this.tell('onSelectionChange', {
      selection: this.caret,
      ...(!isAndroid && { text: this.text, eventCount: this.count }),
    });
  }

  select(start: number, end = start) {
    this.word = undefined;
    this.move(at(start, end));
  }
  private move({ start, end }: Place) {
    const within = (place: number) => Math.max(0, Math.min(place, this.text.length));
    this.caret = at(within(start), within(end));
    this.tellCaret();
  }
  private put({ start, end }: Place, put: string) {
    const { maxLength = Number.POSITIVE_INFINITY } = this.field.props;
    const added = put.slice(0, Math.max(0, maxLength - this.text.length + end - start));
    if (put && !added && !isAndroid) return;
    const before = this.text;
    this.text = before.slice(0, start) + added + before.slice(end);
    this.caret = at(start + added.length);
    if (this.text !== before) {
      this.count += isAndroid ? 2 : 1;
      this.tell('onChange', { text: this.text, eventCount: this.count, selection: this.caret });
    }
    this.tellCaret();
  }

  /** A key, a taken suggestion or pasted text. */
  key(put: string) {
    const place = this.word ?? this.caret;
    this.word = undefined;
    // Android lets go of what was selected before it puts something in its place.
    if (isAndroid) this.move(at(place.end));
    this.put(place, put);
  }
  /** The word so far, from a keyboard that may still change it. */
  compose(put: string) {
    const place = this.word ?? this.caret;
    this.key(put);
    this.word = put ? at(place.start, this.caret.end) : undefined;
  }
  back() {
    const { start, end } = this.caret;
    this.word = undefined;
    if (end) this.put(at(start === end ? start - 1 : start, end), '');
  }

  leave() {
    this.word = undefined;
    this.tell('onBlur', { text: this.text });
  }

  /** The app hears of everything and draws; then the field takes what is still about its own text. */
  async draw() {
    for (let turns = 0; this.told.length; turns++) {
      if (turns > 20) throw new Error('The field and the app never agree');
      const told = this.told.splice(0);
      mockCommands.length = 0;
      await act(async () => {
        for (const { name, nativeEvent } of told) this.field.props[name]?.({ nativeEvent, persist() {} });
      });
      for (const wish of this.wishes()) (isAndroid ? this.takeOnAndroid : this.takeOnIphone).call(this, wish);
    }
  }
  private wishes(): Wish[] {
    const { text = '', mostRecentEventCount: count, onChange } = this.field.props;
    const commands = mockCommands
      .filter(({ name, view }) => name === 'setTextAndSelection' && view.props.onChange === onChange)
      .map(({ args: [count, text, start, end] }) => ({
        isCommand: true,
        count: Number(count),
        text: text as string | undefined,
        caret: Number(start) < 0 ? undefined : at(Number(start), Number(end)),
      }));
    // Android leaves out what was drawn for an earlier text.
    const isNew = text !== this.drawn && (!isAndroid || count >= this.count - 1);
    if (isNew) this.drawn = text;
    const drawn = isNew ? [{ count, text }] : [];
    return isAndroid ? [...commands, ...drawn] : [...drawn, ...commands];
  }
  private takeOnAndroid({ isCommand, count, text, caret }: Wish) {
    if (count < this.count) return;
    const fromEnd = this.text.length - this.caret.start;
    const hasSelection = this.caret.start < this.caret.end;
    if (text !== undefined && text !== this.text) {
      const { start = 0, end = 0 } = this.word ?? {};
      if (text.slice(start, end) !== this.text.slice(start, end)) this.word = undefined;
      const length = this.text.length || 1;
      const moved = (place: number) => Math.trunc((place * text.length) / length);
      this.text = text;
      this.move(at(moved(this.caret.start), moved(this.caret.end)));
    }
    if (caret) this.move(caret);
    else if (!isCommand && !hasSelection) this.move(at(this.text.length - fromEnd));
  }
  private takeOnIphone({ count, text, caret }: Wish) {
    if (count !== this.count) return;
    if (text !== undefined && text !== this.text) {
      const place = Math.max(0, text.length - (this.text.length - this.caret.start));
      this.text = text;
      this.word = undefined;
      this.caret = at(place);
    }
    if (caret && caret.end <= this.text.length) this.caret = caret;
    // An iPhone tells of no caret that the app has moved.
    this.toldCaret = this.caret;
  }
}

/** Types with a phone that is busy for a moment: it draws after every few keys. */
export async function typeOn(field: ReturnType<typeof screen.getByLabelText>, text: string, atOnce = 2) {
  const keyboard = new Keyboard(field);
  await keyboard.draw();
  for (let place = 0; place < text.length; place += atOnce) {
    for (const key of text.slice(place, place + atOnce)) keyboard.key(key);
    await keyboard.draw();
  }
  return keyboard;
}
