/** The bank's cards. The number and the name are printed by the app over the lower left, which stays calm. */
import { disc, fade, line, mark, paint, picture, put, rect, ring, shape, words } from './kit.mjs';

const chip = (x, y, s = 1) =>
  put(
    x,
    y,
    rect(-17, -13, 34, 26, 5, '#F4D58B') + line('M-17-4H-7V4H-17M17-4H7V4H17M-7-13V13M7-13V13', '#B98F3E', 1.2),
    s,
  );
const patterns = {
  arcs: (w, _h, c) => fade([0.9, 0.72, 0.54, 0.36].map((s) => ring(w, 0, w * s, c, 14)).join(''), 0.1),
  waves: (w, h, c) =>
    `<linearGradient id="w" gradientUnits="userSpaceOnUse" x1="${w * 0.2}" x2="${w * 0.6}"><stop stop-color="${c}" stop-opacity="0"/><stop offset="1" stop-color="${c}" stop-opacity=".32"/></linearGradient>` +
    [0, 8, 16, 24, 32]
      .map((d) =>
        line(
          `M${w * 0.2} ${h * 0.44 + d}C${w * 0.45} ${h * 0.24 + d} ${w * 0.65} ${h * 0.68 + d} ${w} ${h * 0.28 + d}`,
          'url(#w)',
          1.6,
        ),
      )
      .join(''),
  facets: (w, h, c) =>
    fade(
      shape(`M${w * 0.45} 0H${w}V${h}Z`, c) +
        shape(`M${w * 0.7} 0H${w}V${h * 0.6}Z`, c) +
        shape(`M0 ${h}H${w * 0.6}L0 ${h * 0.45}Z`, c),
      0.09,
    ),
  rings: (w, h, c) => fade(disc(w * 0.82, h * 0.3, h * 0.42, c) + disc(w * 0.62, h * 0.78, h * 0.34, c), 0.12),
  leaves: (w, h, c) =>
    fade(
      [0, 30, 60, 90, 120, 150]
        .map((a) => put(w * 0.86, h * 0.9, shape('M0 0C-26-46-22-96 0-138 22-96 26-46 0 0Z', c), h / 190, a - 75))
        .join(''),
      0.12,
    ),
};

/** A card as wide as a phone shows it, or upright. */
const card = ({
  colours,
  pattern = 'arcs',
  title = '',
  scheme = '',
  ink = '#fff',
  chipped = true,
  upright = false,
}) => {
  const [w, h] = upright ? [189, 300.7] : [300, 188.6];
  const stops = colours.map((c, i) => `<stop offset="${i / (colours.length - 1)}" stop-color="${c}"/>`).join('');
  const schemeMark = words(12, 6, scheme, 15, ink, { anchor: 'end', weight: 800, family: 'Nunito', spacing: 0.5 });
  const head =
    put(24, 25, mark(12, ink === '#fff' ? '#ffffff33' : ink)) +
    words(42, 31, 'QZB', 17, ink, { anchor: 'start', weight: 800, family: 'Nunito' });
  const body = upright
    ? head +
      (chipped ? chip(w / 2, 92, 1.05) : '') +
      words(w / 2, 140, title, 13, ink, { spacing: 2.5, weight: 600 }) +
      put(w - 28, h - 24, schemeMark)
    : head +
      words(w - 18, 30, title, 12, ink, { anchor: 'end', spacing: 1.4, weight: 600 }) +
      (chipped ? chip(35, 78) : '') +
      put(w - 30, h - 25, schemeMark);
  return picture(
    w,
    h,
    `<defs><linearGradient id="c" x1="0" y1="0" x2="1" y2="1">${stops}</linearGradient></defs><g clip-path="inset(0 round 12px)">${rect(0, 0, w, h, 12, 'url(#c)')}${patterns[pattern](w, h, paint(ink))}${body}</g>`,
    { at: [0, 0, w, h] },
  );
};

