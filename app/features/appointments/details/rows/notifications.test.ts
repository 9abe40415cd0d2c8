/*
 * Checks which messages a patient is told of and whether they can be told at all. The cases on
 * reminders sit on both sides of each limit in getReminders. Expected values are the translated
 * texts, so the locale has to be set up before the first test.
 */
import { addMinutes } from '@/core/dates';
import { setupLocale } from '@/core/localisation';

import { getHasNotificationsEnabled, getNotificationsList } from './notifications';

beforeAll(setupLocale);

const start = '2026-03-10T12:00:00';
const flags = {
  notifyAdminBooking: false,
  notifyPatient: true,
  notifyPatientReview: false,
  notifyAdvanceAppointment: false,
};

/**
 * Builds a visit booked the given minutes before its start; what is passed in own comes last and
 * so overrides the flags.
 */
const list = (minutesBefore: number, own = {}) =>
  getNotificationsList({
    ...flags,
    start,
    createdAt: addMinutes(start, -minutesBefore).toISOString(),
    isAdvanceAppointmentEnabled: false,
    ...own,
  });

// A day is 1440 minutes: 4320 is exactly three, 4319 just under. The limits belong to the longer
// notice, and -60 is a visit entered an hour after its start.
test.each([
  [4320, ['A reminder 48 hours before']],
  [4319, ['A reminder 24 hours before', 'A reminder the same day']],
  [2880, ['A reminder 24 hours before', 'A reminder the same day']],
  [2879, ['A reminder the same day']],
  [1440, ['A reminder the same day']],
  [1439, []],
  [-60, []],
])('a visit booked %i minutes ahead is reminded of by %s', (minutes, expected) => {
  expect(list(minutes)).toEqual(expected);
});

test('all that a patient is sent, in its order', () => {
  const all = {
    notifyAdminBooking: true,
    notifyPatientReview: true,
    notifyAdvanceAppointment: true,
  };
  // 7200 minutes are five days, so just the 48-hour reminder is due.
  expect(list(7200, { ...all, isAdvanceAppointmentEnabled: true })).toEqual([
    'Message with the appointment details',
    'A reminder 48 hours before',
    'Message if a prior appointment is released',
    'Opinion request',
  ]);
});

test.each([
  [{ phone: '+34600', email: null }, true],
  [{ phone: null, email: 'ana@example.com' }, true],
  [{ phone: '', email: '' }, false],
  [null, false],
])('whether %j can be told anything: %s', (patient, expected) => {
  // The flags have notifyPatient on, so the outcome hangs on the patient alone.
  expect(getHasNotificationsEnabled({ ...flags, patient: patient as never })).toBe(expected);
});
