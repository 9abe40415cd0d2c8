/*
 * Defines one `ga` action, `create_invoice_start`, which unlike its namesake in
 * `ZX_INVOICE_PENDING` documents an `object_type`.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'ZX_INVOICES',
  description: 'The invoices section of Pallinor.',
  actions: {
    createInvoiceStart: {
      name: 'create_invoice_start',
      properties: {
        object_type: { type: 'string', description: 'the invoice type' },
      },
      tools: { ga: true },
    },
  },
} satisfies TrackingCategoryDefinition;
