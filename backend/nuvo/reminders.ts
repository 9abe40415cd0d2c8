/*
 * Keeps reminders, each of which belongs to a doctor and may concern a patient. Routes that name a
 * reminder get it through reminderFor, which checks its doctor, while creating and editing share
 * readReminder for the input. The stored objects are changed in place, so there is no separate
 * step of saving.
 */
import type { Data, Reminder } from '../data/types';
import type { Call } from '../http/call';
import { dateTime, fields, find, integer, text } from '../http/checks';
import { badRequest } from '../http/refusal';
import type { Routes } from '../http/router';
import { doctorFor, newId } from './access';
import { patientFor } from './patientAccess';
import { patientSummary } from './patientRecord';
import { actingDoctor } from './profile';

const LONGEST_DESCRIPTION = 4000;

function reminderRecord(data: Data, { doctorId: _, ...reminder }: Reminder) {
  // A reminder about nobody looks under key 0, where no patient is expected, and so gets null as
  // its patient.
  const patient = data.patients[reminder.patientId ?? 0];
  return { ...reminder, patient: patient ? patientSummary(data, patient) : null };
}

function readReminder(call: Call) {
  const given = fields(call.body, 'title', 'start');
  const title = text(given.title, 'title').trim();
  // The title is trimmed before this check, so one made of spaces is refused like an empty one.
  if (!title) throw badRequest('Required: title');
  const description = String(given.description ?? '');
  if (description.length > LONGEST_DESCRIPTION) throw badRequest('The description is too long');
  // A missing value, null, 0 and an empty string all mean that the reminder concerns no patient.
  const patientId = given.patientId ? integer(given.patientId, 'patientId') : null;
  // Called for its check alone, so that a reminder can't be tied to a patient whom the account may
  // not reach.
  if (patientId) patientFor(call, patientId);
  return { title, description, patientId, start: dateTime(given.start, 'start') };
}

function reminderFor(call: Call): Reminder {
  const reminder = find(call.data.reminders, call.params.id, 'Reminder');
  doctorFor(call, reminder.doctorId);
  return reminder;
}

const setDone = (done: boolean) => (call: Call) => {
  reminderFor(call).done = done;
};

export const reminderRoutes: Routes = {
  'GET /api/reminders/{id}': (call) => reminderRecord(call.data, reminderFor(call)),
  'POST /api/reminders': (call) => {
    const usual = {
      id: newId(call.data),
      doctorId: actingDoctor(call),
      allDay: false,
      done: false,
    };
    // The input contributes just its title, description, patient and start, so an id, a doctor or
    // a done flag in the body has no effect.
    const reminder = { ...usual, ...readReminder(call) };
    call.data.reminders[reminder.id] = reminder;
    return reminderRecord(call.data, reminder);
  },
  'PUT /api/reminders/{id}': (call) => {
    // The reminder and its doctor are checked before the body is read, and the whole body is read
    // before anything is assigned. Bad input therefore leaves the reminder as it was; its doctor
    // and done flag stay in any case.
    Object.assign(reminderFor(call), readReminder(call));
  },
  'DELETE /api/reminders/{id}': (call) => {
    delete call.data.reminders[reminderFor(call).id];
  },
  'POST /api/reminders/{id}/done': setDone(true),
  'POST /api/reminders/{id}/undone': setDone(false),
};
