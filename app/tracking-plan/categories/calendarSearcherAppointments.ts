/*
 * Declares the events of a calendar search, from results shown or not found to the action taken
 * next, none with properties.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: true, ga: true };

/**
 * Hyphens and underscores are mixed in the names, so copy each one exactly; showNoResults is
 * 'show_no_results'.
 */
export default {
  name: 'calendar-searcher',
  description: "The calendar's search bar over the appointment history.",
  actions: {
    showResults: { name: 'show-results-appointment-history', tools },
    showNoResults: { name: 'show_no_results', tools },
    clickResult: { name: 'click-results-appointment-history', tools },
    createBookingStart: { name: 'create_booking_start', tools },
    openEhrPatientDetail: { name: 'open_ehr_patient_detail', tools },
    openAgendaFreeSlots: { name: 'open_agenda_free_slots', tools },
  },
} satisfies TrackingCategoryDefinition;
