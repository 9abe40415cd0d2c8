/*
 * Draws the coloured box around the content of a message. Three corners are round; the bottom one
 * on the sender's side is flatter, right for one's own and left for theirs.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { palette } from '@/design-system/palette';
import { Touchable } from '@/design-system/Touchable';

interface BubbleProps {
  isOwn: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
  children: ReactNode;
}

/** What somebody has written or sent, in the colours of their side. */
export function Bubble({ isOwn, onPress, onLongPress, children }: BubbleProps) {
  const style = [styles.bubble, isOwn ? styles.own : styles.theirs];
  // Without a handler a plain view will do, which doesn't react to touch. With a long press alone
  // the role stays text, as a tap does nothing.
  if (!onPress && !onLongPress) return <View style={style}>{children}</View>;
  return (
    <Touchable
      accessibilityRole={onPress ? 'button' : 'text'}
      onPress={onPress}
      onLongPress={onLongPress}
      style={style}
    >
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bubble: {
    // A word may be longer than a line.
    maxWidth: '100%',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 16,
    overflow: 'hidden',
  },
  own: { backgroundColor: palette.blueLight, borderBottomRightRadius: 4 },
  theirs: { backgroundColor: palette.turquoiseLight, borderBottomLeftRadius: 4 },
});
