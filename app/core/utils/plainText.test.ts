import { plainText, sendable, unsendable } from './plainText';

test.each([
  ['Nguyễn Văn A\nHà Nội', 'Nguyen Van A Ha Noi'],
  ['Đà Nẵng', 'Da Nang'],
  ['Đường Thẳng'.normalize('NFD'), 'Duong Thang'],
  [undefined, ''],
])('%p is searched as %p', (text, plain) => expect(plainText.clean_vietnamese(text)).toBe(plain));

test.each([
  ['Học phí – “Kỳ 1”…\nLan’s\u202e \u200b', 'Hoc phi - "Ky 1"... Lan\'s', ''],
  ['SYDNEY 😀 NSW ❤️', 'SYDNEY NSW', '😀❤'],
  ['学费', '', '学费'],
  ['Jürgen Groß, Łódź, Ærø \u00d0\u1eb7t c\u1ecdc', 'Jurgen Gross, Lodz, AEro Dat coc', ''],
])('of %p the banks pass on %p and nothing of %p', (text, sent, lost) => {
  expect(sendable(text)).toBe(sent);
  expect(unsendable(text)).toBe(lost);
});
