/*
 * Compares the committed icon files byte by byte with newly made ones, and names those that
 * differ.
 */
import { readFileSync } from 'node:fs';

import { iconFiles } from './output';

test('the committed icon fonts and glyph maps show the drawings as they are', () => {
  const stale = iconFiles().filter(({ path, content }) => !readFileSync(path).equals(content));
  expect(stale.map(({ path }) => path)).toEqual([]);
});
