/*
 * Builds rows of columns with an even gutter. Row widens itself by the gutter on both sides
 * through negative margins and hands the same value to its columns, which use it as side padding.
 * The two cancel out at the outer edges, while the contents of neighbours stand two gutters apart:
 * 16 with the default of 8.
 */
import { Children, cloneElement, isValidElement, type ReactNode } from 'react';
import { View, type ViewProps, type ViewStyle } from 'react-native';

const GUTTER = 8;

interface RowProps extends ViewProps {
  gutter?: number;
  align?: ViewStyle['alignItems'];
  justify?: ViewStyle['justifyContent'];
}

/** Lays out columns side by side, the outer ones flush with the row's parent. */
export function Row({
  gutter = GUTTER,
  align = 'flex-start',
  justify = 'flex-start',
  children,
  style,
  ...rest
}: RowProps) {
  const look: ViewStyle = {
    flexDirection: 'row',
    alignItems: align,
    justifyContent: justify,
    marginHorizontal: -gutter,
  };
  // Text is dropped, as it can't take a gutter. toArray has already left out null and booleans and
  // given the elements the keys that the mapped list needs.
  const columns = Children.toArray(children).filter((child) =>
    isValidElement<{ gutter?: number }>(child),
  );
  return (
    <View {...rest} style={[look, style]}>
      {columns.map((column) => cloneElement(column, { gutter }))}
    </View>
  );
}

interface ColumnProps {
  /** Its share of the row's width. */
  flex?: number;
  align?: ViewStyle['alignSelf'];
  /** Given by the row. */
  gutter?: number;
  children?: ReactNode;
}

/**
 * Outside a row the gutter stays 0, so the column has no side padding.
 */
export function Column({ flex = 1, align = 'flex-start', gutter = 0, children }: ColumnProps) {
  return (
    <View style={{ position: 'relative', flex, alignSelf: align, paddingHorizontal: gutter }}>
      {children}
    </View>
  );
}
