import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { palette } from '@/design-system/palette';

const COUNT = 24;
const colors = [palette.yellow, palette.turquoise, palette.purple];

/** Confetti that falls without end. What lies below can still be touched. */
export function Celebration() {
  const { height } = useWindowDimensions();
  const fall = {
    from: { transform: [{ translateY: -20 }, { rotate: '0deg' }] },
    to: { transform: [{ translateY: height }, { rotate: '540deg' }] },
  };
  return (
    <View style={styles.sky} aria-hidden>
      {Array.from({ length: COUNT }, (_, piece) => (
        <Animated.View
          // biome-ignore lint/suspicious/noArrayIndexKey: they have nothing else of their own
          key={piece}
          style={[
            styles.piece,
            { left: `${(piece * 37) % 100}%`, backgroundColor: colors[piece % colors.length] },
            {
              animationName: fall,
              animationDuration: 6000 + (piece % 5) * 1000,
              // Each is somewhere on its way when the page comes.
              animationDelay: -((piece * 7) % 11) * 1000,
              animationIterationCount: 'infinite',
              animationTimingFunction: 'linear',
            },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  sky: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  piece: { position: 'absolute', top: 0, width: 7, height: 12, borderRadius: 2 },
});
