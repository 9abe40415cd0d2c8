/*
 * Turns a press on a tab into one analytics event. The name comes from the tab's key, or for the
 * calendar from its selected view, and the battery level and country go along as properties.
 */
import { trackEvent } from '@/analytics';
import { getCalendarSettings } from '@/features/calendar/shared/atoms';
import { SCREEN_KEY_ALERTS } from '@/navigation/screens/account';
import { SCREEN_KEY_CONVERSATION_LIST } from '@/navigation/screens/messages';
import { SCREEN_KEY_PATIENTS_LIST } from '@/navigation/screens/patients';
import { SCREEN_KEY_CALENDAR } from '@/navigation/screens/shell';
import { getBatteryLevel } from '@/platform/battery';

import type { TabItem, TabKey } from './menuItems';

/** The calendar counts by what it shows; the week of working days is the week view too. */
const calendarEvents = {
  agenda: 'calendarAgenda',
  allEvents: 'calendarAllEvents',
  day: 'calendarOneDay',
  threeDays: 'calendarThreeDays',
  week: 'calendarWeek',
  workWeek: 'calendarWeek',
} as const;

async function getEvent(section: TabKey) {
  switch (section) {
    case SCREEN_KEY_CALENDAR:
      // The settings are read anew for each report, so the name follows the view selected by then:
      // workWeek gives calendarWeek, agenda gives calendarAgenda.
      return calendarEvents[(await getCalendarSettings()).selectedCalendar];
    case SCREEN_KEY_PATIENTS_LIST:
      return 'clickPatientsButton';
    case SCREEN_KEY_CONVERSATION_LIST:
      return 'clickMessagesButton';
    case SCREEN_KEY_ALERTS:
      return 'clickNotificationsButton';
    default:
      return 'clickAccountButton';
  }
}

/** Reports a switch of tab. */
export async function onOpenScreen({ item, countryCode }: { item: TabItem; countryCode: string }) {
  // Both answers are awaited before the event is sent; if either fails, nothing is reported.
  const batteryStatus = await getBatteryLevel();
  trackEvent('appFooter', await getEvent(item.section), {
    properties: { batteryStatus, doctor_country: countryCode },
  });
}
