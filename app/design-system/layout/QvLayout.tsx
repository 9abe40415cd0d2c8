/*
 * Builds a screen from top to bottom: header, content, footer. The window's width and the grid
 * decide how wide the content column is, and the safe-area insets are shared out so that each is
 * applied once, by the outer frame or by the content. The content stands in a scroll view or a
 * plain one, with the same column and insets in both.
 */
import type { ReactNode } from 'react';
import {
  type ColorValue,
  StatusBar,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewProps,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { palette } from '../palette';
import { getWidthShare, useNumberOfColumns } from './gridColumns';
import { KeyboardAwareScrollView } from './KeyboardAwareScrollView';

const COLUMN_SPAN_DEFAULT = 6;

export interface QvLayoutProps extends ViewProps {
  /** Passed to the platform as it is. */
  backgroundColor?: ColorValue;
  /**
   * Without it both insets count as 0, whatever the device reports.
   */
  safeArea?: boolean;
  hasScroll?: boolean;
  HeaderComponent?: ReactNode;
  FooterComponent?: ReactNode;
  /**
   * In grid columns; a span wider than the grid takes the full width.
   */
  contentColumnSpan?: number;
  statusBarBackgroundColor?: ColorValue;
  statusBarStyle?: 'dark-content' | 'light-content';
  statusBarTranslucent?: boolean;
}

/** The frame of a screen: header, content in a centred column, footer. */
export function QvLayout({
  backgroundColor = palette.transparent,
  safeArea = false,
  hasScroll = false,
  HeaderComponent,
  FooterComponent,
  testID = 'safeAreaTestID',
  children,
  contentColumnSpan = COLUMN_SPAN_DEFAULT,
  statusBarBackgroundColor,
  statusBarStyle = 'dark-content',
  statusBarTranslucent,
  style,
  ...rest
}: QvLayoutProps) {
  const insets = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  // At 800 px six columns are 0.75 of the window, so the column is 600 px wide; only such a
  // narrowed column gets side padding.
  const share = getWidthShare(contentColumnSpan, useNumberOfColumns());
  const sidePadding = share < 1 && styles.sidePadding;

  const top = safeArea ? insets.top : 0;
  const bottom = safeArea ? insets.bottom : 0;
  // The frame takes an inset where a header or footer stands at that edge, so that the bar itself
  // clears the system's area.
  const frame = {
    flex: 1,
    backgroundColor,
    paddingTop: HeaderComponent ? top : 0,
    paddingBottom: FooterComponent ? bottom : 0,
  };
  // The opposite case: with no bar at an edge the content takes the inset. When scrolling, this
  // padding belongs to the scrolled content, which can then pass under the system's area.
  const body = {
    paddingTop: HeaderComponent ? 0 : top,
    paddingBottom: FooterComponent ? 0 : bottom,
  };
  const column = { width: width * share };

  // A given `style` replaces the frame instead of adding to it, so flex, background and the insets
  // for header and footer go with it.
  return (
    <View {...rest} style={style ?? frame} testID={testID}>
      {insets.top > 0 && (
        <StatusBar
          backgroundColor={statusBarBackgroundColor}
          barStyle={statusBarStyle}
          translucent={statusBarTranslucent}
        />
      )}
      {HeaderComponent}
      {hasScroll ? (
        <View style={[styles.fill, sidePadding]}>
          <KeyboardAwareScrollView contentContainerStyle={[styles.scrolled, body]}>
            <View style={[styles.grow, column, sidePadding]}>{children}</View>
          </KeyboardAwareScrollView>
        </View>
      ) : (
        <View style={[styles.fill, styles.centered, body, sidePadding]}>
          <View style={[styles.fill, column, sidePadding]}>{children}</View>
        </View>
      )}
      {FooterComponent}
    </View>
  );
}

/**
 * The column's width is reckoned from the window, but its parent may be padded; maxWidth keeps the
 * scrolled column inside it.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  grow: { flexGrow: 1, maxWidth: '100%' },
  centered: { alignItems: 'center' },
  scrolled: { flexGrow: 1, alignItems: 'center' },
  sidePadding: { paddingHorizontal: 4 },
});
