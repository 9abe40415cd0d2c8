import { addDays, at, dayOf, mondayOf, weekday } from '../time';
import type { Block, Holiday, Reminder, Schedule, Service } from '../types';
import { visitsAround } from './visits';

export function calendarAround(now: string, schedules: Schedule[], services: Service[]) {
  const day = dayOf(now);
  const monday = at(mondayOf(now), '00:00');
  // Friday, unless that is today or tomorrow.
  const holidayDay = dayOf(addDays(monday, [4, 5].includes(weekday(now)) ? 1 : 4));
  const congressDay = dayOf(addDays(monday, 11));
  const appointments = visitsAround(now, schedules, services, { holidayDay, congressDay });

  const block = (
    id: number,
    start: string,
    end: string,
    comments: string,
    allDay = false,
  ): Block => ({ id, doctorId: 101, schedules: [11, 12, 13], start, end, allDay, comments });
  const tomorrow = dayOf(addDays(at(day, '00:00'), 1));
  const blocks: Block[] = [
    block(701, at(day, '11:30'), at(day, '12:00'), 'Team meeting'),
    block(702, at(tomorrow, '14:00'), at(tomorrow, '15:00'), ''),
    block(703, at(congressDay, '00:00'), `${congressDay}T23:59:59`, 'Cardiology congress', true),
  ];

  const holidays: Holiday[] = [
    {
      id: 'h-801',
      scheduleId: 11,
      name: 'Local holiday',
      comments: 'Closed for the local holiday',
      start: at(holidayDay, '00:00'),
      end: `${holidayDay}T23:59:59`,
    },
  ];

  const reminder = (
    id: number,
    start: string,
    title: string,
    done: boolean,
    patientId: number | null = null,
    description = '',
  ): Reminder => ({
    id,
    doctorId: 101,
    start,
    title,
    description,
    patientId,
    allDay: false,
    done,
  });
  const reminders: Reminder[] = [
    reminder(901, at(day, '08:45'), 'Order electrode gel', true),
    reminder(
      902,
      at(day, '13:40'),
      'Call the laboratory',
      false,
      1004,
      'Ask for the potassium value.',
    ),
    reminder(903, at(tomorrow, '10:00'), 'Sign the insurance reports', false),
  ];

  return { appointments, blocks, holidays, reminders };
}
