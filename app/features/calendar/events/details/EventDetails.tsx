/*
 * Draws the details of an event: a header with actions, titled sections of rows with icons, and an
 * optional button at the bottom. Of its three states a failure comes first, then the skeleton
 * during loading or deletion, then the details themselves. The remaining props go straight to the
 * header, so a caller adds an action just by passing its callback.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FailedPart } from '@/components/fetched/FailedPart';
import { ListSectionHeader } from '@/components/list/ListSectionHeader';
import { ListItem } from '@/design-system/list/ListItem';
import { ListItemSubtitle, ListItemTitle } from '@/design-system/list/listItemTexts';
import { QvButton } from '@/design-system/QvButton';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcon } from '@/design-system/QvIcon';
import { type QvIconName, QvIcons } from '@/design-system/QvIcons';

import { EventDetailsSkeleton } from './EventDetailsSkeleton';
import { EventHeader, type EventHeaderProps } from './EventHeader';

/**
 * The icon is also the React key of a row, so the items of one section need different icons.
 */
export interface EventItem {
  icon: keyof typeof QvIcons;
  /** A text or a ready view. */
  title?: ReactNode;
  /** Each line of it stands in a line of its own. */
  subtitle?: string | null;
  /** In place of the title and the subtitle. */
  content?: ReactNode;
  onPress?: () => void;
}

export interface EventSection {
  /**
   * Serves as the React key too, so the titles in one view must differ. The first one also names
   * the part that failed.
   */
  title: string;
  items: EventItem[];
}

interface EventDetailsProps extends EventHeaderProps {
  /**
   * Brings back the skeleton, which has no header actions, so the event can't be edited or deleted
   * again meanwhile.
   */
  isDeleting?: boolean;
  /** They couldn't be fetched. */
  failed?: Omit<ComponentProps<typeof FailedPart>, 'name'>;
  sections: EventSection[];
  /**
   * Appears only together with onPressCTA, which decides whether there is a button.
   */
  textCTA?: string;
  onPressCTA?: () => void;
}

/** What the sheets of blocks, holidays and reminders show of their event. */
export function EventDetails({
  isLoading = false,
  isDeleting = false,
  failed,
  sections,
  textCTA,
  onPressCTA,
  ...header
}: EventDetailsProps) {
  // Has to come before the loading check: without a block useBlockDetails keeps isLoading true,
  // and the skeleton would hide the failure.
  if (failed) {
    return (
      <View style={styles.action}>
        <FailedPart name={sections[0]?.title ?? ''} {...failed} />
      </View>
    );
  }
  if (isLoading || isDeleting) return <EventDetailsSkeleton />;
  return (
    <View testID="event-details">
      <EventHeader {...header} />
      {sections.map(({ title, items }) => (
        <View key={title}>
          <ListSectionHeader>{title}</ListSectionHeader>
          {items.map((item) => (
            <View key={item.icon}>
              <DetailsItem {...item} />
              <QvDivider />
            </View>
          ))}
        </View>
      ))}
      {onPressCTA && (
        <View style={styles.action}>
          <QvButton variant="primary" emphasis="medium" onPress={onPressCTA}>
            {textCTA}
          </QvButton>
        </View>
      )}
    </View>
  );
}

/**
 * A string title gets the list's title style, while any other node is drawn as it is. A subtitle
 * of two texts with an empty line between them gives three lines, the middle one holding a space
 * so that it keeps its height. An empty or missing subtitle gives none.
 */
function DetailsItem({ icon, title, subtitle, content, onPress }: EventItem) {
  const glyph: QvIconName = QvIcons[icon];
  return (
    <ListItem renderLeft={<QvIcon name={glyph} color="gray600" />} onPress={onPress}>
      {content ?? (
        <>
          {typeof title === 'string' ? (
            <ListItemTitle numberOfLines={undefined}>{title}</ListItemTitle>
          ) : (
            title
          )}
          {(subtitle || undefined)?.split('\n').map((line, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the lines never change places
            <ListItemSubtitle key={index} numberOfLines={undefined}>
              {line || ' '}
            </ListItemSubtitle>
          ))}
        </>
      )}
    </ListItem>
  );
}

const styles = StyleSheet.create({
  action: { padding: 16 },
});
