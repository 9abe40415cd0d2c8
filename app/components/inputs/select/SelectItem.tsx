/*
 * Draws one row of a select list, with a check mark at its right while it is selected. `rest`
 * comes after the role, so `MultiSelect` can make it a checkbox, but before `renderRight`, so the
 * mark stays.
 */
import { ListItem, type ListItemProps } from '@/design-system/list/ListItem';
import { QvIcon } from '@/design-system/QvIcon';

import { SelectValueItem, type SelectValueItemProps } from './SelectValueItem';

interface SelectItemProps extends Omit<ListItemProps, 'children' | 'renderRight'> {
  label?: string;
  isSelected?: boolean;
  /** The record behind the row: its mark, badges and second line are shown. */
  item?: SelectValueItemProps;
}

export function SelectItem({ label, isSelected = false, item = {}, ...rest }: SelectItemProps) {
  // The title comes from `label` alone; a name within `item` isn't used.
  const { color, subtitle, icon, badges } = item;
  return (
    <ListItem
      accessibilityRole="radio"
      aria-checked={isSelected}
      {...rest}
      renderRight={isSelected && <QvIcon name="action-check" />}
    >
      <SelectValueItem title={label} {...{ color, subtitle, icon, badges }} />
    </ListItem>
  );
}
