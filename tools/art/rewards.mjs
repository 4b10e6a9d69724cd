/** What the bank shows of its rewards programme: the partners' vouchers, the ranks, the airline's notes. */
import * as k from './kit.mjs';

const { picture, put, rect, disc, ring, shape, line, words, sign, fade, sparkle, ink, orange } = k;

const wash = (id, [a, b]) =>
  `<defs><linearGradient id="${id}" x2="1" y2="1"><stop stop-color="${a}"/><stop offset="1" stop-color="${b}"/></linearGradient></defs>`;

/** Things on a calm ground with a table under them, 16 by 9. */
const scene = (colours, ...things) =>
  picture(
    360,
    203,
    wash('w', colours) +
      rect(0, 0, 360, 203, 0, 'url(#w)') +
      fade(disc(300, 30, 78, '#fff') + disc(52, 176, 54, '#fff') + disc(188, 98, 92, '#fff'), 0.28) +
      rect(0, 166, 360, 37, 0, '#fff', 'opacity=".5"') +
      `<ellipse cx="180" cy="168" rx="104" ry="8" fill="${ink}" opacity=".08"/>` +
      sparkle(72, 48, 9, '#fff') +
      sparkle(292, 116, 7, '#fff') +
      things.join(''),
    { at: [0, 0, 360, 203], size: 2 },
  );

const steam = (x, y) => line(`M${x} ${y}c-7-9 7-14 0-24`, '#fff', 4, 'opacity=".85"');
const cup = (fill, drink) =>
  ring(44, -4, 15, '#fff', 8) +
  shape('M-46-34H46V6a34 34 0 0 1-34 34H-12A34 34 0 0 1-46 6Z', 'white') +
  `<ellipse cx="0" cy="-34" rx="46" ry="9" fill="${drink}"/>` +
  shape('M-46-8H46V6a34 34 0 0 1-2 10H-44a34 34 0 0 1-2-10Z', fill);
const bowl =
  `<ellipse cx="0" cy="-14" rx="62" ry="15" fill="#FFE9C9"/>` +
  line('M-42-16c14-14 22 8 34-4s22 8 34-4 14 4 18 4', '#E8A33D', 6) +
  disc(-16, -18, 9, 'red') +
  disc(18, -12, 9, '#B5541F') +
  disc(2, -22, 6, 'green') +
  shape('M-64-14H64C60 22 40 42 0 42S-60 22-64-14Z', 'blue') +
  shape('M-61-2H61l-3 10H-58Z', '#fff', 'opacity=".55"') +
  line('M22-24 74-74M34-22 84-68', '#8F5A2B', 5);
const basket =
  disc(-24, -30, 17, 'red') +
  disc(8, -36, 18, 'green') +
  disc(34, -28, 15, 'yellow') +
  shape('M-30-50c4-20 14-24 22-26-2 12-8 20-22 26Z', 'green') +
  line('M-50-20C-40-84 40-84 50-20', '#B5763A', 7) +
  shape('M-62-22H62L50 42H-50Z', '#D9975A') +
  [0, 1, 2].map((row) => line(`M${-58 + row * 3} ${-6 + row * 15}H${58 - row * 3}`, '#B5763A', 4)).join('') +
  [-30, -10, 10, 30].map((x) => line(`M${x}-20 ${x * 0.84} 40`, '#B5763A', 4)).join('');
const dress =
  line('M0-66v-8a8 8 0 1 1 8-8', ink, 4) +
  line('M-40-44 0-66 40-44', ink, 5) +
  shape('M-26-50 0-40 26-50 34-18 22-8 46 46H-46L-22-8-34-18Z', 'pink') +
  shape('M-22-8H22l3 8H-25Z', '#fff', 'opacity=".7"');
const headphones =
  line('M-48 8V-8a48 48 0 0 1 96 0V8', ink, 10) +
  rect(-62, -2, 26, 46, 12, 'violet') +
  rect(36, -2, 26, 46, 12, 'violet') +
  line('M-12 6v18M0-4v38M12 4v22', '#fff', 6);
