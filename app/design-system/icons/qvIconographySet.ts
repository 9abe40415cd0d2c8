/*
 * Numbers the glyph names upward from 0xf101: their order is the mapping, and a name inserted
 * midway shifts all later ones.
 */
import { createIconSet } from './createIconSet';
import { glyphNames } from './glyphNames';

const FIRST_CODE_POINT = 0xf101;

const glyphs = Object.fromEntries(
  glyphNames.map((name, position) => [name, FIRST_CODE_POINT + position]),
);

export const QvIconography = createIconSet(glyphs, 'qv-iconography');
