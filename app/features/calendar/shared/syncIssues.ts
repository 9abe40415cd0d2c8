import { LAG } from '@/store/freshness/changes';

import { getCalendarSettings } from './atoms';
import { VIEW_MODES } from './constants';

export async function getSyncIssuesDelay() {
  const { selectedCalendar } = await getCalendarSettings();
  return selectedCalendar === VIEW_MODES.AGENDA ? LAG : 0;
}

/** Awaited between a change and the calendar's refresh, so that the new agenda holds the change. */
export async function handleSyncIssues(fallbackDelay = 0) {
  const delay = (await getSyncIssuesDelay()) || fallbackDelay;
  await new Promise((resolve) => setTimeout(resolve, delay));
}
