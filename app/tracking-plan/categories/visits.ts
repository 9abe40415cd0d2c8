/*
 * Declares the events of the visits list; only click_visit carries properties, the type of the
 * visit and a combined time value. The first press of the connect button has an event name of its
 * own, so counting all presses means looking at both names.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'VISITS',
  description: "The patient app's visits tab.",
  actions: {
    clickConnectWithAdminBookingsButton: 'click_connect_with_admin_bookings_button',
    clickConnectWithAdminBookingsButtonFirstTime:
      'click_connect_with_admin_bookings_button_first_time',
    clickVisit: {
      name: 'click_visit',
      properties: {
        visit_type: { type: 'string' },
        visit_datetime: { type: 'string', description: "the time of the tap and the visit's date" },
      },
    },
    openHealthProfile: 'open_health_profile',
    manageVisit: 'manage_visit',
  },
} satisfies TrackingCategoryDefinition;
