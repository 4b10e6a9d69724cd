/*
 * Shows a fixed set of texts as QR codes, each drawn on the server as an SVG inside a button with
 * its name. Pressing a button makes the browser turn that SVG into a PNG and download it.
 */
import { toQR } from 'toqr';
import { Colors } from '../app/themes/colors';
import { Corners } from '../app/themes/sizes';
import { type Reader, wordsFor } from './call';
import { CREDIT_CODES } from './creditOffers';
import { printedCode, shownByAtm } from './merchants';
import { page } from './page';

/**
 * The key is the caption under the code and, with ".png" added, the name of the saved picture. The
 * value is the text that a scanner reads.
 */
const CODES: Record<string, string> = {
  'Cà phê Góc Phố: quầy thu ngân': printedCode('0101234501', 'QUAY01'),
  'Tạp hoá Hạnh Phúc: trà sen': printedCode('0101234502', 'QUAY02', { bill: 'SP001' }),
  'Tạp hoá Hạnh Phúc: bánh cốm': printedCode('0101234502', 'QUAY02', { bill: 'SP002' }),
  'ATM: minhquan, duclong': shownByAtm('970499', 'ATM00123'),
  ...CREDIT_CODES,
  'Giấy tờ trái phiếu': 'QZBBONDDSB0002',
};

/**
 * Draws one code with a single path, a unit square for each dark dot. The SVG has to stay the
 * button's first child, because the page's script serializes `firstChild`.
 */
function drawn(text: string) {
  const dots = toQR(text);
  // The dots come as one flat list, row after row, of a square: 441 dots make a side of 21.
  const side = Math.sqrt(dots.length);
  // With a side of 21, dot 45 is column 3 of row 2, and the margin of 4 moves it to "M7 6".
  // `Array.from` makes an ordinary array, which can hold strings even if the dots are a typed
  // array.
  const path = Array.from(dots, (dark, at) => (dark ? `M${(at % side) + 4} ${Math.floor(at / side) + 4}h1v1h-1z` : ''));
  // Four empty units on both sides, the quiet zone that QR readers expect: 21 becomes 29.
  const size = side + 8;
  // The white ground belongs to the drawing itself, since the canvas for the saved picture starts
  // out transparent.
  return `<svg viewBox="0 0 ${size} ${size}" width="260"><path fill="#fff" d="M0 0h${size}v${size}H0z"/><path d="${path.join('')}"/></svg>`;
}

/** What merchants, ATMs and papers of the bank show to the app's scanner. Who has no camera saves one as a picture. */
export const codesPage = (reader: Reader) =>
  page(
    reader,
    ['Mã để quét', 'Codes to scan'],
    `<a href="/sms">${wordsFor(reader, ['Tin nhắn SMS', 'SMS'])}</a><p>${wordsFor(reader, [
      'Đưa mã vào trước camera, hoặc bấm vào mã để lưu thành ảnh rồi chọn ảnh đó khi quét mã ("Chọn ảnh").',
      'Hold one before the camera, or press it to save it as a picture and choose that in the scanner ("From a photo").',
    ])}</p>
<style>main{display:flex;flex-wrap:wrap;gap:1em}main button{width:260px;margin:0;padding:0 0 1em;overflow:hidden;
border-radius:${Corners.card}px;font-weight:normal;color:inherit;background:${Colors.white}}</style>
<main>${Object.entries(CODES)
      .map(([name, text]) => `<button>${drawn(text)}<br>${name}</button>`)
      .join('')}</main>
<script>
  onclick = async ({ target }) => {
    const code = target.closest('button');
    if (!code) return;
    const picture = new Image(520, 520);
    picture.src = 'data:image/svg+xml,' + encodeURIComponent(new XMLSerializer().serializeToString(code.firstChild));
    await picture.decode();
    const canvas = Object.assign(document.createElement('canvas'), { width: 520, height: 520 });
    canvas.getContext('2d').drawImage(picture, 0, 0, 520, 520);
    Object.assign(document.createElement('a'), { href: canvas.toDataURL(), download: code.innerText.trim() + '.png' }).click();
  };
</script>`,
  );
