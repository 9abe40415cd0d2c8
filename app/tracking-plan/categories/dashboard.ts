/*
 * Declares the events of the statistics dashboard: opening reports, switching chart tabs,
 * filtering, configuring, choosing date ranges, interacting with charts and exporting. Filtering
 * and configuring are each split into two events, so a filter that was clicked but not applied can
 * be told from one that was applied.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Used only by the chart hover and scroll actions and the PDF export. The date-range and su_
 * actions write out smaller objects of their own, and the remaining actions state no tools at all,
 * so an edit here covers just part of the category.
 */
const tools = { mp: true, ga: true, hs: false };

/**
 * The full report has separate top-button and bottom-button events, which keeps the two placements
 * distinguishable. Both date-range events put the chosen range in data_range.
 */
export default {
  name: 'DASHBOARD',
  description: 'The statistics dashboard.',
  actions: {
    openFullReportTopButton: 'open_full_report_top_button',
    openNoShowReport: 'open_no_show_report',
    openCancellationReport: 'open_cancellation_report',
    selectChartTabIncome: 'select_chart_tab_income',
    selectChartTabVisits: 'select_chart_tab_visits',
    selectChartTabOnlineVisits: 'select_chart_tab_online_visits',
    openFullReportBottomButton: 'open_full_report_bottom_button',
    filterClicked: {
      name: 'filter_clicked',
      properties: {
        dashboard_filter_type: { type: 'string', values: ['date', 'schedule', 'specialist'] },
      },
    },
    filterApplied: {
      name: 'filter_applied',
      properties: {
        dashboard_filter_type: { type: 'string', values: ['date', 'schedule', 'specialist'] },
      },
    },
    configureStart: {
      name: 'configure_start',
      properties: {
        dashboard_configurator: { type: 'string', values: ['workingHours'] },
      },
    },
    configureEnd: {
      name: 'configure_end',
      properties: {
        dashboard_configurator: { type: 'string', values: ['workingHours'] },
      },
    },
    dateRangeSelected: {
      name: 'date_range_selected',
      properties: {
        data_range: { type: 'string', description: 'the chosen date range' },
      },
      tools: { mp: true },
    },
    dateRangeComparison: {
      name: 'date_range_comparison',
      properties: {
        data_range: { type: 'string', description: 'the chosen date range' },
      },
      tools: { mp: true },
    },
    hooverChartVisits: { name: 'hoover_chart_visits', tools },
    hooverChartRevenue: { name: 'hoover_chart_revenue', tools },
    hooverChartServices: { name: 'hoover_chart_services', tools },
    scrollToChartRevenue: { name: 'scroll_to_chart_revenue', tools },
    suShownNotifyAdvanceAppointment: {
      name: 'su_shown_notify_advance_appointment',
      tools: { mp: true, ga: true },
    },
    suClickNotifyAdvanceAppointment: {
      name: 'su_click_notify_advance_appointment',
      tools: { mp: true, ga: true },
    },
    exportAsPdf: { name: 'export_as_pdf', tools },
  },
} satisfies TrackingCategoryDefinition;
