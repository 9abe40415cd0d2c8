/*
 * Opens what belongs to a pressed event: a screen for an appointment, a bottom sheet for a block,
 * holiday or reminder. `openTimelineEvent` picks the opener by the event's type, and the openers
 * that take an id turn it into a number first. Blocks also share a busy mark with the code that
 * reads the busy rows.
 */
import { trackEvent } from '@/analytics';
import { SHEETS_IDS } from '@/components/sheets/ids';
import { showBottomSheet } from '@/components/sheets/show';
import { openScreenWithPush } from '@/navigation';
import {
  type KnownOfAppointment,
  SCREEN_KEY_APPOINTMENT_DETAILS,
} from '@/navigation/screens/appointments';

import type { HolidayRecord, TimelineEvent } from './requests/types';
import { EVENT_TYPE } from './shared/constants';
import { isRowBusy, setRowBusy } from './slots/busyRows';

/** What a press on an event opens, in the agenda as in the timeline. */
export const openAppointmentDetails = (id: number | string, known?: KnownOfAppointment) =>
  openScreenWithPush(SCREEN_KEY_APPOINTMENT_DETAILS, { appointmentId: Number(id), known });

/**
 * The prefix keeps block 7 apart from another kind of row with the id 7.
 */
export const blockRow = (id: number | string) => `block ${id}`;

/** While its sheet deletes the block, it can't be opened again. */
export function openBlockDetails(id: number | string) {
  const row = blockRow(id);
  if (isRowBusy(row)) return;
  showBottomSheet({
    sheetId: SHEETS_IDS.BLOCK,
    payload: {
      id: Number(id),
      // The sheet has to call `onFinishDeletion` after a failure too: a row left busy would ignore
      // every later press.
      onStartDeletion: () => setRowBusy(row, true),
      onFinishDeletion: () => setRowBusy(row, false),
    },
  });
}

export const openHolidayDetails = (holiday: HolidayRecord) =>
  showBottomSheet({ sheetId: SHEETS_IDS.HOLIDAY, payload: { holiday } });

export function openReminderDetails(id: number | string) {
  trackEvent('dappReminders', 'open');
  showBottomSheet({ sheetId: SHEETS_IDS.REMINDER, payload: { id: Number(id) } });
}

export function openTimelineEvent(event: TimelineEvent) {
  switch (event.type) {
    // Name and times are already at hand here, so they travel along with the id.
    case EVENT_TYPE.APPOINTMENT:
      return openAppointmentDetails(event.id, {
        patientName: event.title,
        start: event.start,
        end: event.end,
      });
    case EVENT_TYPE.BLOCK:
      return openBlockDetails(event.id);
    case EVENT_TYPE.HOLIDAY:
      return openHolidayDetails(event);
    case EVENT_TYPE.REMINDER:
      return openReminderDetails(event.id);
  }
}
