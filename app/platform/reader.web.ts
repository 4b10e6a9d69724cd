/** Browsers don't say. */
export const useIsReadOut = () => false;

/**
 * A browser's screen reader follows the focus, which stays where the customer already writes: also when what had opened has
 * gone, and they went on by themselves meanwhile.
 */
export function readFrom(place: unknown, hasOpened = false) {
  const { activeElement, body } = document;
  if (!(place instanceof HTMLElement) || place.contains(activeElement)) return;
  if (!hasOpened && activeElement && activeElement !== body) return;
  const part = place.querySelector<HTMLElement>('[aria-modal]') ?? place;
  if (part !== place) part.tabIndex = -1;
  part.style.outline = 'none';
  part.focus({ preventScroll: true });
}
