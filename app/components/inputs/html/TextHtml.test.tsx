/*
 * Renders TextHtml and checks which texts stand on their own lines and which styles they get. The
 * table goes through readLines, which picks the outermost texts and has flatten join whatever is
 * nested in them; the style test looks at single texts instead.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text, type TextStyle } from 'react-native';

import { TextHtml } from './TextHtml';

/** The texts that stand on lines of their own. */
function readLines(content?: string): string[] {
  render(<TextHtml content={content} />);
  // A text whose parent or grandparent is a Text belongs to the line around it. Without the
  // filter, the "b" in "a b c" would be listed a second time.
  return screen
    .UNSAFE_queryAllByType(Text)
    .filter(({ parent }) => parent?.type !== Text && parent?.parent?.type !== Text)
    .map((line) => flatten(line.props.children));
}

/**
 * Whatever is neither an array nor a string is taken for an element and read through its children,
 * so a null or a number among them would throw.
 */
function flatten(children: unknown): string {
  if (Array.isArray(children)) return children.map(flatten).join('');
  if (typeof children === 'string') return children;
  return flatten((children as { props: { children: unknown } }).props.children);
}

test.each([
  [undefined, []],
  ['T < 38 &amp; 5 > 3\nnext', ['T < 38 & 5 > 3\nnext']],
  ['<p> a  <b> b </b> c<br></p>\n<p>d</p>', ['a b c', 'd']],
  ['a<div>b</div><div><br></div>', ['a', 'b', '\u00a0']],
  ['<ol><li>a</li><li>b<ul><li>c</li></ul></li></ol>', ['1.', 'a', '2.', 'b', '•', 'c']],
  ['<b><p>a</p>b</b>', ['a', 'b']],
  ['a <b>b<img></b> <i>c</i>', ['a b', 'c']],
])('%p reads %p', (content, lines) => {
  expect(readLines(content)).toEqual(lines);
});

test('of inline styles only the allowed ones count; paragraphs alone are struck through', () => {
  // No allowedStyles are passed, so the defaults hold: size and alignment count, while the red
  // gives way to the color prop.
  const css = 'color: red; font-size: 20px; text-align: center';
  render(<TextHtml content={`<p style="${css}">a</p><div>b</div>`} color="#111" withLineThrough />);
  const styleOf = (text: string) =>
    StyleSheet.flatten<TextStyle>(screen.getByText(text).props.style);
  expect(styleOf('a')).toMatchObject({
    color: '#111',
    fontSize: 20,
    textAlign: 'center',
    textDecorationLine: 'line-through',
  });
  expect(styleOf('b')).toMatchObject({ color: '#111', fontSize: 15 });
  expect(styleOf('b').textDecorationLine).toBeUndefined();
});
