/**
 * Holds the row measures that the row and its dot must share to line up.
 */
const rowHeights = { sm: 56, md: 64 };

export type RowSize = keyof typeof rowHeights;

/**
 * An unknown size counts as 'sm', 56 px.
 */
export function rowHeight(size: RowSize): number {
  return rowHeights[size] ?? rowHeights.sm;
}

export const SIDE_PADDING = 24;
