import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: true, ga: true };

export default {
  name: 'appointment-layer',
  description: 'The quick-booking layer of an appointment.',
  actions: {
    sendPaymentLinkToPatient: 'send-payment-link-to-patient',
    changeSuggestNextBookingOnline: 'change-suggest-next-booking-online',
    sendReminderToBookNextVisit: 'send-reminder-to-book-next-visit',
    impression: { name: 'impression', tools: { mp: true } },
    changeDay: { name: 'change-day', tools },
    changeHour: { name: 'change-hour', tools },
    showResults: { name: 'show_results', tools },
    showNoResults: { name: 'show_no_results', tools },
    clickResults: { name: 'click_results', tools },
  },
} satisfies TrackingCategoryDefinition;
