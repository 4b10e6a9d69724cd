/*
 * Holds the terms a customer agrees to before choosing a number, each with a code, a title and
 * either its own text or the names of documents, in Vietnamese and English. `chapters` turns pairs
 * of headings and paragraphs into the HTML of both languages. Some of the promises are rules that
 * the sale carries out: the four hours of holding, the free birthday number and the exact amount
 * for a QR code. Whoever changes one of these in the code has to change the text as well, in both
 * languages.
 */
import type { Words } from '../call';

/**
 * Each argument is one chapter: a title and a text, both as Vietnamese and English pairs. The
 * result is such a pair again, so it fits wherever `Words` are expected. The chapter ['Phí',
 * 'Fee'], for example, puts "<h3>Phí</h3>" into the first text and "<h3>Fee</h3>" into the second,
 * each followed by its paragraph.
 */
const chapters = (...all: [title: Words, text: Words][]): Words => {
  // Goes through all chapters for one language, 0 for Vietnamese and 1 for English, and keeps
  // their order. Titles and texts go into the HTML as they stand, so a text may contain tags, and
  // a bare "<" or "&" has to be written as an entity.
  const written = (place: 0 | 1) =>
    all.map(([title, text]) => `<h3>${title[place]}</h3><p>${text[place]}</p>`).join('');
  // The order matters: the first place is Vietnamese and the second English, as in the titles
  // below. Swapping them would show each customer the chapters in the other language under a title
  // in their own.
  return [written(0), written(1)];
};

/** What a customer agrees to before choosing a number; the warning is read to its end. */
export const PREMIUM_TERMS = [
  {
    code: 'QUILLA_EKYC_PROTECT_PERSONAL_DATA',
    title: ['Điều khoản xử lý dữ liệu cá nhân', 'Use of personal data'],
    document: ['Decree13', 'Decree13_en'],
  },
  {
    code: 'QUILLA_OWNER_PHONE_NUMBER',
    title: ['Cam kết chính chủ số điện thoại', 'Your own phone number'],
    content: chapters([
      ['Số điện thoại', 'Phone number'],
      [
        'Quý khách cam kết số điện thoại đăng ký với ngân hàng là của chính mình.',
        'You confirm that the phone number registered with us is your own.',
      ],
    ]),
  },
  {
    code: 'QUILLA_EKYC_WARNING',
    title: ['Những điều cần biết về tài khoản số đẹp', 'What to know about lucky-number accounts'],
    content: chapters(
      [
        ['Số tài khoản', 'The number'],
        [
          'Mỗi số tài khoản chỉ được mở một lần. Số mà Quý khách chọn được giữ trong 4 giờ để thanh toán; sau thời gian đó, khách hàng khác có thể chọn số này.',
          'Each number is given out once. The one you choose is kept for you for 4 hours; after that, others can have it.',
        ],
      ],
      [
        ['Phí', 'Fee'],
        [
          'Phí mở tài khoản đã bao gồm thuế GTGT, được thu một lần và không hoàn lại sau khi tài khoản đã mở. Tài khoản ngày sinh được miễn phí.',
          'The fee includes VAT, is taken once and is not paid back once the account is open. Birthday numbers are free.',
        ],
      ],
      [
        ['Thanh toán bằng mã QR', 'Paying by QR code'],
        [
          'Bất kỳ ai cũng có thể thanh toán mã QR bằng ứng dụng của ngân hàng bất kỳ, đúng số tiền ghi trong mã. Số tiền khác sẽ được hoàn lại cho người chuyển.',
          'Anybody can pay the QR code with the app of any bank, for exactly the amount in it. Any other amount is sent back.',
        ],
      ],
      [
        ['Sử dụng tài khoản', 'Using the account'],
        [
          'Quý khách tự mình sử dụng tài khoản. Việc cho thuê, cho mượn, mua bán tài khoản hoặc dùng tài khoản để lừa đảo là vi phạm pháp luật và có thể bị xử lý hình sự.',
          'The account is for your own use. Renting, lending or selling it, or using it for fraud, is against the law and can be prosecuted.',
        ],
      ],
      [
        ['Ý nghĩa của con số', 'What a number means'],
        [
          'Các luận giải theo tử vi, cung hoàng đạo và thần số học chỉ mang tính tham khảo. Ngân hàng không cam kết về may mắn hay kết quả kinh doanh.',
          'Readings by horoscope, star sign and numerology are for your interest only. We promise neither luck nor success.',
        ],
      ],
      [
        ['Khoá và đóng tài khoản', 'Blocking and closing'],
        [
          'Ngân hàng tạm khoá tài khoản khi có dấu hiệu gian lận và báo ngay cho Quý khách. Số của một tài khoản đã đóng không được mở lại.',
          'We block an account that shows signs of fraud and tell you at once. The number of a closed account is not given out again.',
        ],
      ],
    ),
  },
  {
    code: 'QUILLA_EKYC_ACCOUNT_CARD',
    title: ['Điều khoản mở và sử dụng tài khoản, thẻ', 'Accounts and cards'],
    content: chapters([
      ['Tài khoản thanh toán', 'Payment account'],
      [
        'Tài khoản số đẹp là tài khoản thanh toán bằng VND và có mọi tính năng của tài khoản thông thường.',
        'A lucky-number account is a payment account in VND and does all that an ordinary one does.',
      ],
    ]),
  },
  {
    code: 'QUILLA_GENERAL_EBANK_SERVICE',
    title: ['Điều khoản chung về ngân hàng điện tử', 'Electronic banking'],
    content: chapters([
      ['Giao dịch trực tuyến', 'Transactions online'],
      [
        'Giao dịch được xác nhận bằng mã xác thực, vân tay hoặc khuôn mặt có giá trị như chữ ký của Quý khách.',
        'What you confirm with a code, your fingerprint or your face is as good as signed.',
      ],
    ]),
  },
] as const satisfies ({ code: string; title: Words } & ({ content: Words } | { document: Words }))[];
