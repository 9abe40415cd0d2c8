/*
 * Tells for each room of a schedule's facility whether it is free between two times, judging by
 * the visits that have a room; a virtual schedule gets an empty list.
 */
import { dateTime, integer } from '../http/checks';
import type { Routes } from '../http/router';
import { scheduleFor } from './access';
import { CANCELLED } from './events';

export const roomRoutes: Routes = {
  'GET /api/rooms/availability': (call) => {
    const { data, query } = call;
    const schedule = scheduleFor(call, query.get('scheduleId'));
    const start = dateTime(query.get('start'), 'start');
    const end = dateTime(query.get('end'), 'end');
    // An edited visit is no reason for its own room to be busy.
    const own = query.get('eventId') ? integer(query.get('eventId'), 'eventId') : 0;
    // Visits that merely touch the period don't clash: for 10:00 to 10:30, one that ends at 10:00
    // leaves its room free, while one from 10:15 to 10:45 takes it. A cancelled visit holds no
    // room.
    const visits = Object.values(data.appointments).filter(
      (visit) =>
        visit.roomId &&
        visit.id !== own &&
        visit.start < end &&
        visit.end > start &&
        !CANCELLED.includes(visit.status),
    );
    // Stands after the parsing, so a virtual schedule has its times checked too.
    if (schedule.isVirtual) return [];
    return Object.values(data.rooms)
      .filter(({ facilityId }) => facilityId === schedule.facilityId)
      .map((room) => ({ ...room, isAvailable: !visits.some(({ roomId }) => roomId === room.id) }));
  },
};
