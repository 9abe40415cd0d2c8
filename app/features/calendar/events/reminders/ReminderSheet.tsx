import type { SheetProps } from '@/components/sheets/registry';

import type { Reminder } from '../../requests/reminders';
import { EventViews } from '../EventSheet';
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
  /** What the form begins with; without an id a new one. */
  reminder?: Partial<Reminder>;
  /** For a reminder that was opened outside the calendar. */
  shouldNavigateToCalendar?: boolean;
}

declare module '@/components/sheets/ids' {
  interface SheetPayloads {
    REMINDER: ReminderPayload;
  }
}

export const ReminderSheet = (props: SheetProps<'REMINDER'>) => (
  <EventViews {...props} views={views} />
);
