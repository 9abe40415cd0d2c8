/*
 * Names the tracked clicks on notes and requests, plus 'opened', the one entry that sets its own
 * tools.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'NOTES_FOR_PATIENTS',
  description: 'The notes and requests that a doctor sets for patients among the booking rules.',
  actions: {
    clickAddANote: 'click_add_a_note',
    clickAddARequest: 'click_add_a_request',
    clickEdit: 'click_edit',
    clickSelectAllCalendars: 'click_select_all_calendars',
    opened: { name: 'opened', tools: { mp: true } },
  },
} satisfies TrackingCategoryDefinition;
