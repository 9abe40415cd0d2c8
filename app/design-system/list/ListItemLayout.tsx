/*
 * Arranges a row as left slot, content and right slot, with an outer slot ahead of it for
 * something laid over the margin. The outer slot is in the column above the row, so what it holds
 * must be positioned absolutely, as ListItemDot is, or it pushes the row down.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { palette } from '../palette';
import { type RowSize, rowHeight, SIDE_PADDING } from './rowSizes';

export interface ListItemLayoutProps extends ViewProps {
  /** Before the row, over its left margin. */
  renderOuterLeft?: ReactNode;
  renderLeft?: ReactNode;
  renderRight?: ReactNode;
  size?: RowSize;
  children?: ReactNode;
}

export function ListItemLayout({
  renderOuterLeft,
  renderLeft,
  renderRight,
  size = 'sm',
  children,
  style,
  ...rest
}: ListItemLayoutProps) {
  // Empty slots are left out altogether, so their padding does not indent the content.
  return (
    <View {...rest} style={[styles.outer, style]}>
      {renderOuterLeft && <View style={styles.slot}>{renderOuterLeft}</View>}
      <View style={[styles.row, { minHeight: rowHeight(size) }]}>
        {renderLeft && <View style={[styles.slot, styles.left]}>{renderLeft}</View>}
        <View style={styles.content}>{children}</View>
        {renderRight && <View style={[styles.slot, styles.right]}>{renderRight}</View>}
      </View>
    </View>
  );
}

/**
 * At 'sm' the 56 px minimum less twice 14 leaves 28 px for content; anything taller makes the row
 * grow. The content's flex: 1 pushes the right slot to the edge.
 */
const styles = StyleSheet.create({
  outer: { backgroundColor: palette.white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: SIDE_PADDING,
    paddingVertical: 14,
  },
  slot: { alignItems: 'center', justifyContent: 'center' },
  left: { paddingRight: 8 },
  right: { paddingLeft: 8 },
  content: { flex: 1 },
});
