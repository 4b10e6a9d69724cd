// Draws the pig game's animations, which the bank serves: `npx node tools/animations.mjs`, after a drawing has changed.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { gif } from './art/gif.mjs';
import { coin, disc, picture, piggy, put, rect, shape, sparkle, words } from './art/kit.mjs';
import { findChromium, root } from './setup.mjs';

const [WIDTH, HEIGHT, FRAMES] = [207, 448, 10];
const light = '#FFE2A0';
const turn = 2 * Math.PI;

const rays = (phase, colour) =>
  Array.from({ length: 12 }, (_, ray) =>
    put(207, 470, shape('M0 0-60-900H60Z', colour, 'opacity=".12"'), 1, (ray + phase) * 30),
  ).join('');
const hat = shape('M-14-23 0-40 14-23Z', 'yellow') + disc(0, -40, 4, '#fff');
const pig = (colour) => piggy(colour) + hat;
const around = (count, radius, phase, thing) =>
  Array.from({ length: count }, (_, place) => {
    const angle = ((place + phase) / count) * turn;
    return put(207 + radius * Math.cos(angle), 470 + radius * Math.sin(angle), thing(place));
  }).join('');
const scene = (ground, inside) =>
  picture(WIDTH, HEIGHT, rect(0, 0, 414, 896, 0, ground) + inside, { at: [0, 0, 414, 896] }).svg;

/** By the phase of the movement, from 0 to 1; the last frame leads to the first. */
const ANIMATIONS = {
  intro: (phase) =>
    scene(
      '#C4261B',
      rays(phase, '#fff') +
        words(207, 210, 'Vellagro', 62, light, { weight: 800, family: 'Nunito' }) +
        ['pink', 'teal', 'yellow', 'violet', 'orange']
          .map((colour, place) => {
            const jump = Math.abs(Math.sin((phase + place / 5) * turn));
            return put(
              [207, 100, 314, 140, 280][place],
              [390, 490, 490, 610, 610][place] - 26 * jump,
              pig(colour),
              1.25,
            );
          })
          .join('') +
        put(60, 330, sparkle(0, 0, 12 + 5 * Math.sin(phase * turn), light)) +
        put(350, 330, sparkle(0, 0, 12 - 5 * Math.sin(phase * turn), light)),
    ),
  success: (phase) =>
    scene(
      '#D4351F',
      rays(phase, light) +
        disc(207, 470, 118, '#FFD873') +
        around(8, 150 + 14 * Math.sin(phase * turn), phase, () => coin(17)) +
        put(207, 480 - 14 * Math.abs(Math.sin(phase * turn)), pig('pink'), 2),
    ),
  fail: (phase) =>
    scene(
      '#3B2A63',
      disc(207, 470, 118, '#55418A') +
        around(3, 140, phase, () => sparkle(0, 0, 9, '#B9A6F2')) +
        put(207, 480, pig('violet'), 2, 7 * Math.sin(phase * turn)) +
        ['Chúc bạn', 'may mắn lần sau']
          .map((text, row) => words(207, 236 + 42 * row, text, 34, light, { weight: 800, family: 'Nunito' }))
          .join(''),
    ),
};

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage();
const font = readFileSync(join(root, 'app/assets/fonts/Nunito-ExtraBold.ttf')).toString('base64');
await page.setContent(
  `<style>@font-face{font-family:Nunito;font-weight:800;src:url(data:font/ttf;base64,${font})}</style><b style="font:800 9px Nunito">a</b>`,
);
await page.evaluate(() => document.fonts.ready);

mkdirSync(join(root, 'bank/animations'), { recursive: true });
await page.setViewportSize({ width: WIDTH, height: HEIGHT });
for (const [name, draw] of Object.entries(ANIMATIONS)) {
  const frames = [];
  for (let frame = 0; frame < FRAMES; frame++) {
    await page.evaluate(
      (svg) => {
        document.body.style.margin = 0;
        document.body.innerHTML = svg;
      },
      draw(frame / FRAMES),
    );
    const png = (await page.screenshot()).toString('base64');
    const pixels = await page.evaluate(async (data) => {
      const image = await createImageBitmap(await (await fetch(`data:image/png;base64,${data}`)).blob());
      const context = new OffscreenCanvas(image.width, image.height).getContext('2d');
      context.drawImage(image, 0, 0);
      return [...context.getImageData(0, 0, image.width, image.height).data];
    }, png);
    frames.push(Uint8Array.from(pixels));
  }
  const file = gif(frames, WIDTH, HEIGHT, 9);
  writeFileSync(join(root, `bank/animations/${name}.gif`), file);
  console.log(`${name}: ${Math.round(file.length / 1024)} KB`);
}
await browser.close();
