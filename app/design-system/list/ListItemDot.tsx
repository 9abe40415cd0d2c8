/*
 * Draws a small coloured dot over the left padding of a row. The box is as wide as that padding,
 * so the dot is centred in it and stays clear of the content.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { palette } from '../palette';
import { type RowSize, rowHeight, SIDE_PADDING } from './rowSizes';

interface ListItemDotProps extends ViewProps {
  isActive?: boolean;
  size: RowSize;
}

export function ListItemDot({ isActive = false, size, style, ...rest }: ListItemDotProps) {
  const backgroundColor = isActive ? palette.turquoise : palette.red;
  return (
    <View {...rest} style={[styles.box, { height: rowHeight(size) }, style]}>
      <View testID="list-item-dot" style={[styles.dot, { backgroundColor }]} />
    </View>
  );
}

/**
 * Being absolute, the box takes no room and the row does not move when a dot appears. The 8 px dot
 * leaves 8 px free on each side of the 24.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: SIDE_PADDING,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
