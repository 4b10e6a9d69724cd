/** What the page asks of the app, and what its buttons say. */
const BUTTONS = [
  ['transfer-money', 'Quét mã để chuyển tiền'],
  ['receive-money', 'Mã nhận tiền của tôi'],
  ['payment-billing', 'Thanh toán hoá đơn'],
  ['change-gif', 'Đổi quà'],
  ['share-event', 'Khoe với bạn bè'],
  ['open-live', 'Xem quay số trực tiếp'],
  ['call-center', 'Gọi tổng đài'],
  ['back-home', 'Về trang chủ'],
];

/** The game as it stands on the bank's own web service. It knows its player by what the app has left in its storage. */
export const megaGamePage = (isIntro: boolean) => `<!doctype html><html lang="vi"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>Mega game</title>
<style>body{font:15px/1.5 system-ui;margin:0;min-height:100vh;box-sizing:border-box;padding:56px 20px 32px;color:#fff;
text-align:center;background:linear-gradient(#f0502a,#8e1016)}h1{margin:0 0 4px;font-size:30px}p{margin:0 0 20px}
button{display:block;width:100%;margin:10px 0;padding:13px;border:0;border-radius:2em;font:600 15px system-ui;
background:#ffe2a0;color:#a8321a}</style>
<h1>Mega game</h1>
<p id="player">${isIntro ? 'Làm nhiệm vụ, nhận lượt quay, săn quà lớn' : 'Chúc Quý khách may mắn'}</p>
${BUTTONS.map(([key, text]) => `<button value="${key}">${text}</button>`).join('')}
<script>
const post = (text) => window.ReactNativeWebView ? ReactNativeWebView.postMessage(text) : parent.postMessage(text, '*');
const tell = (key, data) => post(JSON.stringify({ key, data }));
const greeting = document.getElementById('player');
let voucher;
/** The app writes the entries once the page has come. */
const start = async () => {
  const token = sessionStorage.getItem('tokenNo');
  if (!token || !sessionStorage.getItem('cifNo')) return setTimeout(start, 100);
  const answer = await fetch('/edge/campaigns/getGameStatus', { headers: { Authorization: 'Bearer ' + token } });
  const { data } = await answer.json();
  if (!data) return;
  voucher = data.vouchers[0];
  greeting.textContent = 'Xin chào ' + data.name;
};
start();
const more = { 'change-gif': () => voucher, 'open-live': () => ({ url: 'https://www.bank.example/live' }) };
addEventListener('click', ({ target }) => target.value && tell(target.value, more[target.value]?.()));
</script></html>`;
