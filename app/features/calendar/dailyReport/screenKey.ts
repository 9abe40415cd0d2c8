/**
 * Identifies the daily report's modal screen to the navigation.
 */
export const DAILY_REPORT_MODAL_SCREEN_KEY = 'dailyDigestReportScreen';
