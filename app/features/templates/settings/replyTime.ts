import { loc } from '@/core/localisation';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

/** In hours up to a whole day, then in days; what has begun counts. */
export function getAverageReplyTime(milliseconds?: number | null) {
  if (!milliseconds) return loc.t('chat_for_doctors_sidebar_reply_time_average_without_data');
  return milliseconds > DAY
    ? loc.t('reply_time_average_day', { count: Math.ceil(milliseconds / DAY) })
    : loc.t('reply_time_average_hour', { count: Math.ceil(milliseconds / HOUR) });
}
