/**
 * Draws the app's pictures from the tables in tools/art and writes the typed tables that screens take them from.
 *
 *   npx node tools/art.mjs            draws what is new or changed
 *   npx node tools/art.mjs --check    only says whether everything is drawn and nothing is left over
 *   npx node tools/art.mjs --sheet    puts all pictures on one page each table: /tmp/art-*.png
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { cards } from './art/cards.mjs';
import { game } from './art/game.mjs';
import { gifts } from './art/gifts.mjs';
import { keepsakes } from './art/keepsakes.mjs';
import { banks, suppliers, topUps } from './art/marks.mjs';
import { phone } from './art/phone.mjs';
import { pictures } from './art/pictures.mjs';
import { rewards } from './art/rewards.mjs';
import { findChromium } from './setup.mjs';

const app = join(import.meta.dirname, '../app');
const assets = join(app, 'assets');
const ledger = join(import.meta.dirname, 'art/drawn.json');

const tables = [
  {
    name: 'Images',
    file: 'images',
    folder: 'images',
    table: pictures,
    says: 'Pictures by name; screens also look one up by a name held in data.',
  },
  { name: 'CardArt', file: 'artwork', folder: 'cards', table: cards, says: 'The faces of the bank’s cards.' },
  { name: 'BankLogos', file: 'artwork', folder: 'banks', table: banks, says: 'By bank code.' },
  {
    name: 'SupplierLogos',
    file: 'artwork',
    folder: 'suppliers',
    table: suppliers,
    says: 'By the sub-group code of who sends the bill.',
  },
  {
    name: 'TopUpLogos',
    file: 'artwork',
    folder: 'topups',
    table: topUps,
    says: 'By the sub-group code of the phone company.',
  },
  { name: 'GamePictures', file: 'artwork', folder: 'game', table: game, says: 'The pig-smashing game.' },
  // The bank sends these by address: the app has no table of them.
  { folder: '../../bank/pictures', table: { ...gifts, ...keepsakes, ...rewards } },
  // The app's settings name these files; no screen does.
  { folder: 'phone', table: phone },
];

/** File of every drawn picture; names that show the same drawing share one. */
const files = new Map();
const modules = {};
const shown = new Map();
for (const { name, file, folder, table, says } of tables) {
  // Whoever asks for a file by its address finds it there.
  const seen = name ? shown : new Map();
  const pathOf = (key) => {
    const drawing = table[key];
    if (typeof drawing === 'string') return pathOf(drawing);
    if (!drawing?.svg) throw new Error(`${name}.${key} has no drawing`);
    const { svg, size = 3, type = 'webp' } = drawing;
    if (!seen.has(svg)) {
      seen.set(svg, `${folder}/${key}`);
      files.set(`${folder}/${key}${size === 1 ? '' : `@${size}x`}.${type}`, { ...drawing, size });
    }
    return seen.get(svg);
  };
  if (!name) {
    Object.keys(table).forEach(pathOf);
    continue;
  }
  const rows = Object.keys(table).map(
    (key) => `  get ${key}() {\n    return require('../assets/${pathOf(key)}.webp');\n  },`,
  );
  modules[file] ??=
    '// Written by tools/art.mjs: change the drawings there.\n\ndeclare const require: (picture: string) => number;\n';
  modules[file] += `\n/** ${says} */\nexport const ${name} = {\n${rows.join('\n')}\n};\n`;
}
modules.images += '\nexport type ImageName = keyof typeof Images;\n';

const kit = ['OpenSans-Regular', 'OpenSans-SemiBold', 'OpenSans-Bold', 'Nunito-ExtraBold'];
const print = ({ svg, w, h, size }) => createHash('sha1').update(`${w} ${h} ${size} ${svg}`).digest('hex').slice(0, 12);
const drawn = existsSync(ledger) ? JSON.parse(readFileSync(ledger, 'utf8')) : {};
const stale = [...files].filter(([path, picture]) => drawn[path] !== print(picture) || !existsSync(join(assets, path)));
const folders = [...new Set(tables.map((t) => t.folder))].filter((folder) => existsSync(join(assets, folder)));
const orphans = folders
  .flatMap((folder) => readdirSync(join(assets, folder)).map((file) => `${folder}/${file}`))
  .filter((path) => !files.has(path));
const written = (file) => join(app, 'themes', `${file}.ts`);
const outdated = Object.keys(modules).filter(
  (file) => !existsSync(written(file)) || readFileSync(written(file), 'utf8') !== modules[file],
);

