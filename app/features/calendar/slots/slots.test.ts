/*
 * Checks the line of text and the icons that a visit gets, with one table of cases for each. The
 * rows hold just the fields that matter to their result.
 */
import type { AppointmentItem, AppointmentMarks } from '../requests/types';
import { getAppointmentSubtitle } from './AppointmentSlot';
import { getAppointmentIcons } from './appointmentIcons';

const visit = { type: 'appointment', id: 1 } as const;

// A space follows the hours even when there is no service, and without a start the line stays
// empty though a service is named.
test.each<[string, Partial<AppointmentItem>, string]>([
  [
    'a service',
    { start: '2024-06-05T09:00:00', end: '2024-06-05T09:30:00', service: { name: 'Checkup' } },
    '9:00 - 9:30 , Checkup',
  ],
  [
    'midnight in between',
    { start: '2024-06-05T23:30:00', end: '2024-06-06T00:30:00' },
    '05-06-2024 23:30 - 06-06-2024 0:30 ',
  ],
  ['no end', { start: '2024-06-05T09:00:00', service: null }, '9:00 '],
  ['no start', { service: { name: 'Checkup' } }, ''],
])('the line of a visit with %s', (_, fields, line) => {
  expect(getAppointmentSubtitle({ ...visit, ...fields })).toBe(line);
});

/**
 * Alone, these marks show a logo; with isPatientFirstTime added, the new patient's icon takes its
 * place.
 */
const online = { scheduledBy: 1, eventTypeId: 1 };

test.each<[AppointmentMarks, boolean, string[]]>([
  [{ communicationChannel: 1, scheduledBy: 0 }, false, []],
  [{ communicationChannel: 1 }, true, ['action-phone']],
  [{ communicationChannel: 5 }, true, ['content-bubble-q-and-a']],
  [{ communicationChannel: null }, true, ['media-video-consultation']],
  [online, false, ['logos-kelvora']],
  [{ ...online, isPatientFirstTime: true }, false, ['symbols-saas-new-patient']],
  [
    { status: 6, comments: 'Fasting', followUpDateWithSameDoctor: '2024-07-01T09:00:00' },
    false,
    ['content-bubble-chat', 'action-double-check', 'action-calendar-with-check'],
  ],
])('%j, virtual %s: %j', (appointment, isVirtual, names) => {
  // Icons come with an isVisible flag, so hidden ones are dropped before comparing. The order of
  // the names counts too.
  const icons = getAppointmentIcons({ appointment, isVirtual });
  expect(icons.filter(({ isVisible }) => isVisible).map(({ name }) => name)).toEqual(names);
});
