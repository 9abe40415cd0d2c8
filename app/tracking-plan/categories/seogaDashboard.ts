/*
 * Declares the tracking category SEOGA_DASHBOARD for tab switches, downloads, selection and
 * filters; each action is a bare event name, so no tab, row or filter value is described.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'SEOGA_DASHBOARD',
  description: 'A dashboard with overview, reconciliation and incidents tabs.',
  actions: {
    overviewTab: 'overview_tab',
    reconciliationTab: 'reconciliation_tab',
    incidentsTab: 'incidents_tab',
    downloadIcon: 'download_icon',
    downloadButtonLarge: 'download_button_large',
    selectAll: 'select_all',
    select: 'select',
    dateFilter: 'date_filter',
    insuranceFilter: 'insurance_filter',
    categoryFilter: 'category_filter',
  },
} satisfies TrackingCategoryDefinition;
