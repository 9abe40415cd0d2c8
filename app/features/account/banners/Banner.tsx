/*
 * Lays out a coloured card with texts on the left and a picture behind them on the right, all of
 * it one touch target. The caller supplies the contents and says whether they are news. If they
 * are, the card swells and springs back once after it has mounted; the same animated value scales
 * the frame in either case and rests at 1.
 */
import { type ReactNode, useState } from 'react';
import { Animated, InteractionManager, StyleSheet, View } from 'react-native';

import { useOnMount } from '@/core/effects';
import { useNativeDriver } from '@/design-system/animationDriver';
import { type ColorName, palette } from '@/design-system/palette';
import { QvSpacer } from '@/design-system/QvSpacer';
import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';
import { type TextPreset, textTypes } from '@/design-system/typography';

interface BannerProps {
  title: string;
  subtitle: string;
  buttonText: string;
  picture: ReactNode;
  color: ColorName;
  titleType?: TextPreset;
  /** Bounces once, for who hasn't seen what it announces. */
  isNews: boolean;
  onPress: () => void;
  testID: string;
}

/** A picture card that invites the user to something. */
export function Banner({
  title,
  subtitle,
  buttonText,
  picture,
  color,
  titleType = textTypes.heading.h3SemiBold,
  isNews,
  onPress,
  testID,
}: BannerProps) {
  // The initialiser makes one Animated.Value and state keeps it; one made on each render would cut
  // the running animation off from the view.
  const [scale] = useState(() => new Animated.Value(1));

  // Looks at isNews on mount, so a later change of the prop neither starts a bounce nor stops one.
  useOnMount(() => {
    if (!isNews) return;
    // Waits for running interactions, such as a screen transition, so that the bounce isn't lost
    // in them. The first spring goes to 1.1, the second back to 1 with a low damping, which makes
    // it swing around 1 before it rests.
    const waiting = InteractionManager.runAfterInteractions(() =>
      Animated.sequence([
        Animated.spring(scale, { toValue: 1.1, useNativeDriver }),
        Animated.spring(scale, {
          toValue: 1,
          damping: 3,
          restSpeedThreshold: 0.2,
          useNativeDriver,
        }),
      ]).start(),
    );
    // Withdraws a bounce that is still waiting when the card unmounts.
    return () => waiting.cancel();
  });

  return (
    <Animated.View style={[styles.frame, { transform: [{ scale }] }]}>
      <Touchable
        onPress={onPress}
        hasInnerRing
        testID={testID}
        style={[styles.card, { backgroundColor: palette[color] }]}
      >
        <View style={styles.picture}>{picture}</View>
        <View style={styles.texts}>
          <QvText type={titleType} color="white">
            {title}
          </QvText>
          <QvSpacer size={0.5} />
          <QvText type={textTypes.body.smallRegular} color="white">
            {subtitle}
          </QvText>
          <QvSpacer />
          <View style={styles.button}>
            <QvText>{buttonText}</QvText>
          </View>
        </View>
      </Touchable>
    </Animated.View>
  );
}

/**
 * The texts take 65% of the width and leave the rest to the picture, which is positioned
 * absolutely and so doesn't add to the height. The hidden overflow clips it at the rounded
 * corners.
 */
const styles = StyleSheet.create({
  frame: { padding: 16 },
  card: { borderRadius: 8, overflow: 'hidden', justifyContent: 'center', minHeight: 140 },
  picture: { position: 'absolute', right: 0, top: 0, bottom: 0, justifyContent: 'center' },
  texts: { width: '65%', padding: 16, alignItems: 'flex-start' },
  button: {
    marginTop: 8,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: palette.gray300,
    backgroundColor: palette.white,
  },
});
