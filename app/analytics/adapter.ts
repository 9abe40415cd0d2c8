/*
 * Hands events, screen views and the signed-in user on to the analytics service. An event request
 * is first checked, then given names the service accepts, and last merged with its label and
 * flattened properties. Nothing is stored or queued here, so calls go out in the order in which
 * the callers make them.
 */
import { analyticsService } from '@/platform/analyticsService';
import type { TrackingTools } from '@/tracking-plan/types';

import { getUnderScoreString, normaliseEvent } from './eventNames';

export type EventProperties = Record<string, unknown>;

export interface EventRequest {
  category: string;
  action: string;
  label?: string | number | null;
  properties?: EventProperties | null;
  tools?: TrackingTools;
}

export interface AnalyticsUser {
  id: string | number;
  userType?: string | null;
  specialityName?: string | null;
  culture?: string | null;
}

const USER_TYPE_DIMENSION = 'dimension2';
const SPECIALIZATION_DIMENSION = 'dimension3';
const COUNTRY_CODE_DIMENSION = 'dimension4';

/** The only code that talks to the analytics service. */
export const FirebaseAnalyticsAdapter = {
  trackEvent({ category, action, label, properties, tools }: EventRequest): void {
    // A request without tools passes, as custom events do; one that names its tools needs `ga`
    // among them.
    if (!category || !action || (tools && !tools.ga)) return;
    const { name, ...names } = normaliseEvent(category, action);
    // Properties are spread last, so one called `action` replaces the normalised action. A label
    // that is empty or 0 is left out.
    analyticsService.logEvent(name, {
      ...names,
      mobile: true,
      ...(label ? { label: getUnderScoreString(label) } : undefined),
      ...getSafeProperties(properties),
    });
  },

  trackOpenScreen(screenId: string): void {
    analyticsService.logScreenView({ screen_class: screenId, screen_name: screenId });
  },

  initialise({ id, userType, specialityName, culture }: AnalyticsUser): void {
    analyticsService.setUserId(String(id));
    // A missing value is sent as null, not skipped, so each call covers all three dimensions.
    analyticsService.setUserProperty(USER_TYPE_DIMENSION, userType ?? null);
    analyticsService.setUserProperty(SPECIALIZATION_DIMENSION, specialityName ?? null);
    analyticsService.setUserProperty(COUNTRY_CODE_DIMENSION, culture ?? null);
  },
};

/** The service takes flat values only: records, lists and null go as JSON text. */
function getSafeProperties(properties: EventProperties | null | undefined): EventProperties {
  const safe: EventProperties = {};
  for (const [name, value] of Object.entries(properties ?? {})) {
    if (value === undefined) continue;
    // `typeof null` is 'object' too, so null becomes the text 'null', and [3, 4] becomes '[3,4]'.
    safe[name] = typeof value === 'object' ? JSON.stringify(value) : value;
  }
  return safe;
}
