/*
 * Draws one glyph of the icon set it is given, either bare or centred in a square Touchable. The
 * presence of `onPress` decides which. Size, colour and label are worked out once, ahead of that
 * choice, so both forms look the same.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { getColor } from '../colors';
import { type ColorValue, palette } from '../palette';
import { Touchable } from '../Touchable';
import type { IconSet } from './createIconSet';
import { decoration } from './decoration';
import { getIconPx, type IconSize, MIN_TOUCH_SIZE } from './iconSizes';

export interface GlyphIconProps {
  name: string;
  color?: ColorValue;
  size?: IconSize;
  onPress?: () => void;
  /** Pulls the touch area outward, so that the glyph lines up with what surrounds it. */
  offset?: 'left' | 'right' | 'top' | 'bottom';
  /** Of the touch area: without `onPress` it has no effect. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  isDisabled?: boolean;
}

/**
 * Turns a side into the style key whose negative value moves the box that way.
 */
const margins = {
  left: 'marginLeft',
  right: 'marginRight',
  top: 'marginTop',
  bottom: 'marginBottom',
} as const;

export function TouchableGlyph({
  Glyph,
  name,
  color = palette.gray600,
  size = 'sm',
  onPress,
  offset,
  style,
  testID = name,
  accessibilityLabel,
  isDisabled = false,
}: GlyphIconProps & { Glyph: IconSet }) {
  const px = getIconPx(size);
  const glyph = { name, size: px, color: getColor(isDisabled ? 'gray300' : color) };
  // The label falls back to the glyph's name, so a pressable glyph is never without one.
  const label = accessibilityLabel ?? name;

  if (!onPress) {
    // Only a bare glyph that was given no label is hidden from screen readers; a given label makes
    // it count as content.
    const hidden = accessibilityLabel === undefined ? decoration : undefined;
    return <Glyph {...glyph} {...hidden} testID={testID} accessibilityLabel={label} />;
  }
  // Small glyphs get a 44 px square; a '5xl' one, at 48 px, gets a square of its own size.
  const side = Math.max(MIN_TOUCH_SIZE, px);
  const box: ViewStyle = {
    width: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
  };
  // Half the spare room, as a negative margin: 'sm' gives (20 - 44) / 2 = -12, which brings the
  // glyph's edge to where the box's edge would be. For '5xl' the result would be +2, and the cap
  // at 0 keeps it from pushing inward.
  const outward = offset && { [margins[offset]]: Math.min((px - MIN_TOUCH_SIZE) / 2, 0) };
  return (
    <Touchable
      onPress={onPress}
      disabled={isDisabled}
      testID={testID}
      accessibilityLabel={label}
      hasInnerRing
      style={[box, outward, style]}
    >
      <Glyph {...glyph} {...decoration} />
    </Touchable>
  );
}