const pink = ['#FF8AB5', '#E0457F'];
const blue = ['#5DB2FF', '#1E6FD0'];
const yellow = ['#FFD15C', '#F59A12'];
const green = ['#4FD19A', '#0E9565'];
const orange = ['#FF9A3C', '#F0502A'];
const upright = (colours, chipped, pattern) =>
  card({ colours, upright: true, chipped, pattern, title: 'TAVRO', scheme: 'VISA' });

export const cards = {
  visaCredit: card({ colours: ['#FF8A3D', '#EF4029'], title: 'CREDIT', scheme: 'VISA' }),
  masterCredit: card({ colours: ['#4A5170', '#1F2335'], pattern: 'rings', title: 'CREDIT', scheme: 'mastercard' }),
  visaDebit: card({ colours: ['#3E8BEA', '#1B4FA8'], pattern: 'waves', title: 'DEBIT', scheme: 'VISA' }),
  masterDebit: card({ colours: ['#16B3C9', '#0A6F8E'], pattern: 'waves', title: 'DEBIT', scheme: 'mastercard' }),
  pexaroDebit: card({ colours: ['#7C6BF0', '#3F2FA8'], pattern: 'facets', title: 'PEXARO', scheme: 'mastercard' }),
  localDebit: card({ colours: ['#2FA7D8', '#1765AE'], pattern: 'arcs', title: 'DEBIT', scheme: 'napas' }),
  virtualDebit: card({
    colours: ['#5DB2FF', '#2257C4'],
    pattern: 'rings',
    title: 'VIRTUAL',
    scheme: 'napas',
    chipped: false,
  }),
  worldElite: card({
    colours: ['#3A3A40', '#0F0F13'],
    pattern: 'facets',
    title: 'WORLD ELITE',
    scheme: 'mastercard',
    ink: '#E9CF9A',
  }),
  classic: card({ colours: ['#FFB36B', '#F26A2E'], pattern: 'rings', title: 'CLASSIC', scheme: 'VISA' }),
  dining: card({
    colours: ['#A3243B', '#5A0F22'],
    pattern: 'leaves',
    title: 'SIGNATURE',
    scheme: 'VISA',
    ink: '#F6D9B0',
  }),
  travel: card({ colours: ['#27B0C9', '#0C4F86'], pattern: 'waves', title: 'TRAVEL', scheme: 'VISA' }),
  online: card({ colours: ['#FF7DA6', '#F0502A'], pattern: 'facets', title: 'ONLINE', scheme: 'VISA' }),
  massAffluent: card({ colours: ['#C9A566', '#7D5A2B'], pattern: 'leaves', title: 'PRIORITY', scheme: 'VISA' }),
  lumoDax: card({ colours: ['#2EC7A6', '#0B6D6B'], pattern: 'facets', title: 'LUMO DAX', scheme: 'VISA' }),
  reserve: card({
    colours: ['#24406F', '#0D1B36'],
    pattern: 'arcs',
    title: 'RESERVE',
    scheme: 'mastercard',
    ink: '#DCE6F7',
  }),
  tavroChip: upright(orange, true),
  tavroChipPink: upright(pink, true),
  tavroChipBlue: upright(blue, true),
  tavroChipYellow: upright(yellow, true),
  tavroChipGreen: upright(green, true),
  tavroPlain: upright(orange, false, 'facets'),
  tavroPlainPink: upright(pink, false, 'facets'),
  tavroPlainBlue: upright(blue, false, 'facets'),
  tavroPlainYellow: upright(yellow, false, 'facets'),
  tavroPlainGreen: upright(green, false, 'facets'),
  visaMark: picture(
    40,
    26,
    rect(-20, -13, 40, 26, 4, '#1B4FA8') + words(0, 4.5, 'VISA', 12.5, '#fff', { weight: 800, family: 'Nunito' }),
  ),
  masterMark: picture(
    40,
    26,
    rect(-20, -13, 40, 26, 4, '#2A2F45') + words(0, 2.3, 'mastercard', 6.8, '#fff', { weight: 800, family: 'Nunito' }),
  ),
};
