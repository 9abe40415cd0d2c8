import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'BOOKING_FLOW_ENTER',
  description: 'A patient entering the first step of the marketplace booking flow.',
  actions: {
    bookingConfigStep: 'booking_config_step',
  },
} satisfies TrackingCategoryDefinition;
