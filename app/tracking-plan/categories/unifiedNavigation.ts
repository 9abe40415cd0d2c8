/*
 * Declares the navigation entries as separate actions, with the entries of the reports dropdown
 * marked by a prefix in their names.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * The short and long forms stand side by side: most entries are bare names, while openPayments
 * uses an object because it sets its own ga flag. An entry that needs flags or properties has to
 * move to the object form.
 */
export default {
  name: 'UNIFIED_NAVIGATION',
  description: "The entries of the practice-management application's unified navigation.",
  actions: {
    openSettings: 'open_settings',
    openVisitDashboard: 'open_visit_dashboard',
    reportsDropdownOpenDashboard: 'reports_dropdown_open_dashboard',
    reportsDropdownOpenVisitsReport: 'reports_dropdown_open_visits_report',
    reportsDropdownOpenCashRegister: 'reports_dropdown_open_cash_register',
    openSeoga: 'open_seoga',
    openVouchers: 'open-vouchers',
    openPayments: { name: 'open_payments', tools: { ga: true } },
  },
} satisfies TrackingCategoryDefinition;
