/*
 * Declares the events of the chat settings page: switching requests, holiday hours and
 * do-not-disturb, and saving or editing the last two. The toggle events carry only the new state,
 * while holidayHours and doNotDisturb describe the setting in more detail, such as always_on
 * against custom_daterange.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Shared by the holiday-hours and do-not-disturb actions. toggleRequests has an object of its own
 * that states mp alone, so an edit here does not reach it.
 */
const tools = { mp: true, ga: false, hs: false };

export default {
  name: 'CHAT_SETTINGS',
  description: 'The chat settings page.',
  actions: {
    toggleRequests: {
      name: 'toggle_requests',
      properties: {
        toggle_state: { type: 'string', values: ['activated', 'deactivated'] },
      },
      tools: { mp: true },
    },
    holidayHoursToggled: {
      name: 'holiday_hours_toggled',
      properties: {
        toggle_state: { type: 'string', values: ['activated', 'deactivated'] },
      },
      tools,
    },
    holidayHours: {
      name: 'holiday_hours',
      properties: {
        holiday_hours_status: { type: 'string', values: ['activated', 'deactivated'] },
        optional_contact: {
          type: 'boolean',
          description: 'whether contact details were added as free text',
        },
      },
      tools,
    },
    holidayHoursEdited: { name: 'holiday_hours_edited', tools },
    doNotDisturbToggled: {
      name: 'do_not_disturb_toggled',
      properties: {
        toggle_state: { type: 'string', values: ['activate', 'deactivate'] },
      },
      tools,
    },
    doNotDisturb: {
      name: 'do_not_disturb',
      properties: {
        do_not_disturb_status: { type: 'string', values: ['activated', 'deactivated'] },
        do_not_disturb_type: { type: 'string', values: ['always_on', 'custom_daterange'] },
        holiday_hours_active: { type: 'boolean', values: ['yes', 'no'] },
      },
      tools,
    },
    doNotDisturbEdited: { name: 'do_not_disturb_edited', tools },
  },
} satisfies TrackingCategoryDefinition;
