import { NETWORK_REQUEST_FAILED } from '@/platform/http';

export const ERROR_MESSAGE_NOT_DEFINED = 'Error Message not defined';

/** Whether the message tells of a request that did not reach the server. */
export function isNetworkError(message = ''): boolean {
  return message.includes(NETWORK_REQUEST_FAILED);
}

/** Drops the words that the GraphQL client puts before a failed request's message. */
export function removeNetworkErrorPrefixes(message = ''): string {
  return message.replace('Network error: ', '');
}

/** The message of whatever was thrown. */
export function messageOf(thrown: unknown): string {
  const message = (thrown as { message?: unknown } | null | undefined)?.message;
  return typeof message === 'string' && message ? message : ERROR_MESSAGE_NOT_DEFINED;
}
