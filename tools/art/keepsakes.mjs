/** What the bank sends with numbers: what they are written on, in gold, and what a birthday's digits are read under. */
import { disc, fade, picture, put, rect, ring, sparkle, words } from './kit.mjs';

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

/** The nine digits, none of them larger than the others: everybody sees this, whatever their own. */
const digits = picture(
  382,
  230,
  rect(0, 0, 382, 230, 0, 'violet') +
    [76, 40].map((r) => ring(191, 115, r, light, 1.4, 'opacity=".5"')).join('') +
    Array.from({ length: 9 }, (_, place) => {
      const angle = ((place * 40 - 90) * Math.PI) / 180;
      return words(191 + Math.cos(angle) * 58, 122 + Math.sin(angle) * 58, `${place + 1}`, 20, light, { weight: 800 });
    }).join('') +
    put(191, 115, sparkle(0, 0, 24, light)) +
    sparkle(50, 60, 9, light) +
    sparkle(334, 180, 10, light) +
    sparkle(318, 50, 6, light) +
    sparkle(72, 178, 6, light),
  { at: [0, 0, 382, 230], size: 2 },
);

export const keepsakes = {
  reading_digits: digits,
  keepsake_birthday: keepsake('festive'),
  keepsake_chosen: keepsake('ink'),
  keepsake_stars: keepsake('night'),
};
