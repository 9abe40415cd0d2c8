/*
 * Compares what sanitiseHtml returns with the expected markup, and decodeEntities with one mixed
 * string. The table pairs an input with its output: ordinary formatting has to survive, faulty
 * nesting has to be closed properly, and whatever could run has to be gone. A separate test limits
 * the time spent on long, broken input.
 */
import { decodeEntities } from './entities';
import { sanitiseHtml } from './sanitiseHtml';

// In the "scr" row the first tag's name reads as "scr<script", which is an unknown element and
// gives way to its content. What follows is plain text, so its ">" comes out escaped.
test.each([
  // What doctors write stays.
  ['<p>a <b>b</b><br>c</p>', '<p>a <b>b</b><br>c</p>'],
  ['<ul><li>1<li>2</ul>', '<ul><li>1</li><li>2</li></ul>'],
  ['<ul><li>1<ul><li>2</li></ul></li></ul>', '<ul><li>1<ul><li>2</li></ul></li></ul>'],
  ['<p>1<p>2', '<p>1</p><p>2</p>'],
  ['T < 38 &amp; R > 12, ni&ntilde;o', 'T &lt; 38 &amp; R &gt; 12, ni&ntilde;o'],
  [
    '<span style="FONT-SIZE:18px;position:fixed">a</span>',
    '<span style="font-size: 18px">a</span>',
  ],
  ["<a href='https://a.b/c?d=1&amp;e' target=x>a</a>", '<a href="https://a.b/c?d=1&amp;e">a</a>'],
  ['<font color=red><article>text</article></font>', '<div>text</div>'],
  ['<p title="a > b">text</p>', '<p>text</p>'],
  [
    '<table><tr><td>1<td>2<tr><td>3</table>',
    '<table><tr><td>1</td><td>2</td></tr><tr><td>3</td></tr></table>',
  ],
  ['never <b closed', 'never &lt;b closed'],
  // What could run doesn't.
  ['a<script>alert(1)</script >b', 'ab'],
  ['<SCRIPT SRC=//x></SCRIPT>a', 'a'],
  ['<scr<script>ipt>alert(1)</script>', 'ipt&gt;alert(1)'],
  ['<img src=x onerror=alert(1)>a', 'a'],
  ['<p onclick="alert(1)" ONLOAD=alert(1)>a</p>', '<p>a</p>'],
  ['<b/onmouseover=alert(1)>a</b>', '<b>a</b>'],
  ['<a href="javascript:alert(1)">a</a>', '<a>a</a>'],
  ['<a href=" java&#115;cript:alert(1)">a</a>', '<a>a</a>'],
  ['<a href="data:text/html,<script>alert(1)</script>">a</a>', '<a>a</a>'],
  ['<a href=\'https://a"onclick="alert(1)\'>a</a>', '<a>a</a>'],
  ['<p style="background:url(javascript:alert(1))">a</p>', '<p>a</p>'],
  ['<p style="color: expression(alert(1))">a</p>', '<p>a</p>'],
  ['<svg><style><img src=x onerror=alert(1)></style></svg>a', 'a'],
  ['<math><mtext></p><style><a title="</style><img src onerror=alert(1)>">', '"&gt;'],
  ['<iframe srcdoc="<script>alert(1)</script>"></iframe>a', 'a'],
  ['<!--><img src=x onerror=alert(1)>-->a', 'a'],
  ['<![CDATA[<img src=x onerror=alert(1)>]]>', ']]&gt;'],
  ['<noscript><p title="</noscript><img src=x onerror=alert(1)>">', '"&gt;'],
])('%p becomes %p', (html, expected) => {
  expect(sanitiseHtml(html)).toBe(expected);
  // Running the result through again must change nothing. An output whose "&lt;" turned into
  // "&amp;lt;" on the second round would fail here.
  expect(sanitiseHtml(expected)).toBe(expected);
});

test('hostile nesting and unfinished markup take no time', () => {
  const start = Date.now();
  // Repeated 30,000 times, "<div>" nests that deep, while the others leave a tag, a script, a
  // comment or a quoted value open. Work that searched to the end again for every repetition would
  // grow with the square of the length.
  for (const part of ['<div>', '<a "', '<script>', '<!--', '</b', "<p a='"]) {
    sanitiseHtml(part.repeat(30_000));
  }
  // One limit, in milliseconds of real time, covers the six inputs together.
  expect(Date.now() - start).toBeLessThan(2000);
});

test('entities are read once', () => {
  // "a&b" has no semicolon and therefore isn't an entity.
  expect(decodeEntities('&amp;lt; &aacute;&#241;&#x20AC; &unknown; &#0; a&b')).toBe(
    '&lt; áñ€ &unknown; &#0; a&b',
  );
});
