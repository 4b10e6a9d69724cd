/**
 * Line drawings on a grid of 24, all drawn with one pen. A drawing is its lines; a second entry holds solid
 * shapes, a third one shapes that are only tinted.
 */
type Drawing = readonly [lines: string, solid?: string, tint?: string];

/**
 * Gives a full circle as path text. One arc cannot end where it starts, so two halves run from the
 * leftmost point to the rightmost and back: `circle(12, 12, 9)` is `M3 12a9 9 0 1 0 18 0a9 9 0 1 0
 * -18 0Z`. It opens with an absolute `M`, so it can be put behind another path as it is; what
 * follows it needs an `M` of its own.
 */
const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`;
/**
 * A rounded rectangle from its top left corner `x`, `y`, drawn clockwise from just behind that
 * corner. `box(2.5, 5, 19, 14, 2.5)` starts at 5, 5, goes 14 right, 9 down, 14 left and 9 up with
 * a quarter circle between, and so reaches to 21.5, 19. `r` may be at most half the shorter side:
 * beyond that `w - 2 * r` or `h - 2 * r` turns negative and the edge runs backwards.
 */
const box = (x: number, y: number, w: number, h: number, r: number) =>
  `M${x + r} ${y}h${w - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${h - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}h${2 * r - w}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - h}a${r} ${r} 0 0 1 ${r} ${-r}Z`;
/**
 * The radius comes first because the points share it. The circles are joined without a separator,
 * which works since each opens with `M`. No points give an empty string, which `Icon` does not
 * draw.
 */
const dots = (r: number, ...at: readonly (readonly [number, number])[]) => at.map(([x, y]) => circle(x, y, r)).join('');

/**
 * A sheet with its top right corner cut off: the top edge runs to x 14 and slants to 19, 8. `fold`
 * draws the flap there, so the two belong together. `documentSearch` repeats this corner in a
 * string of its own, so a change here has to be made there too.
 */
const page = 'M6 3h8l5 5v11a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2';
/**
 * Ends at 18.7, 8.5, short of the page's edge at x 19. The pen is 1.6 wide and covers 0.8 to
 * either side, so the lines still meet.
 */
const fold = 'M13.5 3.2V8.5h5.2';
/**
 * The relative steps along the foot must add up to 14 across and nothing down, because `v-17`
 * climbs from their end to the top right corner: 2.3 + 2.3 + 2.4 + 2.4 + 2.3 + 2.3 = 14. The top
 * edge is given in absolute points and does not follow a change at the foot.
 */
const receipt = 'M5 3.5v17l2.3-1.5 2.3 1.5 2.4-1.5 2.4 1.5 2.3-1.5 2.3 1.5v-17L16.7 5l-2.3-1.5L12 5 9.6 3.5 7.3 5Z';
/**
 * Covers x 2.5 to 21.5 and y 5 to 19. The cards with a sign at the lower right, such as `cardAdd`
 * and `cardLock`, do not use it: they spell out the same outline with that corner left open, and
 * need the same change if this one moves.
 */
const card = box(2.5, 5, 19, 14, 2.5);
/**
 * Covers x 6.5 to 17.5. `mobileShield` and `mobileTopup` have an open outline of their own, whose
 * left edge is at 5.5, so they do not follow a change here.
 */
const phone = box(6.5, 2.5, 11, 19, 2.5);
/**
 * Symmetric about x 12: the right side drops from 19.5, 5.5 to the tip at 12, 21.2, and the second
 * set of six numbers behind `c` is a further curve that climbs back to 4.5, 11.2.
 */
const shield = 'M12 2.8l7.5 2.7v5.7c0 4.7-3.1 8.3-7.5 10-4.4-1.7-7.5-5.3-7.5-10V5.5Z';
/**
 * Behind the long absolute `C` the steps are relative up to the closing `A`, which names the
 * starting point 7.8, 3.5 outright. A changed step in between therefore moves all that follow it
 * and bends the last corner, but leaves no gap.
 */
const handset =
  'M7.8 3.5H5.3a2 2 0 0 0-2 2.2C4 13.7 10.3 20 18.3 20.7a2 2 0 0 0 2.2-2v-2.5a1.5 1.5 0 0 0-1.1-1.45l-2.9-.8a1.5 1.5 0 0 0-1.5.4l-1.25 1.3a13 13 0 0 1-5.4-5.4l1.3-1.25a1.5 1.5 0 0 0 .4-1.5l-.8-2.9A1.5 1.5 0 0 0 7.8 3.5Z';
/**
 * The ring around many signs, not just the clock's. It runs from 3 to 21, and with half the pen's
 * width outside it the ink ends at 2.2 and 21.8, within the grid of 24. Hands, ticks and crosses
 * are appended with an `M` of their own.
 */
const clock = circle(12, 12, 9);
/**
 * The body without an eye, so that `piggyAdd` and `piggyCheck` can put their sign on it. The
 * outline is left open: it ends at 4.5, 9.5, one unit from its start at 5.5, 9.5, and the round
 * pen ends of 0.8 each close that.
 */
const piggy =
  'M5.5 9.5C6.7 7.3 9.2 6 12 6c1 0 1.9.15 2.8.45L18 4.8v3.4c.8.7 1.4 1.5 1.8 2.3h1.7v4.5h-2c-.5.9-1.2 1.6-2 2.2V20h-3v-1.5a11 11 0 0 1-5 0V20h-3v-2.8A6.5 6.5 0 0 1 4 12c0-.9.2-1.7.5-2.5';
/**
 * Roof and walls are two strokes. At x 5.5 the roof is at about 9.24 (11 - 2 * 7.5 / 8.5), so
 * walls that begin at 9.5 touch it under the pen. The floor lies at 20.5, where the door that
 * `drawings` adds also begins.
 */
const home = 'M3.5 11 12 3.5l8.5 7.5M5.5 9.5V19a1.5 1.5 0 0 0 1.5 1.5h10a1.5 1.5 0 0 0 1.5-1.5V9.5';
/**
 * The head ends at y 12 and the shoulders peak at 14.3, which leaves a gap between them. `s`
 * mirrors the curve before it, so the right shoulder matches the left. `personAdd` and
 * `personRemove` shift the figure to x 10 in strings of their own.
 */
const person = `${circle(12, 8, 4)}M4.5 20.5c.6-3.9 3.6-6.2 7.5-6.2s6.9 2.3 7.5 6.2`;
/**
 * The lower part of the box, the ribbon and the bow. The sides begin at y 12, where `lid` ends,
 * and the ribbon runs from 8 to 21 through the lid.
 */
const gift =
  'M4.5 12v7.5a1.5 1.5 0 0 0 1.5 1.5h12a1.5 1.5 0 0 0 1.5-1.5V12M12 8v13M12 8C9.5 8 7.3 7 7.3 5.1 7.3 3.9 8.2 3 9.4 3 11.2 3 12 5.5 12 8Zm0 0c2.5 0 4.7-1 4.7-2.9 0-1.2-.9-2.1-2.1-2.1C12.8 3 12 5.5 12 8Z';
/**
 * Spans y 8 to 12 and x 3 to 21, so it juts out by 1.5 on either side of the box, whose walls
 * stand at 4.5 and 19.5.
 */
const lid = box(3, 8, 18, 4, 1);
/**
 * The shackle starts and ends at y 10.5 (7.5 + 3), on the top edge of the body. The keyhole is
 * left to the solid entry, so `lockKey` can show three dots there instead. `unlock` repeats the
 * body with a shackle that ends in the air.
 */
const lock = `${box(4.5, 10.5, 15, 10.5, 2.5)}M8 10.5V7.5a4 4 0 0 1 8 0v3`;
/**
 * Ridges as separate open strokes. Each starts at an absolute point, so one can be changed or
 * removed without shifting the others.
 */
const print =
  'M5.2 18.2c1-2 1.3-4 1.3-6.2a5.5 5.5 0 0 1 11 0c0 1.3-.05 2.5-.25 3.7M9.5 20.3c1.7-2.6 2.5-5.3 2.5-8.3M15.5 11.5c.2 3.5-.5 6.5-2 9.3M9 12a3 3 0 0 1 4.8-2.4M8.9 14.5c-.2 1.5-.6 2.8-1.3 4.2M17 18.5l-.6 1.7M3.3 14.5c.2-1 .2-1.7.2-2.5a8.5 8.5 0 0 1 3.1-6.6M9.3 3.9A8.5 8.5 0 0 1 20.5 12c0 1.3-.1 2.4-.2 3.5';
/**
 * Numbers are packed tightly: `1.7.98` is 1.7 and 0.98, since a second point starts a new number.
 * The outline spans y 3.2 to 19.5 and so sits a little high on the grid, which is why the hub
 * added in `drawings` has its centre at 11.55 and not at 12.
 */
const gear =
  'M10.3 3.2h3.4l.5 2.4 1.7.98 2.3-.78 1.7 2.94-1.8 1.63v1.96l1.8 1.63-1.7 2.94-2.3-.78-1.7.98-.5 2.4h-3.4l-.5-2.4-1.7-.98-2.3.78-1.7-2.94 1.8-1.63v-1.96L4.1 8.74 5.8 5.8l2.3.78 1.7-.98Z';
/**
 * The body without its clapper, which `drawings` adds below. The right side is written in relative
 * steps and the left in absolute ones, but they mirror each other: 20.2 on the right answers 3.8
 * on the left (24 - 20.2). A change to one side needs its mirror image in the other.
 */
const bell = 'M6 10a6 6 0 0 1 12 0c0 4.5 1.5 6 2.2 6.7H3.8C4.5 16 6 14.5 6 10Z';
/**
 * Three squares with sides of 6.5, placed at 3.5 and 14, so they reach to 10 and 20.5. The lower
 * right corner stays free for `qrDots`.
 */
const qr = box(3.5, 3.5, 6.5, 6.5, 1.2) + box(14, 3.5, 6.5, 6.5, 1.2) + box(3.5, 14, 6.5, 6.5, 1.2);
/**
 * Squares of 2.2 that fill the free corner of `qr` from 14 to 20.5 (18.3 + 2.2). The middle one,
 * from 16.15 to 18.35, overlaps the corners of its neighbours by 0.05. They belong in the solid
 * entry: drawn with a pen of 1.6 they would grow to 3.8 and run together.
 */
const qrDots =
  'M14 14h2.2v2.2H14ZM18.3 14h2.2v2.2h-2.2ZM16.15 16.15h2.2v2.2h-2.2ZM14 18.3h2.2v2.2H14ZM18.3 18.3h2.2v2.2h-2.2Z';
/**
 * The columns rise from y 17 and stay 3.5 clear of the base line at 20.5. Since y grows downwards,
 * the column that ends at 6.5 is the tallest, at 10.5.
 */
const bars = 'M4 20.5h16M6.5 17v-5M12 17V6.5M17.5 17V9.5';
/**
 * The glass comes down to y 17.5 (3 + 10.65 + 2.35 + 1.5), where the first stroke of the string
 * lies as well, so a longer neck means moving that stroke and the one below it too.
 */
const bulb =
  'M9.5 17.5h5M10 20.5h4M12 3a6 6 0 0 1 3.8 10.65c-.7.6-1.3 1.4-1.3 2.35v1.5h-5V16c0-.95-.6-1.75-1.3-2.35A6 6 0 0 1 12 3Z';
/**
 * The flap dips from 3.8, 7 to 12, 13.2, the middle of the width, and rises to 20.2, 7, just
 * inside the box on either side.
 */
const envelope = `${box(3, 5, 18, 14, 2.5)}M3.8 7l8.2 6.2L20.2 7`;
/**
 * A closed roof, columns from y 12.5 to 17.5 and a base line. The columns at 5.5, 10, 14 and 18.5
 * lie evenly about x 12; moving one calls for moving its partner.
 */
const bank = 'M3 9.5 12 4l9 5.5ZM5.5 12.5v5M10 12.5v5M14 12.5v5M18.5 12.5v5M3.5 20.5h17';
/**
 * Each shaft ends at the tip of its head: the upper at x 19.5 (4 + 15.5, and 15.5 + 4), the lower
 * at 4.5. Shaft and head are separate strokes, so a longer shaft needs its head moved as well.
 */
const swap = 'M4 8.5h15.5M15.5 4.5l4 4-4 4M20 15.5H4.5M8.5 11.5l-4 4 4 4';
/**
 * The frame of `cash`, with its middle at 12, 12, where that drawing puts a circle. The drawing
 * called `note` does not use it and has lines of its own.
 */
const note = box(2.5, 6.5, 19, 11, 2);
/**
 * `Z` draws the left side, from 4.5, 19 back to 5.5, 8, which mirrors the `l1 11` on the right.
 * The handle reaches down to 10.5, past the top edge at 8.
 */
const bag = 'M5.5 8h13l1 11a1.8 1.8 0 0 1-1.8 2H6.3a1.8 1.8 0 0 1-1.8-2ZM8.5 10.5V7a3.5 3.5 0 0 1 7 0v3.5';
/**
 * The equator and the curves are cut to the radius of `clock`: they touch the ring at 3 and 21. If
 * that radius changes, these numbers have to follow. `globeMoney` has an open ring of its own.
 */
const globe = `${clock}M3 12h18M12 3c2.5 2.6 3.7 5.6 3.7 9s-1.2 6.4-3.7 9c-2.5-2.6-3.7-5.6-3.7-9S9.5 5.6 12 3Z`;
/**
 * One open stroke runs round the body, up the left side and along the flap, and ends at 16.5, 6.5,
 * on the top edge it began with. The clasp is a closed shape that crosses the right edge at x
 * 19.5.
 */
const wallet =
  'M4.5 6.5h13a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2h-13a2 2 0 0 1-2-2v-12a2.5 2.5 0 0 1 2.5-2.5h11.5v2.5M19.5 11h2v5h-4.2a2.5 2.5 0 0 1 0-5Z';
/**
 * Starts at x 5 and is 14 wide, the span of the curved flap that `luckyMoney` lays across it.
 * `luckyMoneyAdd` writes the same outline open at the lower right, so a new size has to go there
 * too.
 */
const redPacket = box(5, 2.5, 14, 19, 2);
/**
 * The rings run from y 3 to 7 across the top edge at 5, and the line at 10 parts the head from the
 * days, which `drawings` adds below it as solid dots.
 */
const calendar = `${box(3.5, 5, 17, 15.5, 2.5)}M3.5 10h17M8 3v4M16 3v4`;
/**
 * Half a unit smaller in radius than `clock`: it spans 3.5 to 20.5.
 */
const coin = circle(12, 12, 8.5);

/**
 * An entry is read by position: `Icon` strokes the first string with a pen of 1.6 and fills the
 * second, so `dot` and `more`, which have no lines, need the empty first string. A line as short
 * as `h.01` shows as a spot, because the pen's round ends make it 1.6 wide. At the default size of
 * 14 the pen comes to about 0.93 (1.6 * 14 / 24). `satisfies` checks the entries but keeps the
 * exact keys, so a value in `glyphs` without a drawing here does not compile.
 */
export const drawings = {
  add: ['M12 5v14M5 12h14'],
  addressBook: [
    `${box(5, 3, 15, 18, 2.5)}${circle(12.5, 10, 2.5)}M8.5 17c.4-2.2 2-3.4 4-3.4s3.6 1.2 4 3.4M3 8h3.5M3 16h3.5`,
  ],
  arrowDown: ['M5.5 9l6.5 6.5L18.5 9'],
  arrowLeft: ['M15 4.5 7.5 12l7.5 7.5'],
  arrowRight: ['M9 4.5 16.5 12 9 19.5'],
  arrowUp: ['M5.5 15.5 12 9l6.5 6.5'],
  atm: [`${box(3, 3.5, 18, 9.5, 2)}M6 10h12M7.5 10v9a1 1 0 0 0 1 1h7a1 1 0 0 0 1-1v-9M7 6.8h4${circle(12, 15, 1.8)}`],
  avatar: [`${clock}${circle(12, 9.7, 3)}M6.2 18.6c.8-2.8 3-4.3 5.8-4.3s5 1.5 5.8 4.3`],
  bank: [bank],
  bars: [bars],
  bell: [`${bell}M9.8 19.7a2.3 2.3 0 0 0 4.4 0`],
  bill: [`${receipt}M8.5 9h7M8.5 12.5h7M8.5 16h4`],
  billPay: [
    `${receipt}M14 9.5c-.4-.9-1.2-1.3-2.1-1.3-1.2 0-2.1.6-2.1 1.7 0 2.5 4.4 1.3 4.4 3.9 0 1.1-1 1.8-2.3 1.8-1 0-1.9-.5-2.3-1.4M12 7v1.2M12 15.6v1.2`,
  ],
  bond: [`${box(3, 4, 18, 12.5, 2)}M6.5 8h6M6.5 11.5h4${circle(16.3, 13.5, 2.8)}M14.7 16v5l1.6-1 1.6 1v-5`],
  bulb: [bulb],
  calendar: [calendar, dots(0.9, [8, 13.5], [12, 13.5], [16, 13.5], [8, 17], [12, 17])],
  camera: [
    `M4.5 7h3L9 4.5h6L16.5 7h3a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2h-15a2 2 0 0 1-2-2V9a2 2 0 0 1 2-2${circle(12, 13, 3.7)}`,
  ],
  car: [
    'M4.5 11.5 6.3 6.6A2 2 0 0 1 8.2 5.3h7.6a2 2 0 0 1 1.9 1.3l1.8 4.9M4 11.5h16a1.5 1.5 0 0 1 1.5 1.5v4.5h-19V13A1.5 1.5 0 0 1 4 11.5ZM4.5 17.5v2h2.5v-2M17 17.5v2h2.5v-2',
    dots(1, [6.5, 14.5], [17.5, 14.5]),
  ],
  card: [`${card}M2.5 9.5h19M6 15h4`],
  cardAdd: [
    `M21.5 11V7.5A2.5 2.5 0 0 0 19 5H5a2.5 2.5 0 0 0-2.5 2.5v9A2.5 2.5 0 0 0 5 19h7M2.5 9.5h19M18.5 14v7M15 17.5h7`,
  ],
  cardCheck: [
    `M21.5 11V7.5A2.5 2.5 0 0 0 19 5H5a2.5 2.5 0 0 0-2.5 2.5v9A2.5 2.5 0 0 0 5 19h7M2.5 9.5h19M14.8 17.8l2.2 2.2 4.3-4.5`,
  ],
  cardHistory: [
    `M21.5 10V7.5A2.5 2.5 0 0 0 19 5H5a2.5 2.5 0 0 0-2.5 2.5v9A2.5 2.5 0 0 0 5 19h5.5M2.5 9.5h19${circle(17.5, 17, 4.2)}M17.5 14.8V17l1.5 1`,
  ],
  cardLock: [
    `M21.5 10V7.5A2.5 2.5 0 0 0 19 5H5a2.5 2.5 0 0 0-2.5 2.5v9A2.5 2.5 0 0 0 5 19h6M2.5 9.5h19${box(14, 16, 7.5, 5.5, 1.2)}M15.8 16v-1.3a2 2 0 0 1 4 0V16`,
  ],
  cardPay: [
    `M21.5 10.5v-3A2.5 2.5 0 0 0 19 5H5a2.5 2.5 0 0 0-2.5 2.5v9A2.5 2.5 0 0 0 5 19h6.5M2.5 9.5h19M6 15h3M14.5 17.5h7M18.5 14.5l3 3-3 3`,
  ],
  cardPin: [
    `M21.5 11V7.5A2.5 2.5 0 0 0 19 5H5a2.5 2.5 0 0 0-2.5 2.5v9A2.5 2.5 0 0 0 5 19h7M2.5 9.5h19`,
    dots(1.15, [14.8, 17.5], [18, 17.5], [21.2, 17.5]),
  ],
  cardTopup: [
    `M21.5 10.5v-3A2.5 2.5 0 0 0 19 5H5a2.5 2.5 0 0 0-2.5 2.5v9A2.5 2.5 0 0 0 5 19h7M2.5 9.5h19M18 21v-7M15 17l3-3 3 3`,
  ],
  cash: [`${note}${circle(12, 12, 2.7)}M5.8 12h.01M18.2 12h.01`],
  cashBack: [
    `M3.5 12a8.5 8.5 0 1 0 2.7-6.2M6.5 2.5v3.6h3.6M14.3 9.5c-.4-.9-1.3-1.4-2.3-1.4-1.3 0-2.3.7-2.3 1.8 0 2.7 4.7 1.4 4.7 4.2 0 1.1-1 1.9-2.4 1.9-1.1 0-2-.5-2.4-1.4M12 6.8v1.3M12 16v1.3`,
  ],
  check: ['M4.5 12.5l5 5L19.5 7'],
  checkCircle: [`${clock}M7.7 12.3l3 3 5.7-6`],
  circle: [clock],
  clock: [`${clock}M12 7v5l3.5 2`],
  closeCircle: [`${clock}M8.5 8.5l7 7M15.5 8.5l-7 7`],
  close: ['M5.5 5.5l13 13M18.5 5.5l-13 13'],
  coin: [
    `${coin}M14.7 9.2c-.5-1.1-1.5-1.6-2.7-1.6-1.5 0-2.7.8-2.7 2.1 0 3.1 5.5 1.6 5.5 4.7 0 1.3-1.2 2.1-2.8 2.1-1.3 0-2.4-.6-2.8-1.7M12 6v1.6M12 16.5V18`,
  ],
  contract: [`${page}${fold}M8.5 12.5h7M8.5 16h2.5M13 17.2c.8-1.5 1.5-1.5 1.7-.5s.8.8 1.5 0`],
  copy: [`${box(8, 8, 12.5, 12.5, 2.5)}M16 8V6a2.5 2.5 0 0 0-2.5-2.5H6A2.5 2.5 0 0 0 3.5 6v7.5A2.5 2.5 0 0 0 6 16h2`],
  document: [`${page}${fold}M8.5 12.5h7M8.5 16.5h7`],
  documentAdd: [`${page}${fold}M12 11.5v6M9 14.5h6`],
  documentCheck: [`${page}${fold}M8.5 14.5l2.5 2.5 4.5-4.7`],
  documentSearch: [`M11 21H7a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2h7l5 5v3${fold}${circle(15.5, 16, 3.3)}M18 18.5l2.7 2.7`],
  dot: ['', circle(12, 12, 5)],
  download: ['M12 3.5v11.5M7 10.5l5 5 5-5M4 16.5v2a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-2'],
  drop: ['M12 3c4 4.6 6.5 7.9 6.5 11.2a6.5 6.5 0 0 1-13 0C5.5 10.9 8 7.6 12 3ZM9 14.5a3 3 0 0 0 3 3'],
  edit: ['M4 20h4L19.3 8.7a2.1 2.1 0 0 0 0-3l-1-1a2.1 2.1 0 0 0-3 0L4 16ZM13.5 6.5l4 4'],
  envelope: [envelope],
  exchange: [`${circle(12, 12, 4)}M4 9a8.7 8.7 0 0 1 15-2.5M19.5 3v4h-4M20 15a8.7 8.7 0 0 1-15 2.5M4.5 21v-4h4`],
  eye: [`M2.5 12C4.7 7.9 8 5.7 12 5.7s7.3 2.2 9.5 6.3c-2.2 4.1-5.5 6.3-9.5 6.3S4.7 16.1 2.5 12Z${circle(12, 12, 3)}`],
  eyeOff: [
    'M9.8 6c.7-.2 1.4-.3 2.2-.3 4 0 7.3 2.2 9.5 6.3a13 13 0 0 1-2.4 3.2M6 7.5A13.5 13.5 0 0 0 2.5 12c2.2 4.1 5.5 6.3 9.5 6.3 1.8 0 3.4-.4 4.8-1.2M10 10a3 3 0 0 0 4.1 4.1M4 4l16 16',
  ],
  face: [
    'M3.5 8V5.5a2 2 0 0 1 2-2H8M16 3.5h2.5a2 2 0 0 1 2 2V8M20.5 16v2.5a2 2 0 0 1-2 2H16M8 20.5H5.5a2 2 0 0 1-2-2V16M8.8 9v1.5M15.2 9v1.5M12.2 9v4h-1M8.5 15.5a5 5 0 0 0 7 0',
  ],
  filter: ['M3.5 5h17l-6.5 7.7V19l-4 1.8v-8.1Z'],
  fingerprint: [print],
  flag: ['M5.5 21V4M5.5 4.5h12.5l-2.5 4 2.5 4H5.5'],
  folder: ['M2.5 7A2 2 0 0 1 4.5 5h4.7l2.3 2.7h8A2 2 0 0 1 21.5 9.7v7.8a2 2 0 0 1-2 2h-15a2 2 0 0 1-2-2Z'],
  game: [
    `M7.5 7h9a5 5 0 0 1 5 4.5l.5 4a2.7 2.7 0 0 1-4.9 1.8L15.5 15h-7l-1.6 2.3A2.7 2.7 0 0 1 2 15.5l.5-4a5 5 0 0 1 5-4.5ZM8.5 9.5v3M7 11h3`,
    dots(0.9, [15, 12], [17, 10]),
  ],
  gear: [gear + circle(12, 11.55, 3)],
  gift: [gift + lid],
  globe: [globe],
  globeMoney: [
    `M21 11.5A9 9 0 1 0 11.5 21M3 12h9M12 3c2.2 2.3 3.4 4.9 3.7 7.8M12 3c-2.5 2.6-3.7 5.6-3.7 9 0 2.8.8 5.3 2.4 7.6${circle(17.5, 17.5, 4.2)}M17.5 15.6v3.8M16 17.5h3`,
  ],
  graduation: ['M12 5 2.5 9.5 12 14l9.5-4.5ZM6 11.5V16c1.7 1.6 3.7 2.3 6 2.3s4.3-.7 6-2.3v-4.5M21.5 9.5V15'],
  grid: [box(3.5, 3.5, 7, 7, 1.8) + box(13.5, 3.5, 7, 7, 1.8) + box(3.5, 13.5, 7, 7, 1.8) + box(13.5, 13.5, 7, 7, 1.8)],
  guide: [`M12 6.2C10 4.7 7 4.2 3.5 4.2v14c3.5 0 6.5.5 8.5 2 2-1.5 5-2 8.5-2v-14c-3.5 0-6.5.5-8.5 2ZM12 6.2v14`],
  handset: [handset],
  headset: [
    'M4 14.5V12a8 8 0 0 1 16 0v2.5M4 14.5a2 2 0 0 1 2-2h1.5v6.5H6a2 2 0 0 1-2-2ZM20 14.5a2 2 0 0 0-2-2h-1.5v6.5H18a2 2 0 0 0 2-2ZM18.5 19c-.7 1.5-2.5 2.2-5 2.2',
  ],
  heartHand: [
    'M12 12.5C9.5 10.8 7.5 9.2 7.5 7A2.4 2.4 0 0 1 12 5.7 2.4 2.4 0 0 1 16.5 7c0 2.2-2 3.8-4.5 5.5ZM3 14h2.5v7H3M5.5 15.5c2-1.3 4-1.2 5.8.2h2.5a1.5 1.5 0 0 1 0 3H11M14.5 18.3l4-2.3a1.6 1.6 0 0 1 1.7 2.7C17.5 20.5 15 21.2 12 21.2H5.5',
  ],
  history: ['M3.5 12a8.5 8.5 0 1 0 2.7-6.2M6.5 2.5v3.6h3.6M12 7.5V12l3.2 2'],
  home: [`${home}M9.8 20.5v-6h4.4v6`],
  hotel: [`${box(5, 3, 14, 18, 2)}M10 21v-4h4v4`, 'M8.5 6.5h2v2h-2ZM13.5 6.5h2v2h-2ZM8.5 11h2v2h-2ZM13.5 11h2v2h-2Z'],
  idCard: [
    `${box(2.5, 4.5, 19, 15, 2.5)}${circle(8.3, 10.5, 2.2)}M4.9 16.3c.5-1.7 1.7-2.6 3.4-2.6s2.9.9 3.4 2.6M14.5 9.5h4M14.5 13h4`,
  ],
  image: [`${box(3, 4, 18, 16, 2.5)}${circle(8.5, 9.3, 1.7)}M3.5 17.5l5-4.7 3.5 3.2 4-4.2 4.8 4.7`],
  inbox: [
    'M3 13.5 5.7 5.5a2 2 0 0 1 1.9-1.3h8.8a2 2 0 0 1 1.9 1.3L21 13.5V18a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2ZM3 13.5h5l1.5 2.7h5L16 13.5h5',
  ],
  info: [`${clock}M12 11v5.5`, circle(12, 7.8, 1.05)],
  invest: ['M3.5 17 9 11.5l3.5 3.5 7.5-8M15 6.5h5.2v5.2M3.5 20.5h17'],
  key: [`${circle(8, 15.5, 4.5)}M11.3 12.3 20 3.5M16 7.5l3 3M13.5 10l2 2`],
  landline: [
    `M5.5 12.5h13l1.5 6a1.8 1.8 0 0 1-1.8 2H5.8a1.8 1.8 0 0 1-1.8-2ZM2.8 9.5C4 5.7 7.7 4 12 4s8 1.7 9.2 5.5l-3.7 1.2L16 8.3H8l-1.5 2.4Z${circle(12, 16.3, 1.8)}`,
  ],
  language: ['M3 5.5h9M7.5 3.5v2M10 5.5c-.8 3.5-3 6-6.5 7.5M5.3 8c1 2 2.7 3.6 5 4.7M11.5 20.5 16 10l4.5 10.5M13 17h6'],
  limit: [`M4 17.5a9 9 0 1 1 16 0M12 14l4-4.5${circle(12, 14.5, 1.3)}`],
  link: [
    'M10 14a4 4 0 0 0 5.7 0l3.6-3.6a4 4 0 0 0-5.7-5.7l-1.3 1.3M14 10a4 4 0 0 0-5.7 0l-3.6 3.6a4 4 0 0 0 5.7 5.7l1.3-1.3',
  ],
  list: ['M8.5 6h12M8.5 12h12M8.5 18h12', dots(1.2, [4.5, 6], [4.5, 12], [4.5, 18])],
  loan: [
    `${circle(12, 7, 4)}M12 5.5v3M3 14.5h3v6H3M6 15.5c2-1.2 4.2-1 6 .5h2.2a1.5 1.5 0 0 1 0 3H11.5M14.8 18.5l3.8-2.2a1.6 1.6 0 0 1 1.7 2.7c-2.7 1.6-5 2-7.8 2H6`,
  ],
  lock: [lock, circle(12, 15.7, 1.3)],
  lockKey: [lock, dots(1.1, [8.5, 15.7], [12, 15.7], [15.5, 15.7])],
  luckyMoney: [`${redPacket}M5 8.5c4 3 10 3 14 0${circle(12, 11.5, 2.3)}`],
  luckyMoneyAdd: [
    `M19 10V4.5a2 2 0 0 0-2-2H7a2 2 0 0 0-2 2v15a2 2 0 0 0 2 2h4.5M5 8.5c4 3 10 3 14 0M17.5 14v7M14 17.5h7`,
  ],
  mapPin: [`M12 21.5c4.7-4.8 7-8.4 7-11.5a7 7 0 0 0-14 0c0 3.1 2.3 6.7 7 11.5Z${circle(12, 10, 2.5)}`],
  mark: [`${clock}M7.5 14.5 12 8.5l4.5 6`],
  message: [
    'M5 4h14a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2h-7l-4.5 3.8V17H5a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2M7.5 8.8h9M7.5 12.5h5.5',
  ],
  messageCode: [
    'M5 4h14a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2h-7l-4.5 3.8V17H5a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2',
    dots(1.2, [8, 10.5], [12, 10.5], [16, 10.5]),
  ],
  minusCircle: [`${clock}M7.5 12h9`],
  mobile: [`${phone}M10.5 18.5h3`],
  mobileKey: [`${phone}${circle(10.7, 10.5, 2)}M12.7 10.5h2.6v1.7M10.5 18.5h3`],
  mobileShield: [
    `M17.5 8V5A2.5 2.5 0 0 0 15 2.5H8A2.5 2.5 0 0 0 5.5 5v14A2.5 2.5 0 0 0 8 21.5h4M10 5.5h3M17 11.5l4 1.5v2.7c0 2.5-1.6 4.3-4 5.3-2.4-1-4-2.8-4-5.3V13ZM15.3 16l1.3 1.3 2.2-2.4`,
  ],
  mobileTopup: [
    `M17.5 9V5A2.5 2.5 0 0 0 15 2.5H8A2.5 2.5 0 0 0 5.5 5v14A2.5 2.5 0 0 0 8 21.5h4M9.8 18.5h2M17.5 21v-8M14.3 16l3.2-3.2 3.2 3.2`,
  ],
  moneyBag: [
    'M9 7 7 3.5c1.6-.6 3-.2 5 .5 2-.7 3.4-1.1 5-.5L15 7M9 7h6c3 2.5 5 6 5 9a4.5 4.5 0 0 1-4.5 4.5h-7A4.5 4.5 0 0 1 4 16c0-3 2-6.5 5-9ZM14 12c-.4-.8-1.1-1.2-2-1.2-1.1 0-2 .6-2 1.5 0 2.2 4 1.1 4 3.3 0 .9-.9 1.5-2 1.5-.9 0-1.7-.4-2-1.2M12 9.7v1.1M12 17.1v1',
  ],
  more: ['', dots(1.7, [5, 12], [12, 12], [19, 12])],
  note: [
    'M13 4H6a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-7M9.5 14.5v-2.7l8.2-8.2a1.5 1.5 0 0 1 2.1 0l.6.6a1.5 1.5 0 0 1 0 2.1l-8.2 8.2Z',
  ],
  person: [person],
  personAdd: [`${circle(10, 8, 4)}M2.5 20.5c.6-3.9 3.6-6.2 7.5-6.2 1.5 0 2.9.3 4 1M18 13.5v7M14.5 17h7`],
  personRemove: [`${circle(10, 8, 4)}M2.5 20.5c.6-3.9 3.6-6.2 7.5-6.2 1.5 0 2.9.3 4 1M14.5 17h7`],
  personSwap: [
    `${circle(9, 7.5, 3.7)}M2.5 19.5c.5-3.7 3-5.7 6.5-5.7 1 0 1.9.15 2.7.5M14 16.2h7.5l-2.3-2.3M21.5 20H14l2.3 2.3`,
  ],
  piggy: [`${piggy}M10 9.2c1.3-.4 2.7-.4 4 0`, circle(16.2, 11.3, 1)],
  piggyAdd: [`${piggy}M9.5 12.5h5M12 10v5`],
  piggyCheck: [`${piggy}M9 12.5l2 2 3.5-3.8`],
  plane: [
    'M10.5 13.5 3 11l1.5-1.5 7.5.7 4.8-4.8a1.9 1.9 0 0 1 2.7 2.7l-4.8 4.8.7 7.5L14 22l-2.5-7.5-3.2 3.2.3 2.3-1.3 1.3-1.5-3.6-3.6-1.5 1.3-1.3 2.3.3Z',
  ],
  plug: ['M13.5 2.5 5 13.5h6L10 21.5l9-11.5h-6.2Z'],
  plusCircle: [`${clock}M12 7.5v9M7.5 12h9`],
  qr: [qr, qrDots],
  qrScan: [
    'M3.5 8V5.5a2 2 0 0 1 2-2H8M16 3.5h2.5a2 2 0 0 1 2 2V8M20.5 16v2.5a2 2 0 0 1-2 2H16M8 20.5H5.5a2 2 0 0 1-2-2V16M3 12h18',
    'M8 7.5h3v2.5H8ZM13 7.5h3v2.5h-3ZM8 14h3v2.5H8ZM13 14h3v2.5h-3Z',
  ],
  question: [`${clock}M9.3 9.6a2.8 2.8 0 1 1 4.1 2.5c-.9.5-1.4 1-1.4 2`, circle(12, 16.9, 1.05)],
  questionTalk: [
    'M8.5 3.5h9a3 3 0 0 1 3 3v5a3 3 0 0 1-3 3H17v3l-3.5-3h-5a3 3 0 0 1-3-3v-5a3 3 0 0 1 3-3M3.3 10v6.5a3 3 0 0 0 3 3h.4v2.3l2.6-2.3h3M11 7.3a2 2 0 1 1 2.9 1.8c-.6.3-.9.7-.9 1.2',
    circle(13, 12, 0.9),
  ],
  rename: [
    'M11 4.5H5.5a2 2 0 0 0-2 2v11a2 2 0 0 0 2 2H11M15 4.5h3.5a2 2 0 0 1 2 2v11a2 2 0 0 1-2 2H15M13 2.5v19M11 2.5h4M11 21.5h4M6.7 15l2-6h.1',
  ],
  rosette: [
    `${circle(12, 9.5, 6)}M8.3 14.5 7 21.5l5-2.5 5 2.5-1.3-7M12 6.7l.9 1.8 2 .3-1.45 1.4.35 2L12 11.25l-1.8.95.35-2L9.1 8.8l2-.3Z`,
  ],
  save: [
    'M5.5 3.5h10.7l4.3 4.3v10.7a2 2 0 0 1-2 2h-13a2 2 0 0 1-2-2v-13a2 2 0 0 1 2-2M7.5 20.5v-6.5h9v6.5M8 3.5v4.5h6.5V3.5',
  ],
  search: [`${circle(10.7, 10.7, 6.9)}M15.8 15.8l4.9 4.9`],
  send: ['M21 3 10.5 13.5M21 3l-6.7 18-3.8-7.5L3 9.7Z'],
  share: [`${circle(6, 12, 2.7)}${circle(17.5, 5.7, 2.7)}${circle(17.5, 18.3, 2.7)}M8.4 10.7l6.7-3.7M8.4 13.3l6.7 3.7`],
  shieldCheck: [`${shield}M8.3 12l2.7 2.7 4.8-5`],
  shop: [
    'M4.5 10.5V19a1.5 1.5 0 0 0 1.5 1.5h12a1.5 1.5 0 0 0 1.5-1.5v-8.5M5 3.5h14l2 5a2.9 2.9 0 0 1-6 .3 3 3 0 0 1-6 0A2.9 2.9 0 0 1 3 8.5ZM9.5 20.5v-5.5h5v5.5',
  ],
  sort: ['M7.5 4.5v15M3.5 8.5l4-4 4 4M16.5 19.5v-15M12.5 15.5l4 4 4-4'],
  star: ['M12 3.3l2.7 5.5 6 .9-4.35 4.2 1.05 6L12 17.05 6.6 19.9l1.05-6L3.3 9.7l6-.9Z'],
  stop: [`${clock}M5.7 5.7l12.6 12.6`],
  swap: [swap],
  tag: [`M3.5 4.5a1 1 0 0 1 1-1h7.3l8.5 8.5a2 2 0 0 1 0 2.8l-5.5 5.5a2 2 0 0 1-2.8 0L3.5 11.8Z`, circle(8, 8, 1.4)],
  tax: [`${receipt}M9 15.5l6-7`, dots(1.3, [9.3, 9.3], [14.7, 14.7])],
  ticket: [
    'M3 8V6.5a1.5 1.5 0 0 1 1.5-1.5h15A1.5 1.5 0 0 1 21 6.5V9.5a2.5 2.5 0 0 0 0 5v3a1.5 1.5 0 0 1-1.5 1.5h-15A1.5 1.5 0 0 1 3 17.5v-3a2.5 2.5 0 0 0 0-5ZM14.5 5.5v2M14.5 11v2M14.5 16.5v2',
  ],
  train: [
    `M8 3h8a3 3 0 0 1 3 3v8.5a3 3 0 0 1-3 3H8a3 3 0 0 1-3-3V6a3 3 0 0 1 3-3M5 11.5h14M12 4v7.5M8 17.5 5.5 21M16 17.5l2.5 3.5M7.3 19.5h9.4`,
    dots(1.1, [8.5, 14.5], [15.5, 14.5]),
  ],
  transfer: ['M3.5 9h15M14.5 5l4 4-4 4M3.5 15.5h8.5M3.5 19.5h5'],
  transferFast: [`M14 3.7A8.5 8.5 0 1 1 3.5 12M12 7v5l3.2 2M2 4h6.5M2 7.5h4`],
  trash: [
    'M4 6.5h16M9 6.5V4.7A1.2 1.2 0 0 1 10.2 3.5h3.6A1.2 1.2 0 0 1 15 4.7v1.8M6 6.5l.8 12.2a2 2 0 0 0 2 1.8h6.4a2 2 0 0 0 2-1.8L18 6.5M10 10.5v6M14 10.5v6',
  ],
  tv: [`${box(2.5, 6.5, 19, 12, 2.5)}M8 3l4 3.5L16 3M8 21.5h8`],
  umbrella: [
    'M12 3.5v-1M3 13a9 9 0 0 1 18 0c-1-1-2-1.5-3-1.5s-2 .5-3 1.5c-1-1-2-1.5-3-1.5S10 12 9 13c-1-1-2-1.5-3-1.5S4 12 3 13ZM12 11.5V19a2 2 0 0 0 4 0',
  ],
  unlock: [`${box(4.5, 10.5, 15, 10.5, 2.5)}M8 10.5V7.5a4 4 0 0 1 7.7-1.5`, circle(12, 15.7, 1.3)],
  upload: ['M12 15.5V4M7 8.5l5-5 5 5M4 16.5v2a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-2'],
  wallet: [wallet],
  warning: ['M10.3 4.3a2 2 0 0 1 3.4 0l7.7 13.2a2 2 0 0 1-1.7 3H4.3a2 2 0 0 1-1.7-3ZM12 9.5v4.5', circle(12, 17, 1.05)],
  wifi: ['M3 9.5a13 13 0 0 1 18 0M6 13a8.5 8.5 0 0 1 12 0M9 16.3a4.3 4.3 0 0 1 6 0', circle(12, 19.3, 1.2)],
  backspace: ['M8 5h11a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H8l-5.5-7ZM11 9.5l5 5M16 9.5l-5 5'],
  bag: [bag],
} as const satisfies Record<string, Drawing>;

/** What each name that screens use is drawn as. */
export const glyphs = {
  // General
  'icon-247': 'headset',
  'icon-atm': 'atm',
  'icon-avatar': 'avatar',
  'icon-back': 'arrowLeft',
  'icon-baohiem': 'umbrella',
  'icon-biometric': 'fingerprint',
  'icon-change-pin': 'lockKey',
  'icon-check': 'check',
  'icon-chuyenkhoan': 'swap',
  'icon-chuyentien': 'transfer',
  'icon-circle-check': 'checkCircle',
  'icon-close': 'close',
  'icon-contact': 'addressBook',
  'icon-didong': 'mobile',
  'icon-dropdown': 'arrowDown',
  'icon-dtcodinh': 'landline',
  'icon-dv-the': 'card',
  'icon-email': 'envelope',
  'icon-hoidap': 'questionTalk',
  'icon-home-old': 'home',
  'icon-hotline': 'handset',
  'icon-interne': 'info',
  'icon-internet': 'wifi',
  'icon-khachsan': 'hotel',
  'icon-lichsu': 'history',
  'icon-loyaty': 'gift',
  'icon-menu-account': 'wallet',
  'icon-more': 'more',
  'icon-note': 'note',
  'icon-notification': 'bell',
  'icon-product': 'grid',
  'icon-product-hoadon': 'bill',
  'icon-qr': 'qr',
  'icon-redeem': 'gift',
  'icon-save': 'save',
  'icon-search': 'search',
  'icon-setting': 'gear',
  'icon-show': 'eye',
  'icon-softtoken': 'mobileShield',
  'icon-tattoan': 'piggyCheck',
  'icon-thanhtoan': 'billPay',
  'icon-the-thanhtoan': 'cardCheck',
  'icon-the-tindung': 'card',
  'icon-thue': 'tax',
  'icon-tietkiem': 'piggy',
  'icon-truyenhinh': 'tv',
  'icon-tt-hoadon': 'billPay',
  'icon-ve-tauxe': 'train',
  'icon-visibiity': 'eyeOff',
  // Home menu, older
  home_247: 'transferFast',
  home_chuyenkhoan: 'swap',
  home_naptien: 'mobileTopup',
  home_qr: 'qr',
  home_softtoken: 'mobileShield',
  home_thanhtoan: 'billPay',
  home_the: 'card',
  home_tietkiem: 'piggy',
  // Settings
  setting_biometric: 'fingerprint',
  setting_change_account: 'personSwap',
  setting_change_limit: 'limit',
  setting_change_pass: 'key',
  setting_change_pin: 'lockKey',
  setting_employee: 'person',
  'id-card': 'idCard',
  setting_language: 'language',
  setting_pin: 'lock',
  setting_softtoken: 'mobileShield',
  // Cards and their history
  add: 'add',
  biometric: 'fingerprint',
  card: 'card',
  delete: 'trash',
  doipinthe: 'cardPin',
  edit: 'edit',
  failed: 'closeCircle',
  info: 'info',
  interbank: 'bank',
  lichsuthe: 'cardHistory',
  lockthe: 'cardLock',
  more: 'more',
  qzb: 'mark',
  sendtrasoat: 'send',
  thanhtoanthe: 'cardPay',
  trasoat: 'documentSearch',
  // Bills and top-ups
  chondichvu: 'list',
  codinh: 'landline',
  dien: 'plug',
  dientu: 'mobileKey',
  hocphi: 'graduation',
  inbox: 'inbox',
  internet: 'wifi',
  khachsan: 'hotel',
  mathe: 'ticket',
  napgame: 'game',
  napthe: 'mobileTopup',
  nuoc: 'drop',
  truyenhinh: 'tv',
  ttoan: 'billPay',
  // Accounts, older
  chuyen_khoan: 'swap',
  doi_qua: 'gift',
  doi_ten: 'rename',
  khoa_the: 'cardLock',
  lich_su: 'history',
  mo_tiet_kiem: 'piggyAdd',
  nap_tien: 'mobileTopup',
  thanh_toan: 'billPay',
  thanh_toan2: 'cardPay',
  // Money abroad
  'icon-ttr': 'globeMoney',
  'icon-ttr-check': 'checkCircle',
  'icon-ttr-circle': 'circle',
  'icon-ttr-create-file': 'documentAdd',
  'icon-ttr-down': 'arrowDown',
  'icon-ttr-dropdown': 'arrowDown',
  'icon-ttr-empty': 'inbox',
  'icon-ttr-exchange': 'exchange',
  'icon-ttr-invest': 'invest',
  'icon-ttr-manager-file': 'folder',
  'icon-ttr-next': 'arrowRight',
  'icon-ttr-querry': 'documentSearch',
  'icon-ttr-relativeAllowance': 'heartHand',
  'icon-ttr-search': 'search',
  'icon-ttr-share': 'share',
  'icon-ttr-subsistence': 'cash',
  'icon-ttr-tuition': 'graduation',
  'icon-ttr-up': 'arrowUp',
  'icon-upload': 'upload',
  // Accounts
  account_bt: 'star',
  account_chitiet: 'document',
  account_chuyenkhoan: 'swap',
  account_doiqua: 'gift',
  account_doiten: 'rename',
  account_down: 'arrowDown',
  account_dvthe: 'card',
  account_face: 'face',
  account_guigop: 'piggyAdd',
  account_hoantien: 'cashBack',
  account_khoanvay: 'loan',
  account_khoathe: 'cardLock',
  account_lichsu: 'history',
  account_naptien: 'mobileTopup',
  account_taikhoan: 'wallet',
  account_tattoan: 'piggyCheck',
  account_thanhtoan: 'billPay',
  account_thanhtoan2: 'cardPay',
  account_tietkiem: 'piggy',
  account_tietkiem2: 'moneyBag',
  icomEvoucher: 'ticket',
  // QR, services, notifications and lucky money
  account_bt_new: 'star',
  check_box: 'check',
  contract: 'contract',
  'create-lixi': 'luckyMoneyAdd',
  dot: 'dot',
  home_chuyenkhoan_new: 'swap',
  home_naptien_new: 'mobileTopup',
  home_qr_new: 'qr',
  home_softtoken_new: 'mobileShield',
  home_thanhtoan_new: 'billPay',
  home_the_new: 'card',
  home_tietkiem_new: 'piggy',
  'icon-detail': 'arrowRight',
  'icon-home': 'home',
  icon_bond: 'bond',
  icon_bond_new: 'bond',
  lixi: 'luckyMoney',
  'lixi-camera': 'camera',
  'lixi-download': 'download',
  'lixi-share': 'share',
  'noti-calendar': 'calendar',
  'noti-empty': 'inbox',
  'noti-list': 'list',
  'noti-search': 'search',
  product_loan: 'loan',
  qr_code: 'qr',
  qr_galery: 'image',
  qr_quet: 'qrScan',
  qr_save: 'download',
  qr_share: 'share',
  qzb_guide: 'guide',
  qzb_otp_sms: 'messageCode',
  qzb_plus: 'plusCircle',
  qzb_plus_the: 'card',
  qzb_plus_theatm: 'atm',
  qzb_plus_thetindung: 'cardCheck',
  qzb_plus_traiphieu: 'bond',
  qzb_plus_tygia: 'exchange',
  suggest: 'bulb',
  virtual_account_add: 'personAdd',
  virtual_account_cancel: 'personRemove',
  // Everyday signs
  'checkbox-unchecked': 'circle',
  bank: 'bank',
  bulb: 'bulb',
  calendar: 'calendar',
  camera: 'camera',
  'chevron-down': 'arrowDown',
  'chevron-up': 'arrowUp',
  clock: 'clock',
  copy: 'copy',
  download: 'download',
  filter: 'filter',
  flag: 'flag',
  image: 'image',
  link: 'link',
  'map-marker': 'mapPin',
  message: 'message',
  'minus-circle': 'minusCircle',
  plane: 'plane',
  backspace: 'backspace',
  'plus-circle': 'plusCircle',
  question: 'question',
  rosette: 'rosette',
  shield: 'shieldCheck',
  shop: 'shop',
  sort: 'sort',
  star: 'star',
  stop: 'stop',
  tag: 'tag',
  unlock: 'unlock',
  user: 'person',
  warning: 'warning',
} as const satisfies Record<string, keyof typeof drawings>;
