import { Config } from '#/core/config';

/** What a turn is earned with. */
export const condition = [
  {
    title: 'Đăng nhập Ứng dụng QZB Wexla',
    detail: '1 lượt/ ngày cho lần đăng nhập ứng dụng Mobile Banking đầu tiên trong ngày',
  },
  {
    title: 'Chuyển khoản Online',
    detail: '1 lượt/ ngày cho giao dịch đầu tiên trong ngày với giá trị giao dịch tối thiểu là 100.000 vnđ',
  },
  {
    title: 'Gửi tiết kiệm Online',
    detail: '1 lượt/ ngày cho giao dịch đầu tiên trong ngày với giá trị giao dịch tối thiểu là 1.000.000 vnđ',
  },
  { title: 'Mở Thấu chi Online cầm cố Sổ tiết kiệm', detail: '1 lượt/ giao dịch' },
  {
    title: 'Thanh toán hóa đơn/Nạp tiền điện thoại/Thanh toán QR Code',
    detail:
      '1 lượt/giao dịch phát sinh với giá trị giao dịch tối thiểu là 50.000vnđ. Tặng thêm một lượt tham gia với các giao dịch là bội số của 5 thỏa mãn điều kiện giá trị tối thiểu.',
  },
];

export type RuleTable = 'prizes' | 'turns';

/** The official rules, which exist in Vietnamese only. */
export const SECTIONS: { title: string; lines: readonly string[]; table?: RuleTable }[] = [
  { title: 'I. Tên chương trình khuyến mại:', lines: ['Vellagro'] },
  { title: 'II. Thời gian khuyến mại', lines: ['Từ 01/04/2022 đến hết ngày 31/05/2022.'] },
  { title: 'III. Địa bàn (phạm vi) khuyến mại', lines: ['Toàn quốc.'] },
  {
    title: 'IV. Khách hàng của chương trình khuyến mại (đối tượng hưởng khuyến mại)',
    lines: ['Công dân Việt Nam và người nước ngoài cư trú tại Việt Nam sử dụng sản phẩm, dịch vụ của QZB.'],
  },
  { title: 'V. Cơ cấu giải thưởng', lines: [], table: 'prizes' },
  {
    title: 'VI. Điều kiện',
    lines: ['Khách hàng có giao dịch thoả mãn các điều kiện dưới đây sẽ nhận được lượt chơi để xác định giải thưởng.'],
    table: 'turns',
  },
  {
    title: 'VII. Cách thức xác định trúng thưởng',
    lines: [
      'Khi khách hàng đập một chú heo bất kỳ trên màn hình trò chơi, hệ thống tự động xác định giải thưởng từ số giải còn lại của chương trình tại thời điểm đó và thông báo cho khách hàng có trúng thưởng hay không.',
      'Khách hàng có thể đập từng chú heo hoặc đập tự động, tối đa 06 lượt cho một lần đập tự động.',
    ],
  },
  {
    title: 'VIII. Thời gian địa điểm, cách thức và thủ tục trao thưởng',
    lines: [
      'Sau khi chương trình kết thúc, QZB trả tổng số tiền trúng thưởng vào tài khoản hiện có của khách hàng tại QZB.',
      'Khách hàng trúng thưởng không cần làm thủ tục gì. QZB trả thưởng chậm nhất trong vòng 45 ngày kể từ ngày kết thúc chương trình.',
    ],
  },
  {
    title: 'IX. Các quy định khác ',
    lines: [
      'Khách hàng trúng thưởng chịu thuế thu nhập không thường xuyên theo quy định của pháp luật.',
      'QZB được sử dụng tên và hình ảnh của khách hàng trúng thưởng để quảng cáo khi khách hàng đồng ý.',
      'Mọi tranh chấp phát sinh do QZB trực tiếp giải quyết; nếu không thoả thuận được thì theo quy định của pháp luật hiện hành.',
      `Mọi thắc mắc xin liên hệ tổng đài của QZB: ${Config.phoneNumber}.`,
    ],
  },
];
