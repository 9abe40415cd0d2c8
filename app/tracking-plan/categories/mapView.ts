/*
 * Names the tracked presses on the map; the strings drop the keys' 'pressOn', as in 'search_here'.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'MAP_VIEW',
  description: "The marketplace's map of results.",
  actions: {
    pressOnSearchHere: 'search_here',
    pressOnCalendarSlot: 'select_doctor_click_calendar_slot',
    pressOnOpenProfile: 'select_doctor_open_profile',
    pressOnLocationPin: 'select_location_pin',
  },
} satisfies TrackingCategoryDefinition;
