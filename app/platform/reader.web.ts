/** A browser's screen reader follows the focus, which stays where the customer already writes. */
export function readFrom(place: unknown) {
  if (!(place instanceof HTMLElement) || place.contains(document.activeElement)) return;
  const part = place.querySelector<HTMLElement>('[aria-modal]') ?? place;
  if (part !== place) part.tabIndex = -1;
  part.style.outline = 'none';
  part.focus({ preventScroll: true });
}
