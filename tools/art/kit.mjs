/** What every picture is made of: one palette, one light, one set of things. Things are drawn around 0,0. */
import { drawings } from '../../app/components/basics/IconGlyphs.ts';

export const ink = '#2F344B';
export const grey = { 50: '#F6F7F9', 100: '#ECEEF2', 200: '#DDE0E7', 300: '#C6CBD6', 400: '#9AA3B5', 500: '#6A7489' };
export const orange = '#FB6719';
export const red = '#EF4029';
export const peach = { 50: '#FFF6F1', 100: '#FFECE3', 200: '#FFDCCB', 300: '#FFC2A3' };
export const teal = '#00AEC7';
export const yellow = '#FFC043';
export const green = '#12B76A';
export const blue = '#2E90FA';
export const gold = '#B18B55';

const gradients = {
  orange: ['#FF9A3C', '#FB6719', '#F0502A'],
  soft: ['#FFF4EE', '#FFE3D5'],
  teal: ['#3AD0DE', '#00A3C4'],
  yellow: ['#FFD873', '#FFB31F'],
  green: ['#3ED598', '#12B76A'],
  red: ['#FF7A6B', '#F04438'],
  blue: ['#6CB6FF', '#2E90FA'],
  gold: ['#E3C58D', '#B18B55', '#8F6C3B'],
  ink: ['#4A5170', '#2A2F45'],
  grey: ['#F4F5F8', '#D9DDE5'],
  white: ['#FFFFFF', '#F3F4F8'],
  pink: ['#FF8FB8', '#F0568F'],
  violet: ['#9B8CFF', '#6A5AE0'],
  night: ['#16335B', '#0B1C38'],
  festive: ['#E8412B', '#B4161B'],
  skin: ['#FFD3B5', '#FFB992'],
};

const defs = Object.entries(gradients)
  .map(([id, colours]) => {
    const stops = colours.map((c, i) => `<stop offset="${i / (colours.length - 1)}" stop-color="${c}"/>`).join('');
    return `<linearGradient id="${id}" x1="0" y1="0" x2="1" y2="1">${stops}</linearGradient>`;
  })
  .join('');

export const paint = (name) => (name in gradients ? `url(#${name})` : name);

/** A picture of w by h points; `at` says which part of the drawing it shows (around 0,0 unless told). */
export const picture = (w, h, body, { at, size } = {}) => {
  const view = at ?? [-w / 2, -h / 2, w, h];
  return {
    w,
    h,
    size,
    svg: `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}" viewBox="${view.join(' ')}" preserveAspectRatio="none"><defs>${defs}</defs>${body}</svg>`,
  };
};

