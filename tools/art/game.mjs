/** The pig-smashing game. */
import { badge, coin, disc, fade, line, picture, piggy, put, rect, ring, shape, sign, sparkle, words } from './kit.mjs';

const light = '#FFE2A0';
const button = (text, w = 180, fill = 'yellow', colour = '#A8321A') =>
  picture(
    w,
    52,
    rect(-w / 2, -22, w, 48, 24, '#B4431C') +
      rect(-w / 2, -26, w, 48, 24, fill) +
      rect(-w / 2 + 12, -22, w - 24, 10, 5, '#fff', 'opacity=".35"') +
      words(0, 5, text, 17, colour, { weight: 800, family: 'Nunito', spacing: 0.6 }),
  );
const round = (name) =>
  picture(40, 40, disc(0, 0, 19, '#B4431C') + disc(0, -1.5, 17.5, 'orange') + sign(name, 22, '#fff', 2.2));
const coats = [
  'pink',
  'orange',
  'teal',
  'violet',
  'green',
  'violet',
  'yellow',
  'red',
  'gold',
  'pink',
  'orange',
  'blue',
];
const pig = (i) => piggy(coats[i]) + shape('M-14-23 0-40 14-23Z', 'yellow') + disc(0, -40, 4, '#fff');
const whole = (i) => picture(110, 100, put(-1, 8, pig(i)));
const lit = (i) =>
  picture(110, 100, disc(0, 0, 49, light, 'opacity=".75"') + ring(0, 0, 48, '#fff', 2.5) + put(-1, 8, pig(i), 0.92));
const result = (name, fill, more = '', size = 120) =>
  picture(size, size, disc(0, 0, 58, light) + put(0, 6, piggy(), 1.05) + put(38, -38, badge(fill, name, 16, 3)) + more);
const band = (text) =>
  rect(-74, 44, 148, 24, 12, 'festive') + words(0, 60, text, 10.5, '#fff', { weight: 800, family: 'Nunito' });
const blur = (from, to) =>
  picture(
    414,
    120,
    `<defs><linearGradient id="b" x2="0" y2="1"><stop stop-color="#7A1A12" stop-opacity="${from}"/><stop offset="1" stop-color="#7A1A12" stop-opacity="${to}"/></linearGradient></defs>${rect(0, 0, 414, 120, 0, 'url(#b)')}`,
    { at: [0, 0, 414, 120], size: 1 },
  );

const pigs = Array.from({ length: 11 }, (_, i) => i + 1);
export const game = {
  ...Object.fromEntries([...pigs, 12].map((n) => [`HEO${n}`, whole((n + 5) % 12)])),
  ...Object.fromEntries(pigs.slice(5).map((n) => [`HEO_OPA_${n}`, lit((n + 5) % 12)])),
  HEO13: picture(
    110,
    100,
    shape('M-38 30-30 2-14 18-2-6 8 16 26 0 36 30Z', 'pink') +
      put(-24, 30, coin(11)) +
      put(4, 26, coin(13)) +
      put(28, 32, coin(9)) +
      line('M-30-22-38-32M0-28V-42M30-22 38-32', light, 4) +
      sparkle(-14, -14, 6, light) +
      sparkle(18, -18, 7, light),
  ),
  BTN_JOIN: button('THAM GIA NGAY', 210),
  RULE: button('THỂ LỆ', 130),
  RULE2: button('THỂ LỆ', 210, 'white'),
  RULE3: round('document'),
  BG_RULE: picture(
    414,
    72,
    shape('M0 20A20 20 0 0 1 20 0H394a20 20 0 0 1 20 20V72H0Z', 'festive') +
      fade(disc(380, 10, 50, '#fff') + disc(30, 70, 40, '#fff'), 0.1),
    { at: [0, 0, 414, 72], size: 2 },
  ),
  MUSIC: picture(
    40,
    40,
    disc(0, 0, 19, '#B4431C') +
      disc(0, -1.5, 17.5, 'orange') +
      line('M-4 7V-7L8-10V4', '#fff', 2.4) +
      disc(-7, 7, 3.2, '#fff') +
      disc(5, 4, 3.2, '#fff'),
  ),
  NO_MUSIC: picture(
    40,
    40,
    disc(0, 0, 19, '#6A7489') +
      disc(0, -1.5, 17.5, '#9AA3B5') +
      line('M-4 7V-7L8-10V4', '#fff', 2.4) +
      disc(-7, 7, 3.2, '#fff') +
      disc(5, 4, 3.2, '#fff') +
      line('M-10-10 10 10', '#fff', 2.4),
  ),
  BG_PLAY: picture(
    414,
    896,
    `<defs><linearGradient id="p" x2="0" y2="1"><stop stop-color="#FF8A3D"/><stop offset=".55" stop-color="#E8412B"/><stop offset="1" stop-color="#8F1712"/></linearGradient></defs>` +
      rect(0, 0, 414, 896, 0, 'url(#p)') +
      Array.from({ length: 12 }, (_, i) =>
        put(207, 330, shape('M0 0-46-900H46Z', '#fff', 'opacity=".06"'), 1, i * 30),
      ).join('') +
      sparkle(60, 130, 12, light) +
      sparkle(350, 170, 9, light) +
      sparkle(370, 520, 11, light) +
      sparkle(40, 560, 8, light) +
      put(50, 850, coin(30)) +
      put(360, 840, coin(36)) +
      put(110, 880, coin(22)) +
      put(300, 880, coin(20)),
    { at: [0, 0, 414, 896], size: 2 },
  ),
  HIT: picture(
    96,
    96,
    disc(0, 0, 46, '#B4431C') +
      disc(0, -3, 44, 'yellow') +
      put(
        0,
        -2,
        rect(-4, -10, 9, 44, 4, '#9A5B2E') +
          rect(-24, -28, 48, 24, 7, 'grey') +
          rect(-24, -28, 10, 24, 5, 'orange') +
          rect(14, -28, 10, 24, 5, 'orange'),
        0.95,
        35,
      ),
  ),
  FRAME: picture(80, 80, ring(0, 0, 36, 'yellow', 6) + ring(0, 0, 32, '#fff', 1.5) + sparkle(0, -36, 8, '#fff')),
  FRAME2: picture(170, 44, rect(-85, -22, 170, 44, 22, 'yellow') + rect(-81, -18, 162, 36, 18, '#A8241A')),
  GO_ON: button('TIẾP TỤC', 190),
  GET_MORE: button('THÊM LƯỢT CHƠI', 210),
  SUCCESS1: result('check', 'green'),
  SUCCESS2: result('star', 'yellow'),
  FAIL1: result('close', 'red', band('Chúc bạn may mắn lần sau'), 150),
  FAIL2: result('minusCircle', 'red'),
  BLUR_TOP: blur(0.9, 0),
  BLUR_BOTTOM: blur(0, 0.9),
  GAME_LOGO: picture(
    110,
    110,
    disc(0, 0, 52, 'festive', 'stroke="#FFE2A0" stroke-width="4"') +
      put(0, 6, piggy(), 0.85) +
      sparkle(-30, -30, 7, light) +
      sparkle(34, -26, 6, light),
  ),
  BACK: round('arrowLeft'),
  X: round('close'),
};
