/*
 * Lays out the bar that `QvHeader` fills: a row of fixed height with its children spread to both
 * ends. Without the safe area it is just that row; with it, the row sits in a white area padded by
 * the top and side insets, and the status bar is set as well. The test ID goes to the outermost
 * view either way.
 */
import type { ReactNode } from 'react';
import { StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { getColor } from '../colors';
import { type ColorValue, palette } from '../palette';
import { useInsets } from '../safeArea';

const heights = { sm: 48, smnew: 56, md: 72 };

export type HeaderSize = keyof typeof heights;

interface HeaderBarProps {
  size: HeaderSize;
  safeArea: boolean;
  safeAreaBackground: ColorValue;
  testId: string;
  children: ReactNode;
}

/**
 * The white bar; with the safe area on, it starts below the status bar, whose signs turn dark where
 * the white reaches up to them.
 */
export function HeaderBar(props: HeaderBarProps) {
  const { size, safeArea, safeAreaBackground, testId, children } = props;
  const maxWidth = useWindowDimensions().width;
  const { top } = useInsets();
  // A size unknown at run time falls back to 48. The insets come on top of this height.
  const style = [styles.bar, { height: heights[size] ?? heights.sm, maxWidth }];

  if (!safeArea) {
    return (
      <View style={style} testID={testId}>
        {children}
      </View>
    );
  }
  // Without a top inset the bar doesn't reach under the status bar, whose look is then left alone.
  return (
    <>
      {top > 0 && (
        <StatusBar backgroundColor={getColor(safeAreaBackground)} barStyle="dark-content" />
      )}
      <SafeAreaView edges={['top', 'left', 'right']} style={styles.safeArea} testID={testId}>
        <View style={style}>{children}</View>
      </SafeAreaView>
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    backgroundColor: palette.white,
  },
  safeArea: { backgroundColor: palette.white },
});
