/*
 * Builds the choices for the earliest and the latest bookable slot, with texts as values so that
 * they can be compared with the stored window. The lists are functions, so their labels are
 * translated at each call and not once when the module loads.
 */
import { loc } from '@/core/localisation';

/**
 * These stay below 24, because the day options follow from 24 to 168 hours; a 24 here would give
 * two options the same value.
 */
const HOURS_BEFORE_FIRST_SLOT = [0, 1, 2, 3, 6, 12];
const MOST_DAYS_BEFORE_FIRST_SLOT = 7;
const MOST_WEEKS_UNTIL_LAST_SLOT = 24;

/** Hours and days as texts: so the server takes them. */
export interface BookingWindow {
  minHoursAppointment: string;
  maxDaysAppointment: string;
}

/**
 * Both defaults must be among the option values to show as selected: '0' is the same-day option
 * and '42' is 6 weeks times 7.
 */
export const DEFAULT_WINDOW: BookingWindow = { minHoursAppointment: '0', maxDaysAppointment: '42' };

/**
 * Counts from 1: upTo(3) gives [1, 2, 3], and upTo(0) an empty list.
 */
const upTo = (count: number) => Array.from({ length: count }, (_, index) => index + 1);

function getHoursLabel(hours: number) {
  const key = 'online_booking_appointment_activate_first_available_slot_drop_down';
  if (hours === 0) return loc.t(`${key}_same_day`);
  if (hours === 1) return loc.t(`${key}_1_hour_margin`);
  return loc.t(`${key}_2_hours_margin`, { horas: String(hours) });
}

const getDaysLabel = (days: number) =>
  days === 1
    ? loc.t('online_booking_appointment_activate_first_available_slot_drop_down_1_day_margin')
    : loc.t('online_booking_appointment_activate_first_available_slot_drop_down_2_days_margin', {
        N: String(days),
      });

const getWeeksLabel = (weeks: number) =>
  weeks === 1
    ? loc.t('online_booking_appointment_activate_last_available_slot_drop_down_1_week')
    : loc.t('online_booking_appointment_activate_last_available_slot_drop_down_2_weeks', {
        N: String(weeks),
      });

/** In hours. */
export const getFirstAvailableSlotOptions = () => [
  ...HOURS_BEFORE_FIRST_SLOT.map((hours) => ({
    value: String(hours),
    label: getHoursLabel(hours),
  })),
  ...upTo(MOST_DAYS_BEFORE_FIRST_SLOT).map((days) => ({
    value: String(days * 24),
    label: getDaysLabel(days),
  })),
];

/** In days. */
export const getLastAvailableSlotOptions = () =>
  upTo(MOST_WEEKS_UNTIL_LAST_SLOT).map((weeks) => ({
    value: String(weeks * 7),
    label: getWeeksLabel(weeks),
  }));
