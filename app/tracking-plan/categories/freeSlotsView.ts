/*
 * Describes the tracked steps of looking for a free slot: choosing agenda, service and other
 * criteria, narrowing by preference, then picking a day and time and starting a booking or a
 * block.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Shared by the ten selection and filter entries; the last four, from selectDay on, set both mp
 * and ga themselves and don't follow a change here.
 */
const tools = { mp: true };

export default {
  name: 'FREE_SLOTS_VIEW',
  description: 'The free-slots view of the practice-management application.',
  actions: {
    selectAgenda: { name: 'select_agenda', tools },
    selectService: { name: 'select_service', tools },
    selectRoom: { name: 'select_room', tools },
    selectSpeciality: { name: 'select_speciality', tools },
    selectDevice: { name: 'select_device', tools },
    selectStaff: { name: 'select_staff', tools },
    selectDateRange: { name: 'select_date_range', tools },
    daysPreferenceFilter: {
      name: 'days_preference_filter',
      properties: {
        number_of_days: { type: 'number' },
      },
      tools,
    },
    timePreferenceFilter: {
      name: 'time_preference_filter',
      properties: {
        period_selected: { type: 'string' },
      },
      tools,
    },
    patientTypeFilter: {
      name: 'patient_type_filter',
      properties: {
        patient_type_selected: { type: 'string' },
      },
      tools,
    },
    selectDay: { name: 'select_day', tools: { mp: true, ga: true } },
    selectTime: { name: 'select_time', tools: { mp: true, ga: true } },
    createBookingStart: { name: 'create_booking_start', tools: { mp: true, ga: true } },
    createBlock: { name: 'create_block', tools: { mp: true, ga: true } },
  },
} satisfies TrackingCategoryDefinition;
