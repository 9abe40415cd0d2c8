/*
 * Shows a message and a retry button on a plain coloured page, both fading in while they rise. One
 * animated value from 0 to 1 drives opacity and movement of the two, so they stay in step. Until
 * there is a message, they are invisible and the boot splash is left alone.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { hideBootSplash } from '@/core/bootSplashState';
import { loc } from '@/core/localisation';
import { useNativeDriver } from '@/design-system/animationDriver';
import { palette } from '@/design-system/palette';
import { QvButton } from '@/design-system/QvButton';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';

interface LaunchErrorPageProps {
  message?: string;
  onClickReload: () => void;
}

/** Covers the screen when the app can't go on by itself, with a way to try again. */
export function LaunchErrorPage({ message, onClickReload }: LaunchErrorPageProps) {
  const { bottom } = useSafeAreaInsets();
  // The initialiser makes one value per mount; a new one at each render would lose the animation's
  // progress.
  const [entry] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!message) return;
    hideBootSplash();
    Animated.timing(entry, { toValue: 1, duration: 1000, useNativeDriver }).start();
  }, [message, entry]);

  // Moves a part up by the given height as it appears. With a bottom inset of 34, the button ends
  // 44 above the page's lower edge, clear of the system's bar.
  const rise = (height: number) => ({
    opacity: entry,
    transform: [
      { translateY: entry.interpolate({ inputRange: [0, 1], outputRange: [0, -height] }) },
    ],
  });

  return (
    <View style={styles.page}>
      <Animated.View style={[styles.message, rise(30)]}>
        <QvIcon name={QvIcons.LogosKelvora} size="5xl" color="white" />
        <QvText color="white" align="center">
          {message}
        </QvText>
      </Animated.View>
      <Animated.View style={[styles.button, rise(bottom + 10)]}>
        <QvButton onPress={onClickReload}>{loc.t('try_again_generic')}</QvButton>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.blue },
  // In the middle, since the toast of a refused request covers the lower part.
  message: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    margin: 8,
    paddingHorizontal: 12,
    gap: 16,
  },
  button: { marginHorizontal: 20 },
});
