/*
 * Turns a failed response into a plain record and answers what the refusal means: an invalid
 * token, an unknown user, or a session that can't be renewed. `handleError` parses first and then
 * puts these questions, in which the status and headers decide and not the message.
 */
import { withoutQuery } from '@/platform/http';

import {
  authenticateErrorHeader,
  HEADERS_UNAUTHORIZED_UNEXPECTED_ERROR,
  HEADERS_USER_NOT_FOUND_LOGOUT_ERROR,
} from '../link/headers';
import { inTime } from '../link/inTime';
import { BAD_REQUEST, describeParsingError, FORBIDDEN, UNAUTHORIZED } from './messages';

export interface ParsedResponse {
  url: string;
  status: number;
  headers: Headers;
  errorMessageFromResponse?: string;
  parsingError?: string;
}

/**
 * The order is the priority: the first field with a truthy value wins. `{ message: '', title:
 * 'Taken' }` gives "Taken".
 */
const MESSAGE_FIELDS = ['message', 'error_description', 'title', 'error', 'problem'];

function getErrorMessageFromParsedResponse(body: Record<string, unknown>) {
  const message = MESSAGE_FIELDS.map((field) => body[field]).find(Boolean);
  return typeof message === 'string' ? message : undefined;
}

/** Reads a copy, so that the answer can still be read by the link that asked for it. */
export async function getParsedResponse(response: Response): Promise<ParsedResponse> {
  const { status, headers } = response;
  // This address goes into breadcrumbs and reports, while a query may hold a patient's id.
  const url = withoutQuery(response.url);
  try {
    const body = JSON.parse(await inTime(response.clone().text()));
    // Thrown inside the `try`, so a bare `"text"` or `null` ends up as a parsing error, just like
    // invalid JSON.
    if (typeof body !== 'object' || body === null) throw new Error('The body is no record');
    return {
      url,
      status,
      headers,
      errorMessageFromResponse: getErrorMessageFromParsedResponse(body),
    };
  } catch (failure) {
    // The status and headers are kept, so a 401 with an empty body is still recognised as a
    // refused token.
    return { url, status, headers, parsingError: describeParsingError(failure) };
  }
}

type Verdict = Pick<ParsedResponse, 'status' | 'headers'>;

export const isInvalidAccessToken = ({ status, headers }: Verdict) =>
  status === UNAUTHORIZED &&
  headers.get(authenticateErrorHeader) !== HEADERS_UNAUTHORIZED_UNEXPECTED_ERROR;

/**
 * Looks at the header alone; `handleError` asks it only after `isInvalidAccessToken` has confirmed
 * the 401.
 */
export const shouldLogoutUser = ({ headers }: Pick<Verdict, 'headers'>) =>
  headers.get(authenticateErrorHeader) === HEADERS_USER_NOT_FOUND_LOGOUT_ERROR;

/** The single sign-on's own word that a session can't be renewed, which a firewall's page is not. */
export const isRenewalRefused = ({ status, headers }: Verdict, { body }: RequestInit) =>
  [BAD_REQUEST, UNAUTHORIZED, FORBIDDEN].includes(status) &&
  !headers.get('content-type')?.includes('html') &&
  typeof body === 'string' &&
  body.includes('"grant_type":"refresh_token"');
