/*
 * Takes a signed-in customer over to the loan page of the sister bank, and serves that page.
 * generateUrlVoxa files a visit under a fresh random word and puts the word into a link. The open
 * service then gets no more than that link, and finds customer and account again through the
 * visits that both share. A word without a visit is refused.
 */
import { randomUUID } from 'node:crypto';
import { hasAgreedOneself } from '../agreements';
import { answers, books, type Call, Content, notYours, openServices } from '../call';
import { dongAccountOf, inGroups } from '../deposits';
import type { Customer } from '../people';

type Visit = { customer: Customer; account: string };

/** Customers on their way to the sister bank, by the word that they bring along. */
const visits = books(() => new Map<string, Visit>());

/** The loan page, which in life stands with the sister bank. It speaks to the app as theirs does. */
function page({ bank, text, say }: Call) {
  // The page reads no customer from its call, so the visitor word is its only way to the name and
  // account shown below.
  const visit = visits(bank).get(text('visitor'));
  if (!visit) throw notYours();
  const { customer, account } = visit;
  // A button with data-says posts that text to the app, through ReactNativeWebView where it exists
  // and otherwise to the parent frame. The loan button has no data-says: it tells the app nothing
  // and is replaced by its own data-asked text.
  return `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>Voxa</title>
<style>body{font:16px/1.5 system-ui;margin:0;padding:24px;color:#1c1939}h2{color:#00a3e0}
main{padding:20px;border-radius:16px;background:#eef8fd}big{font-size:28px;font-weight:700;white-space:nowrap}
button{display:block;width:100%;margin-top:12px;padding:14px;border:0;border-radius:2em;font:inherit;font-weight:600;
background:#00a3e0;color:#fff}button+button{background:#eef8fd;color:#007caa}</style>
<h2>Voxa</h2>
<p>${say(['Xin chào', 'Hello'])} ${customer.fullName},</p>
<main>${say(['Hạn mức vay dự kiến', 'You could borrow up to'])}<br><big>50,000,000 VND</big>
<p>${say(['Giải ngân vào tài khoản', 'Paid out to account'])} ${inGroups(account)}</p></main>
<button id="ask" data-asked="${say([
    'Voxa đã nhận đăng ký vay và sẽ gọi cho Quý khách.',
    'Voxa has received your application and will call you.',
  ])}">${say(['Đăng ký vay', 'Apply for the loan'])}</button>
<button data-says='{"type":"DEEPLINK","data":{"deeplink":"qzbwexla://applink?deep_link_value=fdlscaonhat"}}'>${say(['Gửi tiết kiệm', 'Open a savings account'])}</button>
<button data-says='{"name":"close"}'>${say(['Đóng', 'Close'])}</button>
<script>
const tell = (text) => window.ReactNativeWebView ? ReactNativeWebView.postMessage(text) : parent.postMessage(text, '*');
addEventListener('click', ({ target }) => target.dataset.says && tell(target.dataset.says));
ask.onclick = () => ask.replaceWith(ask.dataset.asked);
</script>`;
}

export const sisterBankAnswers = answers({
  generateUrlVoxa: (call) => {
    const { bank, customer, text, address, english } = call;
    // Without the agreement neither a visit nor a link comes into being.
    if (!hasAgreedOneself(bank, customer, text('termMappingId'))) throw notYours();
    const { no: account } = dongAccountOf(call, text('accountNo'));
    const visitor = randomUUID();
    visits(bank).set(visitor, { customer, account });
    return { deepLink: `${address}/edge/sister-bank/loan?visitor=${visitor}&lang=${english ? 'en' : 'vi'}` };
  },
});

export const sisterBankOpenServices = openServices({
  'GET sister-bank/loan': (call) => new Content('text/html; charset=utf-8', page(call)),
});
