import { createHmac, timingSafeEqual } from 'node:crypto';
import { agreeTo, offerTerms } from '../agreements';
import { answers, type Body, notYours, type Words } from '../call';
import { INVESTMENT_TERMS } from '../investmentTerms';
import { settings } from '../settings';

/** What the messenger writes into a link as `signature`, over all its other parameters. */
export function signatureOf({ signature: _, ...link }: Body): string {
  const signed = Object.keys(link)
    .sort()
    .map((name) => `${name}=${link[name]}`)
    .join('&');
  return createHmac('sha256', settings.messengerKey).update(signed).digest('hex');
}

function isGenuine(link: Body): boolean {
  const [given, expected] = [Buffer.from(String(link.signature ?? '')), Buffer.from(signatureOf(link))];
  return Boolean(settings.messengerKey) && given.length === expected.length && timingSafeEqual(given, expected);
}

const TERMS: Record<string, Words> = {
  AUTO_BILLING_REGISTER: [
    '<p>Ngân hàng tự động trích tài khoản của Quý khách để thanh toán toàn bộ hoá đơn mới của mã khách hàng đã đăng ký, vào ngày 5 hàng tháng.</p><p>Quý khách cần duy trì đủ số dư. Nếu số dư không đủ, hoá đơn không được thanh toán và ngân hàng báo cho Quý khách qua SMS.</p><p>Quý khách có thể huỷ đăng ký bất cứ lúc nào.</p>',
    '<p>On the 5th of each month we pay all new bills of the registered customer code from your account.</p><p>Please keep enough money there. If the balance is too low, the bill is not paid and we tell you by SMS.</p><p>You can end the registration at any time.</p>',
  ],
  TRANSFER_ZALO: [
    'Quý khách đồng ý để ngân hàng gửi kết quả giao dịch này về ứng dụng nhắn tin mà Quý khách đã dùng để mở yêu cầu chuyển tiền. Kết quả gồm số tiền, người thụ hưởng, nội dung và thời gian. Ngân hàng không gửi số dư hay thông tin nào khác về tài khoản của Quý khách.',
    'You agree that we send the result of this transfer to the messenger from which you opened it. The result holds the amount, the beneficiary, the message and the time. We send neither your balance nor anything else about your accounts.',
  ],
};

export const messengerAnswers = answers({
  verifySignatureZalo: ({ body }) => ({ verified: isGenuine(body) }),
  getTncContent: ({ body, say }) => ({
    termContents: [body.termCodes].flat().flatMap((given): object[] => {
      const code = String(given);
      const words = TERMS[code];
      const terms = INVESTMENT_TERMS[code];
      if (terms) return [{ code, type: 'HTML', title: say(terms.title), content: say(terms.content) }];
      return words ? [{ termCode: code, content: say(words) }] : [];
    }),
  }),
  createTnc: ({ bank, customer }) => ({ termMappingId: offerTerms(bank, customer) }),
  tncConfirm: ({ bank, customer, rest }) => {
    if (!agreeTo(bank, customer, rest[0] ?? '')) throw notYours();
    return {};
  },
});
