/*
 * Draws a small QvHeader whose title is a QvText of its own rather than a HeaderTitle, so there is
 * no subtitle. The left place stays empty, and the right one is the caller's.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Alignment } from '../alignment';
import { QvText } from '../QvText';
import { textTypes } from '../typography';
import { QvHeader } from './QvHeader';

interface QvScrollHeaderProps {
  title?: string;
  ContentRight?: ReactNode;
  /**
   * Goes to the bar and to the text alike, so that both stand on the same side.
   */
  align?: Alignment;
  safeArea?: boolean;
  testId?: string;
}

/** A compact bar with a title like a heading. */
export function QvScrollHeader({
  title = '',
  ContentRight = null,
  align = 'left',
  safeArea = false,
  testId = 'qvModalheader-testId',
}: QvScrollHeaderProps) {
  return (
    <QvHeader
      size="sm"
      align={align}
      safeArea={safeArea}
      testId={testId}
      renderLeft={null}
      renderContent={
        <View style={styles.title}>
          <QvText
            type={textTypes.heading.h3SemiBold}
            align={align}
            numberOfLines={1}
            accessibilityRole="header"
          >
            {title}
          </QvText>
        </View>
      }
      renderRight={ContentRight}
    />
  );
}

/**
 * The box fills its parent both ways, which gives the text the full width to align in;
 * justifyContent then centres it vertically.
 */
const styles = StyleSheet.create({
  title: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
});
