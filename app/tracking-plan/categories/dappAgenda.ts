/*
 * Declares the calendar events of the doctors' app that concern its filters, its tutorial and
 * cancelled holidays. All of them share one tools object and carry no properties.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

export default {
  name: 'DAPP_AGENDA',
  description: "The calendar inside the doctors' app.",
  actions: {
    cancelHoliday: { name: 'cancel_holiday', tools },
    calendarFilter: { name: 'calendar_filter', tools },
    colorFilter: { name: 'color_filter', tools },
    fiveDayFilter: { name: 'five_day_filter', tools },
    startCalendarTutorial: { name: 'start_calendar_tutorial', tools },
    endCalendarTutorial: { name: 'end_calendar_tutorial', tools },
  },
} satisfies TrackingCategoryDefinition;