const books =
  rect(-52, 22, 104, 20, 4, 'teal') +
  rect(-44, 0, 92, 22, 4, 'orange') +
  rect(-50, -20, 88, 20, 4, 'blue') +
  [32, 11, -10].map((y) => line(`M-34 ${y}H-10`, '#fff', 4)).join('') +
  put(
    8,
    -46,
    shape('M-34 14C-22 4-10 4 0 14 10 4 22 4 34 14V-22C22-32 10-32 0-22-10-32-22-32-34-22Z', 'white') +
      line('M0-22V14', '#DDE0E7', 3),
  );
const cinema =
  rect(-62, -56, 124, 74, 8, 'ink') +
  shape('M-14-36V-2L18-19Z', 'white') +
  put(
    -30,
    22,
    shape('M-20-20H20L14 22H-14Z', 'red') +
      [-10, 0, 10].map((x) => line(`M${x}-18 ${x * 0.7} 20`, '#fff', 5)).join('') +
      [-14, -4, 7, 15].map((x, i) => disc(x, -24 - (i % 2) * 7, 9, '#FFF1C9')).join(''),
  ) +
  put(
    36,
    26,
    rect(-30, -14, 60, 30, 5, 'yellow') +
      line('M10-10V12', '#fff', 3, 'stroke-dasharray="2 5"') +
      words(-8, 7, '2D', 18, '#fff'),
  );
const beach =
  disc(50, -50, 19, 'yellow') +
  shape('M-110 16C-80 4-60 28-30 16S30 4 60 16 90 28 110 16V42H-110Z', 'teal') +
  shape('M-62 42c14-26 92-26 106 0Z', '#F4D29A') +
  line('M-6 24C-8 0-4-24 8-44', '#A0693A', 7) +
  [
    [-44, -34],
    [-30, -62],
    [14, -74],
    [54, -36],
    [34, -14],
  ]
    .map(([x, y]) =>
      shape(
        `M8-44Q${(x + 8) / 2 - y * 0.1} ${(y - 44) / 2 - 14} ${x} ${y}Q${(x + 8) / 2} ${(y - 44) / 2 + 4} 8-44Z`,
        'green',
      ),
    )
    .join('');
const taxi =
  rect(-14, -52, 28, 14, 4, 'white') +
  words(0, -41, 'TAXI', 10, ink, { weight: 800 }) +
  shape('M-46-8-32-38H32L46-8Z', 'yellow') +
  shape('M-36-10-27-31H-3V-10ZM3-10V-31H27L36-10Z', '#DCEFFB') +
  rect(-66, -10, 132, 36, 14, 'yellow') +
  [0, 1, 2, 3, 4, 5, 6].map((i) => rect(-42 + i * 12, 4 + (i % 2) * 5, 12, 5, 0, ink)).join('') +
  [-36, 36].map((x) => disc(x, 27, 15, ink) + disc(x, 27, 6, '#DDE0E7')).join('');
const pharmacy =
  put(
    -22,
    4,
    rect(-26, -40, 52, 78, 10, 'white') +
      rect(-20, -56, 40, 18, 5, 'green') +
      rect(-26, -18, 52, 36, 0, 'green') +
      line('M0-10V10M-10 0H10', '#fff', 7),
  ) +
  put(
    42,
    26,
    shape('M-22-10H0V10H-22a10 10 0 0 1 0-20Z', 'orange') + shape('M0-10H22a10 10 0 0 1 0 20H0Z', 'white'),
    1,
    -18,
  );
const gold = [
  [0, 24, 0],
  [-34, 24, 0],
  [34, 24, 0],
  [-17, 0, 0],
  [17, 0, 0],
  [0, -24, 0],
]
  .map(([x, y]) =>
    put(x * 1.35, y, shape('M-18-10H18L25 12H-25Z', 'yellow') + shape('M-18-10H18L20-4H-20Z', '#fff', 'opacity=".45"')),
  )
  .join('');
