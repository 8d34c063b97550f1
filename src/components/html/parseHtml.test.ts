/*
 * Checks what the HTML reader keeps and drops by feeding it small pages. The cases about wording
 * go through a helper that reduces blocks to plain strings, so they ignore formatting. Those about
 * dropped tags, links and lists compare the blocks themselves.
 */
import { parseHtml } from './parseHtml';

const words = (html: string) =>
  parseHtml(html).map((block) =>
    block.kind === 'text' ? block.runs.map((run) => run.text).join('') : block.src,
  );

// In the case on blanks, "two " already ends in a blank, so " three" loses its own and a single
// one remains.
it.each([
  ['a header over a text', '<b>Oops!</b><br><br>Try again.', ['Oops!\n\nTry again.']],
  ['plain text', 'Sold out', ['Sold out']],
  ['blanks of the source', '<p>One\n   <b>two </b> three</p>\n<p>four</p>', ['One two three', 'four']],
  ['entities', 'Tom &amp; Jerry&nbsp;&lt;3', ['Tom & Jerry\u00a0<3']],
  ['unknown tags', '<resort-card>Stay <blink>here</blink></resort-card>', ['Stay here']],
  [
    'a table',
    '<table><tr><td>Adult</td><td>25</td></tr><tr><td>Child</td><td>15</td></tr></table>',
    ['Adult 25', 'Child 15'],
  ],
  ['unclosed tags', '<p>One<p>Two <b>three', ['One', 'Two three']],
  ['nothing', '', []],
])('keeps the words of %s', (_, html, expected) => {
  expect(words(html)).toEqual(expected);
});

it.each([
  '<script>steal()</script>',
  '<style>@import "https://evil.test/x.css"</style>',
  '<iframe src="https://evil.test"></iframe>',
  '<svg onload="steal()"><text>x</text></svg>',
  '<img src="javascript:steal()">',
  '<img src="data:image/svg+xml,x">',
])('drops %s', (html) => {
  expect(parseHtml(html)).toEqual([]);
});

it('keeps only links that may be opened, and no attribute that acts or loads', () => {
  const html =
    '<a href="javascript:steal()" onclick="steal()">a</a><a href=" https://resort.test/x ">b</a>' +
    '<span style="color: red; background: url(https://evil.test/x.png)">c</span>' +
    '<span style="color: url(https://evil.test)">d</span>';
  // `toEqual` skips keys that are undefined, so the unset marker and alignment need no mention.
  expect(parseHtml(html)).toEqual([
    {
      kind: 'text',
      tag: 'div',
      depth: 0,
      runs: [
        { text: 'a' },
        { text: 'b', href: 'https://resort.test/x' },
        { text: 'c', color: 'red' },
        { text: 'd' },
      ],
    },
  ]);
});

it('survives tags nested without end', () => {
  // The walk turns back below level 200, so the word 10,000 levels down is not reached, while
  // "First" at level 0 stays.
  expect(words(`First${'<div>'.repeat(10_000)}never`)).toEqual(['First']);
});

it('numbers ordered lists, marks others with a bullet and knows how deep they stand', () => {
  const html = '<ol><li>One<ul><li><p>Inner</p></li></ul></li><li>Two</li></ol>';
  // Each list counts for itself: the inner item leaves the outer count alone, and "Two" still gets
  // 2.
  expect(parseHtml(html)).toMatchObject([
    { marker: '1.', depth: 1 },
    { marker: '•', depth: 2 },
    { marker: '2.', depth: 1 },
  ]);
});
