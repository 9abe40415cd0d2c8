import { showToast, warn } from '@/core/logger';

/** Names the message that a text couldn't be sent: a later one that was takes it back. */
export const UNSENT = 'unsent message';

interface Failure {
  id?: string;
  /** Who has left the conversation has to know whose it was. No report may. */
  patientName?: string;
  message: string;
  /** For the report. */
  data?: unknown;
}

/** At the top: what can be sent again stands in the composer. */
export function tellSender({ id, patientName, message, data }: Failure) {
  if (data) warn({ message, track: true, data });
  const text = patientName ? `${patientName}: ${message}` : message;
  showToast({ id, message: text, type: 'warning', position: 'top' });
}
