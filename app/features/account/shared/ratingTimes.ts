import { dayjs } from '@/core/dates/dayjs';

const MONTHS_AFTER_PRAISE = 6;
const MONTHS_AFTER_CRITICISM = 1;
/** On a new device the user first gets to know the app. */
const HOURS_AFTER_LOGIN = 2;

interface LastRating {
  latestAppRateDate?: string;
  wasPositive?: boolean;
  /** Never asked before on this device. */
  hasJustLoggedIn?: boolean;
}

export function getShouldShowRating(
  { latestAppRateDate, wasPositive, hasJustLoggedIn }: LastRating,
  now = new Date(),
) {
  const last = dayjs(latestAppRateDate ?? Number.NaN);
  if (!last.isValid()) return false;
  if (hasJustLoggedIn && dayjs(now).diff(last, 'hour') >= HOURS_AFTER_LOGIN) return true;
  const months = wasPositive ? MONTHS_AFTER_PRAISE : MONTHS_AFTER_CRITICISM;
  return dayjs(now).diff(last, 'month') >= months;
}
