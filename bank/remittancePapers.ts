/*
 * Turns a purpose code into the papers that go with it, worded for the reader. `papersFor` splits
 * the entry in LISTS at the bar and looks up each code it finds in PAPERS, while `guides` walks
 * through PAPERS itself and pays no heed to purposes. Both leave the choice of language to the
 * `say` function they are given.
 */
import { CHECKING_CODE } from '../app/features/remittance/codes';
import type { Words } from './call';

type Wanted = readonly [name: Words, guide: Words];

/** The papers that the law asks for, with what a customer should know before photographing them. */
const PAPERS = {
  INVOICE: [
    ['Thông báo học phí hoặc các khoản phải nộp', 'Invoice or fee notice of the school'],
    [
      'Chụp đủ trang có tên trường, tên học sinh, số tiền và số tài khoản nhận.',
      'Show every page with the school, the student, the amount and the account that receives it.',
    ],
  ],
  ADMISSION: [
    ['Giấy báo nhập học', 'Letter of admission'],
    ['Giấy báo còn hiệu lực, có chữ ký hoặc con dấu của trường.', 'Still valid, signed or stamped by the school.'],
  ],
  STUDENT: [
    ['Giấy xác nhận đang học', 'Proof of enrolment'],
    ['Giấy do trường cấp trong năm học này.', 'Given out by the school in this school year.'],
  ],
  RELATION: [
    ['Giấy tờ chứng minh quan hệ', 'Proof of the relationship'],
    [
      'Giấy khai sinh, sổ hộ khẩu hoặc giấy đăng ký kết hôn.',
      'Birth certificate, household book or marriage certificate.',
    ],
  ],
  PASSPORT: [
    ['Hộ chiếu của người ở nước ngoài', 'Passport of the person abroad'],
    ['Trang có ảnh, đủ bốn góc, không loá.', 'The page with the picture, all four corners, no glare.'],
  ],
  VISA: [
    ['Thị thực hoặc thẻ cư trú', 'Visa or residence permit'],
    ['Còn hiệu lực trong thời gian lưu trú.', 'Valid for the time of the stay.'],
  ],
  LIVING: [
    ['Thông báo chi phí sinh hoạt', 'Notice of living costs'],
    ['Giấy của trường hoặc hợp đồng thuê nhà.', 'From the school, or the rental contract.'],
  ],
  OTHER: [
    ['Giấy tờ khác', 'Other documents'],
    ['Thư từ với người thụ hưởng hoặc ngân hàng nước ngoài.', 'Letters from the beneficiary or the bank abroad.'],
  ],
} as const satisfies Record<string, Wanted>;
type PaperCode = keyof typeof PAPERS;

/** By purpose; papers that may be left out stand behind "|". */
const LISTS: Record<string, string> = {
  'CTO1.01.001': 'ADMISSION INVOICE | PASSPORT',
  'CTO1.01.002': 'ADMISSION RELATION | PASSPORT',
  'CTO1.02': 'INVOICE STUDENT | RELATION',
  'CTO2.01': 'STUDENT LIVING | RELATION',
  'CTO2.02': 'STUDENT LIVING RELATION |',
  'CTO3.01': 'RELATION PASSPORT | VISA',
  'CTO3.02.001': 'RELATION PASSPORT VISA |',
  'CTO3.02.002': 'RELATION VISA | PASSPORT',
  [CHECKING_CODE.CHECKING_STATUS]: '| OTHER',
};
const PERSONAL: Words = ['Hồ sơ chuyển tiền', 'Remittance application'];

/**
 * `in` alone would also accept the tracing key and inherited names such as "toString"; the prefix
 * narrows it to purposes.
 */
export const isPurpose = (code: string) => code.startsWith('CTO') && code in LISTS;

export function papersFor(purpose: string, say: (words: Words) => string) {
  // An unknown purpose falls back to "|" and so gives two empty lists instead of an error.
  // `filter(Boolean)` drops the empty piece that splitting a blank side leaves. The cast is not
  // checked, so every word in LISTS has to be a key of PAPERS.
  const [wanted = [], optional = []] = (LISTS[purpose] ?? '|')
    .split('|')
    .map((part) => part.trim().split(' ').filter(Boolean) as PaperCode[]);
  // Required papers come first: 'CTO1.02' gives INVOICE and STUDENT with `required` true, then
  // RELATION with false.
  return [...wanted, ...optional].map((code) => ({
    code,
    name: say(PAPERS[code][0]),
    required: wanted.includes(code),
    parent: { name: say(PERSONAL) },
  }));
}

export const guides = (say: (words: Words) => string) =>
  Object.entries(PAPERS).map(([code, [, guide]]) => ({ code, value: say(guide) }));
