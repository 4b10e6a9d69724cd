import type { Sms } from './bank';
import { type Reader, wordsFor } from './call';
import { written } from './clock';
import { page } from './page';

const escaped = (text: string) => text.replace(/[&<>]/g, (sign) => `&#${sign.charCodeAt(0)};`);
/** A code, PIN or password, which the customer has to type. */
const SECRET = /(?<= (?:la|is|ma|code) )[\w@]*\d[\w@]*/;

/** What all phones have been sent, the newest first. The page follows by itself. */
export const smsPage = (all: readonly Sms[], reader: Reader) =>
  page(
    reader,
    ['Tin nhắn SMS', 'SMS'],
    `<a href="/codes">${wordsFor(reader, ['Mã để quét', 'Codes to scan'])}</a><ul aria-live="polite">${
      all
        .map(
          ({ to, text, at }) =>
            `<li><small>${written(at, 'HH:mm:ss')} · ${to}</small><br>${escaped(text).replace(SECRET, '<b>$&</b>')}</li>`,
        )
        .reverse()
        .join('') ||
      `<li>${wordsFor(reader, [
        'Chưa có tin nhắn. Mã xác thực hiện ở đây khi có người đăng nhập hoặc thanh toán.',
        'Nothing has come yet. Codes appear here when somebody signs in or pays.',
      ])}</li>`
    }</ul>
<script>
  const list = (page) => page.querySelector('ul');
  setInterval(async () => {
    const answer = await fetch('').catch(() => undefined);
    if (!answer) return;
    const news = list(new DOMParser().parseFromString(await answer.text(), 'text/html'));
    if (news.innerHTML !== list(document).innerHTML) list(document).replaceWith(news);
  }, 1000);
</script>`,
  );
