/*
 * Draws a blue logo that keeps swinging between 1.6 and 2 times its size, centred over whatever
 * its parent shows.
 */
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { useSwing } from '@/design-system/useSwing';

const easing = Easing.inOut(Easing.cubic);

/** The pulsing logo that lies over a screen while a login is under way. */
export function AnimatedLogo() {
  const scale = useSwing({ from: 1.6, to: 2, duration: 800, easing });
  return (
    <View style={styles.overlay}>
      <Animated.View style={{ transform: [{ scale }] }}>
        <QvIcon name={QvIcons.LogosKelvora} color="blue" size="5xl" />
      </Animated.View>
    </View>
  );
}

/**
 * Filling the parent absolutely keeps the logo out of the layout, so nothing beneath moves when it
 * appears.
 */
const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
