import { NavigationContainer } from '@/components/sheets/frames/NavigationContainer';
import type { SheetProps } from '@/components/sheets/registry';

import type { Reminder } from '../../requests/reminders';
import { EventSheet } from '../EventSheet';
import { REMINDER_DETAILS, REMINDER_FORM } from '../views';
import { ReminderDetails } from './ReminderDetails';
import { ReminderForm } from './ReminderForm';

const views = [
  { name: REMINDER_DETAILS, component: ReminderDetails },
  { name: REMINDER_FORM, component: ReminderForm },
];

interface ReminderPayload {
  initialRoute?: string;
  id?: number;
  /** What the form begins with, after a save that has failed. */
  reminder?: Partial<Reminder>;
  /** For a reminder that was opened outside the calendar. */
  shouldNavigateToCalendar?: boolean;
}

declare module '@/components/sheets/ids' {
  interface SheetPayloads {
    REMINDER: ReminderPayload;
  }
}

export function ReminderSheet({ sheetId, payload = {} }: SheetProps<'REMINDER'>) {
  return (
    <EventSheet id={sheetId}>
      <NavigationContainer
        views={views}
        initialView={payload.initialRoute}
        globalParams={payload}
      />
    </EventSheet>
  );
}
