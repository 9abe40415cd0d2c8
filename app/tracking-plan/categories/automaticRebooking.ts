import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'AUTOMATIC_REBOOKING',
  description: 'A patient setting up automatic rebooking.',
  actions: {
    pickBookingFrequency: {
      name: 'pick_booking_frequency',
      properties: {
        rebooking_frequency: { type: 'string' },
      },
    },
    pickBookingUnit: {
      name: 'pick_booking_unit',
      properties: {
        rebooking_unit: { type: 'string' },
      },
    },
    clickSchedule: 'click_schedule',
    clickCancel: 'click_cancel',
    clickNotifyMe: 'click_notify_me',
  },
} satisfies TrackingCategoryDefinition;
