/*
 * Declares the actions of the record's finance tab, covering invoices, payments, prices and
 * export. Creating an invoice has separate button and link events, so the two ways in can be told
 * apart.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'EHR_finance',
  description: "The finance tab of the patient's medical record.",
  actions: {
    clickCreateNewInvoiceButton: 'click_create_new_invoice_button',
    clickCreateNewInvoiceLink: 'click_create_new_invoice_link',
    clickExportButton: 'click_export_button',
    markAllInvoicesAsPaid: 'mark_all_invoices_as_paid',
    updatePaymentMethod: 'update_payment_method',
    previewInvoice: 'preview_invoice',
    openVisit: 'open_visit',
    changePrice: 'change_price',
    changeService: 'change_service',
    updatePartialPayment: 'update_partial_payment',
  },
} satisfies TrackingCategoryDefinition;
