/*
 * Declares three property-free events for the contact list; open_contact_ehr also exists in
 * ZX_BOOKING_DETAIL, so reports need the category.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { ga: true };

export default {
  name: 'ZX_CONTACT',
  description: 'The contacts section of Pallinor.',
  actions: {
    openContactDetail: { name: 'open_contact_detail', tools },
    openContactEhr: { name: 'open_contact_ehr', tools },
    filter: { name: 'filter', tools },
  },
} satisfies TrackingCategoryDefinition;
