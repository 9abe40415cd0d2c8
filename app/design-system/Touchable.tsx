import { Pressable } from 'react-native';

import type { TouchableProps } from './touchableProps';

/** What every control of the kit is pressed through: dims at once and tells its role. */
export function Touchable({
  style,
  activeOpacity = 0.5,
  accessibilityRole = 'button',
  hasInnerRing: _,
  ...rest
}: TouchableProps) {
  return (
    <Pressable
      {...rest}
      accessibilityRole={accessibilityRole}
      style={({ pressed }) => [style, pressed && activeOpacity < 1 && { opacity: activeOpacity }]}
    />
  );
}
