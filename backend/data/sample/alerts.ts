/*
 * Builds the sample alerts relative to a given time, so that they look recent whatever the day.
 * `kinds` lists types with their params, `receivers` says how many of them, from the top, each
 * user gets, and `alertsAround` adds ids, times and read marks by position. The order of the list
 * therefore matters: an insertion shifts the ids and times of what follows, and may change what
 * the clinic receives.
 */
import { addDays, addMinutes, at, dayOf } from '../time';
import type { Alert } from '../types';

/**
 * Counted for each receiver: the positions 0 to 2 are unread.
 */
const UNREAD = 3;

/** All kinds, newest first, and what each tells. */
function kinds(now: string): [string, Record<string, unknown> | null][] {
  // Visits have fixed hours on the day of `now`, so they may lie before or after it.
  const today = dayOf(now);
  const visit = (eventId: number, patientId: number, patientName: string, time: string) => ({
    eventId,
    patientId,
    patientName,
    eventStartDateTime: at(today, time),
    eventEndDateTime: addMinutes(at(today, time), 30),
  });
  const first = visit(5001, 1001, 'María de los Ángeles Fernández de Córdoba', '09:00');
  const video = visit(5012, 1003, 'Lucía Sánchez Romero', '16:00');
  // Spread into several alerts with other fields. The delete alert sets `eventId` to undefined,
  // which JSON leaves out.
  const cancelled = visit(5008, 1012, 'Francisco José Rodríguez-Villanueva', '12:00');
  const byHer = { createdByUserName: 'Carmen Ruiz Ortega', doctorName: 'Dr. Elena Martín Soler' };
  const colleague = 'Dr. Jorge Vidal Campos';
  return [
    ['new-event-alert', first],
    ['new-patient-meesage', { patientId: 1010, patientName: 'Miguel Hernández Prieto' }],
    ['patient-check-in', first],
    ['event-confirmation-alert', video],
    ['cancel-event-alert', { ...cancelled, eventStatus: 2 }],
    ['cancel-event-alert', { ...cancelled, eventStatus: 1, cancelledByUserName: 'Carmen Ruiz' }],
    ['new-event-alert', { ...video, ...byHer }],
    ['reschedule-event-alert', { ...video, ...byHer }],
    ['delete-event-alert', { ...cancelled, eventId: undefined }],
    ['reschedule-advance-appointment-event-alert', first],
    [
      'reminder-alert',
      {
        reminderId: 902,
        title: 'Call the laboratory',
        startDateTime: at(today, '13:40'),
        patientName: 'Manuel Pérez Molina',
      },
    ],
    ['invitation-acepted-alert', { invitedUsername: 'carmen.ruiz@example.com' }],
    ['patient-owner-changed-receiver', { userSenderName: colleague, patientName: 'Li Wu' }],
    ['patient-owner-rejected-sender', { userReceiverName: colleague, patientName: 'Li Wu' }],
    ['patient-owner-committed-sender', { userReceiverName: colleague, patientName: 'Li Wu' }],
    ['batch-owner-changed-receiver', { userSenderName: colleague, patientAffected: 12 }],
    ['batch-owner-rejected-sender', { userReceiverName: colleague, patientAffected: 12 }],
    ['batch-owner-committed-sender', { userReceiverName: colleague, patientAffected: 12 }],
    ['wrap-of-the-year-alert', null],
    // Newer than the app: it leaves it out.
    ['calendar-shared-alert', { doctorName: colleague }],
  ];
}

/** The doctor has them all, the clinic the first ones, a colleague one of his own. */
const receivers = [
  { userId: 101, count: 99 },
  { userId: 201, count: 8 },
];

/**
 * Stands apart from `receivers`, with an id outside their ranges.
 */
const ofColleague = (now: string): Alert => ({
  id: 9301,
  userId: 102,
  triggerUserId: 301,
  type: 'new-patient-meesage',
  createdAt: addMinutes(now, -45),
  readed: false,
  params: { patientId: 1402, patientName: 'Nuria Lozano Mora' },
});

/**
 * Ids start at 9001 for the first receiver and at 9101 for the second, so they stay unique up to
 * 100 kinds. The first eight alerts spread out over less than a day: 7 minutes ago, then 32, then
 * 107, up to 1232. From index 8 on it goes by days: 6, 9, 12 and so on. A count of 99 exceeds the
 * list, so `slice` gives all of it.
 */
export const alertsAround = (now: string): Alert[] => [
  ...receivers.flatMap(({ userId, count }, receiver) =>
    kinds(now)
      .slice(0, count)
      .map(([type, params], index) => ({
        id: 9001 + receiver * 100 + index,
        userId,
        triggerUserId: 301,
        type,
        createdAt:
          index < 8 ? addMinutes(now, -7 - index * index * 25) : addDays(now, -(index - 6) * 3),
        readed: index >= UNREAD,
        params,
      })),
  ),
  ofColleague(now),
];
