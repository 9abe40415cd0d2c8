/*
 * Draws a glyph from the kit's icon set, or from another set that the caller hands over, through
 * `TouchableGlyph`.
 */
import { createIconSet, type IconSet } from './icons/createIconSet';
import { qvIconography } from './icons/glyphs/qvIconography';
import { type GlyphIconProps, TouchableGlyph } from './icons/TouchableGlyph';

/**
 * Made once when the module loads and shared by the icons.
 */
const QvIconography = createIconSet(qvIconography, 'qv-iconography');

export interface QvIconProps extends GlyphIconProps {
  /** Another icon set, drawn in place of the kit's own. */
  CustomIcon?: IconSet;
}

export function QvIcon({ CustomIcon = QvIconography, ...rest }: QvIconProps) {
  return <TouchableGlyph {...rest} Glyph={CustomIcon} />;
}
