/*
 * Lays out a centred picture, title and description, with optional actions below. The picture sits
 * in a light circle whether it is a named glyph or a drawn element, so callers differ only in what
 * they pass.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Alignment } from '@/design-system/alignment';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import type { QvIconName } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

/**
 * A string picture is taken for an icon name, and anything else is rendered as it is; plain text
 * can't be passed as a picture.
 */
interface IllustratedMessageProps {
  /** A glyph, or what is drawn in its place. */
  picture: QvIconName | ReactNode;
  title: string;
  description: string;
  /** What can be done about it. */
  children?: ReactNode;
  testID?: string;
}

/** In the middle of a page that has nothing to list. */
export const IllustratedMessage = ({
  picture,
  title,
  description,
  children,
  testID,
}: IllustratedMessageProps) => (
  <View style={styles.page} testID={testID}>
    <View style={styles.circle}>
      {typeof picture === 'string' ? (
        <QvIcon name={picture} size="5xl" color="blueDark" />
      ) : (
        picture
      )}
    </View>
    <View style={styles.texts}>
      <QvText type={textTypes.heading.h2SemiBold} align={Alignment.Center}>
        {title}
      </QvText>
      <QvText color="gray600" align={Alignment.Center}>
        {description}
      </QvText>
    </View>
    {children}
  </View>
);

/**
 * The page grows to fill its container, which is what puts the content in the middle. The radius
 * of 60 is half of the 120 side and makes the circle round, so these change together.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 24 },
  circle: {
    width: 120,
    height: 120,
    borderRadius: 60,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.blueLight,
  },
  texts: { gap: 8, maxWidth: 400 },
});
