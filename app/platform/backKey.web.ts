const takers: (() => void)[] = [];

const press = () => takers.at(-1)?.();

document.addEventListener('keydown', ({ key }) => key === 'Escape' && press(), true);
// One entry more than the page itself: the browser's own way back leads through the app, not out of it.
const keepPage = () => history.pushState(null, '');
keepPage();
addEventListener('popstate', () => {
  keepPage();
  press();
});

/** Browsers have Escape and their own way back in the back key's place. */
export function onBackKey(handle: () => void) {
  const taker = () => handle();
  takers.push(taker);
  return () => {
    takers.splice(takers.indexOf(taker), 1);
  };
}

/** Only a phone's app can end itself. */
export const leaveApp = () => {};
