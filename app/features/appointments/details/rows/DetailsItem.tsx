/*
 * Lays out the row that the other items here are built from: an icon or a spacer of 20 on the
 * left, then title, lines and children from top to bottom, and a divider below. What it doesn't
 * use itself, such as onPress, goes straight on to ListItem.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ListItem, type ListItemProps } from '@/design-system/list/ListItem';
import { ListItemSubtitle, ListItemTitle } from '@/design-system/list/listItemTexts';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcon } from '@/design-system/QvIcon';
import type { QvIconName } from '@/design-system/QvIcons';

interface DetailsItemProps extends Pick<ListItemProps, 'renderRight' | 'onPress' | 'testID'> {
  /** Without one the texts still line up with those of the other rows. */
  icon?: QvIconName;
  title?: string | null;
  /** Empty ones are left out. */
  lines?: (string | null | undefined)[];
  /**
   * On unless turned off: ServicesItem keeps it for its last row alone, so that a group of rows
   * ends in one line.
   */
  hasDivider?: boolean;
  children?: ReactNode;
}

/** A row of the visit's details. */
export const DetailsItem = ({
  icon,
  title,
  lines = [],
  hasDivider = true,
  children,
  ...row
}: DetailsItemProps) => (
  <>
    <ListItem {...row} renderLeft={icon ? <QvIcon name={icon} /> : <View style={{ width: 20 }} />}>
      {title && <ListItemTitle numberOfLines={undefined}>{title}</ListItemTitle>}
      {lines.filter(Boolean).map((line) => (
        <ListItemSubtitle key={line} numberOfLines={undefined}>
          {line}
        </ListItemSubtitle>
      ))}
      {children}
    </ListItem>
    {hasDivider && <QvDivider />}
  </>
);
