import type { Bank } from './bank';
import { papersFor } from './remittancePapers';
import { isFile, isOrder, onDesk, type Verdict } from './remittances';

const button = (text: string, code: string, verdict: Verdict = {}) =>
  `<button data-answer='${JSON.stringify({ code, ...verdict })}'>${text}</button>`;

/** Where a developer is the clerk who looks at files, orders and questions about transfers abroad. */
export function clerkPage(bank: Bank) {
  bank.catchUp();
  return `<!doctype html><meta charset="utf-8"><title>Clerk</title>
<style>body{font:16px system-ui;max-width:44em;margin:2em auto;padding:0 1em}li{margin:1em 0}button{margin:.3em .3em 0 0}</style>
<h1>Clerk</h1><ul>${
    onDesk(bank)
      .map((one) => {
        const { code, cif } = one;
        const who = bank.customers.get(cif)?.fullName ?? '';
        if (isFile(one)) {
          const { purposeCode, beneficiaryName, amount = '', currency } = one.data;
          const [paper] = papersFor(purposeCode, ([vietnamese]) => vietnamese);
          return `<li>${code} · ${who} · ${purposeCode} · ${amount} ${currency}<br>${beneficiaryName.replace(/[<&]/g, ' ')}<br>
        ${button('Approve', code)}
        ${button('Wrong amount', code, { wrong: ['NLOL05'] })}
        ${button('Wrong bank', code, { wrong: ['NLOL03'] })}
        ${button('Wrong beneficiary', code, { wrong: ['NLOL04'] })}
        ${button(`Missing: ${paper?.name}`, code, { papers: paper ? [paper.code] : [] })}</li>`;
        }
        if (isOrder(one))
          return `<li>${code} · ${who} · order<br>${button('Sent', code)}${button('Came back', code, { fails: true })}</li>`;
        return `<li>${code} · ${who} · tracing<br>${button('Found', code)}
      ${button('Ask the customer', code, { asks: true, comment: 'Vui lòng bổ sung thông tin.' })}</li>`;
      })
      .join('') || 'Nothing waits for an answer.'
  }</ul>
<script>
  onclick = async ({ target: { dataset } }) => {
    if (!dataset.answer) return;
    await fetch('/test/clerk', { method: 'POST', body: dataset.answer });
    location.reload();
  };
</script>`;
}
