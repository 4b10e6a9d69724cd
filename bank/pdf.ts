import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';

/** Narrow: it is read on a phone. */
const PAGE = { width: 360, height: 510, margin: 28, line: 21 };

const font = readFileSync(resolve(__dirname, '../app/assets/fonts/OpenSans-Regular.ttf'));
const u16 = (at: number) => font.readUInt16BE(at);

function table(tag: string) {
  for (let at = 12; at < 12 + 16 * u16(4); at += 16)
    if (font.toString('latin1', at, at + 4) === tag) return font.readUInt32BE(at + 8);
  throw new Error(`The font has no table ${tag}`);
}

/** Where the font says which of its drawings belongs to a letter: ranges of letters, in four columns. */
const letters = (() => {
  const cmap = table('cmap');
  for (let at = cmap + 4; at < cmap + 4 + 8 * u16(cmap + 2); at += 8) {
    const ranges = cmap + font.readUInt32BE(at + 4);
    if (u16(ranges) === 4) return ranges;
  }
  throw new Error('The font does not list its letters');
})();

function glyphOf(letter: string) {
  const code = letter.charCodeAt(0);
  const column = u16(letters + 6);
  let last = letters + 14;
  while (u16(last) < code) last += 2;
  const first = last + 2 + column;
  const [shift, place] = [first + column, first + 2 * column];
  if (u16(first) > code) return 0;
  const glyph = u16(place) ? u16(place + u16(place) + 2 * (code - u16(first))) : code;
  return glyph && (glyph + u16(shift)) % 65_536;
}

const unitsPerEm = u16(table('head') + 18);
const lastWidth = u16(table('hhea') + 34) - 1;
const widthOf = (glyph: number) =>
  Math.round((1000 * u16(table('hmtx') + 4 * Math.min(glyph, lastWidth))) / unitsPerEm);

const written = (text: string) =>
  `<${Array.from(text.normalize('NFC'), (letter) => glyphOf(letter).toString(16).padStart(4, '0')).join('')}>`;

const stream = (content: string, more = '') => `<< /Length ${content.length} ${more}>>\nstream\n${content}\nendstream`;

const lengthOf = (text: string, size: number) =>
  (Array.from(text.normalize('NFC'), (letter) => widthOf(glyphOf(letter))).reduce((sum, one) => sum + one, 0) * size) /
  1000;

/** Breaks a line between words where the page ends. */
function broken(text: string, size: number): string[] {
  const rows: string[] = [];
  for (const word of text.split(' ')) {
    const longer = rows.length ? `${rows.at(-1)} ${word}` : word;
    if (rows.length && lengthOf(longer, size) <= PAGE.width - 2 * PAGE.margin) rows[rows.length - 1] = longer;
    else rows.push(word);
  }
  return rows;
}

/** One page of lines under a title, as a PDF file. */
export function pdfOf(title: string, lines: readonly string[]): Buffer {
  const { width, height, margin, line } = PAGE;
  const head = broken(title, 15);
  const top = height - 44 - head.length * line - 15;
  const text = [
    ...head.map((one, row) => `BT /F1 15 Tf ${margin} ${height - 44 - row * line} Td ${written(one)} Tj ET`),
    ...lines
      .flatMap((one) => broken(one, 12))
      .map((one, row) => `BT /F1 12 Tf ${margin} ${top - row * line} Td ${written(one)} Tj ET`),
  ].join('\n');
  const glyphs = new Set(Array.from([title, ...lines].join('').normalize('NFC'), glyphOf));
  const widths = Array.from(glyphs, (glyph) => `${glyph} [${widthOf(glyph)}]`).join(' ');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${width} ${height}] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>`,
    stream(text),
    '<< /Type /Font /Subtype /Type0 /BaseFont /OpenSans /Encoding /Identity-H /DescendantFonts [6 0 R] >>',
    `<< /Type /Font /Subtype /CIDFontType2 /BaseFont /OpenSans /CIDSystemInfo << /Registry (Adobe) /Ordering (Identity) /Supplement 0 >> /CIDToGIDMap /Identity /FontDescriptor 7 0 R /W [${widths}] >>`,
    '<< /Type /FontDescriptor /FontName /OpenSans /Flags 4 /FontBBox [-600 -300 1300 1100] /ItalicAngle 0 /Ascent 1069 /Descent -293 /CapHeight 714 /StemV 80 /FontFile2 8 0 R >>',
    stream(font.toString('latin1'), `/Length1 ${font.length} `),
  ];
  let file = '%PDF-1.4\n';
  const starts = objects.map((object, index) => {
    const start = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return start;
  });
  const places = starts.map((start) => `${String(start).padStart(10, '0')} 00000 n \n`).join('');
  const count = objects.length + 1;
  const entries = `xref\n0 ${count}\n0000000000 65535 f \n${places}trailer\n<< /Size ${count} /Root 1 0 R >>`;
  return Buffer.from(`${file}${entries}\nstartxref\n${file.length}\n%%EOF\n`, 'latin1');
}
