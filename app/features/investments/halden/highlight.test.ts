/*
 * Checks how a text is cut into pieces, how a piece is matched to its kind or highlight, and which
 * HTML comes out. The tables run input through splitText and formatedHtml and compare the whole
 * result, so a lost blank or a changed order of pieces fails too.
 */
import { emailRegexTester, formatedHtml, Highlight, highlightOf, mentionRegexTester, splitText } from './highlight';

const words = (...keywords: string[]) => [new Highlight({ keywords, className: 'k' })];

test.each([
  ['a word in any case', { text: 'Vui lòng bật lại', highlights: words('BẬT') }, ['Vui lòng ', 'bật', ' lại']],
  ['not where case counts', { text: 'một hai', highlights: words('HAI'), caseSensitive: true }, ['một hai']],
  ['quotes and blanks around a word', { text: 'còn 2 lần', highlights: words(' "2 lần" ') }, ['còn ', '2 lần']],
  [
    'signs with a meaning in patterns',
    { text: 'a+b axb (c)', highlights: words('a+b', '(c)') },
    ['a+b', ' axb ', '(c)'],
  ],
  ['hashtags', { text: '#một #hai', hashtags: true }, ['#một', ' ', '#hai']],
  ['none unless wanted', { text: 'xem #một' }, ['xem #một']],
  ['mentions, not addresses', { text: 'a@b.vn @lan', mentions: true }, ['a@b.vn ', '@lan']],
  ['nothing', { text: '', links: true }, []],
])('%s', (_, wanted, pieces) => expect(splitText(wanted)).toEqual(pieces));

test('a piece is of a kind only as a whole, however often it is asked', () => {
  // A second round would fail if a tester had the g flag, since test() would then start from the
  // lastIndex left by the first.
  for (let time = 0; time < 2; time++) {
    expect(['Lan@Bank.vn', 'lan@', 'x lan@bank.vn'].map((piece) => emailRegexTester.test(piece))).toEqual([
      true,
      false,
      false,
    ]);
    expect(mentionRegexTester.test('@lan')).toBe(true);
  }
  // Both groups match "a" once case is ignored, so this pins down that the later one wins.
  const [first, last] = [new Highlight({ keywords: ['a'] }), new Highlight({ keywords: ['A'] })];
  expect(highlightOf('a', { highlights: [first, last] })).toBe(last);
});

// The third text matches the link pattern, yet its scheme is not http or https, so it keeps the
// link's class but gets no href.
test.each([
  ['bank.vn/x', '<a class="l" href="https://bank.vn/x">bank.vn/x</a>'],
  ['http://bank.vn', '<a class="l" href="http://bank.vn">http://bank.vn</a>'],
  ['javascript:window.alert(1)', '<span class="l">javascript:window.alert(1)</span>'],
  ['<b>', '<span>&lt;b&gt;</span>'],
])('%p is written safely', (text, html) => expect(formatedHtml({ text, links: true, linkClassName: 'l' })).toBe(html));
