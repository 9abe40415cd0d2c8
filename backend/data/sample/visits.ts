/*
 * Builds the sample appointments around a given `now`, so that they look current on whatever day
 * they are made. Visits written out by hand come first, then a repeating pattern of booked and
 * free slots fills the schedules' working hours over five weeks. Both go through one `add`, which
 * numbers the visits in order and resets the attendance of those still ahead. Nothing is random:
 * the same arguments give the same list.
 */
import { newAppointment } from '../newAppointment';
import { addDays, addMinutes, at, dayOf, minutesBetween, mondayOf, weekday } from '../time';
import type { Appointment, Holiday, Schedule, Service } from '../types';

/** Patient, schedule, service, time, minutes, and what is special about the visit. */
type Visit = [number, number, number, string, number, Partial<Appointment>];

const online = { scheduledBy: 1, eventTypeId: 1 };

const usual = newAppointment.notifications;

/** A visit paid through a link: 1 paid, 2 refunded, 3 refund failed, 0 still open. */
const payment = (onlinePaymentStatus: number) => ({
  onlinePaymentStatus,
  notifications: { ...usual, onlinePaymentType: 1 },
});

/** The patient who has no other visit. */
const FIRST_TIME = 1010;

/** Today has a visit in every state. */
const today: Visit[] = [
  [1001, 11, 21, '09:00', 30, { attendance: 1, checkInId: 4001, episodeId: 6001, ...online }],
  [
    1002,
    11,
    22,
    '09:30',
    20,
    { status: 4, attendance: 5, voucherId: 61, roomId: 72, episodeId: 6003 },
  ],
  [
    1004,
    11,
    23,
    '10:00',
    20,
    { status: 6, attendance: 4, comments: 'Bring the last ECG.', episodeId: 6004 },
  ],
  [1005, 11, 22, '10:10', 30, { status: 3, attendance: 3 }],
  [1006, 11, 22, '10:40', 20, { attendance: 2, noShowIsReported: true, ...online }],
  [1007, 11, 21, '11:00', 30, { status: 1, attendance: 6 }],
  [FIRST_TIME, 11, 21, '11:00', 30, { status: 4, isPatientFirstTime: true, ...online }],
  [1012, 11, 22, '12:00', 20, { status: 2, ...online }],
  [1015, 11, 23, '12:20', 20, { status: 5, hasIntegrationError: true }],
  [1018, 11, 22, '12:40', 20, { isPatientFirstAdminBooking: true }],
  [1020, 11, 22, '13:00', 20, { status: 7 }],
  [1003, 12, 25, '16:00', 20, { channel: 4, status: 4, ...online, ...payment(1) }],
  [1008, 12, 25, '16:20', 20, { channel: 5, ...payment(0) }],
  [1011, 12, 25, '16:40', 20, { channel: 1, comments: 'Prefers a call.', ...payment(2) }],
  [1014, 12, 25, '17:00', 20, { channel: 2, status: 3, ...online, ...payment(3) }],
  [1017, 12, 25, '17:20', 20, { channel: 3 }],
  [1009, 11, 26, '23:30', 60, { comments: 'Home visit after the evening medication.' }],
];

/** What `records.ts` and the calendar must agree on. */
export const pastVisits = {
  count: 24,
  firstId: 5020,
  firstEpisode: 6010,
  // Index 0 gives 120 days, 1 gives 165 and 23, the last, 1155, all well before the weeks that the
  // pattern fills.
  daysAgo: (index: number) => 120 + 45 * index,
};

/** Days from today. Before noon, only yesterday has a finished visit that the patient booked. */
const otherDays: [number, Visit][] = [
  [-14, [1001, 11, 22, '08:30', 20, { attendance: 1, checkInId: 4002, episodeId: 6002 }]],
  [-1, [1019, 11, 22, '20:00', 20, online]],
  // A long history: visits 5020 and on.
  ...Array.from({ length: pastVisits.count }, (_, index): [number, Visit] => {
    const episodeId = pastVisits.firstEpisode + index;
    return [-pastVisits.daysAgo(index), [1001, 11, 22, '10:00', 20, { attendance: 1, episodeId }]];
  }),
];

/** Every week at the same time. */
const series: Visit = [1013, 11, 22, '14:00', 20, {}];
const seriesWeeks = [-2, -1, 0, 1, 2, 3, 4, 5, 6, 7];

/** How full the other days are: every step is a visit of the next patient, or a free slot. */
const pattern = [true, true, false, true, false, true, true, false, false, true, true, false, true];
/**
 * A visit's `notifications` are replaced as a whole, so the usual settings have to be copied in
 * beside the one that changes.
 */
