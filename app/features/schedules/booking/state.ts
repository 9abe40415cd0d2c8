/*
 * Decides why online booking can't be edited for a schedule and which state is reported for it.
 * Both functions are pure and return at the first case that matches, so the order of their checks
 * is their priority.
 */
import type { TranslationKey } from '@/core/localisation';
import type { ScheduleDetails } from '@/store/schedules/types';

type State = Pick<
  ScheduleDetails,
  | 'isVirtual'
  | 'active'
  | 'canActivate'
  | 'isSubscriptionActive'
  | 'showCanActivateContactSupportMessage'
>;

interface Warning {
  header?: TranslationKey;
  text?: TranslationKey;
}

/** Why online booking can't be set here; nothing when it can. */
export function getWarning(schedule: State, hasWorkingHours: boolean): Warning | undefined {
  const { isVirtual, canActivate, isSubscriptionActive } = schedule;
  const needsSupport =
    schedule.showCanActivateContactSupportMessage === true || isSubscriptionActive === false;
  // Comes first, so a virtual schedule gets this hint even when it could be activated.
  if (isVirtual) return { text: 'doctor_app_calendar_details_online_booking_banner_use_computer' };
  // Only an explicit false blocks activation; null or undefined passes.
  if (canActivate !== false && !needsSupport) return undefined;
  if (!hasWorkingHours) {
    return { text: 'doctor_app_calendar_details_online_booking_banner_add_working_hours' };
  }
  return {
    header: 'doctor_app_calendar_details_online_booking_banner_contact_agent_header',
    text: needsSupport
      ? 'doctor_app_calendar_details_online_booking_banner_contact_agent_descr'
      : undefined,
  };
}

export function getTrackedState({ isSubscriptionActive, active }: State, hasWorkingHours: boolean) {
  // Missing hours outrank the subscription and the active flag.
  if (!hasWorkingHours) return 'no_working_periods';
  if (!isSubscriptionActive) return 'payment_errors';
  return active ? 'online' : 'offline';
}
