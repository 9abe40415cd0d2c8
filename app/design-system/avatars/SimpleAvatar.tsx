/*
 * Draws a circle with a short text in it, in the low emphasis of a colour pairing. `size` sets
 * both the circle, through `getSize`, and the font.
 */
import { StyleSheet, View } from 'react-native';

import { type ColorPairing, getColorPairingStyle } from '../colorVariants';
import { QvText } from '../QvText';
import { getFont, getFontSize } from '../typography';
import { AVATAR_BORDER, type AvatarSize, getSize } from './avatarSizes';

export interface SimpleAvatarProps {
  size?: AvatarSize;
  color?: ColorPairing;
  /** A short form of a person's name. */
  text?: string;
}

export function SimpleAvatar({ size = 'md', color = 'gray', text }: SimpleAvatarProps) {
  const { avatar } = getSize(size);
  const look = getColorPairingStyle(color, 'low');
  // Half the width as radius makes the box round at whatever size.
  const circle = {
    width: avatar,
    height: avatar,
    borderRadius: avatar / 2,
    backgroundColor: look.backgroundColor,
  };
  // The null `type` keeps the body preset of `QvText` out, so font and size come from here alone.
  // A text too long for the circle is cut to one line instead of wrapping.
  return (
    <View style={[styles.circle, circle]}>
      <QvText
        type={null}
        color={look.color}
        numberOfLines={1}
        style={[styles.text, { fontSize: getFontSize(size).fontSize }]}
      >
        {text}
      </QvText>
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: AVATAR_BORDER,
  },
  text: { fontFamily: getFont('roboto', 'regular') },
});
