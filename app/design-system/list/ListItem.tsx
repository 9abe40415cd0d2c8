import type { ReactNode } from 'react';

import { Touchable } from '../Touchable';
import { ListItemDot } from './ListItemDot';
import { ListItemLayout } from './ListItemLayout';
import type { RowSize } from './rowSizes';

export interface ListItemProps {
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
  ...rest
}: ListItemProps) {
  const ids = { testID, accessibilityLabel };
  const row = (
    <ListItemLayout
      {...rest}
      {...(!onPress && ids)}
      size={size}
      renderOuterLeft={isActive !== undefined && <ListItemDot isActive={isActive} size={size} />}
    />
  );
  if (!onPress) return row;
  return (
    <Touchable {...ids} onPress={onPress} hasInnerRing>
      {row}
    </Touchable>
  );
}
