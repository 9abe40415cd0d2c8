/*
 * Names the tracked actions of the invoices menu: viewing issued or received invoices, filtering
 * by date, payment or entity, and updating a status.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'INVOICES_MENU',
  description: 'The invoices menu.',
  actions: {
    checkIssuedInvoices: 'check_issued_invoices',
    checkReceivedInvoices: 'check_received_invoices',
    filterByDate: 'filter_by_date',
    filterByNonPayedInvoices: 'filter_by_non_payed_invoices',
    filterByPayedInvoices: 'filter_by_payed_invoices',
    filterByInvoicingEntity: 'filter_by_invoicing_entity',
    updateStatus: 'update_status',
  },
} satisfies TrackingCategoryDefinition;
