/*
 * Arranges a header's left control, content and right control inside a `HeaderBar`. There are
 * three layouts: without content the controls stand at the two ends; with centred content it sits
 * between two side slots; with another alignment it starts right after the left control and fills
 * the row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Alignment } from '../alignment';
import type { ColorValue } from '../palette';
import { HeaderBar, type HeaderSize } from './HeaderBar';
import { HeaderControl } from './HeaderControl';

export interface QvHeaderProps {
  /** Takes the place of the back control. */
  renderLeft?: ReactNode;
  /** Takes the place of the close control. */
  renderRight?: ReactNode;
  renderContent?: ReactNode;
  /**
   * The least width of each side slot, used only around centred content.
   */
  sideSlotWidth?: number;
  onClose?: () => void;
  onGoBack?: () => void;
  align?: Alignment;
  size?: HeaderSize;
  safeArea?: boolean;
  safeAreaBackground?: ColorValue;
  testId?: string;
}

/**
 * The default controls apply only when a slot is undefined; null leaves it empty. Without its
 * handler a default control draws nothing.
 */
export function QvHeader({
  onClose,
  onGoBack,
  renderLeft = <HeaderControl onGoBack={onGoBack} />,
  renderRight = <HeaderControl onClose={onClose} />,
  renderContent,
  sideSlotWidth = 50,
  align = 'center',
  size = 'sm',
  safeArea = false,
  safeAreaBackground = 'white',
  testId = 'qvheader-testId',
}: QvHeaderProps) {
  const bar = { size, safeArea, safeAreaBackground, testId };

  if (!renderContent) {
    return (
      <HeaderBar {...bar}>
        <View style={[styles.row, styles.shrinking]}>{renderLeft}</View>
        <View style={styles.row}>{renderRight}</View>
      </HeaderBar>
    );
  }
  // Equal side slots keep the content in the middle even if one control is absent: in a bar 360
  // wide, 32 of padding and twice 50 leave 228 for it.
  if (align === 'center') {
    // A word such as "Speichern" needs more; the title then makes way.
    const side = [styles.row, styles.side, { minWidth: sideSlotWidth }];
    return (
      <HeaderBar {...bar}>
        <View style={side}>{renderLeft}</View>
        <View style={styles.centered}>{renderContent}</View>
        <View style={[side, styles.end]}>{renderRight}</View>
      </HeaderBar>
    );
  }
  // The left control has no slot here, so without one the content begins at the bar's padding.
  return (
    <HeaderBar {...bar}>
      {renderLeft}
      <View style={[styles.row, styles.fill]}>{renderContent}</View>
      <View style={[styles.row, styles.right]}>{renderRight}</View>
    </HeaderBar>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  shrinking: { flexShrink: 1, marginRight: 8 },
  fill: { flex: 1 },
  side: { flexWrap: 'wrap' },
  end: { justifyContent: 'flex-end' },
  right: { marginLeft: 16 },
  centered: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
});
