import { fontAddress, loadFonts } from '#/platform/fonts';

const openSans: number = require('../assets/fonts/OpenSans-Regular.ttf');
const bold: number = require('../assets/fonts/OpenSans-Bold.ttf');
const condensed: number = require('../assets/fonts/Oswald-SemiBold.ttf');

/** The families that texts ask for by name; free faces with Vietnamese letters stand for the bought ones. */
const typefaces = {
  'OpenSans-Regular': openSans,
  'Open Sans': openSans,
  'OpenSans-SemiBold': require('../assets/fonts/OpenSans-SemiBold.ttf'),
  'OpenSans-Bold': bold,
  'SVN-Gotham Rounded': require('../assets/fonts/Nunito-SemiBold.ttf'),
  'SVN-Gotham Rounded Bold': require('../assets/fonts/Nunito-ExtraBold.ttf'),
  'SVN-Oriental Kaishu': require('../assets/fonts/DancingScript-Bold.ttf'),
  'SVN-Agency FB Bold': condensed,
  'SVN-AgencyFBBold': condensed,
};

/**
 * Nothing waits for this: phone builds carry the everyday face from the start (see app.config.ts), and a browser
 * shows its own until ours is there.
 */
export const loadTypefaces = () => loadFonts(typefaces);

let pageFaces: Promise<string> | undefined;

/** The app's face as style rules, for pages that bring everything they need. */
export function typefaceRules(): Promise<string> {
  pageFaces ??= Promise.all(
    [openSans, bold].map(
      async (file, index) =>
        `@font-face { font-family: 'Open Sans'; font-weight: ${index ? 700 : 400}; src: url(${await fontAddress(file)}); }`,
    ),
  ).then(
    (rules) => rules.join('\n'),
    () => {
      pageFaces = undefined;
      return '';
    },
  );
  return pageFaces;
}
