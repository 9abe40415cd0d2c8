import type { IconSet } from './icons/createIconSet';
import { QvIconography } from './icons/qvIconographySet';
import { type GlyphIconProps, TouchableGlyph } from './icons/TouchableGlyph';

export interface QvIconProps extends GlyphIconProps {
  /** Another icon set, drawn in place of the kit's own. */
  CustomIcon?: IconSet;
}

export function QvIcon({ CustomIcon = QvIconography, ...rest }: QvIconProps) {
  return <TouchableGlyph {...rest} Glyph={CustomIcon} />;
}
