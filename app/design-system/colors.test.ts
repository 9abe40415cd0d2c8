/*
 * Pins the exact strings that colour lookup and opacity give, fallbacks included.
 */
import { getColor, getColorWithOpacity } from './colors';

// Names must match exactly, in case and spacing. `toString` guards against inherited properties
// being taken for colours, and '#12' passes because only the leading `#` is looked at.
test.each([
  ['blueDark', '#1662C6'],
  ['transparent', 'transparent'],
  ['#12', '#12'],
  ['Blue', '#1b2734'],
  ['blue ', '#1b2734'],
  ['toString', '#1b2734'],
  ['rgb(1, 2, 3)', '#1b2734'],
  [undefined, '#1b2734'],
])('%s is drawn as %s', (value, color) => {
  expect(getColor(value)).toBe(color);
});

test.each([
  ['blue', 0.5, 'rgba(61, 131, 223, 0.5)'],
  ['black', 0.5, 'rgba(0, 0, 0, 0.5)'],
  ['noSuchColour', 0.5, 'rgba(27, 39, 52, 0.5)'],
  ['blue', 50, '#3d83df'],
  ['blue', 0, '#3d83df'],
  ['transparent', 0.5, 'transparent'],
])('%s with opacity %s is %s', (value, opacity, color) => {
  expect(getColorWithOpacity(value, opacity)).toBe(color);
});
