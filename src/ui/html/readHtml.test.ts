/*
 * Checks what `readHtml` keeps of an HTML text and what it drops. Most cases compare whole blocks,
 * flattened by `lines`, so a lost marker, a stray space or a link that shouldn't be there shows up
 * in the text.
 */
import { readHtml } from './readHtml';

/** Blocks as lines: "• word", with links in brackets behind their text. */
const lines = (html: string) =>
  readHtml(html).map(({ marker, texts, picture }) =>
    [marker, picture ?? texts.map(({ text, link }) => text + (link ? `[${link}]` : '')).join('')]
      .filter(Boolean)
      .join(' '),
  );

// In the second item the `<p>` takes over the bullet of the still empty `<li>`. The unclosed
// `<li>c` is ended by the next one, and the count goes on. Cells are joined by one dot with single
// spaces, whether or not there is white space between their tags. A non-breaking space isn't
// folded like the others.
test.each([
  ['paragraphs and line breaks', '<p>One\n  two</p>\n<p>three<br/> four</p>', ['One two', 'three\nfour']],
  ['lists', '<ul><li>a</li><li><p>b</p></li></ul><ol><li>c<li>d</ol>e', ['• a', '• b', '1. c', '2. d', 'e']],
  ['the cells of a row', '<table><tr><th>Size</th>\n <td>M</td><td>L</td></tr></table>', ['Size · M · L']],
  ['signs', '<p>1 &lt; 2 &amp;&nbsp;3 &#x2713;</p>', ['1 < 2 &\u00a03 ✓']],
  ['text without tags', 'only words', ['only words']],
  [
    'web links and pictures',
    '<a href="https://a.co/x">go</a><img src="https://a.co/1.png">',
    ['go[https://a.co/x]', 'https://a.co/1.png'],
  ],
  ['nothing', '<p> </p><div></div>', []],
])('%s are read', (_, html, expected) => {
  expect(lines(html)).toEqual(expected);
});

test.each([
  '<script>steal()</script>',
  '<style>body { display: none }</style>',
  '<iframe src="https://a.co">frame</iframe>',
  '<img src="javascript:steal()" onerror="steal()">',
  '<svg onload="steal()"><text>x</text></svg>',
  '<!-- note -->',
])('%s leaves nothing behind', (html) => {
  // The paragraphs around it show that reading goes on after the dropped element, and that silence
  // ends with its closing tag.
  expect(lines(`<p>before</p>${html}<p>after</p>`)).toEqual(['before', 'after']);
});

// Addresses are trimmed and compared without regard to case, so neither the leading space nor the
// capitals of the last one matter. A link that was kept would appear in brackets.
test.each(['javascript:steal()', 'intent://pay', 'data:text/html,x', ' JavaScript:steal()'])(
  'a link to %s is only its text',
  (href) => expect(lines(`<a href="${href}">text</a>`)).toEqual(['text']),
);

// Spaces at the edge of a tag stay with their piece, as in "b ", or the words would run together.
test('emphasis reaches as far as its tag', () => {
  const [block] = readHtml('<p>a <b>b <i>c</i></b> d</p>');
  expect(block?.texts.map(({ text, bold, italic }) => [text, bold, italic])).toEqual([
    ['a ', false, false],
    ['b ', true, false],
    ['c', true, true],
    [' d', false, false],
  ]);
});
