import { createIconSet } from './icons/createIconSet';
import { mobileUiKit } from './icons/glyphs/mobileUiKit';
import { type GlyphIconProps, TouchableGlyph } from './icons/TouchableGlyph';

const MobileUiKit = createIconSet(mobileUiKit, 'mobile-ui-kit-icons');

/** A glyph of the second icon font, whose names are shorter. */
export function Icon(props: Omit<GlyphIconProps, 'isDisabled'>) {
  return <TouchableGlyph {...props} Glyph={MobileUiKit} />;
}
