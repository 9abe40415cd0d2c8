/*
 * Lists the messages a patient gets about a visit, one line each, under a common title. The texts
 * come ready and in order from getNotificationsList, while getHasNotificationsEnabled decides
 * whether they may be shown.
 */
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { ListItemSubtitle } from '@/design-system/list/listItemTexts';
import type { Appointment } from '@/store/appointments/types';

import { DetailsItem } from './DetailsItem';
import { getHasNotificationsEnabled, getNotificationsList } from './notifications';

interface NotificationsItemProps {
  appointment: Appointment;
  isAdvanceAppointmentEnabled: boolean;
}

/** What the patient hears of the visit by phone or e-mail. */
export function NotificationsItem({
  appointment,
  isAdvanceAppointmentEnabled,
}: NotificationsItemProps) {
  const notifications = getNotificationsList({ ...appointment, isAdvanceAppointmentEnabled });
  // Neither check covers the other. With only notifyPatient on and a booking 1439 minutes ahead,
  // something is enabled but the list is empty; with the advance setting on and all four flags
  // off, the list has a text but nothing is enabled.
  if (!getHasNotificationsEnabled(appointment) || !notifications.length) return null;
  return (
    <DetailsItem
      icon="action-alarm"
      title={loc.t('notifications_by_appointment_creation_modal_title')}
      hasDivider={false}
      testID="show-notification-list"
    >
      <View style={styles.list}>
        {notifications.map((notification, index) => (
          <ListItemSubtitle
            key={notification}
            numberOfLines={2}
            style={styles.line}
            testID={`notification-item-${index}`}
          >
            {notification}
          </ListItemSubtitle>
        ))}
      </View>
    </DetailsItem>
  );
}

const styles = StyleSheet.create({
  list: { marginTop: 4, gap: 4 },
  line: { lineHeight: 18 },
});
