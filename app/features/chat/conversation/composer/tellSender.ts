import { showToast, warn } from '@/core/logger';

/** Names the message that a text couldn't be sent: a later one that was takes it back. */
export const UNSENT = 'unsent message';

interface Failure {
  id?: string;
  message: string;
  /** For the report. */
  data?: unknown;
}

/** At the top: what can be sent again stands in the composer. */
export function tellSender({ id, message, data }: Failure) {
  if (data) warn({ message, track: true, data });
  showToast({ id, message, type: 'warning', position: 'top' });
}
