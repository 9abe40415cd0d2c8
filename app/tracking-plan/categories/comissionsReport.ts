/*
 * Declares the actions of the commissions report, covering filtering, related reports and
 * downloads, each as a bare event name without properties.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'COMISSIONS_REPORT',
  description: 'The commissions report.',
  actions: {
    applyFilterBy: 'apply_filter_by',
    openReportOfVisits: 'open_report_of_visits',
    openCashRegisterReport: 'open_cash_register_report',
    openExpensesReport: 'open_expenses_report',
    downloadPdf: 'download_pdf',
    downloadXml: 'download_xml',
  },
} satisfies TrackingCategoryDefinition;
