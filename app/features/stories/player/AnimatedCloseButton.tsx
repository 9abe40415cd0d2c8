/*
 * Draws the closing cross of the player from two bars turned 45 degrees either way, in the top
 * right corner within the safe area. The colour of both bars comes from one animated style, which
 * follows darkMode without a new render. The press goes straight to the caller's onPress.
 */
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';

import { loc } from '@/core/localisation';
import { useInsets } from '@/design-system/safeArea';
import { Touchable } from '@/design-system/Touchable';

import { HEADER_OFFSET } from '../layout';
import { useHeaderInk } from './headerInk';

interface AnimatedCloseButtonProps {
  darkMode: SharedValue<number>;
  onPress: () => void;
}

/** Stands above everything, also while there is nothing to play. */
export function AnimatedCloseButton({ darkMode, onPress }: AnimatedCloseButtonProps) {
  const ink = useHeaderInk(darkMode);
  // MARGIN is taken off again here, so that the larger touch area doesn't move the cross: with a
  // right inset of 0 the 44 px button begins 6 px from the edge, and the 24 px box in it 16 px.
  const { top, right } = useInsets();
  return (
    <Touchable
      onPress={onPress}
      accessibilityLabel={loc.t('close')}
      testID="year-review-close"
      style={[styles.button, { top: top + HEADER_OFFSET - MARGIN, right: right + 16 - MARGIN }]}
    >
      <Animated.View style={[styles.stroke, { transform: [{ rotate: '45deg' }] }, ink]} />
      <Animated.View style={[styles.stroke, { transform: [{ rotate: '-45deg' }] }, ink]} />
    </Touchable>
  );
}

/** Around the cross of 24 px, for the finger. */
const MARGIN = 10;

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    zIndex: 1,
    width: 24 + 2 * MARGIN,
    height: 24 + 2 * MARGIN,
    alignItems: 'center',
    justifyContent: 'center',
  },
  stroke: { position: 'absolute', width: 20, height: 2.5, borderRadius: 2 },
});
