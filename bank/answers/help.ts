import { type Call, Content, openServices, type Words } from '../call';

type Topic = { title: Words; text: Words; button: Words; action: string };

/** What the help pages explain, and the screen of the app that each leads to. */
const TOPICS: Record<string, Topic> = {
  limits: {
    title: ['Hạn mức chuyển tiền', 'Transfer limits'],
    text: [
      'Quý khách đặt hạn mức ngày và hạn mức mỗi giao dịch cho từng loại chuyển tiền.',
      'You set a limit for each day and each transaction, for every kind of transfer.',
    ],
    button: ['Thay đổi hạn mức', 'Change my limits'],
    action: 'ChangeLimitClick',
  },
  account: {
    title: ['Tài khoản mặc định', 'Default account'],
    text: [
      'Tài khoản mặc định được chọn sẵn khi Quý khách thanh toán.',
      'Payments start from this account unless you pick another one.',
    ],
    button: ['Chọn tài khoản', 'Choose the account'],
    action: 'ChangeAccountClick',
  },
  password: {
    title: ['Mật khẩu', 'Password'],
    text: [
      'Nên đổi mật khẩu định kỳ và không dùng chung với dịch vụ khác.',
      'Change it from time to time, and use it nowhere else.',
    ],
    button: ['Đổi mật khẩu', 'Change my password'],
    action: 'ChangePassWordScreen',
  },
  softToken: {
    title: ['Mã PIN Soft Token', 'Soft Token PIN'],
    text: [
      'Mã PIN này mở Soft Token khi Quý khách xác thực giao dịch.',
      'It opens Soft Token whenever you confirm a payment.',
    ],
    button: ['Đổi mã PIN', 'Change the PIN'],
    action: 'SoftToken',
  },
  hotline: {
    title: ['Mất thẻ hoặc nghi ngờ gian lận', 'Lost card or suspected fraud'],
    text: ['Hãy gọi ngay tổng đài để được hỗ trợ khoá thẻ.', 'Call the hotline at once, and we will lock your card.'],
    button: ['Gọi tổng đài', 'Call the hotline'],
    action: 'CallPhoneNumber',
  },
};

function page({ say, text, english }: Call) {
  const lang = english ? 'en' : 'vi';
  const topic = TOPICS[text('detail')];
  const content = topic
    ? `<a href="?lang=${lang}">‹ ${say(['Tất cả chủ đề', 'All topics'])}</a><h2>${say(topic.title)}</h2>
<p>${say(topic.text)}</p><button value="${topic.action}">${say(topic.button)}</button>`
    : `<ul>${Object.entries(TOPICS)
        .map(([name, { title }]) => `<li><a href="?lang=${lang}&detail=${name}">${say(title)}</a></li>`)
        .join('')}</ul>`;
  return `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>Help</title>
<style>body{font:14px/1.6 'Open Sans',system-ui;margin:0;padding:8px 16px;color:#333}ul{list-style:none;padding:0;margin:0}
li a{display:block;padding:16px 0;border-bottom:1px solid #e4e5eb;color:#333;font-weight:600}
li a::after{content:'›';float:right;color:#fb6719;font-size:20px;line-height:1}
a{color:#d9480f;text-decoration:none}h2{font-size:18px}
button{font:inherit;font-weight:bold;padding:12px 24px;border:0;border-radius:2em;background:#fb6719;color:#fff}</style>
${content}
<script>
const tell = (text) => window.ReactNativeWebView ? ReactNativeWebView.postMessage(text) : parent.postMessage(text, '*');
addEventListener('click', ({ target }) => target.value && tell(JSON.stringify({ action: target.value })));
</script>`;
}

export const helpOpenServices = openServices({
  'GET static/csd/index.html': (call) => new Content('text/html; charset=utf-8', page(call)),
});
