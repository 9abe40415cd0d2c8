import { showToast, warn } from '@/core/logger';

interface Failure {
  message: string;
  /** For the report. */
  data?: unknown;
}

/** At the top: what can be sent again stands in the composer. */
export function tellSender({ message, data }: Failure) {
  if (data) warn({ message, track: true, data });
  showToast({ message, type: 'warning', position: 'top' });
}
