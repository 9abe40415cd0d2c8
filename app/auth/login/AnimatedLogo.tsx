import { Animated, Easing, StyleSheet, View } from 'react-native';

import { useSwing } from '../useSwing';

const SIZE = 80;
const easing = Easing.inOut(Easing.cubic);

/** The pulsing logo that lies over a screen while a login is under way. */
export function AnimatedLogo() {
  const scale = useSwing({ from: 1, to: 1.2, duration: 800, easing });
  return (
    <View style={styles.overlay} testID="animated-logo">
      <Animated.Image
        source={require('@/assets/launcher/splash.png')}
        resizeMode="contain"
        style={[styles.logo, { transform: [{ scale }] }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  logo: { width: SIZE, height: SIZE },
});
