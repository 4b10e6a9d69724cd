import type { Sms } from './bank';
import { written } from './clock';

const escaped = (text: string) => text.replace(/[&<>]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** What all phones have been sent, the newest first. The page follows by itself. */
export const smsPage = (all: readonly Sms[]) => `<!doctype html><html lang="vi"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>SMS</title>
<style>body{font:16px/1.4 system-ui;max-width:40em;margin:1.5em auto;padding:0 1em}li{margin:1em 0}ul{padding:0;list-style:none}</style>
<h1>SMS</h1><a href="/codes">Codes to scan</a><ul aria-live="polite">${
  all
    .map(({ to, text, at }) => `<li>${written(at, 'HH:mm:ss')} · ${to}<br>${escaped(text)}</li>`)
    .reverse()
    .join('') || '<li>Nothing has come yet. Codes appear here when somebody signs in or pays.</li>'
}</ul>
<script>
  const list = (page) => page.querySelector('ul');
  setInterval(async () => {
    const answer = await fetch('').catch(() => undefined);
    if (!answer) return;
    const news = list(new DOMParser().parseFromString(await answer.text(), 'text/html'));
    if (news.innerHTML !== list(document).innerHTML) list(document).replaceWith(news);
  }, 1000);
</script>`;
