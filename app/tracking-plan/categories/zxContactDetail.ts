/*
 * Declares the events started from one contact. Uploading a document has two stages, and its
 * details are attached at the confirm; an invoice records its type at the start.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { ga: true };

/**
 * object_value is a boolean here but a number in ZX_AGENDA, so its type depends on the event.
 */
export default {
  name: 'ZX_CONTACT_DETAIL',
  description: "A contact's detail section in Pallinor.",
  actions: {
    newSaleStart: { name: 'new_sale_start', tools },
    uploadDocumentStart: { name: 'upload_document_start', tools },
    uploadDocumentConfirm: {
      name: 'upload_document_confirm',
      properties: {
        object_value: { type: 'boolean', description: 'whether the document is a medical one' },
        object_type: { type: 'string', description: 'the kind of signature' },
      },
      tools,
    },
    createInvoiceStart: {
      name: 'create_invoice_start',
      properties: {
        object_type: { type: 'string', description: 'the invoice type' },
      },
      tools,
    },
    startCreateBooking: { name: 'start_create_booking', tools },
  },
} satisfies TrackingCategoryDefinition;
