/*
 * Hands a reminder's details to the shared view, whose main button switches the done status.
 */
import { EventDetails } from '../details/EventDetails';
import { type ReminderDetailsProps, useReminderDetails } from './useReminderDetails';

export function ReminderDetails(props: ReminderDetailsProps) {
  const { changeDoneStatus, ...details } = useReminderDetails(props);
  return <EventDetails {...details} onPressCTA={changeDoneStatus} />;
}
