import { useCalendar } from '@howljs/calendar-kit';
import { startTransition, useEffect, useState } from 'react';

import type { GridEvents } from './gridData';

const DAY = 24 * 60 * 60 * 1000;
/** In ms: the time in which a page's events are drawn. */
const STEP = 100;

/**
 * The events that a page draws: at once on the page in view, a little later on those beside it. Three weeks
 * of events drawn together would hold up the next swipe.
 */
export function useEventsInSteps(events: GridEvents, firstDay: number) {
  const { visibleDateUnix, columns } = useCalendar();
  const [drawn, setDrawn] = useState<GridEvents>({});

  useEffect(() => {
    const daysAway = Math.round((firstDay - visibleDateUnix.current) / DAY);
    const isInView = Math.abs(daysAway) < columns;
    const steps = isInView ? 0 : daysAway > 0 ? 1 : 2;
    const timer = setTimeout(() => startTransition(() => setDrawn(events)), steps * STEP);
    return () => clearTimeout(timer);
  }, [events, firstDay, visibleDateUnix, columns]);

  return drawn;
}
