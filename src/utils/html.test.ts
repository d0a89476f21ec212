/*
 * Feeds small pages to readHtml and compares the blocks that come back: first only their text,
 * then headings, styles and links. The last test sets a time limit for broken input.
 */
import { readHtml } from './html';

/**
 * Puts each block's marker in front of its joined runs, so a list entry reads "1.b"; styles and
 * links are lost here.
 */
const texts = (html: string) =>
  readHtml(html).map(({ marker, runs }) =>
    [marker, ...runs.map(({ text }) => text)].filter(Boolean).join(''),
  );

test.each([
  ['scripts', '<p>a<script>alert("</p>")</script>b</p>', ['ab']],
  ['a script that never ends', 'a<script>alert(1)', ['a']],
  [
    'styles, comments and the head',
    '<head><title>t</title></head><style>p{}</style><!-- <b>c</b> -->a',
    ['a'],
  ],
  ['handlers', "<p onclick=\"alert('>')\" title='a>b'>a</p>", ['a']],
  ['frames and pictures', '<iframe src="x">old</iframe><img src=x onerror="alert(1)">a', ['a']],
])('leaves out %s', (_, html, expected) => expect(texts(html)).toEqual(expected));

// Entities are decoded once, so "&amp;amp;" ends as "&amp;", and a number beyond Unicode becomes
// U+FFFD. A cell adds a blank only when its row already has a block, which is why "a b" has none
// in front.
test.each([
  ['paragraphs and line breaks', '<div><p>a\n  b</p><p>c<br/>d</p></div>e', ['a b', 'c\nd', 'e']],
  [
    'lists in lists',
    '<ul><li>a<ol><li><p>b</p></li><li>c</li></ol></li><li>d</li></ul>',
    ['•a', '1.b', '2.c', '•d'],
  ],
  [
    'entities',
    '&lt;b&gt; &amp;amp; &#8377;5 &#x20B9;6 &unknown; &constructor; &#99999999;',
    ['<b> &amp; ₹5 ₹6 &unknown; &constructor; \ufffd'],
  ],
  ['table cells', '<table><tr><td>a</td><td>b</td></tr><tr><td>c</td></tr></table>', ['a b', 'c']],
  ['a bare "<"', 'a < b', ['a < b']],
])('reads %s', (_, html, expected) => expect(texts(html)).toEqual(expected));

// A new run starts wherever bold or italic changes. The "b" is both, as it lies inside the two
// tags.
test('marks headings, bold and italic text', () => {
  const [heading, text] = readHtml('<h2>Terms</h2><p><strong>a<em>b</em></strong>c</p>');
  expect(heading).toMatchObject({ heading: 2, runs: [{ text: 'Terms' }] });
  expect(text?.runs.map(({ bold, italic }) => [bold, italic])).toEqual([
    [true, false],
    [true, true],
    [false, false],
  ]);
});

// The address must begin with an accepted scheme, so the "https:" inside the script address
// doesn't help it. "&amp;" arrives already decoded.
test.each([
  ['https://example.com/a?b=1&amp;c=2', 'https://example.com/a?b=1&c=2'],
  ['mailto:help@example.com', 'mailto:help@example.com'],
  ['javascript:alert(1)', ''],
  [' JavaScript:alert("https://example.com")', ''],
  ['data:text/html,x', ''],
])('a link to %s opens %s', (address, link) =>
  expect(readHtml(`<a class="x" href='${address}'>a</a>`)[0]?.runs[0]?.link).toBe(link),
);

// 120,000 characters without a single ">": work that grew with the square of the length would
// break the limit.
test('a long text of open tags is read in no time', () => {
  const start = performance.now();
  readHtml('<a '.repeat(40_000));
  expect(performance.now() - start).toBeLessThan(1000);
});
