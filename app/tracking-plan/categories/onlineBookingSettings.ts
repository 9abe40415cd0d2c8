/*
 * Declares four events without properties, one for each setting touched while a calendar is put
 * online, all pointing at the same tool flags.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { ga: true };

export default {
  name: 'ONLINE_BOOKING_SETTINGS',
  description: 'The steps that put a calendar online for booking on the marketplace.',
  actions: {
    publishCalendar: { name: 'publish_calendar', tools },
    setDefaultService: { name: 'set_default_service', tools },
    setWorkperiods: { name: 'set_workperiods', tools },
    setPayment: { name: 'set_payment', tools },
  },
} satisfies TrackingCategoryDefinition;
