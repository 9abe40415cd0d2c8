/*
 * Compares whole links: "&", "#" and "+" inside a value must come out encoded, while the "@" of a
 * recipient stays readable and a missing recipient leaves "mailto:?".
 */
import { linkTo } from './linkTo';

test.each([
  [linkTo.tel('+34 600-12 34'), 'tel:%2B346001234'],
  [linkTo.whatsapp({ text: 'Hi' }), 'whatsapp://send?text=Hi'],
  [
    linkTo.whatsapp({ text: 'a & b #1', phone: '+34600' }),
    'whatsapp://send?text=a%20%26%20b%20%231&phone=%2B34600',
  ],
  [
    linkTo.mail({ to: 'ana@example.com', subject: 'Hi', body: 'x&cc=eve@example.com' }),
    'mailto:ana@example.com?subject=Hi&body=x%26cc%3Deve%40example.com',
  ],
  [linkTo.mail({ subject: 'Hi', body: 'x' }), 'mailto:?subject=Hi&body=x'],
])('%s', (link, expected) => {
  expect(link).toBe(expected);
});
