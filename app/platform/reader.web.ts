/** A browser's screen reader follows the focus, which stays where the customer already writes. */
export function readFrom(place: unknown) {
  if (!(place instanceof HTMLElement) || place.contains(document.activeElement)) return;
  place.style.outline = 'none';
  place.focus({ preventScroll: true });
}
