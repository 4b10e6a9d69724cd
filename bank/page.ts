import { Colors } from '../app/themes/colors';
import { Corners } from '../app/themes/sizes';
import { type Reader, type Words, wordsFor } from './call';

const STYLE = `@font-face{font-family:Page;src:url(/fonts/OpenSans-Regular.ttf)}
@font-face{font-family:Page;font-weight:bold;src:url(/fonts/OpenSans-Bold.ttf)}
body{max-width:42em;margin:0 auto;padding:1.5em 1em;font:15px/1.5 Page,sans-serif;color:${Colors.text};background:${Colors.ground}}
h1{margin:0 0 .4em;font-size:20px;color:${Colors.brand}}a{color:${Colors.brand}}small{color:${Colors.quiet}}ul{padding:0;list-style:none}
li{margin:1em 0;padding:.8em 1em;border-radius:${Corners.card}px;background:${Colors.white};overflow-wrap:anywhere}
button{margin:.5em .5em 0 0;padding:.5em 1.2em;border:0;border-radius:${Corners.round}px;font:bold 14px Page,sans-serif;color:${Colors.white};background:${Colors.brand};cursor:pointer}`;

/** What stands beside the app looks like it, and speaks the browser's language. */
export const page = (reader: Reader, title: Words, content: string) =>
  `<!doctype html><html lang="${reader.english ? 'en' : 'vi'}"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${wordsFor(reader, title)}</title><style>${STYLE}</style><h1>${wordsFor(reader, title)}</h1>${content}`;
