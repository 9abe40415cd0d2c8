/*
 * Declares the events for changes made in the calendar's settings, split between general settings
 * and visualization settings. Keys beginning with settings mostly report a switch as a boolean, or
 * a number of days, while those beginning with visualization report the chosen option as a string.
 * Two further actions, general_settings and visualization_settings, carry no properties.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * All actions of the category share this object, so the flags cannot be changed for one setting
 * without giving it its own literal.
 */
const tools = { mp: true, ga: true };

/**
 * The two actions for cancelled bookings use the same property, keep_cancelled_bookings, so only
 * the event name tells cancellations by the admin from those by patients. Of the visualization
 * options, only sorting_type has a fixed list of values. slots_duration is a string, so a numeric
 * duration must be converted first.
 */
export default {
  name: 'CALENDAR_CONFIGURATION',
  description: 'The calendar settings modal.',
  actions: {
    coloursByToggle: { name: 'colours_by_toggle', tools },
    openCalendarConfigurationModal: { name: 'open_calendar_configuration_modal', tools },
    settingsWeekdays: {
      name: 'settings_weekdays',
      properties: {
        number_of_days: { type: 'number' },
      },
      tools,
    },
    settings24h: {
      name: 'settings_24h',
      properties: {
        toggle_24h: { type: 'boolean' },
      },
      tools,
    },
    settingsSchedulesOverlap: {
      name: 'settings_schedules_overlap',
      properties: {
        schedules_overlap: { type: 'boolean' },
      },
      tools,
    },
    settingsQuickModal: {
      name: 'settings_quick_modal',
      properties: {
        quick_modal: { type: 'boolean', description: 'the quick-booking modal toggle' },
      },
      tools,
    },
    settingsCalendarStored: {
      name: 'settings_calendar_stored',
      properties: {
        calendar_stored: {
          type: 'boolean',
          description: 'the toggle that stores the calendar filters',
        },
      },
      tools,
    },
    settingsKeepCancelledBookingsByAdmin: {
      name: 'settings_keep_cancelled_bookings_by_admin',
      properties: {
        keep_cancelled_bookings: { type: 'boolean' },
      },
      tools,
    },
    settingsKeepCancelledBookingsByPatients: {
      name: 'settings_keep_cancelled_bookings_by_patients',
      properties: {
        keep_cancelled_bookings: { type: 'boolean' },
      },
      tools,
    },
    visualizationColorType: {
      name: 'visualization_color_type',
      properties: {
        color_type: { type: 'string' },
      },
      tools,
    },
    visualizationAgendaType: {
      name: 'visualization_agenda_type',
      properties: {
        agenda_type: { type: 'string' },
      },
      tools,
    },
    visualizationSlotsDuration: {
      name: 'visualization_slots_duration',
      properties: {
        slots_duration: { type: 'string' },
      },
      tools,
    },
    visualizationCustomSorting: {
      name: 'visualization_custom_sorting',
      properties: {
        sorting_type: { type: 'string', values: ['availability', 'alphabetical', 'custom'] },
      },
      tools,
    },
    generalSettings: { name: 'general_settings', tools },
    visualizationSettings: { name: 'visualization_settings', tools },
  },
} satisfies TrackingCategoryDefinition;