if (process.argv.includes('--check')) {
  const faults = [
    ...stale.map(([path]) => `${path} is not drawn`),
    ...orphans.map((path) => `${path} belongs to no name`),
    ...outdated.map((file) => `app/themes/${file}.ts is not up to date`),
  ];
  if (faults.length) {
    console.error(`${faults.join('\n')}\nRun: npx node tools/art.mjs`);
    process.exit(1);
  }
  console.log(
    `art: ${files.size} pictures for ${tables.reduce((sum, t) => sum + Object.keys(t.table).length, 0)} names`,
  );
  process.exit();
}

const { chromium } = await import('@playwright/test');
const browser = await chromium.launch({ executablePath: findChromium() });
const faces = kit
  .map((name) => {
    const [family, weight] = name.split('-');
    const data = readFileSync(join(assets, 'fonts', `${name}.ttf`)).toString('base64');
    return `@font-face{font-family:"${family.replace('OpenSans', 'Open Sans')}";font-weight:${{ Regular: 400, SemiBold: 600, Bold: 700, ExtraBold: 800 }[weight]};src:url(data:font/ttf;base64,${data})}`;
  })
  .join('');
const styled = (body) => `<style>${faces}body{margin:0;background:transparent}svg{display:block}</style>${body}`;

const pages = new Map();
const pageFor = async (size) => {
  if (!pages.has(size)) {
    const page = await browser.newPage({ deviceScaleFactor: size, viewport: { width: 1100, height: 1100 } });
    await page.setContent(
      styled(
        `${kit
          .map((name) => {
            const [f, w] = name.split('-');
            return `<i style="font-family:'${f.replace('OpenSans', 'Open Sans')}';font-weight:${{ Regular: 400, SemiBold: 600, Bold: 700, ExtraBold: 800 }[w]}">ăđ</i>`;
          })
          .join('')}<div id="art"></div>`,
      ),
    );
    await page.evaluate(() => document.fonts.ready);
    await page.evaluate(() => document.querySelectorAll('i').forEach((i) => void i.remove()));
    pages.set(size, page);
  }
  return pages.get(size);
};

/** Flat drawings stay exact; large soft ones may lose what no eye sees. */
const toWebp = async (page, png) => {
  const [exact, soft] = await page.evaluate(async (data) => {
    const image = await createImageBitmap(await (await fetch(`data:image/png;base64,${data}`)).blob());
    const canvas = new OffscreenCanvas(image.width, image.height);
    canvas.getContext('2d').drawImage(image, 0, 0);
    const encode = async (quality) => {
      const bytes = new Uint8Array(await (await canvas.convertToBlob({ type: 'image/webp', quality })).arrayBuffer());
      return btoa(Array.from(bytes, (b) => String.fromCharCode(b)).join(''));
    };
    return [await encode(1), await encode(0.9)];
  }, png.toString('base64'));
  return Buffer.from(exact.length > 16000 && soft.length < exact.length * 0.7 ? soft : exact, 'base64');
};

for (const path of orphans) rmSync(join(assets, path));
for (const [path, picture] of stale) {
  const page = await pageFor(picture.size);
  await page.evaluate((svg) => {
    document.getElementById('art').innerHTML = svg;
  }, picture.svg);
  const png = await page.screenshot({
    omitBackground: true,
    clip: { x: 0, y: 0, width: picture.w, height: picture.h },
  });
  mkdirSync(dirname(join(assets, path)), { recursive: true });
  writeFileSync(join(assets, path), path.endsWith('.png') ? png : await toWebp(page, png));
}
for (const [file, text] of Object.entries(modules)) writeFileSync(written(file), text);
writeFileSync(
  ledger,
  `${JSON.stringify(Object.fromEntries([...files].map(([path, picture]) => [path, print(picture)])), null, 2)}\n`,
);

if (process.argv.includes('--sheet')) {
  for (const { folder } of tables) {
    const cells = [...files]
      .filter(([path]) => path.startsWith(`${folder}/`))
      .map(([path, { w, h }]) => {
        const scale = Math.min(1, 150 / w, 150 / h);
        const data = readFileSync(join(assets, path)).toString('base64');
        return `<div><img src="data:image/webp;base64,${data}" width="${w * scale}" height="${h * scale}"><br>${path.slice(folder.length + 1).replace(/@?[\d.]*x?\.webp/, '')}</div>`;
      });
    const page = await browser.newPage({ deviceScaleFactor: 1.5, viewport: { width: 1200, height: 800 } });
    await page.setContent(
      `<style>body{font:9px sans-serif;display:flex;flex-wrap:wrap;gap:14px 8px;align-items:end;text-align:center;margin:10px;background:#e9eaf0}div{min-width:64px}</style>${cells.join('')}`,
    );
    await page.screenshot({ path: `/tmp/art-${basename(folder)}.png`, fullPage: true });
  }
}
await browser.close();
console.log(`art: ${stale.length} drawn, ${orphans.length} removed, ${files.size} in all`);
