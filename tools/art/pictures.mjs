/**
 * Pictures by name. A name that gives another name shows the same picture. Some thirty show nowhere: they were agreed with
 * the rest, and stay.
 */
import { cards } from './cards.mjs';
import { keepsake } from './keepsakes.mjs';
import * as k from './kit.mjs';
import { animals, face, figure, signIcons, signs } from './zodiac.mjs';

const {
  picture,
  put,
  rect,
  disc,
  ring,
  shape,
  line,
  words,
  sign,
  fade,
  grey,
  peach,
  ink,
  orange,
  teal,
  yellow,
  green,
  blue,
  gold,
} = k;

const icon = (name, colour = orange, size = 24, width) => picture(size, size, sign(name, size, colour, width));
/** An icon on a soft round ground. */
const spot = (name, { size = 40, colour = orange, ground = peach[100], scale = 0.56 } = {}) =>
  picture(size, size, disc(0, 0, size / 2, ground) + sign(name, size * scale, colour, 1.7));
/** Things on the soft patch of colour, 200 by 150 units however large the picture is. */
const scene = (w, h, ...things) => {
  const unit = Math.max(212 / w, 156 / h);
  const [vw, vh] = [w * unit, h * unit];
  return picture(w, h, k.patch() + things.join(''), { at: [-vw / 2, -vh / 2, vw, vh] });
};
const full = (body, scale = 2) => picture(414, 896, body, { at: [0, 0, 414, 896], size: scale });
const ticket = (x, y, w, h, fill) =>
  shape(
    `M${x + 8} ${y}h${w - 16}a8 8 0 0 1 8 8v${h / 2 - 15}a7 7 0 0 0 0 14v${h / 2 - 15}a8 8 0 0 1-8 8h${16 - w}a8 8 0 0 1-8-8v${15 - h / 2}a7 7 0 0 0 0-14v${15 - h / 2}a8 8 0 0 1 8-8Z`,
    fill,
  );
const plain = (w, h, text, colour, size) =>
  picture(w, h, words(0, size * 0.36, text, size, colour, { weight: 800, family: 'Nunito' }));

const logo = picture(
  106,
  36,
  k.put(-35, 0, k.mark(17)) +
    words(-10, 10.5, 'QZB', 30, ink, { weight: 800, anchor: 'start', family: 'Nunito', spacing: 0.5 }),
);
const tick = (fill = 'orange', size = 24) =>
  picture(size, size, disc(0, 0, size * 0.42, fill) + sign('check', size * 0.52, '#fff', 3));
const emptyBox = k.paper(3, put(22, 30, k.magnifier(), 0.62));
const flag = (body) => picture(33, 22, `<g clip-path="inset(0 round 3px)">${body}</g>`);
const star = (r) =>
  `${Array.from({ length: 10 }, (_, i) => {
    const [a, q] = [(i * Math.PI) / 5 - Math.PI / 2, i % 2 ? r * 0.382 : r];
    return `${i ? 'L' : 'M'}${(Math.cos(a) * q).toFixed(2)} ${(Math.sin(a) * q).toFixed(2)}`;
  }).join('')}Z`;
const step = (n) =>
  picture(32, 32, disc(0, 0, 15, peach[100]) + disc(0, 0, 11.5, 'orange') + words(0, 5, n, 14, '#fff'));
const tag = (text, fill, w = 34) =>
  picture(
    w,
    16,
    shape(`M${-w / 2 + 8}-8H${w / 2 - 8}a8 8 0 0 1 0 16H${-w / 2}V0a8 8 0 0 1 8-8Z`, fill) +
      words(1, 3.7, text, 9.5, '#fff', { weight: 800 }),
  );
const clockFace = (r) =>
  disc(0, 0, r, 'white', `stroke="${orange}" stroke-width="${r * 0.16}"`) +
  line(`M0 ${-r * 0.5}V0l${r * 0.36} ${r * 0.22}`, ink, r * 0.14);
/** Stands for the mark of a way to pay until the real one may be used. */
const payWord = (text) =>
  picture(
    60,
    28,
    rect(-29, -13, 58, 26, 6, '#fff', `stroke="${ink}" stroke-width="1.4"`) +
      words(0, 4, text, 10, ink, { weight: 800, family: 'Nunito' }),
  );

// Full screens

const hills = (top, a, b, c) =>
  shape(`M0 ${top}C90 ${top - 46} 180 ${top + 44} 414 ${top - 30}V896H0Z`, a) +
  shape(`M0 ${top + 70}C140 ${top + 20} 250 ${top + 130} 414 ${top + 40}V896H0Z`, b) +
  shape(`M0 ${top + 150}C120 ${top + 210} 290 ${top + 90} 414 ${top + 150}V896H0Z`, c);
const poster = (thing, extra = '') =>
  full(
    rect(0, 0, 414, 896, 0, '#FFF8F4') +
      disc(380, 90, 130, peach[100]) +
      disc(30, 240, 60, peach[100], 'opacity=".7"') +
      hills(600, peach[100], peach[200], 'orange') +
      put(207, 380, thing, 2.6) +
      extra,
  );
const festive = (a, b, light) =>
  full(
    `<defs><linearGradient id="f" x2="0" y2="1"><stop stop-color="${a}"/><stop offset="1" stop-color="${b}"/></linearGradient></defs>` +
      rect(0, 0, 414, 896, 0, 'url(#f)') +
      [
        [60, 90, 70],
        [380, 200, 100],
        [20, 620, 110],
        [400, 760, 90],
      ]
        .map(([x, y, r]) => [1, 0.72, 0.44].map((s) => ring(x, y, r * s, light, 2, 'opacity=".22"')).join(''))
        .join('') +
      [
        [90, 300],
        [330, 90],
        [350, 460],
        [60, 470],
        [200, 60],
        [390, 840],
        [22, 780],
      ]
        .map(([x, y], i) => k.sparkle(x, y, 6 + (i % 3) * 2, light))
        .join(''),
  );
const guide = (thing, title, text) =>
  full(
    rect(0, 0, 414, 896, 0, '#000', 'opacity=".8"') +
      put(207, 370, thing) +
      line('M207 488c0 25-4 33-18 48', '#fff', 2.4, 'stroke-dasharray="1 6"') +
      line('M198 494 207 484 216 494', '#fff', 2.4) +
      words(207, 574, title, 21, '#fff') +
      text.map((t, i) => words(207, 606 + i * 25, t, 15.5, grey[200], { weight: 400 })).join(''),
  );
