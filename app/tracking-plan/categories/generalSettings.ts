/*
 * Names three tracked actions on an invoicing entity: its logo, its share settings and its link to
 * a facility.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'GENERAL_SETTINGS',
  description: 'The settings of an invoicing entity.',
  actions: {
    updateInvoiceEntityLogo: 'update_invoice_entity_logo',
    openInvoiceEntityShareSettings: 'open_invoice_entity_share_settings',
    saveLinkInvoiceEntityToFacility: 'save_link_invoice_entity_to_facility',
  },
} satisfies TrackingCategoryDefinition;