const wantsEarlier = { ...usual, notifyAdvanceAppointment: true };
const plannedStates: Partial<Appointment>[] = [
  { notifications: wantsEarlier },
  { status: 4, ...online },
  {},
  { status: 6 },
  { status: 3, ...online },
  {},
  { status: 2, ...online },
];
const pastStates: Partial<Appointment>[] = [
  { attendance: 1 },
  { attendance: 5, status: 4, ...online },
  { attendance: 1, status: 6 },
  { attendance: 2 },
  { attendance: 1, ...online },
  { attendance: 6, status: 1 },
];

/** Nobody has come, or stayed away, before it is time. */
const notBegun = { attendance: 0, noShowIsReported: false };

interface DaysOff {
  holidays: Holiday[];
  /** The sample doctor is at a congress. */
  congressDay: string;
}

/** The visits of five weeks around `now`. */
export function visitsAround(
  now: string,
  schedules: Schedule[],
  services: Service[],
  { holidays, congressDay }: DaysOff,
): Appointment[] {
  const day = dayOf(now);
  const monday = at(mondayOf(now), '00:00');
  const byId = new Map(services.map((service) => [service.id, service]));
  const appointments: Appointment[] = [];
  const add = (
    [patientId, scheduleId, serviceId]: number[],
    start: string,
    end: string,
    special: Partial<Appointment>,
  ) => {
    const { price = 0 } = byId.get(serviceId ?? 0) ?? {};
    // The order of the spreads matters: `special` overrides the defaults, and `notBegun` overrides
    // both while the start is ahead. At 08:00 the 09:00 visit is stored with attendance 0, not 1.
    appointments.push({
      id: 5001 + appointments.length,
      patientId: patientId ?? 0,
      scheduleId: scheduleId ?? 0,
      services: [{ id: serviceId ?? 0, duration: minutesBetween(start, end), price }],
      start,
      end,
      createdAt: addDays(start, -20),
      ...newAppointment,
      ...special,
      ...(start > now && notBegun),
    });
  };

  // The series falls on today's weekday, so on a Wednesday the bit is 1 << 3 = 8. All ten visits
  // share this object.
  const recurrence = {
    id: 91,
    recurrentType: 2,
    interval: 1,
    repeatSettings: 1 << weekday(now),
    endAfter: seriesWeeks.length,
    endOn: null,
    onConflict: null,
  };
  // The order fixes the ids: today's 17 visits get 5001 to 5017, the next two 5018 and 5019, and
  // the history starts at 5020, as `pastVisits.firstId` says. `bookingAnswers` relies on 5001 and
  // 5007, so add new visits with care.
  const chosen: [number, Visit, Partial<Appointment>?][] = [
    ...today.map((visit): [number, Visit] => [0, visit]),
    ...otherDays,
    ...seriesWeeks.map((week): [number, Visit, object] => [week * 7, series, { recurrence }]),
  ];
  for (const [days, [patientId, scheduleId, serviceId, time, minutes, own], more] of chosen) {
    const start = addDays(at(day, time), days);
    const end = addMinutes(start, minutes);
    add([patientId, scheduleId, serviceId], start, end, { ...own, ...more });
  }

  let step = 0;
  for (let offset = -14; offset < 21; offset++) {
    const date = dayOf(addDays(monday, offset));
    for (const { id, doctorId, week, serviceIds, isVirtual } of schedules) {
      // Doctor 101 gets no pattern visits today, which has its hand-written ones, nor on the day
      // of the congress.
      const isAway = doctorId === 101 && (date === day || date === congressDay);
      const isClosed = holidays.some(
        ({ scheduleId, start }) => scheduleId === id && dayOf(start) === date,
      );
      if (isAway || isClosed) continue;
      // `week` is read by position, so it must start with Sunday at 0; a missing day counts as one
      // without hours.
      for (const period of week[weekday(date)]?.workPeriodItems ?? []) {
        let start = at(date, period.start);
        while (start < at(date, period.end)) {
          // Takes turns among the first three services at most. An empty list makes the index NaN,
          // which falls back to id 0. The duration found next must be above zero, or `start` would
          // never move on.
          const serviceId = serviceIds[step % Math.min(serviceIds.length, 3)] ?? 0;
          const end = addMinutes(start, byId.get(serviceId)?.duration ?? 20);
          const states = end < now ? pastStates : plannedStates;
          // `step` advances for free slots too, and the lines below see the new value: at step 0
          // the slot is booked for patient 1011 + 7 = 1018 with `states[1]`, at step 2 it stays
          // free. A visit that would overrun the period is left out.
          if (pattern[step++ % pattern.length] && end <= at(date, period.end)) {
            // 7 and 134 share no factor, so 134 steps in a row give 134 different patients, 1011
            // to 1144. That range leaves out `FIRST_TIME`, who may have no second visit.
            const patientId = 1011 + ((step * 7) % 134);
            const special = states[step % states.length];
            const channel = isVirtual ? 4 : null;
            add([patientId, id, serviceId], start, end, { channel, ...special });
          }
          start = end;
        }
      }
    }
  }
  return appointments;
}