const guides = {
  balance: (t) =>
    put(
      0,
      0,
      rect(-165, -58, 330, 116, 18, '#fff') +
        words(-140, -20, t, 14, grey[500], { anchor: 'start', weight: 600 }) +
        words(-140, 25, '******', 26, ink, { anchor: 'start' }) +
        words(-52, 20, 'VND', 16, grey[500], { anchor: 'start', weight: 600 }) +
        disc(126, -1, 24, peach[100]) +
        put(126, -1, sign('eyeOff', 26)) +
        ring(126, -1, 33, yellow, 3),
    ),
  menu: () =>
    rect(-165, -92, 330, 184, 18, '#fff') +
    ['swap', 'card', 'piggy', 'billPay', 'mobileTopup', 'qr', 'mobileShield', 'grid']
      .map((n, i) =>
        put(
          -120 + (i % 4) * 80,
          -44 + Math.floor(i / 4) * 84,
          disc(0, 0, 25, peach[100]) + sign(n, 28) + rect(-18, 32, 36, 5, 2.5, grey[200]),
        ),
      )
      .join(''),
  tabs: () =>
    rect(-165, -34, 330, 68, 18, '#fff') +
    ['home', 'wallet', 'grid', 'gift', 'gear']
      .map((n, i) => put((i - 2) * 62, 0, sign(n, 28, i === 2 ? orange : grey[400])))
      .join('') +
    ring(0, 0, 33, yellow, 3),
  bell: () =>
    rect(-165, -36, 330, 72, 18, '#fff') +
    put(-132, 0, k.mark(18)) +
    rect(-100, -12, 90, 8, 4, grey[200]) +
    rect(-100, 4, 130, 8, 4, grey[300]) +
    put(78, 0, sign('headset', 28, grey[500])) +
    put(128, 0, sign('bell', 30)) +
    disc(138, -11, 6, 'red') +
    ring(128, 0, 30, yellow, 3),
};
const guideTexts = [
  [
    'balance',
    ['Số dư của Quý khách', 'Chạm vào con mắt để hiện', 'hoặc ẩn số dư tài khoản'],
    ['Your balance', 'Tap the eye to show', 'or hide your balance'],
    ['Số dư tài khoản', 'Account balance'],
  ],
  [
    'menu',
    ['Dịch vụ hay dùng', 'Chuyển tiền, thanh toán, tiết kiệm:', 'tất cả chỉ cách một chạm'],
    ['Everyday services', 'Transfers, bills and savings', 'are one tap away'],
  ],
  [
    'tabs',
    ['Tất cả dịch vụ', 'Mọi dịch vụ dành cho Quý khách', 'đều có trong mục Dịch vụ'],
    ['All services', 'Everything that we do for you', 'is listed under Services'],
  ],
  [
    'bell',
    ['Thông báo và hỗ trợ', 'Biến động số dư và trợ giúp', 'luôn ở góc trên màn hình'],
    ['Notifications and help', 'Balance changes and support', 'are always at the top'],
  ],
].map(([thing, vi, en, label]) => [vi, en].map(([title, ...text], i) => guide(guides[thing](label?.[i]), title, text)));

// Phones at work

const nfc = (side) =>
  put(0, 0, k.idCard(), 0.9, -8) +
  put(side, -20, k.phone(disc(0, 0, 15, peach[100]) + put(-10, 0, k.waves(orange, 3), 0.6)), 0.95, side > 0 ? 12 : -12);
/** Switching NFC on: the settings, the switch among its neighbours, and the card at the phone. */
const switchRow = (y, on) =>
  rect(-19, y - 6, 38, 13, 3, on ? peach[100] : grey[50]) +
  rect(-15, y - 1, on ? 0 : 12, 2.6, 1.3, grey[300]) +
  (on ? words(-15, y + 3, 'NFC', 7, ink, { anchor: 'start' }) : '') +
  rect(4, y - 3.5, 12, 7.5, 3.75, on ? green : grey[200]) +
  disc(on ? 12.2 : 7.8, y + 0.25, 2.8, '#fff');
const nfcGuide = (n, frame) =>
  scene(
    300,
    200,
    k.shadow(0, 66, 40),
    [
      put(0, 2, k.phone(disc(0, 2, 17, peach[100]) + put(0, 2, sign('gear', 22)), frame), 1.1),
      put(0, 2, k.phone([-26, -8, 10, 28].map((y, i) => switchRow(y, i === 1)).join(''), frame), 1.1),
      put(-18, 10, k.idCard(), 0.95, -8) +
        put(26, -2, k.phone(disc(0, 0, 15, peach[100]) + put(-10, 0, k.waves(orange, 3), 0.6), frame), 1, 10),
    ][n],
    put(82, -48, disc(0, 0, 13, 'orange') + words(0, 5, n + 1, 14, '#fff')),
  );
const payPhone = (card) =>
  k.phone(put(0, -10, k.bankCard(card), 0.44) + put(0, 24, disc(0, 0, 11, green) + sign('check', 13, '#fff', 3)));
const payPage = (card) => [
  put(-6, 0, k.phone(put(0, 0, k.bankCard(card), 0.45)), 1.15, -6),
  put(38, -6, k.waves(orange, 5), 1.1),
  put(-54, 36, k.bankCard(card), 0.62, -14),
];
const holdPay = (card) =>
  scene(162, 187, k.onPatch(put(-6, -5, k.holding(payPhone(card)), 0.95)), put(46, -42, k.waves(orange, 5), 0.7));
const overlay = (name) => picture(24, 24, sign(name, 22, '#fff', 1.8));

const page = (height, body) =>
  picture(375, height, rect(0, 0, 375, height, 0, '#FFF8F4') + body, { at: [0, 0, 375, height], size: 2 });

const light = '#FED776';
const yinYang = (r) =>
  disc(0, 0, r, light) +
  shape(
    `M0 ${-r}a${r} ${r} 0 0 1 0 ${2 * r}a${r / 2} ${r / 2} 0 0 1 0 ${-r}a${r / 2} ${r / 2} 0 0 0 0 ${-r}Z`,
    '#7A1220',
  ) +
  disc(0, -r / 2, r / 7, '#7A1220') +
  disc(0, r / 2, r / 7, light);
const mystic = (fill, thing) =>
  picture(
    350,
    92,
    rect(0, 0, 350, 92, 8, fill) +
      [70, 54].map((r) => ring(288, 46, r, light, 1.3, 'opacity=".4"')).join('') +
      put(288, 46, thing) +
      k.sparkle(40, 24, 6, light) +
      k.sparkle(200, 70, 5, light) +
      k.sparkle(150, 22, 4, light),
    { at: [0, 0, 350, 92] },
  );
/** Without digits: whoever chooses an account would take them for its number. */
const numberCard = (fill, icon) =>
  picture(
    350,
    180,
    rect(0, 0, 350, 180, 0, fill) +
      fade(disc(300, 30, 120, '#fff') + disc(40, 170, 90, '#fff'), 0.12) +
      put(175, 90, disc(0, 0, 50, '#fff', 'opacity=".18"') + sign(icon, 62, '#fff', 1.4)) +
      k.sparkle(60, 50, 10, '#FFE9B8') +
      k.sparkle(290, 130, 12, '#FFE9B8') +
      k.sparkle(280, 44, 7, '#fff'),
    { at: [0, 0, 350, 180] },
  );
const lotusCard = (title, text) =>
  picture(
    350,
    92,
    rect(0, 0, 350, 92, 14, '#0F5E8C') +
      disc(310, 20, 80, '#fff', 'opacity=".1"') +
      put(292, 46, k.plane('yellow'), 0.62) +
      words(20, 42, title, 17, '#fff', { anchor: 'start' }) +
      words(20, 64, text, 12.5, '#D6ECF7', { anchor: 'start', weight: 400 }),
    { at: [0, 0, 350, 92] },
  );
const medal = (n, fill) =>
  picture(
    48,
    48,
    shape('M-13 2-18 23-8 19-2 23 0 6ZM13 2 18 23 8 19 2 23 0 6Z', 'red') +
      disc(0, -5, 17, fill) +
      ring(0, -5, 13, '#fff', 1.3, 'opacity=".8"') +
      words(0, 1.5, n, 18, n === 2 ? ink : '#fff', { weight: 800 }),
  );
const success = picture(59, 59, k.haloed('green', green, 'check'));
const failed = picture(59, 59, k.haloed('red', '#F04438', 'close'));
const timer = picture(
  59,
  59,
  disc(0, 0, 29.5, orange, 'opacity=".14"') + disc(0, 0, 24.5, orange, 'opacity=".18"') + clockFace(18),
);
const status = (mark) => scene(109, 83, put(-6, 0, k.idCard(), 1.15, -4), put(46, 34, mark, 1.1));

