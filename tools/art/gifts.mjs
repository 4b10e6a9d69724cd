/** The cards that lucky money comes in: the bank has them, and the app loads them from there. */
import { coin, disc, line, person, picture, put, rect, redPacket, ring, shape, sparkle, words } from './kit.mjs';

const gold = '#FFE2A0';
const card = (ground, title, thing) =>
  picture(
    343,
    343,
    rect(0, 0, 343, 343, 0, ground) +
      [150, 112, 74].map((r) => ring(171, 176, r, gold, 2, 'opacity=".22"')).join('') +
      thing +
      words(171, 316, title, 25, gold, { weight: 800, family: 'Nunito' }) +
      sparkle(40, 44, 11, gold) +
      sparkle(300, 62, 9, gold) +
      sparkle(306, 262, 8, gold) +
      sparkle(36, 250, 7, gold),
    { at: [0, 0, 343, 343], size: 2 },
  );

const petal = (turn) => put(0, 0, `<ellipse cx="0" cy="-11" rx="7.5" ry="10" fill="#FFC6D6"/>`, 1, turn);
const flower = [0, 72, 144, 216, 288].map(petal).join('') + disc(0, 0, 5, 'yellow');
const blossom = [
  [92, 196, 1],
  [126, 158, 1.25],
  [170, 118, 1.1],
  [206, 84, 0.9],
  [214, 148, 1.3],
  [258, 118, 1],
  [150, 214, 0.9],
];
const lantern =
  line('M0-74V-46', gold, 3) +
  `<ellipse cx="0" cy="0" rx="46" ry="40" fill="#E8412B"/>` +
  ['-26', '0', '26'].map((x) => line(`M${x / 1.6}-38Q${x} 0 ${x / 1.6} 38`, gold, 2, 'opacity=".7"')).join('') +
  rect(-18, -46, 36, 9, 4, 'yellow') +
  rect(-18, 37, 36, 9, 4, 'yellow') +
  line('M-8 46V74M0 46V82M8 46V74', gold, 3);

export const gifts = {
  blossom: card(
    'festive',
    'Chúc Mừng Năm Mới',
    line('M54 262Q118 210 150 160T226 66M146 168Q200 168 268 112M112 212Q140 222 160 216', '#7A3B1D', 8) +
      blossom.map(([x, y, scale]) => put(x, y, flower, scale)).join(''),
  ),
  lantern: card('#0E8F6E', 'An Khang Thịnh Vượng', put(112, 146, lantern, 1.05) + put(232, 170, lantern, 1.25)),
  fortune: card(
    '#D4261D',
    'Phát Tài Phát Lộc',
    put(122, 150, redPacket('orange'), 1.7, -12) +
      put(214, 146, redPacket('orange'), 1.7, 10) +
      put(112, 240, coin(24)) +
      put(172, 248, coin(30)) +
      put(232, 240, coin(22)),
  ),
  children: card(
    '#117A8B',
    'Hay Ăn Chóng Lớn',
    put(118, 164, person('red'), 1.7) +
      put(226, 164, person('yellow', '#5A3A22'), 1.7) +
      put(172, 226, redPacket(), 1.1) +
      shape('M0 0', gold),
  ),
};
