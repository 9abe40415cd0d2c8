/*
 * Defines three `ga` actions around pending invoices. Here `create_invoice` documents
 * `object_type` as a boolean, while `ZX_INVOICE_DETAILS` has a string under the same names.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * One object for the three actions, so a change to it reaches them all.
 */
const tools = { ga: true };

export default {
  name: 'ZX_INVOICE_PENDING',
  description: 'The pending-invoices section of Pallinor.',
  actions: {
    groupedByContact: { name: 'grouped_by_contact', tools },
    createInvoiceStart: { name: 'create_invoice_start', tools },
    createInvoice: {
      name: 'create_invoice',
      properties: {
        object_value: { type: 'number', description: 'the number of payments' },
        object_type: { type: 'boolean', description: 'whether the invoice carries a date' },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
