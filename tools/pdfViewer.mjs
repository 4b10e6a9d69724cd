import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const read = (path) => readFileSync(join(root, path), 'utf8');
const script = (name) => {
  const text = read(`node_modules/pdfjs-dist/legacy/build/${name}`);
  if (text.includes('</script')) throw new Error(`${name} would end its own script`);
  return `<script type="module">${text}</script>`;
};

/**
 * Makes app/assets/pdfViewer.json: the page that draws PDF files in a web view, with its library inside, so that
 * nothing is loaded from anywhere while the app runs.
 */
export function makePdfViewer() {
  const file = join(root, 'app/assets/pdfViewer.json');
  const page = read('tools/pdf-viewer.html').replace('<!-- library -->', () =>
    ['pdf.worker.min.mjs', 'pdf.min.mjs'].map(script).join('\n'),
  );
  const made = `${JSON.stringify({ page })}\n`;
  if (!existsSync(file) || readFileSync(file, 'utf8') !== made) writeFileSync(file, made);
}
