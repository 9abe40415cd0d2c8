import { NETWORK_REQUEST_FAILED } from '@/platform/http';

const ERROR_MESSAGE_NOT_DEFINED = 'Error Message not defined';

/** What Expo says in a browser when a screen's file didn't arrive. */
const FILE_NOT_LOADED = /^Loading module .* failed/;

/** Whether the message tells of a request that did not reach the server. */
export function isNetworkError(message = ''): boolean {
  return message.includes(NETWORK_REQUEST_FAILED) || FILE_NOT_LOADED.test(message);
}

/** Drops the words that the GraphQL client puts before a failed request's message. */
export function removeNetworkErrorPrefixes(message = ''): string {
  return message.replace('Network error: ', '');
}

/** A server's refusal. Its message is for the user; it may name a patient, so reports get other words. */
export class RefusedError extends Error {
  constructor(
    message: string,
    readonly forReport: string,
    readonly status?: number,
  ) {
    super(message);
  }
}

const SERVER_FAULT = 500;

/** The server has understood, and won't. After a fault of its own nobody knows what it has done. */
export const isRefusal = (failure: unknown) =>
  failure instanceof RefusedError && (failure.status ?? SERVER_FAULT) < SERVER_FAULT;

const NOT_FOUND = 404;

/** What the request was about is gone, or has never been there. */
export const isNotFound = (failure: unknown) =>
  failure instanceof RefusedError && failure.status === NOT_FOUND;

/** Their messages quote what a server has sent. */
const QUOTING_ERRORS = ['SyntaxError', 'ServerParseError', 'CombinedGraphQLErrors'];

/** The same as `messageOf`, without anything that a server has said. */
export function messageForReport(thrown: unknown): string {
  if (thrown instanceof RefusedError) return thrown.forReport;
  const name = thrown instanceof Error ? thrown.name : '';
  return QUOTING_ERRORS.includes(name) ? name : messageOf(thrown);
}

/** The message of whatever was thrown. */
export function messageOf(thrown: unknown): string {
  const message = (thrown as { message?: unknown } | null | undefined)?.message;
  return typeof message === 'string' && message ? message : ERROR_MESSAGE_NOT_DEFINED;
}