export const put = (x, y, thing, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y})${turn ? ` rotate(${turn})` : ''}${scale === 1 ? '' : ` scale(${scale})`}">${thing}</g>`;
export const rect = (x, y, w, h, r, fill, more = '') =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${paint(fill)}" ${more}/>`;
export const disc = (x, y, r, fill, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${paint(fill)}" ${more}/>`;
export const ring = (x, y, r, colour, width, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="${paint(colour)}" stroke-width="${width}" ${more}/>`;
export const shape = (d, fill, more = '') => `<path d="${d}" fill="${paint(fill)}" ${more}/>`;
export const line = (d, colour, width = 2, more = '') =>
  `<path d="${d}" fill="none" stroke="${paint(colour)}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;
export const fade = (thing, opacity) => `<g opacity="${opacity}">${thing}</g>`;
export const words = (
  x,
  y,
  text,
  size,
  fill,
  { weight = 700, anchor = 'middle', spacing = 0, family = 'Open Sans' } = {},
) =>
  `<text x="${x}" y="${y}" font-family="${family}" font-weight="${weight}" font-size="${size}" fill="${paint(fill)}" text-anchor="${anchor}" letter-spacing="${spacing}">${text}</text>`;

/** The part of a thing that lies inside a circle. */
export const inside = (x, y, r, thing) =>
  `<clipPath id="i"><circle cx="${x}" cy="${y}" r="${r}"/></clipPath><g clip-path="url(#i)">${thing}</g>`;

/** An icon of the icon table, `size` wide, around 0,0. */
export const sign = (name, size, colour = orange, width = 1.6) => {
  const [lines, solid = ''] = drawings[name];
  return `<g transform="scale(${size / 24}) translate(-12 -12)">${line(lines, colour, width)}${shape(solid, colour)}</g>`;
};

// Marks of results and states

export const badge = (fill, icon, r = 20, width = 2.6) => disc(0, 0, r, fill) + sign(icon, r * 1.15, '#fff', width);
export const haloed = (fill, halo, icon) =>
  disc(0, 0, 29.5, halo, 'opacity=".16"') + disc(0, 0, 24.5, halo, 'opacity=".22"') + badge(fill, icon, 19.5, 2.8);

// Scenery

export const sparkle = (x, y, r, colour = yellow) =>
  shape(
    `M${x} ${y - r}q${r * 0.15} ${r * 0.85} ${r} ${r}q${-r * 0.85} ${r * 0.15} ${-r} ${r}q${-r * 0.15} ${-r * 0.85} ${-r} ${-r}q${r * 0.85} ${-r * 0.15} ${r} ${-r}Z`,
    colour,
  );
export const plus = (x, y, r, colour = peach[300], width = 2.4) =>
  line(`M${x - r} ${y}h${2 * r}M${x} ${y - r}v${2 * r}`, colour, width);
export const shadow = (x, y, rx, ry = rx / 9) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${ink}" opacity=".08"/>`;
const PATCH = 'M-88 8C-96-34-62-66-22-70 22-75 78-66 90-22 101 20 74 62 24 68-24 74-80 56-88 8Z';
/** The soft patch of colour on which every illustration stands: 200 wide, 150 high. */
export const patch = (fill = 'soft') =>
  shape(PATCH, fill) +
  sparkle(-84, -48, 7) +
  sparkle(82, -56, 5, peach[300]) +
  disc(94, 30, 3.5, peach[300]) +
  ring(-98, 24, 3.5, peach[300], 2) +
  plus(70, 62, 4);

// Things, about 100 units high

export const coin = (r = 18) =>
  disc(0, 0, r, 'yellow') +
  ring(0, 0, r * 0.76, '#F59A12', r * 0.09, 'opacity=".7"') +
  line(`M${r * 0.22} ${-r * 0.48}v${r * 0.92}M${-r * 0.05} ${-r * 0.3}h${r * 0.5}`, '#E07F06', r * 0.13) +
  ring(-r * 0.06, r * 0.17, r * 0.26, '#E07F06', r * 0.13);

export const coins = (count) =>
  Array.from(
    { length: count },
    (_, i) =>
      `<g transform="translate(0 ${-i * 7})">${disc(0, 0, 0, '#fff')}<ellipse rx="17" ry="6.5" cy="3.5" fill="#F59A12"/><ellipse rx="17" ry="6.5" fill="#FFCB57"/><ellipse rx="11" ry="3.8" fill="none" stroke="#F59A12" stroke-width="1.2"/></g>`,
  ).join('');

export const phone = (screen = '', frame = 'ink') =>
  rect(-27, -52, 54, 104, 11, frame) +
  rect(-24, -49, 48, 98, 8.5, '#fff') +
  screen +
  rect(-7, -45.5, 14, 3.4, 1.7, ink);
/** What a phone in a picture shows: head of the app, a card, some rows. */
export const app =
  shape('M-24-40.5a8.5 8.5 0 0 1 8.5-8.5h31A8.5 8.5 0 0 1 24-40.5V-18H-24Z', 'orange') +
  rect(-19, -28, 38, 21, 4, '#fff', `stroke="${grey[200]}" stroke-width=".8"`) +
  rect(-14.5, -23, 17, 3, 1.5, grey[200]) +
  rect(-14.5, -16.5, 25, 4.5, 2, orange) +
  [0, 1, 2]
    .map(
      (i) =>
        disc(-13.5, 4 + i * 13, 4.3, peach[200]) +
        rect(-6, 1 + i * 13, 22, 2.6, 1.3, grey[200]) +
        rect(-6, 5.5 + i * 13, 13, 2.6, 1.3, grey[100]),
    )
    .join('');

export const bankCard = (fill = 'orange', ink2 = '#fff') =>
  rect(-46, -29, 92, 58, 7, fill) +
  `<g clip-path="inset(0 round 7px)">${shape('M-8-29C6-8 22 4 46 4V-22a7 7 0 0 0-7-7Z', '#fff', 'opacity=".14"')}</g>` +
  rect(-37, -9, 13, 10, 2.5, 'yellow') +
  rect(-37, 13, 26, 3.4, 1.7, ink2, 'opacity=".85"') +
  rect(-37, 19.5, 16, 2.8, 1.4, ink2, 'opacity=".5"') +
  put(24, 17, waves(ink2, 5), 0.36) +
  line('M-36-16.5l4.5-5 4.5 5', ink2, 2.2);

export const paper = (lines = 4, mark = '') =>
  shape(
    'M-30-42a7 7 0 0 1 7-7H14L32-31V42a7 7 0 0 1-7 7H-23a7 7 0 0 1-7-7Z',
    'white',
    `stroke="${grey[200]}" stroke-width="1.5"`,
  ) +
  shape('M14-49v12a6 6 0 0 0 6 6h12Z', grey[200]) +
  rect(-20, -34, 22, 5, 2.5, orange) +
  Array.from({ length: lines }, (_, i) => rect(-20, -19 + i * 11, i % 2 ? 30 : 41, 4, 2, grey[200])).join('') +
  mark;

export const idCard = (photo = true) =>
  rect(-46, -30, 92, 60, 7, 'white', `stroke="${grey[200]}" stroke-width="1.5"`) +
  shape('M-46-23a7 7 0 0 1 7-7H39a7 7 0 0 1 7 7v7H-46Z', 'orange') +
  (photo
    ? rect(-38, -9, 24, 30, 4, peach[100]) +
      disc(-26, 1, 5.5, 'skin') +
      shape('M-36 21v-1.5c0-6 4.5-10 10-10s10 4 10 10V21Z', orange)
    : '') +
  rect(-6, -8, 42, 4, 2, grey[300]) +
  rect(-6, 1, 30, 3.6, 1.8, grey[200]) +
  rect(-6, 9, 36, 3.6, 1.8, grey[200]) +
  rect(-6, 17, 22, 3.6, 1.8, grey[200]);

export const person = (coat = 'orange', hair = ink) =>
  shape('M-34 50c0-24 14-37 34-37s34 13 34 37Z', coat) +
  shape('M-7 4h14v11a7 7 0 0 1-14 0Z', '#FFB992') +
  disc(0, -10, 17, 'skin') +
  shape('M-18-10c-2-16 7-23 18-23s20 7 18 23c-3-4-5-8-6-11-6 3-14 4-21 2-3 2-6 5-9 9Z', hair) +
  disc(-6, -8, 1.7, ink) +
  disc(6, -8, 1.7, ink) +
  line('M-5-1c3 3 7 3 10 0', ink, 1.6);

export const shieldThing = (fill = 'orange', icon = 'check') =>
  shape('M0-40 34-27V0c0 21-14 34-34 42C-20 34-34 21-34 0V-27Z', fill) +
  shape('M0-40V42C-20 34-34 21-34 0V-27Z', '#fff', 'opacity=".16"') +
  sign(icon, 40, '#fff', 2.4);

export const present = (fill = 'orange') =>
  rect(-32, -8, 64, 46, 5, fill) +
  rect(-37, -22, 74, 17, 4, fill) +
  rect(-37, -7, 74, 3, 0, ink, 'opacity=".1"') +
  rect(-6, -22, 12, 60, 0, 'yellow') +
  shape(
    'M0-22C-10-46-32-42-27-30-24-23-10-22 0-22ZM0-22C10-46 32-42 27-30 24-23 10-22 0-22Z',
    'yellow',
    'stroke="#F59A12" stroke-width="1.5"',
  );

export const piggy = (fill = 'pink') =>
  rect(-25, 20, 11, 18, 4, fill) +
  rect(13, 20, 11, 18, 4, fill) +
  `<ellipse cx="0" cy="5" rx="39" ry="28" fill="${paint(fill)}"/>` +
  shape('M14-27 32-34 30-12Z', fill) +
  rect(32, -4, 14, 19, 6, fill) +
  disc(41, 2, 1.6, '#fff', 'opacity=".8"') +
  disc(41, 8, 1.6, '#fff', 'opacity=".8"') +
  disc(22, -5, 2.8, ink) +
  rect(-13, -21, 22, 3.5, 1.7, ink, 'opacity=".45"') +
  line('M-38 2c-8 0-8-9-2-9 5 0 4 7-1 7', fill === 'pink' ? '#F0568F' : orange, 2.6);

export const wallet = (fill = 'orange') =>
  rect(-36, -34, 60, 30, 4, 'green', 'transform="rotate(-6)"') +
  rect(-42, -24, 84, 58, 9, fill) +
  rect(-42, -24, 84, 10, 5, '#fff', 'opacity=".18"') +
  rect(14, -6, 32, 22, 8, '#fff', 'opacity=".95"') +
  disc(25, 5, 4.5, orange);

export const calendar = (mark = '') =>
  rect(-36, -32, 72, 68, 8, 'white', `stroke="${grey[200]}" stroke-width="1.5"`) +
  shape('M-36-24a8 8 0 0 1 8-8H28a8 8 0 0 1 8 8v10H-36Z', 'orange') +
  rect(-22, -40, 6, 15, 3, ink) +
  rect(16, -40, 6, 15, 3, ink) +
  [0, 1, 2]
    .flatMap((r) =>
      [0, 1, 2, 3].map((c) => rect(-27 + c * 15, -5 + r * 13, 9, 8, 2, (r + c) % 4 ? grey[100] : peach[200])),
    )
    .join('') +
  mark;

export const magnifier = (fill = 'orange') =>
  line('M18 18 38 38', ink, 9) +
  disc(0, 0, 25, '#fff') +
  disc(0, 0, 25, teal, 'opacity=".1"') +
  ring(0, 0, 25, fill, 6) +
  line('M-12-6a14 14 0 0 1 9-8', grey[300], 3);

export const envelope = (fill = 'white') =>
  rect(-42, -28, 84, 56, 7, fill, `stroke="${grey[200]}" stroke-width="1.5"`) + line('M-39-23 0 6 39-23', orange, 3.5);

export const redPacket = (fill = 'festive') =>
  rect(-27, -40, 54, 80, 7, fill) +
  shape('M-27-33a7 7 0 0 1 7-7H20a7 7 0 0 1 7 7v12C14-6-14-6-27-21Z', '#fff', 'opacity=".13"') +
  disc(0, -11, 11, 'yellow') +
  line('M-4-9.5 0-14l4 4.5', '#D4261D', 2.6);

export const qrCode = (colour = ink) => {
  const eye = (x, y) =>
    ring(x, y, 0, colour, 0) +
    `<rect x="${x}" y="${y}" width="16" height="16" rx="3.5" fill="none" stroke="${colour}" stroke-width="3.5"/>` +
    rect(x + 5.25, y + 5.25, 5.5, 5.5, 1.2, colour);
  const bits = 'x.xx..x.x.xxx..xx.x.x.xxx..x.xx.xx..'
    .split('')
    .map((b, i) => (b === 'x' ? rect(4 + (i % 6) * 5, 4 + Math.floor(i / 6) * 5, 4.3, 4.3, 1, colour) : ''))
    .join('');
  return (
    eye(-32, -32) +
    eye(14, -32) +
    eye(-32, 14) +
    bits +
    rect(-9, -32, 5, 5, 1, colour) +
    rect(-2, -24, 5, 5, 1, colour) +
    rect(-9, -16, 5, 5, 1, colour) +
    rect(-32, -7, 5, 5, 1, colour) +
    rect(-22, -2, 5, 5, 1, colour) +
    rect(-12, -4, 5, 5, 1, colour)
  );
};

/** What reaches into the picture ends where the patch does. */
export const onPatch = (thing) => `<clipPath id="p"><path d="${PATCH}"/></clipPath><g clip-path="url(#p)">${thing}</g>`;

/** A hand that holds a phone; the phone stands at 0,0. */
export const holding = (thing) =>
  rect(-20, 44, 44, 60, 14, 'skin', 'transform="rotate(-8 0 60)"') +
  shape('M-30 20c-10 12-6 34 8 44h40c14-8 16-30 12-46Z', 'skin') +
  thing +
  [0, 1, 2].map((i) => rect(20, -2 + i * 14, 17, 11.5, 5.7, '#FFC29E')).join('') +
  rect(-37, 0, 14, 40, 7, '#FFC29E', 'transform="rotate(14 -30 20)"');

export const waves = (colour = orange, width = 4) =>
  [10, 20, 30].map((r) => line(`M${r * 0.7} ${-r * 0.85}a${r} ${r} 0 0 1 0 ${r * 1.7}`, colour, width)).join('');

export const plane = (fill = 'orange') =>
  shape('M-44 6 44-34 18 38 2 12Z', fill) +
  shape('M44-34 2 12-4 36-14 8Z', '#C43A12', 'opacity=".35"') +
  shape('M44-34-14 8-44 6Z', '#fff', 'opacity=".22"');

/** The bank's own mark: a rising roof in a ring of light. */
export const mark = (r = 20, fill = 'orange') =>
  disc(0, 0, r, fill) +
  shape(
    `M${-r} 0a${r} ${r} 0 0 1 ${2 * r} 0c${-r * 0.6} ${-r * 0.55} ${-r * 1.4} ${-r * 0.55} ${-2 * r} 0Z`,
    '#fff',
    'opacity=".14"',
  ) +
  line(`M${-r * 0.46} ${r * 0.12} 0 ${-r * 0.4} ${r * 0.46} ${r * 0.12}`, '#fff', r * 0.2) +
  line(`M${-r * 0.24} ${r * 0.44} 0 ${r * 0.17} ${r * 0.24} ${r * 0.44}`, '#fff', r * 0.2, 'opacity=".75"');
