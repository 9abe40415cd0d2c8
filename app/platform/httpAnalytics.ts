/*
 * Maps the analytics calls to records of one shape and gives each to `send` at once, keeping no
 * state. User ids travel under `value`: `setUserId('7')` sends the name "user_id" with params `{
 * value: '7' }`.
 */
import type { AnalyticsService } from './analyticsService.types';

type AnalyticsRecord = {
  kind: 'event' | 'screen' | 'user' | 'property';
  name: string;
  params: Record<string, unknown>;
};

/** Turns each call into one record for the local back end. */
export function createHttpAnalytics(send: (record: AnalyticsRecord) => void): AnalyticsService {
  return {
    logEvent: (name, params = {}) => send({ kind: 'event', name, params }),
    logScreenView: (view) => send({ kind: 'screen', name: view.screen_name, params: view }),
    setUserId: (value) => send({ kind: 'user', name: 'user_id', params: { value } }),
    setUserProperty: (name, value) => send({ kind: 'property', name, params: { value } }),
  };
}
