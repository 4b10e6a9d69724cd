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

/** One character more or less. */
export const isOneKey = ({ added, removed }: ReturnType<typeof editOf>) => added.length + removed.length < 2;

/** Without what a form writes between them: an amount has the same figures however they are grouped. */
const bare = (text: string) => text.replace(/[^\p{L}\d]/gu, '');

/** Where `end` begins in a text that may have other marks between the same figures. */
function placeOf(end: string, text: string) {
  if (text.endsWith(end)) return text.length - end.length;
  const figures = bare(end).length;
  let place = text.length;
  while (place > 0 && bare(text.slice(place - 1)).length <= figures) place--;
  return place;
}

/**
 * A busy phone goes on typing in the text of a moment ago, which its form has rewritten since, as it groups amounts. The
 * key belongs to the text as it is now.
 */
export function caughtUp(typed: string, now: string, last: string) {
  // A field that was emptied or filled in anew has nothing to do with what was typed before.
  if (last === now || bare(last) !== bare(now) || isOneKey(editOf(now, typed))) return typed;
  const edit = editOf(last, typed);
  if (!isOneKey(edit)) return typed;
  const place = placeOf(edit.after, now);
  const caught = now.slice(0, Math.max(0, place - edit.removed.length)) + edit.added + now.slice(place);
  // Only the marks between the figures are at stake, never a figure.
  return bare(caught) === bare(typed) ? caught : typed;
}
