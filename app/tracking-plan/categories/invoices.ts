/*
 * Names the tracked actions of generating, emitting and sending invoices.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Shared by the two generate actions; sendInvoice sets mp alone.
 */
const tools = { mp: true, ga: true, hs: false };

/**
 * sentInvoiceByEmail and sendInvoice are separate actions; only sendInvoice has properties,
 * including the channel.
 */
export default {
  name: 'INVOICES',
  description: 'The issuing of invoices.',
  actions: {
    emitInvoice: 'emit_invoice',
    sentInvoiceByEmail: 'sent_invoice_by_email',
    sendInvoice: {
      name: 'send_invoice',
      properties: {
        origin: {
          type: 'string',
          description: "the screen the invoice was sent from (a list or the invoice's details)",
        },
        channel: { type: 'string', description: 'how it was sent, by e-mail or otherwise' },
        invoice_id: { type: 'number' },
      },
      tools: { mp: true },
    },
    generateInvoice: { name: 'generate_invoice', tools },
    generateSimplifiedInvoice: { name: 'generate_simplified_invoice', tools },
  },
} satisfies TrackingCategoryDefinition;
