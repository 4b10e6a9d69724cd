/** What changed between two texts: all but the beginning and the end that they share. */
export function editOf(from: string, to: string) {
  const room = Math.min(from.length, to.length);
  let start = 0;
  while (start < room && to[start] === from[start]) start++;
  let end = 0;
  while (end < room - start && to.at(-1 - end) === from.at(-1 - end)) end++;
  return {
    before: to.slice(0, start),
    removed: from.slice(start, from.length - end),
    added: to.slice(start, to.length - end),
    after: to.slice(to.length - end),
  };
}

/** So many characters more or less. */
export const keysIn = ({ added, removed }: ReturnType<typeof editOf>) => added.length + removed.length;

const figuresIn = (text: string) => text.replace(/[^\p{L}\d]/gu, '').length;

/** Where `end` begins in a text that may have other marks between the same figures. */
function placeOf(end: string, text: string) {
  if (text.endsWith(end)) return text.length - end.length;
  let place = text.length;
  while (place > 0 && figuresIn(text.slice(place - 1)) <= figuresIn(end)) place--;
  return place;
}

/** A text as it was typed, and what its form has made of it: an amount in groups. */
export type Read = { typed: string; meant: string };

/**
 * A busy phone goes on typing in its own text, while the form shows what it has made of that. The key belongs there, before
 * the same figures. Nothing when it was pressed in what the form shows.
 */
export function caughtUp(typed: string, now: string, last?: Read, isUndrawn = false) {
  // A field that was emptied or filled in anew has nothing to do with what was typed before.
  if (last?.meant !== now) return undefined;
  const edit = editOf(last.typed, typed);
  // Before what the form shows is drawn, nothing can be pressed in it. Afterwards the phone may still not have taken it.
  if (!isUndrawn && (keysIn(editOf(now, typed)) === 1 || keysIn(edit) !== 1)) return undefined;
  const end = placeOf(edit.after, now);
  const before = now.slice(0, Math.max(0, end - edit.removed.length)) + edit.added;
  return { text: before + now.slice(end), caret: before.length };
}
