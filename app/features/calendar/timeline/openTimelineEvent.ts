/*
 * Opens the details that fit an event's type, since an id alone doesn't tell the kinds apart. A
 * holiday is handed over whole; a type without a case opens nothing.
 */
import {
  openAppointmentDetails,
  openBlockDetails,
  openHolidayDetails,
  openReminderDetails,
} from '../openDetails';
import type { TimelineEvent } from '../requests/types';
import { EVENT_TYPE } from '../shared/constants';

export function openTimelineEvent(event: TimelineEvent) {
  switch (event.type) {
    case EVENT_TYPE.APPOINTMENT:
      return openAppointmentDetails(event.id);
    case EVENT_TYPE.BLOCK:
      return openBlockDetails(event.id);
    case EVENT_TYPE.HOLIDAY:
      return openHolidayDetails(event);
    case EVENT_TYPE.REMINDER:
      return openReminderDetails(event.id);
  }
}
