/** What a customer's own account number is written on, in gold. The app has one, and the bank sends the others. */
import { disc, fade, picture, rect, ring, sparkle } from './kit.mjs';

const light = '#FED776';

export const keepsake = (ground, defs = '') =>
  picture(
    327,
    582,
    defs +
      rect(0, 0, 327, 582, 0, ground) +
      [1, 0.78, 0.56, 0.34].map((s) => ring(163, 200, 190 * s, light, 1.6, 'opacity=".35"')).join('') +
      sparkle(60, 80, 12, light) +
      sparkle(270, 130, 9, light) +
      sparkle(50, 330, 8, light) +
      fade(disc(300, 560, 130, '#fff') + disc(10, 520, 90, '#fff'), 0.09),
    { at: [0, 0, 327, 582], size: 2 },
  );

export const keepsakes = {
  keepsake_birthday: keepsake('festive'),
  keepsake_chosen: keepsake('ink'),
  keepsake_stars: keepsake('night'),
};
