/*
 * Builds a row from ListItemLayout and, when it can be pressed, wraps it in a Touchable. The dot
 * goes to the layout's outer place, and the remaining props pass straight through.
 */
import type { ReactNode } from 'react';

import { Touchable } from '../Touchable';
import type { TouchableProps } from '../touchableProps';
import { ListItemDot } from './ListItemDot';
import { ListItemLayout } from './ListItemLayout';
import type { RowSize } from './rowSizes';

export interface ListItemProps extends Pick<TouchableProps, 'accessibilityRole' | 'aria-checked'> {
  size?: RowSize;
  renderLeft?: ReactNode;
  renderRight?: ReactNode;
  children?: ReactNode;
  onPress?: () => void;
  /** Shows a dot, turquoise or red; not given, there is none. */
  isActive?: boolean;
  testID?: string;
  accessibilityLabel?: string;
}

export function ListItem({
  size = 'sm',
  onPress,
  isActive,
  testID,
  accessibilityLabel,
  accessibilityRole,
  'aria-checked': isChecked,
  ...rest
}: ListItemProps) {
  // These go to the outermost element only, the Touchable or else the row, so that a test or a
  // screen reader meets them once.
  const ids = { testID, accessibilityLabel };
  // The test is against undefined because false also shows a dot, the red one.
  const row = (
    <ListItemLayout
      {...rest}
      {...(!onPress && ids)}
      size={size}
      renderOuterLeft={isActive !== undefined && <ListItemDot isActive={isActive} size={size} />}
    />
  );
  // The role and the checked state belong to the Touchable; a row without `onPress` carries
  // neither.
  if (!onPress) return row;
  return (
    <Touchable
      {...ids}
      accessibilityRole={accessibilityRole}
      aria-checked={isChecked}
      onPress={onPress}
      hasInnerRing
    >
      {row}
    </Touchable>
  );
}