const topUp = put(-8, -6, k.phone(sign('mobileTopup', 38, orange, 1.8)), 0.9, -8) + put(42, 16, k.coins(4), 1.2);
const shops =
  rect(-66, -16, 132, 58, 4, 'white') +
  [0, 1, 2, 3, 4, 5]
    .map((i) => shape(`M${-72 + i * 24}-46h24v26a12 12 0 0 1-24 0Z`, i % 2 ? '#fff' : 'orange'))
    .join('') +
  rect(-52, 2, 44, 28, 4, '#DCEFFB') +
  rect(10, 2, 36, 40, 4, 'orange') +
  disc(38, 24, 3, '#fff');

const on = (thing, scale = 1.25) => put(180, 112, thing, scale);

/** Light that runs over a card. */
const shine = (w, h) =>
  fade(
    shape(`M${w * 0.46} 0H${w * 0.66}L${w * 0.36} ${h}H${w * 0.16}Z`, '#fff') +
      shape(`M${w * 0.72} 0H${w * 0.76}L${w * 0.46} ${h}H${w * 0.42}Z`, '#fff'),
    0.14,
  );
const medal = (fill) =>
  shape('M-18 12-28 52-10 42 0 54V20ZM18 12 28 52 10 42 0 54V20Z', '#fff', 'opacity=".55"') +
  disc(0, 0, 34, '#fff', 'opacity=".9"') +
  disc(0, 0, 27, fill) +
  put(0, 0, sign('star', 30, '#fff', 2));

const RANKS = {
  member: [['#F79A5B', '#E8602C'], 'orange'],
  silver: [['#A7B4C6', '#66758C'], 'grey'],
  gold: [['#E9B949', '#B97A1E'], 'gold'],
  diamond: [['#4B5FA8', '#1E2A55'], 'violet'],
};
const ranks = Object.fromEntries(
  Object.entries(RANKS).flatMap(([name, [colours, fill]]) => [
    [
      `${name}-card`,
      picture(
        360,
        144,
        wash('w', colours) +
          rect(0, 0, 360, 144, 0, 'url(#w)') +
          shine(360, 144) +
          put(300, 62, medal(fill)) +
          sparkle(246, 34, 7, '#fff'),
        { at: [0, 0, 360, 144], size: 2 },
      ),
    ],
    [
      `${name}-banner`,
      picture(
        414,
        220,
        wash('w', colours) +
          rect(0, 0, 414, 220, 0, 'url(#w)') +
          shine(414, 220) +
          fade(disc(372, 196, 88, '#fff') + disc(36, 206, 60, '#fff'), 0.1) +
          put(348, 108, medal(fill), 0.9) +
          sparkle(292, 82, 8, '#fff') +
          sparkle(262, 126, 5, '#fff'),
        { at: [0, 0, 414, 220], size: 2 },
      ),
    ],
  ]),
);

const note = (name) => picture(36, 36, disc(0, 0, 18, '#E0F2FA') + sign(name, 20, '#0F7FB0', 1.7), { size: 2 });

export const rewards = {
  coffee: scene(['#F8D9C0', '#C98A5E'], on(cup('#C98A5E', '#6B3F24')), steam(160, 52), steam(182, 46), steam(204, 52)),
  noodles: scene(['#FFE3B8', '#F2A65A'], on(bowl)),
  basket: scene(['#DDF3DC', '#8FCB9B'], on(basket)),
  clothes: scene(['#FFE0EA', '#F3A6C0'], on(dress, 1.15)),
  sound: scene(['#E4E0FF', '#A69BEF'], on(headphones)),
  books: scene(['#DFF1F7', '#8CC7DB'], on(books)),
  cinema: scene(['#FFDCD2', '#E98573'], on(cinema)),
  beach: scene(['#D5F1FF', '#83CFEF'], on(beach)),
  taxi: scene(['#FFF0C4', '#F5C34B'], on(taxi)),
  pharmacy: scene(['#DDF6EA', '#86D3AE'], on(pharmacy)),
  gold: scene(['#FFF1CF', '#E5B765'], on(gold)),
  phone: scene(['#FFE6DA', '#FFB08A'], on(topUp)),
  shops: scene(['#FFEDE3', '#FFC6A8'], on(shops)),
  ...ranks,
  'miles-time': note('clock'),
  'miles-rate': note('exchange'),
  'miles-family': note('personAdd'),
};