export const pictures = {
  // The bank and those it works with
  logo,
  icn_logo_qzb: 'logo',
  qr_logo_qzb: 'logo',
  icn_logoBank: picture(55, 55, k.mark(25)),
  avatar: picture(80, 80, disc(0, 0, 40, peach[100]) + k.inside(0, 0, 40, put(0, 8, k.person(), 0.9))),
  ico_zalo: plain(46, 16, 'Zalo', '#0068FF', 17),
  vietqr: picture(
    92,
    28,
    put(-34, 0, k.qrCode('#D4261D'), 0.34) +
      words(-19, 6, 'VietQR', 17, ink, { anchor: 'start', weight: 800, family: 'Nunito' }),
  ),
  napas_247: picture(
    92,
    28,
    words(-44, 6, 'napas', 18, '#1B5CAB', { anchor: 'start', weight: 800, family: 'Nunito' }) +
      rect(10, -10, 34, 20, 6, teal) +
      words(27, 4.6, '24/7', 12.5, '#fff', { weight: 800 }),
  ),
  napas_qr: picture(
    92,
    28,
    words(-44, 6, 'napas', 18, '#1B5CAB', { anchor: 'start', weight: 800, family: 'Nunito' }) +
      put(28, 0, k.qrCode('#1B5CAB'), 0.34),
  ),
  vietqrcash: picture(
    112,
    28,
    words(-54, 6, 'VietQR', 17, '#D4261D', { anchor: 'start', weight: 800, family: 'Nunito' }) +
      words(5, 6, 'Cash', 17, '#1B5CAB', { anchor: 'start', weight: 800, family: 'Nunito' }),
  ),
  vnpay: plain(92, 28, 'VNPAY-QR', '#005BAA', 16),
  lotusmiles: picture(
    32,
    32,
    disc(0, 0, 16, '#0F5E8C') +
      [-50, -25, 0, 25, 50]
        .map((a) => put(0, 8, shape('M0 0C-6-7-5-14 0-19 5-14 6-7 0 0Z', yellow, 'opacity=".9"'), 0.9, a))
        .join(''),
  ),
  vn: flag(rect(-16.5, -11, 33, 22, 0, '#DA251D') + shape(star(6.6), '#FFDE00')),
  uk: flag(
    rect(-16.5, -11, 33, 22, 0, '#1F3B84') +
      line('M-17-11.3 17 11.3M17-11.3-17 11.3', '#fff', 4.6) +
      line('M-17-11.3 17 11.3M17-11.3-17 11.3', '#CF142B', 1.7) +
      rect(-16.5, -3.7, 33, 7.4, 0, '#fff') +
      rect(-3.7, -11, 7.4, 22, 0, '#fff') +
      rect(-16.5, -2.2, 33, 4.4, 0, '#CF142B') +
      rect(-2.2, -11, 4.4, 22, 0, '#CF142B'),
  ),

  // Results and states
  success,
  failed,
  timer,
  success_orange: picture(64, 64, k.haloed('gold', gold, 'check')),
  warning: picture(59, 59, k.haloed('yellow', yellow, 'warning')),
  imageSuccess2345: status(disc(0, 0, 19, '#fff') + k.badge('green', 'check', 16, 3)),
  imageFailed2345: status(disc(0, 0, 19, '#fff') + k.badge('red', 'close', 16, 3)),
  imageWaiting2345: status(disc(0, 0, 19, '#fff') + clockFace(14.5)),
  bg_result: picture(
    414,
    700,
    rect(0, 0, 414, 700, 0, '#fff') +
      shape('M0 0h414v150C330 230 260 90 150 150 90 182 40 176 0 150Z', peach[50]) +
      shape('M0 0h414v84C340 150 250 40 150 88 90 116 40 112 0 90Z', peach[100], 'opacity=".55"') +
      disc(372, 640, 120, peach[50]) +
      disc(20, 560, 60, peach[50]),
    { at: [0, 0, 414, 700], size: 2 },
  ),
  loading: picture(70, 70, ring(0, 0, 28, peach[200], 6) + line('M0-28A28 28 0 0 1 28 0', orange, 6)),
  welcome: scene(
    600,
    430,
    k.shadow(0, 60, 70),
    put(-34, -6, k.phone(k.app), 1.05, -7),
    put(34, 18, k.bankCard(), 0.86, 8),
    put(62, -40, k.coin(13)),
    put(-74, 28, k.coin(10)),
    put(6, -60, k.coin(8)),
  ),
  img_list_empty_pref: scene(128, 128, k.shadow(0, 58, 42), put(0, 0, emptyBox, 1.05)),
  iconEmpty: picture(43, 49, k.redPacket(), { at: [-36, -41, 72, 82] }),
  icEmptyQuilla: scene(
    188,
    138,
    k.shadow(0, 56, 50),
    put(
      0,
      8,
      rect(-44, -30, 88, 52, 8, 'white', `stroke="${grey[200]}" stroke-width="1.5"`) +
        [-30, -10, 10, 30].map((x) => words(x, 4, '?', 20, grey[300])).join(''),
    ),
    put(46, 22, k.magnifier(), 0.62),
  ),
  saving_empty: scene(188, 138, k.shadow(0, 52, 50), put(0, 6, k.piggy(), 1.05), put(0, -50, k.coin(11))),
  list_not_found: scene(
    188,
    138,
    k.shadow(0, 52, 48),
    put(0, -2, k.magnifier(), 1.25),
    put(-2, -4, sign('close', 26, orange, 2)),
  ),

  // Marks, ticks and arrows
  icn_select_radio: tick(),
  icn_unSelect: picture(24, 24, ring(0, 0, 9.3, grey[300], 1.6)),
  icnSelectItem: 'icn_select_radio',
  icnUnSelectItem: 'icn_unSelect',
  icnUnSelectAllItem: picture(24, 24, disc(0, 0, 10, grey[300]) + line('M-4 0h8', '#fff', 2.2)),
  checkbox: picture(24, 24, rect(-9.5, -9.5, 19, 19, 5, 'orange') + sign('check', 14, '#fff', 3)),
  checkbox_empty: picture(
    24,
    24,
    rect(-8.7, -8.7, 17.4, 17.4, 4.5, '#fff', `stroke="${grey[300]}" stroke-width="1.6"`),
  ),
  check: icon('check'),
  icn_agree: 'icn_select_radio',
  icCardTick: 'icn_select_radio',
  arrow: icon('arrowRight', grey[400]),
  arrowRight: 'arrow',
  icnRightSetting: 'arrow',
  arrow_down: icon('arrowDown', '#fff'),
  dropdown: icon('arrowDown', orange),
  icn_select_arrow: 'arrow',
  icn_back_left: icon('arrowLeft'),
  arrow_right_orange: icon('arrowRight', gold),
  iconDownOrange: 'dropdown',
  iconUpOrange: icon('arrowUp'),
  icArrowDownQuilla: picture(24, 24, line('M0-8V8M-5.5 2.5 0 8l5.5-5.5', orange, 1.8)),
  icArrowUpQuilla: picture(24, 24, line('M0 8V-8M-5.5-2.5 0-8l5.5 5.5', orange, 1.8)),
  icDownQuilla: 'dropdown',
  icn_select_box: 'dropdown',
  icn_expand: 'iconUpOrange',
  icnSmsDown: 'dropdown',

  // Small signs
  search: icon('search', grey[500]),
  icSearch: icon('search'),
  icSearchQuilla: 'icSearch',
  more: icon('more', grey[500]),
  marker: picture(
    32,
    32,
    put(
      0,
      1.6,
      shape('M0 15C9 6 13-.5 13-5.5a13 13 0 0 0-26 0C-13-.5-9 6 0 15Z', 'orange') + disc(0, -5.5, 5, '#fff'),
      0.9,
    ),
  ),
  info_icon: icon('info'),
  icn_info: icon('info', grey[400]),
  questionIcon: icon('question'),
  download: icon('download'),
  icSaveQuilla: 'download',
  icShareQuilla: icon('share'),
  copy: icon('copy'),
  plus: icon('plusCircle'),
  edit: icon('edit'),
  remove: icon('trash', '#F04438'),
  filter: icon('filter', grey[500]),
  sort: icon('sort', grey[500]),
  FilterIcon: 'filter',
  CalendarHistory: icon('calendar'),
  SourcePoint: icon('moneyBag'),
  TransType: icon('swap'),
  ic_close_blue: icon('close', blue),
  ic_phone: icon('handset'),
  icCallCenter: spot('headset'),
  icnDetailFee: icon('bill'),
  ic_not_enough_point: icon('warning', '#F04438', 20),
  eye_on_orange: icon('eye', gold),
  eye_off_orange: icon('eyeOff', gold),
  icnVerify2345: icon('shieldCheck', '#fff', 16, 2.2),
  icnStatus2345: icon('warning', '#fff', 16, 2.2),
  iconStep1: step(1),
  iconStep2: step(2),
  iconStep3: step(3),
  hot: tag('HOT', 'red'),
  icHotTag: 'hot',
  markIcon: tag('NEW', 'orange'),
  ribbon: picture(46, 46, shape('M-23-23H7L23-7V23Z', 'orange') + k.sparkle(7, -7, 7, '#fff')),
  ribbon_white: picture(46, 46, shape('M-23-23H7L23-7V23Z', '#fff') + k.sparkle(7, -7, 7, orange)),

  // Emblems of services
  apple_pay_home: picture(
    52,
    52,
    rect(-26, -26, 52, 52, 14, grey[50]) + put(-6, 0, k.phone(), 0.36) + put(4, 0, k.waves(ink, 4), 0.55),
  ),
  ico_Halden: picture(
    34,
    34,
    disc(0, 0, 17, 'night') + shape('M-9 6-11-5l6 4L0-8l5 7 6-4L9 6Z', 'gold') + rect(-9, 7.5, 18, 2.4, 1.2, gold),
  ),
  QZBRewardIcon: picture(34, 34, disc(0, 0, 17, peach[100]) + put(0, 0, k.present(), 0.3)),
  GiftLoyaltyIcon: icon('gift'),
  KernoIcon: picture(
    24,
    24,
    disc(0, 0, 11, 'orange') +
      ring(0, 0, 8.2, '#fff', 1, 'opacity=".6"') +
      line('M-2.7-4.5v9M3.2-4.5-2.5.3 3.2 4.5', '#fff', 2),
  ),
  ic_kerno: 'KernoIcon',
  pointIcon: 'KernoIcon',
  // They stand among the icons of the app's own services.
  service_default: icon('grid', orange, 36),
  service_flight: icon('plane', orange, 36),
  service_lottery: icon('ticket', orange, 36),
  service_toll: icon('car', orange, 36),
  service_style_account: icon('tag', orange, 36),
  service_cash: icon('cash', orange, 36),
  service_bond: icon('invest', orange, 36),
  service_partner_bank: icon('bank', orange, 36),
  service_invite: icon('personAdd', orange, 36),
  service_event: icon('luckyMoney', orange, 36),
  service_support: icon('headset', orange, 36),
  service_share: icon('share', orange, 36),
  icnEv: icon('ticket', orange, 36),
  certificate: spot('rosette', { size: 36 }),
  target_branch: spot('bank', { size: 36 }),
  target_home: spot('home', { size: 36 }),
  new_app: picture(
    64,
    64,
    rect(-26, -26, 52, 52, 15, 'orange') + put(0, -2, k.mark(17)) + put(19, 19, k.badge('green', 'arrowUp', 11, 3)),
  ),

  // First steps in the app
  force_new_app: poster('', ''),
  force_new_app2: scene(
    400,
    400,
    k.shadow(0, 84, 46),
    put(0, 8, k.phone(put(0, 4, k.mark(15))), 1.35),
    put(46, -52, k.badge('green', 'arrowUp', 20, 3)),
    put(-66, -10, k.coin(10)),
  ),
  intro1: poster(
    put(-18, 0, k.phone(k.app), 1.05, -6) +
      put(34, 26, k.bankCard(), 0.72, 10) +
      put(48, -34, k.coin(11)) +
      put(-56, 38, k.coin(8)),
  ),
  intro2: poster(
    k.shadow(0, 46, 42) +
      put(0, 6, k.piggy(), 1.1) +
      put(-4, -42, k.coin(12)) +
      put(-48, -30, k.coin(8)) +
      put(58, 39, k.coins(5), 0.8),
  ),
  intro3: poster(
    put(-14, 0, k.phone(put(0, 4, disc(0, 0, 16, peach[100]) + sign('fingerprint', 24))), 1.05, -5) +
      put(34, 22, k.shieldThing(), 0.72),
  ),
  intro: scene(
    110,
    110,
    k.shadow(0, 58, 40),
    put(0, 0, k.paper(3, put(16, 26, disc(0, 0, 15, 'yellow') + sign('star', 18, '#fff', 2))), 1.05),
  ),
  imageWelcome1: scene(
    340,
    290,
    k.onPatch(put(-24, -5, k.holding(k.phone(k.app)), 0.95)),
    put(44, 18, k.bankCard(), 0.7, 9),
    put(54, -42, k.coin(11)),
  ),
  imageWelcome2: scene(
    340,
    290,
    k.shadow(0, 62, 70),
    [24, 40, 60, 84].map((h, i) => rect(-62 + i * 25, 58 - h, 17, h, 5, i === 3 ? 'orange' : peach[300])).join(''),
    line('M-60 16-32 0-8-14 24-42', orange, 4),
    put(50, 34, k.piggy(), 0.6),
    put(50, -4, k.coin(8)),
  ),
  imageWelcome3: scene(
    340,
    290,
    k.shadow(0, 66, 50),
    put(
      -20,
      0,
      k.phone(put(0, 2, disc(0, 0, 17, peach[100]) + sign('face', 25)) + rect(-14, 26, 28, 8, 4, 'orange')),
      1.1,
      -5,
    ),
    put(40, 12, k.idCard(), 0.66, 8),
    put(66, -34, k.badge('green', 'check', 13, 3)),
  ),
  image_home_new: picture(
    414,
    420,
    `<defs><linearGradient id="h" x2="0" y2="1"><stop stop-color="#FFD3BA"/><stop offset=".6" stop-color="#FFEBDF"/><stop offset="1" stop-color="#F8F3F0"/></linearGradient></defs>` +
      rect(0, 0, 414, 420, 0, 'url(#h)') +
      fade(disc(366, 40, 130, '#fff') + disc(366, 40, 90, '#fff') + disc(40, 190, 90, '#fff'), 0.28) +
      fade(line('M-10 150C90 90 170 210 424 90', '#fff', 2) + line('M-10 176C90 116 170 236 424 116', '#fff', 2), 0.7),
    { at: [0, 0, 414, 420], size: 2 },
  ),
  default_banner_1: picture(
    350,
    140,
    rect(0, 0, 350, 140, 16, 'orange') +
      disc(300, 20, 110, '#fff', 'opacity=".12"') +
      disc(322, 130, 70, '#fff', 'opacity=".12"') +
      put(284, 76, k.phone(k.app), 1, 8) +
      put(326, 34, k.coin(11)) +
      put(236, 112, k.coin(8)) +
      put(42, 42, k.mark(16, '#ffffff40')),
    { at: [0, 0, 350, 140] },
  ),
  icn_guideline_1: guideTexts[0][0],
  icn_guideline_2: guideTexts[1][0],
  icn_guideline_3: guideTexts[2][0],
  icn_guideline_4: guideTexts[3][0],
  icn_guideline_en_1: guideTexts[0][1],
  icn_guideline_en_2: guideTexts[1][1],
  icn_guideline_en_3: guideTexts[2][1],
  icn_guideline_en_4: guideTexts[3][1],

  // Who the customer is
  icSoftOTP: scene(
    96,
    96,
    k.shadow(0, 62, 34),
    put(
      -6,
      0,
      k.phone([0, 1, 2].map((i) => disc(-12 + i * 12, 4, 4, orange)).join('') + rect(-15, 18, 30, 5, 2.5, grey[200])),
      1.1,
    ),
    put(36, 26, k.shieldThing(), 0.6),
  ),
  icPhoneWarning: scene(
    110,
    100,
    put(-4, 0, k.phone(put(0, 2, sign('idCard', 28))), 1.1),
    put(32, 30, k.badge('yellow', 'warning', 17, 2.4)),
  ),
  icPhoneSuccess: scene(
    110,
    100,
    put(-4, 0, k.phone(put(0, 2, sign('idCard', 28))), 1.1),
    put(32, 30, k.badge('green', 'check', 17, 3)),
  ),
  ekyc_identifier: scene(150, 110, put(-2, 4, k.idCard(), 1.3, -3), put(58, 34, k.badge('orange', 'camera', 17, 1.9))),
  ekyc_face: scene(
    150,
    110,
    k.inside(0, 2, 48, disc(0, 2, 50, '#fff') + put(0, 12, k.person())),
    ring(0, 2, 52, orange, 4, 'stroke-dasharray="56 26"'),
  ),
  ekyc_open_new_acc: scene(
    276,
    276,
    k.shadow(0, 84, 46),
    put(
      -8,
      6,
      k.phone(put(0, -6, disc(0, 0, 16, peach[100]) + sign('personAdd', 23)) + rect(-15, 22, 30, 9, 4.5, 'orange')),
      1.4,
    ),
    put(56, 24, k.idCard(), 0.7, 8),
    put(58, -44, k.coin(11)),
  ),
  confirm_st1: scene(
    150,
    150,
    k.shadow(0, 70, 36),
    put(
      0,
      0,
      k.phone(put(0, 0, disc(0, 0, 17, peach[100]) + sign('face', 25)) + rect(-14, 26, 28, 7, 3.5, 'orange')),
      1.25,
    ),
    put(44, 34, k.badge('green', 'check', 15, 3)),
  ),
  confirm_st2: scene(110, 100, put(0, 0, k.shieldThing('orange', 'fingerprint'), 1.35)),
  icn_popup_cccd_expire: scene(
    340,
    190,
    put(-10, 4, k.idCard(), 1.35, -4),
    put(60, 36, k.badge('yellow', 'warning', 20, 2.4)),
    put(66, -34, k.calendar(), 0.42, 8),
  ),
  faceAuthen: 'ekyc_face',
  update_phone: scene(220, 170, k.shadow(0, 66, 44), nfc(30)),
  nfc: scene(220, 150, nfc(32)),
  nfc_missing: scene(
    220,
    150,
    put(-6, 0, k.phone(put(-10, 2, k.waves(grey[300], 4), 0.7)), 1.1),
    put(34, 32, k.badge('red', 'close', 17, 3)),
  ),
  imageGuideIos1: nfcGuide(0, 'ink'),
  imageGuideIos2: nfcGuide(1, 'ink'),
  imageGuideIos3: nfcGuide(2, 'ink'),
  imageGuideAndroid1: nfcGuide(0, 'teal'),
  imageGuideAndroid2: nfcGuide(1, 'teal'),
  imageGuideAndroid3: nfcGuide(2, 'teal'),
  bgCollectInfo: 'icn_popup_cccd_expire',

  // Moving money
  transfer_split: scene(
    200,
    200,
    put(-58, 0, k.coin(26)),
    line('M-24 0h20M-4 0C10 0 8-40 26-40M-4 0H26M-4 0C10 0 8 40 26 40', orange, 4),
    put(52, -40, k.coin(15)),
    put(52, 0, k.coin(15)),
    put(52, 40, k.coin(15)),
  ),
  cashByQR: scene(
    310,
    200,
    k.shadow(0, 68, 76),
    put(
      -46,
      0,
      rect(-36, -62, 72, 124, 8, 'grey') +
        rect(-27, -52, 54, 44, 5, ink) +
        put(0, -30, k.qrCode('#fff'), 0.5) +
        rect(-22, 4, 44, 7, 3.5, ink) +
        rect(-17, 8, 34, 26, 2, 'green') +
        disc(0, 21, 6, '#fff', 'opacity=".6"') +
        rect(-27, 44, 54, 8, 4, orange),
    ),
    put(36, 8, k.phone(put(0, 2, k.qrCode(), 0.55) + rect(-15, 28, 30, 7, 3.5, 'orange')), 1, 8),
  ),
  cardTransferQR: picture(68, 43, k.bankCard('blue'), { at: [-46, -29, 92, 58] }),
  image_debit_napas_virtual: cards.virtualDebit,
  bg_ekyc_limit: picture(
    382,
    246,
    rect(0, 0, 382, 246, 18, 'orange') +
      disc(330, 30, 130, '#fff', 'opacity=".12"') +
      disc(30, 240, 90, '#fff', 'opacity=".1"') +
      put(288, 140, k.phone(put(0, 2, sign('limit', 30)) + rect(-14, 24, 28, 7, 3.5, 'orange')), 1.3, 8) +
      put(80, 128, k.wallet('white'), 1.05) +
      put(160, 70, k.coin(17)) +
      put(186, 168, k.coin(13)),
    { at: [0, 0, 382, 246], size: 2 },
  ),
  tag_bg: picture(
    120,
    28,
    shape('M-52-13H54a5 5 0 0 1 5 5V8a5 5 0 0 1-5 5H-52L-59 0Z', peach[100], `stroke="${orange}" stroke-width="1.2"`) +
      disc(-50, 0, 2, orange),
  ),
  leftBorder: picture(
    10,
    110,
    shape(`M0 0${Array.from({ length: 11 }, () => 'v2a3 3 0 0 1 0 6v2').join('')}H10V0Z`, 'orange'),
    { at: [0, 0, 10, 110] },
  ),
  leftBorderUsed: picture(
    10,
    110,
    shape(`M0 0${Array.from({ length: 11 }, () => 'v2a3 3 0 0 1 0 6v2').join('')}H10V0Z`, grey[300]),
    { at: [0, 0, 10, 110] },
  ),
  ziczac: picture(7, 28, line('M7 1H2L5 4.7 2 8.3 5 12 2 15.7 5 19.3 2 23 5 27H7', '#1A75D9', 1.5), {
    at: [0, 0, 7, 28],
  }),
  ttr_intro_1: page(
    430,
    put(
      187.5,
      190,
      k.patch() +
        put(-40, 4, disc(0, 0, 42, 'teal') + sign('globe', 78, '#fff', 1)) +
        put(44, -18, k.plane(), 0.75) +
        put(50, 40, k.coin(13)),
      1.7,
    ),
  ),
  ttr_intro_2: page(
    481,
    put(
      187.5,
      240,
      k.patch() +
        put(-40, 2, k.paper(5), 1.05, -8) +
        put(34, 6, k.phone(put(0, 0, sign('camera', 30))), 1.05, 6) +
        put(64, 44, k.badge('green', 'check', 15)),
      1.7,
    ),
  ),
  ttr_intro_3: page(
    483,
    put(
      187.5,
      240,
      k.patch() +
        put(-16, 0, k.calendar(), 1.15, -4) +
        put(46, 32, k.badge('orange', 'clock', 24)) +
        put(56, -44, k.coin(12)),
      1.7,
    ),
  ),

  // Cards and wallets
  image_pos: scene(
    220,
    160,
    put(
      -22,
      4,
      rect(-30, -46, 60, 92, 10, 'ink') +
        rect(-22, -38, 44, 26, 4, '#D8F3E6') +
        [0, 1, 2, 3, 4, 5, 6, 7, 8]
          .map((i) => rect(-19 + (i % 3) * 14, -4 + Math.floor(i / 3) * 12, 10, 8, 2.5, i === 8 ? green : grey[400]))
          .join(''),
    ),
    put(40, 34, k.bankCard(), 0.72, -90),
  ),
  image_contactless: scene(220, 160, put(-40, 10, k.bankCard(), 0.9, -12), put(30, -6, k.waves(orange, 5), 1.2)),
  concourse: spot('plane'),
  foreignCurrencyChange: spot('exchange'),
  morePrivilege: spot('star'),
  cardFail: scene(
    188,
    138,
    put(0, 2, k.bankCard('grey', grey[400]), 1.2, -5),
    put(48, 34, k.badge('red', 'close', 17, 3)),
  ),
  icNoCard: scene(60, 60, put(0, 0, k.redPacket(), 1.15)),
  ic_card_credit_1: spot('cash', { size: 32 }),
  ic_card_credit_2: spot('cardCheck', { size: 32 }),
  ic_card_credit_3: spot('gift', { size: 32 }),
  applePay: payWord('Apple Pay'),
  applePayPay1: 'applePay',
  applePayPay2: picture(49, 32, rect(-23, -15, 46, 30, 6, ink) + put(-6, 0, k.waves('#fff', 4.5), 0.5)),
  applePayImg: picture(104, 40, rect(-51, -19, 102, 38, 19, ink) + words(0, 5.5, 'Apple Pay', 16, '#fff')),
  applePayCardLocked: overlay('lock'),
  applePayCardCallIssuer: overlay('handset'),
  applePayWatchDevice: picture(
    24,
    24,
    rect(-4, -11, 8, 22, 2, grey[300]) + rect(-6.5, -7, 13, 14, 4, ink) + line('M0-3V0l2.2 1.3', '#fff', 1.4),
  ),
  applePayPhoneDevice: icon('mobile', ink),
  applePayIntroBanner: scene(258, 231, ...payPage('orange')),
  applePayIntroBannerVisa: scene(258, 231, ...payPage('blue')),
  handTakeIphone: holdPay('orange'),
  handTakeIphoneVisa: holdPay('blue'),
  instruction: scene(100, 100, put(-8, 0, payPhone('orange'), 1.3, -6), put(34, -8, k.waves(orange, 5))),
  instructionVisa: scene(100, 100, put(-8, 0, payPhone('blue'), 1.3, -6), put(34, -8, k.waves(orange, 5))),
  imgIphoneApplePay: scene(
    178,
    212,
    k.shadow(0, 92, 40),
    put(
      0,
      0,
      k.phone([0, 1, 2].map((i) => put(0, -22 + i * 17, k.bankCard(['orange', 'blue', 'teal'][i]), 0.42)).join('')),
      1.6,
    ),
  ),
  appleBtnIcon: 'apple_pay_home',
  walletIcon: icon('wallet', '#fff', 32),
  deleteCardIcon: icon('wallet', ink),
  discoverMore: icon('arrowRight', orange, 16, 2),
  bankCard1: icon('card'),
  doubleTap1: icon('wifi'),
  bankCardAdd1: icon('cardAdd'),
  requestNewCardSuccess: scene(
    186,
    164,
    k.shadow(0, 64, 54),
    put(0, 2, k.bankCard(), 1.15, -6),
    put(48, 34, k.badge('green', 'check', 18, 3)),
  ),
  icon_google_pay: picture(
    40,
    40,
    rect(-20, -20, 40, 40, 11, grey[50]) + put(-2, 0, k.bankCard('blue'), 0.3) + put(6, -6, k.waves(ink, 5), 0.3),
  ),
  img_intro_google_pay: scene(320, 250, ...payPage('blue')),
  image_list_card_add: scene(
    330,
    260,
    k.shadow(0, 66, 66),
    put(0, -22, k.bankCard('teal'), 1, -9),
    put(4, 0, k.bankCard('blue'), 1, -2),
    put(8, 24, k.bankCard(), 1, 6),
    put(62, 46, k.badge('green', 'add', 16, 3)),
  ),
  intruction_icon: 'instruction',
  payment_guide_banner: 'handTakeIphone',
  ic_gg_pay_detail: payWord('Google Pay'),
  img_request_new_card: scene(
    238,
    218,
    k.shadow(0, 76, 56),
    put(0, 8, k.bankCard(), 1.2, -6),
    put(52, -44, k.badge('orange', 'add', 18, 3)),
    put(-58, -38, k.coin(11)),
  ),

  // Saving and borrowing
  savePig: scene(110, 84, put(0, 6, k.piggy(), 1.25), put(0, -54, k.coin(13))),
  loan_house: scene(
    110,
    84,
    put(
      -4,
      4,
      shape('M-46 0 0-44 46 0Z', 'orange') +
        rect(-34, 0, 68, 44, 4, 'white', `stroke="${grey[200]}" stroke-width="1.5"`) +
        rect(-9, 14, 18, 30, 3, ink),
    ),
    put(52, 36, k.coin(16)),
  ),

  // Rewards
  loyalty_background: full(
    `<defs><linearGradient id="l" x2="0" y2="1"><stop stop-color="#FFE6D8"/><stop offset=".35" stop-color="#FFF6F0"/><stop offset="1" stop-color="#F7F8FA"/></linearGradient></defs>` +
      rect(0, 0, 414, 896, 0, 'url(#l)') +
      fade(disc(390, 60, 150, '#fff') + disc(20, 330, 110, '#fff') + disc(400, 640, 130, '#fff'), 0.45),
    1,
  ),
  rank_none_background: picture(
    414,
    260,
    rect(0, 0, 414, 260, 0, 'orange') +
      fade(disc(360, 20, 160, '#fff') + disc(330, 200, 90, '#fff') + disc(20, 230, 120, '#fff'), 0.1) +
      k.sparkle(70, 70, 9, '#fff') +
      k.sparkle(330, 120, 12, '#FFE2B0') +
      k.sparkle(220, 50, 6, '#fff'),
    { at: [0, 0, 414, 260], size: 2 },
  ),
  hot_deal: picture(
    24,
    24,
    shape(
      'M1-11C3-6 9-3 9 3.5A9 8.5 0 0 1-9 3.5C-9-.5-6.500-2.500-5.500-5.500-4.500-3.500-3.500-2.500-2.500-2.500-1.500-5.500-.5-8 1-11Z',
      'orange',
    ) +
      shape(
        'M.5-2.500C2 .5 4.800 1.800 4.800 5.500A4.800 5 0 0 1-4.800 5.500C-4.800 2.500-1.500 1 .5-2.500Z',
        'yellow',
      ),
  ),
  loyalty_mechanism: spot('coin', { size: 32 }),
  priority: spot('rosette', { size: 32 }),
  voucher_default: picture(
    200,
    112,
    rect(0, 0, 200, 112, 0, 'soft') +
      put(
        100,
        56,
        put(
          0,
          0,
          ticket(-52, -28, 104, 56, 'orange') +
            line('M14-22V22', '#fff', 2, 'stroke-dasharray="1 6"') +
            words(-18, 11, '%', 32, '#fff'),
        ),
        1,
        -7,
      ),
    { at: [0, 0, 200, 112] },
  ),
  voucher_empty: scene(
    188,
    138,
    k.shadow(0, 52, 56),
    put(
      0,
      0,
      ticket(-58, -32, 116, 64, 'white').replace('/>', ` stroke="${grey[200]}" stroke-width="2"/>`) +
        line('M18-24V24', grey[300], 2, 'stroke-dasharray="1 6"') +
        words(-18, 12, '%', 34, peach[300]),
      1,
      -6,
    ),
  ),
  explore_voucher: spot('tag', { size: 32 }),
  lotusCard_Vi: lotusCard('Đổi Kerno lấy dặm bay', 'Bay xa hơn cùng Lotusmiles'),
  lotusCard_En: lotusCard('Redeem Kerno for miles', 'Fly further with Lotusmiles'),
  lotus_background: full(
    `<defs><linearGradient id="s" x2="0" y2="1"><stop stop-color="#0F5E8C"/><stop offset=".5" stop-color="#2E9BC6"/><stop offset="1" stop-color="#E8F6FB"/></linearGradient></defs>` +
      rect(0, 0, 414, 896, 0, 'url(#s)') +
      put(318, 99, k.plane('white'), 0.7) +
      fade(
        // Above and below the page's cards.
        [
          [96, 104, 0.8],
          [70, 780, 1],
          [320, 840, 1.3],
        ]
          .map(([x, y, s]) =>
            put(
              x,
              y,
              disc(-24, 6, 18, '#fff') +
                disc(0, -4, 25, '#fff') +
                disc(26, 6, 18, '#fff') +
                rect(-42, 6, 84, 18, 9, '#fff'),
              s,
            ),
          )
          .join(''),
        0.35,
      ),
  ),
  btn_evoucherVN: picture(
    80,
    80,
    disc(0, 0, 38, 'orange', 'stroke="#fff" stroke-width="3"') +
      put(0, 0, ticket(-26, -16, 52, 32, '#fff') + words(0, 9, '%', 24, orange), 1, -8),
  ),
  discountIcon: picture(
    44,
    44,
    shape(
      star(0) &&
        `${Array.from({ length: 24 }, (_, i) => {
          const [a, r] = [(i * Math.PI) / 12, i % 2 ? 18 : 21];
          return `${i ? 'L' : 'M'}${(Math.cos(a) * r).toFixed(1)} ${(Math.sin(a) * r).toFixed(1)}`;
        }).join('')}Z`,
      'orange',
    ) + words(0, 8, '%', 22, '#fff'),
  ),
  dashIcon: picture(2, 76, line('M1 2V74', grey[300], 1.5, 'stroke-dasharray="4 5"'), { at: [0, 0, 2, 76] }),
  // Private banking
  icon_trust: icon('shieldCheck', gold),
  icon_coming_soon_orange: icon('clock', grey[400]),
  icon_infor_soon_orange: icon('question', gold),
  icon_unregister_soon_orange: icon('stop', gold),
  icon_hight_rate: icon('invest', gold),
  icon_loan: icon('loan', gold),
  // Words stand on it: no line, and its edges are soft.
  bg_wave: picture(
    382,
    120,
    fade(shape('M130 0C200 44 290 8 382 78V0Z', '#5B8FD0'), 0.22) +
      fade(shape('M230 0C280 30 330 12 382 44V0Z', '#5B8FD0'), 0.28),
    { at: [0, 0, 382, 120], size: 2 },
  ),

  // Beautiful account numbers
  icStyleAccount: picture(
    108,
    136,
    put(0, 6, k.phone(words(0, 4, '6868', 15, orange) + rect(-14, 14, 28, 5, 2.5, grey[200])), 1.05, -6) +
      put(30, 44, k.badge('yellow', 'star', 18, 2.2)) +
      k.sparkle(-40, -46, 8),
  ),
  icnRegisterVA: picture(
    90,
    60,
    rect(-45, -24, 100, 48, 24, 'orange') +
      put(-25, 0, disc(0, 0, 17, '#fff') + sign('mobile', 22)) +
      words(13, 6, '09xx', 16, '#fff'),
  ),
  introduce_phone_number: scene(
    280,
    200,
    k.shadow(0, 64, 44),
    put(-10, 0, k.phone(words(0, 6, '09xx', 15, orange) + rect(-14, 16, 28, 5, 2.5, grey[200])), 1.1, -5),
    put(42, 24, k.bankCard(), 0.62, 8),
  ),
  introduce_nickname: scene(
    280,
    200,
    put(
      0,
      -4,
      rect(-74, -24, 148, 48, 24, '#fff', `stroke="${peach[200]}" stroke-width="2"`) +
        put(-48, 0, disc(0, 0, 16, 'orange') + sign('person', 20, '#fff', 2)) +
        words(14, 8, '@QZB', 23, ink),
    ),
    put(60, 36, k.badge('yellow', 'star', 14, 2.2)),
  ),
  va_list: icon('list'),
  va_rename: icon('rename'),
  va_empty: 'icEmptyQuilla',
  bgQuilla: numberCard('orange', 'star'),
  default_quilla: keepsake(
    'url(#q)',
    `<defs><linearGradient id="q" x2="0" y2="1"><stop stop-color="#FF9A3C"/><stop offset="1" stop-color="#D4261D"/></linearGradient></defs>`,
  ),
  birthday_number: numberCard('pink', 'calendar'),
  lucky_account: numberCard('teal', 'wallet'),
  // Everybody sees these, whatever their own animal and sign.
  icHoroscope: mystic('festive', yinYang(30)),
  icZodiac: mystic('night', k.sparkle(0, 0, 24, light) + k.sparkle(24, -20, 8, light) + k.sparkle(-22, 20, 6, light)),
  // Digits of the customer's own stand over both halves.
  icNumerology: mystic('violet', ''),
  bg_fengshui: full(
    `<defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="#8E1620"/><stop offset=".6" stop-color="#6B0F1C"/><stop offset="1" stop-color="#3B0712"/></linearGradient></defs>` +
      rect(0, 0, 414, 896, 0, 'url(#g)') +
      [
        [0, 120],
        [414, 60],
        [60, 860],
        [207, 896],
        [354, 860],
        [414, 420],
      ]
        .map(([x, y]) => [96, 76, 56, 36].map((r) => ring(x, y, r, light, 1.5, 'opacity=".2"')).join(''))
        .join('') +
      k.sparkle(64, 580, 6, light) +
      k.sparkle(330, 220, 8, light) +
      k.sparkle(350, 640, 6, light),
  ),
  icon_fengshui: picture(96, 96, yinYang(40) + ring(0, 0, 46, light, 1.5, 'stroke-dasharray="8 5"')),
  luangiai: picture(
    382,
    230,
    rect(0, 0, 382, 230, 0, 'festive') +
      [1, 0.8, 0.6].map((s) => ring(191, 115, 170 * s, light, 1.5, 'opacity=".3"')).join('') +
      put(191, 115, yinYang(50)) +
      ['ti', 'dan', 'thin', 'ngo', 'dau', 'hoi']
        .map((n, i) => put([50, 60, 114, 268, 322, 332][i], [60, 172, 115, 115, 60, 172][i], face(n), 0.46))
        .join(''),
    { at: [0, 0, 382, 230], size: 2 },
  ),
  zodiac: picture(
    382,
    230,
    rect(0, 0, 382, 230, 0, 'night') +
      ring(191, 115, 86, light, 1.5) +
      ring(191, 115, 54, light, 1.2, 'opacity=".6"') +
      Object.keys(signs)
        .map((n, i) => {
          const a = (i * Math.PI) / 6;
          return put(191 + Math.cos(a) * 70, 115 + Math.sin(a) * 70, figure(n, 19, light, 1.8));
        })
        .join('') +
      put(
        191,
        115,
        disc(0, 0, 24, light) +
          Array.from({ length: 12 }, (_, i) => put(0, 0, line('M0-29V-36', light, 2.5), 1, i * 30)).join(''),
      ) +
      [
        [40, 50],
        [330, 40],
        [350, 180],
        [60, 190],
        [90, 110],
        [300, 130],
      ]
        .map(([x, y], i) => k.sparkle(x, y, 4 + (i % 3) * 2, light))
        .join(''),
    { at: [0, 0, 382, 230], size: 2 },
  ),
  zodiac_background: picture(
    382,
    110,
    rect(0, 0, 382, 110, 14, 'night') +
      [
        [250, 24],
        [290, 60],
        [330, 34],
        [360, 80],
        [210, 84],
        [170, 30],
        [60, 90],
        [120, 16],
      ]
        .map(([x, y], i) => k.sparkle(x, y, 3 + (i % 3) * 1.5, light))
        .join('') +
      line('M250 24 290 60 330 34 360 80', light, 1, 'opacity=".5"'),
    { at: [0, 0, 382, 110], size: 2 },
  ),
  zodiac_empty1: scene(
    188,
    138,
    put(0, 0, disc(0, 0, 46, 'night') + ring(0, 0, 36, '#E3C58D', 1.2) + sign('star', 40, '#E3C58D', 1.2)),
  ),
  zodiac_empty2: scene(188, 138, put(0, 0, disc(0, 0, 46, 'festive') + yinYang(32))),
  ...signs,
  ...signIcons,
  ...animals,

  // Lucky money
  bannerEvent: picture(
    414,
    418,
    `<defs><linearGradient id="e" x2="0" y2="1"><stop stop-color="#F0502A"/><stop offset="1" stop-color="#B4161B"/></linearGradient></defs>` +
      rect(0, 0, 414, 418, 0, 'url(#e)') +
      Array.from({ length: 12 }, (_, i) =>
        put(207, 215, shape('M0 0-34-500H34Z', '#fff', 'opacity=".06"'), 1, i * 30),
      ).join('') +
      put(130, 220, k.redPacket('orange'), 1.7, -14) +
      put(285, 215, k.redPacket('orange'), 1.7, 13) +
      put(207, 205, k.redPacket(), 2.2) +
      put(110, 330, k.coin(24)) +
      put(207, 344, k.coin(30)) +
      put(304, 332, k.coin(22)) +
      k.sparkle(60, 110, 12, light) +
      k.sparkle(350, 90, 10, light) +
      k.sparkle(207, 70, 9, light),
    { at: [0, 0, 414, 418], size: 2 },
  ),
  introDetailLucky: picture(40, 40, disc(0, 0, 19, '#fff', 'opacity=".92"') + sign('document', 22, '#D4261D')),
  icNotFoundLucky: 'icNoCard',
  icWinnerSlot1: medal(1, 'yellow'),
  icWinnerSlot2: medal(2, 'grey'),
  icWinnerSlot3: medal(3, 'gold'),
  icEventLuckyMoney2024: scene(
    170,
    128,
    k.shadow(0, 60, 50),
    put(-24, 4, k.redPacket(), 1, -10),
    put(22, 0, k.redPacket('orange'), 1, 9),
    put(0, 42, k.coin(14)),
    put(58, 42, k.coin(10)),
  ),
  megaGame: scene(
    170,
    128,
    k.shadow(0, 60, 50),
    put(-40, 20, k.present(), 0.85, -8),
    put(
      12,
      -2,
      k.phone(
        shape(
          'M-24-40.5a8.5 8.5 0 0 1 8.5-8.5h31A8.5 8.5 0 0 1 24-40.5V40.5A8.5 8.5 0 0 1 15.5 49h-31A8.5 8.5 0 0 1-24 40.5Z',
          'festive',
        ) +
          disc(0, -4, 17, 'yellow') +
          shape('M-5-13 10-4-5 5Z', '#D4261D') +
          rect(-14, 26, 28, 8, 4, '#fff', 'opacity=".9"'),
      ),
      1.05,
      8,
    ),
    put(56, 38, k.coin(14)),
    put(62, -30, k.coin(9)),
  ),
  imageGoldRegulations: picture(
    310,
    140,
    rect(0, 0, 310, 140, 14, '#FFF3D6') +
      put(
        92,
        74,
        rect(-54, -22, 108, 44, 6, 'yellow', 'stroke="#F59A12" stroke-width="2"') +
          words(0, 7, '9999', 20, '#B36A06', { weight: 800 }),
        1,
        -8,
      ) +
      put(214, 72, k.present(), 0.95) +
      put(152, 108, k.coin(15)) +
      k.sparkle(40, 30, 8) +
      k.sparkle(268, 30, 7),
    { at: [0, 0, 310, 140], size: 2 },
  ),
  bgCardDefaultGreen: festive('#0E8F6E', '#075846', '#F5D58A'),
  bgCardDefaultOrange: festive('#FF7A3D', '#D4261D', '#FFE2A0'),
  bgSuccessDefaultGreen: 'bgCardDefaultGreen',
  bgSuccessDefaultOrange: 'bgCardDefaultOrange',
  bgCodeLucky: picture(
    340,
    56,
    rect(0, 0, 340, 56, 16, 'yellow') +
      disc(310, 8, 44, '#fff', 'opacity=".22"') +
      k.sparkle(24, 18, 7, '#fff') +
      k.sparkle(316, 36, 8, '#fff'),
    { at: [0, 0, 340, 56], size: 2 },
  ),
  imageDefaultCard: picture(
    343,
    343,
    rect(0, 0, 343, 343, 20, 'festive') +
      [1, 0.75, 0.5].map((s) => ring(171, 171, 160 * s, '#FFE2A0', 2, 'opacity=".25"')).join('') +
      put(171, 171, k.redPacket('orange'), 2) +
      k.sparkle(70, 80, 14, '#FFE2A0') +
      k.sparkle(280, 250, 12, '#FFE2A0') +
      k.sparkle(270, 70, 9, '#FFE2A0'),
    { at: [0, 0, 343, 343], size: 2 },
  ),
  imageDefaultThumbnail: picture(
    80,
    80,
    rect(-40, -40, 80, 80, 10, 'festive') + put(0, 0, k.redPacket('orange'), 0.62) + k.sparkle(-26, -24, 5, '#FFE2A0'),
  ),
  imageDefaultDragonError: picture(142, 128, put(0, 8, face('thin'), 1.2)),
  icViewCard: icon('eye'),
  icLoadCardFail: spot('image', { size: 48, colour: grey[400], ground: grey[100] }),
  qr_decor_up: picture(46, 72, put(0, 0, k.redPacket(), 0.7, -10)),
  qr_decor_down: picture(
    58,
    87,
    put(2, -8, k.redPacket('orange'), 0.82, 12) + put(-14, 30, k.coin(11)) + put(12, 34, k.coin(8)),
  ),
};
