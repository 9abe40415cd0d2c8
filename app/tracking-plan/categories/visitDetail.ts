/*
 * Declares what can be recorded on the visit screen, mixing bare names with actions that carry
 * context. Cards shown before and after the visit have separate events with the same two
 * properties, so they can be compared by card_type. Where an action lists event_location, that
 * value tells apart the places it can be started from.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * visit_datetime holds two moments in one value and is typed any, whereas the VISITS category
 * declares it as a string. The name open_health_profile also occurs there, so a report needs the
 * category as well.
 */
export default {
  name: 'VISIT_DETAIL',
  description: "A patient's actions on the detail screen of one booked visit.",
  actions: {
    accessFilesSmoketest: 'access_files_smoketest',
    rescheduleVisit: 'reschedule_visit',
    cancelVisit: 'cancel_visit',
    clickAfterVisitCard: {
      name: 'click_after_visit_card',
      properties: {
        card_type: { type: 'string' },
        visit_datetime: {
          type: 'any',
          description: 'the time of the click and the date of the visit',
        },
      },
    },
    clickBeforeVisitCard: {
      name: 'click_before_visit_card',
      properties: {
        card_type: { type: 'string' },
        visit_datetime: {
          type: 'any',
          description: 'the time of the click and the date of the visit',
        },
      },
    },
    openHealthProfile: {
      name: 'open_health_profile',
      properties: {
        event_location: { type: 'string' },
        visit_type: { type: 'string' },
      },
    },
    addToCalendar: {
      name: 'add_to_calendar',
      properties: {
        event_location: { type: 'string' },
      },
    },
    openMap: {
      name: 'open_map',
      properties: {
        event_location: { type: 'string' },
      },
    },
    howToPrepare: 'how_to_prepare',
    howToConnect: 'how_to_connect',
    paymentDetails: 'payment_details',
    clickSendMessage: {
      name: 'click_send_message',
      properties: {
        event_location: { type: 'string' },
        visit_type: { type: 'string' },
      },
    },
    medicalRecordAvailable: 'medical_record_available',
  },
} satisfies TrackingCategoryDefinition;
