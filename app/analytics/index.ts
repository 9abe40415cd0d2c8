import type { ActionKey, CategoryKey } from '@/tracking-plan';

import type { AnalyticsUser, EventProperties, EventRequest } from './adapter';
import { FirebaseAnalyticsAdapter } from './adapter';
import { logEvents } from './debugToast/logEvents';

/** Category of the event that a push message causes. */
export const EVENT_PUSH_OPEN = 'PUSH_NOTIFICATION_OPEN';

export interface EventOptions {
  label?: string | number | null;
  properties?: EventProperties | null;
}

/** Sends an event of the tracking plan: `trackEvent('dappVoicemail', 'activate')`. */
export function trackEvent<C extends CategoryKey>(
  category: C,
  action: ActionKey<C>,
  { label, properties }: EventOptions = {},
): void {
  inOrder(async () => {
    const event = await getPlanEvent(category, action);
    if (!event) return;
    logEvents({ category: event.category, action: event.action, label, properties });
    FirebaseAnalyticsAdapter.trackEvent({
      ...event,
      category: event.category.replace(/\s/g, '_'),
      label,
      properties,
    });
  });
}

/** Sends an event that the tracking plan doesn't have. */
export function trackCustomEvent({
  category,
  action,
  label,
  properties,
}: Omit<EventRequest, 'tools'>): void {
  inOrder(() => {
    const event = { category, action, label, properties };
    logEvents(event);
    FirebaseAnalyticsAdapter.trackEvent(event);
  });
}

export function trackOpenScreen({ screenId }: { screenId: string }): void {
  inOrder(async () => {
    FirebaseAnalyticsAdapter.trackOpenScreen(screenId);
    const event = await getScreenEvent(screenId);
    if (event) FirebaseAnalyticsAdapter.trackEvent(event);
  });
}

/** Tells the analytics service who is signed in. */
export async function initialise({ profile }: { profile: AnalyticsUser }): Promise<void> {
  inOrder(() => FirebaseAnalyticsAdapter.initialise(profile));
}

async function getPlanEvent<C extends CategoryKey>(category: C, action: ActionKey<C>) {
  const { getTrackingEvent } = await import('@/tracking-plan');
  return getTrackingEvent(category, action);
}

/** Three screens also count as events of the plan. */
async function getScreenEvent(screenId: string) {
  switch (screenId) {
    case 'VOICEMAIL':
      return getPlanEvent('dappVoicemail', 'open');
    case 'alertsScreen_list':
      return getPlanEvent('dappAlerts', 'openAlertsScreen');
    case 'patientsScreen_detail':
      return getPlanEvent('patientsList', 'selectPatient');
  }
}

let last: Promise<void> = Promise.resolve();

/**
 * The tracking plan is read category by category, as events ask for it. So that a report
 * doesn't overtake one that still waits for its category, each starts after the one before.
 */
function inOrder(report: () => void | Promise<void>): void {
  last = last.then(report).catch(() => undefined);
}
