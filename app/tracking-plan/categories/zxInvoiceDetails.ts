/*
 * Defines a single action, `create_invoice`, meant for `ga` alone and documented with one value,
 * the invoice type as a string.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'ZX_INVOICE_DETAILS',
  description: 'The invoice-details section of Pallinor.',
  actions: {
    createInvoice: {
      name: 'create_invoice',
      properties: {
        object_type: { type: 'string', description: 'the invoice type' },
      },
      tools: { ga: true },
    },
  },
} satisfies TrackingCategoryDefinition;
