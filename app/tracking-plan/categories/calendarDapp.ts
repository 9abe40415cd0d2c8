/*
 * Declares the schedule-settings events of the doctors' app, where timetable editing and
 * activation are each tracked as a start and finish pair, so unfinished attempts can be told
 * apart.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

/**
 * In calendar_settings, object_type gives the kind of visit and object_sub_type the state, for
 * example 'telemedicine' with 'no_services'.
 */
export default {
  name: 'CALENDAR_DAPP',
  description: "The calendar (schedule) settings section of the doctors' app.",
  actions: {
    entry: { name: 'entry', tools },
    calendarSettings: {
      name: 'calendar_settings',
      properties: {
        object_sub_type: {
          type: 'string',
          values: ['online', 'offline', 'no_working_periods', 'no_services', 'payment_errors'],
        },
        object_type: { type: 'string', values: ['telemedicine', 'onsite'] },
      },
      tools,
    },
    timetableEditStart: { name: 'timetable_edit_start', tools },
    timetableEditFinish: { name: 'timetable_edit_finish', tools },
    activateStart: { name: 'activate_start', tools },
    activateFinish: { name: 'activate_finish', tools },
  },
} satisfies TrackingCategoryDefinition;
