/*
 * Builds the page that lists whatever `onDesk` returns, each entry with one button per possible
 * verdict. A button carries the item's code and its verdict as JSON in `data-answer`. The script
 * at the end posts that text unchanged to `/test/clerk` and then reloads, so the list is built
 * anew after every answer.
 */
import type { Bank } from './bank';
import { type Reader, type Words, wordsFor } from './call';
import { page } from './page';
import { papersFor } from './remittancePapers';
import { isFile, isOrder, onDesk, type Verdict } from './remittances';

/** Where a developer is the clerk who looks at files, orders and questions about transfers abroad. */
export function clerkPage(bank: Bank, reader: Reader) {
  // Has to come before `onDesk` is read, so that the list shows the desk as it is after catching
  // up.
  bank.catchUp();
  const say = (...words: Words) => wordsFor(reader, words);
  // Without a verdict the JSON holds just the code, and that is how the approving buttons answer.
  // The attribute stands in single quotes because JSON brings double ones.
  const button = (text: string, code: string, verdict: Verdict = {}) =>
    `<button data-answer='${JSON.stringify({ code, ...verdict })}'>${text}</button>`;
  const waiting = onDesk(bank).map((one) => {
    const { code, cif } = one;
    const who = `<small>${code} · ${bank.customers.get(cif)?.fullName ?? ''}</small><br>`;
    if (isFile(one)) {
      const { purposeCode, beneficiaryName, amount = '', currency } = one.data;
      // Just the first paper for this purpose can be reported as missing from here.
      const [paper] = papersFor(purposeCode, (words) => say(...words));
      return `${who}${purposeCode} · ${amount} ${currency}<br>${beneficiaryName.replace(/[<&]/g, ' ')}<br>
${button(say('Duyệt', 'Approve'), code)}
${button(say('Sai số tiền', 'Wrong amount'), code, { wrong: ['NLOL05'] })}
${button(say('Sai ngân hàng', 'Wrong bank'), code, { wrong: ['NLOL03'] })}
${button(say('Sai người thụ hưởng', 'Wrong beneficiary'), code, { wrong: ['NLOL04'] })}
${button(`${say('Thiếu', 'Missing')}: ${paper?.name}`, code, { papers: paper ? [paper.code] : [] })}`;
    }
    if (isOrder(one))
      return `${who}${say('Lệnh chuyển tiền', 'Transfer order')}<br>
${button(say('Đã chuyển', 'Sent'), code)}
${button(say('Bị trả lại', 'Came back'), code, { fails: true })}`;
    // Whatever is neither a file nor an order ends up here, so a new kind of item needs its own
    // check above.
    return `${who}${say('Yêu cầu tra soát', 'Tracing request')}<br>
${button(say('Tiền đã đến', 'Found'), code)}
${button(say('Hỏi khách hàng', 'Ask the customer'), code, { asks: true })}`;
  });
  // With nothing waiting, `join` gives an empty string, which is falsy, so the sentence after `||`
  // takes the list's place.
  return page(
    reader,
    ['Giao dịch viên', 'Clerk'],
    `<ul>${
      waiting.map((one) => `<li>${one}</li>`).join('') ||
      `<li>${say('Không có gì chờ xử lý.', 'Nothing waits for an answer.')}</li>`
    }</ul>
<script>
  onclick = async ({ target: { dataset } }) => {
    if (!dataset.answer) return;
    await fetch('/test/clerk', { method: 'POST', body: dataset.answer });
    location.reload();
  };
</script>`,
  );
}
