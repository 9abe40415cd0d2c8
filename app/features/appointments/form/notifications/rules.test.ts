/*
 * Runs the rules as the form does, from the visit and its start through the blocked messages to
 * the defaults, and checks which messages stay on for each kind of visit.
 */
import type { Patient } from '@/store/patients/types';
import type { ScheduleForBooking } from '@/store/schedules/types';

import { getBlocked, getDefaults, getNearness, readVisit } from './rules';

/**
 * Can be reached in both ways; the rows below take away one thing at a time.
 */
const reachable = { phone: '+34600', email: 'a@b.es', sendSms: true, sendEmail: true };
/**
 * Everything is on, so a message missing from a result was blocked and not merely unset.
 */
const schedule = {
  notifyPatientsAdminBookings: true,
  notifyPatients: true,
  notifyAdvanceAppointment: true,
  notifyPatientsReview: true,
  suggestNextBookingOnline: true,
} as ScheduleForBooking;

/**
 * The order here sets the order of the words in the result, so the expected strings must follow
 * it.
 */
const names = {
  confirmation: 'notifyAdminBooking',
  reminder: 'notifyPatient',
  earlier: 'notifyAdvanceAppointment',
  review: 'notifyPatientReview',
  next: 'suggestNextBookingOnline',
} as const;

// The hours fall on different sides of the limits: 30 is within 36 but not within 24, so the
// reminder drops out and the earlier appointment stays.
test.each([
  ['three days ahead', 72, reachable, 0, 'confirmation reminder earlier review next'],
  ['in 30 hours', 30, reachable, 0, 'confirmation earlier review next'],
  ['in 20 hours', 20, reachable, 0, 'confirmation review next'],
  ['in the past', -1, reachable, 0, ''],
  ['of a series', 72, reachable, 2, 'confirmation reminder review next'],
  ['who refuses SMS', 72, { ...reachable, sendSms: false }, 0, 'confirmation reminder review next'],
  ['without a phone', 72, { ...reachable, phone: '' }, 0, 'confirmation reminder review next'],
  ['who refuses all', 72, { ...reachable, sendSms: false, sendEmail: false }, 0, ''],
  ['without any contact', 72, { ...reachable, phone: '', email: null }, 0, ''],
])('who gets what: a visit %s', (_, hours, patient, recurrentType, expected) => {
  // Counted from the present because getNearness reads the clock itself.
  const start = new Date(Date.now() + hours * 60 * 60_000);
  const visit = readVisit({
    patient: patient as Patient,
    recurrentSettings: { recurrentType } as never,
  });
  const switches = getDefaults(schedule, getBlocked(getNearness(start), visit));
  const sent = Object.entries(names).filter(([, name]) => switches[name]);
  expect(sent.map(([word]) => word).join(' ')).toBe(expected);
});
