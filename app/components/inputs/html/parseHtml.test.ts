/*
 * Checks the tree that parseHtml returns by writing it out as one string and comparing that with
 * the expected one. The rows cover repaired nesting, tags drawn as others, filtered styles and
 * attributes, and content that is left out.
 */
import { type HtmlNode, parseHtml } from './parseHtml';

/**
 * Square brackets keep tags apart from text, in which a decoded "<" may stand, as in "T < 38".
 * Children are written by the same function, so the nesting shows.
 */
const write = (nodes: HtmlNode[]): string =>
  nodes
    .map((node) => {
      if (typeof node === 'string') return node;
      const { tag, attributes, children } = node;
      const pairs = Object.entries(attributes).map(([name, value]) => ` ${name}=${value}`);
      return `[${tag}${pairs.join('')}]${write(children)}[/${tag}]`;
    })
    .join('');

// A "b" still open when its paragraph ends is opened again in the next one, hence the second
// "[b]". In the last row "img" can't stand inside "svg", so the parser moves it out; it survives,
// but without the src that isn't allowed.
test.each([
  // Whatever is wrong with it is read as in a browser.
  ['<p>1<p>2', '[p]1[/p][p]2[/p]'],
  ['<ul><li>1<li>2</ul>', '[ul][li]1[/li][li]2[/li][/ul]'],
  ['<p>a <b>b</p><p>c', '[p]a [b]b[/b][/p][p][b]c[/b][/p]'],
  ['T < 38 &amp; R > 12, ni&ntilde;o', 'T < 38 & R > 12, niño'],
  [
    '<font color=red><article>text</article></font>',
    '[span style=color: red][div]text[/div][/span]',
  ],
  [
    '<span style="background: yellow; mso-highlight: yellow">a</span>',
    '[span style=background-color: yellow]a[/span]',
  ],
  // What could run doesn't.
  ['a<script>alert(1)</script >b', 'ab'],
  ['<img src=x onerror=alert(1)>a', '[img][/img]a'],
  ['<b/onmouseover=alert(1)>a</b>', '[b]a[/b]'],
  ['<a href=" java&#115;cript:alert(1)">a</a>', '[a]a[/a]'],
  ['<a href="data:text/html,<script>alert(1)</script>">a</a>', '[a]a[/a]'],
  ['<a href="https://a.b/c?d=1&amp;e">a</a>', '[a href=https://a.b/c?d=1&e]a[/a]'],
  ['<p style="position:fixed;COLOR:red;background:url(//x)">a</p>', '[p style=color: red]a[/p]'],
  ['<svg><style><img src=x onerror=alert(1)></style></svg>a', '[img][/img]a'],
])('%p is drawn as %p', (html, expected) => {
  expect(write(parseHtml(html))).toBe(expected);
});
