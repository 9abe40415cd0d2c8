/*
 * Draws one schedule as a pressable row: a mark in its colour, its name, its address if there is
 * one, and a caret. A feature toggle decides whether a badge with the online state stands before
 * the caret. The row does no navigation itself; a press goes to the caller's onPress.
 */
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { ListItem } from '@/design-system/list/ListItem';
import { ListItemSubtitle, ListItemTitle } from '@/design-system/list/listItemTexts';
import { QvBadge } from '@/design-system/QvBadge';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { getTestID } from '@/design-system/utilities';
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';
import { getScheduleAddressText } from '@/store/schedules/addressText';
import type { ScheduleListItem } from '@/store/schedules/types';

import { ScheduleMark } from '../ScheduleMark';

interface SchedulesListItemProps {
  schedule: ScheduleListItem;
  onPress: () => void;
}

export function SchedulesListItem({ schedule, onPress }: SchedulesListItemProps) {
  // Both names may be missing. They are joined with `||` rather than `??` below, so an empty
  // displayName gives way to name as well, and the accessibility label becomes undefined rather
  // than an empty text.
  const { id, name, displayName, colorSchemas } = schedule;
  const showsState = useUnleashFeatureToggle(UNLEASH_REGISTRY.OnlineBookingDAPP);
  // Comes back as an empty text when there is nothing to show, and the subtitle is then left out
  // instead of taking up an empty line.
  const address = getScheduleAddressText(schedule, true);
  return (
    <ListItem
      size="md"
      testID={`schedule-${id}`}
      accessibilityLabel={displayName || name || undefined}
      onPress={onPress}
      renderLeft={<ScheduleMark color={colorSchemas?.baseColor} />}
      renderRight={
        <View style={styles.right}>
          {showsState && <StateBadge isOnline={schedule.active === true} />}
          <QvIcon name={QvIcons.CaretCaretRight} size="xs" />
        </View>
      }
    >
      <ListItemTitle {...getTestID('scheduleRow')}>{displayName || name}</ListItemTitle>
      {address !== '' && <ListItemSubtitle>{address}</ListItemSubtitle>}
    </ListItem>
  );
}

/**
 * The row passes true only for `active === true`, so a schedule whose state is null or missing
 * counts as offline.
 */
const StateBadge = ({ isOnline }: { isOnline: boolean }) =>
  isOnline ? (
    <QvBadge color="turquoise">{loc.t('doctor_app_calendar_label_online')}</QvBadge>
  ) : (
    <QvBadge color="gray" emphasis="low">
      {loc.t('doctor_app_calendar_label_offline')}
    </QvBadge>
  );

const styles = StyleSheet.create({
  right: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
